import { voiceCallStartMs } from './voiceSessionId';

test.each([
  ['vs-1715328000000-ab12c', 1715328000000],
  ['vs-0-ab12c', undefined],
  ['vs-abc-1', undefined],
  ['vs', undefined],
])('the call %s began at %s', (id, start) => expect(voiceCallStartMs(id)).toBe(start));
