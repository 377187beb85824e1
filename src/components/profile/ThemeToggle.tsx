import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph, type GlyphName } from '@/components/ui/glyphs';
import { useReduceMotion } from '@/components/ui/motion';
import { type ThemeMode, useThemeContext } from '@/components/ui/theme';
import { impact } from '@/platform/haptics';

const MODES: readonly { mode: ThemeMode; glyph: GlyphName }[] = [
  { mode: 'light', glyph: 'sun-o' },
  { mode: 'system', glyph: 'adjust' },
  { mode: 'dark', glyph: 'moon-o' },
];

const TRACK = { width: 112, height: 40, inset: 4 };
const KNOB = 32;
const SLOT = (TRACK.width - 2 * TRACK.inset) / MODES.length;
const SPRING = { stiffness: 280, damping: 22, mass: 1 };

/** A switch with three places: light, as the device has it, dark. */
export function ThemeToggle() {
  const { t } = useLocalization();
  const { themeMode, currentTheme, colors, isTransitioning, setTheme } = useThemeContext();
  const { knobStyle, moveTo } = useKnob(themeMode);

  const choose = (mode: ThemeMode) => {
    if (mode === themeMode) return;
    moveTo(mode);
    impact('light');
    // The knob is on its way before the whole app is drawn anew.
    requestAnimationFrame(() => setTheme(mode));
  };

  return (
    <View
      role="radiogroup"
      aria-label={t('profile.menu_theme')}
      style={[styles.track, { backgroundColor: currentTheme === 'light' ? '#FFF2E8' : '#4B5563' }]}
    >
      <Animated.View style={[styles.knob, { backgroundColor: colors.card.background }, knobStyle]} />
      {MODES.map(({ mode, glyph }) => (
        <Pressable
          key={mode}
          role="radio"
          aria-label={t(`theme.${mode}`)}
          aria-checked={mode === themeMode}
          disabled={isTransitioning}
          onPress={() => choose(mode)}
          hitSlop={{ top: 4, bottom: 4 }}
          style={styles.slot}
        >
          <Glyph name={glyph} size={16} color={mode === themeMode ? colors.text : colors.textSecondary} />
        </Pressable>
      ))}
    </View>
  );
}

const placeOf = (mode: ThemeMode) => MODES.findIndex((entry) => entry.mode === mode);

/** The knob runs to its place and is drawn long on the way, like a drop. */
function useKnob(themeMode: ThemeMode) {
  const isStill = useReduceMotion();
  const heading = useRef(themeMode);
  const place = useSharedValue(placeOf(themeMode));

  const moveTo = (mode: ThemeMode) => {
    heading.current = mode;
    place.set(isStill ? placeOf(mode) : withSpring(placeOf(mode), SPRING));
  };

  useEffect(() => {
    if (heading.current === themeMode) return;
    heading.current = themeMode;
    place.set(withSpring(placeOf(themeMode), SPRING));
  }, [themeMode, place]);

  const knobStyle = useAnimatedStyle(() => {
    const stops = [0, 0.5, 1, 1.5, 2];
    return {
      transform: [
        { translateX: TRACK.inset + SLOT * place.value + (SLOT - KNOB) / 2 },
        { scaleX: interpolate(place.value, stops, [1, 1.3, 1, 1.3, 1]) },
        { scaleY: interpolate(place.value, stops, [1, 0.82, 1, 0.82, 1]) },
      ],
    };
  });
  return { knobStyle, moveTo };
}

const styles = StyleSheet.create({
  track: {
    width: TRACK.width,
    height: TRACK.height,
    borderRadius: TRACK.height / 2,
    paddingHorizontal: TRACK.inset,
    flexDirection: 'row',
  },
  knob: {
    position: 'absolute',
    left: 0,
    top: TRACK.inset,
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.12)',
  },
  slot: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: KNOB / 2 },
});
