import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RADIUS, useThemeContext } from '@/components/ui/theme';

interface Props {
  /** Today's stands out. */
  isToday: boolean;
  height: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A box of glass for a day's pills, with the little flap that opens it. */
export function Compartment({ isToday, height, style, children }: Props) {
  const { colors, currentTheme } = useThemeContext();
  const isDark = currentTheme === 'dark';
  const box = { backgroundColor: isDark ? 'rgba(255,255,255,0.06)' : '#F1F5F9', borderColor: colors.border };
  const today = {
    backgroundColor: isDark ? 'rgba(255,180,90,0.12)' : 'rgba(255,210,140,0.18)',
    borderColor: colors.tint,
    borderWidth: 1.5,
    boxShadow: `0px 0px 9px ${colors.tint}8C`,
  };
  return (
    <View style={styles.whole}>
      <View style={[styles.box, box, { height }, isToday && today, style]}>
        <Gloss strength={isDark ? 0.25 : 1} />
        {children}
      </View>
      <View style={[styles.tab, box]} />
    </View>
  );
}

/** Light from above, and along the edges. */
function Gloss({ strength }: { strength: number }) {
  const white = (alpha: number) => `rgba(255,255,255,${alpha * strength})`;
  const edge = (alpha: number) => [white(0), white(alpha), white(0)] as const;
  return (
    <View style={styles.gloss}>
      <LinearGradient colors={[white(0.65), white(0)]} style={styles.sheen} />
      <LinearGradient colors={edge(0.9)} style={[styles.edge, { left: 3 }]} />
      <LinearGradient colors={edge(0.5)} style={[styles.edge, { right: 3 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { alignItems: 'center' },
  box: { width: '100%', borderWidth: 1, borderRadius: RADIUS.button, alignItems: 'center' },
  gloss: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderRadius: RADIUS.button,
    pointerEvents: 'none',
  },
  sheen: { height: '50%' },
  edge: { position: 'absolute', top: 8, bottom: 8, width: 2, borderRadius: 1 },
  tab: {
    width: '42%',
    height: 7,
    borderWidth: 1,
    borderTopWidth: 0,
    borderBottomLeftRadius: 5,
    borderBottomRightRadius: 5,
  },
});
