import { keyValueStore } from '@/platform/storage';
import type { ThemeColors, ThemeName } from './palettes';
import type { ThemeMode } from './useTheme';

const focusRing = document.createElement('style');
// Without weight of its own, so that fields with a mark of theirs can leave it out.
focusRing.textContent = `
  :where(:focus-visible) { outline: 2px solid var(--focus-ring); outline-offset: 1px; }
  :where(:root:not([data-keys]) :focus-visible:not(input, textarea)) { outline: none; }`;
document.head.append(focusRing);
// A browser also marks what a touch has opened, such as the first entry of a menu.
for (const type of ['keydown', 'pointerdown']) {
  const tell = () => document.documentElement.toggleAttribute('data-keys', type === 'keydown');
  window.addEventListener(type, tell, true);
}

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
