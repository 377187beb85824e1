/*
 * Plays three stories in a real browser page and then checks them against the server's API or the
 * page itself. The tests share one `app`; a visit gives a page and an email, and seeding that
 * email gives the session used to ask the server directly. Trouble is made in two places: posted
 * to the server as a fault that loses an answer, or in the browser by aborting requests to the
 * API. Each fault is in place before the step it is meant to hit.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { shownToUsers } from '../server/testZones';
import type { Habit } from '../src/domain/habits/habit';
import { openApp } from './support/openApp';
import { until } from './support/patience';
import { test } from './support/sideBySide';

const app = openApp();
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

test('a card that is pushed away ticks its habit once, though the answer was lost', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/home' });
  const user = await app.server.seed('empty', email);
  const ask = async (method: string, path: string, body?: object) =>
    (await app.server.ask(method, path, body, user)).body.data;
  // The target is 3 a day, so a second tick would still have room to count: a repeated request
  // would show as 2 instead of 1.
  const { id } = await ask('POST', '/api/habits', { title: 'Ten minutes outside', targetCountPerDay: 3 });

  // The wait starts before the click, because an answer that arrives before anyone listens is
  // missed.
  const battery = page.waitForResponse(/body-battery/);
  await button(page, 'What’s next?').or(button(page, "What's next?")).click();
  const { level } = (await (await battery).json()).data;
  await button(page, `Body battery ${level}%`).waitFor();
  // The habit's card need not come first. Each round pushes away whichever card is on top; if that
  // was another one, "Later" puts it off and the round ends without a result, so `until` goes
  // round again.
  await until('the habit’s card', async () => {
    const isHabit = page.getByRole('heading', { name: 'Ten minutes outside' }).filter({ visible: true });
    const other = page.getByRole('heading', { name: /water|walk|bed|eat/i }).filter({ visible: true });
    await isHabit.or(other).waitFor();
    await pushAway(page);
    if (await isHabit.isVisible()) return true;
    await button(page, 'Later').click();
  });
  const lost = { path: '/api/ai/action-cards/complete', kind: 'lose' };
  await app.server.ask('POST', '/test/faults', lost);
  await button(page, 'Already done').click();
  // The note is offered above the deck.
  await page.getByRole('dialog').getByRole('textbox').waitFor();
  const habit: Habit = await ask('GET', `/api/habits/${id}`);
  assert.equal(habit.todayCount, 1);
});

/** A card that is still on its way in doesn't follow the finger, so people push again. */
async function pushAway(page: Page): Promise<void> {
  const question = page.getByText('Have you already done it?');
  // The sixth round fails, so there are at most five pushes. A wait that runs out is swallowed,
  // which leaves the decision to the loop's condition.
  for (let tries = 1; !(await question.isVisible()); tries++) {
    assert.ok(tries < 6, 'the card stays where it is');
    await page.mouse.move(195, 420);
    await page.mouse.down();
    // Intermediate steps make it a drag of 175 pixels to the left in ten moves, rather than a
    // single jump.
    await page.mouse.move(120, 430, { steps: 5 });
    await page.mouse.move(20, 440, { steps: 5 });
    await page.mouse.up();
    await question.waitFor({ timeout: 10_000 }).catch(() => undefined);
  }
}

test('a ritual is made once, though the first answer was lost, and comes at its time', async () => {
  const { page, email, isLive } = await app.visit({ scene: 'empty', path: '/rituals' });
  const user = await app.server.seed('empty', email);
  await button(page, /Make a new ritual/).click();
  await page.getByLabel('Name').fill('Evening review');
  await page.getByLabel('What should they do?').fill('List what I did');
  await button(page, 'Add time').click();
  await button(page, 'Confirm').click();
  await app.server.ask('POST', '/test/faults', { path: '/api/rituals', method: 'POST', kind: 'lose' });
  await button(page, 'Save').click();
  await page.getByText(/Every day · /).waitFor();
  const { rituals } = (await app.server.ask('GET', '/api/rituals', undefined, user)).body.data;
  assert.equal(rituals.length, 1);

  await isLive;
  // Characters 11 to 15 of a text like "2030-05-10 23:50" are "23:50", so the ritual is due in the
  // present minute when the run is triggered.
  await app.server.ask(
    'PATCH',
    `/api/rituals/${rituals[0].id}`,
    { times: [shownToUsers(Date.now()).slice(11, 16)] },
    user,
  );
  await app.server.ask('POST', '/test/rituals');
  // Also whoever looks at something else notices.
  await page.getByRole('status').getByText('Evening review').waitFor();
  await page.goto(new URL('/home', app.server.url).href);
  await button(page, /Quick thought.*1/).click();
  await page.getByText('Evening review').filter({ visible: true }).waitFor();
});

test('the flow of today is not said to be empty when it could not be loaded', async () => {
  const { page, isLive } = await app.visit({ scene: 'empty', path: '/settings' });
  await isLive;
  // Only API calls are cut, so the page itself still loads and has to explain the failure.
  await page.route('**/api/**', (route) => route.abort());
  await page.goto(new URL('/routine', app.server.url).href);
  await button(page, 'Retry').waitFor();
  await page.unroute('**/api/**');
  await button(page, 'Retry').click();
  await page.getByText('Nothing to do today').waitFor();
});
