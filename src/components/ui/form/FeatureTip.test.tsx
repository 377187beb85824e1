import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { appStorage } from '@/platform/storage';
import { FeatureTip } from '.';

test('a tip that was closed stays away, and one that cannot be looked up does not show', async () => {
  const tip = <FeatureTip tipKey="breakdown" tips={['Begin small']} />;
  const first = await renderInApp(tip);
  fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByText('Begin small')).toBeNull();
  first.unmount();
  const second = await renderInApp(tip);
  expect(screen.queryByText('Begin small')).toBeNull();
  second.unmount();

  jest.spyOn(appStorage, 'getItem').mockRejectedValueOnce(new Error('full'));
  await renderInApp(<FeatureTip tipKey="other" tips={['Begin small']} />);
  expect(screen.queryByText('Begin small')).toBeNull();
});

test('a screen that decides itself hears of the close button', async () => {
  const onDismiss = jest.fn();
  await renderInApp(<FeatureTip tipKey="form" tips={['Begin small']} visible onDismiss={onDismiss} />);
  fireEvent.press(screen.getByLabelText('Close'));
  expect(onDismiss).toHaveBeenCalledTimes(1);
  screen.getByText('Begin small');
});
