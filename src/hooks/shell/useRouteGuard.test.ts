import { renderHook } from '@testing-library/react-native';
import { useRouteGuard } from './useRouteGuard';

const mockReplace = jest.fn();
jest.mock('expo-router', () => ({ router: { replace: (route: string) => mockReplace(route) } }));

const tasks = { path: '/tasks', segments: ['(app)', '(tasks)', 'tasks'] };
const login = { path: '/login', segments: ['(auth)', 'login'] };
const signedOut = { signedIn: false, onboarded: true, initialising: false, launchRoute: '/launch' };
const signedIn = { ...signedOut, signedIn: true };

const guard = (state: Parameters<typeof useRouteGuard>[0]) =>
  renderHook(useRouteGuard, { initialProps: state }).rerender;

beforeEach(() => {
  jest.useFakeTimers();
  mockReplace.mockReset();
});

test('nobody is moved before the user is known, and then once', () => {
  const change = guard({ ...signedOut, ...tasks, initialising: true });
  jest.runAllTimers();
  expect(mockReplace).not.toHaveBeenCalled();
  change({ ...signedOut, ...tasks });
  jest.advanceTimersByTime(0);
  change({ ...signedOut, path: '/', segments: [] });
  change({ ...signedOut, ...login });
  jest.runAllTimers();
  expect(mockReplace.mock.calls).toEqual([['/(auth)/login']]);
});

test('a change of mind before the move leaves only the last target', () => {
  const change = guard({ ...signedOut, path: '/', segments: [] });
  change({ ...signedIn, path: '/', segments: [] });
  jest.advanceTimersByTime(0);
  expect(mockReplace.mock.calls).toEqual([['/launch']]);
});

test('a hurried step back after the move is undone too', () => {
  const change = guard({ ...signedOut, ...tasks });
  jest.advanceTimersByTime(0);
  change({ ...signedOut, ...login });
  change({ ...signedOut, ...tasks });
  jest.advanceTimersByTime(1000);
  expect(mockReplace).toHaveBeenCalledTimes(2);
  change({ ...signedOut, ...login });
  jest.runAllTimers();
  expect(mockReplace).toHaveBeenCalledTimes(2);
});
