import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { TIMER_CONFIGS } from '@/domain/focus/focusRecords';
import { useFocusStore } from '@/store/focus/focus';
import { userStore } from '@/store/userStore';
import { CardFrame } from './CardFrame';

interface Props {
  sessionId: number;
  mode: 'focus' | 'countup';
  durationMinutes?: number;
  onPress?: () => void;
}

/** What the cards of all messages know of sessions by their ids. */
const useSeenSessions = userStore<{ asked: number[]; completed: number[] }>(() => ({
  asked: [],
  completed: [],
}));

/** The clock of a session that the assistant has started; it ticks as long as that runs. */
export function FocusPreviewCard({ sessionId, mode, durationMinutes = 25, onPress }: Props) {
  const { colors } = useThemeContext();
  const timeLeft = useFocusStore((state) => (state.activeSession?.id === sessionId ? state.timeLeft : null));
  const state = useFocusStore((store) => (store.activeSession?.id === sessionId ? store.timerState : null));
  const wasCompleted = useSeenSessions(({ completed }) => completed.includes(sessionId));
  useEffect(() => askOnce(sessionId), [sessionId]);
  const isCompleted = state === 'completed';
  useEffect(() => {
    if (isCompleted) useSeenSessions.setState(({ completed }) => ({ completed: [...completed, sessionId] }));
  }, [isCompleted, sessionId]);

  const isLive = timeLeft !== null && (state === 'running' || state === 'paused');
  const planned = mode === 'countup' ? '--:--' : clockText(durationMinutes * 60);
  const color = isLive ? TIMER_CONFIGS[mode].color : colors.textSecondary;
  return (
    <CardFrame onPress={onPress} style={styles.card}>
      {!isLive && (isCompleted || wasCompleted) ? <Text style={styles.firework}>🎆</Text> : null}
      <Text style={[styles.time, { color }]}>{isLive ? clockText(timeLeft) : planned}</Text>
    </CardFrame>
  );
}

/** The device may not have heard of the session yet. */
function askOnce(sessionId: number): void {
  if (useSeenSessions.getState().asked.includes(sessionId)) return;
  useSeenSessions.setState(({ asked }) => ({ asked: [...asked, sessionId] }));
  const { timerState, activeSession, actions } = useFocusStore.getState();
  const isBusy = timerState === 'running' || timerState === 'paused';
  if (!isBusy && activeSession?.id !== sessionId) void actions.refreshContext();
}

/** Minutes and seconds; from an hour on hours and minutes. */
function clockText(seconds: number): string {
  const whole = Math.max(0, Math.floor(seconds));
  const parts = whole >= 3600 ? [whole / 3600, (whole % 3600) / 60] : [whole / 60, whole % 60];
  return parts.map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  firework: { fontSize: 32 },
  time: { fontSize: 44, fontWeight: '700', fontVariant: ['tabular-nums'] },
});
