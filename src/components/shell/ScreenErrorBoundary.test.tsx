import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { logClientError } from '@/services/clientErrorLog';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';

jest.mock('expo-router', () => ({ router: {} }));
jest.mock('@/services/clientErrorLog', () => ({ logClientError: jest.fn() }));
jest.mock('./ScreenRecovery', () => {
  const { Text } = jest.requireActual('react-native');
  return { ScreenRecovery: ({ onRetry }: { onRetry: () => void }) => <Text onPress={onRetry}>Retry</Text> };
});

let isBroken = true;

function Task() {
  if (isBroken) throw new Error('no task');
  return <Text>Task</Text>;
}

test('an error stays in its screen, is reported, and the screen can be tried again', () => {
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <>
      <ScreenErrorBoundary screen="task/[id]">
        <Task />
      </ScreenErrorBoundary>
      <Text>Tab bar</Text>
    </>,
  );
  screen.getByText('Tab bar');
  expect(logClientError).toHaveBeenCalledWith(
    'screen',
    expect.objectContaining({ message: 'no task' }),
    expect.objectContaining({ screen: 'task/[id]' }),
  );
  isBroken = false;
  fireEvent.press(screen.getByText('Retry'));
  screen.getByText('Task');
});
