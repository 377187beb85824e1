import { useIsFocused } from 'expo-router';
import { useFocusHistoryStore } from '@/store/focusHistory';
import type { ZenClockProps } from '../props';
import { ClockPicture } from './ClockPicture';
import { useClockTime } from './useClockTime';
import { ZenTimerDial } from './ZenTimerDial';

/**
 * A clock on the wall, on which the focus timer is a ring: it starts at the minute hand and ends where that hand will
 * be when the time is over. Only this part of a screen follows the seconds.
 */
export function ZenClock(props: ZenClockProps) {
  const isSeen = useIsFocused();
  const time = useClockTime(isSeen);
  const records = useFocusHistoryStore((state) => state.records);
  return (
    <ZenTimerDial {...props} minutes={Math.ceil(time.timeLeft / 60)}>
      {(minutes) => <ClockPicture {...props} {...time} minutes={minutes} records={records} isSeen={isSeen} />}
    </ZenTimerDial>
  );
}
