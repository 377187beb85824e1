export default {
  email_notifications: {
    title: 'Notificaciones por correo',
    toggle_failed: 'No se pudo actualizar el ajuste',
    hub_title: 'Notificaciones',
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
