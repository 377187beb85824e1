import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { LeaveRequest_Action } from '@livekit/protocol';
import type { BrowserContext, Page } from 'playwright-core';
import { toneVoice } from '../../server/areas/voice/tones';
import { DEMO_EMAIL } from '../../server/core/settings';
import { listen } from '../support/listen';
import { openApp } from '../support/openApp';
import { openPageVoice } from '../support/pageVoice';
import { until } from '../support/patience';
import { openVoiceRoom } from './voiceRoom';

const urls: string[] = [];
const log: string[] = [];
const agents = { assistant: 'assistant', translator: 'translator' };
const app = openApp({
  liveKit: { urls, apiKey: 'key', apiSecret: 'a secret of enough signs', ...agents },
  log: (line) => log.push(line),
});

const rooms = new Set<{ close(): Promise<void> }>();
afterEach(async () => {
  for (const room of rooms) await room.close();
  rooms.clear();
  urls.length = 0;
});

/** Opens a room that the service leads to, and notes what the app asks of the agent there. */
async function openRoom(device: BrowserContext, isThere = true) {
  const asked: object[] = [];
  const ear = listen();
  const room = await openVoiceRoom(await device.newPage(), {
    isThere,
    onSound: ear.onSound,
    onPacket: () => {},
    onCall(method, payload) {
      asked.push({ method, ...JSON.parse(payload) });
      return '';
    },
  });
  urls.push(room.url);
  rooms.add(room);
  return { ...room, asked, heard: ear.heard };
}

/** Gives the page a mouth and an ear, and lets the test know which microphones are open. */
async function openVoice(page: Page) {
  const ear = listen();
  const voice = await openPageVoice(page, ear.onSound);
  const tracks = await page.evaluateHandle(({ stream, hear }) => {
    const given: MediaStreamTrack[] = [];
    navigator.mediaDevices.getUserMedia = async () => {
      const own = stream.clone();
      given.push(...own.getTracks());
      return own;
    };
    const heard = new Set<MediaStreamTrack>();
    const player = Object.getOwnPropertyDescriptor(HTMLMediaElement.prototype, 'srcObject');
    Object.defineProperty(HTMLMediaElement.prototype, 'srcObject', {
      ...player,
      set(source: MediaStream | null) {
        player?.set?.call(this, source);
        for (const track of source?.getAudioTracks() ?? []) {
          if (heard.has(track)) continue;
          heard.add(track);
          hear(track);
        }
      },
    });
    return given;
  }, voice);
  return {
    heard: ear.heard,
    say: (text: string) => voice.evaluate((mouth, sound) => mouth.say(sound), [...toneVoice(text)]),
    openMicrophones: () =>
      tracks.evaluate((given) => given.filter(({ readyState }) => readyState === 'live').length),
  };
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a call is held in a room, goes on after a broken line, and leaves no microphone open', async () => {
  const options = { permissions: ['microphone'] };
  const { page } = await app.visit({ scene: 'empty', path: '/chat', options });
  const voice = await openVoice(page);
  const room = await openRoom(page.context(), false);
  await button(page, 'Voice call').click();
  await button(page, 'Calling...').waitFor();
  await until('the microphone', async () => (await voice.openMicrophones()) === 1);
  assert.equal(await button(page, 'Mute').count(), 0, 'nobody has answered yet');
  room.letAgentIn();
  await button(page, 'Listening...').waitFor();
  await button(page, 'Mute').waitFor();

  await voice.say('Buy milk');
  await until('the agent to hear it', () => room.heard() === 'Buy milk');
  await room.sendTexts('lk.transcription', ['Buy ', 'milk'], { 'lk.transcription_final': 'true' }, 'user');
  await page.getByText('Buy milk').waitFor();
  room.setAttributes({ 'lk.agent.state': 'speaking' });
  await button(page, 'Tap to interrupt').waitFor();
  await room.say(toneVoice('Done'));
  await until('the answer to be heard', () => voice.heard().endsWith('Done'));

  room.cut();
  await button(page, 'Choose a voice').click();
  await page.getByRole('radio', { name: 'Clara' }).click();
  await until('the voice to be tried', () => room.asked.length === 1);
  await page.getByRole('button', { name: 'OK' }).click();
  await until('the voice to stay', () => room.asked.length === 2);
  assert.deepEqual(room.asked.at(-1), { method: 'corvanta.voice', voice: 'en_female_clara' });

  room.signal({ case: 'leave', value: { action: LeaveRequest_Action.DISCONNECT } });
  await button(page, 'Connecting...').waitFor();
  await button(page, 'Mute').click();
  await button(page, 'Mute').click();
  assert.equal(await voice.openMicrophones(), 0, 'nobody is there to listen');
  await button(page, 'Hang up').click();
  await until('all microphones to be closed', async () => (await voice.openMicrophones()) === 0);
});

