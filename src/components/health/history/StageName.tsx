import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { SleepStageSegment } from '@/domain/health/activity';
import { STAGE_COLORS } from './historyMetrics';

/** A stage of sleep with the colour that it has in every drawing. */
export function StageName({ stage }: { stage: SleepStageSegment['stage'] }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.stage}>
      <View style={[styles.dot, { backgroundColor: STAGE_COLORS[stage] }]} />
      <Text style={[styles.name, { color: colors.textSecondary }]}>
        {t(`health.history.stages.${stage}`)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { fontSize: TEXT_SIZE.tiny },
});
