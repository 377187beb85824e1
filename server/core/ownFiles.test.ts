import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withFilesAt } from './ownFiles';

test('only files of the service move to its present name, and a link that a user noted stays', () => {
  const own = '/files/0b5f3c1e-8a55-4f0e-9d3a-2f6f0c7b1a90.png';
  const noted = 'https://school.example/files/timetable.pdf';
  const json = JSON.stringify([`http://old.example${own}`, noted]);
  assert.deepEqual(JSON.parse(withFilesAt('https://new.example', json)), [
    `https://new.example${own}`,
    noted,
  ]);
});
