import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Spinner } from '@/components/shell/Spinner';
import { useThemeContext } from '@/components/ui/theme';
import { followPull } from './followPull.web';
import type { PullToRefreshProps } from './pullToRefreshProps';

/** Where the sign stands while the newest state is fetched. */
const REST_AT = 56;

/** For the `refreshControl` of whatever scrolls: pulled down at its top, it asks for the newest state. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  enabled = true,
  children,
  style,
}: PullToRefreshProps) {
  const { colors } = useThemeContext();
  const box = useRef<View & HTMLElement>(null);
  const pulled = useSharedValue(0);

  const moveTo = useEffectEvent((distance: number) => pulled.set(enabled ? distance : 0));
  const letGo = useEffectEvent((isFar: boolean) => {
    if (isFar && enabled && !refreshing) onRefresh();
    pulled.set(withTiming((isFar && enabled) || refreshing ? REST_AT : 0));
  });
  useEffect(() => {
    const scroller = box.current?.querySelector<HTMLElement>('[data-pull] > *');
    return scroller
      ? followPull(
          scroller,
          (distance) => moveTo(distance),
          (isFar) => letGo(isFar),
        )
      : undefined;
  }, []);
  useEffect(() => {
    pulled.set(withTiming(refreshing ? REST_AT : 0));
  }, [refreshing, pulled]);

  const motion = useAnimatedStyle(() => ({
    opacity: Math.min(1, pulled.value / REST_AT),
    transform: [{ translateY: pulled.value - REST_AT }],
  }));
  return (
    <View ref={box} style={[style, styles.box]}>
      <View {...{ dataSet: { pull: '' } }} style={styles.fill}>
        {children}
      </View>
      <Animated.View
        aria-hidden={!refreshing}
        style={[styles.sign, { backgroundColor: colors.card.background }, motion]}
      >
        <Spinner size="small" animating={refreshing} hidesWhenStopped={false} color={colors.button.primary} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  fill: { flex: 1 },
  sign: {
    position: 'absolute',
    top: 8,
    alignSelf: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)',
  },
});
