import { test } from 'node:test';
import { openPhones } from './openPhones';

const app = openPhones();

test("a link to the router's own list of screens, which fails on a phone, leaves the app alive", async () => {
  const phone = await app.phone('empty');
  phone.open();
  await phone.see("What's next?");
  phone.open('corvanta://_sitemap');
  await phone.until('another screen', () => phone.address !== '/home' && phone.texts.some(Boolean));
});

test('two taps at once open a screen once', async () => {
  const phone = await app.phone('everyday');
  phone.open('corvanta://habits');
  await phone.pressTwice('Drink water');
  await phone.until('the habit', () => !!phone.address?.startsWith('/habit/'));
  phone.back();
  await phone.until('the list', () => phone.address === '/habits');
});
