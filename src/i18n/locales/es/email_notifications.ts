/**
 * Spanish wording for the notification settings, split into in-app messages and emails. Groups
 * ending in _push belong to the in-app section, and the remaining groups describe emails.
 * Subscription reports and renewal reminders carry the same title in both sections, so the section
 * heading and the description are what tell them apart. Habit, product and blog notices exist only
 * as emails. The in-app description promises that the diary is still written when its message is
 * turned off, and that emails are unaffected; the email description makes the matching promise for
 * in-app notices, so the two switches must stay independent for these texts to hold.
 */
export default {
  email_notifications: {
    title: 'Notificaciones por correo',
    description:
      'Estos ajustes son solo para los correos; las notificaciones en la app no cambian. Los recordatorios de cada hábito se configuran en el propio hábito. Y al final de cada correo tienes un enlace para darte de baja con un solo clic.',
    toggle_failed: 'No se pudo actualizar el ajuste',
    hub_title: 'Notificaciones',
    in_app_description:
      'Aquí decides qué mensajes de chat y notificaciones push recibes; lo que desactives deja de llegarte, aunque tu diario se sigue escribiendo. Las notificaciones por correo no cambian.',
    section_in_app: 'Notificaciones en la app',
    section_email: 'Notificaciones por correo',
    daily_report_push: {
      title: 'Diario',
      description: 'Envía tu diario al chat con un aviso push.',
    },
    subscription_report_push: {
      title: 'Informe de suscripciones',
      description: 'Resumen semanal de suscripciones en el chat con push.',
    },
    renewal_reminder_push: {
      title: 'Recordatorios de renovación',
      description: 'Un push antes de que se renueven tus suscripciones.',
    },
    daily_report: {
      title: 'Correo del diario',
      description: 'Tu diario de cada día directo a tu bandeja.',
    },
    habit_inactivity: {
      title: 'Recordatorios para retomar hábitos',
      description: 'Un empujón suave cuando tus hábitos llevan una semana parados.',
    },
    subscription_report: {
      title: 'Informe de suscripciones',
      description: 'Resumen semanal de tus suscripciones y gastos.',
    },
    renewal_reminder: {
      title: 'Recordatorios de renovación',
      description: 'Correos antes de que se renueven tus suscripciones.',
    },
    product_update: {
      title: 'Novedades del producto',
      description: 'Correos ocasionales sobre nuevas funciones de Corvanta.',
    },
    blog_digest: {
      title: 'Artículos destacados del blog',
      description: 'Artículos seleccionados sobre TDAH, concentración y bienestar.',
    },
  },
};
