/**
 * Spanish wording for changing an account's email address, written for two flows. With a verified
 * address the user confirms from the current mailbox first and then verifies the new one; the keys
 * ending in _unverified describe a direct change followed by a single verification mail to the new
 * address. A screen should take its description, notice and success texts from the same flow, or
 * it would tell the user to look in the wrong mailbox. The error texts are shared by both.
 */
export default {
  change_email: {
    description_title: 'Cambiar Correo Electrónico',
    description:
      'Después de solicitar el cambio, enviaremos un correo de confirmación a tu dirección actual y luego un correo de verificación a la nueva dirección.',
    description_unverified: 'Tu correo actual no está verificado. Puedes cambiarlo directamente.',
    new_email: 'Nueva Dirección de Correo',
    security_notice_title: 'Aviso de Seguridad',
    security_notice:
      'Por seguridad, el cambio de correo se confirma dos veces: primero desde tu correo actual y luego desde el nuevo. Asegúrate de tener acceso a los dos.',
    security_notice_unverified: 'Después del cambio, enviaremos un correo de verificación a tu nuevo correo.',
    success_title: 'Solicitud Enviada',
    success_title_unverified: 'Correo actualizado',
    success_message:
      'Revisa tu correo actual para un enlace de confirmación. Después de confirmar, se enviará un correo de verificación a tu nueva dirección.',
    success_message_unverified:
      'Tu correo ha sido actualizado. Revisa tu nuevo correo para el enlace de verificación.',
    current_email: 'Correo Actual',
    error: {
      invalid_email: 'Por favor ingresa una dirección de correo válida',
      same_email: 'El nuevo correo no puede ser igual al actual',
      email_exists: 'Este correo ya está siendo utilizado por otra cuenta',
      failed: 'Error al cambiar el correo. Por favor intenta de nuevo.',
    },
  },
};
