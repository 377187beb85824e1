import { useIsFocused } from 'expo-router';
import { useFocusStore } from '@/store/focus/focus';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import type { ZenClockProps } from '../props';
import { ClockPicture } from './ClockPicture';
import { useClockTime } from './useClockTime';
import { ZenTimerDial } from './ZenTimerDial';

/**
 * A clock on the wall, on which the focus timer is a ring: it starts at the minute hand and ends where that hand will
 * be when the time is over.
 */
export function ZenClock(props: ZenClockProps) {
  const minutesLeft = useFocusStore(({ timeLeft }) => Math.ceil(timeLeft / 60));
  return (
    <ZenTimerDial {...props} minutes={minutesLeft}>
      {(minutes) => <LivePicture {...props} minutes={minutes} />}
    </ZenTimerDial>
  );
}

/** All that is drawn anew with each second. */
function LivePicture(props: ZenClockProps & { minutes: number | null }) {
  const isSeen = useIsFocused();
  const time = useClockTime(isSeen);
  const records = useFocusHistoryStore((state) => state.records);
  return <ClockPicture {...props} {...time} records={records} isSeen={isSeen} />;
}
