import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon } from '@/components/ui/doodles';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { isFinished } from '@/domain/tasks/task';
import { useTaskDetail } from '@/hooks/tasks/useTaskDetail';
import { useZenBreakdownStore } from '@/store/home/zenBreakdown';
import { useSubtasks } from '@/store/tasks/subtasks';
import { getTaskBreakdownPalette } from './breakdownPalette';
import { taskBreakdownStyles } from './breakdownStyles';

type LastTask = NonNullable<ReturnType<typeof useZenBreakdownStore.getState>['lastTask']>;

interface Props {
  onContinue: (task: LastTask) => void;
}

/** Leads on with the task that was broken down last, as long as there is something left of it to do. */
export function ZenContinueCard({ onContinue }: Props) {
  const task = useZenBreakdownStore(({ lastTask }) => lastTask);
  return task ? <Card key={task.id} lastTask={task} onContinue={onContinue} /> : null;
}

function Card({ lastTask, onContinue }: Props & { lastTask: LastTask }) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const isDark = currentTheme === 'dark';
  const { task, state, reload } = useTaskDetail(lastTask.id);
  const steps = useSubtasks(lastTask.id);
  const done = steps.filter(({ status }) => status === 'COMPLETED').length;
  const isOver = task ? isFinished(task.status) : state === 'missing';
  useEffect(() => {
    if (isOver) useZenBreakdownStore.getState().clearLastTask(lastTask.id);
  }, [isOver, lastTask.id]);
  // The device lacks it: only the service knows whether it is gone, which is asked with each visit.
  const isInDoubt = !task && (state === 'ready' || state === 'failed');
  useFocusEffect(
    useCallback(() => {
      if (isInDoubt) void reload();
    }, [isInDoubt, reload]),
  );
  const progress = t('task_breakdown.continue_progress', { done, total: steps.length });
  return (
    <Animated.View entering={FadeIn.duration(250)}>
      <Pressable
        role="button"
        onPress={() => onContinue(lastTask)}
        style={({ pressed }) => [
          taskBreakdownStyles.paper,
          styles.card,
          { backgroundColor: getTaskBreakdownPalette(isDark).paper },
          pressed && { opacity: 0.7 },
        ]}
      >
        <DoodleIcon name="clock" size={36} dark={isDark} />
        <View style={styles.texts}>
          <Text style={[styles.label, { color: colors.textSecondary }]}>
            {[t('task_breakdown.continue_last'), ...(steps.length > 0 ? [progress] : [])].join(' · ')}
          </Text>
          <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
            {task?.title ?? lastTask.title}
          </Text>
        </View>
        <Glyph family="rounded" name="chevron-forward" size={18} color={colors.textSecondary} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    marginBottom: SPACE.l,
    paddingVertical: 14,
  },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 13, lineHeight: 18 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
});
