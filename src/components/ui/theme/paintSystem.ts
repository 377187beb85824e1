import { setBackgroundColorAsync } from 'expo-system-ui';
import type { ThemeName } from './palettes';

/** Colours what lies behind the app, seen while the keyboard moves or a screen slides. */
export function paintSystem(_theme: ThemeName, background: string): void {
  setBackgroundColorAsync(background).catch(() => undefined);
}
