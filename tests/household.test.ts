/*
 * Checks the fridge and the cabinet in the browser, and what the server holds afterwards. The
 * recurring question is what becomes of a change when another device, a cut connection, a pending
 * upload or midnight comes in between. Pages opened with the same email share one account, and
 * requests sent straight to the server stand in for a further device. `app.served` reads a list
 * for an email and takes a predicate that says which state is meant, as changes may reach the
 * server later than the screen.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { usersTime } from '../server/testZones';
import type { CabinetCategory, CabinetItem } from '../src/domain/household/cabinetItem';
import type { FridgeItem } from '../src/domain/household/fridgeItem';
import { holdAnswers } from './support/holdAnswers';
import { openApp } from './support/openApp';
import { test } from './support/sideBySide';

const app = openApp();

/**
 * Without `exact`, a string matches any part of a name, in either case. "Save" or "Delete" can
 * therefore fit several buttons, which is why some callers add `.last()`.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
/**
 * `first()` is needed because waiting on a locator that fits several elements throws.
 */
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();

test('what one device eats is gone on the other, and nothing is eaten without the service', async () => {
  const { page, email, isLive } = await app.visit({ scene: 'everyday', path: '/fridge' });
  // The same email puts both pages in one account. The yoghurt goes from 4 to 2 by the double tap,
  // and later from 2 to 1 on the other device.
  const { page: other, isLive: isOtherLive } = await app.visit({ scene: 'empty', email, path: '/fridge' });
  await Promise.all([isLive, isOtherLive]);
  await shown(other, /4 pcs/);
  // Two quick taps take two.
  await button(page, 'Decrease: Yoghurt').dblclick();
  await shown(other, /Expires today · 2 pcs/);

  await page.route('**/api/**', (route) => route.abort());
  await button(page, 'Decrease: Yoghurt').click();
  await shown(page, 'Operation failed');
  // The failed tap must leave no trace: 2 is still shown, not 1.
  await shown(page, /Expires today · 2 pcs/);
  await page.unroute('**/api/**');

  // Who corrects the name doesn't bring back what was eaten meanwhile.
  await page.getByText('Yoghurt', { exact: true }).filter({ visible: true }).click();
  await page.getByPlaceholder('Enter item name').fill('Greek yoghurt');
  // The form was opened at 2 pieces, and the other device now goes down to 1. If saving the name
  // sent the old quantity along, the last check would find 2.
  await button(other, 'Decrease: Yoghurt').click();
  await shown(other, /Expires today · 1 pc /);
  await button(page, 'Update Item').click();
  await shown(other, 'Greek yoghurt');
  const items = await app.served<FridgeItem[]>(email, 'fridge/items', (all) =>
    all.some(({ name }) => name === 'Greek yoghurt'),
  );
  assert.equal(items.find(({ name }) => name === 'Greek yoghurt')?.quantity, 1);
});

test('a look at what was eaten leaves the filters of the fridge as they are', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/fridge' });
  await button(page, /Expiring Soon/).click();
  await page.getByText(/^Still Fresh/).waitFor({ state: 'detached' });
  await button(page, 'Consumption Stats').click();
  await button(page, 'Current Inventory').click();
  // `count()` looks once and doesn't wait, so the list has to be back on screen before the absence
  // of the other section means anything.
  await shown(page, /^Needs Attention/);
  assert.equal(await page.getByText(/^Still Fresh/).count(), 0);
});

