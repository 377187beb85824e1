import { clock } from '@/platform/clock';

const LOOK_EACH_MS = 300;
/** A screen may still have to be fetched, and what is done stays in its list for a moment. */
const MOST_LOOKS = 20;

/** Answers what gets the focus: null while that isn't known yet, undefined where it is for others to say. */
type Where = () => HTMLElement | null | undefined;

/** Asked in this order: a list whose row had the focus, a screen that has opened, what was pressed last. */
const asked = { list: new Set<Where>(), screen: new Set<Where>(), press: new Set<Where>() };

let timer: ReturnType<typeof clock.setInterval> | null = null;
let looks = 0;

/**
 * Where what had the focus goes away, a browser begins at the page's top again, and people who hear the page are told
 * nothing. Only here it is decided what gets the focus then; a screen is asked until something has it.
 */
export function answerFocus(whose: keyof typeof asked, where: Where): () => void {
  asked[whose].add(where);
  watchFocus();
  return () => asked[whose].delete(where);
}

/** Whoever presses something on a screen has arrived there, also if a dialog takes the focus at once. */
export const endArrival = (): void => asked.screen.clear();

/** After all that may take the focus away. */
export function watchFocus(): void {
  clock.clearInterval(timer);
  looks = 0;
  timer = clock.setInterval(look, LOOK_EACH_MS);
}

function look(): void {
  if (++looks === MOST_LOOKS) clock.clearInterval(timer);
  const active = document.activeElement;
  if (active && active !== document.body) {
    // A dialog may be closing.
    if (!active.closest('[aria-modal=true]')) asked.screen.clear();
    return;
  }
  for (const where of [...asked.list, ...asked.screen, ...asked.press]) {
    const goal = where();
    goal?.focus({ preventScroll: true });
    if (goal !== undefined) return;
  }
}
