import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { until } from '../support/patience';
import { openPhones } from './openPhones';
import type { Phone } from './phone';

const app = openPhones();

const EMPTY = '@task';

/** What the user has told the assistant last, as the service knows it. */
async function lastHeard(phone: Phone): Promise<string | undefined> {
  const secrets = JSON.parse(phone.secrets.get('corvanta_auth_cookie') ?? '');
  const token = secrets['better-auth.session_token'].value;
  const { body } = await app.server.ask('GET', '/api/ai/chat/history', undefined, { token });
  const said = body.data.history.filter(({ role }: { role: string }) => role === 'user');
  return said.at(-1)?.parts[0].text;
}

const isThereOnce = (phone: Phone, said: string) => phone.texts.filter((text) => text === said).length === 1;

test('whoever writes and puts the phone away is heard, and finds their last words again', async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://chat');
  await phone.see(/your AI assistant/);
  await phone.type(EMPTY, 'I had a long day');
  await phone.press('Send');
  await phone.type(EMPTY, 'and tomorr');
  phone.leave();
  await until('the message to arrive', async () => (await lastHeard(phone)) === 'I had a long day');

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
  assert(isThereOnce(phone, 'I had a long day'));
});

test('a new phone that could not ask for its conversations asks again when something is sent', async () => {
  const phone = await app.phone('empty');
  const refused = { path: '/api/conversations', kind: 'fail', status: 500, times: null };
  await app.server.ask('POST', '/test/faults', refused);
  phone.open('corvanta://quick-thought');
  await phone.see('Retry');
  await phone.type(EMPTY, 'I had a long day');
  await app.server.ask('DELETE', '/test/faults');
  await phone.press('Send');
  await until('the thought to arrive', async () => (await lastHeard(phone)) === 'I had a long day');
  await phone.until('it to leave the composer', () => isThereOnce(phone, 'I had a long day'));
});
