import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { FocusMode } from '@/domain/focus/focusRecords';
import { impact } from '@/platform/haptics';
import type { FocusTimerState } from '@/store/focus/focusState';
import type { ZenDialGestures } from '../props';
import { dialControls } from './dialControls';
import { ModeButtons } from './ModeButtons';
import { useDialSetting } from './useDialSetting';

interface ZenTimerDialProps extends ZenDialGestures {
  size: number;
  timerState: FocusTimerState;
  currentMode: FocusMode;
  isDark?: boolean;
  /** What the clock shows at rest, for those who don't see it. */
  minutes: number;
  /** Gets the minutes while they are being set, else null. */
  children: (minutes: number | null) => ReactNode;
}

/**
 * The surface that a clock lies on. While the timer is idle a finger that rests on it begins to set a length, and may
 * wind on around the clock or leave on a mode's button.
 */
export function ZenTimerDial(props: ZenTimerDialProps) {
  const { size, timerState, currentMode, isDark = false, minutes, children } = props;
  const { onTap, onHoldWhileActive, onPickDuration, onStepDuration, onPickMode } = props;
  const { t } = useLocalization();
  const isIdle = timerState === 'idle';
  const options = (onPickMode && props.modeOptions) || NO_OPTIONS;
  const modes = options.map(({ key }) => key);
  const touch = useDialSetting({ size, modes, onPickDuration, onStepDuration, onPickMode });
  const setting = isIdle ? touch.setting : null;
  const canHold = !isIdle && onHoldWhileActive !== undefined;

  // The gestures get members of objects: functions that stand there themselves would be readied for the second thread.
  const press = {
    hold() {
      impact('medium');
      onHoldWhileActive?.();
    },
    tap(_finger: object, isWhole: boolean) {
      if (isWhole) onTap();
    },
  };
  const drag = () =>
    Gesture.Pan()
      .runOnJS(true)
      .activateAfterLongPress(DRAG_AFTER_MS)
      .onStart(touch.begin)
      .onUpdate(touch.move)
      .onEnd(touch.end)
      .onFinalize(touch.leave);
  const hold = () => Gesture.LongPress().runOnJS(true).minDuration(HOLD_MS).onStart(press.hold);
  const tap = Gesture.Tap().runOnJS(true).maxDuration(LONGEST_TAP_MS).onEnd(press.tap);
  // Only those that can be made: in a browser a tap would wait for ever for one that is disabled.
  const first = isIdle ? [drag()] : canHold ? [hold()] : [];
  const controls = dialControls({
    label: t(isIdle ? 'focus.select_duration' : PRESS_TEXTS[timerState]),
    value: setting?.minutes ?? minutes,
    valueText: t('focus.insights.duration_minutes', { count: setting?.minutes ?? minutes }),
    pressText: t(setting ? 'focus.start_focus' : PRESS_TEXTS[timerState]),
    onPress: setting ? touch.confirm : onTap,
    onStep: isIdle ? (by) => touch.step(by, minutes) : undefined,
    onHold: canHold ? onHoldWhileActive : undefined,
    holdText: t('focus.stop'),
    onLeave: touch.leave,
  });

  return (
    <GestureDetector
      gesture={Gesture.Exclusive(...first, tap)}
      touchAction="none"
      userSelect="none"
      enableContextMenu={false}
    >
      <View collapsable={false} style={[styles.dial, { width: size, height: size }]} {...controls}>
        {children(setting?.minutes ?? null)}
        {setting?.isByFinger && options.length > 0 ? (
          <ModeButtons options={options} current={currentMode} hovered={setting.mode} isDark={isDark} />
        ) : null}
      </View>
    </GestureDetector>
  );
}

/** Milliseconds. A finger that rests this long begins to set the length. */
const DRAG_AFTER_MS = 350;
const HOLD_MS = 500;
const LONGEST_TAP_MS = 300;

const NO_OPTIONS: NonNullable<ZenDialGestures['modeOptions']> = [];

const PRESS_TEXTS = {
  idle: 'focus.select_duration',
  running: 'focus.pause',
  paused: 'focus.resume',
  completed: 'focus.start_focus',
} as const;

const styles = StyleSheet.create({ dial: { borderRadius: 999, alignSelf: 'center' } });
