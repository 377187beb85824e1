/**
 * Spanish wording for choosing the page that opens at launch and the shake gesture that opens the
 * minimalist mode. Each sensitivity level has a full label and a _short one for tight spaces, so a
 * new level needs both. The full high label calls itself the default, so it must change if the
 * default does.
 */
export default {
  launchPage: {
    title: 'Página de inicio',
    description:
      'Elige qué página se abre al iniciar la app. Los cambios se aplicarán la próxima vez que abras la app y se sincronizan en todos tus dispositivos.',
    home: 'Modo minimalista',
    chat: 'Chat',
    tasks: 'Tareas',
    focus: 'Enfoque',
    save_success: 'Página de inicio actualizada',
    save_success_desc: 'Tendrá efecto la próxima vez que abras la app.',
    shake_sensitivity_title: 'Agitar para abrir el Modo minimalista',
    shake_sensitivity_description:
      'Agita el teléfono en cualquier parte de la app para abrir el Modo minimalista. Elige la sensibilidad o desactiva el gesto.',
    shake_sensitivity_off: 'Desactivado',
    shake_sensitivity_high: 'Alta (predeterminada, sacudida leve)',
    shake_sensitivity_medium: 'Media',
    shake_sensitivity_low: 'Baja (sacudida firme)',
    shake_sensitivity_off_short: 'Off',
    shake_sensitivity_low_short: 'Baja',
    shake_sensitivity_medium_short: 'Media',
    shake_sensitivity_high_short: 'Alta',
  },
};
