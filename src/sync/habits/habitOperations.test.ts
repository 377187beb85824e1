import { buildNewHabit } from '@/domain/habits/localHabit';
import { habitApi } from '@/services/habits/habitApi';
import { useHabitListStore } from '@/store/habitList';
import { archiveHabit, getArchivedHabits } from '.';

test('a habit is in the archive as soon as that is opened, however slow the network is', async () => {
  const read = buildNewHabit({ title: 'Read' }, { id: 5, now: '2030-05-01T08:00:00.000Z' });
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
});
