import { clock } from '../../../src/platform/clock';
import type { Area, SceneUser, Service } from '../../core/area';
import { deck } from './deck';
import { ritualSettings } from './ritualSettings';
import { ownRituals, type RitualFields } from './rituals';
import { routineStore } from './routineEndpoints';

export const homeScenes: Area['scenes'] = {
  everyday(user, service) {
    fillDeck(user, service);
    fillRoutine(user, service);
    fillRituals(user, service);
  },
  heavy: fillRoutine,
};

function fillDeck({ id, timezone }: SceneUser, service: Service): void {
  const { next, skip } = deck(service);
  const { card, date } = next(id, timezone, []);
  skip(id, card.cardId, date);
}

function fillRoutine({ id }: SceneUser, { db }: Service): void {
  const routine = routineStore(db);
  const template = routine.add(id, {
    name: 'My Daily Routine',
    isDefault: true,
    activeDays: [1, 2, 3, 4, 5, 6, 7],
  });
  for (const [startTime, icon, title] of ANCHORS) {
    routine.addAnchor(id, template.id, { startTime, icon, title });
  }
}

const ANCHORS = [
  ['07:00', '🌅', 'Wake Up'],
  ['07:30', '🍳', 'Breakfast'],
  ['12:30', '🍱', 'Lunch'],
  ['19:00', '🍽️', 'Dinner'],
  ['21:30', '📚', 'Read a few pages'],
] as const;

function fillRituals({ id }: SceneUser, { db }: Service): void {
  const settings = ritualSettings(db);
  const rituals = ownRituals({ db });
  for (const ritual of RITUALS) rituals.create(id, ritual);
  settings.changeCheckin(id, { enabled: true }, () => {});
  db.prepare('INSERT INTO ritual_runs VALUES (?, ?, ?)').run(id, 'greeting', clock.now() - 86_400_000);
  settings.changeSupervision(id, { enabled: true });
  const task = db
    .prepare<[string], number>(`
      SELECT id FROM tasks WHERE user_id = ? AND parent_id IS NULL AND NOT is_template AND status = 'PENDING'
      ORDER BY due_at LIMIT 1`)
    .pluck()
    .get(id);
  if (task) settings.supervise(id, task);
}

const RITUALS: RitualFields[] = [
  {
    title: 'Evening review',
    instruction: 'Remind me to review my day and list what I finished, gently.',
    times: ['22:30'],
    weekdays: [],
    enabled: true,
  },
  {
    title: 'Monday plan',
    instruction: 'Ask me for the three things that would make this a good week.',
    times: ['08:30'],
    weekdays: [1],
    enabled: true,
  },
  {
    title: 'Stretch with me',
    instruction: 'Tell me to stand up and stretch my back for a minute.',
    times: ['11:00', '15:30'],
    weekdays: [1, 2, 3, 4, 5],
    enabled: false,
  },
];
