/**
 * Spanish labels for common controls such as view switches, month arrows and password visibility.
 * The no_password_hint text quotes the link on the sign-in screen, so it helps only while that
 * screen uses the same words.
 */
export default {
  controls: {
    add: 'Añadir',
    edit: 'Editar',
    more: 'Más',
    show_list: 'Ver como lista',
    show_calendar: 'Ver como calendario',
    previous_month: 'Mes anterior',
    next_month: 'Mes siguiente',
    hour: 'Hora',
    minute: 'Minuto',
    tips: 'Consejos',
    show_password: 'Mostrar contraseña',
    hide_password: 'Ocultar contraseña',
    no_password: 'Esta cuenta aún no tiene contraseña',
    no_password_hint: 'Se crea con «¿Olvidaste tu contraseña?» en la pantalla de inicio de sesión',
  },
};
