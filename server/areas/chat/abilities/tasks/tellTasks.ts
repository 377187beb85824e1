import type { Service } from '../../../../core/area';
import { dueTime } from '../../../tasks/dueTime';
import type { StoredTask } from '../../../tasks/taskStore';
import { userDays, weekOf } from '../../../tasks/userDay';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import { clockText, dayText, isWholeDay, whenText } from '../../answers/timeTexts';
import type { Answer, Said } from '../../assistantTypes';
import type { ChatLanguage } from '../../understanding/languageOf';
import { asTitle } from '../../understanding/matterOf';
import { isWeek, readTime } from '../../understanding/readTime';
import { WHOLE_LIST } from '../../understanding/taskWords';
import { marksIn } from '../../understanding/time/marksIn';
import { SIGNS } from '../../understanding/time/timeWords';
import { doneTasks } from './meantTasks';
import { SEARCH } from './taskAnswer';

export const MOST = 10;

type Row = [task: StoredTask, note: string];

/** The days that somebody asks about, as the user counts them. */
function daysAsked({ text, language, now, zone }: Said, day: ReturnType<ReturnType<typeof userDays>>) {
  const time = readTime(text, language, now, zone);
  const first = day.of(time?.at ?? now);
  // A weekend has two days.
  const last = marksIn(text, language).some(({ sign }) => sign === SIGNS.weekend) ? first + 1 : first;
  const isForWeek = isWeek(text, language);
  const isThisWeek = isForWeek && weekOf(first) === weekOf(day.of(now));
  return {
    isToday: first === day.of(now),
    isAll: !isForWeek && !time,
    hasSeveral: isForWeek || last > first,
    has: (at: number) =>
      isForWeek ? weekOf(day.of(at)) === weekOf(first) : day.of(at) >= first && day.of(at) <= last,
    when: isThisWeek ? TASK_TEXTS[language].thisWeek : dayText(time?.at ?? now, { language, now, zone }),
  };
}

/** Tells of the day or the week that somebody asks for, or of all that is open. */
export function taskTeller({ db }: Pick<Service, 'db'>) {
  const dayOf = userDays(db);
  const findDone = doneTasks(db);

  function tellDone(said: Said): Answer {
    const texts = TASK_TEXTS[said.language];
    const asked = daysAsked(said, dayOf(said.userId));
    const lines = findDone
      .all(said.userId)
      .flatMap((task) => (asked.has(task.completedAt ?? 0) ? line(task, '') : []));
    const text = `${say(texts.reviewed, { when: asked.when })}\n\n${listed(lines, said.language)}`;
    return { text: lines.length ? text : texts.nothingDone, tools: [SEARCH] };
  }

  function tellOpen(said: Said, open: StoredTask[]): Answer {
    const { text, language, now, zone, userId } = said;
    const texts = TASK_TEXTS[language];
    const day = dayOf(userId);
    const asked = daysAsked(said, day);
    const dated = open
      .map((task) => ({ task, at: beginOf(task, zone) }))
      .sort((a, b) => (a.at ?? Infinity) - (b.at ?? Infinity) || a.task.id - b.task.id);
    const tell = (head: string, rows: Row[] = []): Answer => {
      const lines = rows.map((row) => line(...row));
      return {
        text: asTitle(lines.length ? `${head}\n\n${listed(lines, language)}` : head),
        action: { type: 'TASKS_QUERIED', payload: {} },
        // The next words may be about "the second one".
        metadata: { toldTaskIds: rows.slice(0, MOST).map(([{ id }]) => id) },
        tools: [SEARCH],
      };
    };
    const nothing = say(texts.nothing, { when: asked.when });
    if (asked.isAll && WHOLE_LIST.test(text)) {
      const rows = dated.map(({ task, at }): Row => [task, at === null ? '' : whenText(at, said)]);
      return tell(rows.length ? texts.open : nothing, rows);
    }

    const timeText = (at: number) =>
      asked.hasSeveral ? whenText(at, said) : isWholeDay(at, zone) ? '' : clockText(at, said);
    const planned = dated.flatMap(({ task, at }): Row[] =>
      at !== null && asked.has(at) ? [[task, timeText(at)]] : [],
    );
    const late = dated.flatMap(({ task, at }): Row[] => {
      const due = dueTime(task, zone);
      const isLate = asked.isToday && due !== null && day.of(due) < day.of(now) && !asked.has(at ?? due);
      return isLate ? [[task, texts.overdue]] : [];
    });
    if (planned.length + late.length > 0)
      return tell(say(texts.planned, { when: asked.when }), [...planned, ...late]);
    const undated = dated.flatMap(({ task, at }): Row[] =>
      asked.isToday && at === null ? [[task, '']] : [],
    );
    return tell(undated.length ? `${nothing}\n\n${texts.open}` : nothing, undated);
  }

  return { tellDone, tellOpen };
}

/** When somebody has to be there, or until when it is to be done. */
export const beginOf = (task: StoredTask, zone: string): number | null => task.startAt ?? dueTime(task, zone);

/** Nobody reads a long list in a chat. */
export const listed = (lines: string[], language: ChatLanguage, most = MOST): string =>
  [
    ...lines.slice(0, most),
    ...(lines.length > most ? ['', say(TASK_TEXTS[language].more, { count: lines.length - most })] : []),
  ].join('\n');

export const line = ({ title }: StoredTask, note: string) =>
  say(note ? '- {title} · {note}' : '- {title}', { title, note });
