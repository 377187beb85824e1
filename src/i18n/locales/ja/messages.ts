/**
 * Labels the message centre, its four message types and relative times. The time strings step from
 * just now through minutes and hours to days, and each takes an already converted count.
 */
export default {
  messages: {
    title: 'メッセージ',
    unread_count: '{{count}}件の未読',
    feedback_entry: 'フィードバックを送信',
    type: {
      blog: 'ブログ',
      changelog: '更新履歴',
      announcement: 'お知らせ',
      feature: '新機能',
    },
    time: {
      just_now: 'たった今',
      minutes_ago: '{{count}}分前',
      hours_ago: '{{count}}時間前',
      days_ago: '{{count}}日前',
    },
  },
};
