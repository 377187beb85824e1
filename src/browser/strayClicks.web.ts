/** Where the last click was: in a dialog, or on the page itself. */
let last: Element | null = null;

/**
 * Where the first click of a double click opens or closes a dialog, the second one would press what stands there now,
 * such as "Delete" in the question whether to delete.
 */
function stopStray(event: MouseEvent) {
  // It gets its role only once it has faded in.
  const layer = (event.target as Element).closest('[aria-modal]');
  if (event.detail > 1 && layer !== last) {
    event.preventDefault();
    event.stopPropagation();
  } else if (event.type === 'click') last = layer;
}

for (const type of ['mousedown', 'click'] as const) window.addEventListener(type, stopStray, true);
