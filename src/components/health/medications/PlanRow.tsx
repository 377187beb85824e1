import { router } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { formStyles, useFormColors } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { MedicationPlan } from '@/domain/health/medication';
import { scheduleSummary } from '@/domain/health/scheduleSummary';
import { PillGlyph } from '../pills/PillGlyph';

/** What is taken, and when; a press edits it. */
export function PlanRow({ plan, isRuled }: { plan: MedicationPlan; isRuled: boolean }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { well } = useFormColors();
  const quiet = [styles.line, { color: colors.textSecondary }];
  return (
    <Pressable
      role="button"
      onPress={() => router.push(`/medication-form?id=${plan.id}`)}
      style={({ pressed }) => [
        formStyles.row,
        isRuled && [styles.ruled, { borderColor: colors.divider }],
        pressed && { opacity: 0.6 },
      ]}
    >
      <View style={[styles.tile, { backgroundColor: well }]}>
        <PillGlyph size={1.5} appearance={plan} />
      </View>
      <View style={formStyles.rowText}>
        <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
          {plan.name}
        </Text>
        <Text style={quiet}>{[scheduleSummary(plan, t), plan.dosage].filter(Boolean).join(' · ')}</Text>
        {plan.cutoutStatus === 'pending' ? (
          <Text numberOfLines={1} style={quiet}>
            {t('health.medications_page.cutout_generating')}
          </Text>
        ) : null}
      </View>
      <Glyph family="rounded" name="chevron-forward" size={16} color={colors.textSecondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center', borderRadius: RADIUS.card },
  name: { fontSize: TEXT_SIZE.field, fontWeight: '600' },
  line: { fontSize: TEXT_SIZE.small, lineHeight: 18 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
});
