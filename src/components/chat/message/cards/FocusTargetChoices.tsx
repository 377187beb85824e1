import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { TIMER_CONFIGS } from '@/domain/focus/focusRecords';
import { isLate } from '@/domain/tasks/overdue';
import type { Task } from '@/domain/tasks/task';
import { getFilteredIncompleteTasks } from '@/domain/tasks/taskFilters';
import { useUserClock } from '@/hooks/calendar/useUserClock';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { useDayStartMinute } from '@/store/shell/settings';
import { useTaskListStore } from '@/store/tasks/taskList';
import { CardFrame } from './CardFrame';

interface Props {
  /** With a task, or null for a timer without one. */
  onPick: (task: Task | null) => void;
  onCountUp: () => void;
}

const MOST_TASKS = 3;

/** What was focused on last, or else what is due today. */
export function FocusTargetChoices({ onPick, onCountUp }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [wantsOthers, setWantsOthers] = useState(false);
  const openTasks = useTaskListStore((state) => state.incompleteTasks);
  const time = useUserClock();
  const dayStartMinute = useDayStartMinute();
  const lastId = useFocusHistoryStore(({ records }) => records.find(({ task }) => task)?.task?.id);
  const last = openTasks.find(({ id }) => id === lastId);
  const focusColor = TIMER_CONFIGS.focus.color;

  if (last && !wantsOthers) {
    return (
      <CardFrame style={styles.card}>
        <Choice
          icon="play"
          color={focusColor}
          label={last.title}
          badge={t('chat.preview.focusTarget.continueLast')}
          onPress={() => onPick(last)}
        />
        <Choice
          icon="ellipsis-horizontal"
          color={colors.textSecondary}
          label={t('chat.preview.focusTarget.otherTask')}
          onPress={() => setWantsOthers(true)}
          isLast
        />
      </CardFrame>
    );
  }
  const ofToday = getFilteredIncompleteTasks(openTasks, 'TODAY', time.today, null, dayStartMinute).filter(
    (task) => !isLate(task, time),
  );
  return (
    <CardFrame style={styles.card}>
      {ofToday
        .slice(0, MOST_TASKS)
        .map((task) =>
          task === last ? null : (
            <Choice
              key={task.id}
              icon="play"
              color={focusColor}
              label={task.title}
              onPress={() => onPick(task)}
            />
          ),
        )}
      <Choice
        icon="stopwatch-outline"
        color={TIMER_CONFIGS.countup.color}
        label={t('chat.preview.focusTarget.countup')}
        onPress={onCountUp}
      />
      <Choice
        icon="timer-outline"
        color={colors.accent.orange}
        label={t('chat.preview.focusTarget.customTimer')}
        onPress={() => onPick(null)}
        isLast
      />
    </CardFrame>
  );
}

interface ChoiceProps {
  icon: RoundedGlyph;
  color: string;
  label: string;
  badge?: string;
  onPress: () => void;
  isLast?: boolean;
}

function Choice({ icon, color, label, badge, onPress, isLast = false }: ChoiceProps) {
  const { colors } = useThemeContext();
  const line = !isLast && {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.divider,
  };
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.choice, FOCUS_INSIDE, line, pressed && styles.pressed]}
    >
      <Glyph family="rounded" name={icon} size={20} color={color} />
      <Text numberOfLines={1} style={[styles.label, { color: colors.text }]}>
        {label}
      </Text>
      <View style={styles.end}>
        {badge ? <Text style={[styles.badge, { color }]}>{badge}</Text> : null}
        <Glyph family="rounded" name="chevron-forward" size={16} color={colors.textSecondary} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 0, paddingVertical: 0 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: TOUCH_HEIGHT,
    paddingHorizontal: 14,
    paddingVertical: 12,
  },
  pressed: { opacity: 0.6 },
  label: { flex: 1, fontSize: 15, fontWeight: '500' },
  end: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  badge: { fontSize: 12, fontWeight: '600' },
});
