import { useEffect, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { appStorage } from '@/platform/storage';

interface FeatureTipProps {
  tipKey: string;
  tips: string[];
  style?: StyleProp<ViewStyle>;
  /** Left out, the card is there until it has once been closed on this device. */
  visible?: boolean;
  onDismiss?: () => void;
}

/** A few hints on how to use something, with a way to be rid of them. */
export function FeatureTip({ tipKey, tips, style, visible, onDismiss }: FeatureTipProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [isDismissed, dismiss] = useDismissal(tipKey, visible === undefined);
  const isShown = visible ?? true;
  if (!isShown || isDismissed || tips.length === 0) return null;
  const { blue } = colors.accent;
  return (
    <Animated.View
      entering={FadeIn.duration(400)}
      exiting={FadeOut.duration(300)}
      style={[styles.card, { backgroundColor: withAlpha(blue, 0x14), borderLeftColor: blue }, style]}
    >
      <View style={styles.heading}>
        <Glyph name="lightbulb-o" size={16} color={blue} />
        <Text style={[styles.label, { color: blue }]}>{t('tips.label')}</Text>
        <Pressable
          role="button"
          aria-label={t('common.close')}
          hitSlop={12}
          onPress={onDismiss ?? dismiss}
          style={({ pressed }) => [styles.close, pressed && { opacity: 0.5 }]}
        >
          <Glyph family="rounded" name="close" size={18} color={colors.textSecondary} />
        </Pressable>
      </View>
      {tips.map((tip) => (
        <View key={tip} style={styles.tip}>
          <Text style={[styles.text, { color: blue }]}>•</Text>
          <Text style={[styles.text, styles.words, { color: colors.text }]}>{tip}</Text>
        </View>
      ))}
    </Animated.View>
  );
}

/** Until the stored choice is known, a tip counts as dismissed: it must not flash up. */
function useDismissal(tipKey: string, isRemembered: boolean) {
  const key = `feature_tip_dismissed_${tipKey}`;
  const [openKey, setOpenKey] = useState<string | null>(null);
  const [closedKey, setClosedKey] = useState<string | null>(null);
  useEffect(() => {
    if (!isRemembered) return;
    let isCurrent = true;
    appStorage.getItem(key).then(
      (stored) => isCurrent && stored !== 'true' && setOpenKey(key),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [key, isRemembered]);
  const dismiss = () => {
    setClosedKey(key);
    appStorage.setItem(key, 'true').catch(() => undefined);
  };
  return [closedKey === key || (isRemembered && openKey !== key), dismiss] as const;
}

const styles = StyleSheet.create({
  card: { gap: 6, padding: SPACE.m, borderLeftWidth: 4, borderRadius: RADIUS.small },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  label: { flex: 1, fontSize: 13, fontWeight: '600' },
  close: { borderRadius: 9 },
  tip: { flexDirection: 'row', gap: SPACE.s },
  text: { fontSize: 13, lineHeight: 19 },
  words: { flex: 1 },
});
