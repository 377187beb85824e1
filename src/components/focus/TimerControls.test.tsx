import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { replaceClock } from '@/platform/clock';
import { TimerControls } from './TimerControls';

test('a double tap on the start ends no session', async () => {
  let passed = 1000;
  const restore = replaceClock({ passed: () => passed });
  const onComplete = jest.fn();
  const others = { onToggle: jest.fn(), onStuck: jest.fn(), onReset: jest.fn() };
  await renderInApp(
    <TimerControls
      {...others}
      timerState="running"
      currentMode="focus"
      focusPrimaryColor="#000000"
      onComplete={onComplete}
    />,
  );
  passed += 150;
  fireEvent.press(screen.getByText('I Completed'));
  expect(onComplete).not.toHaveBeenCalled();
  passed += 400;
  fireEvent.press(screen.getByText('I Completed'));
  expect(onComplete).toHaveBeenCalledTimes(1);
  restore();
});
