import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { openPhones } from './openPhones';

const app = openPhones();

const EMPTY = '@task';

test('whoever writes and puts the phone away is heard, and finds their last words again', async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://chat');
  await phone.see(/your AI assistant/);
  await phone.type(EMPTY, 'I had a long day');
  await phone.press('Send');
  await phone.type(EMPTY, 'and tomorr');
  phone.leave();
  await setTimeout(3000);
  const secrets = JSON.parse(phone.secrets.get('corvanta_auth_cookie') ?? '');
  const token = secrets['better-auth.session_token'].value;
  const { body } = await app.server.ask('GET', '/api/ai/chat/history', undefined, { token });
  assert.equal(body.data.history.at(-1).parts[0].text, 'I had a long day');

  phone.end();
  phone.open('corvanta://chat');
  await phone.see('and tomorr');
});

test('what was begun in the chat and sent as a quick thought is not there to be sent again', async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://chat');
  await phone.see(/your AI assistant/);
  await phone.type(EMPTY, 'I had a long day');
  await setTimeout(300);
  phone.open('corvanta://quick-thought');
  await phone.until('the quick thought', () => phone.address === '/quick-thought');
  await phone.press('Send');
  phone.back();
  await phone.until('the chat', () => phone.address === '/chat');
  await phone.rest();
  assert.equal(phone.texts.filter((text) => text === 'I had a long day').length, 1);
});
