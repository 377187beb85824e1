import { StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { type FocusMode, getLocalizedTimerConfigs } from '@/domain/focus/focusRecords';
import type { FocusTimerState } from '@/store/focus/focusState';

interface Props {
  timerState: FocusTimerState;
  currentMode: FocusMode;
  /** Below what it stands with, or in the gap at its top. */
  place: 'below' | 'top';
}

/** What the clock doesn't tell: that it rests, or that it isn't about work. It comes and goes without moving anything. */
export function TimerStatus({ timerState, currentMode, place }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { label, statusText } = getLocalizedTimerConfigs(t)[currentMode];
  const mode = timerState === 'running' ? statusText : label;
  const text = timerState === 'paused' ? t('focus.zen_paused') : currentMode === 'focus' ? '' : mode;
  return (
    <Text
      accessibilityLiveRegion="polite"
      numberOfLines={1}
      style={[styles.text, styles[place], { color: colors.textSecondary }]}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    position: 'absolute',
    left: 0,
    right: 0,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '500',
    textAlign: 'center',
  },
  below: { top: '100%', marginTop: 4 },
  top: { top: 0 },
});
