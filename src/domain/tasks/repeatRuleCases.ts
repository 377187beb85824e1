interface RepeatRuleCase {
  rule: string;
  /** The first day, as the clocks in Berlin show it. */
  start: string;
  words: string;
}

const when = (start: string, rules: Record<string, string>): RepeatRuleCase[] =>
  Object.entries(rules).map(([rule, words]) => ({ rule, start, words }));

/**
 * For tests: what the repeat editor makes, then what it can't make but other calendars do. Berlin's clocks go forward
 * at two o'clock on 31 March 2030 and back at three on 27 October; 2032 has a leap day.
 */
export const REPEAT_RULE_CASES: readonly RepeatRuleCase[] = [
  ...when('2030-03-29 02:30', {
    'FREQ=DAILY': 'Every day',
    'FREQ=WEEKLY;BYDAY=SU,FR': 'Every week on Sun, Fri',
  }),
  ...when('2030-10-25 02:30', {
    'FREQ=DAILY;INTERVAL=2;COUNT=3': 'Every 2 days, 3 times',
    'FREQ=WEEKLY;INTERVAL=2;BYDAY=SU,MO;UNTIL=20301111': 'Every 2 weeks on Sun, Mon, until Nov 11, 2030',
  }),
  ...when('2030-01-31 09:00', {
    'FREQ=MONTHLY;BYMONTHDAY=31': 'Every month on day 31',
    'FREQ=MONTHLY;BYMONTHDAY=-1;UNTIL=20300430': 'Every month on the Last day, until Apr 30, 2030',
    'FREQ=MONTHLY;INTERVAL=3;BYMONTHDAY=30': 'Every 3 months on day 30',
    'FREQ=MONTHLY;BYDAY=FR;BYSETPOS=-1': 'Every month on the Last Fri',
    'FREQ=YEARLY;BYMONTH=2;BYMONTHDAY=29': 'Every year',
  }),

  ...when('2030-03-30 23:00', {
    'FREQ=DAILY;INTERVAL=1;COUNT=3': 'Every day, 3 times',
    'FREQ=DAILY;BYHOUR=9;BYMINUTE=5': 'Every day at 9:05',
    'FREQ=DAILY;BYDAY=MO,TU,WE,TH,FR': 'Every week on Mon, Tue, Wed, Thu, Fri',
    'FREQ=WEEKLY;COUNT=4': 'Every week on Sat, 4 times',
    'FREQ=WEEKLY;INTERVAL=2;BYDAY=TU,SU;WKST=SU': 'Every 2 weeks on Tue, Sun',
  }),
  ...when('2030-01-31 09:00', {
    'FREQ=MONTHLY': 'Every month on day 31',
    'FREQ=MONTHLY;BYMONTHDAY=1,15': 'Every month on day 1, 15',
    'FREQ=MONTHLY;BYDAY=2TU,-1FR': 'Every month on the Second Tue, Last Fri',
    'FREQ=MONTHLY;BYDAY=MO,TU,WE,TH,FR;BYSETPOS=-1': 'Every month on the Last Mon, Tue, Wed, Thu, Fri',
    'FREQ=MONTHLY;BYDAY=MO': 'Every week on Mon',
  }),
  ...when('2032-02-29 12:00', {
    'FREQ=YEARLY': 'Every year',
    'FREQ=YEARLY;INTERVAL=2;BYMONTH=3,10;BYDAY=-1SU': 'Every 2 years',
    'FREQ=YEARLY;BYYEARDAY=-1,60': 'Every year',
  }),
];
