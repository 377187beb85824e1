import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import Animated, { Easing, type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { tabStop } from '@/components/ui/keyboard';
import { useLateValue } from '@/components/ui/motion';
import { BADGE_RED, FOCUS_INSIDE, sizeForWords, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { badgeText } from '@/domain/messages/badgeText';
import type { MessageKey, Translate } from '@/i18n';

interface TabOption<Key extends string> {
  key: Key;
  labelKey: MessageKey;
  /** How much waits behind it. */
  count?: number;
}

interface TabSelectorProps<Key extends string> {
  activeTab: Key;
  /** Also of the tab that is chosen already. */
  onTabChange: (key: Key) => void;
  t: Translate;
  tabs: readonly TabOption<Key>[];
}

/** Tabs of equal width over a line on which a mark slides along. */
export function TabSelector<Key extends string>({ activeTab, onTabChange, t, tabs }: TabSelectorProps<Key>) {
  const { colors, currentTheme } = useThemeContext();
  // In the dark theme the ink would be fainter than the other tabs.
  const ink = currentTheme === 'dark' ? colors.text : colors.button.ink;
  const [width, setWidth] = useState(0);
  const index = Math.max(
    0,
    tabs.findIndex(({ key }) => key === activeTab),
  );
  const [first] = useState(index);
  /** Made by the first change of tab, which slides from there. */
  const [position, positionInUse] = useLateValue(first);
  const tabWidth = width / Math.max(1, tabs.length);
  // A long word gets smaller letters before it is broken.
  const labels = tabs.map(({ labelKey }) => t(labelKey));
  const room = tabWidth || USUAL_TAB;
  const fontSize = sizeForWords(labels, room - 8, 13, 9);
  const slideTo = useEffectEvent((place: number) => {
    if (position || place !== first) positionInUse().set(withTiming(place, SLIDE));
  });
  useEffect(() => slideTo(index), [index]);
  const mark = { width: tabWidth, backgroundColor: ink };
  return (
    <View
      role="tablist"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.row, { borderBottomColor: colors.card.border }]}
    >
      {tabs.map(({ key, labelKey, count = 0 }) => {
        const isActive = key === activeTab;
        return (
          <Pressable
            key={key}
            role="tab"
            {...tabStop(isActive)}
            aria-selected={isActive}
            onPress={() => onTabChange(key)}
            style={({ pressed }) => [styles.tab, pressed && { opacity: 0.6 }]}
          >
            <Text
              numberOfLines={2}
              style={[styles.label, { fontSize, color: isActive ? ink : colors.textSecondary }]}
            >
              {t(labelKey)}
            </Text>
            {count > 0 ? <Text style={styles.count}>{badgeText(count)}</Text> : null}
          </Pressable>
        );
      })}
      {tabWidth === 0 ? null : position ? (
        <SlidingMark position={position} tabWidth={tabWidth} style={mark} />
      ) : (
        <View style={[styles.mark, mark, { transform: [{ translateX: first * tabWidth }] }]} />
      )}
    </View>
  );
}

interface SlidingMarkProps {
  position: SharedValue<number>;
  tabWidth: number;
  style: ViewStyle;
}

function SlidingMark({ position, tabWidth, style }: SlidingMarkProps) {
  const slid = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * tabWidth }] }));
  return <Animated.View style={[styles.mark, style, slid]} />;
}

const USUAL_TAB = 120;
const SLIDE = { duration: 280, easing: Easing.out(Easing.cubic) };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: 1 },
  tab: {
    flex: 1,

    minHeight: TOUCH_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    ...FOCUS_INSIDE,
  },
  label: { fontWeight: '600', textAlign: 'center' },
  count: {
    position: 'absolute',
    top: 0,
    right: 4,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    fontSize: 10,
    lineHeight: 16,
    fontWeight: '700',
    textAlign: 'center',
    color: '#FFFFFF',
    backgroundColor: BADGE_RED,
    overflow: 'hidden',
  },
  mark: { position: 'absolute', left: 0, bottom: -1, height: 2 },
});
