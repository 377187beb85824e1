import { useRouter } from 'expo-router';
import { useCallback } from 'react';
import { View } from 'react-native';
import { ArchiveList, useArchive } from '@/components/shell/ArchiveList';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecurringTaskItem } from '@/components/tasks/rows/RecurringTaskItem';
import { SPACE } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { normalizeTaskFromApi } from '@/domain/tasks/normalizeTask';
import type { Task } from '@/domain/tasks/task';
import { taskFormParams } from '@/domain/tasks/taskForm';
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
  const edit = (task: Task) =>
    router.push({
      pathname: '/task-form',
      params: { ...taskFormParams(task), recurringTemplateId: String(task.id) },
    });
  return (
    <ArchiveList
      archive={useArchive(archivedTemplates, report)}
      emptyText={t('recurring.archived_empty')}
      failedTitle={t('recurring.archived_load_failed_title')}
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
