/*
 * Drives the focus timer's dial and picture from invented states. The chosen name picks an entry
 * of SAMPLES, begun holds when it was chosen, and the time left is worked out from these and the
 * clock's now at each render. ZenTimerDial passes the minutes to its child function, which draws
 * ClockPicture with them. Whatever the dial or the picker reports becomes the text in heard; the
 * handlers here change nothing but this component's state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClockPicture } from '@/components/focus/clock/ClockPicture';
import { useClockTime } from '@/components/focus/clock/useClockTime';
import { ZenTimerDial } from '@/components/focus/clock/ZenTimerDial';
import { DurationPickerModal } from '@/components/focus/DurationPickerModal';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import type { FocusHistoryRecord } from '@/domain/focus/focusHistory';
import { type FocusMode, getLocalizedTimerConfigs } from '@/domain/focus/focusRecords';
import type { FocusTimerState } from '@/store/focus/focusState';
import { Caption, SampleGroup, SampleRow, ShowButton } from '../Sample';

type Sample = {
  timerState: FocusTimerState;
  currentMode: FocusMode;
  /**
   * In seconds; 0 means no planned length and reaches ClockPicture as null.
   */
  planned: number;
  /**
   * In seconds, at the moment the sample is chosen: what remains or, for countup, what has already
   * passed.
   */
  timeLeft: number;
  /**
   * A length in the middle of being set, in minutes. It is used only while the dial passes no
   * minutes of its own.
   */
  minutes?: number;
};

/**
 * With satisfies the entries are checked against Sample while the keys keep their exact names, so
 * the buttons and the state can be typed by them. A new entry gets its button without further
 * work.
 */
const SAMPLES = {
  Idle: { timerState: 'idle', currentMode: 'focus', planned: 0, timeLeft: 1500 },
  Running: { timerState: 'running', currentMode: 'focus', planned: 1500, timeLeft: 1047 },
  Paused: { timerState: 'paused', currentMode: 'focus', planned: 2700, timeLeft: 1312 },
  Countup: { timerState: 'running', currentMode: 'countup', planned: 0, timeLeft: 3725 },
  Break: { timerState: 'running', currentMode: 'shortBreak', planned: 300, timeLeft: 192 },
  'Two hours': { timerState: 'running', currentMode: 'focus', planned: 7200, timeLeft: 5400 },
  'Being set': { timerState: 'idle', currentMode: 'focus', planned: 0, timeLeft: 1500, minutes: 40 },
  'Set past an hour': { timerState: 'idle', currentMode: 'focus', planned: 0, timeLeft: 1500, minutes: 75 },
} satisfies Record<string, Sample>;

/** The focus timer's clock in each of its states; the seconds of those that run go on. */
export function ClockSamples() {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const [name, setName] = useState<keyof typeof SAMPLES>('Idle');
  const [size, setSize] = useState(270);
  const [begun, setBegun] = useState(() => Date.now());
  const [heard, setHeard] = useState('Tap, hold or set it');
  const [isPicking, setIsPicking] = useState(false);
  const { now } = useClockTime(true);

  // Widened to Sample so that the optional minutes can be read whichever entry is chosen.
  const sample: Sample = SAMPLES[name];
  const { timerState, currentMode, planned } = sample;
  // Whole seconds since the sample was chosen, counted only for running ones. If now still dates
  // from before the press, the difference is negative and Math.max makes it 0. With now 4700 ms
  // after begun, run is 4.
  const run = timerState === 'running' ? Math.max(0, Math.floor((now - begun) / 1000)) : 0;
  // Countup grows and the others shrink: after 4 seconds Countup goes from 3725 to 3729 and
  // Running from 1047 to 1043, which the dial gets as 18 minutes, rounded up. A countdown stops at
  // 0 and stays there; no other state follows.
  const timeLeft = currentMode === 'countup' ? sample.timeLeft + run : Math.max(0, sample.timeLeft - run);
  // Shared by the dial and the picture inside it, so that both agree on size, state and colours.
  const look = {
    size,
    timerState,
    currentMode,
    isDark: currentTheme === 'dark',
    textColor: colors.text,
    secondaryTextColor: colors.textSecondary,
    minutesLabel: t('focus.minutes_short'),
  };
  // The start time is renewed with the name; otherwise a running sample would begin with the
  // seconds spent on the one before already counted. Pressing the current sample again therefore
  // restarts it.
  const show = (next: keyof typeof SAMPLES) => {
    setName(next);
    setBegun(Date.now());
  };
  const configs = getLocalizedTimerConfigs(t);
  // The session records are placed on the day of now. Their hours may be fractions, so sessionsOf
  // hands the Date constructor minutes: 10.5 becomes 630 minutes after midnight, which is 10:30
  // local time.
  return (
    <SampleGroup title="The focus timer's clock" from="@/components/focus/clock/ZenClock">
      <SampleRow>
        {(Object.keys(SAMPLES) as (keyof typeof SAMPLES)[]).map((one) => (
          <ShowButton key={one} text={one} selected={one === name} onPress={() => show(one)} />
        ))}
        <ShowButton text="Small" selected={size === 200} onPress={() => setSize(size === 200 ? 270 : 200)} />
        <ShowButton text="Picker" onPress={() => setIsPicking(true)} />
      </SampleRow>
      <View testID="clock-sample" style={styles.clock}>
        <ZenTimerDial
          {...look}
          minutes={Math.ceil(timeLeft / 60)}
          onTap={() => setHeard('Tapped')}
          onHoldWhileActive={() => setHeard('Held')}
          onPickDuration={(seconds) => setHeard(`Set to ${seconds / 60} minutes`)}
          modeOptions={[
            { key: 'countup', label: t('focus.modes.countup_label') },
            { key: 'focus', label: t('focus.modes.countdown_label') },
          ]}
          onPickMode={(mode) => setHeard(`Mode ${mode}`)}
        >
          {(minutes) => (
            <ClockPicture
              {...look}
              now={now}
              timeLeft={timeLeft}
              plannedDurationSec={planned || null}
              minutes={minutes ?? sample.minutes ?? null}
              records={sessionsOf(new Date(now))}
              isSeen
            />
          )}
        </ZenTimerDial>
      </View>
      <SampleRow>
        <Caption text={heard} />
      </SampleRow>
      <DurationPickerModal
        visible={isPicking}
        currentDuration={1500}
        currentMode="focus"
        timerConfigs={configs}
        onSelect={(seconds) => {
          // The picker reports seconds, so 1500 reads as 25 minutes. It is shown for as long as
          // isPicking is true, so choosing a length has to close it here; changing the mode leaves
          // it open.
          setHeard(`Picked ${seconds / 60} minutes`);
          setIsPicking(false);
        }}
        onModeChange={(mode) => setHeard(`Mode ${mode}`)}
        onCancel={() => setIsPicking(false)}
      />
    </SampleGroup>
  );
}

/** A morning's work. */
const sessionsOf = (day: Date): FocusHistoryRecord[] =>
  [9, 10.5, 11.25, 14].map((hour, id) => ({
    id,
    mode: 'focus',
    elapsedSec: 1500,
    createdAt: day.toISOString(),
    finishedAt: new Date(day.getFullYear(), day.getMonth(), day.getDate(), 0, hour * 60).toISOString(),
    summary: null,
    task: null,
    habit: null,
  }));

const styles = StyleSheet.create({ clock: { paddingTop: 72, paddingBottom: 28 } });
