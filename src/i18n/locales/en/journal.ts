/**
 * Words the list of collected daily reports. The subtitle has two forms, a count such as "12
 * entries" and a sentence for an empty journal, so zero needn't be shown as a number.
 */
export default {
  journal: {
    title: 'Journal',
    loading: 'Loading journal...',
    subtitle_count: '{{count}} entries',
    subtitle_empty: 'Your daily reports will appear here',
    byline: 'By Corvanta',
    footer: "That's all so far",
    empty_title: 'No journal entries yet',
    empty_desc: 'Daily reports will be collected here once they are generated.',
    empty_excerpt: 'A daily note is waiting to be written.',
    error_load_failed: 'Unable to load journal entries',
  },
};
