/*
 * Turns a request to archive or unarchive a recurrence template into a busy flag, an update of the
 * held tasks and a toast. `archive` and `unarchive` start their request and hand its promise to
 * `change`, which touches no task until the service has answered. A refused request changes
 * nothing but the toast.
 */
import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { normalizeTaskFromApi } from '@/domain/tasks/normalizeTask';
import type { Task } from '@/domain/tasks/task';
import {
  archiveRecurrenceTemplate,
  unarchiveRecurrenceTemplate,
} from '@/services/tasks/recurrenceTemplateApi';
import { takeIn } from '@/sync/tasks/confirmTask';

/** Ends a series, or lets it go on, once the service has agreed. */
export function useTemplateArchive(templateId: number) {
  const { t } = useLocalization();
  const { showSuccess, showError } = useToast();
  const [isArchiving, setIsArchiving] = useState(false);
  const change = (request: Promise<Task>, kind: 'archive' | 'unarchive') => {
    setIsArchiving(true);
    request
      .then(
        (template) => {
          takeIn(normalizeTaskFromApi(template));
          // The kind is a part of the key, so 'archive' reads `recurring.archived_toast_title` and
          // 'unarchive' reads `recurring.unarchived_toast_title`.
          showSuccess(t(`recurring.${kind}d_toast_title`), t(`recurring.${kind}d_toast_desc`));
        },
        () => showError(t(`recurring.${kind}_failed_title`), t(`recurring.${kind}_failed_desc`)),
      )
      .then(() => setIsArchiving(false));
  };
  return {
    isArchiving,
    archive: () => change(archiveRecurrenceTemplate(templateId), 'archive'),
    unarchive: () => change(unarchiveRecurrenceTemplate(templateId), 'unarchive'),
  };
}
