import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openApp } from './support/openApp';
import { until } from './support/patience';
import { test } from './support/sideBySide';
import { arrived } from './support/tasks';

const app = openApp();

const DAY_MS = 86_400_000;
const ZONE = 'Pacific/Kiritimati';

/** The midnight of today there, and the instant so many hours later. */
function hoursFromMidnight(hours: number): string {
  const now = Date.now();
  const wall = new Date(`${new Date(now).toLocaleString('sv', { timeZone: ZONE })}Z`).getTime();
  return new Date(now - (wall % DAY_MS) + hours * 3_600_000).toISOString();
}

async function show(page: Page, view: string): Promise<void> {
  await page.getByTestId('calendar-view').click();
  await page.getByRole('menuitem', { name: view, exact: true }).click();
}

async function scrollByFinger(page: Page): Promise<void> {
  const device = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    device.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: 200, y: 400 });
  for (let y = 420; y <= 520; y += 20) await touch('touchMove', { x: 200, y });
  await touch('touchEnd');
}

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

test('a task shows in all five views on its day, wherever the user is, and is ticked off there', async () => {
  const { token, email } = await app.server.seed('empty');
  await app.server.ask('PUT', '/api/auth/profile', { timezone: ZONE }, { token });
  const add = (title: string, from: number, to: number) =>
    app.server.ask(
      'POST',
      '/api/tasks',
      { title, startAt: hoursFromMidnight(from), dueAt: hoursFromMidnight(to), timezone: ZONE },
      { token },
    );
  const dayName = new Date().toLocaleDateString('en', {
    timeZone: ZONE,
    weekday: 'long',
    month: 'long',
    day: 'numeric',
  });
  await add('Dentist', 9, 10);
  await add('Trip', -24, 48);
  const late = Array.from({ length: 20 }, (_, place) => `Late ${place + 10}`);
  for (const title of late) await add(title, -60, -59);
  const { page } = await app.visit({
    scene: 'empty',
    email,
    path: '/calendar',
    options: { timezoneId: ZONE },
  });
  await button(page, 'Dentist, 09:00 - 10:00').waitFor();
  await button(page, 'Trip, All day').waitFor();
  await page.getByTestId('now-line').waitFor();
  // The tap that follows must not be taken for the end of the scroll.
  await scrollByFinger(page);

  await show(page, 'Week');
  await button(page, 'Dentist, 09:00 - 10:00').waitFor();
  await show(page, '3 Day');
  await page.getByRole('checkbox', { name: 'Dentist' }).click();
  await arrived(
    app.server,
    email,
    'Dentist COMPLETED',
    ...late.map((title) => `${title} PENDING`),
    'Trip PENDING',
  );

  // More than a screen is overdue above it.
  await show(page, 'Schedule');
  await page.waitForFunction(isOnScreen, dayName);

  await show(page, 'Month');
  const today = page.getByRole('radio', { name: /Trip, Dentist$/ });
  assert.equal(await today.isChecked(), true);
  const month = page.getByRole('radiogroup', { name: /^\w+ \d{4}$/ }).filter({ visible: true });
  const shown = await month.getAttribute('aria-label');
  const box = await month.boundingBox();
  assert(box);
  await page.mouse.move(box.x + 300, box.y + 100);
  await page.mouse.down();
  await page.mouse.move(box.x + 282, box.y + 100, { steps: 6 });
  await until('the month to come along', async () => ((await month.boundingBox())?.x ?? 0) < box.x);
  // More than half of the way: a busy machine is too slow for a flick.
  await page.mouse.move(box.x + 40, box.y + 100, { steps: 4 });
  await page.mouse.up();
  await page.waitForFunction(
    (last) => [...document.querySelectorAll('[role=radiogroup]')].every((group) => group.ariaLabel !== last),
    shown,
  );

  await show(page, 'Schedule');
  await button(page, 'Today').click();
  await page.waitForFunction(isOnScreen, dayName);
  await button(page, /^Dentist/).click();
  await page.waitForURL('**/task/*');
});

/** Whether the list has scrolled to the day. */
function isOnScreen(day: string): boolean {
  const heading = document.querySelector(`h1[aria-label="${day}"]`);
  const top = heading?.getBoundingClientRect().top ?? 0;
  return top > 0 && top < innerHeight;
}

test('a browser’s calendars and Google’s are connected with the tasks, and stay so', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/calendar-sync' });
  await page.getByText('System Calendar').click();
  await page.getByText('Sync Complete').waitFor();
  const chooser = page.waitForEvent('popup');
  await page.getByText('Google Calendar').click();
  await (await chooser).getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('img', { name: 'Google Calendar connected' }).waitFor();
  await page.getByText('System Calendar').click();
  await page.getByRole('radio', { name: 'Family' }).click();
  await page.getByText('Calendar selected').waitFor();
  await page.reload();
  await page.getByText('Family · Browser').waitFor();
  await page.getByRole('img', { name: 'Google Calendar connected' }).waitFor();
});
