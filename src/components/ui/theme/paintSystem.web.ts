import type { ThemeName } from './palettes';

/** Colours the page behind the app, and the browser's own scroll bars and fields. */
export function paintSystem(theme: ThemeName, background: string): void {
  document.documentElement.style.colorScheme = theme;
  document.body.style.backgroundColor = background;
}
