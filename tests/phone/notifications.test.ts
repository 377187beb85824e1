import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { DevicePush } from '../../server/core/outbox';
import { openPhones } from './openPhones';
import type { Phone } from './phone';

const app = openPhones();
const EMAIL = 'pushed@corvanta.example';

/** What Android hands over of a push. */
const notificationOf = (data: object) => ({
  date: Date.now(),
  request: {
    identifier: `push-${++pushes}`,
    content: { title: 'Corvanta', body: 'News', dataString: JSON.stringify(data) },
    trigger: { type: 'push' },
  },
});
let pushes = 0;

/** The push reaches the running app; answers how it is shown. */
async function bring(phone: Phone, data: object) {
  const notification = notificationOf(data);
  const { identifier: id } = notification.request;
  phone.app?.report('ExpoNotificationsEmitter', 'onDidReceiveNotification', notification);
  phone.app?.report('ExpoNotificationsHandlerModule', 'onHandleNotification', { id, notification });
  const answers = () =>
    phone.asked('ExpoNotificationsHandlerModule', 'handleNotificationAsync') as [string, object][];
  await phone.until('the answer', () => answers().some(([answered]) => answered === id));
  return answers().find(([answered]) => answered === id)?.[1];
}

const HIDDEN = { shouldShowBanner: false, shouldPlaySound: false, shouldSetBadge: false };

test('a reply that the user sees coming is not announced, and any other is, and lies in its chat', async () => {
  const phone = await app.phone('empty', EMAIL);
  const { token } = await app.server.seed('empty', EMAIL);
  await app.server.ask('PUT', '/api/auth/profile', { pushToken: 'phone' }, { token });
  await app.server.ask('POST', '/api/ai/chat', { message: 'Hello', clientMessageId: 'temp-1' }, { token });
  const sent: DevicePush[] = (await app.server.ask('GET', '/test/pushes')).body;
  assert.equal(sent.length, 1);
  const data = sent[0]?.data ?? {};

  phone.open('corvanta://chat');
  await phone.see('Hello');
  assert.deepEqual(await bring(phone, data), { ...HIDDEN, shouldShowList: false });
  assert.deepEqual(await bring(phone, { isQueryOnly: true }), { ...HIDDEN, shouldShowList: true });
  phone.open('corvanta://habits');
  await phone.until('another screen', () => phone.address === '/habits');
  const answer = (await bring(phone, data)) as { shouldShowBanner: boolean };
  assert.equal(answer.shouldShowBanner, true);
});

test('the end of a session that a forgotten tab was first to end is told once, until somebody has answered', async () => {
  const email = 'focused@corvanta.example';
  const phone = await app.phone('empty', email);
  const tab = await app.server.seed('empty', email);
  const ask = async (path: string, body: object) =>
    (await app.server.ask('POST', `/api/focus/${path}`, body, tab)).body.data;
  const startedAt = new Date().toISOString();
  const { session } = await ask('start', { mode: 'focus', startedAt, plannedDurationSec: 1500 });
  phone.open('corvanta://focus');
  await phone.until('the session', () => phone.awakeFor.has('timer-running'));
  assert.notDeepEqual(await bring(phone, { type: 'focus_completed' }), { ...HIDDEN, shouldShowList: false });
  // The phone learns with the news that the time is up.
  const end = Date.parse(startedAt) + 1_500_000;
  await app.server.ask('PUT', '/test/clock', { now: end });
  await ask('finish', { startedAt, finishedAt: new Date(end).toISOString(), elapsedSec: 1500 });
  await phone.see('Focus Complete! 🎉');
  assert.deepEqual(await bring(phone, { type: 'focus_completed' }), { ...HIDDEN, shouldShowList: false });
  await ask(`sessions/${session.id}/save-summary`, { summary: 'Two pages' });
  await phone.until('the timer alone', () => !phone.texts.includes('Focus Complete! 🎉'));
  await app.server.ask('PUT', '/test/clock', { now: Date.now() });
});

test('a phone that is enabled gets what its user is to be told', async () => {
  const phone = await app.phone('empty', 'enabled@corvanta.example');
  const pushToken = 'ExponentPushToken[phone]';
  phone.elsewhere.set('https://exp.host/--/api/v2/push/getExpoPushToken', {
    data: { expoPushToken: pushToken },
  });
  phone.open('corvanta://smart-reminders');
  await phone.press('Enable');
  await phone.see('This Device');
  const { token } = await app.server.seed('empty', 'enabled@corvanta.example');
  await app.server.ask('POST', '/api/ai/chat', { message: 'Hello', clientMessageId: 'temp-2' }, { token });
  const sent: DevicePush[] = (await app.server.ask('GET', '/test/pushes')).body;
  assert.equal(sent.at(-1)?.token, pushToken);
});

test('a tap leads to what the notification is about, also from an app that was ended, and once', async () => {
  const phone = await app.phone('everyday');
  phone.tappedNotification = {
    actionIdentifier: 'default',
    notification: notificationOf({ navigateTo: 'fridge' }),
  };
  phone.open();
  await phone.until('the fridge', () => phone.address === '/fridge');
  phone.back();
  await phone.until('the tab beneath it', () => phone.address === '/home');
  await phone.rest();
  assert.equal(phone.address, '/home');

  const notification = notificationOf({ type: 'quillbeam_response' });
  phone.app?.report('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', { notification });
  await phone.until('the desktop’s bot', () => phone.address === '/quillbeam');
});
