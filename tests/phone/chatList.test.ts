import { test } from 'node:test';
import { chatDevice } from '../../server/areas/chat/chatDevice';
import { openPhones } from './openPhones';

const app = openPhones();

test('a call is one row: it opens on a page that back closes, and goes with all that was said', async () => {
  const email = 'caller@example.com';
  const phone = await app.phone('everyday', email);
  const other = await chatDevice(app.server, await app.server.seed('empty', email));
  const voiceSessionId = `vs-${Date.now() - 207_000}-ab12c`;
  await other.say('hello there', { voiceSessionId });
  phone.open('corvanta://chat');
  const call = /^Call \d\d:\d\d/;
  await phone.see(call);
  const row = phone.texts.find((text) => call.test(text)) ?? '';
  await phone.press(row);
  await phone.see('hello there');
  phone.back();
  await phone.until('the page to close', () => !phone.texts.includes('hello there'));

  await phone.hold(row);
  await phone.press('Delete');
  await phone.see('Delete Voice Session');
  await phone.press('Delete');
  await phone.until('the call to go', () => !phone.texts.some((text) => call.test(text)));
});

test('older messages come when the reader reaches the oldest, and a button leads back', async () => {
  const phone = await app.phone('heavy');
  phone.open('corvanta://chat');
  await phone.see(/^Yesterday/);
  await phone.rest();
  const days = () => phone.texts.filter((text) => /^(Yesterday|[A-Z][a-z]+, [A-Z][a-z]+ \d+)/.test(text));
  const before = days().length;
  // The list has gone to its newest end by itself.
  await phone.scrollTo(10_000);
  await phone.scrollTo(0);
  await phone.until('older days', () => days().length > before);
  await phone.press('Jump to latest');
  await phone.until('the button to go', () => !phone.texts.includes('Jump to latest'));
});
