import { act, fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { renderInApp } from '@/components/ui/testing';
import { FocusCompletionDialog } from './FocusCompletionDialog';

const onClose = jest.fn();
const onSubmit = jest.fn();
const dialog = (visible: boolean, props = {}) => (
  <FocusCompletionDialog visible={visible} onClose={onClose} onSubmit={onSubmit} {...props} />
);
const field = () => screen.getByLabelText('Note');
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const back = () => fireEvent(screen.UNSAFE_getAllByType(Modal)[0] as never, 'requestClose');

beforeEach(() => jest.clearAllMocks());

test('a summary goes out without the blanks around it, and an empty one doesn’t', async () => {
  await renderInApp(dialog(true));
  fireEvent.changeText(field(), ' \n ');
  press('Share Achievement');
  expect(onSubmit).not.toHaveBeenCalled();
  fireEvent.changeText(field(), ' Two pages\n');
  press('Share Achievement');
  expect(onSubmit).toHaveBeenCalledWith('Two pages');
});

test('what is written stays when back is pressed or another screen comes in front, until it is skipped', async () => {
  const { rerender } = await renderInApp(dialog(true));
  const comesBack = async () => {
    for (const visible of [false, true]) await act(async () => rerender(dialog(visible)));
  };
  fireEvent.changeText(field(), 'Two pages');
  back();
  expect(onClose).not.toHaveBeenCalled();
  await comesBack();
  expect(field().props.value).toBe('Two pages');
  press('Skip');
  expect(onClose).toHaveBeenCalledTimes(1);
  await comesBack();
  expect(field().props.value).toBe('');
  back();
  expect(onClose).toHaveBeenCalledTimes(2);
});

test('it goes by itself once another device has the answer, but takes no words along', async () => {
  const { rerender } = await renderInApp(dialog(true));
  const answer = async (isAnsweredElsewhere: boolean) =>
    act(async () => rerender(dialog(true, { isAnsweredElsewhere })));
  fireEvent.changeText(field(), 'Two pages');
  await answer(true);
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.changeText(field(), '');
  await answer(false);
  await answer(true);
  expect(onClose).toHaveBeenCalledTimes(1);
});
