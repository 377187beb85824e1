import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FOCUS_INSIDE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { AgendaEntry } from '@/domain/calendar/agenda';
import { formatDateForLocale } from '@/domain/calendar/dateLabels';
import { NOW_ACCENT, priorityBoxColor } from '@/domain/calendar/eventTone';
import { getTaskColor } from '@/domain/calendar/taskColor';
import { isFinished, type Task, type TaskStatus } from '@/domain/tasks/task';
import { formatMinutes } from '@/domain/time/wallTime';
import type { Translate } from '@/i18n';
import { projects } from '@/sync/goals/projects';
import { TickBox } from '../TickBox';

const CHECK_COLOR = { light: 'rgba(0,0,0,0.28)', dark: 'rgba(255,255,255,0.35)' };

interface Props {
  entry: AgendaEntry;
  /** Of an overdue task: the day when it should have been done. */
  end?: string;
  onPress: (task: Task) => void;
  onToggle: (taskId: number, status: TaskStatus) => void;
}

/** A task in the agenda: what it is, where it belongs, and when. */
export const AgendaTask = memo(function AgendaTask({ entry, end, onPress, onToggle }: Props) {
  const { t, locale } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { task } = entry;
  const isDone = isFinished(task.status);
  const check = CHECK_COLOR[currentTheme];
  const box = priorityBoxColor(task.priority, check);
  const presses = task.priority === 'URGENT' || task.priority === 'HIGH';
  const title = task.title.trim() || t('tasks.untitled_task');
  const time = timeLabel(entry, t);
  return (
    <View style={styles.row}>
      <TickBox
        task={task}
        size={18}
        color={check}
        openColor={box}
        openFill={presses && !isDone ? withAlpha(box, 0x14) : undefined}
        onToggle={onToggle}
      />
      <Pressable
        role="button"
        onPress={() => onPress(task)}
        style={({ pressed }) => [styles.body, pressed && styles.pressed]}
      >
        <View style={styles.texts}>
          <Text
            numberOfLines={1}
            style={[
              styles.title,
              { color: isDone ? colors.textSecondary : colors.text },
              isDone && styles.struck,
            ]}
          >
            {title}
          </Text>
          <Meta task={task} />
        </View>
        <View style={styles.times}>
          {end ? <Text style={[styles.time, styles.late]}>{formatDateForLocale(end, locale)}</Text> : null}
          <Text style={[styles.time, { color: colors.textSecondary }]}>{time}</Text>
        </View>
        <View style={[styles.bar, { backgroundColor: getTaskColor(task), opacity: isDone ? 0.35 : 0.9 }]} />
      </Pressable>
    </View>
  );
});

/** The task's project and its first tags. */
function Meta({ task }: { task: Task }) {
  const { colors } = useThemeContext();
  const project = projects.useRecord(task.projectId ?? 0);
  const tags = (task.tagsLocalized ?? task.tags ?? []).slice(0, 2);
  const parts = [project?.title, ...tags].filter(Boolean);
  if (parts.length === 0) return null;
  return (
    <View style={styles.meta}>
      {project ? <View style={[styles.dot, { backgroundColor: project.color }]} /> : null}
      <Text numberOfLines={1} style={[styles.metaText, { color: colors.textSecondary }]}>
        {parts.join(' · ')}
      </Text>
    </View>
  );
}

function timeLabel({ placement, dayOf }: AgendaEntry, t: Translate): string {
  const day = dayOf && `${dayOf.index}/${dayOf.total}`;
  if (placement.kind === 'allday') return [t('calendar.all_day'), day].filter(Boolean).join(' · ');
  const { start, end } = placement;
  return day ?? [start, Math.min(end, 1440)].map(formatMinutes).join(' - ');
}

const styles = StyleSheet.create({
  row: { flex: 1, minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  body: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    ...FOCUS_INSIDE,
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, paddingVertical: 6, gap: 2 },
  title: { fontSize: TEXT_SIZE.body },
  struck: { textDecorationLine: 'line-through' },
  meta: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  metaText: { flexShrink: 1, fontSize: 12.5 },
  times: { alignItems: 'flex-end' },
  time: { fontSize: 12.5, fontVariant: ['tabular-nums'] },
  late: { color: NOW_ACCENT, fontWeight: '600' },
  bar: { width: 3, height: 18, borderRadius: 2 },
});
