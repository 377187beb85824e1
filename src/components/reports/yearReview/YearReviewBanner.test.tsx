import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { appStorage } from '@/platform/storage';
import { YearReviewBanner } from './YearReviewBanner';

test('a banner that was closed stays away, one that cannot be closed does not, and a press goes where it is told', async () => {
  const onPress = jest.fn();
  const first = await renderInApp(<YearReviewBanner onPress={onPress} />);
  fireEvent.press(await screen.findByText('Your Year in Review is Ready!'));
  expect(onPress).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByLabelText('Close'));
  await waitFor(async () =>
    expect(await appStorage.getItem('year_review_banner_dismissed_2024')).toBe('true'),
  );
  first.unmount();

  const second = await renderInApp(<YearReviewBanner />);
  expect(screen.queryByText('Your Year in Review is Ready!')).toBeNull();
  second.unmount();
  await renderInApp(<YearReviewBanner dismissible={false} />);
  await screen.findByText('Your Year in Review is Ready!');
  expect(screen.queryByLabelText('Close')).toBeNull();
});
