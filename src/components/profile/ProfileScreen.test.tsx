/*
 * Draws the whole profile screen with the HTTP client replaced, so that the real hooks and stores
 * work on prepared answers. A test first sets what the client answers, then opens the screen,
 * which also lets the requests settle, and then looks at the texts. Stores outlive a test, so the
 * wipe that belongs to signing out runs before each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import { renderInApp } from '@/components/ui/testing';
import type { AppUser } from '@/domain/account/appUser';
import { pause } from '@/platform/clock';
import { flushPersisted } from '@/platform/persistStorage';
import { clearsAtSignOut } from '@/services/auth/signOutWipe';
import { apiClient } from '@/services/http/apiClient';
import { whileSignedIn } from '@/services/http/whileSignedIn';
import { useAuthStore } from '@/store/account/auth';
import { useTaskHeatmapStore } from '@/store/profile/taskHeatmap';
import { ProfileScreen } from './ProfileScreen';

// Focus becomes a plain effect here, so mounting counts as a visit. React is fetched inside the
// factory because Jest lifts the mock above the imports.
jest.mock('expo-router', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
  useRoute: () => ({ key: 'profile' }),
  router: { push: jest.fn() },
}));
jest.mock('@/services/http/apiClient', () => ({ apiClient: { get: jest.fn() } }));

/**
 * Keyed by path; a path that is not listed is answered with an empty object.
 */
const answers: Record<string, unknown> = {
  '/api/profile/stats': { currentStreak: 3, totalFocusTime: 9000, completedSessions: 5, completedTasks: 7 },
  '/api/profile/shortcuts': { pinned: ['fridge', 'health'], more: ['habits', 'routine', 'subscriptions'] },
  '/api/tasks/stats/heatmap': { '2026-12-24': 2 },
};
const answerWith = (get: (path: string) => Promise<unknown>) =>
  jest.mocked(apiClient.get).mockImplementation(get as unknown as typeof apiClient.get);
const answer = async (path: string) => ({ data: { success: true, data: answers[path] ?? {} } });

/** The screen is drawn before anything is asked. */
async function open(): Promise<void> {
  await renderInApp(<ProfileScreen />);
  // Gives the requests a turn to finish inside act, so that their state updates are drawn before a
  // test looks.
  await act(() => pause(0));
}

const leave = () =>
  act(() => {
    for (const clear of clearsAtSignOut) clear();
  });

afterAll(flushPersisted);
beforeEach(() => {
  for (const kind of ['warn', 'log'] as const) jest.spyOn(console, kind).mockImplementation();
  leave();
});

test('the profile tells what the service counts, and opens the apps in the user’s order', async () => {
  answerWith(answer);
  await open();
  // The 9000 is read as seconds: two and a half hours, of which the whole 2h are shown.
  for (const figure of [
    'Focus Streak Days 3',
    'Total Focus Time 2h',
    'Completed Tasks 7',
    'Focus Sessions 5',
  ]) {
    screen.getByLabelText(figure);
  }
  // The first button is skipped. The others are the two pinned apps in their given order and the
  // way to all apps; those under "more" open nothing here.
  for (const button of screen.getAllByRole('button').slice(1)) fireEvent.press(button);
  expect(jest.mocked(router.push).mock.calls.flat()).toEqual(['/fridge', '/health', '/profile-apps']);
});

test('a first visit without a network shows the half year empty and does not wait for it', async () => {
  answerWith(() => Promise.reject(new Error('Network Error')));
  await open();
  // This title belongs to the heatmap, which the screen replaces with a spinner while loading.
  // Finding it proves that loading has ended despite the failure.
  screen.getByText('Task Trail');
});

test('answers for a user who has left are not shown to the next one', async () => {
  // The promise runs its callback at once, so arrive is the real resolver before anything uses it.
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  useAuthStore.setState({ user: { id: 'u1' } as AppUser });
  answerWith((path) => whileSignedIn(undefined, () => arrival.then(() => answer(path))));
  await open();
  await act(async () => useAuthStore.setState({ user: null }));
  leave();
  // The answers are let go after the user is gone and the stores are wiped. Let go earlier, they
  // would be wiped too and the test would prove nothing.
  await act(async () => arrive());
  screen.getByLabelText('Completed Tasks 0');
  expect(useTaskHeatmapStore.getState().heatmapData).toBeNull();
});
