import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { PressableScale } from '@/components/ui/motion';
import { readableOn, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { FocusMode } from '@/domain/focus/focusRecords';
import { clock } from '@/platform/clock';
import type { FocusTimerState } from '@/store/focus/focusState';
import { FocusButton } from './FocusButton';

export interface TimerControlsProps {
  timerState: FocusTimerState;
  currentMode: FocusMode;
  /** Behind "I Completed". */
  focusPrimaryColor: string;
  playColor?: string;
  pauseColor?: string;
  onToggle: () => void;
  onComplete: () => void;
  onStuck: () => void;
  onReset: () => void;
}

/** Start and pause, and beside them only what makes sense right now. */
export function TimerControls(props: TimerControlsProps) {
  const { timerState, currentMode, playColor, pauseColor = '#FF6B6B' } = props;
  const { t } = useLocalization();
  const isRunning = timerState === 'running';
  const isPaused = timerState === 'paused';
  const isWork = currentMode === 'focus' || currentMode === 'countup';
  return (
    <View style={styles.controls}>
      <FocusButton
        size={72}
        icon={isRunning ? 'pause-circle' : 'play-circle'}
        color={isRunning ? pauseColor : playColor}
        label={t(isRunning ? 'focus.pause' : isPaused ? 'focus.resume' : 'focus.start_focus')}
        onPress={props.onToggle}
      />
      {isRunning && isWork ? (
        <Pill
          text={t('focus.i_completed')}
          icon="checkmark"
          fill={props.focusPrimaryColor}
          onPress={props.onComplete}
        />
      ) : null}
      {isPaused ? (
        // Where the row is too narrow, the two go below the main button together.
        <View style={styles.pair}>
          <Pill text={t('focus.im_stuck')} onPress={props.onStuck} />
          <Pill text={t('focus.reset')} onPress={props.onReset} />
        </View>
      ) : null}
    </View>
  );
}

const DOUBLE_TAP_MS = 350;

interface PillProps {
  text: string;
  onPress: () => void;
  icon?: RoundedGlyph;
  /** For the one that matters. */
  fill?: string;
}

function Pill({ text, onPress, icon, fill }: PillProps) {
  const { colors } = useThemeContext();
  // The main button makes room for it: the second tap of a double tap on "Start" would end the session.
  const [shownAt] = useState(() => clock.passed());
  const press = () => {
    if (clock.passed() - shownAt >= DOUBLE_TAP_MS) onPress();
  };
  const look = fill ? styles.large : styles.small;
  const color = fill ? readableOn(fill) : colors.text;
  return (
    <PressableScale
      role="button"
      onPress={press}
      style={[styles.pill, look, { backgroundColor: fill ?? withAlpha(colors.text, 0x0d) }]}
    >
      {icon ? <Glyph family="rounded" name={icon} size={20} color={color} /> : null}
      <Text style={[fill ? styles.largeText : styles.smallText, { color }]}>{text}</Text>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    marginTop: 24,
  },
  pair: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16, flexShrink: 1 },
  pill: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  large: { minHeight: 52, borderRadius: 26, paddingHorizontal: 24 },
  small: { minHeight: 44, borderRadius: 22, paddingHorizontal: 20 },
  largeText: { fontSize: 16, fontWeight: '600' },
  smallText: { fontSize: 14, fontWeight: '500' },
});
