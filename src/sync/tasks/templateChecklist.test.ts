import type { ChecklistItemInput } from '@/domain/tasks/checklistRows';
import type { Task } from '@/domain/tasks/task';
import { makeTask } from '@/domain/tasks/taskFixture';
import {
  getRecurringTemplateSubtasks,
  saveRecurringTemplateSubtaskChecklist,
  type TemplateChecklistItem,
} from '@/services/tasks/recurrenceTemplateApi';
import { useSubtaskStore } from '@/store/tasks/subtasks';
import { requestQueue } from '@/sync/requestQueue';
import { loadTemplateChecklist, saveTemplateChecklist, templateChecklistWrite } from './templateChecklist';

jest.mock('@/services/tasks/recurrenceTemplateApi');
jest.useFakeTimers();

/** The service's list: what is left out of a save is gone, what has no id is new. */
let served: Task[] = [];
let lastId = 10;
jest.mocked(getRecurringTemplateSubtasks).mockImplementation(async () => [...served]);
jest.mocked(saveRecurringTemplateSubtaskChecklist).mockImplementation(async (_id, rows) => {
  served = rows.map(({ id, title }) => step(id ?? ++lastId, title));
  return [...served];
});

const step = (id: number, title: string) => makeTask({ id, title, parentId: 4 });
const item = (title: string, id?: number): ChecklistItemInput => ({
  id,
  title,
  done: false,
  description: '',
  dueAt: null,
});
/** As the editor takes them in when it opens. */
const known = () => useSubtaskStore.getState().subtasksByParentId[4] ?? [];
const shown = () => known().map(({ title }) => title);
const titles = (rows: { title: string }[]) => rows.map(({ title }) => title);
const queued = () => requestQueue.getSnapshot().map(({ payload }) => payload as never);
const send = async () => {
  for (const payload of queued())
    await templateChecklistWrite.send(payload, { headers: {}, signal: undefined } as never);
};

beforeEach(async () => {
  await requestQueue.clearAll();
  useSubtaskStore.getState().clearAll();
  served = [step(1, 'Fill the can'), step(2, 'Pour')];
});

test('a step added before the list was loaded takes no other away', async () => {
  saveTemplateChecklist(4, [item('Wipe up')], []);
  expect(shown()).toEqual(['Wipe up']);
  await loadTemplateChecklist(4);
  expect(shown()).toEqual(['Wipe up', 'Fill the can', 'Pour']);
  await send();
  expect(titles(served)).toEqual(['Wipe up', 'Fill the can', 'Pour']);
});

test('steps are reordered, renamed and taken out, but for those that came in meanwhile', async () => {
  await loadTemplateChecklist(4);
  served.push(step(3, 'Feed'));
  saveTemplateChecklist(4, [item('Pour slowly', 2), item(' ', 1)], known());
  await send();
  expect(served.map(({ id, title }) => `${id} ${title}`)).toEqual(['2 Pour slowly', '3 Feed']);
  expect(shown()).toEqual(['Pour slowly', 'Feed']);
});

test('a lost answer and a second edit make no step twice, and no id that the device made up is sent', async () => {
  await loadTemplateChecklist(4);
  saveTemplateChecklist(4, [item('Fill the can', 1), item('Pour', 2), item('Wipe up')], known());
  const first = queued();
  await send();
  // As if nothing had been heard of it.
  useSubtaskStore.getState().setSubtasks(4, [step(1, 'Fill the can'), step(2, 'Pour'), step(-7, 'Wipe up')]);
  await requestQueue.clearAll();
  saveTemplateChecklist(
    4,
    [item('Fill the can', 1), item('Pour', 2), item('Wipe up', -7), item('Rest')],
    known(),
  );
  await send();
  expect(first).toHaveLength(1);
  expect(titles(served)).toEqual(['Fill the can', 'Pour', 'Wipe up', 'Rest']);
  const sent = jest.mocked(saveRecurringTemplateSubtaskChecklist).mock.calls.flatMap(([, rows]) => rows);
  expect(sent.filter(({ id }: TemplateChecklistItem) => id !== undefined && id <= 0)).toEqual([]);
});

test('only what was done in the editor counts, though others changed the steps and the service named one', async () => {
  await loadTemplateChecklist(4);
  saveTemplateChecklist(4, [item('Fill the can', 1), item('Pour', 2), item('Wipe up')], known());
  const opened = known();
  const localId = opened[2]?.id;
  await send();
  await requestQueue.clearAll();
  served = served.map((one) => (one.id === 1 ? step(1, 'Fill both cans') : one));
  saveTemplateChecklist(4, [item('Fill the can', 1), item('Pour', 2), item('Dry up', localId)], opened);
  await send();
  expect(titles(served)).toEqual(['Fill both cans', 'Pour', 'Dry up']);
  expect(shown()).toEqual(['Fill both cans', 'Pour', 'Dry up']);
});

test('a list that was not changed is not sent', async () => {
  await loadTemplateChecklist(4);
  saveTemplateChecklist(4, [item('Fill the can', 1), item('Pour', 2)], known());
  expect(queued()).toEqual([]);
});
