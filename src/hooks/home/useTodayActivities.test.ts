import { act, renderHook } from '@testing-library/react-native';
import { makeHabit } from '@/domain/habits/habitFixture';
import { makeTask } from '@/domain/tasks/taskFixture';
import { toLocalTimeText } from '@/domain/time/convertTime';
import { flushPersisted } from '@/platform/persistStorage';
import { apiClient } from '@/services/http/apiClient';
import { useTodayActivities } from './useTodayActivities';

jest.mock('expo-router', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));
jest.mock('@/services/http/apiClient', () => ({ apiClient: { get: jest.fn() } }));

afterAll(flushPersisted);

test('on a new device the day comes as a whole', async () => {
  const waiting: [string, () => void][] = [];
  const now = new Date().toISOString();
  const pagination = { page: 1, totalPages: 1 };
  const answers = {
    '/api/tasks?status=PENDING': {
      pagination,
      tasks: [makeTask({ id: 1, title: 'Call Jo', dueAt: now, dueAtLocal: toLocalTimeText(now) })],
    },
    '/api/tasks?status=COMPLETED': {
      pagination,
      tasks: [makeTask({ id: 3, title: 'Pay the rent', status: 'COMPLETED', completedAt: now })],
    },
    '/api/habits': [makeHabit({ id: 2, title: 'Read' })],
    '/api/health': { activity: null, medications: { plans: [] } },
  };
  jest.mocked(apiClient.get).mockImplementation(
    (path) =>
      new Promise((resolve) => {
        const data = Object.entries(answers).find(([start]) => path.startsWith(start))?.[1];
        waiting.push([path, () => resolve({ data: { success: true, data } })]);
      }) as never,
  );
  const { result } = renderHook(useTodayActivities);
  await act(async () => {});
  const seen: unknown[] = [];
  for (const [, answer] of waiting) {
    seen.push(result.current.state);
    await act(async () => answer());
  }
  expect(seen).toEqual(seen.map(() => 'loading'));
  expect([result.current.state, result.current.items.map(({ title }) => title)]).toEqual([
    'ready',
    ['Call Jo', 'Pay the rent', 'Read'],
  ]);
});
