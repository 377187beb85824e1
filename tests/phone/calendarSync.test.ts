import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Task } from '../../src/domain/tasks/task';
import { permission } from './device';
import { openPhones } from './openPhones';

const app = openPhones();

const HOUR = 3_600_000;

test('tasks stand in the phone’s calendar and follow it, and the user’s own appointments are only read', async () => {
  const phone = await app.phone();
  const { calendar } = phone;
  const ada = await app.server.seed();
  signIn(ada.token);
  const at = Math.ceil(Date.now() / HOUR) * HOUR + 24 * HOUR;
  const appointment = calendar.put({
    ...{ calendarId: 2, title: 'Dentist', notes: 'Bring the X-ray', start: at, end: at + HOUR },
    ...{ duration: null, isAllDay: 0, timezone: 'Europe/Berlin', rule: null, syncId: null, seriesId: null },
    ...{ status: null, answer: null, isDirty: 1, marker: null, bornId: null },
  });
  const dentist = { ...appointment.row };
  const eventOf = (title: string) => calendar.shown().find(({ row }) => row.title === title);
  const tasks = async (): Promise<Task[]> =>
    (await app.server.ask('GET', '/api/tasks', undefined, ada)).body.data.tasks;
  const syncNow = async () => {
    await phone.press('Sync Now');
    await phone.see('Sync Complete');
    await phone.until('the toast to go', () => !phone.texts.includes('Sync Complete'));
  };

  phone.open('corvanta://calendar-sync');
  await phone.press('System Calendar');
  await phone.see('Sync Complete');
  await phone.see(/^Corvanta Tasks · Corvanta/);

  // Another device makes a task.
  const dueAt = new Date(at).toISOString();
  await app.server.ask('POST', '/api/tasks', { title: 'Water the plants', dueAt }, ada);
  await phone.until('the task in the calendar', () => !!eventOf('Water the plants'));
  const event = eventOf('Water the plants');
  assert(event);
  assert.equal(event.row.isAllDay, 1);
  calendar.change(event, {
    title: 'Water the big plants',
    start: event.row.start + 48 * HOUR,
    end: event.row.start + 72 * HOUR,
  });
  await syncNow();
  const [task] = await tasks();
  assert.equal(task?.title, 'Water the big plants');
  assert.equal(task.dueAt, new Date(at + 48 * HOUR).toISOString());

  await phone.press('System Calendar');
  await phone.press('My phone');
  await phone.see('Calendar selected');
  assert.deepEqual(
    calendar
      .shown()
      .map(({ row }) => row.title)
      .sort(),
    ['Dentist', 'Water the big plants'],
  );
  assert.deepEqual(
    calendar.shownCalendars.map(({ id }) => id),
    [1, 2],
    'the app’s own calendar is gone',
  );
  const imported = (await tasks()).find(({ title }) => title === 'Dentist');
  assert.equal(imported?.startAt, new Date(at).toISOString());

  const moved = eventOf('Water the big plants');
  assert(moved);
  calendar.remove(moved);
  await app.server.ask('PUT', `/api/tasks/${imported.id}`, { title: 'Dr. Molar' }, ada);
  await phone.until('the toast to go', () => !phone.texts.includes('Calendar selected'));
  await syncNow();
  assert.deepEqual(
    (await tasks()).map(({ title }) => title),
    ['Dr. Molar'],
  );
  assert.deepEqual(eventOf('Dentist')?.row, dentist);

  const reminders = [{ unit: 'hours', value: 2, relative_to: 'start_at' }];
  const present = { title: 'Buy a present', startAt: dueAt, rruleString: 'FREQ=WEEKLY', reminders };
  await app.server.ask('POST', '/api/tasks', present, ada);
  await phone.until('the task in the calendar', () => !!eventOf('Buy a present'));
  assert.deepEqual(eventOf('Buy a present')?.reminders, [120]);
  assert.equal(eventOf('Buy a present')?.row.rule, 'FREQ=WEEKLY');
  phone.end();
  signIn((await app.server.seed()).token);
  phone.open();
  await phone.until('the last user’s task to go', () => !eventOf('Buy a present'));
  assert.deepEqual(
    calendar.shown().map(({ row }) => row),
    [dentist],
  );

  function signIn(token: string): void {
    const session = { 'better-auth.session_token': { value: token, expires: null } };
    phone.secrets.set('corvanta_auth_cookie', JSON.stringify(session));
  }
});

