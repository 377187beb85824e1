/**
 * Spanish wording for the password change form: field labels, the requirement list, strength
 * levels and errors. The limits are written into the text instead of being passed in, so they have
 * to agree with the validation. The minimum of 8 characters appears in the description, the new
 * password placeholder, the length requirement and the too_short error; the maximum of 128 appears
 * once.
 */
export default {
  change_password: {
    description_title: 'Seguridad de Contraseña',
    description:
      'Para proteger tu cuenta, te recomendamos cambiar tu contraseña regularmente. Tu nueva contraseña debe tener al menos 8 caracteres.',
    current_password_placeholder: 'Ingresa tu contraseña actual',
    new_password_placeholder: 'Ingresa nueva contraseña (mín. 8 caracteres)',
    confirm_password: 'Confirmar Nueva Contraseña',
    confirm_password_placeholder: 'Vuelve a ingresar tu nueva contraseña',
    requirements_title: 'Requisitos de Contraseña',
    requirement_length: 'Al menos 8 caracteres',
    requirement_longest: '128 caracteres como máximo',
    requirement_match: 'Las contraseñas coinciden',
    success: 'Contraseña cambiada exitosamente',
    current_password: 'Contraseña Actual',
    new_password: 'Nueva Contraseña',
    error: {
      mismatch: 'Las contraseñas no coinciden',
      too_short: 'La contraseña debe tener al menos 8 caracteres',
      wrong_current: 'La contraseña actual es incorrecta',
      failed: 'Error al cambiar la contraseña. Por favor intenta de nuevo.',
    },
    strength: {
      weak: 'Débil',
      medium: 'Media',
      strong: 'Fuerte',
    },
  },
};
