import { addDaysToKey, daysFrom, mondayOf } from '../../../src/domain/calendar/dateKeys';
import { clock } from '../../../src/platform/clock';
import type { Area, SceneUser, Service } from '../../core/area';
import { fromWall } from '../../core/wallClock';
import { reportWriter } from './reportWriter';

const BREAKFAST_MS = 7.5 * 3_600_000;

export const reportScenes: Area['scenes'] = {
  everyday(user, service) {
    writeSince(17, user, service);
    // Reports have not always told the week in prose.
    service.db
      .prepare(`
        UPDATE reports SET content = json_remove(content, '$.narrative')
        WHERE id = (SELECT min(id) FROM reports WHERE user_id = ? AND kind = 'weekly')`)
      .run(user.id);
  },
  heavy: (user, service) => writeSince(60, user, service),
};

/** Everything that is due has been written, each report on the morning after its day or week. */
function writeSince(daysAgo: number, { id, timezone }: SceneUser, service: Service): void {
  const actions = reportWriter(service);
  const today = actions.todayOf(id);
  const morningAfter = (day: string) =>
    Math.min(clock.now(), fromWall(Date.parse(addDaysToKey(day, 1)) + BREAKFAST_MS, timezone));
  for (const day of daysFrom(addDaysToKey(today, -daysAgo), daysAgo)) {
    actions.reportDay(id, day, { at: morningAfter(day) });
    const monday = mondayOf(day);
    const isSunday = addDaysToKey(monday, 6) === day;
    if (isSunday) actions.reportWeek(id, monday, { at: morningAfter(day) });
  }
}
