import { act, screen } from '@testing-library/react-native';
import { NavigationProvider } from 'expo-router/react-navigation';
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

test.each([
  ['stays when the app ends under it', true, 'Aug'],
  ['goes with its screen', false, null],
])('what was typed and not saved %s', async (_, isStillOpen, left) => {
  const route = { key: 'account', name: 'account-info' };
  const open = [route];
  const { unmount } = await renderInApp(
    <NavigationProvider route={route} navigation={{ getState: () => ({ routes: open }) } as never}>
      <Editor />
    </NavigationProvider>,
  );
  act(() => edit.setText('Aug'));
  if (!isStillOpen) open.pop();
  unmount();
  await renderInApp(<Editor />);
  expect(edit.text).toBe(left);
  act(() => edit.cancel());
  expect(edit.text).toBeNull();
});
