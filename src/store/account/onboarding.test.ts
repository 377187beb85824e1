import { apiClient } from '@/services/http/apiClient';
import { useAuthStore } from './auth';
import { useOnboardingStore } from './onboarding';

jest.mock('@/services/http/apiClient', () => ({ apiClient: { get: jest.fn(), post: jest.fn() } }));
jest.mock('@/services/auth/authClient', () => ({ authClient: { getSession: async () => ({}) } }));

const store = () => useOnboardingStore.getState();
const reply = (success: boolean, data: unknown = null) => Promise.resolve({ data: { success, data } });
const user = { id: 1, email: '', nickname: '', onboardingCompleted: false, onboardingStep: 0 };

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store().reset();
  useAuthStore.setState({ user });
});

test.each([
  ['done', () => reply(true), { isCompleted: true, isSynced: true, currentStep: 5 }],
  ['refused, which must not lock the user out', () => reply(false), { isCompleted: false, isSynced: false }],
  ['out of reach, neither', () => Promise.reject(new Error()), { isCompleted: false, isSynced: false }],
])('finishing: %s', async (_, answer, expected) => {
  jest.mocked(apiClient.get).mockReturnValueOnce(reply(true, { onboardingCompleted: false }) as never);
  await store().syncFromServer();
  expect(store().isSynced).toBe(true);
  jest.mocked(apiClient.post).mockImplementationOnce(answer as never);
  await store()
    .completeOnboarding(0)
    .catch(() => undefined);
  expect(store()).toMatchObject(expected);
  expect(useAuthStore.getState().user?.onboardingCompleted).toBe(expected.isCompleted);
});

test('a completion that got lost is sent again, and nobody is a newcomer meanwhile', async () => {
  store().expectNewcomer();
  jest.mocked(apiClient.post).mockRejectedValueOnce(new Error());
  await store()
    .completeOnboarding(0)
    .catch(() => undefined);
  const isNewcomer = jest.fn();
  const end = useOnboardingStore.subscribe((state) => state.isSynced && !state.isCompleted && isNewcomer());
  jest.mocked(apiClient.get).mockReturnValue(reply(true, { onboardingCompleted: false }) as never);
  jest
    .mocked(apiClient.post)
    .mockRejectedValueOnce(new Error())
    .mockReturnValueOnce(reply(true) as never);
  await store().syncFromServer();
  expect(store().isCompleted).toBe(false);
  await store().syncFromServer();
  end();
  expect(store().isCompleted).toBe(true);
  expect(isNewcomer).not.toHaveBeenCalled();
});

test('a status that arrives for somebody who has left is not taken', async () => {
  jest.mocked(apiClient.get).mockImplementationOnce((async () => {
    useAuthStore.setState({ user: { ...user, id: 2 } });
    return reply(true, { onboardingCompleted: true });
  }) as never);
  await store().syncFromServer();
  expect(store()).toMatchObject({ isCompleted: false, isSynced: false });
});
