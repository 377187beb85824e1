import { buildWidgetTree, type WidgetTree } from 'react-native-android-widget/src/api/build-widget-tree';
import type { WidgetSnapshot } from '@/domain/widgets/widgetSnapshot';
import { renderHabitsWidget, renderTasksWidget } from './renderWidgets';

const strings = { tasksTitle: 'Tasks', habitsTitle: 'Habits', habitsAllDone: 'All checked in' };
const rows = (count: number, done = false) =>
  Array.from({ length: count }, (_, id) => ({
    id: `${id}`,
    title: 'Task',
    name: 'Habit',
    time: '09:30',
    done,
  }));
const snapshot = { strings, tasks: rows(9), habits: rows(9) } as unknown as WidgetSnapshot;

const textsOf = ({ props, children = [] }: WidgetTree): string[] => {
  const { text } = props as { text?: string };
  return text === undefined ? children.flatMap(textsOf) : [text];
};
const count = (texts: string[], text: string) => texts.filter((one) => one === text).length;

test.each([
  { height: 100, width: 250, shown: 3, times: 3 },
  { height: 205, width: 200, shown: 5, times: 5 },
  { height: 250, width: 199, shown: 6, times: 0 },
])('of nine tasks, $width × $height show $shown, with $times times', ({ shown, times, ...size }) => {
  const texts = textsOf(buildWidgetTree(renderTasksWidget(snapshot, size).light));
  expect([count(texts, 'Task'), count(texts, '09:30')]).toEqual([shown, times]);
  expect(texts).toEqual(expect.arrayContaining(['9', `+${9 - shown}`]));
});

test('habits that are all done make way for a word about it', () => {
  const done = { ...snapshot, habits: rows(3, true) } as unknown as WidgetSnapshot;
  const { dark } = renderHabitsWidget(done, { width: 250, height: 200 });
  expect(textsOf(buildWidgetTree(dark))).toEqual(['Habits', '3/3', '✨', 'All checked in']);
});
