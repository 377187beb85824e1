import { lazyScreen } from '@/components/shell/lazyScreen';

const CalendarScreen = lazyScreen(
  async () => (await import('@/components/calendar/CalendarScreen')).CalendarScreen,
);

export default function CalendarRoute() {
  return <CalendarScreen />;
}
