import { act, fireEvent, screen } from '@testing-library/react-native';
import type { AxiosResponse } from 'axios';
import { router } from 'expo-router';
import { pickWishPhotos } from '@/components/photo/chatPhotos';
import { renderInApp } from '@/components/ui/testing';
import { apiClient } from '@/services/http/apiClient';
import { WishScreen } from './WishScreen';

jest.mock('expo-router', () => ({
  Stack: { Screen: () => null },
  useNavigation: () => ({ isFocused: () => true }),
  router: { canGoBack: () => true, back: jest.fn() },
}));
jest.mock('@/components/photo/chatPhotos', () => ({
  pickWishPhotos: jest.fn(),
  wishPhotosOfLastRun: async () => [],
}));

const reply = (success: boolean) => ({ data: { success } }) as AxiosResponse;

test('a wish that is refused stays with its pictures, and goes out with all of it', async () => {
  jest.mocked(pickWishPhotos).mockResolvedValue(['file:///cat.jpg', 'file:///dog.jpg']);
  const append = jest.spyOn(FormData.prototype, 'append');
  const post = jest.spyOn(apiClient, 'post').mockResolvedValueOnce(reply(false));
  await renderInApp(<WishScreen />);
  fireEvent.changeText(screen.getByPlaceholderText('Title'), 'A map');
  fireEvent.changeText(screen.getByPlaceholderText(/build/), 'Of my errands');
  await act(async () => fireEvent.press(screen.getByLabelText('Add image')));
  await act(async () => fireEvent.press(screen.getByText('Send')));
  expect(router.back).not.toHaveBeenCalled();
  screen.getByDisplayValue('A map');

  append.mockClear();
  post.mockResolvedValueOnce(reply(true));
  await act(async () => fireEvent.press(screen.getByText('Send')));
  expect(append.mock.calls).toMatchObject([
    ['title', 'A map'],
    ['content', 'Of my errands'],
    ['images', { uri: 'file:///cat.jpg' }],
    ['images', { uri: 'file:///dog.jpg' }],
  ]);
  expect(router.back).toHaveBeenCalledTimes(1);
});
