import { clock } from '../../../src/platform/clock';
import type { Area, SceneUser, Service } from '../../core/area';
import { DAY_MS, fromWall, MINUTE_MS, toWall } from '../../core/wallClock';
import { conversationStore } from './conversationStore';
import { messageStore } from './messageStore';
import {
  BIRTHDAY,
  ERRAND,
  ERRAND_DONE,
  ERRAND_WRITTEN,
  EVENINGS,
  FIRST_STEP,
  ITALIAN,
  JANUARY,
  LATE_CALL,
  MORNINGS,
  type Spoken,
  YESTERDAY,
} from './storyWords';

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
