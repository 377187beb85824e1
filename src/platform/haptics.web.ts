type Strength = 'light' | 'medium' | 'heavy';

const shake = (pattern: number | number[]) => {
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(pattern);
};

/** A short tap that is felt; a device that can't do it stays still. */
export function impact(strength: Strength = 'light'): void {
  shake({ light: 8, medium: 15, heavy: 25 }[strength]);
}

export function selectionTick(): void {
  shake(5);
}

export function notify(_kind: 'success' | 'warning' | 'error'): void {
  shake(20);
}

/** Milliseconds of rest and shaking by turns; a browser begins with the shaking. */
export const vibrate = ([rest = 0, ...pattern]: number[]): void =>
  shake(rest ? [0, rest, ...pattern] : pattern);
