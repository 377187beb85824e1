import { makeProject } from '@/domain/goals/fixtures';
import type { ProjectTaskSummary } from '@/domain/goals/project';
import { flushPersisted } from '@/platform/persistStorage';
import { projects } from './projects';

afterAll(flushPersisted);

test('a project keeps the tasks that were told with it when a list comes without them', async () => {
  const tasks = [{ id: 1, title: 'Dig' } as ProjectTaskSummary];
  await projects.merge([makeProject({ id: 7, tasks })], []);
  await projects.merge([makeProject({ id: 7, title: 'Roof' })], []);
  expect(projects.find(7)).toMatchObject({ title: 'Roof', tasks });
});
