import { act, render } from '@testing-library/react-native';
import { onServiceRecovered, suspectOutage } from '@/services/reachability';
import { NetworkProvider, useNetworkContext } from './NetworkProvider';

let mockReturnToApp: () => void;
let mockDeviceChange: () => void;
jest.mock('@/platform/appState', () => ({
  isAppActive: () => true,
  onAppActive: (listener: () => void) => {
    mockReturnToApp = listener;
    return () => {};
  },
}));
jest.mock('@/platform/networkEvents', () => ({
  onNetworkEvent: (listener: () => void) => {
    mockDeviceChange = listener;
    return () => {};
  },
}));

let network: ReturnType<typeof useNetworkContext>;
const ask = jest.fn();

function Probe() {
  network = useNetworkContext();
  return null;
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const answer = (status: number) => async () => new Response('{}', { status });
const silence = async () => {
  throw new TypeError('Network request failed');
};

beforeEach(async () => {
  jest.useFakeTimers();
  globalThis.fetch = ask.mockReset().mockImplementation(answer(200));
  render(
    <NetworkProvider>
      <Probe />
    </NetworkProvider>,
  );
  expect(network).toMatchObject({ isConnected: true, connectionType: 'unknown', isInternetReachable: null });
  await pass(5000);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(network).toMatchObject({ isConnected: true, connectionType: 'wifi', isInternetReachable: true });
});

test('a service that goes away in mid-use is noticed and waited for', async () => {
  const recovered = jest.fn();
  const forget = onServiceRecovered(recovered);
  ask.mockImplementation(silence);
  suspectOutage();
  suspectOutage();
  await pass(0);
  expect(network).toMatchObject({ isConnected: false, connectionType: 'none' });
  expect(ask).toHaveBeenCalledTimes(2);

  suspectOutage();
  await pass(60_000);
  expect(ask.mock.calls.length).toBeLessThan(8);

  ask.mockImplementation(answer(200));
  await pass(30_000);
  expect(network).toMatchObject({ isConnected: true, connectionType: 'wifi' });
  expect(recovered).toHaveBeenCalledTimes(1);
  const asked = ask.mock.calls.length;
  await pass(600_000);
  expect(ask).toHaveBeenCalledTimes(asked);
  forget();
});

test('the return to the foreground asks once, and an error status counts as unreachable', async () => {
  ask.mockImplementation(answer(500));
  mockReturnToApp();
  mockReturnToApp();
  await pass(0);
  expect(ask).toHaveBeenCalledTimes(2);
  expect(network.isConnected).toBe(false);
});

test('a device that regains its connection is back at once', async () => {
  ask.mockImplementation(silence);
  mockDeviceChange();
  await pass(0);
  expect(network.isConnected).toBe(false);
  ask.mockImplementation(answer(200));
  mockDeviceChange();
  await pass(0);
  expect(network.isConnected).toBe(true);
});

test('a service that never answers is given up after five seconds', async () => {
  ask.mockImplementation(
    (_url, { signal }) =>
      new Promise((_, reject) => signal.addEventListener('abort', () => reject(new Error('Aborted')))),
  );
  suspectOutage();
  await pass(4900);
  expect(network.isConnected).toBe(true);
  await pass(200);
  expect(network.isConnected).toBe(false);
});
