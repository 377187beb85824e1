import assert from 'node:assert/strict';
import { once } from 'node:events';
import { after, before, test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { TokenVerifier } from 'livekit-server-sdk';
import { io, type Socket } from 'socket.io-client';
import { pushes, requests, SOCKET_PATH, type VoiceQuota } from '../../../src/domain/socket/protocol';
import { DEMO_EMAIL } from '../../core/settings';
import { type TestServer, testServer } from '../../testServer';
import { usersDay, usersTime } from '../../testZones';
import { createEar } from './tones';
import { samplesOf } from './wavFile';

const liveKit = {
  urls: ['ws://one.example', 'ws://two.example'],
  apiKey: 'key',
  apiSecret: 'a secret of enough signs',
  assistant: 'assistant',
  translator: 'translator',
};

let server: TestServer;
before(async () => {
  server = await testServer({ liveKit });
});
after(() => server.close());

const connect = ({ token }: { token: string }) =>
  io(server.url, {
    path: SOCKET_PATH,
    auth: { token },
    transports: ['websocket'],
    forceNew: true,
    reconnection: false,
  });
const begin = (socket: Socket) => socket.emitWithAck(requests.voiceSessionStart, {});

async function quotaOf(user: { token: string }): Promise<VoiceQuota> {
  return (await server.ask('GET', '/api/ai/tts/voices?locale=en', undefined, user)).body.data.quota;
}

test('the time in calls is counted once, told near its end, and over when it is used up', async () => {
  const user = await server.seed();
  // Half a second over, so that the count, which is not to the millisecond, is never between two seconds.
  await server.ask('POST', '/test/voice', { remainingSeconds: 2.5 });
  const socket = connect(user);
  const told: VoiceQuota[] = [];
  socket.on(pushes.voiceQuota, (quota: VoiceQuota) => told.push(quota));
  const start = { success: true, quota: { exhausted: false, remainingSeconds: 3 } };
  assert.deepEqual([await begin(socket), await begin(socket)], [start, start]);
  const other = connect(await server.seed());
  await begin(other);
  other.close();
  while (!told.at(-1)?.exhausted) await setTimeout(20);
  assert.deepEqual(
    told.map(({ remainingSeconds }) => remainingSeconds),
    told.length === 2 ? [1, 0] : [2, 1, 0],
  );
  assert.equal((await quotaOf(await server.seed())).exhausted, false, 'others have theirs');
  socket.close();
});

test('many calls and sentences leave nothing behind on their connection', async (t) => {
  const warn = t.mock.method(process, 'emitWarning', () => {});
  const socket = connect(await server.seed());
  for (let times = 0; times < 11; times++) {
    await begin(socket);
    await socket.emitWithAck(requests.transcriptionStart, {});
    socket.emit(requests.voiceSessionEnd);
  }
  socket.close();
  assert.deepEqual(warn.mock.calls, []);
});

test('a new day brings new time, also in the middle of a call', async (t) => {
  const setClock = (now: number) => server.ask('PUT', '/test/clock', { now });
  t.after(() => setClock(Date.now()));
  const user = await server.seed();
  await server.ask('POST', '/test/voice', { remainingSeconds: 1000 });
  const midnight = usersTime(`${usersDay(1)} 00:00`);
  await setClock(midnight - 30_000);
  const socket = connect(user);
  socket.emit(requests.voiceSessionEnd, { voiceSessionId: 'vs-1-a', startedAt: 0, endedAt: 600_000 });
  assert.equal((await begin(socket)).quota.remainingSeconds, 400);
  const told = once(socket as never, pushes.voiceQuota, { signal: AbortSignal.timeout(10_000) });
  await setClock(midnight);
  const [{ remainingSeconds }] = (await told) as [VoiceQuota];
  assert.ok(remainingSeconds > 900, `${remainingSeconds}`);
  socket.close();
});

test('a lost connection ends the count', async () => {
  const user = await server.seed();
  await server.ask('POST', '/test/voice', { remainingSeconds: 100 });
  const socket = connect(user);
  await begin(socket);
  await setTimeout(1100);
  socket.close();
  while ((await quotaOf(user)).remainingSeconds === 100) await setTimeout(20);
  const { remainingSeconds } = await quotaOf(user);
  await setTimeout(1100);
  assert.equal((await quotaOf(user)).remainingSeconds, remainingSeconds);
});

test('a call in a room takes its time from the day once somebody has answered', async () => {
  const user = await server.seed();
  await server.ask('POST', '/test/voice', { remainingSeconds: 100 });
  const socket = connect(user);
  const [id, endedAt] = ['vs-1715328000000-ab12c', 1715328060000];
  socket.emit(requests.voiceSessionEnd, { voiceSessionId: id, startedAt: 1715328000000, endedAt });
  socket.emit(requests.voiceSessionEnd, { voiceSessionId: id, startedAt: 1715328020000, endedAt });
  assert.equal((await begin(socket)).quota.remainingSeconds, 60);
  socket.close();
});

test('a call’s times stand on its first message, and nobody can write them onto others’', async () => {
  const [ann, bob] = [await server.seed(), await server.seed()];
  const startedAt = Date.now();
  const voiceSessionId = `vs-${startedAt}-ab12c`;
  for (const message of ['Hello', 'Are you there?']) {
    await server.ask('POST', '/api/ai/chat', { message, voiceSessionId, voiceMode: true }, ann);
  }
  const end = async (user: { token: string }, endedAt: number) => {
    const socket = connect(user);
    await new Promise<void>((resolve) => socket.on('connect', resolve));
    socket.emit(requests.voiceSessionEnd);
    socket.emit(requests.voiceSessionEnd, { voiceSessionId, startedAt, endedAt });
    // Answered after it.
    await begin(socket);
    socket.close();
  };
  await end(ann, startedAt + 5000);
  await end(bob, startedAt + 9000);
  const { history } = (await server.ask('GET', '/api/ai/chat/history', undefined, ann)).body.data;
  const times = history.map(
    ({ metadata }: { metadata: { voiceCallEndedAt?: number } }) => metadata.voiceCallEndedAt,
  );
  assert.deepEqual(times.filter(Boolean), [startedAt + 5000]);
});

test('a room is granted with its agent, to whom it is open and who has time left', async () => {
  const user = await server.seed();
  const path = '/api/voice/livekit/token';
  const call = { voiceSessionId: 'vs-1-a', locale: 'en', voice: 'en_male_owen', timezone: 'Europe/Berlin' };
  await server.ask('POST', '/test/voice', { remainingSeconds: 600 });
  const { data } = (await server.ask('POST', path, call, user)).body;
  assert.deepEqual(
    [data.url, data.urls, data.quota.remainingSeconds],
    ['ws://one.example', liveKit.urls, 600],
  );
  const claims = await new TokenVerifier(liveKit.apiKey, liveKit.apiSecret).verify(data.token);
  assert.equal(claims.sub, user.id);
  assert.deepEqual(
    claims.roomConfig?.agents.map(({ agentName, metadata }) => [agentName, JSON.parse(metadata)]),
    [['assistant', { ...call, userId: user.id }]],
  );

  const { conversation } = (await server.ask('GET', '/api/conversations/main', undefined, user)).body.data;
  const about = { ...call, conversationId: conversation.id };
  const statuses = [user, await server.seed()].map((who) => server.ask('POST', path, about, who));
  assert.deepEqual(
    (await Promise.all(statuses)).map(({ status }) => status),
    [200, 404],
  );

  const translation = {
    mode: 'translator',
    translator: { languages: { me: 'en', them: 'zh' }, autoPlay: 'them' },
  };
  const account = { email: DEMO_EMAIL, password: 'a good password', name: 'Ann' };
  const { headers } = await server.ask('POST', '/api/v2/auth/sign-up/email', account);
  const pretender = { token: headers.get('set-auth-token') ?? '' };
  for (const other of [user, pretender])
    assert.equal((await server.ask('POST', path, translation, other)).status, 403);
  const friend = await server.seed('empty', DEMO_EMAIL);
  assert.equal((await server.ask('POST', path, translation, friend)).status, 200);

  await server.ask('POST', '/test/voice', { remainingSeconds: 0 });
  const refused = await server.ask('POST', path, call, user);
  const quota = { exhausted: true, remainingSeconds: 0 };
  assert.deepEqual(
    [refused.status, refused.body.error, refused.body.quota],
    [403, 'VOICE_QUOTA_EXHAUSTED', quota],
  );
});

test('a service without rooms grants none', async (t) => {
  const alone = await testServer();
  t.after(() => alone.close());
  const user = await alone.seed();
  const call = { voiceSessionId: 'vs-1-a', locale: 'en', voice: 'en_male_owen' };
  const statuses = [
    await alone.ask('POST', '/api/voice/livekit/token', call, user),
    await alone.ask('POST', '/api/voice/livekit/probe', {}, user),
  ].map(({ status }) => status);
  assert.deepEqual(statuses, [503, 503]);
});

test('the sounds of a listener play without a session', async () => {
  const user = await server.seed();
  const path = '/api/ai/tts/backchannel?voice=en_male_owen';
  const { clips } = (await server.ask('GET', path, undefined, user)).body.data;
  for (const { url, text } of clips) {
    const ear = createEar();
    ear.hear(samplesOf(new Uint8Array(await (await fetch(url)).arrayBuffer())));
    assert.equal(ear.text(), text);
  }
  assert.equal(clips.length, 3);
});
