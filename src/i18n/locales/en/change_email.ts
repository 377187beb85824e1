/**
 * Words an email change that runs in two ways, depending on whether the current address is
 * verified. A verified user confirms through the old address first and then verifies the new one,
 * so the success title only says "Request Sent". An unverified user changes the address at once
 * and verifies it afterwards, hence "Email Updated". Texts ending in _unverified belong to the
 * second way, and mixing the sets would promise a confirmation email that this way doesn't
 * describe.
 */
export default {
  change_email: {
    description_title: 'Change Email Address',
    description:
      "After requesting an email change, we'll send a confirmation email to your current email, then a verification email to your new email.",
    description_unverified:
      'Your current email is not verified. You can change it directly to a new email address.',
    new_email: 'New Email Address',
    security_notice_title: 'Security Notice',
    security_notice:
      'For security, changing your email requires dual verification: first confirm via your current email, then verify your new email. Please ensure you have access to both.',
    security_notice_unverified:
      "After changing, we'll send a verification email to your new email. Please ensure you have access to it.",
    success_title: 'Request Sent',
    success_title_unverified: 'Email Updated',
    success_message:
      'Please check your current email for a confirmation link. After confirming, a verification email will be sent to your new email.',
    success_message_unverified:
      'Your email has been updated. Please check your new email for a verification link.',
    current_email: 'Current Email',
    error: {
      invalid_email: 'Please enter a valid email address',
      same_email: 'New email cannot be the same as current email',
      email_exists: 'This email is already used by another account',
      failed: 'Failed to change email. Please try again.',
    },
  },
};
