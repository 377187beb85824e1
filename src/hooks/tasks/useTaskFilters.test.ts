import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import type { TaskQuery } from '@/domain/tasks/taskQuery';
import { useTaskFilters } from './useTaskFilters';

let mockIsFocused = true;
jest.mock('expo-router', () => ({ useIsFocused: () => mockIsFocused }));

const queries: TaskQuery[] = [];
const note = (query: TaskQuery) => void queries.push(query);

function open() {
  const view = renderHook(() => useTaskFilters(note));
  act(() => jest.advanceTimersByTime(100));
  queries.length = 0;
  return view;
}

beforeEach(() => {
  mockIsFocused = true;
  jest.useFakeTimers({ now: new Date(2024, 4, 7, 22) });
});

test('what is typed quickly makes one query', () => {
  const { result } = open();
  for (const search of ['t', 'ta', 'tax']) {
    act(() => result.current.change({ search }));
    act(() => jest.advanceTimersByTime(50));
  }
  act(() => jest.advanceTimersByTime(100));
  expect(queries).toMatchObject([{ search: 'tax', todayDate: '2024-05-07' }]);
});

test('a card shows its tasks at once, and the same query follows, so that nothing is loaded twice', () => {
  const { result } = open();
  act(() => result.current.change({ search: 'tax', priority: 'HIGH' }));
  act(() => result.current.chooseCard('COMPLETED'));
  expect(queries).toEqual([{ sortBy: 'completedAt', sortOrder: 'desc', status: 'COMPLETED' }]);
  expect(result.current.chipStatus).toBe('');
  act(() => jest.advanceTimersByTime(100));
  expect(JSON.stringify(queries[1])).toBe(JSON.stringify(queries[0]));

  act(() => result.current.change({ status: 'PENDING' }));
  expect(result.current.chipStatus).toBe('PENDING');
});

test('whoever comes back the next morning gets the new day', () => {
  const heard: ((state: 'active') => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    heard.push(listener as (typeof heard)[number]);
    return { remove() {} } as ReturnType<typeof AppState.addEventListener>;
  });
  const { rerender } = open();
  jest.setSystemTime(new Date(2024, 4, 8, 7));
  act(() => heard.at(-1)?.('active'));
  expect(queries.at(-1)?.todayDate).toBe('2024-05-08');

  mockIsFocused = false;
  rerender({});
  jest.setSystemTime(new Date(2024, 4, 9, 7));
  mockIsFocused = true;
  rerender({});
  expect(queries.at(-1)?.todayDate).toBe('2024-05-09');
});
