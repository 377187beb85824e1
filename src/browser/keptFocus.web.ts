import { answerFocus, endArrival, watchFocus } from './focusPlace.web';

const CONTROLS = '[tabindex="0"]:not([aria-disabled=true])';

/** What was pressed last without a pointer, dialogs left out. */
interface Pressed {
  control: Element;
  /** What it stands in, from the inside out. */
  around: Element[];
  x: number;
  y: number;
  address: string;
}

let last: Pressed | null = null;

/**
 * Where something goes away with what was pressed in it, such as a habit that is done for today, people who use keys or
 * hear the page go on with what stands nearest.
 */
function nearestToPressed(): HTMLElement | undefined {
  // A new screen says its title.
  if (!last || last.control.isConnected || last.address !== location.pathname) return;
  for (const part of last.around) {
    const nearest = part.isConnected && nearestIn(part, last);
    if (nearest) return nearest;
  }
}

function nearestIn(part: Element, { x, y }: Pressed): HTMLElement | undefined {
  const distance = (control: Element) => {
    const middle = middleOf(control);
    return Math.hypot(middle.x - x, middle.y - y);
  };
  return [...part.querySelectorAll<HTMLElement>(CONTROLS)]
    .filter((control) => control.checkVisibility() && !control.closest('[inert], [aria-hidden=true]'))
    .sort((a, b) => distance(a) - distance(b))[0];
}

function middleOf(control: Element) {
  const { left, top, width, height } = control.getBoundingClientRect();
  return { x: left + width / 2, y: top + height / 2 };
}

function notePress({ target }: Event): void {
  const control = (target as Element).closest('[tabindex], input, textarea');
  if (control && !control.closest('[aria-modal]')) {
    endArrival();
    const around: Element[] = [];
    for (let part = control.parentElement; part && part !== document.body; part = part.parentElement)
      around.push(part);
    last = { control, around, ...middleOf(control), address: location.pathname };
  }
  watchFocus();
}

answerFocus('press', nearestToPressed);
// Letters are written and press nothing.
addEventListener('keydown', (event) => (event.key === ' ' || event.key.length > 1) && notePress(event), true);
addEventListener(
  'click',
  (event) => {
    // A screen reader presses without a pointer, and whoever has one needs no focus.
    if (event.detail === 0) notePress(event);
    else last = null;
  },
  true,
);
// A dialog stands beside the app, and may go long after the key that closed it.
new MutationObserver(watchFocus).observe(document.body, { childList: true });
