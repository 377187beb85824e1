import { test } from 'node:test';
import { openPhones } from './openPhones';

const app = openPhones();

/** Of the clock on the design sheet. */
const SIZE = 270;

/** A finger on the clock, as many minutes ahead of its minute hand. */
function ahead(minutes: number) {
  const now = new Date();
  const angle = ((now.getMinutes() + now.getSeconds() / 60 + minutes) / 60) * 2 * Math.PI;
  return { x: SIZE / 2 + 100 * Math.sin(angle), y: SIZE / 2 - 100 * Math.cos(angle) };
}

test('a finger that rests on the clock sets it, also beyond an hour; a short touch is a tap', async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://design-sheet');
  await phone.touch('Select Duration', { restsFor: 360, way: [25, 40, 55, 70, 85].map(ahead) });
  await phone.see('Set to 85 minutes');
  await phone.touch('Select Duration', { restsFor: 80, way: [ahead(25)] });
  await phone.see('Tapped');
  await phone.touch('Select Duration', { restsFor: 600, way: [ahead(40)] });
  await phone.see('Set to 40 minutes');
  await phone.touch('Select Duration', { restsFor: 600, way: [ahead(40), { x: 190, y: -38 }] });
  await phone.see('Mode focus');
});

test('while it runs the clock can’t be set: a finger that rests long asks for the end', async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://design-sheet');
  await phone.press('Running');
  await phone.touch('Pause', { restsFor: 600, way: [ahead(25)] });
  await phone.see('Held');
  await phone.touch('Pause', { restsFor: 80, way: [ahead(25)] });
  await phone.see('Tapped');
  await phone.touch('Pause', { restsFor: 400, way: [ahead(25), ahead(40)] });
  await phone.see('Tapped');
});

test('a screen reader sets the clock step by step, and ends what runs', async () => {
  const phone = await app.phone('empty');
  phone.open('corvanta://design-sheet');
  for (const action of ['increment', 'increment', 'decrement', 'activate'])
    await phone.actByReader('Select Duration', action);
  await phone.see('Set to 26 minutes');
  await phone.press('Running');
  await phone.actByReader('Pause', 'longpress');
  await phone.see('Held');
});
