/**
 * Supplies Italian text for the AI memory screen and its tabs for profile, memories and chat
 * history. The history counters measure different things: total messages, filtered results,
 * messages held in the local cache, and those on display, where showing 50 and total 200 give
 * "Mostrando 50 / 200".
 */
export default {
  ai_memory: {
    title: 'Memoria IA',
    description:
      "La Memoria IA permette a Corvanta di ricordare le tue informazioni personali e preferenze, fornendo un'esperienza di gestione attività e conversazione più personalizzata. Puoi raccontare all'IA del tuo lavoro, abitudini di vita, obiettivi e altro.",
    total_memories: '{{count}} memorie',
    source_date: 'Registrato il',
    tab_profile: 'Il mio profilo',
    tab_memory: 'Memoria IA',
    tab_chat_history: 'Cronologia chat',
    chat_history_total: '{{count}} messaggi',
    chat_history_end: 'Tutto caricato',
    chat_history_ai: 'IA',
    chat_history_showing: 'Mostrando {{showing}} / {{total}}',
    chat_history_cached: '{{cached}} in cache locale',
    chat_date_clear: 'Cancella',
    chat_history_filtered: '{{count}} risultati',
  },
};
