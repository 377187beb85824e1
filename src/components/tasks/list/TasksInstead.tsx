import { ActivityIndicator, StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { useThemeContext } from '@/components/ui/theme';
import { useTaskListStore } from '@/store/taskList';

/** What stands in place of an empty list: that it loads, that it could not, or that there is nothing to do. */
export function TasksInstead({ isLoading, onRetry }: { isLoading: boolean; onRetry: () => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const isKnown = useTaskListStore((state) => state.isInitialized);
  if (isLoading) {
    return (
      // What the device holds is there before anybody needs to be told to wait.
      <Animated.View entering={FadeIn.delay(250)} style={styles.loading}>
        <ActivityIndicator color={colors.primary} accessibilityLabel={t('common.loading')} />
      </Animated.View>
    );
  }
  if (!isKnown) {
    return (
      <ScreenMessage
        doodle="alert"
        title={t('errors.api.fetch_failed')}
        text={t('common.check_network')}
        action={t('common.retry')}
        onAction={onRetry}
      />
    );
  }
  return (
    <ScreenMessage doodle="checklist" title={t('tasks.empty_state')} text={t('tasks.stats.no_tasks_yet')} />
  );
}

const styles = StyleSheet.create({ loading: { flex: 1, alignItems: 'center', paddingTop: 48 } });
