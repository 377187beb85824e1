import type { Area, SceneUser, Service } from '../../core/area';
import { ritualSettings } from './ritualSettings';

export const homeScenes: Area['scenes'] = { everyday: fillRituals };

function fillRituals(user: SceneUser, { db }: Service): void {
  const settings = ritualSettings(db);
  settings.changeCheckin(user.id, { enabled: true });
  settings.changeSupervision(user.id, { enabled: true });
  const task = db
    .prepare<[string], number>(`
      SELECT id FROM tasks WHERE user_id = ? AND parent_id IS NULL AND NOT is_template AND status = 'PENDING'
      ORDER BY due_at LIMIT 1`)
    .pluck()
    .get(user.id);
  if (task) settings.supervise(user.id, task);
}
