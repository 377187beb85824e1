/*
 * Checks the rows of a checklist in the editor: opening, writing, pasting, erasing and moving
 * them, and handing them back as items. The functions return new lists, so one opened list can
 * serve several checks. Rows are found by key, "task-" and the id for stored steps and a generated
 * client id for new ones.
 */
import {
  addBelow,
  type ChecklistRowDraft,
  changeRow,
  checklistItems,
  eraseRow,
  moveRow,
  openChecklist,
  writeTitle,
} from './checklistRows';
import { makeTask } from './taskFixture';

const steps = [makeTask({ id: 1, title: 'A', status: 'COMPLETED' }), makeTask({ id: 2, title: 'B' })];
const texts = (rows: readonly ChecklistRowDraft[]) => rows.map(({ text }) => text);
const keyAt = (rows: readonly ChecklistRowDraft[], place: number) => rows[place]?.key ?? '';

test('stored steps come back whole, new rows only with words in them', () => {
  const rows = openChecklist(steps);
  expect(texts(rows)).toEqual(['A', 'B', '']);
  // A stored step without a title is still handed back, or it would look as if it had been
  // removed. The empty new row is dropped.
  const erased = changeRow(rows, 'task-2', { text: '', desc: ' later ' });
  expect(checklistItems(erased)).toEqual([
    { id: 1, title: 'A', done: true, description: '', dueAt: null },
    { id: 2, title: '', done: false, description: 'later', dueAt: null },
  ]);
  const written = changeRow(rows, keyAt(rows, 2), { text: 'C ' });
  expect(checklistItems(written)[2]).toEqual({
    clientId: keyAt(rows, 2),
    title: 'C ',
    done: false,
    description: '',
    dueAt: null,
  });
});

test('pasted lines become rows, the last of which is written on', () => {
  const rows = openChecklist(steps);
  // The line break at the end leaves an empty third line, which becomes the row to write on in.
  const pasted = writeTitle(rows, 'task-1', 'A1\r\nA2\n');
  expect(texts(pasted.rows)).toEqual(['A1', 'A2', '', 'B', '']);
  expect(pasted.focus).toBe(keyAt(pasted.rows, 2));
  expect(writeTitle(rows, 'task-1', 'A1').focus).toBeUndefined();
});

test('each row has its own limit, and a long list keeps all its lines', () => {
  const long = 'x'.repeat(250);
  // What exceeds 200 characters moves into the description of the same row, so 250 become 200 and
  // 50.
  const { rows } = writeTitle(openChecklist(steps), 'task-1', `${long}\n${long}\nlast`);
  expect(rows.slice(0, 3).map(({ text, desc }) => [text.length, desc.length])).toEqual([
    [200, 50],
    [200, 50],
    [4, 0],
  ]);
  // A single line counts as pasted when it is more than one character longer than the row's text,
  // here 250 against 1, so its rest is kept too.
  const [pasted] = writeTitle(openChecklist(steps), 'task-1', long).rows;
  expect([pasted?.text.length, pasted?.desc.length]).toEqual([200, 50]);
});

test('an empty new row goes with the Backspace key, a stored or only one stays', () => {
  const { rows, focus = '' } = addBelow(openChecklist(steps), 'task-1');
  expect(texts(rows)).toEqual(['A', '', 'B', '']);
  // The focus goes to the row above the erased one.
  expect(eraseRow(rows, focus)).toMatchObject({ focus: 'task-1', rows: { length: 3 } });
  const emptied = changeRow(rows, 'task-2', { text: '' });
  expect(eraseRow(emptied, 'task-2')).toBeNull();
  const [only] = openChecklist([]);
  // The last row left stays even though it is new and empty, so that there is something to write
  // into.
  expect(only && eraseRow([only], only.key)).toBeNull();
});

// The target is counted after the row has been taken out: without "A" two rows are left, so 2 is
// the end. A larger number means the end as well.
test.each([
  [0, 2, ['B', '', 'A']],
  [2, 0, ['', 'A', 'B']],
  [0, 9, ['B', '', 'A']],
])('a row that is moved from %i to %i gives %j', (from, to, expected) => {
  expect(texts(moveRow(openChecklist(steps), from, to))).toEqual(expected);
});
