/** A finger slips a little when it presses. */
const SLIP = 10;

let start = { x: 0, y: 0 };

document.addEventListener(
  'pointerdown',
  ({ clientX, clientY }) => {
    start = { x: clientX, y: clientY };
  },
  { capture: true },
);

/** A browser takes the end of a drag by mouse for a press, if it lies on the control where the drag began. */
document.addEventListener(
  'click',
  (event) => {
    // A press of a key or a screen reader has no pointer.
    const isPointed = event.detail > 0;
    if (!isPointed || Math.hypot(event.clientX - start.x, event.clientY - start.y) <= SLIP) return;
    event.stopPropagation();
    event.preventDefault();
  },
  { capture: true },
);
