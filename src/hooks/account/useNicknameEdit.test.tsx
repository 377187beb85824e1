import { act, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { updateUserProfile } from '@/services/userService';
import { useNicknameEdit } from './useNicknameEdit';

jest.mock('@/services/userService');
jest.mock('@/services/auth/signInActions', () => ({ refreshUser: async () => {} }));
const update = jest.mocked(updateUserProfile);

let edit: ReturnType<typeof useNicknameEdit>;
function Editor() {
  edit = useNicknameEdit('Ada');
  return null;
}

async function save(text: string) {
  update.mockClear();
  await renderInApp(<Editor />);
  act(() => edit.setText(text));
  await act(async () => void (await edit.save()));
}

test.each([
  ['  Augusta ', [[{ nickname: 'Augusta' }]], null],
  [' Ada ', [], null],
  ['   ', [], '   '],
])('"%s" sends %j and leaves the text %j', async (text, sent, left) => {
  await save(text);
  expect(update.mock.calls).toEqual(sent);
  expect(edit.text).toBe(left);
});

test('a failed save says why and keeps what was typed', async () => {
  update.mockRejectedValueOnce(new Error('Please enter a shorter name'));
  await save('Augusta Ada');
  screen.getByText('Please enter a shorter name');
  expect([edit.text, edit.isSaving]).toEqual(['Augusta Ada', false]);
});

test('what was typed waits when its screen is left without a save', async () => {
  const { unmount } = await renderInApp(<Editor />);
  act(() => edit.setText('Aug'));
  unmount();
  await renderInApp(<Editor />);
  expect(edit.text).toBe('Aug');
  act(() => edit.cancel());
  expect(edit.text).toBeNull();
});