test('two people are translated, and what they said is read aloud again without a room', async () => {
  const options = { permissions: ['microphone'] };
  const { page } = await app.visit({ scene: 'empty', email: DEMO_EMAIL, path: '/translator', options });
  const voice = await openVoice(page);
  await button(page, 'Start').click();
  await page.getByText("Couldn't connect. Try again.").waitFor();
  const room = await openRoom(page.context());
  const tell = (event: object) => room.sendTexts('corvanta.translator', [JSON.stringify(event)]);
  await button(page, 'Start').click();
  await button(page, 'Stop').waitFor();
  await voice.say('Where is the station?');
  await until('the translator to hear it', () => room.heard() === 'Where is the station?');

  await tell({ type: 'hearing', on: true });
  await page.getByText(/^Hearing speech/).waitFor();
  await tell({ type: 'pending', id: 'a' });
  await page.getByText('Recognizing…').waitFor();
  await tell({ type: 'partial', id: 'a', text: 'Where is' });
  await page.getByText('Where is', { exact: true }).waitFor();
  const turn = { id: 'a', speaker: 'them', text: 'Where is the station?', translation: '车站在哪里？' };
  await tell({ type: 'turn', ...turn, from: 'en', to: 'zh' });
  await tell({ type: 'turn', id: 'no text' });
  await tell({ type: 'pending', id: 'b' });
  await tell({ type: 'failed', id: 'b' });
  await page.getByText("A sentence couldn't be translated.").click();
  await page.getByText('车站在哪里？').click();
  await until('it to be read aloud', () => room.asked.length === 1);
  assert.deepEqual(room.asked, [
    { method: 'corvanta.translator', action: 'play', id: 'a', text: '车站在哪里？', into: 'me' },
  ]);

  for (let more = 1; more <= 12; more++) {
    await tell({ type: 'turn', ...turn, id: `more${more}`, text: `More ${more}`, from: 'en', to: 'zh' });
  }
  const newest = page.getByText('More 12');
  const foot = (await button(page, 'Stop').boundingBox())?.y ?? 0;
  await until('the newest sentence to be in sight', async () => {
    const { y = foot } = (await newest.boundingBox()) ?? {};
    return y < foot;
  });

  room.signal({ case: 'leave', value: { action: LeaveRequest_Action.DISCONNECT } });
  await page.getByText('The connection dropped.').waitFor();
  await until('all microphones to be closed', async () => (await voice.openMicrophones()) === 0);
  urls.length = 0;
  await page.reload();
  const spoken = page.waitForResponse(/\/speech\//);
  await page.getByText('车站在哪里？').first().click();
  await spoken;
});

test('of several servers the next call takes the one that answered best', async () => {
  const options = { permissions: ['microphone'] };
  const { page } = await app.visit({ scene: 'empty', path: '/chat', options });
  await openVoice(page);
  await openRoom(page.context());
  await openRoom(page.context());
  await button(page, 'Voice call').click();
  await button(page, 'Mute').waitFor();
  await button(page, 'Hang up').click();
  await until('the servers to be measured', () => log.some((line) => /^Voice server chosen.*ws:/.test(line)));
});
