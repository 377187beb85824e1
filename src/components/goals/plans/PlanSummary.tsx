import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import {
  RADIUS,
  SPACE,
  TEXT_SIZE,
  type ThemeColors,
  useInk,
  useThemeContext,
  withAlpha,
} from '@/components/ui/theme';
import type { Plan } from '@/domain/goals/plan';
import type { MessageKey } from '@/i18n';
import { OverviewCard } from '../overview/OverviewCard';

/** How a plan stands. */
export function PlanSummary({ plan: { status, progress } }: { plan: Plan }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const color = colorOf(status, colors);
  const ink = useInk()(color);
  const percent = Math.min(100, Math.max(0, progress));
  const label = LABELS.get(status);
  return (
    <OverviewCard>
      <View style={styles.row}>
        <Glyph family="rounded" name="map-outline" size={20} color={ink} />
        <Text style={[styles.badge, { color: ink, backgroundColor: withAlpha(color, 0x18) }]}>
          {label ? t(label) : status}
        </Text>
      </View>
      <View style={styles.progress}>
        <View style={styles.row}>
          <Text style={[styles.name, { color: colors.text }]}>{t('common.progress')}</Text>
          <Text style={[styles.percent, { color: ink }]}>{`${percent}%`}</Text>
        </View>
        <View style={[styles.bar, { backgroundColor: withAlpha(colors.text, 0x12) }]}>
          <View style={[styles.filled, { width: `${percent}%`, backgroundColor: color }]} />
        </View>
      </View>
    </OverviewCard>
  );
}

function colorOf(status: string, { textSecondary, status: states, accent }: ThemeColors): string {
  if (status === 'DRAFT' || status === 'ARCHIVED') return textSecondary;
  return status === 'COMPLETED' ? states.success : accent.blue;
}

const LABELS = new Map<string, MessageKey>([
  ['DRAFT', 'plans.status.draft'],
  ['ACTIVE', 'plans.status.active'],
  ['COMPLETED', 'plans.status.completed'],
  ['ARCHIVED', 'plans.status.archived'],
]);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  badge: {
    paddingVertical: SPACE.xs,
    paddingHorizontal: 10,
    borderRadius: RADIUS.pill,
    overflow: 'hidden',
    fontSize: TEXT_SIZE.tiny,
    fontWeight: '700',
    letterSpacing: 0.8,
    textTransform: 'uppercase',
  },
  progress: { gap: SPACE.s },
  name: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  percent: { fontSize: TEXT_SIZE.body, fontWeight: '700', fontVariant: ['tabular-nums'] },
  bar: { height: 6, borderRadius: 3, overflow: 'hidden' },
  filled: { height: 6, borderRadius: 3 },
});
