import { useEffect } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { noClickOfDrag } from '@/components/ui/list/noClickOfDrag';
import { MOTION_DURATION, MOTION_EASING, useReduceMotion } from '@/components/ui/motion';

/** Whether a pull may begin only downwards, so that what lies in the sheet can be scrolled, or either way. */
export type SheetDrag = 'down' | 'either';

interface Motion {
  visible: boolean;
  drag?: SheetDrag;
  onClose: () => void;
  /** The sheet has slid away. */
  onGone: () => void;
}

/** A pull that goes further or faster than these closes the sheet. */
const DISMISS_DISTANCE = 90;
const DISMISS_VELOCITY = 800;

const BEGINS = 8;
const OPENING = { duration: 320, easing: MOTION_EASING.enter };
const CLOSING = { duration: MOTION_DURATION.exit, easing: MOTION_EASING.exit };
const BACK = { damping: 20, stiffness: 260 };

/** Brings a sheet up and away again, and lets a finger pull it down. */
export function useSheetMotion({ visible, drag, onClose, onGone }: Motion) {
  const still = useReduceMotion();
  const window = useWindowDimensions();
  const shown = useSharedValue(0);
  const pulled = useSharedValue(0);
  const height = useSharedValue(window.height);

  useEffect(() => {
    const motion = { ...(visible ? OPENING : CLOSING), ...(still && { duration: 0 }) };
    if (visible) pulled.set(0);
    shown.set(
      withTiming(visible ? 1 : 0, motion, (isDone) => {
        if (isDone && !visible) scheduleOnRN(onGone);
      }),
    );
  }, [visible, still, shown, pulled, onGone]);

  const gesture = Gesture.Pan()
    .enabled(drag !== undefined && visible)
    .activeOffsetY(drag === 'either' ? [-BEGINS, BEGINS] : BEGINS)
    .onStart(() => {
      scheduleOnRN(noClickOfDrag);
    })
    .onUpdate(({ translationY }) => {
      pulled.set(translationY > 0 ? translationY : translationY / 6);
    })
    .onEnd(({ translationY, velocityY }) => {
      if (translationY > DISMISS_DISTANCE || velocityY > DISMISS_VELOCITY) scheduleOnRN(onClose);
      else pulled.set(withSpring(0, BACK));
    });

  const dim = useAnimatedStyle(() => ({ opacity: shown.get() }));
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - shown.get()) * height.get() + pulled.get() }],
  }));
  const measure = ({ nativeEvent }: LayoutChangeEvent) => height.set(nativeEvent.layout.height);
  return { gesture, dim, slide, measure };
}
