/*
 * Drives the chat in a browser and checks what the user sees, what the device keeps and what the
 * service holds. Two pages visited with the same email act as two devices of one account. Trouble
 * is made by page routes that abort requests, close sockets or hold an answer back behind a
 * promise. Where a test waits for a response, it begins to listen before the step that causes it,
 * since one that came earlier would be missed. Counts of one guard against a message that stands
 * there twice.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { openApp } from './support/openApp';
import { stored, storedTexts } from './support/storedTexts';
import { addTask, arrived } from './support/tasks';

const app = openApp();

async function say(page: Page, text: string): Promise<void> {
  await page.getByTestId('chat-input').fill(text);
  await page.getByTestId('chat-send-button').click();
}

/**
 * A string has to match the whole text of an element, so an answer that merely contains the words
 * is not counted.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true });

test('a message gets its answer, does what it says, and both stand on the other device too', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/chat' });
  const { page: other } = await app.visit({ scene: 'empty', email, path: '/chat' });
  // The second page is ready before anything is sent, so the answer has to reach a chat that is
  // already open.
  await other.getByText("Hello! I'm your AI assistant.").waitFor();
  await say(page, 'add milk tomorrow at 9');
  await page.getByText('“Milk” is on your list').waitFor();
  await arrived(app.server, email, 'Milk PENDING');
  await other.getByText('“Milk” is on your list').waitFor();
  assert.equal(await shown(other, 'add milk tomorrow at 9').count(), 1);

  await page.reload();
  await page.getByText('“Milk” is on your list').waitFor();
  // Exactly one after the reload: a copy kept by the page and one from the service must not stand
  // side by side.
  assert.equal(await shown(page, 'add milk tomorrow at 9').count(), 1);
});

test('a reply that comes in redraws itself and nothing else of the chat, and stays when it is whole', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/chat' });
  await shown(page, 'What’s left in the fridge?').waitFor();
  await page.evaluate(() => {
    // The array is also window.redrawn, which is how the wait further down can read it from
    // another call.
    const shares: number[] = Object.assign(window, { redrawn: [] }).redrawn;
    let before = new Map<Element, unknown>();
    new MutationObserver(() => {
      const texts = [...document.querySelectorAll('[role=group][aria-label]')];
      // React leaves in each element what it was drawn by last.
      const now = new Map(
        texts.map((text) => [
          text,
          Object.entries(text).find(([key]) => key.startsWith('__reactProps$'))?.[1],
        ]),
      );
      // A text counts as redrawn if React gave it another props object since the last look; one
      // seen for the first time does not count. One redrawn of ten gives 0.1, and the test waits
      // for a share above 0 and below 0.5.
      const redrawn = texts.filter((text) => before.has(text) && before.get(text) !== now.get(text));
      shares.push(redrawn.length / texts.length);
      before = now;
    }).observe(document.body, { subtree: true, attributeFilter: ['aria-label'] });
  });
  const text = "I've put our ideas on a page.";
  await say(page, 'scene:page');
  // Takes hold of this one element by the start of its label, so the reply need not be whole yet.
  // That it is still connected at the end shows that it was kept and not replaced.
  const reply = await page.getByRole('group', { name: "AI: I've" }).elementHandle();
  // With its last words the question changes too, which can be edited then.
  await page.waitForFunction(() =>
    (window as unknown as { redrawn: number[] }).redrawn.some((share) => share > 0 && share < 0.5),
  );
  await stored(page, text);
  assert.equal(await reply?.getAttribute('aria-label'), `AI: ${text}`);
  assert.equal(await reply?.evaluate((element) => element.isConnected), true);
});

test('what is done with a message by its menu counts on the other device, too', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/chat' });
  const { page: other } = await app.visit({ scene: 'empty', email, path: '/chat' });
  const choose = async (on: Page, text: string, entry: string) => {
    await on.getByText(text).click({ button: 'right' });
    await on.getByRole('menuitem', { name: entry, exact: true }).click();
  };
  const button = (on: Page, name: string) =>
    on.getByRole('dialog').getByRole('button', { name, exact: true });
  for (const one of [page, other]) await one.getByText("Hello! I'm your AI assistant.").waitFor();
  await say(page, 'scene:quick replies');
  for (const one of [page, other]) await one.getByText('Yes, start now').waitFor();
  await choose(page, 'Shall we start now?', 'Favorite');
  await choose(page, 'Shall we start now?', 'Rate');
  await button(page, 'Not great').click();
  await button(page, 'Submit').click();

  // The other page has to know both by now: its menu entry reads Favorited, and the rating dialog
  // has a button marked as current.
  await other.getByText('Shall we start now?').click({ button: 'right' });
  await other.getByRole('menuitem', { name: 'Favorited' }).waitFor();
  await other.getByRole('menuitem', { name: 'Rate', exact: true }).click();
  await other.waitForFunction(() => document.querySelector('[aria-current=true][role=button]'));
  await button(other, 'Close').click({ position: { x: 9, y: 9 } });
  await choose(other, 'Shall we start now?', 'Delete');
  await button(other, 'Delete').click();
  await page.getByText('Shall we start now?').waitFor({ state: 'detached' });
});

test('without the live connection a message is answered by plain requests', async () => {
  const { page } = await app.visit({ scene: 'empty' });
  // Has to be set before the chat is opened, since sockets that exist already are not routed.
  // Plain requests below /ws/ are cut as well, so the connection cannot fall back on them.
  await page.routeWebSocket(/\/ws\//, (socket) => socket.close());
  await page.route('**/ws/**', (route) => route.abort());
  await page.goto(new URL('/chat', app.server.url).href);
  await page.getByText("Hello! I'm your AI assistant.").waitFor();
  await say(page, 'add milk tomorrow at 9');
  await page.getByText('“Milk” is on your list').waitFor();
  assert.equal(await shown(page, 'add milk tomorrow at 9').count(), 1);
});

test('what could not be sent stays, also after a restart, until a retry brings its answer', async () => {
  const { page, email } = await app.visit({ scene: 'empty', path: '/chat' });
  // A page that is left before that doesn't know later where the message belongs.
  const chats = await app.served<{ mainConversationId: string }>(email, 'conversations?source=chat', Boolean);
  await stored(page, chats.mainConversationId);
  await page.route('**/api/**', (route) => route.abort());
  await page.routeWebSocket(/\/ws\//, (socket) => socket.close());
  await page.route('**/ws/**', (route) => route.abort());
  await page.reload();
  await say(page, 'add milk tomorrow at 9');
  await page.getByRole('button', { name: 'Retry' }).waitFor();
  // Without this wait the reload could come before the message is written to the device.
  await stored(page, 'add milk tomorrow at 9');
  await page.reload();
  await page.getByRole('button', { name: 'Retry' }).waitFor();

  // Only the API comes back. The sockets stay closed, so the answer has to arrive by plain
  // requests.
  await page.unroute('**/api/**');
  await page.getByRole('button', { name: 'Retry' }).click();
  await page.getByText('“Milk” is on your list').waitFor();
  await arrived(app.server, email, 'Milk PENDING');
  assert.equal(await shown(page, 'add milk tomorrow at 9').count(), 1);
  assert.equal(await page.getByRole('button', { name: 'Retry' }).count(), 0);
});

test('a message that was deleted elsewhere is gone, also from a conversation that was not open', async () => {
  const { page, email } = await app.visit({ scene: 'everyday', path: '/chat' });
  await shown(page, 'What’s left in the fridge?').waitFor();
  const account = await app.server.seed('empty', email);
  const ask = (method: string, path: string) =>
    app.server.ask(method, `/api/ai/chat/${path}`, undefined, account);
  const { body } = await ask('GET', 'history?page=1&pageSize=3');
  const [newest, second, third] = body.data.history;
  await ask('DELETE', `messages/${newest.id}`);
  await shown(page, newest.parts[0].text).waitFor({ state: 'detached' });

  // The chat is to be shown without the API later, so this message has to be on the device before
  // the page is left.
  await stored(page, third.parts[0].text);
  const connection = page.waitForEvent('websocket');
  await page.goto(new URL('/tasks', app.server.url).href);
  // The service has taken it in.
  await (await connection).waitForEvent('framereceived', ({ payload }) => String(payload).startsWith('40'));
  // Listens before the deletion is made, and picks the answer that names the deleted message.
  const pulled = page.waitForResponse(
    async (response) =>
      response.url().includes('sync/changes') && (await response.text()).includes(second.id),
  );
  await ask('DELETE', `messages/${second.id}`);
  await pulled;
  // With the API cut, the conversation cannot be fetched again and has to come from what the
  // device holds.
  await page.route('**/api/**', (route) => route.abort());
  await page.getByText('AI Chat').click();
  // A message that stays has to show first; in a chat that is still empty the deleted one would be
  // absent anyway.
  await shown(page, third.parts[0].text).waitFor();
  await shown(page, second.parts[0].text).waitFor({ state: 'detached' });
});

test('on a new device a note that the task list hands over waits for the main conversation, and is sent once', async () => {
  const { page, email } = await app.visit({ scene: 'everyday' });
  // Keeps the page from learning which conversation is the main one, while the rest of the API
  // goes on working.
  await page.route('**/api/conversations*', (route) => route.abort());
  await page.goto(new URL('/tasks', app.server.url).href);
  await addTask(page, 'Water the plants');
  await page.getByRole('checkbox', { name: 'Water the plants' }).click();
  await page.getByRole('textbox', { name: 'Note' }).fill('Even the cactus');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.waitForURL((url) => url.pathname === '/chat' && !url.search);
  // Leaves time in which the note could go out by itself, before the retry is pressed.
  await page.waitForTimeout(2000);
  await page.unroute('**/api/conversations*');
  await page.getByRole('button', { name: 'Retry' }).click();
  const words = 'My insights and reflections: Even the cactus';
  const reply = page.getByText(/“Water the plants” is (?:done|ticked off)/);
  await reply.waitFor();
  await page.reload();
  await reply.waitFor();
  const told = await app.served<{ history: { parts: { text: string }[] }[] }>(
    email,
    'ai/chat/history?page=1&pageSize=20',
    ({ history }) => history.length > 0,
  );
  // The history is asked as well as the page: a note that was sent twice would stand in it twice.
  assert.equal(told.history.filter(({ parts }) => parts[0]?.text.includes(words)).length, 1);
  assert.equal(await page.getByText(words).count(), 1);
});

