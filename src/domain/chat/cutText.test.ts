/*
 * Runs `cutText` over texts, limits in 16-bit units and expected beginnings; a flag takes four
 * units, so 6 leaves one of three.
 */
import { cutText } from './cutText';

test('a text is cut between signs, never within one', () => {
  const cases: [string, number, string][] = [
    ['short', 10, 'short'],
    ['abcdef', 3, 'abc'],
    ['ab 😀', 4, 'ab '],
    ['Trip 👨‍👩‍👧‍👦 home', 12, 'Trip '],
    ['Trip 👨‍👩‍👧‍👦 home', 16, 'Trip 👨‍👩‍👧‍👦'],
    ['🇯🇵🇫🇷🇩🇪', 6, '🇯🇵'],
    ['👍🏽👍🏽', 6, '👍🏽'],
    ['한국어', 2, '한국'],
    ['cafe\u0301s', 4, 'caf'],
  ];
  // The text stands on both sides so that a failure shows its case.
  for (const [text, most, cut] of cases) expect([text, cutText(text, most)]).toEqual([text, cut]);
});
