import { memo, useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withSpring } from 'react-native-reanimated';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { useLateValue } from '@/components/ui/motion';
import { fittingSize, useThemeContext, withAlpha } from '@/components/ui/theme';
import { afterInteractions } from '@/platform/afterInteractions';
import { impact } from '@/platform/haptics';

interface ViewOption<Id extends string> {
  id: Id;
  title: string;
  icon: RoundedGlyph;
}

interface Props<Id extends string> {
  currentView: Id;
  onViewChange: (id: Id) => void;
  options: readonly ViewOption<Id>[];
}

/** Enough for the longest titles of two views. */
const WIDTH = 244;
/** A button of the header and its distance to the edge. */
const SIDE = 52;
const INSET = 3;
/** What a title's segment holds beside it. */
const ICON = 13;
const ICON_GAP = 5;
const EDGE = 6;
const ON_INDICATOR = '#FFFFFF';
const SPRING = { stiffness: 280, damping: 22, mass: 1 };

/** A title that is a switch between the views of a tab. */
export function HeaderTitleDropdown<Id extends string>({ currentView, onViewChange, options }: Props<Id>) {
  const { colors } = useThemeContext();
  const selected = Math.max(
    0,
    options.findIndex(({ id }) => id === currentView),
  );
  /** Made when the app has rest, so that neither the first drawing nor a press waits for it. */
  const [position, positionInUse] = useLateValue(selected);
  const prepare = useEffectEvent(() => void positionInUse());
  useEffect(() => afterInteractions(() => prepare()), []);
  const moveTo = useEffectEvent((index: number) => position?.set(withSpring(index, SPRING)));
  useEffect(() => moveTo(selected), [selected]);

  const press = (index: number, id: Id) => {
    if (index === selected) return;
    positionInUse().set(withSpring(index, SPRING));
    impact('light');
    // The switch moves first: another view takes longer to draw.
    requestAnimationFrame(() => onViewChange(id));
  };
  const room = Math.min(WIDTH, useWindowDimensions().width - 2 * SIDE);
  const segment = (room - 2 * INSET) / options.length;
  const titleRoom = segment - 2 * EDGE - ICON - ICON_GAP;
  const fontSize = Math.min(...options.map(({ title }) => fittingSize(title, titleRoom, 14, 11)));
  const indicator = { width: segment, backgroundColor: colors.button.ink };
  return (
    <View
      accessibilityRole="tablist"
      style={[styles.pill, { width: room, backgroundColor: withAlpha(colors.text, 0x10) }]}
    >
      {position ? (
        <MovingIndicator position={position} segment={segment} style={indicator} />
      ) : (
        <View style={[styles.indicator, indicator, { transform: [{ translateX: selected * segment }] }]} />
      )}
      {options.map(({ id, title, icon }, index) => (
        <Pressable
          key={id}
          accessibilityRole="tab"
          aria-selected={index === selected}
          accessibilityLabel={title}
          hitSlop={{ top: 6, bottom: 6 }}
          onPress={() => press(index, id)}
          style={styles.option}
        >
          <Label
            {...{ title, icon, fontSize }}
            color={index === selected && !position ? ON_INDICATOR : colors.textSecondary}
          />
          {position ? <LabelOnIndicator {...{ title, icon, fontSize, index, position }} /> : null}
        </Pressable>
      ))}
    </View>
  );
}

interface IndicatorProps {
  position: SharedValue<number>;
  segment: number;
  style: ViewStyle;
}

const MovingIndicator = memo(function MovingIndicator({ position, segment, style }: IndicatorProps) {
  const motion = useAnimatedStyle(() => {
    // Stretched and flat halfway between two views.
    const away = Math.abs(position.value - Math.round(position.value)) * 2;
    return {
      transform: [
        { translateX: position.value * segment },
        { scaleX: 1 + 0.22 * away },
        { scaleY: 1 - 0.16 * away },
      ],
    };
  });
  return <Animated.View style={[styles.indicator, style, motion]} />;
});

interface LabelProps {
  title: string;
  icon: RoundedGlyph;
  fontSize: number;
  color: string;
}

function Label({ title, icon, fontSize, color }: LabelProps) {
  return (
    <View style={styles.label}>
      <Glyph family="rounded" name={icon} size={ICON} color={color} />
      <Text numberOfLines={1} maxFontSizeMultiplier={1.1} style={[styles.text, { fontSize, color }]}>
        {title}
      </Text>
    </View>
  );
}

interface LabelOnIndicatorProps extends Omit<LabelProps, 'color'> {
  index: number;
  position: SharedValue<number>;
}

/** Covers the title's usual label as far as the indicator is below it. */
const LabelOnIndicator = memo(function LabelOnIndicator(props: LabelOnIndicatorProps) {
  const { index, position, ...label } = props;
  const fade = useAnimatedStyle(() => ({ opacity: Math.max(0, 1 - Math.abs(position.value - index)) }));
  return (
    <Animated.View style={[styles.onTop, fade]}>
      <Label {...label} color={ON_INDICATOR} />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', height: 32, padding: INSET, borderRadius: 16 },
  indicator: { position: 'absolute', top: INSET, bottom: INSET, left: INSET, borderRadius: 13 },
  option: { flex: 1, justifyContent: 'center', borderRadius: 13 },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ICON_GAP,
    paddingHorizontal: EDGE,
  },
  onTop: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  text: { fontWeight: '600', flexShrink: 1 },
});
