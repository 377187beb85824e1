import assert from 'node:assert/strict';
import { test } from 'node:test';
import { NotYet } from '../../../core/notYet';
import { chanceOf, learnAll } from './meaningOf';

test('a sentence waits for its language, and whoever reads it never keeps others waiting for that', async () => {
  const read = () => chanceOf('Buy milk', 'en', /^(?:task\.add|food\.out)$/);
  assert.throws(read, NotYet);
  await learnAll('en');
  assert.ok(read() > 0.5);
});
