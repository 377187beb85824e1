/**
 * German text for the change password form, its requirement list, errors and strength levels. The
 * limits are written out as literal numbers, not tokens: the minimum of 8 appears in the
 * description, the new password placeholder, the length requirement and the `too_short` error, and
 * the maximum of 128 in `requirement_longest`. A changed minimum therefore has to be edited in all
 * four places, or the form would contradict itself.
 */
export default {
  change_password: {
    description_title: 'Passwortsicherheit',
    description:
      'Um dein Konto zu schützen, empfehlen wir, dein Passwort regelmäßig zu ändern. Dein neues Passwort muss mindestens 8 Zeichen haben.',
    current_password_placeholder: 'Jetziges Passwort eingeben',
    new_password_placeholder: 'Neues Passwort eingeben (mind. 8 Zeichen)',
    confirm_password: 'Neues Passwort bestätigen',
    confirm_password_placeholder: 'Neues Passwort noch einmal eingeben',
    requirements_title: 'Was das Passwort braucht',
    requirement_length: 'Mindestens 8 Zeichen',
    requirement_longest: 'Höchstens 128 Zeichen',
    requirement_match: 'Passwörter stimmen überein',
    success: 'Passwort geändert',
    current_password: 'Jetziges Passwort',
    new_password: 'Neues Passwort',
    error: {
      mismatch: 'Die Passwörter stimmen nicht überein',
      too_short: 'Passwort muss mindestens 8 Zeichen haben',
      wrong_current: 'Das jetzige Passwort ist falsch',
      failed: 'Passwort konnte nicht geändert werden. Bitte versuche es erneut.',
    },
    strength: {
      weak: 'Schwach',
      medium: 'Mittel',
      strong: 'Stark',
    },
  },
};
