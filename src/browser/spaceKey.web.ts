const TICKED_BY_SPACE: ReadonlySet<string> = new Set(['checkbox', 'radio', 'switch', 'tab', 'menuitem']);

/** People press the space bar on a box to tick it; the toolkit's own boxes answer only to Enter. */
document.addEventListener('keydown', (event) => {
  const control = event.target as HTMLElement;
  // A browser's own controls know the key.
  if (event.key !== ' ' || control.tagName !== 'DIV') return;
  if (!TICKED_BY_SPACE.has(control.getAttribute('role') ?? '')) return;
  event.preventDefault();
  if (!event.repeat) control.click();
});
