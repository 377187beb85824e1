import { Pressable, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext, withAlpha } from '@/components/ui/theme';
import { whatsNextStyles as styles } from '@/components/ui/whatsNext/whatsNextStyles';
import type { WhatsNextEnergy } from '@/domain/home/actionCard';
import { litSegments } from '@/domain/home/energy';

const BAND_COLOR = { high: '#6E9A6A', medium: '#D89A3E', low: '#C96A50' } as const;
const HINTS = {
  high: 'whats_next.energy_hint_high',
  medium: 'whats_next.energy_hint_medium',
  low: 'whats_next.energy_hint_low',
} as const;

/** How much energy there is for the card, and what that is good for. */
export function WhatsNextEnergyBar({ energy, onPress }: { energy: WhatsNextEnergy; onPress: () => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const color = BAND_COLOR[energy.band];
  const unlit = withAlpha(colors.text, 0x1f);
  return (
    <Pressable
      role="button"
      aria-label={`${t('whats_next.energy_title')} ${energy.level}%`}
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => [
        styles.energyBar,
        { backgroundColor: withAlpha(colors.text, 0x0a) },
        pressed && { opacity: 0.7 },
      ]}
    >
      <View style={styles.energyMeter}>
        {litSegments(energy.level).map((isLit, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a segment is known by its place
            key={index}
            style={[styles.energyMeterSegment, { backgroundColor: isLit ? color : unlit }]}
          />
        ))}
      </View>
      <Text style={[styles.energyBarLevel, { color }]}>{energy.level}%</Text>
      <Text style={[styles.energyBarHint, { color: colors.textSecondary }]}>{t(HINTS[energy.band])}</Text>
      <Glyph family="rounded" name="chevron-forward" size={14} color={colors.textSecondary} />
    </Pressable>
  );
}
