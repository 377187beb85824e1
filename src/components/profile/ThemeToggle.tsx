/*
 * Shows the three theme modes as a track with a knob that slides to the chosen one. A tap moves
 * the knob first and sets the theme a frame later; a change from elsewhere reaches the knob
 * through an effect. Both paths note the target in one ref, so a tap is not animated a second time
 * when the new mode comes back from the context.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  withSpring,
} from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph, type GlyphName } from '@/components/ui/glyphs';
import { useLateValue, useReduceMotion } from '@/components/ui/motion';
import { type ThemeMode, useThemeContext } from '@/components/ui/theme';
import { impact } from '@/platform/haptics';

/**
 * The order is the order on the track, and the index is the knob's place. The stops in MovingKnob
 * count on three entries.
 */
const MODES: readonly { mode: ThemeMode; glyph: GlyphName }[] = [
  { mode: 'light', glyph: 'sun-o' },
  { mode: 'system', glyph: 'adjust' },
  { mode: 'dark', glyph: 'moon-o' },
];

const TRACK = { width: 112, height: 40, inset: 4 };
const KNOB = 32;
/**
 * (112 - 2 * 4) / 3 is about 34.7, a little wider than the knob of 32.
 */
const SLOT = (TRACK.width - 2 * TRACK.inset) / MODES.length;
/**
 * Damping is below the critical value of about 33.5, so the knob swings slightly past its place
 * before it rests.
 */
const SPRING = { stiffness: 280, damping: 22, mass: 1 };

/** A switch with three places: light, as the device has it, dark. */
export function ThemeToggle() {
  const { t } = useLocalization();
  const { themeMode, currentTheme, colors, isTransitioning, setTheme } = useThemeContext();
  const { first, place, moveTo } = useKnob(themeMode);
  const ground = { backgroundColor: colors.card.background };

  const choose = (mode: ThemeMode) => {
    if (mode === themeMode) return;
    // Has to come before setTheme, because it notes the target by which follow later recognises
    // this change as its own.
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
      {place ? (
        <MovingKnob place={place} style={ground} />
      ) : (
        <View style={[styles.knob, ground, { transform: [{ translateX: leftOf(first) }] }]} />
      )}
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

/** Where the knob stands, and what moves it: it has a place that moves once it is moved for the first time. */
function useKnob(themeMode: ThemeMode) {
  const isStill = useReduceMotion();
  // The mode where the knob stands or is heading. A ref, as changing it need not draw anything.
  const heading = useRef(themeMode);
  // Fixed at mount. It serves the plain knob, which stands until the first move brings the
  // animated one.
  const [first] = useState(() => placeOf(themeMode));
  const [place, placeInUse] = useLateValue(first);

  const moveTo = (mode: ThemeMode) => {
    heading.current = mode;
    placeInUse().set(isStill ? placeOf(mode) : withSpring(placeOf(mode), SPRING));
  };

  // At mount and after a tap the target already equals the mode, so nothing happens and no
  // animated value is made needlessly.
  const follow = useEffectEvent((mode: ThemeMode) => {
    if (heading.current === mode) return;
    heading.current = mode;
    placeInUse().set(withSpring(placeOf(mode), SPRING));
  });
  useEffect(() => follow(themeMode), [themeMode]);
  return { first, place, moveTo };
}

/** From the left edge of the track. */
function leftOf(place: number): number {
  'worklet';
  // Place 0 gives about 5.3, place 1 gives 40 and place 2 about 74.7; at 40 the knob's middle is
  // at 56, half of the track. The directive above lets the animated style call this on the UI
  // thread.
  return TRACK.inset + SLOT * place + (SLOT - KNOB) / 2;
}

/** The knob runs to its place and is drawn long on the way, like a drop. */
function MovingKnob({ place, style }: { place: SharedValue<number>; style: ViewStyle }) {
  const motion = useAnimatedStyle(() => {
    // Whole numbers are resting places, halves lie midway. At 0.5 the knob is about 41.6 wide and
    // 26.2 high, and from light to dark it stretches twice.
    const stops = [0, 0.5, 1, 1.5, 2];
    return {
      transform: [
        { translateX: leftOf(place.value) },
        { scaleX: interpolate(place.value, stops, [1, 1.3, 1, 1.3, 1]) },
        { scaleY: interpolate(place.value, stops, [1, 0.82, 1, 0.82, 1]) },
      ],
    };
  });
  return <Animated.View style={[styles.knob, style, motion]} />;
}

/**
 * The knob is taken out of the row, so the three slots share the full width, and it is drawn
 * before them, so the glyphs lie on top.
 */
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
