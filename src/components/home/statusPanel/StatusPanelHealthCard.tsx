import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { MoodFace } from '@/components/health/mood/MoodFace';
import { BatteryGauge } from '@/components/health/water/BatteryGauge';
import { GlassSvg } from '@/components/health/water/GlassSvg';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { formatLiters } from '@/domain/health/healthFormats';

interface Props {
  /** From 1 to 10; null while nobody has told it today. */
  moodScore: number | null;
  waterMl: number;
  targetMl: number;
  bodyBattery: number | null;
  onMoodPress: () => void;
  onWaterPress: () => void;
}

/** Over the water, and over the empty glass. */
const SHARE_COLOR = { light: '#1B5E8E', dark: '#F2F8FC' } as const;

/** Mood, water and energy side by side; the first two are logged from here. */
export function StatusPanelHealthCard(props: Props) {
  const { moodScore, waterMl, targetMl, bodyBattery, onMoodPress, onWaterPress } = props;
  const { t } = useLocalization();
  const { currentTheme } = useThemeContext();
  const drunk = Math.min(1, waterMl / targetMl);
  const level = bodyBattery === null ? null : Math.min(100, Math.max(0, Math.round(bodyBattery)));
  return (
    <View style={styles.row}>
      <Tile
        label={t('health.mood.card_label')}
        action={t('health.mood.log_title')}
        value={moodScore === null ? '--' : String(moodScore)}
        unit={moodScore === null ? '' : '/10'}
        onPress={onMoodPress}
      >
        <MoodFace score={moodScore} size={64} dark={currentTheme === 'dark'} />
        {moodScore === null ? <Plus /> : null}
      </Tile>
      <Tile
        label={t('health.water.label')}
        action={t('health.water.log_title')}
        value={formatLiters(waterMl)}
        unit={` / ${formatLiters(targetMl)} L`}
        onPress={onWaterPress}
      >
        <GlassSvg width={44} fill={drunk} />
        <Text maxFontSizeMultiplier={1.2} style={[styles.share, { color: SHARE_COLOR[currentTheme] }]}>
          {Math.round(drunk * 100)}%
        </Text>
      </Tile>
      <Tile
        label={t('health.body_energy')}
        value={level === null ? '--' : String(level)}
        unit={level === null ? '' : '%'}
      >
        <BatteryGauge pct={level} width={36} height={70} />
      </Tile>
    </View>
  );
}

interface TileProps {
  label: string;
  /** What a press does. */
  action?: string;
  value: string;
  unit: string;
  onPress?: () => void;
  children: ReactNode;
}

function Tile({ label, action, value, unit, onPress, children }: TileProps) {
  const { colors } = useThemeContext();
  const content = (
    <>
      <Text numberOfLines={2} style={[styles.label, { color: colors.textSecondary }]}>
        {label}
      </Text>
      <View style={styles.picture}>{children}</View>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, { color: colors.text }]}>
        {value}
        <Text style={[styles.unit, { color: colors.textSecondary }]}>{unit}</Text>
      </Text>
    </>
  );
  const tile = [styles.tile, { backgroundColor: colors.card.background }];
  if (!onPress) return <View style={tile}>{content}</View>;
  return (
    <Pressable
      role="button"
      aria-label={`${action}, ${value}${unit}`}
      onPress={onPress}
      style={({ pressed }) => [tile, pressed && { opacity: 0.7 }]}
    >
      {content}
    </Pressable>
  );
}

function Plus() {
  const { colors } = useThemeContext();
  return (
    <View style={[styles.plus, { backgroundColor: colors.primary }]}>
      <Glyph family="rounded" name="add" size={14} color="#FFFFFF" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: SPACE.s },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SPACE.xs,
    paddingVertical: SPACE.l,
    borderRadius: RADIUS.paper,
  },
  // Two lines, so that the pictures stand side by side also where one name is long.
  label: {
    minHeight: 34,
    fontSize: TEXT_SIZE.small,
    fontWeight: '600',
    lineHeight: 17,
    textAlign: 'center',
  },
  picture: { alignItems: 'center', justifyContent: 'center', minHeight: 84 },
  share: { position: 'absolute', fontSize: 12, fontWeight: '700' },
  value: { fontSize: 20, fontWeight: '700', fontVariant: ['tabular-nums'] },
  unit: { fontSize: TEXT_SIZE.tiny, fontWeight: '500' },
  plus: {
    position: 'absolute',
    right: -4,
    bottom: 6,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
});
