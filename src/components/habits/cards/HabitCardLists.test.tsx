import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { renderInApp } from '@/components/ui/testing';
import type { Habit } from '@/domain/habits/habit';
import { habitTabs } from '@/domain/habits/habitTabs';
import { buildNewHabit } from '@/domain/habits/localHabit';
import { HabitCardLists, type HabitTab } from './HabitCardLists';

const DAY = 'Daily Goal Achieved!';
const WEEK = 'Weekly Goal Achieved!';

const read = buildNewHabit({ title: 'Read' }, { id: 5, now: '2030-05-01T08:00:00Z' });

type Props = Pick<ComponentProps<typeof HabitCardLists>, 'activeTab' | 'onDecrement'> & { habits: Habit[] };

function Lists({ habits, ...own }: Props) {
  const nothing = () => {};
  return (
    <HabitCardLists
      {...habitTabs(habits)}
      {...own}
      archivedCount={0}
      refreshing={false}
      onTabChange={nothing}
      onRefresh={nothing}
      onIncrement={nothing}
      onStartFocus={nothing}
      onPressHabit={nothing}
      onOpenArchived={nothing}
    />
  );
}

test.each<[string, Partial<Habit>, HabitTab, string, string | null]>([
  ['a daily one', {}, 'todo', '0', null],
  ['a daily one with a check-in', { todayCount: 1 }, 'checked', '1', DAY],
  ['two of three times', { todayCount: 2, targetCountPerDay: 3 }, 'todo', '2/3', null],
  ['more than was asked for', { todayCount: 4, targetCountPerDay: 3 }, 'checked', '4/3', DAY],
  [
    'a week that lacks a day, done for today',
    { frequency: 'weekly', targetDays: 3, weeklyCount: 2, todayCount: 1 },
    'todo',
    '1',
    DAY,
  ],
  ['a target of none', { targetCountPerDay: 0 }, 'todo', '0', null],
  ['a week with a target of none', { frequency: 'weekly', targetDays: 0 }, 'todo', '0', null],
  ['a full week', { frequency: 'weekly', targetDays: 3, weeklyCount: 3 }, 'checked', '0', WEEK],
])('%s stands in its tab with its count and badge', async (_, changes, tab, count, badge) => {
  const habit = { ...read, ...changes };
  const onDecrement = jest.fn();
  await renderInApp(<Lists habits={[habit]} activeTab={tab} onDecrement={onDecrement} />);
  screen.getByText(tab === 'todo' ? 'To Do (1)' : 'Done (1)');
  screen.getByText(count);
  expect([DAY, WEEK].filter((text) => screen.queryByText(text))).toEqual(badge ? [badge] : []);
  // What was checked in by mistake can be taken back.
  const back = screen.queryByLabelText('Take back one check-in: Read');
  expect(!!back).toBe(!!changes.todayCount);
  if (back) fireEvent.press(back);
  expect(onDecrement.mock.calls).toEqual(back ? [[5]] : []);
});

test('the habits below the first screenful follow by themselves', async () => {
  const habits = Array.from({ length: 40 }, (_, place) => ({ ...read, id: place + 1 }));
  await renderInApp(<Lists habits={habits} activeTab="todo" onDecrement={() => {}} />);
  await waitFor(() => expect(screen.getAllByLabelText(/^Check in: /)).toHaveLength(40));
});
