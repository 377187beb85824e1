import { clock } from '../../../src/platform/clock';
import type { Area, SceneUser, Service } from '../../core/area';
import { fromWall, toWall } from '../../core/wallClock';
import { conversationStore } from './conversationStore';
import { messageStore, type NewMessage } from './messageStore';

const DAY_MS = 86_400_000;
const MINUTE_MS = 60_000;

type Spoken = [role: NewMessage['role'], text: string, metadata?: object];

export const chatScenes: Area['scenes'] = {
  everyday(user, service) {
    const { tell, open, openOfTask, call } = storyteller(user, service);
    const main = open({ isMain: 1 });
    tell(main, 10, '23:59', LATE_CALL, call(10, '23:59', 3));
    const broken = call(6, '15:00', 5);
    tell(main, 6, '15:00', ERRAND, broken);
    tell(main, 6, '15:02', ERRAND_WRITTEN);
    tell(main, 6, '15:03', ERRAND_DONE, broken);
    for (let daysAgo = 14; daysAgo >= 2; daysAgo--) {
      tell(main, daysAgo, '8:05', MORNINGS[daysAgo % MORNINGS.length] ?? []);
      tell(main, daysAgo, '21:40', EVENINGS[daysAgo % EVENINGS.length] ?? []);
    }
    tell(main, 1, '9:12', YESTERDAY);
    tell(open({ title: 'Ideas for Grandma’s birthday' }), 3, '19:20', BIRTHDAY);
    tell(open({ title: 'A calmer January', chatMode: 'plan' }), 5, '20:10', JANUARY);
    tell(open({}), 8, '12:30', ITALIAN);
    const ofTask = openOfTask();
    if (ofTask) tell(ofTask, 2, '17:45', FIRST_STEP);
  },

  heavy(user, service) {
    const { tell, open } = storyteller(user, service);
    const main = open({ isMain: 1 });
    for (let at = 0; at < 500; at++) {
      const [first = [], second = []] = [MORNINGS[at % MORNINGS.length], EVENINGS[at % EVENINGS.length]];
      tell(main, 500 - at, '8:05', [...first.slice(0, 2), ...second.slice(0, 2)]);
    }
    for (let at = 0; at < 50; at++) tell(open({ title: `Chat ${at + 1}` }), 50 - at, '12:00', BIRTHDAY);
  },
};

function storyteller(user: SceneUser, { db }: Service) {
  const conversations = conversationStore(db);
  const messages = messageStore(db);
  const findTask = db.prepare<[string], { id: number; title: string }>(`
    SELECT id, title FROM tasks WHERE user_id = ? AND id IN (SELECT parent_id FROM tasks) ORDER BY id LIMIT 1`);
  const findHabit = db
    .prepare<[string, string], number>('SELECT id FROM habits WHERE user_id = ? AND title = ?')
    .pluck();
  const findBill = db
    .prepare<[string, string], number>(
      "SELECT id FROM subscriptions WHERE user_id = ? AND fields ->> '$.name' = ?",
    )
    .pluck();
  /** The card of a record opens it. */
  const withRecords = (metadata: Spoken[2]) => {
    if (!metadata) return metadata;
    const { habit, subscription } = metadata as {
      habit?: { title: string };
      subscription?: { name: string };
    };
    return {
      ...metadata,
      ...(habit && { habit: { ...habit, id: findHabit.get(user.id, habit.title) } }),
      ...(subscription && {
        subscription: { ...subscription, id: findBill.get(user.id, subscription.name) },
      }),
    };
  };
  const today = Math.floor(toWall(clock.now(), user.timezone) / DAY_MS) * DAY_MS;
  const timeOf = (daysAgo: number, time: string): number => {
    const [hours = 0, minutes = 0] = time.split(':').map(Number);
    return fromWall(today - daysAgo * DAY_MS + (hours * 60 + minutes) * MINUTE_MS, user.timezone);
  };

  /** Its messages say when it was last used. */
  const open = (fields: Parameters<typeof conversations.add>[1]) =>
    conversations.add(user.id, { updatedAt: 0, ...fields }).id;

  return {
    open,
    /** Belongs to a task that has steps. */
    openOfTask(): string | undefined {
      const task = findTask.get(user.id);
      return task && open({ taskId: task.id, title: task.title });
    },
    /** What the messages of a voice call carry. */
    call(daysAgo: number, time: string, minutes: number): object {
      const start = timeOf(daysAgo, time);
      const times = { voiceCallStartedAt: start, voiceCallEndedAt: start + minutes * MINUTE_MS };
      return { voiceSessionId: `vs-${start}-ab12c`, ...times };
    },
    /** A conversation from a time on, with a message each minute. */
    tell(conversationId: string, daysAgo: number, time: string, spoken: Spoken[], ofAll?: object): void {
      const start = timeOf(daysAgo, time);
      for (const [place, [role, text, metadata]] of spoken.entries()) {
        const at = start + place * MINUTE_MS;
        messages.add({
          userId: user.id,
          conversationId,
          role,
          text,
          metadata: ofAll ? { ...metadata, ...ofAll } : withRecords(metadata),
          at,
        });
        conversations.touch(conversationId, at);
      }
    },
  };
}

