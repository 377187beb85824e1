import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { lazyScreen } from './lazyScreen';

jest.mock('./ScreenLoadFailed');

const LoadFailed = ({ onRetry }: { onRetry: () => void }) => <Text onPress={onRetry}>Again</Text>;

test('a screen whose code could not be had is there after another try', async () => {
  const fetch = jest
    .fn()
    .mockRejectedValueOnce(new Error('No network'))
    .mockResolvedValue(() => <Text>The screen</Text>);
  const Screen = lazyScreen(fetch, { LoadFailed });
  render(<Screen />);
  await act(async () => {});
  fireEvent.press(screen.getByText('Again'));
  await act(async () => {});
  screen.getByText('The screen');
});
