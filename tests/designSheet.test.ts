import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { usersDay } from '../server/testZones';
import { openApp } from './support/openApp';
import { test } from './support/sideBySide';

const app = openApp();

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('dialogs, menus and pickers can be used by keyboard alone, and toasts lie over them', async () => {
  const { page } = await app.visit({ scene: 'empty', path: '/design-sheet' });
  const keys = async (...names: string[]) => {
    for (const name of names) await page.keyboard.press(name);
  };
  const focused = (name: string) =>
    page.waitForFunction(
      (text) => (document.activeElement?.ariaLabel ?? document.activeElement?.textContent) === text,
      name,
    );

  await button(page, 'Fails').press('Enter');
  await focused('Cancel');
  await keys('Tab', 'Enter');
  await page.waitForFunction(() => {
    const toast = document.querySelector('[role="alert"]');
    if (!toast) return false;
    const { x, y, width, height } = toast.getBoundingClientRect();
    return toast.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });
  await keys('Escape');
  await focused('Fails');

  await button(page, 'Reading list').press('Enter');
  await focused('Edit');
  await keys('ArrowDown', 'Enter');
  await page.getByText('Pressed: Archive').waitFor();

  await button(page, 'Day').press('Enter');
  await focused('Previous month');
  await keys('Enter', 'Tab', 'Tab', 'Space', 'Tab', 'Tab', 'Enter');
  const today = new Date(`${usersDay()}T12:00`);
  const chosen = new Date(today.getFullYear(), today.getMonth() - 1, 1).toLocaleDateString('en-US');
  await page.getByText(`${chosen},`).waitFor();

  await focused('Day');
  await page.getByRole('radio', { name: /^Slow/ }).focus();
  await keys('ArrowRight');
  await page.getByRole('radio', { name: /^Fast/, checked: true }).waitFor();
  await page.getByRole('slider', { name: 'Select Duration' }).focus();
  await keys('PageUp', 'ArrowDown', 'Enter');
  await page.getByText('Set to 29 minutes').waitFor();
});

test('the clock keeps its hours when the finger leaves its face, and the calendar forgets a cancelled day', async () => {
  const { page } = await app.visit({ scene: 'empty', path: '/design-sheet' });
  await button(page, 'Time').click();
  const face = await page.getByRole('slider').last().boundingBox();
  assert.ok(face);
  const [x, y] = [face.x + face.width / 2, face.y + face.height / 2];
  await page.mouse.move(x, y - 80);
  await page.mouse.down();
  await page.mouse.move(x + 80, y - 170, { steps: 2 });
  await page.mouse.up();
  assert.equal(await page.getByRole('tab', { name: 'Hour' }).getAttribute('aria-selected'), 'true');
  await button(page, 'Cancel').click();

  await button(page, 'Day').click();
  const chosen = page.getByRole('radio', { checked: true }).last();
  const day = await chosen.textContent();
  await page.getByRole('radio', { name: day === '15' ? '16' : '15' }).click();
  await button(page, 'Cancel').click();
  await button(page, 'Day').dispatchEvent('click');
  assert.equal(await chosen.textContent(), day);
});

test('a held message opens its menu for the keyboard, too; whoever selects its text is left alone', async () => {
  const { page } = await app.visit({ scene: 'empty', path: '/design-sheet' });
  const message = page.getByText('Remind me to call the dentist');
  /** The sheet still grows above the message, so its place is looked up each time. */
  const hold = async (moved: number) => {
    await message.scrollIntoViewIfNeeded();
    const box = await message.boundingBox();
    assert.ok(box);
    await page.mouse.move(box.x + 5, box.y + 10);
    await page.mouse.down();
    await page.mouse.move(box.x + 5 + moved, box.y + 10, { steps: 4 });
    await page.waitForTimeout(700);
    await page.mouse.up();
    await page.waitForTimeout(300);
    return page.getByRole('menu').count();
  };
  await message.waitFor();
  await page.waitForTimeout(3000);
  assert.equal(await hold(85), 0);
  await page.mouse.click(5, 400);

  const hasFocus = () =>
    page
      .waitForFunction(() => document.activeElement?.ariaLabel === 'Copy', null, { timeout: 10_000 })
      .then(
        () => true,
        () => false,
      );
  for (let tries = 1; (await hold(0)) === 0 || !(await hasFocus()); tries++)
    assert.ok(tries < 5, 'no menu opens with its first button ready');
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('Enter');
  await page.getByRole('heading', { name: 'Select text' }).waitFor();
  await page.keyboard.press('Escape');
  await page.waitForFunction(() => !document.querySelector('[role=dialog]'));
});

test('a zoomed picture follows the hand, and only a tap closes it', async () => {
  const { page } = await app.visit({ scene: 'empty', path: '/design-sheet' });
  // By key: a click that a busy machine draws out is a long press.
  await page.getByRole('button', { name: 'You: Image' }).last().press('Enter');
  await page.getByText('4 / 4').waitFor();
  const turnedTo = (place: number) =>
    page.waitForFunction((left) => document.activeElement?.scrollLeft === left, place * 390);
  await turnedTo(3);
  await page.keyboard.press('ArrowLeft');
  await turnedTo(2);
  await page.getByText('3 / 4').waitFor();

  const shownAt = (transform: string) =>
    page.waitForFunction(
      (wanted) => document.querySelector(`[role=dialog] [style*="${wanted}"]`),
      `transform: ${transform}`,
    );
  await page.mouse.dblclick(195, 422);
  await shownAt('translateX(0px) translateY(0px) scale(2.5)');
  await page.mouse.move(195, 422);
  await page.mouse.down();
  await page.mouse.move(-1000, 422, { steps: 4 });
  await page.mouse.up();
  await shownAt('translateX(-292.5px) translateY(0px) scale(2.5)');
  await page.mouse.dblclick(195, 422);
  await shownAt('translateX(0px) translateY(0px) scale(1)');
  await page.mouse.click(195, 422);
  await page.waitForFunction(() => !document.querySelector('[role=dialog]'));
});
