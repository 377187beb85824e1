import type { LayoutChangeEvent } from 'react-native';
import { View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DecomposeButton } from '@/components/tasks/detail/DecomposeButton';
import { DecomposeModeDialog } from '@/components/tasks/detail/DecomposeModeDialog';
import { SubtaskList } from '@/components/tasks/detail/SubtaskList';
import { FeatureTip } from '@/components/ui/form';
import { SPACE } from '@/components/ui/theme';
import type { Task } from '@/domain/tasks/task';
import type { TemplateBreakdown } from '@/hooks/tasks/useTemplateBreakdown';
import { saveTemplateChecklist } from '@/sync/tasks/templateChecklist';

interface Props {
  template: Task;
  steps: readonly Task[];
  isLoading: boolean;
  breakdown: TemplateBreakdown;
  onButtonLayout: (event: LayoutChangeEvent) => void;
}

/** The steps with which each occurrence begins. */
export function TemplateSteps({ template, steps, isLoading, breakdown, onButtonLayout }: Props) {
  const { t } = useLocalization();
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
      ) : null}
      <SubtaskList
        subtasks={steps}
        loading={isLoading}
        toggleEnabled={false}
        decomposing={breakdown.isRunning}
        parentTitle={template.title}
        templateMode
        onToggleStatus={nothing}
        onSaveChecklist={(items, knownIds) => saveTemplateChecklist(template, items, knownIds)}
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
