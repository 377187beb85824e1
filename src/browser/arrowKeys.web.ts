const GROUPS = '[role=radiogroup], [role=tablist], [role=menu]';
const CONTROLS = '[tabindex]:not([aria-disabled=true])';
const CHOSEN_BY_ARROWS = '[role=radio]:not([aria-checked=true])';

/**
 * Lets the arrow keys move the focus within every group of choices; in a grid, up and down keep to the column. Of radios
 * the one that is reached is chosen, as everywhere in a browser, but where `pickedByPress` says otherwise.
 */
document.addEventListener('keydown', (event) => {
  const control = event.target as HTMLElement;
  const step = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 }[event.key];
  const group = control.closest(GROUPS);
  if (!step || !group || event.defaultPrevented || control.tagName !== 'DIV') return;
  const controls = [...group.querySelectorAll<HTMLElement>(CONTROLS)];
  if (step < 0) controls.reverse();
  const ahead = controls.slice(controls.indexOf(control) + 1);
  const isGrid = new Set(controls.map(leftOf)).size > 1 && new Set(controls.map(topOf)).size > 1;
  const isVertical = event.key === 'ArrowUp' || event.key === 'ArrowDown';
  const next = isGrid && isVertical ? nearestOfNextRow(ahead, control) : ahead[0];
  if (!next) return;
  event.preventDefault();
  next.focus();
  if (next.matches(CHOSEN_BY_ARROWS) && !group.matches('[data-picked=by-press]')) next.click();
});

function nearestOfNextRow(ahead: HTMLElement[], control: HTMLElement): HTMLElement | undefined {
  const first = ahead.find((other) => topOf(other) !== topOf(control));
  const row = ahead.filter((other) => first && topOf(other) === topOf(first));
  const distance = (other: HTMLElement) => Math.abs(leftOf(other) - leftOf(control));
  return row.sort((a, b) => distance(a) - distance(b))[0];
}

const topOf = (control: HTMLElement) => Math.round(control.getBoundingClientRect().top);
const leftOf = (control: HTMLElement) => Math.round(control.getBoundingClientRect().left);
