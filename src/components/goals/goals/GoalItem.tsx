import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { GroupedRow } from '@/components/tasks/list/GroupedRow';
import { FOCUS_INSIDE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { displayProgress, type Goal } from '@/domain/goals/goal';
import { formatMediumDate } from '@/domain/time/dateTexts';
import { goalStatusText } from '../goalTexts';
import { ProgressBar } from '../ProgressBar';

interface Props {
  goal: Goal;
  isFirst: boolean;
  isLast: boolean;
  onPress: (goal: Goal) => void;
}

/** A goal in a list of them. */
export const GoalItem = memo(function GoalItem({ goal, isFirst, isLast, onPress }: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const { title, status, projectCount = 0, targetDate, color } = goal;
  const details = [
    goalStatusText(status, t),
    projectCount > 0 &&
      t(projectCount === 1 ? 'goals.project_count' : 'goals.project_count_plural', { count: projectCount }),
    targetDate && formatMediumDate(new Date(targetDate), locale),
  ].filter(Boolean);
  return (
    <GroupedRow item={{ groupStart: isFirst, groupEnd: isLast }}>
      <Pressable
        role="button"
        onPress={() => onPress(goal)}
        style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
      >
        <View style={[styles.dot, { backgroundColor: color }]} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
            {title}
          </Text>
          {details.length > 0 ? (
            <Text numberOfLines={2} style={[styles.details, { color: colors.textSecondary }]}>
              {details.join(' · ')}
            </Text>
          ) : null}
        </View>
        <ProgressBar progress={displayProgress(goal)} color={color} />
      </Pressable>
    </GroupedRow>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 68,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.m,
    ...FOCUS_INSIDE,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  texts: { flex: 1, gap: 3 },
  title: { fontSize: TEXT_SIZE.field, fontWeight: '600' },
  details: { fontSize: TEXT_SIZE.small },
});
