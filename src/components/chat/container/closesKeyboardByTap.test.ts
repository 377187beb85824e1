import { Keyboard } from 'react-native';
import { closesKeyboardByTap } from './closesKeyboardByTap';

test.each([
  ['a tap', 9, 100, 1],
  ['a scroll', 10, 100, 0],
  ['a long press', 0, 500, 0],
])('%s over %d points in %d ms closes the keyboard %d times', (_, way, ms, times) => {
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockReset();
  const { onTouchStart, onTouchEnd } = closesKeyboardByTap();
  const at = (pageX: number, timestamp: number) => ({ nativeEvent: { pageX, pageY: 0, timestamp } }) as never;
  onTouchStart?.(at(50, 1000));
  onTouchEnd?.(at(50 + way, 1000 + ms));
  expect(dismiss).toHaveBeenCalledTimes(times);
});
