/**
 * German text for the notification settings, split into in-app messages and emails. Keys ending in
 * `_push` belong to the in-app group, and the same name without the suffix is the email
 * counterpart: `renewal_reminder_push` announces a push, `renewal_reminder` an email. Mixing them
 * up would describe the wrong channel, since both can carry the same title. Habit inactivity,
 * product updates and the blog digest exist as emails only. The intro texts state the rules: each
 * group leaves the other untouched, and switching off the journal message does not stop the
 * journal from being written.
 */
export default {
  email_notifications: {
    title: 'E-Mail-Benachrichtigungen',
    description:
      'Gilt nur für E-Mails, nicht für In-App-Benachrichtigungen. Erinnerungs-Mails zu einzelnen Gewohnheiten stellst du bei der jeweiligen Gewohnheit ein. Abbestellen geht auch mit einem Klick auf den Link am Ende jeder E-Mail.',
    toggle_failed: 'Einstellung konnte nicht geändert werden',
    hub_title: 'Benachrichtigungen',
    in_app_description:
      'Gilt für Chat-Nachrichten und Push-Benachrichtigungen. Was du ausschaltest, wird nicht mehr zugestellt (dein Journal entsteht trotzdem). E-Mails sind davon nicht betroffen.',
    section_in_app: 'In-App-Benachrichtigungen',
    section_email: 'E-Mail-Benachrichtigungen',
    daily_report_push: {
      title: 'Tägliches Journal',
      description: 'Dein Journal im Chat, mit einer Push-Erinnerung.',
    },
    subscription_report_push: {
      title: 'Abo-Bericht',
      description: 'Wöchentliche Abo-Übersicht im Chat, mit Push.',
    },
    renewal_reminder_push: {
      title: 'Verlängerungs-Erinnerungen',
      description: 'Ein Push, bevor sich deine Abos verlängern.',
    },
    daily_report: {
      title: 'Journal-E-Mail',
      description: 'Dein tägliches Journal direkt ins Postfach.',
    },
    habit_inactivity: {
      title: 'Comeback-Erinnerungen',
      description: 'Ein sanfter Anstoß, wenn deine Gewohnheiten eine Woche ruhen.',
    },
    subscription_report: {
      title: 'Abo-Bericht',
      description: 'Wöchentliche Übersicht über deine Abos und Ausgaben.',
    },
    renewal_reminder: {
      title: 'Verlängerungs-Erinnerungen',
      description: 'E-Mails, bevor sich deine Abos verlängern.',
    },
    product_update: {
      title: 'Produktneuigkeiten',
      description: 'Gelegentliche E-Mails zu neuen Corvanta-Funktionen.',
    },
    blog_digest: {
      title: 'Blog-Highlights',
      description: 'Ausgewählte Artikel über ADHS, Fokus und ein gutes Leben.',
    },
  },
};
