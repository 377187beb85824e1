import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderInApp } from '@/components/ui/testing';
import { TaskRepeatSection } from '.';

const onChange = jest.fn();
const last = () => onChange.mock.lastCall?.[0];

function Owner({ rule }: { rule: string | null }) {
  const [recurrenceRule, setRule] = useState(rule);
  const change = (next: string | null) => {
    onChange(next);
    setRule(next);
  };
  return (
    <TaskRepeatSection
      recurrenceRule={recurrenceRule}
      onRecurrenceRuleChange={change}
      startAt={new Date(2030, 4, 31, 9)}
      dueAt={null}
      initialExpanded
    />
  );
}

const press = (name: string, role: 'radio' | 'button' | 'checkbox' = 'radio') =>
  fireEvent.press(screen.getByRole(role, { name }));
const field = (name: RegExp) =>
  screen.getAllByLabelText(name).find(({ props }) => props.onChangeText) ?? screen.getByLabelText(name);

test('a rule is made control by control, and said in words', async () => {
  await renderInApp(<Owner rule={null} />);
  expect(screen.queryByText(/task starts/)).toBeNull();
  press('Monthly');
  expect(last()).toBe('FREQ=MONTHLY;BYMONTHDAY=31');
  screen.getByText(/^First task starts at May 31, 2030/);
  press('31', 'button');
  press('Last day');
  press('After...');
  expect(last()).toBe('FREQ=MONTHLY;BYMONTHDAY=-1;COUNT=10');

  // An emptied field counts as 1, but is there to type another number into.
  fireEvent.changeText(field(/^occurrences/), '');
  expect([last(), field(/^occurrences/).props.value]).toEqual(['FREQ=MONTHLY;BYMONTHDAY=-1;COUNT=1', '']);
  fireEvent.changeText(field(/^occurrences/), '5');
  fireEvent.changeText(field(/^Every/), '3');
  fireEvent.changeText(field(/^Every/), '0');
  expect(last()).toBe('FREQ=MONTHLY;INTERVAL=3;BYMONTHDAY=-1;COUNT=5');
  expect(screen.getAllByText('Every 3 months on the Last day, 5 times')).toHaveLength(2);
  fireEvent.changeText(field(/^Every/), '');
  fireEvent(field(/^Every/), 'blur');
  expect(field(/^Every/).props.value).toBe('1');

  press('Weekly');
  press('Mon', 'checkbox');
  press('Fri', 'checkbox');
  expect(last()).toBe('FREQ=WEEKLY;BYDAY=MO;COUNT=5');
  press('No repeat');
  expect(last()).toBeNull();
});

test('a rule of another calendar stays as it is until somebody writes a better one', async () => {
  await renderInApp(<Owner rule="FREQ=DAILY;BYHOUR=9" />);
  screen.getByText('FREQ=DAILY;BYHOUR=9');
  press('Edit Custom Rule: FREQ=DAILY;BYHOUR=9', 'button');
  const text = field(/^Edit Custom Rule$/);
  fireEvent.changeText(text, 'FREQ=DAILY;INTERVAL=0');
  screen.getByText('Invalid recurrence rule format');
  press('Confirm', 'button');
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.changeText(text, 'freq=daily;interval=2');
  press('Confirm', 'button');
  expect(last()).toBe('FREQ=DAILY;INTERVAL=2');
  expect(screen.getByRole('radio', { name: 'Daily' })).toBeChecked();
});

test('the controls follow a rule that comes from elsewhere', async () => {
  const section = (recurrenceRule: string) => (
    <TaskRepeatSection
      {...{ recurrenceRule, startAt: null, dueAt: null }}
      onRecurrenceRuleChange={onChange}
      initialExpanded
    />
  );
  const { rerender } = await renderInApp(section('FREQ=DAILY'));
  rerender(section('FREQ=WEEKLY;BYDAY=TU'));
  expect(screen.getByRole('radio', { name: 'Weekly' })).toBeChecked();
  expect(screen.getByRole('checkbox', { name: 'Tue' })).toBeChecked();
  expect(onChange).not.toHaveBeenCalled();
});

beforeEach(() => onChange.mockClear());
