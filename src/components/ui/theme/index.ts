export { withAlpha } from './alpha';
export { fittingSize, sizeForWords, textWidth } from './fittingSize';
export {
  FOCUS_INSIDE,
  HEADER_HEIGHT,
  oneLineSize,
  RADIUS,
  SCREEN_EDGE,
  SERIF_FONT,
  SPACE,
  TEXT_SIZE,
  TOUCH_HEIGHT,
} from './measures';
export {
  BADGE_RED,
  default,
  getChatBackground,
  PAGE_BG_LIGHT,
  THEME_PALETTES,
  type ThemeColors,
  type ThemeName,
} from './palettes';
export { INK, PAPER, TERRACOTTA } from './paper';
export { readableOn } from './readableOn';
export { SystemBars } from './SystemBars';
export { type ThemeContextValue, ThemeProvider, useThemeContext } from './ThemeProvider';
export { useInk } from './useInk';
export { type ThemeMode, useTheme } from './useTheme';
