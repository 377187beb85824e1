import { renderHook } from '@testing-library/react-native';
import { useMove } from './useMove';

const mockCalls: string[] = [];
jest.mock('expo-router', () => ({
  router: {
    canDismiss: () => true,
    dismissAll: () => mockCalls.push('dismiss all'),
    replace: (route: string) => mockCalls.push(route),
  },
}));

const go = (target: string | null, here: string) => {
  const { rerender } = renderHook((place: Parameters<typeof useMove>) => useMove(...place), {
    initialProps: [target, here],
  });
  return (next: string | null, place: string) => rerender([next, place]);
};

beforeEach(() => {
  jest.useFakeTimers();
  mockCalls.length = 0;
});

test('a move leaves nothing open, and happens once whatever the router passes on its way', () => {
  const change = go('/login', '/tasks');
  jest.advanceTimersByTime(0);
  change('/login', '/');
  change(null, '/login');
  jest.runAllTimers();
  expect(mockCalls).toEqual(['dismiss all', '/login']);
});

test('a change of mind before the move leaves only the last target', () => {
  const change = go('/login', '/');
  change('/home', '/');
  jest.advanceTimersByTime(0);
  expect(mockCalls).toEqual(['dismiss all', '/home']);
});

test('a hurried step back after the move is undone too', () => {
  const change = go('/login', '/tasks');
  jest.advanceTimersByTime(0);
  change(null, '/login');
  change('/login', '/tasks');
  jest.advanceTimersByTime(1000);
  expect(mockCalls).toHaveLength(4);
  change(null, '/login');
  jest.runAllTimers();
  expect(mockCalls).toHaveLength(4);
});
