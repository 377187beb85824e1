import assert from 'node:assert/strict';
import { isDeepStrictEqual } from 'node:util';
import type { Page } from 'playwright-core';
import looks from '../server/areas/chat/scenes/looks.json';
import { spokenText } from '../src/domain/chat/previewText';
import { openApp } from './support/openApp';
import { test } from './support/sideBySide';

const app = openApp({ chatPace: 0 });

/** Each kind of reply that the assistant has, with the cards that it shows. */
const CARDS: Record<Scene, string> = {
  task: 'task',
  recurring: 'recurring',
  breakdown: 'decomposition',
  'batch tasks': 'batchTasks',
  'batch edit': 'batchTasks',
  subscription: 'subscription',
  fridge: 'fridge',
  'fridge query': 'fridge',
  'batch fridge': 'batchFridge',
  'batch consume': 'batchConsume',
  habit: 'habit',
  cabinet: 'cabinet',
  'batch cabinet': 'batchCabinet',
  plan: 'plan',
  page: 'page',
  weather: 'weather weather',
  'daily report': 'dailyReport',
  'weekly report': 'weeklyReport',
  snapshot: 'snapshot',
  routine: 'routine',
  focus: 'focus',
  'focus target': 'focusTarget',
  process: '',
  'quick replies': '',
  bubbles: '',
  'bubbles at once': '',
  quote: '',
  markdown: '',
  'bot waiting': '',
  'bot working': '',
  'bot done': '',
};
type Scene = keyof typeof looks;

// In two chats side by side, as each turn has its pauses.
for (const part of [0, 1]) {
  const scenes = (Object.keys(CARDS) as Scene[]).filter((_, place) => place % 2 === part);
  test(`as they come, after a restart and on another device, exactly these have cards: ${scenes}`, async () => {
    const expected = Object.fromEntries(scenes.filter((scene) => CARDS[scene]).map(withCards));
    const { page, email } = await app.visit({ scene: 'empty', path: '/chat' });
    await page.getByText("Hello! I'm your AI assistant.").waitFor();
    for (const scene of scenes) {
      await page.getByTestId('chat-input').fill(`scene:${scene}`);
      await page.locator('[data-testid="chat-send-button"]:enabled').click();
      await page.waitForFunction(isAnswered, requestOf(scene));
    }
    assert.deepEqual(await readCards(page, scenes, expected), expected);
    await page.reload();
    assert.deepEqual(await readCards(page, scenes, expected), expected);

    const small = { viewport: { width: 320, height: 640 }, colorScheme: 'dark' } as const;
    const { page: other } = await app.visit({ scene: 'empty', email, path: '/chat', options: small });
    assert.deepEqual(await readCards(other, scenes, expected), expected);
  });
}

const requestOf = (scene: Scene) => `You: scene:${scene}`;

/** What is said with the cards, and the cards. */
const withCards = (scene: Scene) => [`AI: ${spokenText(looks[scene].text)}`, CARDS[scene]];

/** The request is on the page, and a reply stands at its foot. */
function isAnswered(request: string): boolean {
  const texts = [...document.querySelectorAll('[role="group"][aria-label*=": "]')]
    .sort((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)
    .map(({ ariaLabel }) => ariaLabel);
  return texts.includes(request) && !!texts.at(-1)?.startsWith('AI: ');
}

/** Reads the chat from its foot to its beginning; answers what is said with cards, and the cards. */
async function readCards(page: Page, scenes: Scene[], expected: object): Promise<Record<string, string>> {
  const read: Record<string, string> = {};
  await page.getByText('scene:').first().waitFor();
  await page.mouse.move(150, 300);
  // A card comes a moment after its text, so what lacks some is read again, down and up.
  for (let again = 0; again < 40; ) {
    Object.assign(read, await page.evaluate(cardsOnPage));
    if (scenes.every((scene) => requestOf(scene) in read)) {
      if (isDeepStrictEqual(withoutBare(read), expected)) break;
      again++;
    }
    await page.mouse.wheel(0, again > 0 && again < 20 ? 400 : -400);
    await page.waitForTimeout(50);
  }
  return withoutBare(read);
}

const withoutBare = (read: Record<string, string>) =>
  Object.fromEntries(Object.entries(read).filter(([, cards]) => cards));

/** Runs in the page. A card without content counts as "nothing". */
function cardsOnPage(): Record<string, string> {
  return Object.fromEntries(
    [...document.querySelectorAll('[role="group"][aria-label*=": "]')].map((text) => [
      text.ariaLabel ?? '',
      [...(text.parentElement?.querySelectorAll<HTMLElement>('[data-testid^="card-"]') ?? [])]
        .map((card) => (card.textContent?.trim() ? card.dataset.testid?.slice('card-'.length) : 'nothing'))
        .join(' '),
    ]),
  );
}
