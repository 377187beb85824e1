import { useEffect, useState } from 'react';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { useReduceMotion } from '@/components/ui/motion/useReduceMotion';
import { clock } from '@/platform/clock';
import { PressSqueeze } from './PressSqueeze';
import { subscribeTabPressIn, type VisibleTab } from './tabPressSignal';

interface Props {
  tab: VisibleTab;
  icon: RoundedGlyph;
  activeIcon: RoundedGlyph;
  focused: boolean;
  activeColor: string;
  inactiveColor: string;
}

const OVERRIDE_MS = 1500;

/** Lights up as soon as its tab is pressed, and goes dim as soon as another is. */
export function TabBarIcon({ tab, icon, activeIcon, focused, activeColor, inactiveColor }: Props) {
  const pressed = usePressOverride(tab, focused);
  const reduceMotion = useReduceMotion();
  const active = pressed ?? focused;
  return (
    <PressSqueeze tab={focused || reduceMotion ? null : tab}>
      <Glyph
        family="rounded"
        name={active ? activeIcon : icon}
        size={24}
        color={active ? activeColor : inactiveColor}
      />
    </PressSqueeze>
  );
}

/** Whether the last press was on this tab, for as long as the navigator may need to follow; then null. */
function usePressOverride(tab: VisibleTab, focused: boolean): boolean | null {
  const [override, setOverride] = useState<{ on: boolean; focused: boolean } | null>(null);
  useEffect(() => {
    let timer: ReturnType<typeof clock.setTimeout> | null = null;
    const unsubscribe = subscribeTabPressIn((pressedTab) => {
      clock.clearTimeout(timer);
      setOverride({ on: pressedTab === tab, focused });
      timer = clock.setTimeout(() => setOverride(null), OVERRIDE_MS);
    });
    return () => {
      unsubscribe();
      clock.clearTimeout(timer);
    };
  }, [tab, focused]);
  return override && override.focused === focused ? override.on : null;
}
