/**
 * Provides the French text of the journal in its loading, filled, empty and failed states. The
 * `subtitle_count` line needs {{count}}, while `subtitle_empty` takes no value and serves a
 * journal with no entries.
 */
export default {
  journal: {
    title: 'Journal',
    loading: 'Chargement du journal...',
    subtitle_count: '{{count}} entrées',
    subtitle_empty: 'Vos rapports quotidiens apparaîtront ici',
    byline: 'Par Corvanta',
    footer: "C'est tout pour le moment",
    empty_title: 'Aucune entrée pour le moment',
    empty_desc: 'Les rapports quotidiens générés seront regroupés ici.',
    empty_excerpt: "Une note quotidienne attend d'être écrite.",
    error_load_failed: 'Impossible de charger le journal',
  },
};
