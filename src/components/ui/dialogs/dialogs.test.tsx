import { fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { renderInApp } from '@/components/ui/testing';
import { ConfirmDialog, CustomDialog } from '.';

const pressBackKey = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

test('a busy question ignores its buttons, but the back key still leaves it', async () => {
  const [onConfirm, onCancel] = [jest.fn(), jest.fn()];
  const question = { visible: true, title: 'Delete?', message: 'For good.', onConfirm, onCancel };
  const { rerender } = await renderInApp(<ConfirmDialog {...question} />);
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect([onConfirm.mock.calls.length, onCancel.mock.calls.length]).toEqual([1, 1]);

  rerender(<ConfirmDialog {...question} loading />);
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect([onConfirm.mock.calls.length, onCancel.mock.calls.length]).toEqual([1, 1]);
  pressBackKey();
  expect(onCancel).toHaveBeenCalledTimes(2);
});

test('a notice that must be answered has no way around its button and stays until the caller hides it', async () => {
  const [onClose, onPress] = [jest.fn(), jest.fn()];
  await renderInApp(
    <CustomDialog
      visible
      title="Update"
      message="…"
      onClose={onClose}
      primaryButton={{ text: 'Now', onPress }}
    />,
  );
  fireEvent(screen.getByTestId('dialog-backdrop'), 'responderRelease');
  expect(onClose).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('Now'));
  expect(onPress).toHaveBeenCalledTimes(1);
  screen.getByText('Update');
  pressBackKey();
  expect(onClose).toHaveBeenCalledTimes(1);
});