async function beginChat(page: Page): Promise<void> {
  await page.getByTestId('open-drawer').click();
  await page.getByTestId('new-conversation').click();
}

test('a private chat leaves nothing on the device, though it is left while its reply is coming', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/chat' });
  await beginChat(page);
  await page.getByRole('switch', { name: 'Private chat' }).click();
  await page.getByText("This chat won't appear in your history").waitFor();
  await say(page, 'my secret plan');
  await shown(page, 'my secret plan').waitFor();
  await page.getByTestId('open-drawer').click();
  await page.getByRole('button', { name: 'Main Chat' }).click();
  // Lets time pass after the chat was left, so that a reply written to the device late would be
  // caught.
  await page.waitForTimeout(6000);
  const texts = await storedTexts(page);
  // Proves that storedTexts finds chat texts at all; otherwise an empty list would pass the next
  // check.
  assert.ok(texts.some((text) => text.includes('What’s left in the fridge?')));
  assert.deepEqual(
    texts.filter((text) => text.includes('secret')),
    [],
  );
});

test('a slow start takes nobody away from what they have begun to write', async () => {
  const { page } = await app.visit({ scene: 'everyday' });
  const field = page.getByTestId('chat-input');
  /** Starts the app, which learns of the user's conversations only when the returned function is called. */
  const startSlowly = async () => {
    // Replaced at once by resolve, as a promise runs its function while it is made. The route
    // below holds the request until the returned function calls it.
    let answer = () => {};
    const isReady = new Promise<void>((resolve) => {
      answer = resolve;
    });
    await page.route('**/api/conversations?*', async (route) => {
      await isReady;
      await route.continue();
    });
    await page.goto(new URL('/chat', app.server.url).href);
    return async () => {
      const listed = page.waitForResponse('**/api/conversations?*');
      answer();
      await listed;
      await page.waitForTimeout(1000);
    };
  };
  const goOn = await startSlowly();
  await field.fill('half a thought');
  await goOn();
  await shown(page, 'What’s left in the fridge?').waitFor();
  assert.equal(await field.inputValue(), 'half a thought');

  const goOnAgain = await startSlowly();
  // The new chat begins before the conversations are known; their arrival must neither lead back
  // to the main chat nor clear the field.
  await beginChat(page);
  await field.fill('something else');
  await goOnAgain();
  assert.equal(await field.inputValue(), 'something else');
  assert.equal(await shown(page, 'What’s left in the fridge?').count(), 0);
});

