/**
 * Formats habit history, detail and archive text in Japanese. Placeholders carry bare numbers
 * because the units are in the strings: days of 3 gives "週3日", and a count of 2 against a target
 * of 8 gives "チェックイン (2/8)".
 */
export default {
  habits: {
    history: {
      total: '合計 {{count}} 回',
    },
    detail: {
      title: '習慣の詳細',
      weekly_habit: '週{{days}}日',
      check_in_with_count: 'チェックイン ({{count}}/{{target}})',
      week_label: '{{year}}-Week{{week}}',
      checkin_count: '{{count}}日チェックイン済み',
      month_format: '{{year}}年{{month}}月',
    },
    archived: {
      title: 'アーカイブした習慣',
      view_link: 'アーカイブを表示（{{count}}）',
    },
  },
};
