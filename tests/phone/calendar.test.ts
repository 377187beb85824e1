import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openPhones } from './openPhones';

const app = openPhones();

const MONTHS = 'January February March April May June July August September October November December'.split(
  ' ',
);

test('a swipe turns the page, a pull lets the months out, and back closes the menu of views', async () => {
  const phone = await app.phone('everyday');
  phone.open('corvanta://calendar');
  await phone.see('Walk with Sam');
  /** Once nothing of an earlier page is left that could turn as well. */
  const swipe = async () => {
    await phone.rest();
    await phone.moveFinger({ translationX: -60, translationY: 0 });
  };
  await swipe();
  await phone.see(/^Book the train to Grandma/);
  assert(!phone.texts.includes('Walk with Sam'));
  await phone.rest();

  const pull = () => phone.moveFinger({ translationX: 0, translationY: 30 });
  await pull();
  // The hours have opened at the first task, so that was only a scroll.
  await swipe();
  await phone.see(monthAfter(2, 0));
  await phone.scrollTo(0);
  await pull();
  // It turns the months in the drawer, and the day below.
  await swipe();
  await phone.see(monthAfter(2, 1));
  await phone.press('Day');
  await phone.see('Schedule');
  phone.back();
  await phone.until('the menu to close', () => !phone.texts.includes('Schedule'));

  await phone.press('Day');
  await phone.press('Month');
  await phone.see(monthAfter(3, 0));
  await swipe();
  await phone.see(monthAfter(3, 1));
});

/** The name of the month so many months after the one in which the day some days ahead lies. */
function monthAfter(days: number, months: number): string {
  const day = new Date(Date.now() + days * 86_400_000);
  return MONTHS[new Date(day.getFullYear(), day.getMonth() + months, 1).getMonth()] ?? '';
}
