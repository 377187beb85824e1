import { setImmediate as nextTurn, setTimeout as sleep } from 'node:timers/promises';
import { NotYet } from '../../core/notYet';
import type { TurnInput } from './turnInput';

/** What `warmUp` lets the assistant hear just now; null when all patterns are ready. */
export const warmth: { heard: TurnInput | null } = { heard: null };

const PIECE_MS = 100;
const pieces = new WeakMap<TurnInput, number>();
let askedAt = 0;

/**
 * Each pattern is made ready at its first use, which takes seconds in all. Until then, a turn that isn't done within a piece is
 * begun anew after others were served. It gets further, as what was made ready stays.
 */
export function pieceByPiece<T>(input: TurnInput, answerWithin: (ms: number) => T | undefined): T {
  const ms = pieces.get(input) ?? PIECE_MS;
  const answer = answerWithin(ms);
  if (answer) return answer;
  // Else a slow computer would never come to the end.
  pieces.set(input, Math.ceil(1.3 * ms));
  const isAsked = input !== warmth.heard;
  if (isAsked) askedAt = performance.now();
  throw new NotYet(async () => {
    // Requests have several steps, and who waits for an answer goes first.
    do await sleep(isAsked ? 20 : 50);
    while (!isAsked && performance.now() < askedAt + 500);
    // Where many wait, their timers would leave no time for new requests.
    await nextTurn();
  });
}
