/**
 * German text for the journal that collects the daily reports, including its empty and failed
 * states. `footer` is in double quotes because its text contains an apostrophe.
 */
export default {
  journal: {
    title: 'Journal',
    loading: 'Journal wird geladen...',
    subtitle_count: '{{count}} Einträge',
    subtitle_empty: 'Hier erscheinen deine Tagesberichte',
    byline: 'Von Corvanta',
    footer: "Das war's bis hierher",
    empty_title: 'Noch keine Journaleinträge',
    empty_desc: 'Jeder neue Tagesbericht landet automatisch hier.',
    empty_excerpt: 'Hier wartet eine Tagesnotiz auf ihre ersten Worte.',
    error_load_failed: 'Journaleinträge konnten nicht geladen werden',
  },
};
