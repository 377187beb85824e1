import { makeGoal, makeProject } from './fixtures';
import type { Goal } from './goal';
import type { Project } from './project';
import { projectSections } from './projectSections';

test.each<[string, Partial<Goal>[], Partial<Project>[], string[]]>([
  ['an open goal without projects keeps its place', [{ status: 'PAUSED' }], [], ['Goal 1:']],
  ['the ones without a goal come last', [{}], [{ id: 5 }, { id: 6, goalId: 1 }], ['Goal 1:6', 'Others:5']],
  ['a goal that has ended takes its projects along', [{ status: 'ABANDONED' }], [{ goalId: 1 }], []],
  ['closed projects are left out', [], [{ status: 'COMPLETED' }, { status: 'CANCELLED' }], []],
  [
    'a goal that the device does not know is told by its projects',
    [],
    [
      { id: 5, goalId: 9, goal: { id: 9, title: 'Far away' } },
      { id: 6, goalId: 9, goal: { id: 9, title: 'Far away' } },
    ],
    ['Far away:5,6'],
  ],
  [
    'a goal that was made here without a network keeps its projects once the service has named it',
    [{ id: 12, clientId: '70_abc' }],
    [{ id: 5, goalId: -70 }],
    ['Goal 12:5'],
  ],
])('%s', (_name, goals, projects, sections) => {
  const made = projectSections(projects.map(makeProject), goals.map(makeGoal), 'Others');
  expect(made.map(({ title, items }) => `${title}:${items.map(({ id }) => id)}`)).toEqual(sections);
});
