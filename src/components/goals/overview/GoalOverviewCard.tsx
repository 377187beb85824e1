import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { Goal } from '@/domain/goals/goal';
import type { Project } from '@/domain/goals/project';
import { chosenDay } from '@/domain/time/chosenDay';
import { formatDateOnly } from '@/domain/time/dateTexts';
import { categoryText, goalStatusText } from '../goalTexts';
import { DueLine } from './DueLine';
import { OverviewCard } from './OverviewCard';
import { OverviewFigures } from './OverviewFigures';

interface Props {
  goal: Goal;
  progress: number | null;
  /** Those that lead to it. */
  projects: readonly Project[];
}

/** What a goal is, and how far its projects have come. */
export function GoalOverviewCard({ goal, progress, projects }: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const { title, category, status, targetDate, color } = goal;
  const targetDay = chosenDay(targetDate);
  const description = goal.description?.trim();
  const chips = [categoryText(category, t), status !== 'ABANDONED' && goalStatusText(status, t)].filter(
    Boolean,
  );
  const sum = (count: (project: Project) => number | undefined) =>
    projects.reduce((total, project) => total + (count(project) ?? 0), 0);
  const tasks = `${sum(({ completedTasks }) => completedTasks)}/${sum(({ taskCount }) => taskCount)}`;
  return (
    <OverviewCard>
      <View style={styles.texts}>
        <Text role="heading" numberOfLines={2} style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
        {chips.length > 0 ? (
          <View style={styles.chips}>
            {chips.map((chip) => (
              <Text
                key={String(chip)}
                style={[
                  styles.chip,
                  { color: colors.textSecondary, backgroundColor: withAlpha(colors.text, 0x0d) },
                ]}
              >
                {chip}
              </Text>
            ))}
          </View>
        ) : null}
        {description ? (
          <Text style={[styles.description, { color: colors.textSecondary }]}>{description}</Text>
        ) : null}
      </View>
      <OverviewFigures
        progress={progress}
        color={color}
        figures={[
          { text: `${projects.length}`, label: t('projects.title') },
          { text: tasks, label: t('projects.stat_tasks') },
        ]}
      />
      {targetDate && targetDay ? (
        <DueLine
          moment={targetDate}
          status={status}
          date={t('goals.target_date', { date: formatDateOnly(targetDay, locale) })}
        />
      ) : null}
    </OverviewCard>
  );
}

const styles = StyleSheet.create({
  texts: { gap: SPACE.s },
  title: { fontSize: 22, lineHeight: 28, fontWeight: '700' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  chip: {
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: RADIUS.pill,
    overflow: 'hidden',
    fontSize: TEXT_SIZE.tiny,
    fontWeight: '600',
  },
  description: { fontSize: TEXT_SIZE.body, lineHeight: 22 },
});
