import { addDaysToKey, mondayOf } from '../../../src/domain/calendar/dateKeys';
import type { MemoryCategory } from '../../../src/domain/companion/knowledge';
import { clock } from '../../../src/platform/clock';
import type { Area, SceneUser, Service } from '../../core/area';
import { DAY_MS, toWall } from '../../core/wallClock';
import { memoryStore } from './memories';
import { notebookStore } from './notebooks';
import { companionWorks } from './works';

/** Somebody whom the assistant has known for half a year, and a companion with a look of its own. */
export const companionScenes: Area['scenes'] = {
  everyday(user, service) {
    dress(user, service);
    remember(user, service, 65);
    writeDown(user, service, 25);
  },
  heavy(user, service) {
    remember(user, service, 1000);
    writeDown(user, service, 45);
  },
};

function dress({ id }: SceneUser, service: Service): void {
  const works = companionWorks(service);
  const picture = (name: string) => `${service.url}/pictures/companion/${name}.png`;
  service.db
    .prepare('UPDATE profiles SET companion_avatar_url = ? WHERE user_id = ?')
    .run(picture('look'), id);
  works.addFinished(id, 'look');
  works.addFinished(
    id,
    'stickers',
    (['celebrate', 'hug', 'focused', 'thumbsup', 'sleeping'] as const).map((emotion) => ({
      emotion,
      url: picture(emotion),
    })),
  );
}

/** Most are preferences, so that one list is long. */
function remember({ id }: SceneUser, { db }: Service, count: number): void {
  const memories = memoryStore(db);
  const now = clock.now();
  for (const [place, [category, content, ...tags]] of OTHERS.entries())
    memories.add(id, { category, content, tags, at: now - (place * 9 + 2) * DAY_MS });
  for (let place = 0; place < count; place++) {
    const [like, thing] = [LIKES[place % LIKES.length], THINGS[(place * 7 + (place >> 3)) % THINGS.length]];
    memories.add(id, {
      category: 'PREFERENCE',
      content: `${like} ${thing}.`,
      tags:
        place % 3 === 0
          ? ['taste', 'everyday life', 'home', 'weekend', 'mood'].slice(0, 1 + (place % 5))
          : [],
      at: now - place * 2 * DAY_MS - 3_600_000,
    });
  }
}

function writeDown({ id, timezone }: SceneUser, service: Service, weeks: number): void {
  const notebooks = notebookStore(service);
  notebooks.saveProfile(id, {
    whoAmI: 'I’m a designer who starts ten things at once. Music helps me to stay with one.',
    lifestyle: 'I get up at 7, work from home until 4, and run on Tuesdays and Saturdays.',
    longTermGoals: '',
  });
  const today = new Date(toWall(clock.now(), timezone)).toISOString().slice(0, 10);
  // The last one taken is what it knows now.
  for (let ago = weeks; ago > 0; ago--) {
    const weekStart = addDaysToKey(mondayOf(today), -7 * ago);
    const from = Date.parse(weekStart);
    notebooks.takeSnapshot(id, weekStart, { from, to: from + 7 * DAY_MS });
  }
}

const OTHERS: [MemoryCategory, string, ...string[]][] = [
  ['CORE_IDENTITY', 'I was diagnosed with ADHD at 31.', 'health'],
  ['GOAL', 'I want to finish my portfolio before the summer.', 'work', 'portfolio'],
  ['MOMENTS', 'Last year I ran my first half marathon.', 'sports', 'running', 'proud'],
  ['FAMILY', 'My sister Mia lives in Lisbon and calls on Sundays.', 'Mia', 'Lisbon'],
  ['FRIENDS', 'My friend Jonas reminds me of deadlines.', 'Jonas'],
];
const LIKES = [
  'I like',
  'I love',
  'I don’t like',
  'I prefer',
  'On busy days I like',
  'In the evening I enjoy',
];
const THINGS = [
  'coffee with oat milk',
  'rainy mornings',
  'long phone calls',
  'short lists',
  'cooking with friends',
  'loud restaurants',
  'working at the kitchen table',
  'music without words',
  'a walk before the first meeting',
  'early trains',
  'spicy noodles',
];
