import { dayNumber } from '../../../src/domain/calendar/dateKeys';
import { reportDay } from '../../../src/domain/reports/reportDates';
import { wallText } from '../../core/wallClock';
import { appTexts } from '../chat/answers/appTexts';
import { REPORT_TEXTS } from '../chat/answers/reportTexts';
import { categoryOf } from '../chat/categories';
import type { ChatLanguage } from '../chat/understanding/languageOf';
import type { DayRecords } from './dayRecords';
import { asMarkdown } from './markdownText';
import { durationText, moodsOf, tell } from './tell';

/**
 * A day's page: title, cover, the assistant's words, their own, and what was done. `days` are the days before and, last, the
 * day itself, which was hard for who told so.
 */
export function writeDay(days: DayRecords[], language: ChatLanguage, zone: string, isHard = false): string {
  const day = days.at(-1) as DayRecords;
  const texts = REPORT_TEXTS[language];
  const t = appTexts(language);
  const mood = moodsOf(days).at(-1) ?? 'steady';
  const clockAt = (time: number) => wallText(time, zone).slice(11, 16);

  const timeline = day.sessions.map(({ title, sec, startedAt, summary }) => {
    const subject = title === null ? t('weekly_report.stats.focus') : asMarkdown(title);
    const said = summary?.trim() ? ` – *${asMarkdown(summary)}*` : '';
    return `- **${clockAt(startedAt)}** ${subject} · ${durationText(sec)}${said}`;
  });
  const tasks = day.tasks.map(({ title }) => `- [x] ${asMarkdown(title)}`);
  const habits = day.habits.map(({ title, count, target }) =>
    count < target
      ? `- ${asMarkdown(title)} (${count}/${target})`
      : `- [x] ${asMarkdown(title)}${count > 1 ? ` (${count}×)` : ''}`,
  );
  const section = (heading: string, lines: string[]) => (lines.length > 0 ? [heading, lines.join('\n')] : []);
  const wins = [...section(`### ${texts.tasks}`, tasks), ...section(`### ${texts.habits}`, habits)];

  return [
    `# ${reportDay(day.day, language)}`,
    `![](${COVERS}${coverOf(day)}.png)`,
    `## ${t('weekly_report.section.overview')}`,
    [...tell([day], language, asMarkdown), isHard ? texts.hardDay : texts.day[mood]].join(' '),
    ...(day.thoughts ?? []).map((thought) => `> *${asMarkdown(thought)}*`),
    ...section(`## ${texts.timeline}`, timeline),
    ...(wins.length > 0 ? [`## ${texts.wins}`, ...wins] : []),
  ].join('\n\n');
}

/** Pictures are stored without the service's address, which is another one from each side. */
const COVERS = '/pictures/journal-covers/';

export const withAddress = (content: string, serviceUrl: string): string =>
  content.replace(`](${COVERS}`, `](${serviceUrl}${COVERS}`);

/** One that suits what the day was about. */
function coverOf({ day, tasks, sessions }: DayRecords): string {
  const subject = categoryOf([...sessions, ...tasks].map(({ title }) => title).join('\n'));
  return `${DRAWN[subject] ?? subject}-${(dayNumber(day) % 3) + 1}`;
}

/** For the subjects without pictures of their own. */
const DRAWN: Record<string, string> = { finance: 'work', social: 'life' };
