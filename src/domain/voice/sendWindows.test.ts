/*
 * Checks both waits for each ending of a text; blanks after the mark don't hide it, and an empty
 * text waits as long as one without a mark.
 */
import { resolveSendWindowMs, resolveVadSendWindowMs } from './sendWindows';

test.each([
  ['Buy milk.', 800, 300],
  ['Really?  ', 800, 300],
  ['明天买牛奶。', 800, 300],
  ['Well…', 800, 300],
  ['好啊～', 800, 300],
  ['Milk, eggs,', 1300, 1000],
  ['牛奶、', 1300, 1000],
  ['And then —', 1300, 1000],
  ['twenty-', 1300, 1000],
  ['Buy milk', 1000, 550],
  ['', 1000, 550],
])('"%s" waits %i ms, or %i when the service hears who speaks', (text, guessed, heard) => {
  expect([resolveSendWindowMs(text), resolveVadSendWindowMs(text)]).toEqual([guessed, heard]);
});
