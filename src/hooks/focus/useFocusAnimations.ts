import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedReaction,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import type { FocusMode, TimerConfigs } from '@/domain/focus/focusRecords';
import { useFocusStore } from '@/store/focus';
import type { FocusTimerState } from '@/store/focusState';

/** They are what the timer shows, so they also run for people who have asked for less motion. */
const reduceMotion = ReduceMotion.Never;
const BREATH = Easing.inOut(Easing.sin);
/** A larger step, as after a sleep, isn't played. */
const SMALL_STEP = 0.05;

/** What moves on a focus screen: the ring, its pulse and breath while the timer runs, and the flash at its end. */
export function useFocusAnimations(
  timerState: FocusTimerState,
  currentMode: FocusMode,
  animatedTimeLeft: SharedValue<number>,
  timerConfigs: TimerConfigs,
  plannedDurationSec?: number | null,
) {
  const progressAnimation = useRing(currentMode, animatedTimeLeft, timerConfigs, plannedDurationSec);
  const pulseAnimation = useSharedValue(1);
  const scaleAnimation = useSharedValue(1);
  const breathingAnimation = useSharedValue(0);
  const celebrationAnimation = useSharedValue(0);
  const isFocused = useIsFocused();
  const isAlive = timerState === 'running' && isFocused;

  useEffect(() => {
    if (isAlive) {
      pulseAnimation.set(1);
      pulseAnimation.set(thereAndBack(1.04, 2400));
      breathingAnimation.set(0);
      breathingAnimation.set(thereAndBack(0.3, 3500));
    } else if (timerState === 'idle') {
      pulseAnimation.set(withTiming(1, { duration: 200, reduceMotion }));
      breathingAnimation.set(withTiming(0, { duration: 200, reduceMotion }));
    }
    return () => {
      cancelAnimation(pulseAnimation);
      cancelAnimation(breathingAnimation);
    };
  }, [isAlive, timerState, pulseAnimation, breathingAnimation]);

  return {
    progressAnimation,
    pulseAnimation,
    scaleAnimation,
    breathingAnimation,
    celebrationAnimation,
    playCelebration: () =>
      celebrationAnimation.set(
        withSequence(
          reduceMotion,
          withTiming(1, { duration: 300, easing: Easing.out(Easing.quad), reduceMotion }),
          withTiming(0, { duration: 300, easing: Easing.in(Easing.quad), reduceMotion }),
        ),
      ),
    resetProgress: () => progressAnimation.set(withTiming(0, { duration: 200, reduceMotion })),
  };
}

const thereAndBack = (target: number, duration: number) =>
  withRepeat(
    withTiming(target, { duration, easing: BREATH, reduceMotion }),
    -1,
    true,
    undefined,
    reduceMotion,
  );

/** How much of a countdown is over, from 0 to 1; a countup leaves the ring empty. */
function useRing(
  mode: FocusMode,
  timeLeft: SharedValue<number>,
  timerConfigs: TimerConfigs,
  plannedSec: number | null | undefined,
): SharedValue<number> {
  const progress = useSharedValue(0);
  const total = useSharedValue(0);
  const isCountup = mode === 'countup';
  const usual = timerConfigs[mode].duration;

  useEffect(() => {
    total.set(plannedSec || useFocusStore.getState().timeLeft || usual);
    if (plannedSec) return;
    // The length of the next session is being chosen.
    return useFocusStore.subscribe((state, before) => {
      if (state.timerState === 'idle' && state.timeLeft !== before.timeLeft) {
        total.set(state.timeLeft || usual);
      }
    });
  }, [plannedSec, usual, total]);

  useAnimatedReaction(
    () => (isCountup || total.value === 0 ? 0 : 1 - timeLeft.value / total.value),
    (target, before) => {
      const step = target - progress.value;
      const isSmall = before !== null && step > 0 && step < SMALL_STEP;
      progress.value = isSmall
        ? withTiming(target, { duration: 1000, easing: Easing.linear, reduceMotion })
        : target;
    },
    [isCountup],
  );
  return progress;
}
