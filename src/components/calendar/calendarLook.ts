/** Thin lines between hours and days. */
export const LINE_COLOR = { light: 'rgba(0,0,0,0.065)', dark: 'rgba(255,255,255,0.07)' } as const;
