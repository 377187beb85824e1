export default {
  email_notifications: {
    title: 'Notifiche email',
    description:
      "Queste scelte riguardano solo le email; le notifiche nell'app restano come sono. I promemoria via email di ogni abitudine si regolano nelle impostazioni dell'abitudine. In fondo a ogni email trovi anche un link per disiscriverti con un tocco.",
    toggle_failed: "Aggiornamento dell'impostazione non riuscito",
    hub_title: 'Notifiche',
    in_app_description:
      'Queste scelte riguardano i messaggi in chat e le notifiche push: ciò che disattivi non ti viene più inviato, ma il diario continua a essere scritto. Le email restano come sono.',
    section_in_app: 'Notifiche in-app',
    section_email: 'Notifiche email',
    daily_report_push: {
      title: 'Diario quotidiano',
      description: 'Invia il diario in chat con una notifica push.',
    },
    subscription_report_push: {
      title: 'Report abbonamenti',
      description: 'Riepilogo settimanale degli abbonamenti in chat con push.',
    },
    renewal_reminder_push: {
      title: 'Promemoria di rinnovo',
      description: 'Una notifica push prima del rinnovo degli abbonamenti.',
    },
    daily_report: {
      title: 'Email del diario',
      description: 'Il tuo diario quotidiano direttamente nella casella di posta.',
    },
    habit_inactivity: {
      title: 'Promemoria di ripresa abitudini',
      description: 'Un promemoria gentile quando le tue abitudini sono ferme da una settimana.',
    },
    subscription_report: {
      title: 'Report abbonamenti',
      description: 'Riepilogo settimanale di abbonamenti e spese.',
    },
    renewal_reminder: {
      title: 'Promemoria di rinnovo',
      description: 'Email prima del rinnovo degli abbonamenti che monitori.',
    },
    product_update: {
      title: 'Novità del prodotto',
      description: 'Email occasionali sulle nuove funzionalità di Corvanta.',
    },
    blog_digest: {
      title: 'Articoli in evidenza dal blog',
      description: 'Articoli selezionati su ADHD, concentrazione e benessere.',
    },
  },
};
