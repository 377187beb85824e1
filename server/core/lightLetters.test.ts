import assert from 'node:assert/strict';
import { test } from 'node:test';
import { lightLetters } from './lightLetters';

test('what is a letter stays one, alone and among others', () => {
  const signs = [...'aZéßőđĐơ×÷ªЖяΩאع가ㅋ漢𠮷々ーゝぁヶｱＡ〇_-7·.,、。！？「」…’😀 \n'];
  for (const pattern of ['^\\p{L}$', '^[\\p{L}\\d]$', '^[^\\p{L}\\]]$', '^(?!\\[\\p{L}).$'])
    for (const sign of signs)
      assert.equal(
        new RegExp(lightLetters(pattern), 'iu').test(sign),
        new RegExp(pattern, 'iu').test(sign),
        sign,
      );
});