test('a drawer that was made without a network joins the one of that name, with all that lies in it', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/cabinet' });
  await shown(page, 'Your cabinet is empty');
  // From here to the `unroute` no API call gets through, so both supplies and the drawer exist on
  // this device only.
  await page.route('**/api/**', (route) => route.abort());
  await button(page, 'Add First Item').click();
  await page.getByPlaceholder('Enter item name').fill('Soap');
  await button(page, 'Save').last().click();
  await shown(page, 'Well Stocked · 1');
  await button(page, 'New Category').click();
  await page.getByPlaceholder('Enter category name').fill('Bath');
  await page.keyboard.press('Enter');
  await button(page, 'Bath').click();
  await shown(page, 'No items match this filter');
  await button(page, 'Add').click();
  await page.getByPlaceholder('Enter item name').fill('Towels');
  // Towels go from 1 to 2 in the form and back to 1 in the list, so adding and changing both
  // happen offline. Soap stays at 1 and in no drawer.
  await button(page, 'Increase: Quantity').click();
  await button(page, 'Save').last().click();
  await button(page, 'Decrease: Towels').click();

  const user = await app.server.seed('empty', email);
  // This request doesn't pass through the page's route, so the server gets a "Bath" of its own
  // while the page still holds another.
  await app.server.ask('POST', '/api/cabinet/categories', { name: 'Bath', type: 'personal_care' }, user);
  // The API is still cut during the reload, so the offline changes have to outlive the page that
  // made them.
  await page.reload().catch(() => undefined);
  await page.unroute('**/api/**');
  const isAll = (all: CabinetItem[]) => all.length === 2 && all.every(({ quantity }) => quantity === 1);
  const items = await app.served<CabinetItem[]>(email, 'cabinet/items', isAll);
  const [bath, ...others] = await app.served<CabinetCategory[]>(email, 'cabinet/categories', () => true);
  assert.equal(others.length, 0);
  // Sorting makes the order of the answer irrelevant. Towels must carry the id of the one
  // remaining "Bath", not an id the device made up while offline.
  assert.deepEqual(items.map(({ name, quantity, categoryId }) => [name, quantity, categoryId]).sort(), [
    ['Soap', 1, null],
    ['Towels', 1, bath?.id],
  ]);
  await button(page, 'Bath 1').click();
  await shown(page, 'Towels');
  await button(page, 'All 2').click();
  await shown(page, 'Soap');
});

test('who counts a supply anew has it, though another device has used it up meanwhile', async () => {
  const email = 'soap@example.com';
  const user = await app.server.seed('empty', email);
  const { id } = (await app.server.ask('POST', '/api/cabinet/items', { name: 'Soap' }, user)).body.data;
  const { page } = await app.visit({ scene: 'empty', email, path: `/cabinet-item-form?id=${id}` });
  await button(page, 'Increase: Quantity').click();
  // The click before this shows that the form has already loaded the old supply. Only then is it
  // used up elsewhere, so the save comes from a form that knows nothing of it and must still win.
  await app.server.ask('PUT', `/api/cabinet/items/${id}`, { quantity: 0, status: 'empty' }, user);
  await button(page, 'Save').last().click();
  await shown(page, 'Well Stocked · 1');
});

test('a form and a list that stay open over midnight count from the new day', async () => {
  const { page, email } = await app.visit({ scene: 'empty' });
  await page.clock.install({ time: usersTime('2030-05-10 23:50') });
  await page.goto(new URL('/fridge-form', app.server.url).href);
  await page.getByPlaceholder('Enter item name').fill('Milk');
  // Twenty minutes after 23:50 it is 00:10 on 11 May, so "3 days" means 14 May. Counting from the
  // day the form was opened would give 13 May.
  await page.clock.runFor(20 * 60_000);
  await page.getByRole('radio', { name: '3 days' }).click();
  await button(page, 'Add to Fridge').click();
  const [milk] = await app.served<FridgeItem[]>(email, 'fridge/items', ({ length }) => length > 0);
  assert.equal(milk?.expiryDate, '2030-05-14');
  await shown(page, /Expires in 3 days/);
  // Another 24 hours lead to 12 May, two days before the 14th, and the list has to notice without
  // a reload.
  await page.clock.fastForward('24:00:00');
  await shown(page, /Expires in 2 days/);
});

