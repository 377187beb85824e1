import { act } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { DueLine } from './DueLine';

test('a page that is left open overnight counts the days anew', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-10T23:59:30') });
  const { getByText } = await renderInApp(
    <DueLine moment="2026-03-12T09:00" date="Mar 12" status="ACTIVE" />,
  );
  getByText('Mar 12 · 2 days left');
  await act(() => jest.advanceTimersByTime(30_000));
  getByText('Mar 12 · 1 day left');
});
