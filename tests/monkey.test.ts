import assert from 'node:assert/strict';
import { test } from 'node:test';
import { formGame, playForms } from './monkey/forms/playForms';
import { playInTest } from './monkey/playInTest';

test('a random user finds no fault in the browser', () => playInTest('browser'));

test('what stands in a form is what is saved, in whatever order it was filled in', async () => {
  const found: string[] = [];
  // On some days one of them asks for what can’t be, such as an end before the start.
  let saved = 0;
  // Two tasks, an old one among them, a goal and some food, by somebody whose profile is in another zone.
  await playForms([2547, 2548, 2549, 2550].map(formGame), ({ game, outcome, faults, log }) => {
    if (outcome === 'saved') saved++;
    for (const fault of faults) found.push(`${game.form}: ${fault}\nREPLAY=${log} npm run monkey`);
  });
  assert.deepEqual(found, []);
  assert.ok(saved > 0);
});
