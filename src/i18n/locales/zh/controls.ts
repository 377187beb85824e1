/**
 * Gathers generic Simplified Chinese control labels; the password hint repeats the login link's
 * text and must follow its wording.
 */
export default {
  controls: {
    add: '添加',
    edit: '编辑',
    more: '更多',
    show_list: '以列表显示',
    show_calendar: '以日历显示',
    previous_month: '上个月',
    next_month: '下个月',
    hour: '小时',
    minute: '分钟',
    tips: '小贴士',
    show_password: '显示密码',
    hide_password: '隐藏密码',
    no_password: '此账户还没有密码',
    no_password_hint: '可在登录页面通过「忘记密码？」设置',
  },
};
