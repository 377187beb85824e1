/**
 * German text for changing the account email, written for two flows told apart by the
 * `_unverified` suffix. With a verified address, a confirmation goes to the current mailbox first
 * and a verification mail to the new one after that, so the user needs access to both. With an
 * unverified address, the new one replaces it directly and only the new mailbox gets a mail.
 * Description, security notice, success title and success message each exist in both variants, so
 * a change to either flow touches four strings.
 */
export default {
  change_email: {
    description_title: 'E-Mail-Adresse ändern',
    description:
      'Wenn du eine Änderung anforderst, schicken wir erst eine Bestätigungs-E-Mail an deine jetzige Adresse und dann eine Verifizierungs-E-Mail an die neue.',
    description_unverified:
      'Deine jetzige E-Mail ist nicht verifiziert. Du kannst sie direkt durch eine neue Adresse ersetzen.',
    new_email: 'Neue E-Mail-Adresse',
    security_notice_title: 'Sicherheitshinweis',
    security_notice:
      'Zu deiner Sicherheit bestätigst du die Änderung zweimal: erst über deine jetzige E-Mail, dann über die neue. Bitte achte darauf, dass du beide Postfächer öffnen kannst.',
    security_notice_unverified:
      'Nach der Änderung schicken wir eine Verifizierungs-E-Mail an deine neue Adresse. Bitte achte darauf, dass du dieses Postfach öffnen kannst.',
    success_title: 'Anfrage gesendet',
    success_title_unverified: 'E-Mail aktualisiert',
    success_message:
      'Den Bestätigungslink findest du im Postfach deiner jetzigen E-Mail. Danach schicken wir eine Verifizierungs-E-Mail an deine neue Adresse.',
    success_message_unverified:
      'Deine E-Mail wurde aktualisiert. Den Verifizierungslink findest du im neuen Postfach.',
    current_email: 'Jetzige E-Mail',
    error: {
      invalid_email: 'Bitte gib eine gültige E-Mail-Adresse ein',
      same_email: 'Die neue E-Mail muss sich von der jetzigen unterscheiden',
      email_exists: 'Diese E-Mail gehört schon zu einem anderen Konto',
      failed: 'E-Mail konnte nicht geändert werden. Bitte versuche es erneut.',
    },
  },
};
