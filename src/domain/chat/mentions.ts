import type { Task } from '@/domain/tasks/task';
import type { TaskMention } from './chatMetadata';

/** An "@" and what has been typed after it. */
interface TypedMention {
  query: string;
  /** Where the "@" stands. */
  start: number;
  /** Where the query ends: the caret. */
  end: number;
}

/** A task that was put into the text. */
export interface InsertedMention extends TaskMention {
  /** "@" and the title, as it stands in the text. */
  displayText: string;
}

/** The mention that is being typed before the caret. What follows an inserted one is ordinary text. */
export function typedMention(text: string, caret: number, inserted: InsertedMention[]): TypedMention | null {
  if (caret < 1 || caret > text.length) return null;
  const start = text.lastIndexOf('@', caret - 1);
  if (start < 0 || !BEFORE_MENTION.test(text.slice(0, start).slice(-1))) return null;
  const isInserted = inserted.some(
    ({ displayText }) => text.startsWith(displayText, start) && caret >= start + displayText.length,
  );
  const query = text.slice(start + 1, caret);
  return isInserted || /\n|\s$/.test(query) ? null : { query: query.trim(), start, end: caret };
}

/** An "@" within a word, as in a mail address, means no task. */
const BEFORE_MENTION = /^$|[\s.,!?;:(){}[\]<>]/;

/** Puts the task in the place of what was typed for it. */
export function insertMention(text: string, { start, end }: TypedMention, { id, title }: Task) {
  const displayText = `@${title}`;
  const before = `${text.slice(0, start)}${displayText} `;
  const mention: InsertedMention = { id, title: title || displayText, displayText };
  return { text: before + text.slice(end), caret: before.length, mention };
}

/** Those that still stand in the text as they were put in. */
export const mentionsIn = (text: string, inserted: InsertedMention[]): TaskMention[] =>
  inserted.filter(({ displayText }) => text.includes(displayText)).map(({ id, title }) => ({ id, title }));

const MAX_MENTION_SUGGESTIONS = 5;

/** The first tasks whose title contains the query. */
export function suggestTasks(tasks: Task[], query: string): Task[] {
  const term = query.trim().toLowerCase();
  const found: Task[] = [];
  for (const task of tasks) {
    if ((task.title ?? '').toLowerCase().includes(term)) found.push(task);
    if (found.length === MAX_MENTION_SUGGESTIONS) break;
  }
  return found;
}
