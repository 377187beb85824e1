import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DialogButtons, PillButton } from '@/components/ui/dialogs';
import { CoachDialog } from './CoachDialog';

interface Props {
  visible: boolean;
  /** Markdown. */
  supportText: string;
  taskTitle: string;
  isLoading?: boolean;
  onClose: () => void;
  onChatAboutStuck: () => void;
}

/** Advises somebody who doesn't get on, and offers to talk it over. */
export function AIStuckSupportDialog({ visible, supportText, taskTitle, isLoading = false, ...on }: Props) {
  const { t } = useLocalization();
  return (
    <CoachDialog
      visible={visible}
      doodle="bulb"
      title={t('focus.dialogs.stuck_support.title')}
      taskTitle={taskTitle}
      coach={t('focus.dialogs.stuck_support.ai_coach')}
      text={supportText}
      loadingText={isLoading ? t('focus.dialogs.stuck_support.loading') : null}
      onClose={on.onClose}
      footer={
        <DialogButtons>
          <PillButton
            kind="secondary"
            text={t('focus.dialogs.stuck_support.close_button')}
            disabled={isLoading}
            onPress={on.onClose}
          />
          <PillButton
            icon="chatbubbles"
            text={t('focus.dialogs.stuck_support.chat_button')}
            disabled={isLoading}
            faintOpacity={0.4}
            onPress={on.onChatAboutStuck}
          />
        </DialogButtons>
      }
    />
  );
}
