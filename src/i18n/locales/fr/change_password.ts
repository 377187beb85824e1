/**
 * French texts for changing a password, with its rules, strength levels and errors. The limits are
 * plain text, not inserted values: the minimum of 8 appears in the description, the placeholder,
 * the requirement and the error, and the maximum of 128 in one requirement. Changing a limit
 * therefore means editing each of them. A wrong current password is reported apart from a mismatch
 * between the two new entries.
 */
export default {
  change_password: {
    description_title: 'Sécurité du mot de passe',
    description:
      'Pour protéger votre compte, nous vous recommandons de changer votre mot de passe régulièrement. Votre nouveau mot de passe doit contenir au moins 8 caractères.',
    current_password_placeholder: 'Saisissez votre mot de passe actuel',
    new_password_placeholder: 'Saisissez le nouveau mot de passe (min. 8 caractères)',
    confirm_password: 'Confirmer le nouveau mot de passe',
    confirm_password_placeholder: 'Saisissez à nouveau votre nouveau mot de passe',
    requirements_title: 'Exigences du mot de passe',
    requirement_length: 'Au moins 8 caractères',
    requirement_longest: '128 caractères au maximum',
    requirement_match: 'Les mots de passe correspondent',
    success: 'Mot de passe modifié avec succès',
    current_password: 'Mot de passe actuel',
    new_password: 'Nouveau mot de passe',
    error: {
      mismatch: 'Les mots de passe ne correspondent pas',
      too_short: 'Le mot de passe doit contenir au moins 8 caractères',
      wrong_current: 'Le mot de passe actuel est incorrect',
      failed: 'Échec du changement de mot de passe. Veuillez réessayer.',
    },
    strength: {
      weak: 'Faible',
      medium: 'Moyen',
      strong: 'Fort',
    },
  },
};
