import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { focusHours, type Project } from '@/domain/goals/project';

/** How many of its tasks are done and how long was worked on them; nothing for a project without tasks. */
export function ProjectFigures({ project }: { project: Project }) {
  const { t } = useLocalization();
  const { taskCount = 0, completedTasks = 0 } = project;
  const hours = focusHours(project);
  if (taskCount === 0) return null;
  return (
    <View style={styles.figures}>
      <Figure icon="checkmark-circle-outline" text={`${completedTasks}/${taskCount}`} />
      {hours > 0 ? <Figure icon="time-outline" text={t('projects.focus_hours_short', { hours })} /> : null}
    </View>
  );
}

function Figure({ icon, text }: { icon: RoundedGlyph; text: string }) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.figure}>
      <Glyph family="rounded" name={icon} size={14} color={colors.textSecondary} />
      <Text style={[styles.text, { color: colors.textSecondary }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', gap: SPACE.m },
  figure: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  text: { fontSize: TEXT_SIZE.small, fontVariant: ['tabular-nums'] },
});
