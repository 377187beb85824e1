export default {
  controls: {
    add: 'Add',
    edit: 'Edit',
    show_list: 'Show as list',
    show_calendar: 'Show as calendar',
    previous_month: 'Previous month',
    next_month: 'Next month',
    hour: 'Hour',
    minute: 'Minute',
    tips: 'Tips',
    show_password: 'Show password',
    hide_password: 'Hide password',
  },
};