test('a supply is saved with the photo that was just chosen, and without it once that is taken away', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/cabinet-item-form' });
  await page.getByPlaceholder('Enter item name').fill('Cream');
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload Image').click();
  // A screenshot serves as the photo, since it is a real PNG that needs no file on disk.
  await (await chooser).setFiles({
    name: 'cream.png',
    mimeType: 'image/png',
    buffer: await page.screenshot(),
  });
  // Holding the answers keeps the upload unfinished while Save is clicked.
  const answers = await holdAnswers(page);
  await button(page, 'Confirm').click();
  await answers.asked('/api/storage/generate-upload-url');
  // Playwright would wait for what is shut.
  await button(page, 'Save').last().dispatchEvent('click');
  // The click during the upload must not have closed the form: the success message and a second
  // press of Save come after it.
  await answers.release();
  await shown(page, 'Image uploaded successfully');
  await button(page, 'Save').last().click();
  const [cream] = await app.served<CabinetItem[]>(email, 'cabinet/items', ({ length }) => length > 0);
  assert.ok(cream?.imageUrl);
  await page.getByText('Cream', { exact: true }).filter({ visible: true }).click();
  await button(page, 'Delete: Image').click();
  await button(page, 'Save').last().click();
  // The server has to say `null`; a supply that is missing from the answer gives `undefined` and
  // doesn't pass.
  await app.served<CabinetItem[]>(email, 'cabinet/items', ([item]) => item?.imageUrl === null);
});

test('what the form says of food holds, also that it has no date, and no deletion fails silently', async () => {
  const { page, email } = await app.visit({ scene: 'everyday', path: '/fridge' });
  const open = (name: string) => page.getByText(name, { exact: true }).filter({ visible: true }).click();
  await button(page, 'Add').click();
  await page.getByPlaceholder('Enter item name').fill('Butter');
  await page.getByRole('radio', { name: '3 days' }).click();
  await button(page, 'Add to Fridge').click();
  await shown(page, /Expires in 3 days · 1 pc /);
  await open('Butter');
  // The date set a moment ago is taken away again, and the server must store that as `null`
  // instead of keeping the old one.
  await button(page, /^Clear: /).click();
  // Nobody has none of it.
  await button(page, 'Quantity: 1').click();
  await page.getByLabel('Enter quantity').fill('0');
  await button(page, 'Confirm').click();
  await button(page, 'Update Item').click();
  const items = await app.served<FridgeItem[]>(email, 'fridge/items', (all) =>
    all.some(({ name, expiryDate }) => name === 'Butter' && expiryDate === null),
  );
  // The 0 that was typed ends up as 1.
  assert.equal(items.find(({ name }) => name === 'Butter')?.quantity, 1);

  await page.route('**/api/**', (route) => route.abort());
  await open('Butter');
  await button(page, /^Delete$/).click();
  await button(page, 'Delete Item').click();
  await shown(page, 'Delete Failed');
  await page.unroute('**/api/**');
  // The form is still there.
  await button(page, /^Delete$/).click();
  await button(page, 'Delete Item').click();
  await shown(page, 'Delete Successful');
  // After the deletion nothing may have tried to load the food that is gone.
  assert.equal(await page.getByText('Load Failed').count(), 0);
  await app.served<FridgeItem[]>(email, 'fridge/items', (all) => all.every(({ name }) => name !== 'Butter'));
});

test('a drawer that goes leaves what lay in it, and the cabinet shows all again', async () => {
  const { page, email } = await app.visit({ scene: 'everyday', path: '/cabinet' });
  await button(page, /^Personal Care/).click();
  await page.getByText('Batteries').filter({ visible: true }).waitFor({ state: 'detached' });
  // What is shown in the user's language is not stored in it.
  await button(page, 'Edit Category').click();
  // Saved without a change: the button reads "Personal Care", yet the stored name must remain
  // "personal care".
  await button(page, 'Save').click();
  await shown(page, 'Category updated successfully');
  const isThere = ({ name }: CabinetCategory) => name === 'personal care';
  await app.served<CabinetCategory[]>(email, 'cabinet/categories', (all) => all.some(isThere));
  await button(page, 'Edit Category').click();
  await button(page, 'Delete').click();
  // The first press opens a question, and the last matching button is the one that confirms it.
  await button(page, 'Delete').last().click();
  await shown(page, 'Batteries');
  await shown(page, 'Toothpaste');
  await app.served<CabinetCategory[]>(email, 'cabinet/categories', (all) => !all.some(isThere));
});
