import type { PageItem } from '../../../src/domain/goals/page';
import { clock } from '../../../src/platform/clock';
import type { Area } from '../../core/area';
import { DAY_MS } from '../../core/wallClock';
import { taskActions } from '../tasks/taskActions';
import { type NewPage, pageActions } from './pageActions';
import { planActions } from './planActions';

export const planScenes: Area['scenes'] = {
  everyday({ id: userId }, service) {
    const { db } = service;
    const { store } = taskActions(service);
    const cake = db
      .prepare<[string, string], number>('SELECT id FROM tasks WHERE user_id = ? AND title = ?')
      .pluck()
      .get(userId, 'Order Grandma’s cake') as number;
    planActions(service).create(userId, {
      title: 'A cake for eighty candles',
      content: CAKE,
      taskIds: store.subtasksOf(cake).map(({ id }) => id),
    });
    const pages = pageActions(service);
    for (const [weeksAgo, page] of scenePages().entries())
      pages.create(userId, page, clock.now() - weeksAgo * 7 * DAY_MS);
  },

  heavy({ id: userId }, service) {
    const pages = pageActions(service);
    for (let i = 0; i < 200; i++) {
      const page = scenePages()[i % 4] as NewPage;
      pages.create(userId, { ...page, title: `${page.title} (${i + 1})` }, clock.now() - i * DAY_MS);
    }
  },
};

const items = (...titles: string[]): PageItem[] =>
  titles.map((title, at) => ({
    id: `i${at}`,
    title: title.replace('✓ ', ''),
    isDone: title.startsWith('✓'),
  }));

const CAKE = `Everybody gets a piece, and nobody stands in the kitchen on the day itself.

1. Ask who can't have nuts
2. Choose between lemon and chocolate
3. Order it a week ahead

> Grandma says she wants **no fuss**. She says that every year.`;

const scenePages = (): NewPage[] => [
  {
    title: 'Balcony garden',
    purpose: 'IDEA',
    tracked: true,
    nextReviewAt: new Date(clock.now() + 3 * DAY_MS).toISOString(),
    content: 'Morning sun until eleven, wind from the left.\n\n**Herbs first**, they forgive the most.',
    tasks: items('✓ Basil', 'Mint, in a pot of its own', 'Something that climbs'),
  },
  {
    title: 'What calms me on bad days',
    purpose: 'NOTE',
    content: '- A walk around the block, without the phone\n- Tea, and the window open\n- Calling Sam',
  },
  {
    title: 'Eight weeks to the first length',
    purpose: 'PLAN',
    status: 'DRAFT',
    tracked: true,
    content: 'Twice a week is enough. The first two weeks are only for getting used to the water.',
    tasks: items('Find goggles that fit', 'Book the Tuesday course'),
  },
  {
    title: 'The move, all that we decided',
    purpose: 'PROJECT_DOC',
    status: 'ARCHIVED',
    content: 'Keys on the 30th, the piano goes to Ann.',
    tasks: items('✓ Tell the electricity company', '✓ Give back the keys'),
  },
];
