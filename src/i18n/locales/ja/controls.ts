/**
 * Supplies short Japanese labels for generic controls such as list and calendar switches, month
 * navigation and password visibility. no_password_hint quotes the login screen's
 * forgotten-password link, so the two wordings should stay in step.
 */
export default {
  controls: {
    add: '追加',
    edit: '編集',
    more: 'その他',
    show_list: 'リストで表示',
    show_calendar: 'カレンダーで表示',
    previous_month: '前の月',
    next_month: '次の月',
    hour: '時',
    minute: '分',
    tips: 'ヒント',
    show_password: 'パスワードを表示',
    hide_password: 'パスワードを非表示',
    no_password: 'このアカウントにはまだパスワードがありません',
    no_password_hint: 'ログイン画面の「パスワードをお忘れですか？」から設定できます',
  },
};
