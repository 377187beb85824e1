import { type ReactElement, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

interface Props {
  /** Milliseconds, as `duration`. */
  delay?: number;
  duration: number;
  children: ReactElement;
}

const STEPS = [
  { opacity: 0, transform: 'translateY(-25px)' },
  { opacity: 1, transform: 'none' },
];

/** Lets a part of the first screen fade in, by the browser itself: the library for motion costs a start a tenth. */
export function RiseIn({ delay = 0, duration, children }: Props) {
  const view = useRef<View & HTMLElement>(null);
  useLayoutEffect(() => {
    if (matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    view.current?.animate(STEPS, { delay, duration, fill: 'backwards' });
  }, [delay, duration]);
  return <View ref={view}>{children}</View>;
}
