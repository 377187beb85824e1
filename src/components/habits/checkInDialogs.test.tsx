import { act, fireEvent, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { renderInApp } from '@/components/ui/testing';
import type { HabitLogResult } from '@/domain/habits/habit';
import { buildNewHabit } from '@/domain/habits/localHabit';
import { useHabitCheckIn } from '@/hooks/habits/useHabitCheckIn';
import { replaceClock } from '@/platform/clock';
import { useSettingsStore } from '@/store/shell/settings';
import { logHabit, noteCheckIn } from '@/sync/habits';
import { HabitBackfillDialog } from './detail/HabitBackfillDialog';
import { HabitCheckInDialog } from './HabitCheckInDialog';

jest.mock('@/sync/habits', () => ({ logHabit: jest.fn(), noteCheckIn: jest.fn() }));

const habit = buildNewHabit({ title: 'Read' }, { id: 5, now: '2030-05-01T08:00:00.000Z' });
const KNOWN: HabitLogResult = { entryId: 3, logDate: '2030-05-01' };

function CheckIn() {
  const note = useHabitCheckIn();
  return (
    <>
      <Pressable role="button" aria-label="Check in" onPress={() => note.checkIn(habit)} />
      <Pressable role="button" aria-label="The next" onPress={() => note.checkIn({ ...habit, id: 6 })} />
      <HabitCheckInDialog
        visible={note.habit !== undefined}
        isLoading={note.isSavingNote}
        onClose={note.close}
        onSubmit={note.saveNote}
      />
    </>
  );
}

const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
const write = (text: string) => fireEvent.changeText(screen.getByLabelText('Note'), text);

test('a note that is saved before the check-in has arrived goes after it, and holds nobody up', async () => {
  const onItsWay = new Promise<HabitLogResult>(() => {});
  jest.mocked(logHabit).mockReturnValue(onItsWay);
  jest.mocked(noteCheckIn).mockReturnValue(new Promise(() => {}));
  await renderInApp(<CheckIn />);
  await press('Check in');
  write('  Two pages  ');
  await press('Save note');
  expect(noteCheckIn).toHaveBeenCalledWith(onItsWay, 'Two pages');
  expect(screen.queryByLabelText('Note')).toBeNull();
});

test('a second quick tap, which meets the habit that has moved up, does not check that in', async () => {
  jest.mocked(logHabit).mockReset().mockResolvedValue(KNOWN);
  await renderInApp(<CheckIn />);
  await press('Check in');
  const next = screen.getByRole('button', { name: 'The next', includeHiddenElements: true });
  await act(async () => fireEvent.press(next));
  expect(logHabit).toHaveBeenCalledTimes(1);
  await press('Skip');
  await press('The next');
  expect(logHabit).toHaveBeenLastCalledWith(6);
});

test('a note that could not be saved stays where it was written', async () => {
  jest.mocked(logHabit).mockResolvedValue(KNOWN);
  jest.mocked(noteCheckIn).mockRejectedValueOnce(new Error('The service rests')).mockResolvedValueOnce();
  await renderInApp(<CheckIn />);
  await press('Check in');
  write('Two pages');
  await press('Save note');
  screen.getByText('The service rests');
  expect(screen.getByLabelText('Note').props.value).toBe('Two pages');
  await press('Save note');
  expect(screen.queryByLabelText('Note')).toBeNull();
});

test('after midnight the days to add end with the user’s own day, which still goes on', async () => {
  const putBack = replaceClock({ now: () => new Date(2030, 4, 10, 1, 0).getTime() });
  const { settings } = useSettingsStore.getState();
  const timezone = Intl.DateTimeFormat().resolvedOptions().timeZone;
  useSettingsStore.setState({ settings: { ...settings, timezone, dayStartMinute: 240 } });
  const submit = jest.fn();
  const dialog = (visible: boolean) => (
    <HabitBackfillDialog visible={visible} onClose={() => {}} onSubmit={submit} />
  );
  const { rerender } = await renderInApp(dialog(false));
  rerender(dialog(true));
  write('By train');
  await press('Backfill');
  expect(submit).toHaveBeenCalledWith('2030-05-08', 'By train');
  rerender(dialog(false));
  rerender(dialog(true));
  expect(screen.getByLabelText('Note').props.value).toBe('');
  fireEvent.press(screen.getByText('2030-05-08'));
  const [ninth, tenth] = [/May 9, 2030/, /May 10, 2030/].map((name) => screen.getByRole('radio', { name }));
  expect([ninth, tenth].map((day) => day?.props.accessibilityState?.disabled ?? false)).toEqual([
    false,
    true,
  ]);
  putBack();
});
