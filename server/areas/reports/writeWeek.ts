import { addDaysToKey, daysFrom } from '../../../src/domain/calendar/dateKeys';
import type { ReportPriority, WeeklyReportContent } from '../../../src/domain/reports/weeklyReport';
import type { TaskPriority } from '../../../src/domain/tasks/task';
import { written } from '../../../src/domain/time/dateTexts';
import { readDate } from '../../../src/domain/time/wallTime';
import { wallText } from '../../core/wallClock';
import { appTexts } from '../chat/answers/appTexts';
import { REPORT_TEXTS } from '../chat/answers/reportTexts';
import { say } from '../chat/answers/say';
import type { ChatLanguage } from '../chat/understanding/languageOf';
import { type DayRecords, keptHabits } from './dayRecords';
import { figuresOf, totalOf } from './figures';
import { asMarkdown } from './markdownText';
import { durationText, moodsOf, tell, weightOf } from './tell';
import type { PlannedTask, WeekFigures } from './weekFigures';

export interface Week {
  /** Monday to Sunday, as the days of the week before. */
  days: DayRecords[];
  before: DayRecords[];
  figures: WeekFigures;
  figuresBefore: WeekFigures;
  /** All that is still to be done. */
  open: PlannedTask[];
  language: ChatLanguage;
  zone: string;
}

const HALF_HOUR = 1800;
const MOST_A_DAY = 3;

export function writeWeek(week: Week): WeeklyReportContent {
  const { days, before, figures, figuresBefore, language } = week;
  const texts = REPORT_TEXTS[language];
  const t = appTexts(language);
  const total = totalOf(days.map(figuresOf));
  const focusChange = changeOf(total.focusSec, totalOf(before.map(figuresOf)).focusSec);
  const best = days.reduce((best, day) => (weightOf(day) > weightOf(best) ? day : best));
  const bestDay = say(texts.bestDay, { day: weekdayOf(best.day, language) });
  const compared = focusChange < 0 ? texts.less : texts.more;

  return {
    summary: {
      greeting: texts.week[moodOfWeek(week)],
      whatHappened: tell(days, language).join(' '),
      dataInsight: focusChange === 0 ? '' : say(compared, { percent: Math.abs(focusChange) }),
      stats: {
        focus: {
          value: durationText(total.focusSec),
          change: focusChange,
          label: t('weekly_report.stats.focus'),
        },
        tasks: {
          value: `${figures.tasksDone}/${figures.tasksPlanned}`,
          change: changeOf(figures.tasksDone, figuresBefore.tasksDone),
          label: t('weekly_report.stats.tasks'),
        },
        habits: {
          value: `${figures.habitRate}%`,
          change: changeOf(figures.habitRate, figuresBefore.habitRate),
          label: t('weekly_report.stats.habits'),
        },
      },
      highlights: highlightsOf(week),
    },
    dailySummaries: summariesOf(week),
    insights: insightsOf(week),
    nextWeek: planOf(week, total.focusSec),
    narrative: [
      tell(days, language, asMarkdown).join(' '),
      `**${bestDay}** ${tell([best], language, asMarkdown).join(' ')}`,
    ].join('\n\n'),
  };
}

/** In percent; whoever comes from nothing has made the whole way. */
function changeOf(now: number, before: number): number {
  if (before === 0) return now > 0 ? 100 : 0;
  return Math.round(((now - before) / before) * 100);
}

function moodOfWeek({ days, before }: Week) {
  const [now, then] = [days, before].map((week) => week.reduce((sum, day) => sum + weightOf(day), 0));
  const change = changeOf(now as number, then as number);
  if (change >= 15) return 'up';
  return change <= -30 ? 'down' : 'steady';
}

const weekdayOf = (day: string, language: ChatLanguage): string => {
  const name = written(readDate(day), language, { weekday: 'long' });
  return name.charAt(0).toLocaleUpperCase(language) + name.slice(1);
};

function highlightsOf({ days, language }: Week): WeeklyReportContent['summary']['highlights'] {
  const texts = REPORT_TEXTS[language];
  const longest = Math.max(0, ...days.flatMap(({ sessions }) => sessions.map(({ sec }) => sec)));
  const [first, ...others] = days.map(keptHabits);
  const kept = first?.filter((title) => others.every((titles) => titles.includes(title)));
  return [
    ...(longest >= HALF_HOUR
      ? [{ icon: 'fire', text: say(texts.longest, { time: durationText(longest) }), color: '#EF4444' }]
      : []),
    ...(kept ?? [])
      .slice(0, 2)
      .map((title) => ({ icon: 'star', text: say(texts.everyDay, { title }), color: '#A78BFA' })),
  ];
}

