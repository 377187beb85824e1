import { clock } from '@/platform/clock';

/** Called when a drag begins: where it ends on the element that it began on, the browser would make a click of it. */
export function noClickOfDrag(): void {
  const swallow = (event: Event) => {
    event.preventDefault();
    event.stopPropagation();
  };
  const capture = { capture: true, once: true };
  // The click, if any comes, follows at once.
  const end = () => clock.setTimeout(() => window.removeEventListener('click', swallow, true), 0);
  window.addEventListener('click', swallow, capture);
  window.addEventListener('pointerup', end, capture);
  // The browser takes the finger over to scroll.
  window.addEventListener('pointercancel', end, capture);
}
