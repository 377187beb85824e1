import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { GroupedRow } from '@/components/ui/list/GroupedRow';
import { FOCUS_INSIDE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { Plan } from '@/domain/goals/plan';
import { OverviewCard } from '../overview/OverviewCard';

/** The steps by which a plan is carried out. */
export function PlanTasks({ plan: { id, tasks } }: { plan: Plan }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const router = useRouter();
  if (tasks.length === 0) {
    return (
      <OverviewCard>
        <Text style={[styles.none, { color: colors.textSecondary }]}>{t('plans.no_tasks')}</Text>
      </OverviewCard>
    );
  }
  return (
    <View>
      {tasks.map((task, place) => {
        const isDone = task.status === 'COMPLETED';
        const mark = MARKS.get(task.status) ?? OPEN;
        return (
          <GroupedRow key={task.id} isFirst={place === 0} isLast={place === tasks.length - 1}>
            <Pressable
              role="button"
              onPress={() =>
                router.push({
                  pathname: '/task/[id]',
                  params: { id: String(task.id), returnTo: `/plans/${id}` },
                })
              }
              style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
            >
              <Glyph family="rounded" name={mark.icon} size={20} color={mark.color} />
              <Text numberOfLines={2} style={[styles.text, { color: colors.text }, isDone && styles.done]}>
                {task.title}
              </Text>
              <Glyph family="rounded" name="chevron-forward" size={16} color={colors.textSecondary} />
            </Pressable>
          </GroupedRow>
        );
      })}
    </View>
  );
}

interface Mark {
  icon: RoundedGlyph;
  color: string;
}

const OPEN: Mark = { icon: 'ellipse-outline', color: '#9E9E9E' };
const MARKS = new Map<string, Mark>([
  ['COMPLETED', { icon: 'checkmark-circle', color: '#4CAF50' }],
  ['IN_PROGRESS', { icon: 'time-outline', color: '#FF9800' }],
]);

const styles = StyleSheet.create({
  none: { fontSize: TEXT_SIZE.body, textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.l,
    minHeight: 56,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.s,
    ...FOCUS_INSIDE,
  },
  text: { flex: 1, fontSize: TEXT_SIZE.field, lineHeight: 22 },
  done: { textDecorationLine: 'line-through', opacity: 0.6 },
});
