import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { clock } from '@/platform/clock';
import { appStorage } from '@/platform/storage';
import { wipeLocalData } from '@/services/auth/wipeLocalData';
import { YearReviewBanner } from './YearReviewBanner';

const mockRouter = { push: jest.fn() };
jest.mock('expo-router', () => ({ ...jest.requireActual('expo-router'), useRouter: () => mockRouter }));

test('a banner that was closed stays away from the device, one that cannot be closed does not', async () => {
  const first = await renderInApp(<YearReviewBanner />);
  fireEvent.press(await screen.findByLabelText('Close'));
  await waitFor(async () =>
    expect(await appStorage.getItem('year_review_banner_dismissed_2024')).toBe('true'),
  );
  first.unmount();
  await wipeLocalData();

  const second = await renderInApp(<YearReviewBanner />);
  expect(screen.queryByText('Your Year in Review is Ready!')).toBeNull();
  second.unmount();
  await renderInApp(<YearReviewBanner dismissible={false} />);
  await screen.findByText('Your Year in Review is Ready!');
  expect(screen.queryByLabelText('Close')).toBeNull();
});

test('a press opens the year that the banner names, or goes where it is told', async () => {
  jest.spyOn(clock, 'now').mockReturnValue(new Date(2027, 0, 5).getTime());
  const onPress = jest.fn();
  const { rerender } = await renderInApp(<YearReviewBanner dismissible={false} onPress={onPress} />);
  fireEvent.press(await screen.findByText('See your 2026 journey'));
  expect([onPress.mock.calls.length, mockRouter.push.mock.calls]).toEqual([1, []]);
  rerender(<YearReviewBanner dismissible={false} />);
  fireEvent.press(screen.getByText('See your 2026 journey'));
  expect(mockRouter.push.mock.calls).toEqual([['/year-review']]);
});
