import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { toneVoice } from '../server/areas/voice/tones';
import { openApp } from './support/openApp';
import { openPageVoice } from './support/pageVoice';
import { spokenWords } from './support/spokenWords';

const app = openApp();

/** Calls the assistant; the returned function speaks into the page's microphone. */
async function call(email?: string) {
  const options = { permissions: ['microphone'] };
  const { page, isLive } = await app.visit({ scene: 'empty', email, path: '/chat', options });
  await isLive;
  const voice = await openPageVoice(page, () => {});
  await page.evaluate(({ stream }) => {
    navigator.mediaDevices.getUserMedia = async () => stream.clone();
  }, voice);
  const spoken = spokenWords(page);
  await page.getByRole('button', { name: 'Voice call' }).click();
  await listens(page);
  const say = (text: string) => voice.evaluate((mouth, sound) => mouth.say(sound), [...toneVoice(text)]);
  return { page, say, spoken };
}

const listens = (page: Page) => page.getByRole('button', { name: 'Listening...' }).waitFor();

test('a spoken wish is done, answered aloud, and stands in the chat as a call', async () => {
  const { page, say, spoken } = await call();
  await say('Buy milk tomorrow at nine.');
  await page.getByText('Buy milk tomorrow at nine.').first().waitFor();
  await page.getByRole('button', { name: 'Tap to interrupt' }).waitFor();
  await page.screenshot({ path: '/tmp/voice-call.png' });
  assert.match(spoken.join(' '), /milk/i);
  await page.getByRole('button', { name: 'Hang up' }).click();
  await page.getByText(/^Call \d\d:\d\d/).waitFor();
  await page.screenshot({ path: '/tmp/voice-card.png' });
});
