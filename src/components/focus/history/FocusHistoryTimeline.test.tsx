import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { FocusHistoryRecord } from '@/domain/focus/focusHistory';
import { FocusHistoryTimeline } from './FocusHistoryTimeline';

const session = {
  id: 7,
  mode: 'focus',
  elapsedSec: 1500,
  createdAt: '2027-01-02T10:00:00Z',
} as FocusHistoryRecord;

test('a note that is written while the last one is being saved stays', async () => {
  let end = () => {};
  const save = jest.fn(() => new Promise<void>((resolve) => (end = resolve)));
  await renderInApp(<FocusHistoryTimeline records={[session]} onSaveRecord={save} />);
  const note = () => screen.getByLabelText(/^Add notes/);
  const open = () => fireEvent.press(screen.getByRole('button', { name: /^Edit/ }));
  open();
  fireEvent.changeText(note(), 'Went well');
  fireEvent.press(screen.getByText('Save'));
  expect(note().props.editable).toBe(false);

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  open();
  fireEvent.changeText(note(), 'Went well, but for the phone');
  await act(async () => end());
  expect(note().props.value).toBe('Went well, but for the phone');
  fireEvent.press(screen.getByText('Save'));
  expect(save).toHaveBeenLastCalledWith(7, { summary: 'Went well, but for the phone' });
});
