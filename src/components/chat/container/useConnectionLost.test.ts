import { act, renderHook } from '@testing-library/react-native';
import { websocketService } from '@/services/socket/websocketService';
import { useConnectionLost } from './useConnectionLost';

let mockIsActive = true;
let mockTellApp: (active: boolean) => void = () => {};
jest.mock('@/platform/appState', () => ({
  ...jest.requireActual('@/platform/appState'),
  isAppActive: () => mockIsActive,
  onAppStateChange(listener: typeof mockTellApp) {
    mockTellApp = listener;
    return () => {};
  },
}));

test('a connection that is gone for a moment, or behind the app, is not missed', () => {
  jest.useFakeTimers();
  let isConnected = false;
  let tellConnection: (connected: boolean) => void = () => {};
  jest.spyOn(websocketService, 'isConnected').mockImplementation(() => isConnected);
  jest.spyOn(websocketService, 'onConnectionChange').mockImplementation((listener) => {
    tellConnection = listener;
    return () => {};
  });
  const { result } = renderHook(() => useConnectionLost());
  const after = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    return result.current;
  };
  const setActive = (active: boolean) => {
    mockIsActive = active;
    act(() => mockTellApp(active));
  };
  const connect = (connected: boolean) => {
    isConnected = connected;
    act(() => tellConnection(connected));
  };

  expect(after(2400)).toBe(false);
  connect(true);
  expect(after(5000)).toBe(false);
  connect(false);
  expect(after(2500)).toBe(true);
  setActive(false);
  expect(after(5000)).toBe(false);
  setActive(true);
  expect([after(2400), after(100)]).toEqual([false, true]);
  connect(true);
  expect(result.current).toBe(false);
});
