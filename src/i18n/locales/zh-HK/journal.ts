/**
 * Words the journal list, where daily reports are collected, with separate texts for loading,
 * empty and failed states.
 */
export default {
  journal: {
    title: '日記',
    loading: '正在載入日記...',
    subtitle_count: '共 {{count}} 篇',
    subtitle_empty: '你的日報會出現在這裏',
    byline: '來自 Corvanta',
    footer: '目前就到這裏',
    empty_title: '還沒有日記',
    empty_desc: '生成日報後，它們會被收集到這裏。',
    empty_excerpt: '今天的日記還在路上。',
    error_load_failed: '無法載入日記',
  },
};
