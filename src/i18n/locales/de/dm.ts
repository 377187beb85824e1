/**
 * German text for direct messages: the conversation list, the user search and the feedback chat.
 * The three feedback types pair with automatic replies, `feedback_bug` with `auto_reply_bug` and
 * so on, so a new type needs both strings. The bug and feature replies hold numbered questions in
 * one string, and their `\n` breaks keep each question on its own line. Failures to load the list
 * or start a conversation come as a title and a description meant to be shown together.
 */
export default {
  dm: {
    entry_title: 'Direktnachrichten',
    entry_desc: 'Mit anderen Menschen chatten, die Corvanta nutzen.',
    list_title: 'Direktnachrichten',
    list_empty_title: 'Noch keine Gespräche',
    list_empty_subtitle: 'Suchen Sie nach Benutzern, um ein Gespräch zu beginnen.',
    list_load_failed_title: 'Nachrichten konnten nicht geladen werden',
    list_load_failed_desc: 'Bitte versuchen Sie es später erneut.',
    unknown_user: 'Unbekannter Benutzer',
    no_messages: 'Noch keine Nachrichten',
    search_placeholder: 'Nach Name oder E-Mail suchen',
    search_no_results: 'Keine Benutzer gefunden',
    create_failed_title: 'Gespräch konnte nicht begonnen werden',
    create_failed_desc: 'Bitte versuchen Sie es später erneut.',
    feedback_bug: 'Bug melden',
    feedback_feature: 'Funktionswunsch',
    feedback_other: 'Sonstiges',
    auto_reply_bug:
      'Danke für dein Feedback! Beschreib uns das Problem bitte etwas genauer:\n\n1. Was passiert?\n2. Wie können wir es nachstellen?\n3. Was hättest du erwartet?\n\nScreenshots helfen uns sehr!',
    auto_reply_feature:
      'Danke für deinen Vorschlag! Erzähl uns mehr über die Funktion, die du dir wünschst:\n\n1. Was möchtest du damit erreichen?\n2. Welches Problem würde sie für dich lösen?\n\nDeine Ideen sind uns wichtig!',
    auto_reply_other: 'Hi! Wie kann ich dir helfen? Erzähl einfach, was dich beschäftigt.',
    select_feedback_type: 'Art des Feedbacks wählen',
  },
};
