/**
 * Words a password change form, its requirement list, its errors and a three-step strength scale.
 * The limits are written into the text: the minimum of 8 appears in the description, a
 * placeholder, the requirement list and the too_short error, so a new minimum means editing all
 * four. The maximum of 128 stands only in requirement_longest. A 7-character password is the case
 * too_short describes.
 */
export default {
  change_password: {
    description_title: 'Password Security',
    description:
      'To protect your account, we recommend changing your password regularly. Your new password must be at least 8 characters.',
    current_password_placeholder: 'Enter your current password',
    new_password_placeholder: 'Enter new password (min 8 characters)',
    confirm_password: 'Confirm New Password',
    confirm_password_placeholder: 'Re-enter your new password',
    requirements_title: 'Password Requirements',
    requirement_length: 'At least 8 characters',
    requirement_longest: 'At most 128 characters',
    requirement_match: 'Passwords match',
    success: 'Password changed successfully',
    current_password: 'Current Password',
    new_password: 'New Password',
    error: {
      mismatch: 'Passwords do not match',
      too_short: 'Password must be at least 8 characters',
      wrong_current: 'Current password is incorrect',
      failed: 'Failed to change password. Please try again.',
    },
    strength: {
      weak: 'Weak',
      medium: 'Medium',
      strong: 'Strong',
    },
  },
};
