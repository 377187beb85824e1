import { dayNumber } from '../../../src/domain/calendar/dateKeys';
import type { Db } from '../../core/database';
import { DAY_MS, fromWall } from '../../core/wallClock';
import type { Felt } from '../chat/understanding/feltIn';
import { userDays } from '../tasks/userDay';

/**
 * Whether somebody has called a day a bad one, or told the assistant at least as much of what was hard on it as of what they
 * were glad of; private talks don't count.
 */
export function hardDays(db: Db): (userId: string, day: string) => boolean {
  const dayOf = userDays(db);
  const findFelt = db
    .prepare<[string, number, number], Felt>(`
      SELECT metadata ->> '$.felt' AS felt FROM chat_messages JOIN conversations ON conversations.id = conversation_id
      WHERE chat_messages.user_id = ? AND at >= ? AND at < ? AND felt IS NOT NULL AND NOT is_private`)
    .pluck();
  return (userId, day) => {
    const { zone, dayStartMs } = dayOf(userId);
    const start = dayNumber(day) * DAY_MS + dayStartMs;
    const felt = findFelt.all(userId, fromWall(start, zone), fromWall(start + DAY_MS, zone));
    const count = (one: Felt) => felt.filter((other) => other === one).length;
    const low = count('low');
    return count('danger') + count('badDay') > 0 || (low > 0 && low >= count('glad'));
  };
}
