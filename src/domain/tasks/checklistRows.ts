import { cutText } from '@/domain/chat/cutText';
import { newClientId } from '@/platform/localId';
import type { Task } from './task';

/** A row of a checklist while it is edited. */
export interface ChecklistRowDraft {
  /** Of a new row: the client id of the step that will be made of it. */
  key: string;
  /** Of the step that it was made from; a new row has none. */
  id?: number;
  text: string;
  done: boolean;
  desc: string;
  due: string | null;
}

/** A row as the editor hands it back. Its place in the list is the step's new place. */
export interface ChecklistItemInput {
  id?: number;
  /** Of a new row, so that it makes no second step when it is handed back twice. */
  clientId?: string;
  title: string;
  done: boolean;
  description: string;
  dueAt: string | null;
}

export const newRow = (text = ''): ChecklistRowDraft => ({
  key: newClientId(),
  text,
  done: false,
  desc: '',
  due: null,
});

/** The rows of a checklist, and an empty one to write into. */
export const openChecklist = (steps: readonly Task[]): ChecklistRowDraft[] => [
  ...steps.map(({ id, title, status, description, dueAt }) => ({
    key: `task-${id}`,
    id,
    text: title,
    done: status === 'COMPLETED',
    desc: description ?? '',
    due: dueAt ?? null,
  })),
  newRow(),
];

export const checklistItems = (rows: readonly ChecklistRowDraft[]): ChecklistItemInput[] =>
  rows
    .filter(({ id, text }) => id !== undefined || text.trim())
    .map(({ key, id, text, done, desc, due }) => ({
      ...(id === undefined ? { clientId: key } : { id }),
      title: text,
      done,
      description: desc.trim(),
      dueAt: due,
    }));

type Rows = readonly ChecklistRowDraft[];

/** The rows after a change, and the one whose title is to be written next. */
export interface ChecklistStep {
  rows: ChecklistRowDraft[];
  focus?: string;
}

export const changeRow = (rows: Rows, key: string, change: Partial<ChecklistRowDraft>): ChecklistRowDraft[] =>
  rows.map((row) => (row.key === key ? { ...row, ...change } : row));

const MAX_TITLE = 200;

/**
 * What is pasted as several lines becomes as many rows. Each has its own limit; one of the field would cut off the last
 * lines.
 */
export function writeTitle(rows: Rows, key: string, text: string): ChecklistStep {
  const [first = '', ...others] = text.split(/\r?\n/);
  const write = (row: ChecklistRowDraft, line: string) => {
    // A title from elsewhere may be longer.
    const title = cutText(line, Math.max(MAX_TITLE, row.text.length));
    // What is pasted is not looked through line by line: nothing of it may get lost.
    const isPasted = others.length > 0 || line.length > row.text.length + 1;
    const rest = isPasted ? line.slice(title.length).trim() : '';
    return { ...row, text: title, desc: [row.desc, rest].filter(Boolean).join('\n') };
  };
  const added = others.map((line) => write(newRow(), line));
  const at = rows.findIndex((row) => row.key === key);
  return {
    rows: spliced(
      rows.map((row) => (row.key === key ? write(row, first) : row)),
      at + 1,
      0,
      ...added,
    ),
    focus: added.at(-1)?.key,
  };
}

export function addBelow(rows: Rows, key: string): ChecklistStep {
  const added = newRow();
  const at = rows.findIndex((row) => row.key === key);
  return { rows: spliced(rows, at + 1, 0, added), focus: added.key };
}

/** The Backspace key in an empty title: a new row goes, a stored step stays. */
export function eraseRow(rows: Rows, key: string): ChecklistStep | null {
  const at = rows.findIndex((row) => row.key === key);
  const row = rows[at];
  if (!row || row.id !== undefined || row.text || rows.length === 1) return null;
  return { rows: spliced(rows, at, 1), focus: rows[at - 1]?.key };
}

export function moveRow(rows: Rows, from: number, to: number): ChecklistRowDraft[] {
  const row = rows[from];
  return row ? spliced(spliced(rows, from, 1), to, 0, row) : [...rows];
}

const spliced = (rows: Rows, at: number, removed: number, ...added: ChecklistRowDraft[]) => [
  ...rows.slice(0, at),
  ...added,
  ...rows.slice(at + removed),
];
