import type { ChatStreamEvent } from '../../../../src/domain/socket/protocol';
import type { Ability, TimedEvent } from '../assistantTypes';
import { chunksOf } from '../chunksOf';

/** Replies that are hard to show while they are written. */
export const streamScenes: Record<string, Ability> = {
  'awkward text': () => {
    const pieces = [
      'Well done \ud83c',
      '\udf89 friend! [no',
      'te] is no mark, ',
      `[nor is ${'this '.repeat(10)}`,
      'one.',
    ];
    const text = pieces.join('');
    return {
      text,
      events: [...written(pieces), unknownEvent, ...written([text.replace('Well', 'Very well')])],
    };
  },
  /** One burst, as after a slow network. */
  burst: () => {
    const text = 'Everything at once, and still easy to read. '.repeat(16);
    return { text, events: written([text]) };
  },
  /** Half a minute of thirty chunks a second. */
  long: () => {
    const text = LONG;
    const pieces = text.match(/[\s\S]{1,22}/g) ?? [];
    return { text, events: written(pieces, 33) };
  },
  waiting: () => {
    const text = 'That took me a while. Thank you for waiting!';
    const [first, ...others] = chunksOf(text);
    return { text, events: first ? [{ ...first, after: 27_000 }, ...others] : [] };
  },
  'client voice': () => {
    const pieces = [
      'First sentence. Half of the',
      ' second one. Pi is about 3.',
      '14 and goes on',
      ' for ever. The end.',
    ];
    return { text: pieces.join(''), events: written(pieces, 300) };
  },
};

const LONG = Array.from(
  { length: 100 },
  (_, at) =>
    `**Step ${at + 1}.** Take one thing, look at it, and decide: keep it, give it away, or leave it for another day. There is no hurry, and no wrong answer; what counts is that the pile gets smaller, one thing at a time.`,
).join('\n\n');

const unknownEvent = { after: 0, event: { type: 'from_the_future' } as unknown as ChatStreamEvent };

function written(pieces: string[], after = 80): TimedEvent[] {
  let accumulated = '';
  return pieces.map((content) => {
    accumulated += content;
    return { after, event: { type: 'chunk', content, accumulated } };
  });
}
