import { View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { useNewTaskBreakdown } from '@/hooks/tasks/useNewTaskBreakdown';
import { BreakdownHeader } from './BreakdownHeader';
import { BreakdownInput } from './BreakdownInput';
import { getTaskBreakdownPalette } from './breakdownPalette';
import { taskBreakdownStyles } from './breakdownStyles';
import { TaskBreakdownResultView } from './TaskBreakdownResultView';

/** For a task that feels too big: what it is goes in, and out comes a first step. */
export function TaskBreakdown() {
  const palette = getTaskBreakdownPalette(useThemeContext().currentTheme === 'dark');
  const breakdown = useNewTaskBreakdown();
  const { result, beginAnew } = breakdown;
  return (
    <View style={[taskBreakdownStyles.page, { backgroundColor: palette.pageBg }]}>
      <BreakdownHeader palette={palette} />
      {result ? (
        <TaskBreakdownResultView result={result} palette={palette} onNewTask={beginAnew} />
      ) : (
        <BreakdownInput breakdown={breakdown} palette={palette} />
      )}
    </View>
  );
}
