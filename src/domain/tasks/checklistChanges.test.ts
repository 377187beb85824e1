/*
 * Checks what is read from an edited checklist when the stored steps have changed in the meantime.
 * Each case sets three lists against each other: the items handed back, the steps known when the
 * editor opened, and the steps held now. An edit is a difference between the first two; the third
 * tells which step it applies to and whether that step is still there.
 */
import { checklistChanges } from './checklistChanges';
import type { ChecklistItemInput } from './checklistRows';
import { makeTask } from './taskFixture';

const step = (id: number, title: string, more = {}) => makeTask({ id, title, parentId: 9, ...more });
const item = (title: string, more: Partial<ChecklistItemInput> = {}): ChecklistItemInput => ({
  title,
  done: false,
  description: '',
  dueAt: null,
  ...more,
});
const [sand, paint, dry] = [step(1, 'Sand'), step(2, 'Paint'), step(3, 'Dry')] as const;

test('only what was done in the editor counts, not what others did meanwhile', () => {
  // The new title of "Sand" must survive, because the item still equals the known step. "Varnish"
  // was never known to the editor, so it is neither placed nor removed.
  const held = [step(1, 'Sand twice'), dry, step(4, 'Varnish')];
  const items = [item('Sand', { id: 1 }), item('Paint', { id: 2 }), item('Dry', { id: 3, done: true })];
  expect(
    checklistChanges([...items, item('Wax ', { clientId: 'c' }), item(' ')], [sand, paint, dry], held),
  ).toEqual({
    places: [
      { id: 1, changes: {} },
      // "Paint" was deleted elsewhere, and nobody has written in it here.
      { id: 3, changes: {}, status: 'COMPLETED' },
      { added: item('Wax', { clientId: 'c' }) },
    ],
    removedIds: [],
  });
});

// The title differs from the known one, so the step is added anew, without its old id.
test('what was written in a step is kept when another device deletes it', () => {
  const { places } = checklistChanges([item('Paint it blue', { id: 2 })], [paint], []);
  expect(places).toEqual([{ added: item('Paint it blue') }]);
});

test('only steps that the editor knew are taken out', () => {
  // "Paint" is missing from the items too, but it wasn't among the known steps and stays.
  expect(checklistChanges([item('Dry', { id: 3 })], [sand, dry], [sand, paint, dry]).removedIds).toEqual([1]);
  expect(checklistChanges([], [], [sand, paint]).removedIds).toEqual([]);
});

// The client id links the local step -5 to the stored 105; changes and removals must both name the
// stored id.
test('a step is found again once the service has named it', () => {
  const known = step(-5, 'Sand', { clientId: 'c' });
  const held = [step(105, 'Sand', { clientId: 'c' })];
  expect(checklistChanges([item('Sand', { id: -5 })], [known], held).places).toEqual([
    { id: 105, changes: {} },
  ]);
  expect(checklistChanges([], [known], held).removedIds).toEqual([105]);
});

const at = '2030-01-01T09:00:00.000Z';

// Each edit is laid over an item that otherwise matches the known step, so the expected changes
// come from that edit alone.
test.each<[string, Partial<ChecklistItemInput>, object]>([
  ['an erased title', { title: ' ' }, {}],
  ['a cleared description', { description: '' }, { description: null }],
  ['the same time in another form', { dueAt: '2030-01-01T10:00+01:00' }, {}],
  ['a cleared time', { dueAt: null }, { dueAt: null }],
])('%s changes no more than that', (_case, edit, changes) => {
  // The blanks around the stored description must not count as an edit, since the editor hands it
  // back trimmed. Times are compared as instants: 10:00+01:00 is 09:00Z.
  const known = step(1, 'Sand', { description: ' fine\n', dueAt: at });
  const items = [item('Sand', { id: 1, description: 'fine', dueAt: at, ...edit })];
  expect(checklistChanges(items, [known], [known]).places).toEqual([{ id: 1, changes }]);
});
