import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { View } from 'react-native';
import { showAlert } from '@/components/ui/dialogs';
import { renderInApp } from '@/components/ui/testing';
import { captureView } from '@/platform/captureView';
import { shareImage } from '@/platform/shareImage';
import { ShareButton } from './ShareButton';

jest.mock('@/components/ui/dialogs', () => ({
  ...jest.requireActual('@/components/ui/dialogs'),
  showAlert: jest.fn(),
}));
jest.mock('@/platform/captureView', () => ({ captureView: jest.fn(async () => 'file:///year.png') }));
jest.mock('@/platform/shareImage', () => ({ shareImage: jest.fn(async () => true) }));

test('a picture goes out once however often one taps, and whoever can share none is told and can try again', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const card = createRef<View>();
  await renderInApp(
    <>
      <View ref={card} />
      <ShareButton cardRef={card} year={2026} />
    </>,
  );
  const share = async (taps: number) => {
    const button = screen.getByRole('button', { name: 'Share with Friends' });
    await act(async () => {
      for (let tap = 0; tap < taps; tap++) fireEvent.press(button);
    });
  };

  await share(2);
  const sharing = { title: 'My 2026 Year in Review', name: 'corvanta-2026' };
  expect(jest.mocked(shareImage).mock.calls).toEqual([['file:///year.png', sharing]]);
  expect(showAlert).not.toHaveBeenCalled();

  jest.mocked(captureView).mockRejectedValueOnce(new Error('No memory'));
  await share(1);
  screen.getByText('Unable to generate share image');

  jest.mocked(shareImage).mockResolvedValueOnce(false);
  await share(1);
  expect(showAlert).toHaveBeenCalledWith('Sharing not available');
});
