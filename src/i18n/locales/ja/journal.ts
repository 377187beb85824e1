/**
 * Words the journal list for its loading, filled, empty and failed states. subtitle_count and
 * subtitle_empty are alternatives, so an empty journal can show a sentence instead of a zero.
 */
export default {
  journal: {
    title: 'ジャーナル',
    loading: 'ジャーナルを読み込み中...',
    subtitle_count: '{{count}} 件',
    subtitle_empty: '日記ができると、ここに並びます',
    byline: 'Corvanta より',
    footer: 'ここまでの記録です',
    empty_title: '日記はまだありません',
    empty_desc: '日記ができあがると、ここに集まっていきます。',
    empty_excerpt: '今日の日記は、これから書かれるところです。',
    error_load_failed: '日記を読み込めませんでした',
  },
};
