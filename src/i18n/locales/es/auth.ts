/**
 * Words signing in and registering in Spanish, by password, through Google or Apple, or with a
 * code sent by email. The code route asks for an address, reports sending, then asks for the 6
 * digits and reports checking them. Its resend caption has a waiting form with a countdown, such
 * as "Reenviar en 45 s", beside the plain one. Two captions switch between password and code, so
 * each should name the other method. The login footer splits its question from the link text.
 */
export default {
  auth: {
    login: {
      title: 'Corvanta',
      email_placeholder: 'Email',
      password_placeholder: 'Contraseña',
      login_button: 'Iniciar Sesión',
      loading: 'Iniciando sesión...',
      forgot_password: '¿Olvidaste tu contraseña?',
      footer_text: '¿No tienes cuenta?',
      footer_link: 'Regístrate',
      error: {
        google_failed: 'Error al iniciar sesión con Google, intenta de nuevo',
        apple_failed: 'Error al iniciar sesión con Apple, intenta de nuevo',
      },
    },
    register: {
      title: 'Crear Cuenta',
      subtitle: 'Únete a Corvanta y comienza tu camino hacia el enfoque',
      email_label: 'Email',
      register_button: 'Registrarse',
      loading: 'Registrando...',
      footer_link: 'Inicia Sesión',
    },
    social: {
      or: 'o',
      google: 'Continuar con Google',
      apple: 'Continuar con Apple',
    },
    email_code: {
      continue: 'Continuar',
      sending: 'Enviando...',
      code_title: 'Revisa tu correo',
      code_sent: 'Introduce el código de 6 dígitos que enviamos a {{email}}',
      verifying: 'Verificando...',
      resend: 'Reenviar código',
      resend_in: 'Reenviar en {{seconds}} s',
      change_email: 'Usar otro correo',
      use_password: 'Iniciar sesión con contraseña',
      use_code: 'Iniciar sesión con un código por correo',
      error: {
        send_failed: 'No se pudo enviar el código. Inténtalo de nuevo en un minuto',
      },
    },
  },
};