function summariesOf({ days, language }: Week): WeeklyReportContent['dailySummaries'] {
  const moods = moodsOf(days);
  return days.flatMap((day, place) => {
    const mood = moods[place] ?? 'steady';
    const { focusSec, tasks, messages, checkIns } = figuresOf(day);
    if (weightOf(day) === 0) return [];
    return {
      date: day.day,
      dayOfWeek: weekdayOf(day.day, language),
      summary: [...tell([day], language), REPORT_TEXTS[language].day[mood]].join(' '),
      stats: {
        focusMinutes: Math.floor(focusSec / 60),
        completedTasks: tasks,
        chatMessages: messages,
        habitCheckins: checkIns,
      },
      mood,
    };
  });
}

/** Only what the records show. */
function insightsOf({ days, language, zone }: Week): WeeklyReportContent['insights'] {
  const t = appTexts(language);
  const isMorning = (time: number) => {
    const hour = wallText(time, zone).slice(11, 13);
    // Who works at two has yet to go to bed.
    return hour >= '05' && hour < '12';
  };
  const sum = (sessions: DayRecords['sessions']) => sessions.reduce((total, { sec }) => total + sec, 0);
  const sessions = days.flatMap((day) => day.sessions);
  const early = sum(sessions.filter(({ startedAt }) => isMorning(startedAt)));
  const moods = moodsOf(days);
  const cameBack = days.some(
    ({ sessions, tasks }, place) =>
      moods[place - 1] === 'down' &&
      (sessions.some(({ startedAt }) => isMorning(startedAt)) || tasks.some(({ at }) => isMorning(at))),
  );
  return [
    ...(early > sum(sessions) / 2
      ? [
          {
            type: 'pattern',
            title: t('weekly_report_example.insights.pattern_title'),
            content: t('weekly_report_example.insights.pattern_content'),
            icon: 'lightbulb',
            color: '#F59E0B',
          },
        ]
      : []),
    ...(cameBack
      ? [
          {
            type: 'strength',
            title: t('weekly_report_example.insights.strength_title'),
            content: t('weekly_report_example.insights.strength_content'),
            icon: 'star',
            color: '#A78BFA',
          },
        ]
      : []),
  ];
}

function planOf({ days, figures, open, language }: Week, focusSec: number): WeeklyReportContent['nextWeek'] {
  const texts = REPORT_TEXTS[language];
  const t = appTexts(language);
  const monday = addDaysToKey(days[0]?.day ?? '', 7);
  const dates = daysFrom(monday, 7);
  const due = open.filter(({ day }) => dates.includes(day));
  const waiting = open.find(({ day }) => day < monday);
  const [first] = due;
  const outlook = due.length > 1 ? texts.manyDue : first ? texts.oneDue : texts.free;

  return {
    summary: say(outlook, { count: due.length, title: first?.title ?? '' }),
    schedule: dates.flatMap((date) => {
      const tasks = due.filter(({ day }) => day === date).slice(0, MOST_A_DAY);
      if (tasks.length === 0) return [];
      return {
        day: weekdayOf(date, language),
        tasks: tasks.map(({ title, project, priority }) => ({
          task: title,
          project,
          priority: PRIORITIES[priority],
        })),
      };
    }),
    goals: [
      {
        icon: 'clock',
        // A little more than this time, in half hours.
        value: durationText(Math.max(1, Math.ceil((focusSec * 1.05) / HALF_HOUR)) * HALF_HOUR),
        label: t('weekly_report.stats.focus'),
        color: '#A78BFA',
      },
      {
        icon: 'check',
        value: `${Math.max(1, due.length, figures.tasksDone)}`,
        label: t('weekly_report.stats.tasks'),
        color: '#10B981',
      },
      {
        icon: 'leaf',
        value: `${Math.min(100, figures.habitRate + 5)}%`,
        label: t('weekly_report.stats.habits'),
        color: '#10B981',
      },
    ],
    suggestions: [
      ...(waiting ? [{ priority: 'high' as const, text: say(texts.waiting, { title: waiting.title }) }] : []),
      { priority: 'medium', text: t('weekly_report_example.next_week.suggestion_1') },
      { priority: 'low', text: t('weekly_report_example.next_week.suggestion_2') },
    ],
    reminder: t('weekly_report_example.next_week.reminder'),
  };
}

const PRIORITIES: Record<TaskPriority, ReportPriority> = {
  URGENT: 'high',
  HIGH: 'high',
  MEDIUM: 'medium',
  LOW: 'low',
};
