import { useEffect, useEffectEvent, useRef } from 'react';
import type { ViewProps } from 'react-native';
import type { DesktopControls } from './useDesktopControls';

const STEP = 16;
const ZOOM = 1.1;

/** Zooms with the wheel and with "+" and "-", moves with the arrow keys. The view takes the returned properties. */
export function useDesktopControls({ moveBy, zoomBy }: DesktopControls): ViewProps {
  const view = useRef<HTMLElement>(null);

  const turnWheel = useEffectEvent((event: WheelEvent) => {
    // Two fingers on a touchpad arrive as a wheel with Ctrl, and would zoom the whole page.
    event.preventDefault();
    zoomBy(Math.exp(-event.deltaY * (event.ctrlKey ? 0.01 : 0.002)));
  });
  useEffect(() => {
    const element = view.current;
    const listen = (event: WheelEvent) => turnWheel(event);
    element?.addEventListener('wheel', listen, { passive: false });
    return () => element?.removeEventListener('wheel', listen);
  }, []);

  const pressKey = (event: KeyboardEvent) => {
    const work = {
      ArrowLeft: () => moveBy(-STEP, 0),
      ArrowRight: () => moveBy(STEP, 0),
      ArrowUp: () => moveBy(0, -STEP),
      ArrowDown: () => moveBy(0, STEP),
      '+': () => zoomBy(ZOOM),
      '-': () => zoomBy(1 / ZOOM),
    }[event.key];
    if (!work) return;
    event.preventDefault();
    work();
  };
  return { ref: view, tabIndex: 0, role: 'group', onKeyDown: pressKey } as unknown as ViewProps;
}
