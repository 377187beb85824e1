import { act, renderHook } from '@testing-library/react-native';
import { useLateValue } from './useLateValue';

test('a tap that is over before the next drawing ends what it has begun', () => {
  const { result } = renderHook(() => useLateValue(1));
  const [, inUse] = result.current;
  act(() => {
    inUse().set(0.9);
    inUse().set(1);
  });
  expect(result.current[0]?.get()).toBe(1);
});
