/** Called when a drag begins. On a phone a press ends there by itself. */
export function noClickOfDrag(): void {}
