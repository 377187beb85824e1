import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { toneVoice } from '../server/areas/voice/tones';
import { liveConnection, openApp } from './support/openApp';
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

const answers = (page: Page) => page.getByRole('button', { name: 'Tap to interrupt' }).waitFor();
const listens = (page: Page) => page.getByRole('button', { name: 'Listening...' }).waitFor();

test('a spoken wish is done, answered aloud, and stands in the chat as a call', async () => {
  const { page, say, spoken } = await call();
  await say('Buy milk tomorrow at nine.');
  await page.getByText('Buy milk tomorrow at nine.').first().waitFor();
  await answers(page);
  await spoken.until(/“Buy milk”/);
  await page.getByRole('button', { name: 'Hang up' }).click();
  await page.getByText(/^Call \d\d:\d\d/).waitFor();
});

test('the user can talk over a reply, and a cut line in the middle of a sentence only costs that sentence', async () => {
  const { page, say, spoken } = await call();
  await say('What can you do for me?');
  await answers(page);
  // The call listens again soon after the reply has begun.
  await page.waitForTimeout(1000);
  await say('Stop, buy bread tomorrow.');
  await page.getByText('Stop, buy bread tomorrow.').first().waitFor();
  await answers(page);
  await listens(page);
  await say('This sentence never comes to its end because the line is cut');
  await page.getByText(/^This sent/).waitFor();
  const isLive = liveConnection(page);
  await app.server.ask('POST', '/test/sockets/cut');
  await isLive;
  await listens(page);
  // Its end is heard as a message of its own.
  await answers(page);
  await listens(page);
  await say('Buy milk tomorrow at nine.');
  await page.getByText('Buy milk tomorrow at nine.').first().waitFor();
  await answers(page);
  await spoken.until(/“Buy milk”/);
});
