import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { TrackedSubscription } from '@/domain/subscriptions/subscription';
import { toDayKey } from '@/domain/time/wallTime';
import { CancelSubscriptionSheet } from './CancelSubscriptionSheet';

test('a trial was cancelled on any day before its first charge', async () => {
  const startDate = toDayKey(new Date(Date.now() + 10 * 86_400_000));
  const bill = { name: 'Film club', billingCycle: 'monthly', startDate } as TrackedSubscription;
  const onConfirm = jest.fn();
  await renderInApp(
    <CancelSubscriptionSheet visible bill={bill} onConfirm={onConfirm} onClose={jest.fn()} />,
  );
  fireEvent.press(screen.getByLabelText(/^Cancelled on/));
  fireEvent.press(screen.getByLabelText('Previous month'));
  fireEvent.press(screen.getByText('1'));
  fireEvent.press(screen.getByText('Confirm'));
  fireEvent.press(screen.getByText('Confirm cancellation'));
  const [{ cancelledAt, endsAt }] = onConfirm.mock.lastCall;
  const now = new Date();
  const chosen = new Date(now.getFullYear(), now.getMonth() - 1, 1);
  expect([toDayKey(new Date(cancelledAt)), endsAt]).toEqual([toDayKey(chosen), startDate]);
});
