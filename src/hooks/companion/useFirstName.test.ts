import { act, renderHook } from '@testing-library/react-native';
import type { AppUser } from '@/domain/account/appUser';
import { updateCompanionName } from '@/services/companion/companionService';
import { useAuthStore } from '@/store/account/auth';
import { useFirstName } from './useFirstName';

jest.mock('@/components/shell/LocalizationProvider', () => ({
  useLocalization: () => ({ t: (key: string) => key }),
}));
jest.mock('@/components/ui/toast', () => ({ useToast: () => ({ showError: () => {} }) }));
jest.mock('@/services/auth/refreshUser', () => ({ refreshUser: async () => true }));
jest.mock('@/services/companion/companionService', () => ({ updateCompanionName: jest.fn() }));

const held = () => useAuthStore.getState().user?.companionName;

test('a name that is refused after its screen was left waits there to be saved again', async () => {
  const send = jest.mocked(updateCompanionName);
  let refuse = () => {};
  send.mockReturnValueOnce(new Promise((_resolve, reject) => (refuse = () => reject(new Error('No')))));
  useAuthStore.setState({ user: { id: 'u1', companionName: 'Mo' } as AppUser });
  const first = renderHook(useFirstName);
  act(() => first.result.current.start());
  act(() => first.result.current.type('Kiki'));
  first.unmount();
  expect(held()).toBe('Kiki');
  await act(async () => refuse());
  expect(held()).toBe('Mo');

  const { result } = renderHook(useFirstName);
  act(() => result.current.start());
  expect(result.current.text).toBe('Kiki');
  // The return key and the lost focus that follows it save one name.
  await act(async () => {
    void result.current.commit();
    void result.current.commit();
  });
  expect(send.mock.calls).toEqual([['Kiki'], ['Kiki']]);
  expect([result.current.text, held()]).toEqual([null, 'Kiki']);

  act(() => useAuthStore.setState({ user: { id: 'u1', companionName: 'Changed elsewhere' } as AppUser }));
  act(() => result.current.start());
  expect(result.current.text).toBe('Changed elsewhere');
});

test('a refused name is forgotten once the old one is typed again', async () => {
  jest.mocked(updateCompanionName).mockRejectedValueOnce(new Error('No'));
  useAuthStore.setState({ user: { id: 'u1', companionName: 'Mo' } as AppUser });
  const { result } = renderHook(useFirstName);
  for (const name of ['Kiki', 'Mo']) {
    act(() => result.current.type(name));
    await act(() => result.current.commit());
  }
  act(() => result.current.start());
  expect(result.current.text).toBe('Mo');
});
