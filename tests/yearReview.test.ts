import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { test } from 'node:test';
import type { BrowserContextOptions, Page } from 'playwright-core';
import sharp from 'sharp';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import type { YearReviewData } from '../src/domain/reports/yearReview';
import { openApp } from './support/openApp';

const app = openApp();

const COLORS = ['f0ebe3', 'ffe4d1', 'ffcaa3', 'ff9f5a', 'ff823c', 'e55a00'];
const MINUTES = [0, 29, 59, 119, 179, 180];
const PHOTO = 'http://photos.example/robin.png';

/** 2028 begins on a Saturday and has 54 weeks; its days go through all colours by turns. */
const LONG_YEAR: YearReviewData = {
  year: 2028,
  user: { nickname: 'Maximiliane-Alexandra von Hohenstein', avatarUrl: PHOTO },
  cover: { totalTasksCompleted: 123_456, totalFocusTimeSeconds: 3600 * 1234 },
  focus: {
    totalFocusTimeSeconds: 3600 * 1234,
    mostFocusedDay: { date: '2028-03-07', totalSeconds: 5400 },
    monthlyHeatmap: Object.fromEntries(daysOf(2028).map(({ key }, day) => [key, MINUTES[day % 6] ?? 0])),
    improvement: { trend: 'up', percentage: 12.5 },
    productivityBoost: { trend: 'down', percentage: 8 },
  },
  execution: { totalDecompositions: 146 },
  conversation: {
    totalMessages: 12_310,
    topKeywords:
      'thesis running Lisbon Steuererklärung taxes piano interview sourdough dentist garden birthday cat'
        .split(' ')
        .map((word, index) => ({ word, count: 30 - index })),
  },
  lifeManagement: {
    fridgeItemsSaved: 1087,
    subscriptionsManaged: 14,
    habitsTracked: 1036,
    savedFromADHDTax: { amount: 31_200, currency: 'HKD', pausedSubscriptions: 3 },
  },
  summary: { titleKey: 'conversation_pioneer', referralLink: 'https://corvanta.example/?invite=4f0c81d2' },
};

function daysOf(year: number) {
  const first = Date.UTC(year, 0, 1);
  const offset = new Date(first).getUTCDay();
  return Array.from({ length: (Date.UTC(year + 1, 0, 1) - first) / 86_400_000 }, (_, day) => ({
    key: new Date(first + day * 86_400_000).toISOString().slice(0, 10),
    week: Math.floor((offset + day) / 7),
    weekday: (offset + day) % 7,
  }));
}

async function openYear(
  data: unknown,
  preferredLanguage = 'en',
  options?: BrowserContextOptions,
): Promise<Page> {
  const account = await app.server.seed('empty', `year-${preferredLanguage}@corvanta.example`);
  await app.server.ask('PUT', '/api/auth/profile', { preferredLanguage }, account);
  const { page } = await app.visit({ scene: 'empty', email: account.email, options });
  await page.route('**/api/year-review/*', (route) => route.fulfill({ json: { success: true, data } }));
  await page.goto(new URL('/year-review', app.server.url).href);
  return page;
}

const toCard = (page: Page, card: number) =>
  page.evaluate((to) => {
    const list = [...document.querySelectorAll('div')].find(
      (one) => getComputedStyle(one).overflowY === 'auto' && one.scrollHeight > 5 * one.clientHeight,
    );
    if (list) list.scrollTop = to * list.clientHeight;
  }, card);

test('on small phones and in wide windows nothing of a card is cut off or covered', async () => {
  for (const [width, height, language] of [
    [320, 568, 'de'],
    [360, 640, 'ja'],
    [1280, 720, 'en'],
  ] as const) {
    const page = await openYear(LONG_YEAR, language, { viewport: { width, height } });
    await page.getByText('Corvanta | 2028').first().waitFor();
    for (let card = 0; card < 6; card++) {
      await toCard(page, card);
      // Its elements have come, and it has been drawn smaller where it must.
      await page.waitForTimeout(600);
      const clashes = await page.evaluate(clashesInView);
      assert.deepEqual(clashes, [], `card ${card} at ${width} × ${height}, ${language}`);
    }
    await toCard(page, 2);
    await page.waitForTimeout(600);
    await page.setViewportSize({ width: height, height: width });
    await page.waitForTimeout(600);
    const { y = -1 } = (await page.getByText('146', { exact: true }).last().boundingBox()) ?? {};
    assert.ok(y > 0 && y < width, `turned, the window shows what lies ${y} from the card that was read`);
    await page.context().close();
  }
});

