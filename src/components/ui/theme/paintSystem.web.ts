import { keyValueStore } from '@/platform/storage';
import type { ThemeColors, ThemeName } from './palettes';
import type { ThemeMode } from './useTheme';

const focusRing = document.createElement('style');
// Without weight of its own, so that fields with a mark of theirs can leave it out.
focusRing.textContent =
  ':where(:focus-visible) { outline: 2px solid var(--focus-ring); outline-offset: 1px; }';
document.head.append(focusRing);

/** Colours the page behind the app, the browser's own scroll bars and fields, and the mark of keyboard focus. */
export function paintSystem(theme: ThemeName, colors: ThemeColors): void {
  const { style } = document.documentElement;
  style.colorScheme = theme;
  style.setProperty('--focus-ring', colors.tint);
  document.body.style.backgroundColor = colors.background;
}

/** A browser's own parts follow the page; the page's first frame, before the app runs, follows this record. */
export function tellScheme(mode: ThemeMode): void {
  if (mode === 'system') keyValueStore.delete('scheme');
  else keyValueStore.set('scheme', mode);
}
