import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { openTask } from '../../openTask';
import { CardFrame } from './CardFrame';
import { CardLabel, CardLabels, CardRow } from './CardRow';

interface Props {
  parentTaskTitle: string;
  parentTaskId?: number | string;
  subtaskCount: number;
  subtasks: unknown[];
  onPress?: () => void;
}

export function TaskDecompositionPreviewCard({
  parentTaskTitle,
  parentTaskId,
  subtaskCount,
  onPress,
}: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  if (!parentTaskTitle?.trim()) return null;
  const open = parentTaskId ? () => openTask(String(parentTaskId)) : undefined;
  return (
    <CardFrame onPress={onPress ?? open}>
      <CardRow icon={{ name: 'git-branch', color: colors.accent.purple }} title={parentTaskTitle}>
        <CardLabels>
          <CardLabel text={t('chat.preview.decomposition.task_decomposed')} />
          <CardLabel text={t('chat.preview.decomposition.subtasks_created', { count: subtaskCount })} />
        </CardLabels>
      </CardRow>
    </CardFrame>
  );
}
