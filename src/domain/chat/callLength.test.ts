import { callLength } from './callLength';

const message = (second: number, metadata = {}) => ({
  id: String(second),
  content: '',
  isUser: true,
  timestamp: new Date(second * 1000),
  metadata,
});

test.each([
  ['by this device', [message(0)], { startedAt: 0, answeredAt: 5000, endedAt: 212_000 }, '03:27'],
  ['without an answer noted', [message(0)], { startedAt: 0, endedAt: 3_725_999 }, '1:02:05'],
  [
    'by the service',
    [message(10), message(20, { voiceCallStartedAt: 0, voiceCallEndedAt: 61_000 })],
    { answeredAt: 0 },
    '01:01',
  ],
  ['by its messages', [message(10), message(70)], { startedAt: 5000 }, '01:05'],
  ['by its messages alone', [message(10), message(70)], {}, '01:00'],
  ['with clocks that disagree', [message(0)], { startedAt: 5000, endedAt: 0 }, '00:00'],
])('the length of a call %s', (_, messages, times, length) => {
  expect(callLength(messages, times)).toBe(length);
});
