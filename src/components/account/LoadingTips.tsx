import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { ListKey } from '@/i18n';
import { RotatingTip } from './RotatingTip';

interface LoadingTipsProps {
  title?: string;
  subtitle?: string;
  tipsKey?: ListKey;
  color?: string;
}

/** A calm way to wait: advice that changes now and then, over a bar without an end. */
export function LoadingTips({
  title,
  subtitle,
  tipsKey = 'whats_next.loading_tips',
  color = '#F08C2E',
}: LoadingTipsProps) {
  const { t } = useLocalization();
  const tips = t(tipsKey);
  return (
    <View style={styles.view}>
      {Array.isArray(tips) && tips.length > 0 && (
        <>
          <Text style={[styles.heading, { color }]}>TIP</Text>
          <RotatingTip key={tips.length} tips={tips} />
        </>
      )}
      {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      <Text role="status" style={[styles.title, { color }]}>
        {title ?? t('common.loading')}
      </Text>
      <EndlessBar color={color} />
    </View>
  );
}

const ROUND_MS = 12_000;

function EndlessBar({ color }: { color: string }) {
  const filled = useSharedValue(0);
  const fill = useAnimatedStyle(() => ({ width: `${filled.value * 100}%` }));
  useEffect(() => {
    filled.set(withRepeat(withTiming(1, { duration: ROUND_MS, easing: Easing.linear }), -1));
    return () => filled.set(0);
  }, [filled]);
  return (
    <View aria-hidden style={styles.track}>
      <Animated.View style={[styles.fill, { backgroundColor: color }, fill]} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', paddingHorizontal: 32, width: '100%' },
  heading: { marginBottom: 12, fontSize: 13, fontWeight: '800', letterSpacing: 2 },
  subtitle: { marginTop: 12, fontSize: 15, lineHeight: 22, textAlign: 'center', color: '#9CA3AF' },
  title: { marginTop: 32, marginBottom: 12, fontSize: 13, fontWeight: '600' },
  track: { width: '80%', height: 3, borderRadius: 2, overflow: 'hidden', backgroundColor: '#FFFFFF14' },
  fill: { height: '100%', borderRadius: 2 },
});
