/**
 * Holds the German text for the screen that combines the user's profile, the AI's memories and the
 * chat history, each with its own tab label. The memory list and the chat history have separate
 * empty texts, and a search or filter without hits has its own hint, so "nothing yet" and "nothing
 * matches" stay distinct. Tokens in double braces are filled by the caller: with showing 20 and
 * total 135 the progress line reads "Zeige 20 / 135".
 */
export default {
  ai_memory: {
    title: 'KI-Gedächtnis',
    empty_description:
      'Wenn Sie mit der Aufzeichnung täglicher Berichte beginnen, extrahiert die KI automatisch wichtige Informationen über Sie und speichert diese.',
    total_memories: '{{count}} Erinnerungen',
    category_all: 'Alle',
    source_date: 'Aufgezeichnet am',
    tab_profile: 'Mein Profil',
    tab_memory: 'KI-Gedächtnis',
    tab_chat_history: 'Chatverlauf',
    profile_description:
      'Passen Sie Ihr Profil an, damit die KI Sie besser versteht. Diese Informationen werden verwendet, um personalisiertere Vorschläge und Unterstützung zu bieten.',
    profile_who_am_i_placeholder:
      'Beschreiben Sie sich selbst - Persönlichkeit, Hintergrund, was Sie einzigartig macht...',
    profile_long_term_goals_placeholder: 'Was für ein Mensch möchten Sie werden? Träume und Bestrebungen...',
    chat_history_empty_description:
      'Ihr Chatverlauf wird hier angezeigt. Starten Sie ein Gespräch mit der KI, um den Verlauf anzuzeigen.',
    chat_history_end: 'Alle geladen',
    chat_history_you: 'Du',
    chat_history_ai: 'KI',
    chat_history_showing: 'Zeige {{showing}} / {{total}}',
    chat_date_clear: 'Löschen',
    chat_history_filtered: '{{count}} Ergebnisse',
    chat_history_no_results_description: 'Versuchen Sie, Ihre Suche oder Filter anzupassen',
  },
};
