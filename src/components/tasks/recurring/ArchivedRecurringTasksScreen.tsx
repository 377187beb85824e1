import { FlashList } from '@shopify/flash-list';
import { useFocusEffect, useRouter } from 'expo-router';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { RecurringTaskItem } from '@/components/tasks/rows/RecurringTaskItem';
import { PullToRefresh, useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { normalizeTaskFromApi } from '@/domain/tasks/normalizeTask';
import type { Task } from '@/domain/tasks/task';
import { taskFormParams } from '@/domain/tasks/taskForm';
import { getRecurrenceTemplates } from '@/services/tasks/recurrenceTemplateApi';
import { takeIn } from '@/sync/tasks/confirmTask';

const NONE: Task[] = [];
const keyOf = ({ id }: Task) => String(id);

/** The series that were put away. */
export function ArchivedRecurringTasksScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const router = useRouter();
  const scrollEnd = useScrollEnd();
  const { templates, hasFailed, isRefreshing, load, refresh } = useArchivedTemplates();
  const list = useKeyedList(templates ?? NONE, keyOf);
  const edit = (task: Task) =>
    router.push({
      pathname: '/task-form',
      params: { ...taskFormParams(task), recurringTemplateId: String(task.id) },
    });
  return (
    <View style={{ flex: 1, backgroundColor: colors.background }}>
      {templates === null ? (
        <ListLoading />
      ) : (
        <FlashList
          {...list}
          refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
          contentContainerStyle={{
            paddingHorizontal: SCREEN_EDGE,
            paddingTop: SPACE.s,
            paddingBottom: scrollEnd,
          }}
          ListEmptyComponent={
            hasFailed ? (
              <ScreenMessage
                doodle="alert"
                title={t('recurring.archived_load_failed_title')}
                text={t('common.check_network')}
                action={t('common.retry')}
                onAction={load}
              />
            ) : (
              <ScreenMessage doodle="box" text={t('recurring.archived_empty')} />
            )
          }
          renderItem={({ item }) => (
            <View style={{ marginBottom: SPACE.s }}>
              <RecurringTaskItem
                task={item}
                onPress={({ id }) => router.push(`/recurring-task/${id}`)}
                onEdit={edit}
              />
            </View>
          )}
        />
      )}
    </View>
  );
}

function useArchivedTemplates() {
  const { t } = useLocalization();
  const { showError } = useToast();
  const [templates, setTemplates] = useState<Task[] | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const load = useCallback(async () => {
    try {
      const archived = (await getRecurrenceTemplates(true)).map(normalizeTaskFromApi);
      // An edit would else take one for a new open task.
      archived.forEach(takeIn);
      setTemplates(archived);
      setHasFailed(false);
    } catch {
      setTemplates((last) => last ?? NONE);
      setHasFailed(true);
      showError(t('recurring.archived_load_failed_title'), t('recurring.archived_load_failed_desc'));
    }
  }, [showError, t]);
  // One that was restored on its page is gone when the user is back.
  useFocusEffect(
    useCallback(() => {
      void load();
    }, [load]),
  );
  const refresh = async () => {
    setIsRefreshing(true);
    await load();
    setIsRefreshing(false);
  };
  return { templates, hasFailed, isRefreshing, load, refresh };
}
