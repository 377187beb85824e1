import type { WidgetSnapshot } from '@/domain/widgets/widgetSnapshot';
import { replaceClock } from '@/platform/clock';
import { widgetStore } from '@/platform/widgetStore';
import {
  incrementSnapshotHabit,
  readWidgetSnapshot,
  WIDGET_SNAPSHOT_KEY,
  writeWidgetSnapshot,
} from './widgetSnapshotStore';

afterEach(() => replaceClock({ now: Date.now }));

test('the first tap of a morning shows, before the app has run that day', () => {
  replaceClock({ now: () => new Date('2026-05-10T08:00:00').getTime() });
  const walk = { id: '3', name: 'Walk', icon: '🚶', done: true, count: 2, target: 2 };
  writeWidgetSnapshot({ date: '2026-05-09', tasks: [], habits: [walk] } as unknown as WidgetSnapshot);
  incrementSnapshotHabit('3');
  expect(readWidgetSnapshot()?.habits).toEqual([{ ...walk, done: false, count: 1 }]);
});

test('a damaged record counts as none, and a tap leaves it alone', () => {
  widgetStore.set(WIDGET_SNAPSHOT_KEY, '{"date":');
  incrementSnapshotHabit('3');
  expect([readWidgetSnapshot(), widgetStore.getString(WIDGET_SNAPSHOT_KEY)]).toEqual([null, '{"date":']);
});
