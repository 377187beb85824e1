/**
 * Words the diary list in Simplified Chinese, with separate texts for loading, empty and failed
 * states.
 */
export default {
  journal: {
    title: '日记',
    loading: '正在加载日记...',
    subtitle_count: '共 {{count}} 篇',
    subtitle_empty: '你的日报会出现在这里',
    byline: '来自 Corvanta',
    footer: '目前就到这里',
    empty_title: '还没有日记',
    empty_desc: '生成日报后，它们会被收集到这里。',
    empty_excerpt: '今天的日记还在路上。',
    error_load_failed: '无法加载日记',
  },
};
