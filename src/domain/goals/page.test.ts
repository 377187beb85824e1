import { joinedPatch, type PagePatch, patchedPage } from './page';

const page = {
  title: 'Garden',
  progress: { completed: 0, total: 1 },
  tasks: [{ id: 'a', title: 'Dig', isDone: false }],
};

test.each<[PagePatch[], object]>([
  [[{ title: 'Balcony' }], { title: 'Balcony', tasks: page.tasks }],
  [[{ tasks: [{ id: 'a', isDone: true }] }], { progress: { completed: 1, total: 1 } }],
  [
    [{ tasks: [{ id: 'b', title: 'Sow' }] }, { tasks: [{ id: 'b', isDone: true }] }],
    {
      tasks: [...page.tasks, { id: 'b', title: 'Sow', isDone: true }],
      progress: { completed: 1, total: 2 },
    },
  ],
  [[{ tasks: [{ id: 'a', isRemoved: true }] }], { tasks: [], progress: { completed: 0, total: 0 } }],
  // A tick of what somebody else has removed meanwhile makes nothing.
  [[{ tasks: [{ id: 'gone', isDone: true }] }], { tasks: page.tasks }],
])('the changes %j, one by one, as one and once more', (patches, after) => {
  const oneByOne = patches.reduce(patchedPage, page);
  const asOne = patchedPage(page, joinedPatch(patches));
  expect(oneByOne).toMatchObject(after);
  expect(asOne).toEqual(oneByOne);
  expect(patchedPage(asOne, joinedPatch(patches))).toEqual(asOne);
});
