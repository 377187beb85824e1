import assert from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import type { Habit } from '../src/domain/habits/habit';
import { openApp } from './support/openApp';
import { test } from './support/sideBySide';
import { stored } from './support/storedTexts';

const app = openApp();

const TITLE = 'Read 100% of "Momo" & smile? #1';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a habit survives a reload while it is written, a missing network and its deletion elsewhere', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/habit-form' });
  const elsewhere = await app.server.seed('empty', email);
  const ask = async (method: string, path = '') =>
    (await app.server.ask(method, `/api/habits${path}`, undefined, elsewhere)).body.data;
  /** The account's one habit, as soon as the service has it as the test expects it. */
  const arrived = async (isExpected: (habit: Habit) => boolean): Promise<Habit> => {
    for (let tries = 0; tries < 240; tries++) {
      const habits: Habit[] = await ask('GET');
      if (habits.length === 1 && habits.every(isExpected)) return habits[0] as Habit;
      await setTimeout(250);
    }
    throw new Error(`Not there: ${isExpected}`);
  };

  await page.getByTestId('habit-title-input').fill(TITLE);
  await button(page, 'Select Icon').click();
  await page.getByRole('radio', { name: '📚' }).click();
  await page.getByRole('radio', { name: 'Weekly' }).click();
  await button(page, 'Increase: Weekly Target Days').click();
  await button(page, 'Increase: Daily Target Count').click();
  await button(page, 'Reminder Time Tap to set time').click();
  const hour = page.getByRole('slider', { name: 'Hour' });
  // A dialog that opens takes the focus, and with it a key that is pressed too early.
  for (let tries = 0; tries < 20 && (await hour.getAttribute('aria-valuenow')) === '8'; tries++) {
    await hour.press('ArrowUp');
    await page.waitForTimeout(100);
  }
  await button(page, 'Confirm').click();
  await stored(page, TITLE, '09:00');
  await page.reload();
  await button(page, 'Discard').waitFor();
  // What the screen needs later comes behind it.
  await page.waitForLoadState('networkidle');
  await page.context().setOffline(true);
  await button(page, 'Create Habit').click();
  await page.getByText('Habit created').waitFor();
  await page.context().setOffline(false);
  const made = await arrived(({ title }) => title === TITLE);
  assert.deepEqual(
    [made.icon, made.frequency, made.targetDays, made.targetCountPerDay, made.reminderTime],
    ['book', 'weekly', 2, 1, '09:00'],
  );

  await page.goto(new URL(`/habit/${made.id}`, app.server.url).href);
  await button(page, 'Edit').click();
  await page.getByTestId('habit-title-input').fill('Read');
  // The page beneath the form hears of it.
  const news = page.waitForResponse((response) => response.status() === 404);
  await ask('DELETE', `/${made.id}`);
  await news;
  await button(page, 'Update Habit').click();
  await page.getByText(/deleted on another device/).waitFor();
  await button(page, 'Create Habit').click();
  await page.getByText('Habit created').waitFor();
  assert.equal(new URL(page.url()).pathname, '/habits');
  const kept = await arrived(({ title }) => title === 'Read');
  assert.deepEqual([kept.icon, kept.targetDays, kept.reminderTime], ['book', 2, '09:00']);
});
