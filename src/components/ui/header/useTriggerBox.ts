import { useRef } from 'react';
import type { View } from 'react-native';
import type { Box } from './menuPlace';

const RETRIES = 5;

/** Finds out where a menu's trigger stands; one that is not laid out yet gets a few frames' time. */
export function useTriggerBox() {
  const trigger = useRef<View>(null);
  const tryMeasure = (found: (box: Box) => void, retries = 0) => {
    trigger.current?.measure((_x, _y, width, height, pageX, pageY) => {
      if (!width && retries < RETRIES) requestAnimationFrame(() => tryMeasure(found, retries + 1));
      else found({ x: pageX ?? 0, y: pageY ?? 0, width: width ?? 0, height: height ?? 0 });
    });
  };
  return { trigger, tryMeasure };
}