test('a series can begin and end in the calendar', async () => {
  const email = 'series@corvanta.example';
  const phone = await app.phone('empty', email);
  const user = await app.server.seed('empty', email);
  const { calendar } = phone;
  const eventOf = (title: string) => calendar.shown().find(({ row }) => row.title === title);
  phone.open('corvanta://calendar-sync');
  await phone.press('System Calendar');
  await phone.see('Sync Complete');
  const at = Math.ceil(Date.now() / HOUR) * HOUR + 24 * HOUR;
  const when = { startAt: new Date(at).toISOString(), dueAt: new Date(at + HOUR).toISOString() };
  await app.server.ask('POST', '/api/tasks', { title: 'Gym', ...when, rruleString: 'FREQ=DAILY' }, user);
  await app.server.ask('POST', '/api/tasks', { title: 'Yoga', ...when }, user);
  await phone.until('both in the calendar', () => !!eventOf('Gym') && !!eventOf('Yoga'));
  const [gym, yoga] = [eventOf('Gym'), eventOf('Yoga')];
  assert(gym && yoga);
  calendar.change(gym, { rule: null, duration: null, end: at + HOUR });
  calendar.change(yoga, { rule: 'FREQ=DAILY', duration: 'P3600S', end: null });
  await phone.press('Sync Now');
  await phone.until('the new events', () => eventOf('Gym') !== gym && eventOf('Yoga') !== yoga);
  await phone.until('both in the calendar', () => !!eventOf('Gym') && !!eventOf('Yoga'));
  const { data } = (await app.server.ask('GET', '/api/tasks', undefined, user)).body;
  const rules = data.tasks.map(({ title, rruleString }: Task) => [title, rruleString]).sort();
  assert.deepEqual(rules, [
    ['Gym', null],
    ['Yoga', 'FREQ=DAILY'],
  ]);
  assert.deepEqual([eventOf('Gym')?.row.rule, eventOf('Yoga')?.row.rule], [null, 'FREQ=DAILY']);
  assert.equal(calendar.shown().length, 2);
});

test('without the permission nothing is read or written, and who has refused for good is led to the settings', async () => {
  const phone = await app.phone('everyday');
  phone.native.PhoneCalendar.askForAccess = async () => ({ ...permission(false), canAskAgain: false });
  phone.open('corvanta://calendar-sync');
  await phone.press('System Calendar');
  await phone.see('Calendar Permission Required');
  await phone.press('Open Settings');
  assert.equal(phone.asked('IntentAndroid', 'openSettings').length, 1);
  assert.deepEqual(phone.calendar.shown(), []);

  phone.native.PhoneCalendar.isAllowed = () => true;
  await phone.press('System Calendar');
  await phone.see('Sync Complete');
  const events = phone.calendar.shown().length;
  assert(events > 5);

  // It can be taken back at any time, also in the middle of a run.
  phone.native.PhoneCalendar.isAllowed = () => false;
  phone.native.PhoneCalendar.calendars = async () => {
    throw new Error('Permission denied');
  };
  await phone.until('the toast to go', () => !phone.texts.includes('Sync Complete'));
  await phone.press('Sync Now');
  await phone.see('Sync Failed');
  await phone.see('Calendar access was denied. Please enable calendar access in Settings.');
  assert.equal(phone.calendar.shown().length, events);
});

test('a permission that comes back leaves the tasks in the calendar that the user has chosen', async () => {
  const phone = await app.phone('everyday');
  const { PhoneCalendar } = phone.native;
  phone.open('corvanta://calendar-sync');
  await phone.press('System Calendar');
  await phone.see('Sync Complete');
  await phone.press('System Calendar');
  await phone.press('My phone');
  await phone.see('Calendar selected');
  phone.end();

  PhoneCalendar.isAllowed = () => false;
  PhoneCalendar.askForAccess = async () => {
    PhoneCalendar.isAllowed = () => true;
    return permission(true);
  };
  phone.open('corvanta://calendar-sync');
  await phone.press('System Calendar');
  await phone.see('Sync Complete');
  await phone.see(/^My phone · Phone/);
});

test('Google is asked for the calendars of the user’s account, and the service hears of the grant', async () => {
  const phone = await app.phone('everyday');
  const { RNGoogleSignin } = phone.native;
  const sent: string[] = [];
  phone.onAnswer = ({ url, sent: body }) => url.endsWith('/google/connect') && sent.push(body ?? '');
  phone.open('corvanta://calendar-sync');
  await phone.press('Google Calendar');
  await phone.see('Google Calendar authorization was cancelled');
  assert.deepEqual(sent, []);

  const user = { idToken: 'id', serverAuthCode: 'code', user: { email: 'robin@gmail.example' } };
  RNGoogleSignin.signIn = async () => {
    RNGoogleSignin.addScopes = async () => true;
    return user;
  };
  RNGoogleSignin.signInSilently = async () => user;
  await phone.press('Google Calendar');
  await phone.see('Google Calendar connected');
  const scope = 'https://www.googleapis.com/auth/calendar.events';
  assert.deepEqual(
    sent.map((body) => JSON.parse(body)),
    [{ accessToken: 'access', serverAuthCode: 'code', scope }],
  );
});
