import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordRow } from '@/components/shell/RecordRow';
import type { RowPlace } from '@/components/ui/list/GroupedRow';
import { displayProgress, type Goal } from '@/domain/goals/goal';
import { chosenDay } from '@/domain/time/chosenDay';
import { formatMediumDate } from '@/domain/time/dateTexts';
import { goalStatusText } from '../goalTexts';
import { ProgressBar } from '../ProgressBar';

interface Props extends RowPlace {
  goal: Goal;
  onPress: (goal: Goal) => void;
}

/** A goal in a list of them. */
export const GoalItem = memo(function GoalItem({ goal, onPress, ...place }: Props) {
  const { t, locale } = useLocalization();
  const { title, status, projectCount = 0, targetDate, color } = goal;
  const targetDay = chosenDay(targetDate);
  return (
    <RecordRow
      {...place}
      picture={<View style={[styles.dot, { backgroundColor: color }]} />}
      title={title}
      details={[
        goalStatusText(status, t),
        projectCount > 0 &&
          t(projectCount === 1 ? 'goals.project_count' : 'goals.project_count_plural', {
            count: projectCount,
          }),
        targetDay && formatMediumDate(targetDay, locale),
      ]}
      onPress={() => onPress(goal)}
    >
      <ProgressBar progress={displayProgress(goal)} color={color} />
    </RecordRow>
  );
});

const styles = StyleSheet.create({ dot: { width: 10, height: 10, borderRadius: 5 } });
