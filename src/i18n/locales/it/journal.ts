/**
 * Supplies the Italian wording for the journal, from loading through empty and failed states. The
 * {{count}} token in subtitle_count is replaced by name, so translations must keep it.
 */
export default {
  journal: {
    title: 'Diario',
    loading: 'Caricamento diario...',
    subtitle_count: '{{count}} voci',
    subtitle_empty: 'I tuoi report giornalieri appariranno qui',
    byline: 'Di Corvanta',
    footer: 'Per ora è tutto',
    empty_title: 'Ancora nessuna voce',
    empty_desc: 'I report giornalieri generati saranno raccolti qui.',
    empty_excerpt: 'Una nota giornaliera aspetta di essere scritta.',
    error_load_failed: 'Impossibile caricare il diario',
  },
};
