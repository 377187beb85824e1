import type { HexColor, RgbaColor } from 'react-native-android-widget';

export interface WidgetPalette {
  bgFrom: HexColor;
  bgTo: HexColor;
  text: HexColor;
  secondary: HexColor;
  accent: HexColor;
}

const ORANGE: HexColor = '#FF6600';

export const LIGHT_PALETTE: WidgetPalette = {
  bgFrom: '#FFFFFF',
  bgTo: '#FFF1E6',
  text: '#111827',
  secondary: '#6B7280',
  accent: ORANGE,
};

export const DARK_PALETTE: WidgetPalette = {
  bgFrom: '#1F2937',
  bgTo: '#151C29',
  text: '#F9FAFB',
  secondary: '#9CA3AF',
  accent: ORANGE,
};

export const GREY = '#6B7280';

/** A colour that lets its ground through; what isn't #RRGGBB gives way to the app's orange. */
export function withAlpha(color: string | undefined, alpha: number): RgbaColor {
  const hex = /^#[\da-f]{6}$/i.test(color ?? '') ? (color as HexColor) : ORANGE;
  const [red, green, blue] = [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16));
  return `rgba(${red ?? 0}, ${green ?? 0}, ${blue ?? 0}, ${alpha})`;
}
