import assert from 'node:assert/strict';
import { test } from 'node:test';
import { yesOrNo } from './yesOrNo';

test('a no is an answer, and not what somebody goes without', () => {
  const cases: [string, boolean | null][] = [
    ['no', false],
    ['No thanks!', false],
    ['non merci', false],
    ['no, gracias', false],
    ['no physio this week', null],
    ['non ho finito', null],
    ['yes please', true],
  ];
  for (const [text, answer] of cases) assert.equal(yesOrNo(text), answer, text);
});
