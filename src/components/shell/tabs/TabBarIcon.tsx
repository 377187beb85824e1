import { useEffect, useState } from 'react';
import Animated, { withSequence, withSpring, withTiming } from 'react-native-reanimated';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { useLateValue, useReduceMotion } from '@/components/ui/motion';
import { clock } from '@/platform/clock';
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
  const [scale, scaleInUse] = useLateValue(1);
  const reduceMotion = useReduceMotion();

  useEffect(() => {
    if (focused || reduceMotion) return;
    return subscribeTabPressIn((pressedTab) => {
      if (pressedTab !== tab) return;
      scaleInUse().set(
        withSequence(
          withTiming(0.82, { duration: 90 }),
          withSpring(1, { damping: 10, stiffness: 320, mass: 0.7 }),
        ),
      );
    });
  }, [tab, focused, reduceMotion, scaleInUse]);

  const active = pressed ?? focused;
  return (
    <Animated.View style={scale && { transform: [{ scale }] }}>
      <Glyph
        family="rounded"
        name={active ? activeIcon : icon}
        size={24}
        color={active ? activeColor : inactiveColor}
      />
    </Animated.View>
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
