import { pairingCode, readPairingCode } from './pairingCode';

test.each([
  ['one of a desktop', pairingCode('s1'), 's1'],
  ['a web address', 'https://somewhere.example', null],
  ['nothing', 'null', null],
  ['one of another kind', '{"type":"device-login","sessionId":"s1"}', null],
  ['one without a session', pairingCode(''), null],
])('a scanned code: %s', (_, text, session) => {
  expect(readPairingCode(text)).toBe(session);
});
