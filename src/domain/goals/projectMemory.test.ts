import { gistOf, type ProjectMemory } from './projectMemory';

test.each<[ProjectMemory, ReturnType<typeof gistOf>]>([
  [{}, { progress: '', blockers: [], question: undefined }],
  [
    { content: '# Title\n\n---\n- first point\n- **second** and third\nfourth', summary: { progress: ' ' } },
    { progress: 'first point second and third', blockers: [], question: undefined },
  ],
  [
    { summary: { progress: 'Half way', blockers: ['One', '', 'Two', 'Three'], openQuestions: ['', 'Why?'] } },
    { progress: 'Half way', blockers: ['One', 'Two'], question: 'Why?' },
  ],
])('the gist of %j', (memory, gist) => {
  expect(gistOf(memory)).toEqual(gist);
});
