import { useEffect, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { impact } from '@/platform/haptics';
import { noClickOfDrag } from './noClickOfDrag';
import { idsInOrder, objectMove, type Pitch, type Slots, slotsFor, slotUnder } from './slots';
import type { DragScroll } from './useDragScroll';

const NONE = '';
const GLIDE = { duration: 160 };
const LIFT = { duration: 120 };

/**
 * What the records of a list share that the user can put into another order. All movement comes from here, on the other
 * thread: nothing is drawn anew while one moves.
 */
export interface RowSlots {
  /** From the corner of one record to the corner of the next. */
  pitch: SharedValue<Pitch>;
  /** Replaced as a whole at each change. */
  positions: SharedValue<Slots>;
  activeId: SharedValue<string>;
  dragStartSlot: SharedValue<number>;
  /** How far the finger has come. */
  dragX: SharedValue<number>;
  dragY: SharedValue<number>;
  /** How far the page has gone under it. */
  scrolled: SharedValue<number>;
  columns: number;
}

interface Options {
  /** The order is the user's until they are done, whatever comes from elsewhere. */
  isKept?: boolean;
  columns?: number;
}

/** Follows the order of the records, but for the time in which the user moves them. */
export function useRowSlots(
  ids: readonly (string | number)[],
  { isKept = false, columns = 1 }: Options = {},
): RowSlots {
  const pitch = useSharedValue<Pitch>({ x: 0, y: 0 });
  const positions = useSharedValue(slotsFor(ids.map(String)));
  const activeId = useSharedValue(NONE);
  const dragStartSlot = useSharedValue(0);
  const dragX = useSharedValue(0);
  const dragY = useSharedValue(0);
  const scrolled = useSharedValue(0);
  const [slots] = useState({ pitch, positions, activeId, dragStartSlot, dragX, dragY, scrolled, columns });
  const order = ids.join();
  useEffect(() => {
    positions.set(slotsFor(order ? order.split(',') : [], isKept ? positions.get() : undefined));
  }, [order, isKept, positions]);
  return slots;
}

interface SlottedRow {
  id: string | number;
  /** Where it stands until it is known by its id. */
  place: number;
  onDrop: (ids: string[]) => void;
  /** Taken only by a finger that rests on it, as it also has something to press. */
  isHeldFirst?: boolean;
  /** Scrolls on while it is held at the page's end. */
  page?: DragScroll;
}

/** The motion of one record, and the gesture that moves it. */
export function useSlottedRow(slots: RowSlots, { id, place, onDrop, isHeldFirst = false, page }: SlottedRow) {
  const { pitch, positions, activeId, dragStartSlot, dragX, dragY, scrolled, columns } = slots;
  const name = String(id);
  const begin = () => {
    impact('light');
    noClickOfDrag();
    page?.begin((way) => {
      scrolled.set(way);
      scheduleOnUI(follow, slots);
    });
  };
  const lean = (y: number) => page?.lean(y);
  const end = (ids: string[]) => {
    page?.end();
    onDrop(ids);
  };
  const drag = Gesture.Pan()
    .onStart(() => {
      dragStartSlot.set(positions.get()[name] ?? place);
      dragX.set(0);
      dragY.set(0);
      scrolled.set(0);
      activeId.set(name);
      scheduleOnRN(begin);
    })
    .onUpdate(({ translationX, translationY, absoluteY }) => {
      dragX.set(translationX);
      dragY.set(translationY);
      follow(slots);
      if (page) scheduleOnRN(lean, absoluteY);
    })
    .onEnd(() => {
      const landing = positions.get()[name] ?? place;
      const start = dragStartSlot.get();
      const { x, y } = pitch.get();
      dragX.set(withTiming(((landing % columns) - (start % columns)) * x, GLIDE));
      const down = (Math.floor(landing / columns) - Math.floor(start / columns)) * y - scrolled.get();
      dragY.set(
        withTiming(down, GLIDE, (isThere) => {
          if (isThere && activeId.get() === name) activeId.set(NONE);
        }),
      );
      scheduleOnRN(end, idsInOrder(positions.get()));
    });
  const motion = useAnimatedStyle(() => {
    const isActive = activeId.get() === name;
    const { x, y } = pitch.get();
    const slot = isActive ? dragStartSlot.get() : (positions.get()[name] ?? place);
    const left = (slot % columns) * x;
    const top = Math.floor(slot / columns) * y;
    return {
      zIndex: isActive ? 999 : 0,
      transform: [
        { translateX: isActive ? left + dragX.get() : withTiming(left, GLIDE) },
        { translateY: isActive ? top + dragY.get() + scrolled.get() : withTiming(top, GLIDE) },
        { scale: withTiming(isActive ? 1.03 : 1, LIFT) },
      ],
    };
  });
  /** For who has no finger on it: so many slots on. */
  const step = (by: number) => {
    const all = positions.get();
    const from = all[name] ?? place;
    const to = from + by;
    if (to < 0 || to >= Object.keys(all).length) return;
    const moved = objectMove(all, from, to);
    positions.set(moved);
    onDrop(idsInOrder(moved));
  };
  return {
    // Before the list takes the finger for one that scrolls.
    gesture: isHeldFirst ? drag.activateAfterLongPress(250) : drag.minDistance(1),
    motion,
    step,
  };
}

/** Lets the others make room where the record is now. */
function follow({
  pitch,
  positions,
  activeId,
  dragStartSlot,
  dragX,
  dragY,
  scrolled,
  columns,
}: RowSlots): void {
  'worklet';
  const all = positions.get();
  const count = Object.keys(all).length;
  const way = { x: dragX.get(), y: dragY.get() + scrolled.get() };
  const target = slotUnder(dragStartSlot.get(), way, pitch.get(), count, columns);
  const current = all[activeId.get()] ?? 0;
  if (target !== current) positions.set(objectMove(all, current, target));
}
