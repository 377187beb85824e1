/*
 * Leads the breakdown of a template through three states: idle, asking and running. `begin` opens
 * the question of the mode, `run` sends the chosen mode and puts the answered steps into the
 * subtask store, and an answer or a refusal leads back to idle.
 */
import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { type useInlineToast, useToast } from '@/components/ui/toast';
import { normalizeTaskFromApi } from '@/domain/tasks/normalizeTask';
import { type DecomposeMode, decomposeTask } from '@/services/tasks/breakdownApi';
import { useSubtaskStore } from '@/store/subtasks';

/** Has the assistant make the steps of a series that has none. */
export function useTemplateBreakdown(
  templateId: number,
  hasSteps: boolean,
  showToast: ReturnType<typeof useInlineToast>['showToast'],
) {
  const { t } = useLocalization();
  const { showSuccess, showError } = useToast();
  // One value in place of two flags, so `isAsking` and `isRunning` can't both be true.
  const [state, setState] = useState<'idle' | 'asking' | 'running'>('idle');
  return {
    isAsking: state === 'asking',
    isRunning: state === 'running',
    begin() {
      const isDone = t('tasks.detail.task_already_decomposed');
      // With steps there already the state stays idle, and the notice gets the same text twice.
      if (hasSteps) showToast('info', isDone, isDone);
      else setState('asking');
    },
    cancel: () => setState('idle'),
    run(mode: DecomposeMode) {
      setState('running');
      decomposeTask(templateId, mode)
        .then(
          (steps) => {
            // Stored under the template's id, so whoever shows the steps reads them from the
            // store; `run` returns nothing.
            useSubtaskStore.getState().setSubtasks(templateId, steps.map(normalizeTaskFromApi));
            const count = steps.length;
            showSuccess(t('tasks.detail.decompose_complete'), t('tasks.detail.decompose_result', { count }));
          },
          () => showError(t('tasks.detail.decompose_failed'), t('tasks.detail.decompose_error')),
        )
        .then(() => setState('idle'));
    },
  };
}

export type TemplateBreakdown = ReturnType<typeof useTemplateBreakdown>;
