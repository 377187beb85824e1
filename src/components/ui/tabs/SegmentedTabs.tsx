import { useEffect, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { tabStop } from '@/components/ui/keyboard';
import { MOTION_DURATION, MOTION_EASING } from '@/components/ui/motion';
import {
  FOCUS_INSIDE,
  fittingSize,
  RADIUS,
  TEXT_SIZE,
  useThemeContext,
  withAlpha,
} from '@/components/ui/theme';
import { impact } from '@/platform/haptics';

interface SegmentedTabsProps<Option extends string> {
  value: Option;
  options: readonly Option[];
  /** What is written on them; an option without a label shows itself. */
  labels?: Partial<Record<Option, string>>;
  onChange: (option: Option) => void;
  style?: StyleProp<ViewStyle>;
}

/** Tabs in a well, with a light plate that slides under the chosen one. */
export function SegmentedTabs<Option extends string>({
  value,
  options,
  labels = {},
  onChange,
  style,
}: SegmentedTabsProps<Option>) {
  const { colors, currentTheme } = useThemeContext();
  const [width, setWidth] = useState(0);
  const index = Math.max(0, options.indexOf(value));
  const place = useSharedValue(index);
  useEffect(() => {
    place.set(withTiming(index, SLIDE));
  }, [index, place]);
  const tabWidth = Math.max(0, width - 2 * INSET) / options.length;
  // A long label gets smaller letters before it is cut, and the others the same.
  const room = tabWidth > 0 ? tabWidth - 2 * EDGE : Number.POSITIVE_INFINITY;
  const texts = options.map((option) => labels[option] ?? option);
  const fontSize = Math.min(...texts.map((text) => fittingSize(text, room, TEXT_SIZE.body, SMALLEST)));
  const slid = useAnimatedStyle(() => ({ transform: [{ translateX: place.get() * tabWidth }] }));
  const plate = currentTheme === 'dark' ? withAlpha(colors.text, 0x1f) : colors.card.background;

  const choose = (option: Option) => {
    if (option === value) return;
    impact('light');
    // The tab answers in this frame, what it opens comes in the next.
    place.set(withTiming(options.indexOf(option), SLIDE));
    requestAnimationFrame(() => onChange(option));
  };
  return (
    <View
      role="tablist"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.well, { backgroundColor: withAlpha(colors.text, 0x0d) }, style]}
    >
      {tabWidth > 0 ? (
        <Animated.View style={[styles.plate, { width: tabWidth, backgroundColor: plate }, slid]} />
      ) : null}
      {options.map((option) => {
        const isChosen = option === value;
        return (
          <Pressable
            key={option}
            role="tab"
            {...tabStop(isChosen)}
            aria-selected={isChosen}
            onPress={() => choose(option)}
            style={({ pressed }) => [styles.tab, pressed && !isChosen && styles.pressed]}
          >
            <Text
              numberOfLines={1}
              style={[styles.label, { fontSize, color: isChosen ? colors.text : colors.textSecondary }]}
            >
              {labels[option] ?? option}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const SMALLEST = 10;
const INSET = 4;
/** Beside a label. */
const EDGE = 6;
const SLIDE = { duration: MOTION_DURATION.exit, easing: MOTION_EASING.enter };

const styles = StyleSheet.create({
  well: { flexDirection: 'row', padding: INSET, borderRadius: RADIUS.card },
  plate: {
    position: 'absolute',
    top: INSET,
    bottom: INSET,
    left: INSET,
    borderRadius: RADIUS.card - INSET,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.1)',
  },
  tab: {
    flex: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: EDGE,
    borderRadius: RADIUS.card - INSET,
    ...FOCUS_INSIDE,
  },
  label: { fontWeight: '600' },
  pressed: { opacity: 0.6 },
});
