import type { LayoutChangeEvent } from 'react-native';
import { View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FeatureTip } from '@/components/ui/form';
import { SPACE } from '@/components/ui/theme';
import type { ChecklistItemInput } from '@/domain/tasks/checklistRows';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import type { TaskBreakdown } from '@/hooks/tasks/useTaskBreakdown';
import { useFocusStore } from '@/store/focus/focus';
import { saveStepChecklist } from '@/sync/tasks/stepChecklist';
import { updateTaskStatusLocalFirst } from '@/sync/tasks/taskStatus';
import { saveTemplateChecklist } from '@/sync/tasks/templateChecklist';
import { DecomposeButton } from './DecomposeButton';
import { DecomposeModeDialog } from './DecomposeModeDialog';
import { SubtaskList } from './SubtaskList';
import { SubtaskProgress } from './SubtaskProgress';

interface Props {
  /** Or the template of a series, whose steps are those with which each occurrence begins. */
  task: Task;
  steps: readonly Task[];
  isLoading: boolean;
  breakdown: TaskBreakdown;
  onButtonLayout: (event: LayoutChangeEvent) => void;
}

/** The steps of a task, by hand or by the assistant. */
export function TaskSteps({ task, steps, isLoading, breakdown, onButtonLayout }: Props) {
  const { t } = useLocalization();
  const isTemplate = !!task.isRecurrenceTemplate;
  const done = steps.filter(({ status }) => status === 'COMPLETED').length;

  const toggle = (id: number, status: TaskStatus) => {
    const step = steps.find((one) => one.id === id);
    updateTaskStatusLocalFirst(id, status === 'COMPLETED' ? 'PENDING' : 'COMPLETED', step);
    useFocusStore.getState().actions.triggerSubtaskRefresh();
  };
  const save = (items: ChecklistItemInput[], known: Task[]) => {
    if (isTemplate) return saveTemplateChecklist(task.id, items, known);
    saveStepChecklist(task.id, items, known);
    useFocusStore.getState().actions.triggerSubtaskRefresh();
  };
  return (
    <View>
      <View onLayout={onButtonLayout}>
        <DecomposeButton
          hasSubtasks={steps.length > 0}
          decomposing={breakdown.isRunning}
          onPress={breakdown.begin}
          t={t}
        />
      </View>
      {steps.length === 0 ? (
        <FeatureTip
          tipKey="ai_decompose_tips"
          tips={[
            t('tips.ai_decompose_0'),
            t('tips.ai_decompose_1'),
            t('tips.ai_decompose_2'),
            t('tips.ai_decompose_3'),
          ]}
          style={{ marginBottom: SPACE.m }}
        />
      ) : isTemplate ? null : (
        <SubtaskProgress completionRate={Math.round((done / steps.length) * 100)} />
      )}
      <SubtaskList
        subtasks={steps}
        loading={isLoading}
        toggleEnabled={!isTemplate}
        decomposing={breakdown.isRunning}
        parentTitle={task.title}
        draftKey={`steps:${task.clientId || task.id}`}
        templateMode={isTemplate}
        onToggleStatus={toggle}
        onSaveChecklist={save}
        // The list is saved as a whole; without this it could not be edited.
        onAdd={nothing}
        t={t}
      />
      <DecomposeModeDialog
        visible={breakdown.isAsking}
        onConfirm={breakdown.run}
        onCancel={breakdown.cancel}
        t={t}
      />
    </View>
  );
}

const nothing = () => undefined;
