import { noClickOfDrag } from './noClickOfDrag.web';

const FAR = 70;
/** The sign follows the finger more and more slowly, up to this far. */
const MOST = 96;
const BEGINS = 8;

/** Hears of drags downwards that begin while an element is scrolled to its top, by a finger or a mouse. */
export function followPull(
  scroller: HTMLElement,
  onMove: (distance: number) => void,
  onEnd: (isFar: boolean) => void,
): () => void {
  let start: { x: number; y: number } | null = null;
  let isPulled = false;
  let way = 0;

  const begin = (x: number, y: number) => {
    start = scroller.scrollTop <= 0 ? { x, y } : null;
    isPulled = false;
    way = 0;
  };
  const move = (x: number, y: number) => {
    if (!start) return;
    way = y - start.y;
    if (!isPulled) {
      if (Math.hypot(x - start.x, way) < BEGINS) return;
      // Upwards it scrolls, sideways it means a row.
      if (way < Math.abs(x - start.x) || scroller.scrollTop > 0) {
        start = null;
        return;
      }
      isPulled = true;
      noClickOfDrag();
    }
    onMove(MOST * (1 - Math.exp(-Math.max(0, way) / MOST)));
  };
  const end = () => {
    if (isPulled) onEnd(way > FAR);
    start = null;
    isPulled = false;
  };

  const touchStart = ({ touches }: TouchEvent) => {
    const [finger] = touches;
    if (finger && touches.length === 1) begin(finger.clientX, finger.clientY);
  };
  const touchMove = ({ touches }: TouchEvent) => {
    const [finger] = touches;
    if (finger) move(finger.clientX, finger.clientY);
  };
  const mouseDown = (event: MouseEvent) => {
    if (event.button === 0) begin(event.clientX, event.clientY);
  };
  const mouseMove = (event: MouseEvent) => {
    move(event.clientX, event.clientY);
    // Else the texts under the mouse would be marked.
    if (isPulled) event.preventDefault();
  };

  const listening = new AbortController();
  const { signal } = listening;
  const quiet = { signal, passive: true };
  // The browser would load the page anew.
  scroller.style.overscrollBehaviorY = 'contain';
  scroller.addEventListener('touchstart', touchStart, quiet);
  scroller.addEventListener('touchmove', touchMove, quiet);
  scroller.addEventListener('touchend', end, quiet);
  scroller.addEventListener('touchcancel', end, quiet);
  scroller.addEventListener('mousedown', mouseDown, { signal });
  window.addEventListener('mousemove', mouseMove, { signal });
  window.addEventListener('mouseup', end, { signal });
  return () => listening.abort();
}