test('writing goes on in a new chat while the service gives it its name', async () => {
  const { page } = await app.visit({ scene: 'empty', path: '/chat' });
  await beginChat(page);
  await say(page, 'hello');
  // Types without a click on the field, so the focus has to be there still after sending. The same
  // holds for the words typed once the chat has its name.
  await page.keyboard.type('and then');
  await page.getByRole('heading', { name: 'hello' }).waitFor();
  await page.getByText('What can you do?').waitFor();
  await page.keyboard.type(' some');
  assert.equal(await page.getByTestId('chat-input').inputValue(), 'and then some');
});

test('who reads old messages keeps their place when older and newer ones come', async () => {
  const { page, email } = await app.visit({ scene: 'heavy', path: '/chat' });
  await page.getByTestId('chat-input').waitFor();
  await page.waitForTimeout(1500);
  let answer = () => {};
  // Holds back the second page of the history, so that the place can be measured before older
  // messages are put in.
  const isRead = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route(/chat\/history\?.*page=2/, async (route) => {
    await isRead;
    await route.continue();
  });
  await page.mouse.move(195, 400);
  // The wheel acts where the mouse stands, hence the move before. Thirty turns of 300 scroll up by
  // 9000 at most.
  for (let turns = 0; turns < 30; turns++) await page.mouse.wheel(0, -300);
  await page.waitForTimeout(1000);
  /** The message in the middle of the screen, and its place. */
  const read = await page.evaluateHandle(() => document.elementFromPoint(195, 400));
  const place = () => read.evaluate((message) => message?.getBoundingClientRect().top ?? 0);
  const text = await read.evaluate((message) => message?.textContent);
  const before = await place();
  const older = page.waitForResponse(/chat\/history\?.*page=2/);
  answer();
  await older;
  await page.waitForTimeout(1000);
  // The text is compared along with the place, as the same element could stay put and yet show
  // another message.
  assert.deepEqual(
    [await read.evaluate((message) => message?.textContent), Math.round(await place())],
    [text, Math.round(before)],
  );

  const { page: other } = await app.visit({ scene: 'empty', email, path: '/chat' });
  await say(other, 'hello');
  await page.getByRole('button', { name: 'Jump to latest, ' }).waitFor();
  assert.equal(Math.round(await place()), Math.round(before));
  await page.getByRole('button', { name: 'Jump to latest, ' }).click();
  await shown(page, 'hello').last().waitFor();
});

