import { createContext, type PropsWithChildren, use } from 'react';
import { type EdgeInsets, SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

/** Set wherever the room of a screen is told to have smaller ones. */
const WindowInsetsContext = createContext<EdgeInsets | null>(null);

interface Props extends PropsWithChildren {
  top?: boolean;
  bottom?: boolean;
}

/** Tells what is inside that its room already ends beside the phone's bars: below a banner, above the tab bar. */
export function ClearOfBars({ top = false, bottom = false, children }: Props) {
  const here = useSafeAreaInsets();
  const left = { ...here, top: top ? 0 : here.top, bottom: bottom ? 0 : here.bottom };
  return (
    <WindowInsetsContext value={useWindowInsets()}>
      <SafeAreaInsetsContext value={left}>{children}</SafeAreaInsetsContext>
    </WindowInsetsContext>
  );
}

/** For layers over the whole window, wherever in a screen they are opened. */
export function WholeWindow({ children }: PropsWithChildren) {
  return <SafeAreaInsetsContext value={useWindowInsets()}>{children}</SafeAreaInsetsContext>;
}

/** What the phone's own bars cover of the window. */
export function useWindowInsets(): EdgeInsets {
  const here = useSafeAreaInsets();
  return use(WindowInsetsContext) ?? here;
}
