import type { TaskDesk } from '../../../tasks/taskDesk';
import type { StoredTask } from '../../../tasks/taskStore';
import { pick, quickReplies, say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import { dayText } from '../../answers/timeTexts';
import type { Answer, Said } from '../../assistantTypes';
import { asTitle } from '../../understanding/matterOf';
import { readTime } from '../../understanding/readTime';
import { hearTaskCommand } from '../../understanding/taskCommands';
import { topicOf } from '../../understanding/topicOf';
import { yesOrNo } from '../../understanding/yesOrNo';
import { addTasks, isTelling, partsOf } from './addTasks';
import { type ChangeCommand, changeTask, labelOf } from './changeTask';
import { matchTasks } from './matchTasks';
import { SEARCH } from './taskAnswer';

/** What the assistant has asked back. It stands on its message, and the next words may be the answer. */
export type Question =
  /** Shall this go on the list? */
  | { command: 'add'; what: string }
  /** What else is in your head? */
  | { command: 'unload' }
  /** How about the last of these tasks? */
  | { command: 'suggest'; ids: number[] }
  /** Is this task done? */
  | { command: 'tick'; id: number }
  /** To when? */
  | { command: 'schedule'; id: number }
  /** Which of these tasks? */
  | { command: 'choose'; change: ChangeCommand; ids: number[]; at: number | null };

export function offerToAdd(what: string, { language }: Said): Answer {
  const texts = TASK_TEXTS[language];
  const replies = quickReplies([{ label: texts.yes }, { label: texts.no }]);
  return asking(say(texts.offer, { title: asTitle(what) }) + replies, { command: 'add', what });
}

export const offerToTick = ({ id, title }: StoredTask, { language }: Said): Answer =>
  asking(say(TASK_TEXTS[language].askFinish, { title }), { command: 'tick', id });

/** One thing is easier to begin than a list: the first that is due and was not suggested yet. */
export function suggestTask(open: StoredTask[], refused: number[], said: Said): Answer {
  const texts = TASK_TEXTS[said.language];
  const isNew = ({ id, parentId }: StoredTask) => parentId === null && !refused.includes(id);
  const task = open.find(isNew) ?? open[0];
  if (!task) return { text: say(texts.nothing, { when: dayText(said.now, said) }), tools: [SEARCH] };
  const known = open.some(isNew) ? refused : [];
  const text = say(pick(texts.suggest, known.length && 1), { title: task.title });
  const buttons = quickReplies([{ label: texts.did }, { label: texts.another }]);
  return asking(text + buttons, { command: 'suggest', ids: [...known, task.id] });
}

const asking = (text: string, question: Question): Answer => ({
  text,
  metadata: { question },
  tools: [SEARCH],
});

/** Null when the words are something else than an answer. */
export function hearAnswer(
  question: Question,
  said: Said,
  open: StoredTask[],
  desk: TaskDesk,
): Answer | null {
  const { text, language, now, zone } = said;
  const texts = TASK_TEXTS[language];
  const time = readTime(text, language, now, zone);
  const change = (command: ChangeCommand, taskId: number | undefined) => {
    const task = open.find(({ id }) => id === taskId);
    return task ? changeTask(command, [task], time, said, desk) : null;
  };

  switch (question.command) {
    case 'add': {
      const answer = yesOrNo(text);
      if (answer === null) return null;
      return answer ? addTasks([question.what], time, said, desk) : { text: texts.declined };
    }
    case 'unload': {
      const heard = hearTaskCommand(text, language);
      const isElse = (heard && heard.command !== 'mention') || topicOf(text) || yesOrNo(text) !== null;
      const parts = partsOf(heard?.what ?? (time ? time.rest : text));
      if (isElse || text.length > 2000 || (parts.length === 1 && isTelling(text))) return null;
      const added = addTasks(parts, time, said, desk);
      // More may come, line by line.
      return { ...added, metadata: { ...added.metadata, question } };
    }
    case 'suggest':
      if (text === texts.another) return suggestTask(open, question.ids, said);
      return text === texts.did ? change('finish', question.ids.at(-1)) : null;
    case 'tick':
      return yesOrNo(text) ? change('finish', question.id) : null;
    case 'schedule':
      return time && change('move', question.id);
    case 'choose': {
      const asked = open.filter(({ id }) => question.ids.includes(id));
      const chosen = asked.filter((task) => labelOf(task, said) === text).slice(0, 1);
      const meant = chosen.length ? chosen : matchTasks(text, asked);
      const named = question.at === null ? null : ({ at: question.at, names: 'both', rest: '' } as const);
      return meant.length === 1 ? changeTask(question.change, meant, named ?? time, said, desk) : null;
    }
  }
}
