/*
 * Fills the database with messages for an example user, either a few lifelike ones or a thousand
 * of each kind. Both ways deliver the makers' news and write into chats, and person makes sure
 * beforehand that the partner has an account. Message times count back from a single reading of
 * the clock, so their order is fixed.
 */
import { clock } from '../../../src/platform/clock';
import type { Area, SceneUser, Service } from '../../core/area';
import { HOUR_MS } from '../../core/wallClock';
import { directMessages } from './directMessages';
import { makersMessages } from './makersMessages';
import { NEWS } from './news';

const AGES = [3, 50, 120, 220].map((hours) => hours * HOUR_MS);
const MANY = 1000;

export const messageScenes: Area['scenes'] = {
  everyday({ id: userId }, service) {
    const { deliver } = makersMessages(service);
    const now = clock.now();
    for (const [place, news] of NEWS.entries()) {
      // The first two stay unread. News beyond the four ages would be dated now.
      deliver(userId, news, { at: now - (AGES[place] ?? 0), isRead: place > 1 });
    }

    const chats = directMessages(service.db);
    const support = chats.withOfficial(userId);
    chats.keepFeedbackType(support.id, 'feature', 'en');
    chats.send(support.id, userId, { text: 'Can I move a habit to another day?', at: now - 30 * HOUR_MS });
    const answer = 'Yes: open it, tap the pencil and choose its days. What do you plan to change?';
    chats.send(support.id, support.otherId, { text: answer, at: now - 29 * HOUR_MS });
    chats.markRead(userId, support.id);

    const friend = chats.between(userId, person(service, 'sam', 'Sam'));
    chats.send(friend.id, userId, { text: 'Shall we work side by side on Friday?', at: now - 3 * HOUR_MS });
    chats.send(friend.id, friend.otherId, {
      text: 'Yes please! Ten o’clock, tea is on me.',
      at: now - 2 * HOUR_MS,
    });
  },

  heavy: (user, service) => addMessages(user, service, MANY),
};

/** So many messages from the makers, and conversations with as many people. */
export function addMessages({ id: userId }: Pick<SceneUser, 'id'>, service: Service, count: number): void {
  const { deliver } = makersMessages(service);
  const chats = directMessages(service.db);
  const now = clock.now();
  for (let i = 0; i < count; i++) {
    const news = NEWS[i % NEWS.length];
    // The news repeat in turn, so the index goes into the id to keep the repeats apart. Numbers 0
    // to 149 stay unread, which makes 150.
    if (news) deliver(userId, { ...news, id: `${news.id}-${i}` }, { at: now - i * HOUR_MS, isRead: i > 149 });
    const { id, otherId } = chats.between(userId, person(service, `friend-${i}`, `Friend ${i + 1}`));
    // Even numbers are written by the user, odd ones by the partner.
    chats.send(id, i % 2 ? otherId : userId, { text: 'See you tomorrow?', at: now - i * HOUR_MS });
  }
}

/** Somebody to write with, who can also sign in. */
function person({ db }: Service, name: string, nickname: string): string {
  const at = new Date(clock.now()).toISOString();
  // OR IGNORE leaves an existing row as it is, so a scene can ask for the same name again.
  db.prepare(`
    INSERT OR IGNORE INTO user (id, name, email, emailVerified, createdAt, updatedAt) VALUES (?, ?, ?, 1, ?, ?)`).run(
    name,
    nickname,
    `${name}@corvanta.example`,
    at,
    at,
  );
  // The name serves as the user's id.
  return name;
}
