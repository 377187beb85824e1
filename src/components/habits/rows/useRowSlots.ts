import { useEffect, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { impact } from '@/platform/haptics';
import { idsInOrder, objectMove, type Slots, slotsFor, slotUnder } from './slots';

const NONE = -1;
const GLIDE = { duration: 160 };
const LIFT = { duration: 120 };

/** What the rows share. All movement comes from here, on the other thread: nothing is drawn anew while a row moves. */
export interface RowSlots {
  /** From the top of one row to the top of the next. */
  pitch: SharedValue<number>;
  /** Replaced as a whole at each change. */
  positions: SharedValue<Slots>;
  activeId: SharedValue<number>;
  dragStartSlot: SharedValue<number>;
  dragY: SharedValue<number>;
}

/** Follows the order of the habits, but for the time in which the user moves them. */
export function useRowSlots(ids: readonly number[], editMode: boolean): RowSlots {
  const pitch = useSharedValue(0);
  const positions = useSharedValue(slotsFor(ids));
  const activeId = useSharedValue(NONE);
  const dragStartSlot = useSharedValue(0);
  const dragY = useSharedValue(0);
  const [slots] = useState({ pitch, positions, activeId, dragStartSlot, dragY });
  const order = ids.join();
  useEffect(() => {
    const now = order ? order.split(',').map(Number) : [];
    positions.set(slotsFor(now, editMode ? positions.get() : undefined));
  }, [order, editMode, positions]);
  return slots;
}

/** The motion of one row, and the gesture of its handle. */
export function useSlottedRow(slots: RowSlots, id: number, onDrop: (ids: number[]) => void) {
  const { pitch, positions, activeId, dragStartSlot, dragY } = slots;
  const gesture = Gesture.Pan()
    // Before the list takes the finger for one that scrolls.
    .minDistance(1)
    .onStart(() => {
      dragStartSlot.set(positions.get()[id] ?? 0);
      dragY.set(0);
      activeId.set(id);
      scheduleOnRN(triggerPickupHaptic);
    })
    .onUpdate(({ translationY }) => {
      dragY.set(translationY);
      const all = positions.get();
      const target = slotUnder(dragStartSlot.get(), translationY, pitch.get(), Object.keys(all).length);
      const current = all[id] ?? 0;
      if (target !== current) positions.set(objectMove(all, current, target));
    })
    .onEnd(() => {
      const landing = ((positions.get()[id] ?? 0) - dragStartSlot.get()) * pitch.get();
      dragY.set(
        withTiming(landing, GLIDE, (isThere) => {
          if (isThere && activeId.get() === id) activeId.set(NONE);
        }),
      );
      scheduleOnRN(onDrop, idsInOrder(positions.get()));
    });
  const motion = useAnimatedStyle(() => {
    const isActive = activeId.get() === id;
    const rest = (positions.get()[id] ?? 0) * pitch.get();
    return {
      zIndex: isActive ? 999 : 0,
      transform: [
        { translateY: isActive ? dragStartSlot.get() * pitch.get() + dragY.get() : withTiming(rest, GLIDE) },
        { scale: withTiming(isActive ? 1.03 : 1, LIFT) },
      ],
    };
  });
  /** For who has no finger on the row. */
  const step = (by: number) => {
    const all = positions.get();
    const from = all[id] ?? 0;
    const to = from + Math.sign(by);
    if (to < 0 || to >= Object.keys(all).length) return;
    const moved = objectMove(all, from, to);
    positions.set(moved);
    onDrop(idsInOrder(moved));
  };
  return { gesture, motion, step };
}

export const triggerEnterEditHaptic = (): void => impact('medium');
const triggerPickupHaptic = (): void => impact('light');
