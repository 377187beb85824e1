/** The colours that users can give their chat bubbles, by the name that the settings keep. */
export const MUTED_BUBBLE_COLORS: Record<string, { light: string; dark: string }> = {
  orange: { light: '#C4967A', dark: '#D4A587' },
  blue: { light: '#7B9DB8', dark: '#8CACC8' },
  green: { light: '#8BA888', dark: '#9DB89A' },
  pink: { light: '#C9A9A6', dark: '#D4B8B5' },
  purple: { light: '#9B8AA6', dark: '#AB9AB6' },
  gray: { light: '#9A9A9A', dark: '#ABABAB' },
  brandOrange: { light: '#FF6600', dark: '#FF8533' },
  brandBlue: { light: '#1D9BF0', dark: '#4DB5F5' },
  brandGreen: { light: '#95EC69', dark: '#7BD858' },
};