const MORNINGS: Spoken[][] = [
  [
    ['user', 'Morning. I slept badly and my head is already full.'],
    ['model', 'Good morning! Then let’s keep today small. What is the one thing that has to happen?'],
    ['user', 'The report for work, I guess.'],
    ['model', 'Then open the document, nothing more. Tell me when it’s open.'],
  ],
  [
    ['user', 'Where do I start today?'],
    ['model', 'With a glass of water. And then with the shortest thing on your list.'],
  ],
  [
    ['user', 'I keep putting off the call to the bank'],
    [
      'model',
      'Calls are the worst. Write down your first sentence, then it’s only reading aloud: “Hello, I have a question about my card.”',
    ],
    ['user', 'ok done, took four minutes'],
    ['model', 'Four minutes, after a week of dreading it! Remember that for the next call.'],
  ],
];

const EVENINGS: Spoken[][] = [
  [
    ['user', 'Long day. I only managed half of the list'],
    ['model', 'Half of a long list is a lot. What are you glad to have behind you?'],
    ['user', 'The tax papers'],
    ['model', 'The tax papers! That counts double. Sleep well.'],
  ],
  [
    ['user', 'I went for a run instead of scrolling'],
    ['model', 'Your future self says thank you. How did it feel?'],
  ],
];

/** Partly as older versions stored it: with the records as they were, not in flat fields. */
const YESTERDAY: Spoken[] = [
  [
    'model',
    'Welcome! I’m here whenever your head gets full.',
    { isWelcomeMessage: true, userNickname: 'Robin' },
  ],
  ['user', 'I bought oat milk, it’s good until Friday'],
  ['function', '{"name":"addFridgeItem"}'],
  [
    'model',
    'Noted, I’ll remind you before it turns.',
    {
      action: 'FRIDGE_ITEM_ADDED',
      fridgeItem: { id: 1, name: 'Oat milk', quantity: 2, unit: 'pcs', category: 'Drinks', icon: 'bottle' },
    },
  ],
  ['user', 'And I signed up for the film club, 9.99 a month'],
  [
    'model',
    'I’ll keep an eye on the next payment.',
    {
      action: 'SUBSCRIPTION_CREATED',
      subscription: { name: 'Film club', price: '$9.99', currency: 'USD', billingCycle: 'monthly' },
    },
  ],
  ['user', 'I went outside for ten minutes!'],
  [
    'model',
    'One more for this week. Fresh air suits you.',
    {
      action: 'HABIT_CHECKED_IN',
      habit: { title: 'Ten minutes outside', icon: 'leaf', color: '#6FAE7D', isCompletedToday: true },
    },
  ],
  ['user', 'What’s left in the fridge?'],
  [
    'model',
    'Enough for a good breakfast: oat milk, eggs and spinach.',
    {
      action: 'FRIDGE_ITEMS_QUERIED',
      fridgeItems: [
        { id: 1, name: 'Oat milk' },
        { id: 2, name: 'Eggs' },
        { id: 3, name: 'Spinach' },
      ],
    },
  ],
];

/** Spoken across midnight. */
const LATE_CALL: Spoken[] = [
  ['user', 'I can’t sleep, tomorrow keeps playing in my head'],
  ['model', 'Then let’s put it down somewhere. What comes up first?'],
  ['user', 'That I forget the keys for the office'],
];

/** Spoken, but for a line that was written meanwhile. */
const ERRAND: Spoken[] = [
  ['user', 'I’m in the shop and forgot the list'],
  ['model', 'Soap, rice and something for the plants.'],
];
const ERRAND_WRITTEN: Spoken[] = [['user', 'the small green bottle?']];
const ERRAND_DONE: Spoken[] = [
  ['model', 'That very one.'],
  ['user', 'Got it, thank you!'],
];

const JANUARY: Spoken[] = [
  ['user', 'I want January to feel less like a race'],
  ['model', 'Then let’s leave room first: which two evenings stay empty every week?'],
  ['user', 'Tuesday and Sunday'],
  ['model', 'Tuesday and Sunday are yours. Everything else has to fit around them.'],
];

const ITALIAN: Spoken[] = [
  ['user', 'What was that Italian place near the station called?'],
  ['model', 'I don’t know it. But you could look through your photos: most menus end up there.'],
];

const FIRST_STEP: Spoken[] = [
  ['user', 'I don’t know how to begin with this one'],
  ['model', 'Only the first step, and only for five minutes. You may stop after that.'],
];

const BIRTHDAY: Spoken[] = [
  ['user', 'Grandma turns 80 and I have no idea what to give her'],
  ['model', 'What does she tell stories about most?'],
  ['user', 'Her garden, and the summers at the lake'],
  ['model', 'Then how about a small book with photos from the lake, and a rose for the garden?'],
];