test('the newest words stay in sight while a reply comes, until the reader scrolls up', async () => {
  const { page } = await app.visit({ scene: 'everyday', path: '/chat' });
  await shown(page, 'What’s left in the fridge?').waitFor();
  await say(page, 'scene:markdown');
  /** How far the list stands from its top and from its end. */
  const place = () =>
    shown(page, 'scene:markdown').evaluate((message) => {
      // Climbs from the message to the nearest element that scrolls. With a height of 2000, 600 of
      // it in view and 1400 scrolled past, left is 0.
      let list: Element = message;
      while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement as Element;
      return {
        top: Math.round(list.scrollTop),
        left: list.scrollHeight - list.clientHeight - list.scrollTop,
      };
    });
  await page.getByText('Numbers').waitFor();
  const { left } = await place();
  // One point of slack takes up fractions, as scrollTop need not be whole while the two heights
  // are.
  assert.ok(left <= 1, `${left} points of the reply are out of sight`);

  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, -300);
  await page.waitForTimeout(300);
  const held = await place();
  // More of the reply has to come in after the scrolling, or a list that has not moved would prove
  // nothing.
  await page.getByText('第二段中文文字。').waitFor({ state: 'attached' });
  assert.equal((await place()).top, held.top);
});

test('in a phone’s browser all thoughts open also from over the menu for photos', async () => {
  const options = { isMobile: true };
  const { page } = await app.visit({ scene: 'everyday', path: '/quick-thought', options });
  // tap sends touches in place of mouse clicks, so the menus have to answer them as on a phone,
  // the second one included.
  await page.getByRole('button', { name: 'Add photo or mode' }).tap();
  await page.getByRole('button', { name: 'More' }).tap();
  await page.getByRole('menuitem', { name: 'View all thoughts' }).tap();
  await page.waitForURL('**/quick-thought-history');
});
