/**
 * French texts for choosing which notifications arrive, split between the app and e-mail. Keys
 * ending in "_push" belong to the in-app channel and the others to e-mail; the daily journal,
 * subscription report and renewal reminder exist in both, while habit inactivity, product news and
 * blog articles are e-mail only. Each channel's description says that the other is unaffected, so
 * pairing a title with the wrong channel would mislead the user. Switching off in-app delivery is
 * described as stopping the sending, not the writing of the journal. Check-in reminders are set
 * per habit elsewhere.
 */
export default {
  email_notifications: {
    title: 'Notifications par e-mail',
    description:
      "Contrôle uniquement les notifications par e-mail ; les notifications dans l'app ne sont pas affectées. Les rappels de pointage par habitude se gèrent dans les réglages de chaque habitude. Vous pouvez aussi vous désabonner en un clic via le lien au bas de chaque e-mail.",
    toggle_failed: 'Échec de la mise à jour du réglage',
    hub_title: 'Notifications',
    in_app_description:
      "Contrôle les messages de chat et les notifications push ; une fois désactivés, ce contenu n'est plus envoyé (votre journal reste généré). Les notifications par e-mail ne sont pas affectées.",
    section_in_app: "Notifications dans l'app",
    section_email: 'Notifications par e-mail',
    daily_report_push: {
      title: 'Journal quotidien',
      description: 'Envoie votre journal dans le chat avec une notification push.',
    },
    subscription_report_push: {
      title: "Rapport d'abonnements",
      description: 'Résumé hebdomadaire des abonnements dans le chat avec push.',
    },
    renewal_reminder_push: {
      title: 'Rappels de renouvellement',
      description: 'Une notification push avant le renouvellement de vos abonnements.',
    },
    daily_report: {
      title: 'E-mail du journal quotidien',
      description: 'Votre journal quotidien livré dans votre boîte mail.',
    },
    habit_inactivity: {
      title: "Rappels de reprise d'habitudes",
      description: 'Un petit rappel quand vos habitudes sont en pause depuis une semaine.',
    },
    subscription_report: {
      title: "Rapport d'abonnements",
      description: 'Un résumé hebdomadaire de vos abonnements et dépenses.',
    },
    renewal_reminder: {
      title: 'Rappels de renouvellement',
      description: 'Des e-mails avant le renouvellement de vos abonnements suivis.',
    },
    product_update: {
      title: 'Nouveautés du produit',
      description: 'Des e-mails occasionnels sur les nouvelles fonctionnalités de Corvanta.',
    },
    blog_digest: {
      title: "Sélection d'articles du blog",
      description: 'Des articles choisis sur le TDAH, la concentration et le bien-être.',
    },
  },
};
