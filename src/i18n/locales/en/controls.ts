/**
 * Names common controls such as list and calendar switches, month arrows and time pickers. The
 * no_password_hint quotes the caption of a login link, so the two wordings need to stay the same.
 */
export default {
  controls: {
    add: 'Add',
    edit: 'Edit',
    more: 'More',
    show_list: 'Show as list',
    show_calendar: 'Show as calendar',
    previous_month: 'Previous month',
    next_month: 'Next month',
    hour: 'Hour',
    minute: 'Minute',
    tips: 'Tips',
    show_password: 'Show password',
    hide_password: 'Hide password',
    no_password: 'This account has no password yet',
    no_password_hint: 'Set one with “Forgot Password?” on the login screen',
  },
};
