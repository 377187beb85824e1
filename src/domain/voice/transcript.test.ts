/*
 * Replays events of the speech service through the two state functions, each step starting from
 * the state that the one before returned. The rest checks how spoken text is joined to text that
 * is already written.
 */
import type { TranscriptionEvent } from '@/domain/socket/protocol';
import {
  afterTranscriptionEvent,
  afterVoiceActivity,
  NO_VOICE,
  NOTHING_UNDERSTOOD,
  withTranscript,
  withWholeTranscript,
} from './transcript';

const partial = (text: string, isFinal = false): TranscriptionEvent => ({ type: 'partial', text, isFinal });
const final = (text: string): TranscriptionEvent => ({ type: 'final', text });

// In the third case the empty end falls back to the sure part "Buy milk" for the final text, while
// the latest text stays "Buy milk and", as an empty text never replaces it.
test.each([
  ['the text grows', [partial('Buy'), partial('Buy milk')], { latest: 'Buy milk', partial: 'Buy milk' }],
  ['an empty part says nothing', [partial('Buy'), partial('')], { latest: 'Buy', partial: 'Buy' }],
  [
    'the last sure part stands for an empty end',
    [partial('Buy milk', true), partial('Buy milk and'), final('')],
    { latest: 'Buy milk and', partial: '', final: 'Buy milk', hasEnded: true },
  ],
  [
    'the end has the last word',
    [partial('By milk'), final('Buy milk.'), { type: 'ended' }],
    { latest: 'Buy milk.', partial: '', final: 'Buy milk.', hasEnded: true },
  ],
  [
    'what was understood outlasts an error',
    [partial('Buy'), { type: 'error', error: 'Gone' }],
    { latest: 'Buy', error: 'Gone', hasEnded: true },
  ],
] satisfies [string, TranscriptionEvent[], object][])('%s', (_, events, expected) => {
  expect(events.reduce(afterTranscriptionEvent, NOTHING_UNDERSTOOD)).toMatchObject(expected);
});

test('the silence counts from the last word on', () => {
  const heard = [
    { speaking: true, confirmed: true },
    { speaking: false, confirmed: false },
    { speaking: false, confirmed: false },
  ];
  // The clock reads 100, 101 and 102. Speaking stops at 101, and the second silent event must not
  // move that moment, or the silence would never grow long.
  expect(heard.reduce((state, event, at) => afterVoiceActivity(state, event, 100 + at), NO_VOICE)).toEqual({
    seen: true,
    speaking: false,
    speechConfirmed: true,
    silenceSince: 101,
  });
});

test.each([
  ['', 'Hello', 'Hello'],
  ['Dear Ana,', 'hello', 'Dear Ana, hello'],
  ['Dear Ana,', null, 'Dear Ana,'],
])('%j and the spoken %j are %j', (text, said, expected) => {
  expect(withTranscript(text, said)).toBe(expected);
});

// "So: buy" ends with the beginning, so its last three characters are replaced; "So: buy bread" no
// longer does, and the user's own words win.
test('the whole text takes the place of its beginning, but not of what was written since', () => {
  expect(withWholeTranscript('So: buy', 'buy', 'buy milk')).toBe('So: buy milk');
  expect(withWholeTranscript('So: buy bread', 'buy', 'buy milk')).toBe('So: buy bread');
});
