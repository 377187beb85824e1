import { AxiosError, type AxiosResponse } from 'axios';
import { buildNewHabit } from '@/domain/habits/localHabit';
import { habitApi } from '@/services/habits/habitApi';
import { useHabitListStore } from '@/store/habits/habitList';
import { archiveHabit, deleteHabit, getArchivedHabits, unarchiveHabit } from '.';

jest.useFakeTimers();

const read = buildNewHabit({ title: 'Read' }, { id: 5, now: '2030-05-01T08:00:00.000Z' });
const shown = () => useHabitListStore.getState().habits.map(({ id }) => id);

test.each([
  ['an archive that is refused', archiveHabit, 400, [5]],
  ['a deletion that is refused', deleteHabit, 400, [5]],
  ['a deletion of what another device has deleted', deleteHabit, 404, []],
])('after %s the list is right', async (_, takeAway, status, left) => {
  const refused = new AxiosError('No', '', undefined, undefined, { status, data: {} } as AxiosResponse);
  jest.spyOn(habitApi, 'archive').mockRejectedValue(refused);
  jest.spyOn(habitApi, 'remove').mockRejectedValue(refused);
  useHabitListStore.getState().setHabits([read]);
  const work = takeAway(5);
  expect(shown()).toEqual([]);
  const outcome = await work.catch((error) => error);
  expect([shown(), outcome]).toEqual([left, left.length > 0 ? refused : undefined]);
});

test('a habit is in the archive as soon as that is opened, however slow the network is', async () => {
  const archive: (typeof read)[] = [];
  let answer: () => void = () => {};
  jest.spyOn(habitApi, 'archive').mockReturnValue(
    new Promise((resolve) => {
      answer = () => {
        archive.push(read);
        resolve(read);
      };
    }),
  );
  jest.spyOn(habitApi, 'listArchived').mockImplementation(async () => [...archive]);
  useHabitListStore.getState().setHabits([read]);

  const archived = archiveHabit(5);
  const listed = getArchivedHabits();
  expect(useHabitListStore.getState().habits).toEqual([]);
  await Promise.resolve();
  answer();
  await archived;
  expect(await listed).toEqual([read]);

  jest.spyOn(habitApi, 'unarchive').mockResolvedValue(read);
  await unarchiveHabit(5);
  expect(shown()).toEqual([5]);
});
