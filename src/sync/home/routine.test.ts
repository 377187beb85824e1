import type { RoutineTemplate } from '@/domain/home/routine';
import { flushPersisted } from '@/platform/persistStorage';
import { createTemplate, getTemplates } from '@/services/home/routine';
import { useRoutineStore } from '@/store/home/routine';
import { beginRoutine } from './routine';

jest.mock('@/services/home/routine');
afterAll(flushPersisted);

test('nobody gets a second routine because the first could not be loaded', async () => {
  const own = { id: 3, name: 'Mine', isDefault: true, activeDays: [1] } as RoutineTemplate;
  jest.mocked(getTemplates).mockRejectedValueOnce(new Error()).mockResolvedValue([own]);
  await expect(beginRoutine('My day')).rejects.toThrow();
  await beginRoutine('My day');
  expect(createTemplate).not.toHaveBeenCalled();
  expect(useRoutineStore.getState().templates).toEqual([own]);
});
