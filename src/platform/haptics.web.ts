type Strength = 'light' | 'medium' | 'heavy';

const vibrate = (ms: number) => {
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(ms);
};

/** A short tap that is felt; a device that can't do it stays still. */
export function impact(strength: Strength = 'light'): void {
  vibrate({ light: 8, medium: 15, heavy: 25 }[strength]);
}

export function selectionTick(): void {
  vibrate(5);
}

export function notify(_kind: 'success' | 'warning' | 'error'): void {
  vibrate(20);
}
