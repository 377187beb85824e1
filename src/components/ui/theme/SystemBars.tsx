import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'expo-status-bar';
import type { ThemeName } from './palettes';

/** What the phone writes at the top and at the foot of the screen, readable over a light or a dark page. */
export function SystemBars({ over }: { over: ThemeName }) {
  const style = over === 'dark' ? 'light' : 'dark';
  return (
    <>
      <StatusBar style={style} />
      <NavigationBar style={style} />
    </>
  );
}
