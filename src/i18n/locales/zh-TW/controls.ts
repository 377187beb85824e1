/**
 * Gathers generic control labels for Taiwan; no_password_hint quotes the login link's wording, so
 * both should change together.
 */
export default {
  controls: {
    add: '新增',
    edit: '編輯',
    more: '更多',
    show_list: '以清單顯示',
    show_calendar: '以日曆顯示',
    previous_month: '上個月',
    next_month: '下個月',
    hour: '小時',
    minute: '分鐘',
    tips: '小提示',
    show_password: '顯示密碼',
    hide_password: '隱藏密碼',
    no_password: '此帳戶還沒有密碼',
    no_password_hint: '可在登入畫面透過「忘記密碼？」設定',
  },
};
