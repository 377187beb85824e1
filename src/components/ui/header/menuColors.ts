export const MENU_COLORS = {
  light: { background: '#FFFFFF', pressed: '#F2F2F7', glyph: '#6B6B70', title: '#1C1C1E' },
  dark: { background: '#2C2C2E', pressed: '#3A3A3C', glyph: '#AEAEB2', title: '#E5E5EA' },
} as const;