/** Runs in the page: texts and buttons that leave the window or lie over one another. */
function clashesInView(): string[] {
  const boxes = [...document.querySelectorAll('*')]
    .filter((one) => one.childElementCount === 0 && one.textContent && !one.closest('[aria-hidden="true"]'))
    .filter((one) => one.checkVisibility({ opacityProperty: true }))
    // The year's digits are a watermark.
    .filter((one) => one.textContent?.trim().length !== 1 || one.closest('[role=button]'))
    .map((one) => {
      const letters = document.createRange();
      letters.selectNodeContents(one);
      const box = (one.closest('[role=button]') ?? letters).getBoundingClientRect();
      return { name: one.textContent ?? '', button: one.closest('[role=button]'), box };
    })
    .filter(({ box }) => box.width > 0 && box.bottom > 2 && box.top < innerHeight - 2);
  return boxes.flatMap(({ name, box, button }, index) => {
    const isOutside =
      box.left < -1 || box.right > innerWidth + 1 || box.top < -1 || box.bottom > innerHeight + 1;
    const covered = boxes.slice(index + 1).filter((other) => {
      const across = Math.min(box.right, other.box.right) - Math.max(box.left, other.box.left);
      const down = Math.min(box.bottom, other.box.bottom) - Math.max(box.top, other.box.top);
      // Strewn words are tilted, so that their corners may meet.
      return (!button || button !== other.button) && across > 4 && down > 6;
    });
    return [
      ...(isOutside ? [`${name} is outside`] : []),
      ...covered.map((other) => `${name} on ${other.name}`),
    ];
  });
}

test('a broken year can be asked for anew, a failed picture says so, and a pull past the end leaves', async () => {
  const page = await openYear({ ...LONG_YEAR, conversation: null });
  await page.getByText('Unable to load your year review data').waitFor();
  await page.unroute('**/api/year-review/*');
  await page.getByRole('button', { name: 'Retry' }).click();
  await toCard(page, 5);
  await page.evaluate(() => {
    navigator.canShare = () => true;
    navigator.share = async () => Promise.reject(new Error('No room'));
  });
  await page.getByText('Share with Friends').click();
  await page.getByText('Unable to generate share image').waitFor();

  const pull = async (way: number) => {
    const session = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
      session.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 60, y }] });
    await touch('touchStart', 700);
    for (let moved = 10; moved <= way; moved += 10) await touch('touchMove', 700 - moved);
    await touch('touchEnd');
  };
  await pull(100);
  // Longer than the music takes to fade.
  await page.waitForTimeout(1500);
  assert.equal(new URL(page.url()).pathname, '/year-review');
  await pull(500);
  await page.waitForURL((url) => url.pathname !== '/year-review');
});

