import assert from 'node:assert/strict';
import { test } from 'node:test';
import { NotYet } from '../../core/notYet';
import { turnInput } from './turnInput';
import { pieceByPiece } from './warmth';

test('a turn that is begun anew gets longer pieces, so that it also ends on a slow computer', () => {
  const input = turnInput.parse({ message: 'Hello' });
  const answer = () => pieceByPiece(input, (ms) => (ms > 300 ? 'Hi' : undefined));
  for (let at = 0; at < 30; at++)
    try {
      return assert.equal(answer(), 'Hi');
    } catch (error) {
      if (!(error instanceof NotYet)) throw error;
    }
  assert.fail('It never ends');
});
