import type { ComponentProps } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FeatureTip, FeatureTipButton, useFeatureTipState } from '@/components/ui/form';
import { SCREEN_EDGE } from '@/components/ui/theme';
import { TaskBasicInfo } from './TaskBasicInfo';

type Props = Omit<ComponentProps<typeof TaskBasicInfo>, 'accessory'> & { hasTips: boolean };

/** What is to be done, for a new task under a few hints on how to write it down. */
export function TaskWithTips({ hasTips, ...info }: Props) {
  const { t } = useLocalization();
  const tip = useFeatureTipState('task_form');
  const isShown = hasTips && tip.loaded;
  return (
    <>
      {isShown ? (
        <FeatureTip
          tipKey="task_form"
          tips={[t('tips.task_form_0'), t('tips.task_form_1'), t('tips.task_form_2'), t('tips.task_form_3')]}
          visible={tip.expanded}
          onDismiss={tip.collapse}
          style={{ marginHorizontal: SCREEN_EDGE }}
        />
      ) : null}
      <TaskBasicInfo
        {...info}
        accessory={isShown ? <FeatureTipButton size={20} onPress={tip.toggle} /> : null}
      />
    </>
  );
}
