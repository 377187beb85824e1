import { fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import { renderInApp } from '@/components/ui/testing';
import { apiClient } from '@/services/http/apiClient';
import { ProfileScreen } from './ProfileScreen';

jest.mock('expo-router', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
  Stack: { Screen: () => null },
  router: { push: jest.fn() },
}));
jest.mock('@/services/http/apiClient', () => ({ apiClient: { get: jest.fn() } }));

const answers: Record<string, unknown> = {
  '/api/profile/stats': { currentStreak: 3, totalFocusTime: 9000, completedSessions: 5, completedTasks: 7 },
  '/api/profile/shortcuts': { pinned: ['fridge', 'health'], more: ['habits', 'routine', 'subscriptions'] },
};

test('the profile tells what the service counts, and opens the apps in the user’s order', async () => {
  const answer = async (path: string) => ({ data: { success: true, data: answers[path] ?? {} } });
  jest.mocked(apiClient.get).mockImplementation(answer as unknown as typeof apiClient.get);
  await renderInApp(<ProfileScreen />);
  for (const figure of [
    'Focus Streak Days 3',
    'Total Focus Time 2h',
    'Completed Tasks 7',
    'Focus Sessions 5',
  ]) {
    screen.getByLabelText(figure);
  }
  for (const button of screen.getAllByRole('button').slice(1)) fireEvent.press(button);
  expect(jest.mocked(router.push).mock.calls.flat()).toEqual(['/fridge', '/health', '/profile-apps']);
});
