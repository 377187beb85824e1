interface CalendarNames {
  /** Sunday first. */
  weekdays: string[];
  months: string[];
}

export function calendarNames(locale: string): CalendarNames {
  if (locale.startsWith('zh')) return chinese;
  return locale.startsWith('ja') ? japanese : english;
}

const english: CalendarNames = {
  weekdays: ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'],
  months: [
    'January',
    'February',
    'March',
    'April',
    'May',
    'June',
    'July',
    'August',
    'September',
    'October',
    'November',
    'December',
  ],
};

const japanese: CalendarNames = {
  weekdays: ['日', '月', '火', '水', '木', '金', '土'],
  months: english.months,
};

const chinese: CalendarNames = {
  weekdays: ['日', '一', '二', '三', '四', '五', '六'],
  months: [
    '一月',
    '二月',
    '三月',
    '四月',
    '五月',
    '六月',
    '七月',
    '八月',
    '九月',
    '十月',
    '十一月',
    '十二月',
  ],
};
