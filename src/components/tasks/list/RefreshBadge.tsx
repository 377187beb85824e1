import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeOut, ZoomIn } from 'react-native-reanimated';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { clock } from '@/platform/clock';

const STAYS_MS = 700;

/** A tick that shows for a moment above a list once the newest state has come. Each time it needs another key. */
export function RefreshBadge() {
  const { status } = useThemeContext().colors;
  const [isShown, setIsShown] = useState(true);
  useEffect(() => {
    const timer = clock.setTimeout(() => setIsShown(false), STAYS_MS);
    return () => clock.clearTimeout(timer);
  }, []);
  if (!isShown) return null;
  return (
    <Animated.View
      entering={ZoomIn.springify().damping(14)}
      exiting={FadeOut.duration(180)}
      style={[styles.badge, { backgroundColor: status.success }]}
    >
      <Glyph name="check" size={14} color="#FFFFFF" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 10,
    alignSelf: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
