import { clock } from '@/platform/clock';

/** Called when a drag begins: where it ends on the element that it began on, the browser would make a click of it. */
export function noClickOfDrag(): void {
  const drag = new AbortController();
  const { signal } = drag;
  const swallow = (event: Event) => {
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener('click', swallow, { capture: true, signal });
  // Nor may the page scroll under the finger, unless it does already.
  const hold = (event: Event) => event.cancelable && event.preventDefault();
  window.addEventListener('touchmove', hold, { passive: false, signal });
  // The click, if any comes, follows at once.
  window.addEventListener('pointerup', () => clock.setTimeout(() => drag.abort(), 0), {
    capture: true,
    signal,
  });
  // A finger whose drag the browser has taken over is never said to go up.
  window.addEventListener('pointerdown', () => drag.abort(), { capture: true, signal });
}