test('the shared picture holds all cards whole, each day in its colour, the photo, and a code that readers find', async () => {
  const page = await openYear(LONG_YEAR, 'en', { deviceScaleFactor: 2 });
  const body = await sharp({ create: { width: 90, height: 90, channels: 3, background: '#0000ff' } })
    .png()
    .toBuffer();
  await page.route(PHOTO, (route) =>
    route.fulfill({ body, contentType: 'image/png', headers: { 'access-control-allow-origin': '*' } }),
  );
  await page.evaluate(() => {
    navigator.canShare = () => true;
    navigator.share = async ({ title, files = [] }: ShareData) => {
      const read = new FileReader();
      read.onload = () => Object.assign(window, { shared: { title, url: read.result } });
      read.readAsDataURL(files[0] as File);
    };
  });
  await page.getByText('Corvanta | 2028').first().waitFor();
  await toCard(page, 5);
  const share = page.getByText('Share with Friends');
  await share.waitFor();
  // All that it takes is there already.
  await page.context().setOffline(true);
  await share.click();
  const sharing = await page.waitForFunction(() => (window as unknown as { shared: Shared }).shared);
  const { title, url } = await sharing.jsonValue();
  assert.equal(title, 'My 2028 Year in Review');

  const file = Buffer.from(url.split(',')[1] ?? '', 'base64');
  const { data, info } = await sharp(file).raw().toBuffer({ resolveWithObject: true });
  const plan = await page.evaluate(planOfPicture);
  const size = info.width / plan.width;
  const colorAt = (x: number, y: number) => {
    const at = (Math.round(y * size) * info.width + Math.round(x * size)) * info.channels;
    return data.subarray(at, at + 3).toString('hex');
  };

  const partsOf = (kind: string) => plan.parts.filter((part) => part.kind === kind);

  const [map] = partsOf('map');
  assert.ok(map);
  const wrong = daysOf(2028).filter(({ week, weekday }, day) => {
    const found = colorAt(
      map.x + ((week + 0.5) * map.width) / 54,
      map.y + ((weekday + 0.5) * map.height) / 7,
    );
    return found !== COLORS[day % 6];
  });
  assert.deepEqual(wrong, []);

  const cells = partsOf('cell');
  assert.equal(cells.length, 6);
  const texts = partsOf('text');
  assert.ok(texts.length > 60, `${texts.length} texts`);
  for (const { text, cell, x, y, width, height } of texts) {
    const around = cells[cell] as (typeof cells)[0];
    const isInside =
      x >= around.x - 1 &&
      y >= around.y - 1 &&
      x + width <= around.x + around.width + 1 &&
      y + height <= around.y + around.height + 1;
    assert.ok(isInside, `"${text}" is cut off`);
    const [left = 0, top = 0, across = 0, down = 0] = [x, y, width, height].map((one) =>
      Math.round(one * size),
    );
    const letters = sharp(file).extract({ left, top, width: across, height: down });
    assert.ok((await letters.stats()).entropy > 0.1, `"${text}" is missing`);
  }
  const photos = partsOf('photo').map(({ x, y, width, height }) => colorAt(x + width / 2, y + height / 2));
  assert.deepEqual(photos, ['0000ff', '0000ff']);

  const wasm = readFileSync(createRequire(import.meta.url).resolve('zxing-wasm/reader/zxing_reader.wasm'));
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(wasm).buffer } });
  const codes = await readBarcodes(new Uint8Array(file), { formats: ['QRCode'] });
  assert.deepEqual([...new Set(codes.map(({ text }) => text))], [LONG_YEAR.summary.referralLink]);
  assert.ok(codes.some(({ position }) => position.bottomRight.x - position.topLeft.x > 130));
});

interface Shared {
  title: string;
  url: string;
}

/** Runs in the page: where in the unseen picture its parts lie. */
function planOfPicture() {
  const hidden = [...document.querySelectorAll('[aria-hidden="true"]')];
  const picture = hidden.find((one) => one.textContent?.includes('CV-2028'))?.firstElementChild as Element;
  const origin = picture.getBoundingClientRect();
  const cells = [...picture.children].slice(0, 2).flatMap((row) => [...row.children]);
  const map = [...picture.querySelectorAll('svg')].find((one) => one.querySelectorAll('path').length === 6);
  const parts = [
    { kind: 'map', cell: 1, view: map?.parentElement as Element },
    ...[...picture.querySelectorAll('img')]
      .filter(({ src }) => src.includes('robin'))
      .map((view) => ({ kind: 'photo', cell: 5, view })),
    ...cells.flatMap((view, cell) => [
      { kind: 'cell', cell, view },
      ...[...view.querySelectorAll('*')]
        .filter((one) => one.childElementCount === 0 && one.textContent)
        .map((one) => ({ kind: 'text', cell, view: one })),
    ]),
  ].map(({ view, ...part }) => {
    const letters = document.createRange();
    letters.selectNodeContents(view);
    const box = (part.kind === 'text' ? letters : view).getBoundingClientRect();
    const { width, height } = box;
    return { ...part, text: view.textContent, x: box.x - origin.x, y: box.y - origin.y, width, height };
  });
  return { width: origin.width, parts };
}
