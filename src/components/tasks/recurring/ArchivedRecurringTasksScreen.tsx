import { useRouter } from 'expo-router';
import { useCallback } from 'react';
import { View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordListScreen } from '@/components/shell/RecordListScreen';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { RecurringTaskItem } from '@/components/tasks/rows/RecurringTaskItem';
import { SPACE } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { normalizeTaskFromApi } from '@/domain/tasks/normalizeTask';
import type { Task } from '@/domain/tasks/task';
import { taskFormParams } from '@/domain/tasks/taskForm';
import { useArchive } from '@/hooks/shell/useArchive';
import { getRecurrenceTemplates } from '@/services/tasks/recurrenceTemplateApi';
import { takeIn } from '@/sync/tasks/confirmTask';

/** The series that were put away. */
export function ArchivedRecurringTasksScreen() {
  const { t } = useLocalization();
  const { showError } = useToast();
  const router = useRouter();
  const report = useCallback(
    () => showError(t('recurring.archived_load_failed_title'), t('recurring.archived_load_failed_desc')),
    [showError, t],
  );
  const { items, load } = useArchive(archivedTemplates, report);
  const edit = (task: Task) =>
    router.push({
      pathname: '/task-form',
      params: { ...taskFormParams(task), recurringTemplateId: String(task.id) },
    });
  return (
    <RecordListScreen
      items={items}
      keyOf={({ id }) => `${id}`}
      load={load}
      failedText="recurring.archived_load_failed_title"
      empty={<ScreenMessage doodle="box" text={t('recurring.archived_empty')} />}
      renderItem={(template) => (
        <View style={{ marginBottom: SPACE.s }}>
          <RecurringTaskItem
            task={template}
            onPress={({ id }) => router.push(`/recurring-task/${id}`)}
            onEdit={edit}
          />
        </View>
      )}
    />
  );
}

async function archivedTemplates(): Promise<Task[]> {
  const templates = (await getRecurrenceTemplates(true)).map(normalizeTaskFromApi);
  // An edit would else take one for a new open task.
  templates.forEach(takeIn);
  return templates;
}
