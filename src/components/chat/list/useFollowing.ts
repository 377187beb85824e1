import { useRef } from 'react';

/** A share of the visible height: whoever is that near the end follows a new message. */
const NEAR = 0.2;
/** Points that a finger doesn't mean. */
const TOUCHING = 10;

export interface Place {
  offset: number;
  height: number;
  /** From the newest end. */
  distance: number;
}

/**
 * Whether a list is to go on showing its end when it grows. It is until the reader scrolls up, and again once they are
 * back.
 */
export function useFollowing() {
  const state = useRef({ isFollowing: true, place: null as Place | null, newestKey: '' });
  return {
    /** After every scroll. */
    noteScroll(place: Place): void {
      const { current } = state;
      if (place.distance <= TOUCHING) current.isFollowing = true;
      else if (current.place && place.offset < current.place.offset) current.isFollowing = false;
      current.place = place;
    },
    /** After every change of the rows; answers whether the list has to go to its end. */
    noteRows(newestKey: string): boolean {
      const { current } = state;
      const isNew = newestKey !== current.newestKey;
      current.newestKey = newestKey;
      const { distance, height } = current.place ?? { distance: 0, height: 0 };
      return current.isFollowing || (isNew && distance <= NEAR * height);
    },
    follow(isFollowing: boolean): void {
      state.current.isFollowing = isFollowing;
    },
  };
}
