import { splitPepTalk } from './pepTalkLines';

test.each([
  ['## Ready?\n\n- **One** step.\n* `Then` the __next__!', ['Ready?', 'One step.', 'Then the next!']],
  ['他说「准备好了吗？」我们开始吧！', ['他说「准备好了吗？」', '我们开始吧！']],
  ['...\nGo "now!" Really', ['...', 'Go "now!"', 'Really']],
  [' \n ** ', []],
  [
    'Just “Call Dr. Meyer about the 3.5 mm cable. Today!” first. Go!',
    ['Just “Call Dr. Meyer about the 3.5 mm cable. Today!”', 'first.', 'Go!'],
  ],
])('%j is shown as %j', (text, lines) => {
  expect(splitPepTalk(text, 'Call Dr. Meyer about the 3.5 mm cable. Today!')).toEqual(lines);
});
