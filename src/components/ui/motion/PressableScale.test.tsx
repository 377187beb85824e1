import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { renderInApp } from '@/components/ui/testing';
import { PressableScale } from './PressableScale';

test('a button that is held while motion is switched off gets its full size back', async () => {
  const listen = jest.spyOn(AccessibilityInfo, 'addEventListener');
  await renderInApp(<PressableScale testID="button" />);
  const button = screen.getByTestId('button');
  const hasSize = (size: number) =>
    waitFor(() =>
      expect(getAnimatedStyle(button)).toMatchObject({ transform: [{ scale: { value: size } }] }),
    );
  fireEvent(button, 'pressIn');
  await hasSize(0.95);
  const [[, onChange]] = listen.mock.calls as unknown as [['reduceMotionChanged', (isOn: boolean) => void]];
  act(() => onChange(true));
  fireEvent(button, 'pressOut');
  await hasSize(1);
});
