import { renderHook } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { replaceClock } from '@/platform/clock';
import { strayTaps, useLayer } from './strayTaps';

test('the second tap of a double tap presses nothing in a layer that came or went with the first', async () => {
  let now = 1000;
  const restoreClock = replaceClock({ now: () => now });
  const isStopped = (after: number, pageX: number) => {
    now += after;
    return strayTaps.onStartShouldSetResponderCapture({
      nativeEvent: { pageX, pageY: 0 },
    } as GestureResponderEvent);
  };
  const { rerender } = await renderHook(useLayer, { initialProps: false });
  expect([isStopped(0, 100), isStopped(150, 100)]).toEqual([false, false]);
  rerender(true);
  expect([isStopped(150, 110), isStopped(0, 200), isStopped(150, 200)]).toEqual([true, false, false]);
  rerender(false);
  expect([isStopped(150, 200), isStopped(151, 200)]).toEqual([true, false]);
  // A screen comes before the one that it replaces has gone.
  const first = await renderHook(useLayer, { initialProps: true });
  expect(isStopped(1000, 200)).toBe(false);
  rerender(true);
  first.rerender(false);
  expect(isStopped(150, 200)).toBe(true);
  restoreClock();
});
