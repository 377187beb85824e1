/*
 * Checks how replies in Markdown are drawn, once while the text is still growing and once after a
 * reload. The first test runs `watchWriting` inside the page, which compares frames and returns a
 * list of faults that must be empty. The second sends a prepared scene through the chat and
 * measures the result.
 */
import assert from 'node:assert/strict';
import { openApp } from './support/openApp';
import { test } from './support/sideBySide';

const app = openApp();

test('a reply that is being written moves nothing that stands already, and its links open beside the app', async () => {
  const { page } = await app.visit({ scene: 'empty', path: '/design-sheet' });
  await page.getByText("That's all.").waitFor();
  await page.getByRole('button', { name: 'Write it again' }).click();
  // The function is sent to the browser as source text, so it can use nothing from this module,
  // only what the page offers.
  const faults = await page.evaluate(watchWriting);
  assert.deepEqual(faults, []);

  const opened = page.context().waitForEvent('page');
  // The route is set on the context because the link opens a page of its own, which a route on
  // `page` wouldn't cover.
  await page.context().route('https://example.com/**', (route) => route.fulfill({ body: 'The guide' }));
  await page.getByRole('link', { name: 'user guide' }).click();
  assert.equal(await (await opened).evaluate(() => window.opener), null);
});

test('below a reply that is only a picture, the words of the next one stand in one line', async () => {
  const { page } = await app.visit({ scene: 'empty', path: '/chat' });
  const blocks = ['![lake](https://example.com/lake.png)', 'one **two** three'].map((text, id) => ({
    id: `${id}`,
    type: 'text',
    text,
  }));
  const scene = `scene:quote\n${JSON.stringify({ blockLayout: 'stacked', blocks })}`;
  await page.getByTestId('chat-input').fill(scene);
  await page.locator('[data-testid="chat-send-button"]:enabled').click();
  const word = page.getByText('two', { exact: true });
  await word.waitFor();
  // From now on the picture is what is drawn first.
  await page.reload();
  // The parent's height is compared with that of the bold word: if the word is 20 high, a line of
  // 24 passes and three lines of 24 fail.
  const [line, inLine] = [await word.locator('..').boundingBox(), await word.boundingBox()];
  assert.ok(line && inLine && line.height < 2 * inLine.height, 'several lines');
});

/** Compares every frame with the last one, until the reply's last words are there. */
async function watchWriting(): Promise<string[]> {
  const faults = new Set<string>();
  const places = new Map<Element, number>();
  let isOver = false;
  while (!isOver) {
    await new Promise(requestAnimationFrame);
    const captions = [...document.querySelectorAll('div')].filter(
      ({ textContent }) => textContent === 'Of the assistant',
    );
    const bubble = captions.at(-1)?.nextElementSibling;
    if (!bubble) return ['no bubble'];
    const text = bubble.textContent ?? '';
    // Set before the checks below, so the frame with the last words is still examined.
    isOver = text.endsWith("That's all.");
    // Marks such as `**` or `](` belong to the source; in the visible text they mean that an
    // unfinished piece was shown raw.
    if (/\*\*|\]\(|\$\$|```|\|/.test(text)) faults.add(`half a mark: ${text.slice(-30)}`);
    // An element known from an earlier frame but no longer in the bubble was replaced rather than
    // extended.
    for (const element of places.keys()) {
      if (!bubble.contains(element)) faults.add(`made anew: ${element.textContent}`);
    }
    const top = bubble.getBoundingClientRect().top;
    for (const element of bubble.querySelectorAll('*')) {
      const place = Math.round(element.getBoundingClientRect().top - top);
      // An element seen for the first time is compared with its own place and so never counts as
      // moved. Places are taken from the bubble's top, which keeps scrolling out of it, and one
      // pixel is allowed for rounding.
      if (Math.abs((places.get(element) ?? place) - place) > 1) faults.add(`moved: ${element.textContent}`);
      places.set(element, place);
    }
  }
  return [...faults];
}
