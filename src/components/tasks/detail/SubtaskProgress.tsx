import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RADIUS, SPACE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { TASK_STATUS_CONFIG } from '@/domain/tasks/task';

const SIZE = 52;
const RING = { cx: SIZE / 2, cy: SIZE / 2, r: 23.5, strokeWidth: 5, fill: 'none' };
const LENGTH = 2 * Math.PI * RING.r;

/** How much of a task's steps is done, in percent. */
export function SubtaskProgress({ completionRate }: { completionRate: number }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const share = Math.min(100, Math.max(0, completionRate)) / 100;
  const label = t('tasks.detail.subtask_progress');
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuenow={completionRate}
      aria-valuemin={0}
      aria-valuemax={100}
      style={[styles.card, { backgroundColor: colors.card.background }]}
    >
      <View style={styles.ring}>
        <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
          <Circle {...RING} stroke={withAlpha(colors.text, 0x12)} />
          {share > 0 ? (
            <Circle
              {...RING}
              stroke={TASK_STATUS_CONFIG.COMPLETED.color}
              strokeLinecap="round"
              strokeDasharray={`${LENGTH} ${LENGTH}`}
              strokeDashoffset={LENGTH * (1 - share)}
              transform={`rotate(-90 ${RING.cx} ${RING.cy})`}
            />
          ) : null}
        </Svg>
        <Text style={[styles.inside, { color: colors.text }]}>{completionRate}%</Text>
      </View>
      <View style={styles.texts}>
        <Text style={[styles.label, { color: colors.textSecondary }]}>{label}</Text>
        <Text style={[styles.value, { color: colors.text }]}>{completionRate}%</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.l,
    marginBottom: SPACE.m,
    padding: SPACE.l,
    borderRadius: RADIUS.paper,
  },
  ring: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  inside: { fontSize: 13, fontWeight: '700', fontVariant: ['tabular-nums'] },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 13 },
  value: { fontSize: 17, fontWeight: '700', fontVariant: ['tabular-nums'] },
});
