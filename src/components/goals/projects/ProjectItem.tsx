import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { shallow } from 'zustand/shallow';
import { useShownStatus } from '@/components/tasks/rows/useShownStatus';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, readableOn, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { displayProgress } from '@/domain/goals/goal';
import type { Project } from '@/domain/goals/project';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import { ProjectBadge } from './ProjectBadge';
import { ProjectFigures } from './ProjectFigures';

interface Props {
  project: Project;
  onPress: (project: Project) => void;
  recentTasks: readonly Task[];
  onToggleTaskStatus: (task: Task, status: TaskStatus) => void;
}

/** A project with the tasks that were changed last, which can be ticked here. */
export const ProjectItem = memo(function ProjectItem(props: Props) {
  const { project, onPress, recentTasks, onToggleTaskStatus } = props;
  const { colors } = useThemeContext();
  const progress = displayProgress(project);
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }]}>
      <Pressable
        role="button"
        onPress={() => onPress(project)}
        style={({ pressed }) => [styles.head, pressed && { opacity: 0.6 }]}
      >
        <ProjectBadge project={project} size={44} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
            {project.title}
          </Text>
          <ProjectFigures project={project} />
        </View>
        {progress === null ? null : (
          <Text style={[styles.progress, { color: colors.textSecondary }]}>{`${progress}%`}</Text>
        )}
      </Pressable>
      {recentTasks.length > 0 ? (
        <View style={[styles.tasks, { borderTopColor: colors.divider }]}>
          {recentTasks.map((task) => (
            <TaskLine
              key={task.clientId ?? task.id}
              task={task}
              color={project.color}
              onPress={() => onPress(project)}
              onToggle={onToggleTaskStatus}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
}, isSameItem);

/** The tasks are chosen anew at each change of any of them; most projects keep theirs. */
function isSameItem({ recentTasks, ...rest }: Props, { recentTasks: next, ...nextRest }: Props): boolean {
  return shallow(recentTasks, next) && shallow(rest, nextRest);
}

interface LineProps {
  task: Task;
  color: string;
  onPress: () => void;
  onToggle: Props['onToggleTaskStatus'];
}

function TaskLine({ task, color, onPress, onToggle }: LineProps) {
  const { colors } = useThemeContext();
  const { isDone, toggle } = useShownStatus(task);
  return (
    <View style={styles.task}>
      <Pressable
        role="checkbox"
        aria-checked={isDone}
        aria-label={task.title}
        hitSlop={12}
        onPress={() => onToggle(task, toggle())}
        style={[
          styles.tick,
          { borderColor: isDone ? color : colors.textSecondary },
          isDone && { backgroundColor: color },
        ]}
      >
        {isDone ? <Glyph name="check" size={10} color={readableOn(color)} /> : null}
      </Pressable>
      {/* The whole card opens the project; its heading says so to screen readers. */}
      <Text
        numberOfLines={1}
        onPress={onPress}
        style={[
          styles.taskTitle,
          { color: isDone ? colors.textSecondary : colors.text },
          isDone && styles.struck,
        ]}
      >
        {task.title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: SPACE.m, borderRadius: RADIUS.card },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    padding: SPACE.m,
    borderRadius: RADIUS.card,
    ...FOCUS_INSIDE,
  },
  texts: { flex: 1, gap: 3 },
  title: { fontSize: TEXT_SIZE.field, fontWeight: '600' },
  progress: { fontSize: TEXT_SIZE.body, fontWeight: '600', fontVariant: ['tabular-nums'] },
  tasks: {
    marginHorizontal: SPACE.m,
    paddingVertical: SPACE.xs,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  task: { flexDirection: 'row', alignItems: 'center', minHeight: 40, gap: SPACE.m, paddingLeft: SPACE.m },
  tick: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 10,
  },
  taskTitle: { flex: 1, paddingVertical: SPACE.s, fontSize: TEXT_SIZE.body },
  struck: { textDecorationLine: 'line-through' },
});
