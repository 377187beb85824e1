import type { FocusHistoryRecord } from '@/domain/focus/focusHistory';
import { flushPersisted } from '@/platform/persistStorage';
import { useFocusHistoryStore } from './focusHistory';

afterAll(flushPersisted);

const record = (id: number, hour: number, fields: Partial<FocusHistoryRecord> = {}): FocusHistoryRecord => ({
  id,
  mode: 'focus',
  elapsedSec: 1500,
  createdAt: `2024-05-10T0${hour}:00:00.000Z`,
  finishedAt: `2024-05-10T0${hour}:25:00.000Z`,
  summary: null,
  task: null,
  habit: null,
  ...fields,
});

test('the service’s whole history takes nothing away that it has yet to hear of, and doubles nothing', () => {
  const { setRecords } = useFocusHistoryStore.getState();
  const unsent = { _isOptimistic: true, summary: 'Half' };
  useFocusHistoryStore.setState({ records: [record(-5, 9, unsent), record(-4, 8, unsent), record(3, 7)] });
  setRecords([record(8, 8), record(2, 6)]);
  const held = useFocusHistoryStore.getState().records.map(({ id, summary }) => [id, summary]);
  expect(held).toEqual([
    [-5, 'Half'],
    [8, 'Half'],
    [2, null],
  ]);
});

test('a note from another device stays with a session whose end this one has yet to tell', () => {
  const { mergeRecords } = useFocusHistoryStore.getState();
  useFocusHistoryStore.setState({ records: [record(8, 8, { _isOptimistic: true, elapsedSec: 600 })] });
  mergeRecords([record(8, 8, { summary: 'Half' })], []);
  expect(useFocusHistoryStore.getState().records).toMatchObject([{ summary: 'Half', elapsedSec: 600 }]);
});
