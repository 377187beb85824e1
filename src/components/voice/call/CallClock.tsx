import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { TEXT_SIZE } from '@/components/ui/theme';
import { runningTime } from '@/domain/time/runningTime';
import { clock } from '@/platform/clock';
import { eachSecond } from '@/platform/eachSecond';
import { CALL_PALETTE } from './callStyles';

/** How long the call has lasted. Only this text is drawn anew each second. */
export function CallClock({ startedAt }: { startedAt: number | null }) {
  const seconds = useCallDuration(startedAt);
  return <Text style={styles.time}>{runningTime(seconds)}</Text>;
}

/** Whole seconds since that moment; 0 before it. */
export function useCallDuration(startedAt: number | null): number {
  const [now, setNow] = useState(() => clock.now());
  useEffect(() => (startedAt === null ? undefined : eachSecond(() => setNow(clock.now()))), [startedAt]);
  return startedAt === null ? 0 : Math.max(0, Math.floor((now - startedAt) / 1000));
}

const styles = StyleSheet.create({
  time: { color: CALL_PALETTE.textSecondary, fontSize: TEXT_SIZE.field, fontVariant: ['tabular-nums'] },
});
