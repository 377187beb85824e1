import { useEffect, useState } from 'react';
import {
  addBelow,
  type ChecklistRowDraft,
  type ChecklistStep,
  changeRow,
  eraseRow,
  moveRow,
  newRow,
  openChecklist,
  writeTitle,
} from '@/domain/tasks/checklistRows';
import type { Task } from '@/domain/tasks/task';
import { selectionTick } from '@/platform/haptics';
import { keepFormDraft, readFormDraft } from '@/store/shell/formDrafts';

/** An editor that was left in the middle: its rows, and the steps with which it was opened. */
export interface ChecklistDraft {
  known: Task[];
  rows: ChecklistRowDraft[];
}

/** The rows of an open checklist editor and what is done to them; it never looks at the stored steps again. */
export function useChecklistRows(steps: Task[], draftKey: string) {
  const [{ left, opened }] = useState(() => {
    const draft = readFormDraft<ChecklistDraft>(draftKey);
    return { left: draft, opened: draft?.rows ?? openChecklist(steps) };
  });
  const [rows, setRows] = useState(opened);
  useEffect(() => {
    if (rows !== opened) keepFormDraft(draftKey, { known: steps, rows } satisfies ChecklistDraft);
  }, [rows, opened, draftKey, steps]);
  const [activeKey, setActiveKey] = useState<string | null>(null);
  const [openDescriptions, setOpenDescriptions] = useState<readonly string[]>([]);
  /** The field that is to be written in next. */
  const [wanted, setWanted] = useState({ field: steps.length === 0 ? titleOf(rows[0]?.key) : '', call: 1 });
  const want = (field: string) => setWanted((last) => ({ field, call: last.call + 1 }));

  const take = (step: ChecklistStep | null) => {
    if (!step) return;
    setRows(step.rows);
    if (step.focus) want(titleOf(step.focus));
  };
  const change = (key: string, fieldsOfRow: Partial<ChecklistRowDraft>) =>
    setRows(changeRow(rows, key, fieldsOfRow));
  return {
    rows,
    isRestored: left !== null,
    activeKey,
    openDescriptions,
    onFocusRow: setActiveKey,
    onToggle(key: string) {
      selectionTick();
      change(key, { done: !rows.find((row) => row.key === key)?.done });
    },
    onChange: (key: string, text: string) => take(writeTitle(rows, key, text)),
    onDescChange: (key: string, desc: string) => change(key, { desc }),
    onDueChange: (key: string, due: string | null) => change(key, { due }),
    onOpenDesc(key: string) {
      setOpenDescriptions([...openDescriptions, key]);
      want(descriptionOf(key));
    },
    onSubmit: (key: string) => take(addBelow(rows, key)),
    onBackspace: (key: string) => take(eraseRow(rows, key)),
    onMove: (from: number, to: number) => setRows(moveRow(rows, from, to)),
    clear() {
      const row = newRow();
      take({ rows: [row], focus: row.key });
    },
    /** Another number above 0 each time when a title, or a description, is to be written in next. */
    titleCall: (key: string) => (wanted.field === titleOf(key) ? wanted.call : 0),
    descriptionCall: (key: string) => (wanted.field === descriptionOf(key) ? wanted.call : 0),
  };
}

export type ChecklistCalls = ReturnType<typeof useChecklistRows>;

const titleOf = (key: string | undefined) => `title ${key}`;
const descriptionOf = (key: string) => `description ${key}`;
