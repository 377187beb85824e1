import type { Service } from '../../../../core/area';
import { dueTime } from '../../../tasks/dueTime';
import type { StoredTask } from '../../../tasks/taskStore';
import { userDays, weekOf } from '../../../tasks/userDay';
import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import { clockText, dayText, isWholeDay, whenText } from '../../answers/timeTexts';
import type { Answer, Said } from '../../assistantTypes';
import { asTitle } from '../../understanding/matterOf';
import { readTime } from '../../understanding/readTime';
import { marksIn } from '../../understanding/time/marksIn';
import { SIGNS } from '../../understanding/time/timeWords';
import { SEARCH } from './taskAnswer';

export const MOST = 10;

export const isWeek = (text: string): boolean =>
  /week(?!-?end)|woche(?!nende)|[周週](?![末一二三四五六日天])|semaine|(?<!fin de )semana|(?<!fine )settimana|주(?!말)|(?<!cuối )tuần/i.test(
    text,
  );

const ALL =
  /\b(?:all|everything|list|open|tasks|left|else|alle|offen|liste|aufgaben|noch|reste|queda|resta|còn)\b|还有|還有|剩|残|남|所有|全部|清单|清單|全て|全部|リスト|タスク/i;

/** Lists what is due on the day or in the week that somebody asks for, or all that is open. */
export function taskTeller({ db }: Pick<Service, 'db'>) {
  const dayOf = userDays(db);

  return (said: Said, open: StoredTask[]): Answer => {
    const { text, language, now, zone, userId } = said;
    const texts = TASK_TEXTS[language];
    const day = dayOf(userId);
    const today = day.of(now);
    const time = readTime(text, language, now, zone);
    const dated = open
      .map((task) => ({ task, at: dueTime(task, zone) ?? task.startAt }))
      .sort((a, b) => (a.at ?? Infinity) - (b.at ?? Infinity) || a.task.id - b.task.id);

    const isForWeek = isWeek(text);
    if (!isForWeek && !time && ALL.test(text)) {
      const lines = dated.map(({ task, at }) => line(task, at === null ? '' : whenText(at, said)));
      return lines.length ? list(texts.open, lines) : tell(say(texts.nothing, { when: dayText(now, said) }));
    }

    const asked = time ? day.of(time.at) : today;
    // A weekend has two days.
    const last = marksIn(text, language).some(({ sign }) => sign === SIGNS.weekend) ? asked + 1 : asked;
    const isAsked = (at: number) =>
      isForWeek ? weekOf(day.of(at)) === weekOf(asked) : day.of(at) >= asked && day.of(at) <= last;
    const when =
      isForWeek && weekOf(asked) === weekOf(today) ? texts.thisWeek : dayText(time?.at ?? now, said);
    const planned = dated.flatMap(({ task, at }) => {
      if (at === null || !isAsked(at)) return [];
      return [
        line(
          task,
          isForWeek || last > asked ? whenText(at, said) : isWholeDay(at, zone) ? '' : clockText(at, said),
        ),
      ];
    });
    const late = dated.flatMap(({ task, at }) =>
      asked === today && at !== null && day.of(at) < today && !isAsked(at) ? [line(task, texts.overdue)] : [],
    );
    const lines = [...planned, ...late];
    if (lines.length > 0) return list(say(texts.planned, { when }), lines);
    const undated = asked === today ? dated.filter(({ at }) => at === null) : [];
    const nothing = say(texts.nothing, { when });
    if (undated.length === 0) return tell(nothing);
    const others = undated.map(({ task }) => line(task, ''));
    return list(`${nothing}\n\n${texts.open}`, others);

    function list(head: string, all: string[]): Answer {
      const rest = all.length > MOST ? `\n\n${say(texts.more, { count: all.length - MOST })}` : '';
      return tell(`${head}\n\n${all.slice(0, MOST).join('\n')}${rest}`);
    }
  };
}

export const line = ({ title }: StoredTask, note: string) =>
  say(note ? '- {title} · {note}' : '- {title}', { title, note });

const tell = (text: string): Answer => ({
  text: asTitle(text),
  action: { type: 'TASKS_QUERIED', payload: {} },
  tools: [SEARCH],
});
