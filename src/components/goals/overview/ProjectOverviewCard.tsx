import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { focusHours, type Project } from '@/domain/goals/project';
import { chosenDay } from '@/domain/time/chosenDay';
import { formatShortDate } from '@/domain/time/dateTexts';
import { ProjectBadge } from '../projects/ProjectBadge';
import { DueLine } from './DueLine';
import { FoldedText } from './FoldedText';
import { OverviewCard } from './OverviewCard';
import { OverviewFigures } from './OverviewFigures';

interface Props {
  project: Project;
  progress: number | null;
  /** Whom it serves. */
  goal?: { id: number; title: string };
  onGoalPress: (goalId: number) => void;
}

/** What a project is, how far it is and until when it lasts. */
export function ProjectOverviewCard({ project, progress, goal, onGoalPress }: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const { title, color, status, dueDate, taskCount = 0, completedTasks = 0 } = project;
  const dueDay = chosenDay(dueDate);
  const description = project.description?.trim();
  return (
    <OverviewCard>
      <View style={styles.head}>
        <ProjectBadge project={project} size={52} />
        <View style={styles.texts}>
          <Text role="heading" numberOfLines={2} style={[styles.title, { color: colors.text }]}>
            {title}
          </Text>
          {goal ? (
            <Pressable
              role="button"
              hitSlop={8}
              onPress={() => onGoalPress(goal.id)}
              style={({ pressed }) => [
                styles.goal,
                { backgroundColor: withAlpha(colors.text, 0x0d) },
                pressed && { opacity: 0.6 },
              ]}
            >
              <Text numberOfLines={1} style={[styles.goalText, { color: colors.textSecondary }]}>
                {goal.title}
              </Text>
              <Glyph family="rounded" name="chevron-forward" size={12} color={colors.textSecondary} />
            </Pressable>
          ) : null}
        </View>
      </View>
      {description ? <FoldedText key={description} text={description} /> : null}
      <OverviewFigures
        progress={progress}
        color={color}
        figures={[
          { text: `${completedTasks}/${taskCount}`, label: t('projects.stat_tasks') },
          {
            text: t('projects.focus_hours_short', { hours: focusHours(project) }),
            label: t('projects.stat_focus'),
          },
        ]}
      />
      {dueDate && dueDay ? (
        <DueLine
          moment={dueDate}
          status={status}
          date={t('projects.due_date', { date: formatShortDate(dueDay, locale) })}
        />
      ) : null}
    </OverviewCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  texts: { flex: 1, alignItems: 'flex-start', gap: SPACE.s },
  title: { fontSize: 20, lineHeight: 26, fontWeight: '700' },
  goal: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.xs,
    maxWidth: '100%',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: RADIUS.pill,
  },
  goalText: { flexShrink: 1, fontSize: TEXT_SIZE.tiny, fontWeight: '600' },
});
