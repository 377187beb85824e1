import { AxiosError } from 'axios';
import type { NextActionCard } from '@/domain/home/actionCard';
import type { Task } from '@/domain/tasks/task';
import { clock, pause } from '@/platform/clock';
import { flushPersisted } from '@/platform/persistStorage';
import { wipeLocalData } from '@/services/auth/wipeLocalData';
import { apiClient } from '@/services/http/apiClient';
import { useActionCardFocusStore } from '@/store/home/actionCards';
import { useSettingsStore } from '@/store/shell/settingsStore';
import { useTaskListStore } from '@/store/tasks/taskList';
import { requestQueue } from '@/sync/requestQueue';
import { forgetTask } from '@/sync/tasks/heldTasks';
import { bringCard, generateNextCard, keepNextCardReady } from './nextCard';
import { skipCard } from './skipWrite';

jest.mock('@/services/http/apiClient', () => ({ apiClient: { post: jest.fn() } }));
const post = jest.mocked(apiClient.post);

const TODAY = '2026-03-10';
const deck = () => useActionCardFocusStore.getState();
const cardOf = (cardId: string, date = TODAY) =>
  ({
    ...{ card: { cardId, sourceType: 'TASK', sourceId: 7 }, date, deckId: date },
    energy: null,
  }) as NextActionCard;
let end = () => {};

beforeEach(() => {
  jest.spyOn(clock, 'now').mockReturnValue(new Date(`${TODAY}T12:00`).getTime());
  useActionCardFocusStore.setState(useActionCardFocusStore.getInitialState(), true);
  post.mockReset().mockResolvedValue({ data: { success: true, data: cardOf('new') } } as never);
});
afterEach(() => end());
afterAll(flushPersisted);

const settle = () => new Promise((resolve) => setImmediate(resolve));

test('two requests at once are one, and name what is done already', async () => {
  for (let id = 1; id <= 51; id++) deck().markCardDone(String(id));
  await Promise.all([generateNextCard(), generateNextCard()]);
  expect(post).toHaveBeenCalledTimes(1);
  const excluded = Object.values(post.mock.lastCall?.[1] as Record<string, string[]>)[0];
  expect([excluded?.length, excluded?.[0], deck().nextCard?.card.cardId]).toEqual([50, '2', 'new']);
});

test.each([
  ['yesterday’s card goes', cardOf('old', '2026-03-09'), [], 'new'],
  ['today’s card stays', cardOf('old'), ['1'], 'old'],
  ['without one a card comes', null, ['1'], 'new'],
])('%s', async (_, held, done, shown) => {
  useActionCardFocusStore.setState({ nextCard: held, doneCardIds: ['1'] });
  end = keepNextCardReady();
  await settle();
  expect([deck().nextCard?.card.cardId, deck().doneCardIds]).toEqual([shown, done]);
});

test('with another language a new card comes, once the service knows of it', () => {
  useActionCardFocusStore.setState({ nextCard: cardOf('old') });
  end = keepNextCardReady();
  const { settings } = useSettingsStore.getState();
  useSettingsStore.setState({
    settings: { ...settings, preferredLanguage: 'fr' },
    dirtySyncedKeys: { preferredLanguage: true },
  });
  expect(deck().nextCard?.card.cardId).toBe('old');
  useSettingsStore.setState({ dirtySyncedKeys: {} });
  expect([deck().nextCard, deck().deckLoading]).toEqual([null, true]);
});

test('a renamed task has its new title on the card, and a meal is not offered for ever', async () => {
  useTaskListStore.setState({ incompleteTasks: [{ id: 7, title: 'Call Ann' } as Task] });
  end = keepNextCardReady();
  useActionCardFocusStore.setState({ nextCard: cardOf('old') });
  expect(deck().nextCard?.card.title).toBe('Call Ann');
  end();
  const meal = cardOf('meal');
  Object.assign(meal, { receivedAt: clock.now() - 4 * 3_600_000 });
  Object.assign(meal.card, { sourceType: null, sourceId: null });
  useActionCardFocusStore.setState({ nextCard: meal });
  end = keepNextCardReady();
  await settle();
  expect(deck().nextCard?.card.cardId).toBe('new');
});

test('a card whose task is finished elsewhere makes room for the next', async () => {
  useTaskListStore.setState({ incompleteTasks: [{ id: 7 } as Task] });
  end = keepNextCardReady();
  useActionCardFocusStore.setState({ nextCard: cardOf('old') });
  await settle();
  expect(deck().nextCard?.card.cardId).toBe('old');
  useTaskListStore.setState({ incompleteTasks: [] });
  await settle();
  expect(deck().nextCard?.card.cardId).toBe('new');
});

test('a card that was kept from the last run goes when its task turns out to be finished', async () => {
  useTaskListStore.setState({ incompleteTasks: [{ id: 7 } as Task] });
  useActionCardFocusStore.setState({ nextCard: cardOf('old') });
  end = keepNextCardReady();
  await settle();
  useTaskListStore.setState({ incompleteTasks: [] });
  await settle();
  expect(deck().nextCard?.card.cardId).toBe('new');
});

test('a card whose task is deleted while it is on its way is not shown', async () => {
  const late = cardOf('late');
  Object.assign(late.card, { sourceId: 8 });
  post.mockImplementationOnce(async () => {
    forgetTask({ id: 8 });
    return { data: { success: true, data: late } } as never;
  });
  await generateNextCard();
  expect(deck().nextCard?.card.cardId).toBe('new');
});

test('a card that comes when its user has left is not shown to the next one', async () => {
  const coming = generateNextCard();
  await wipeLocalData();
  await coming;
  expect(deck().nextCard).toBeNull();
});

test('a card that the service no longer knows can still be put off', async () => {
  const gone = { status: 400, data: {} };
  post.mockRejectedValueOnce(new AxiosError('', '', undefined, null, gone as never));
  await skipCard({ cardId: 'old', date: TODAY });
  expect(requestQueue.length).toBe(0);
});

test('the next card is asked for when the service knows what is ticked', async () => {
  const taskId = 7;
  const change = { taskId, status: 'COMPLETED', opId: 'o', clientUpdatedAt: '' } as const;
  const id = await requestQueue.enqueue('task_update_status', change, { isBeingSent: true });
  const card = generateNextCard();
  await pause(20);
  expect(post).not.toHaveBeenCalled();
  await requestQueue.remove(id);
  await card;
  expect(deck().nextCard?.card.cardId).toBe('new');
});

test('after the last card of a day the next one comes with the new day', async () => {
  const refusal = { status: 403, data: { code: 'WHATS_NEXT_VISIBLE_CARD_LIMIT_REACHED' } };
  post.mockRejectedValueOnce(new AxiosError('', '', undefined, null, refusal as never));
  await generateNextCard();
  bringCard();
  expect(post).toHaveBeenCalledTimes(1);
  jest.mocked(clock.now).mockReturnValue(new Date('2026-03-11T00:01').getTime());
  bringCard();
  await settle();
  expect(deck().nextCard?.card.cardId).toBe('new');
});
