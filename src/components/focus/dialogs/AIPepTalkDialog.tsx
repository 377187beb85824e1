import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DialogButtons, PillButton } from '@/components/ui/dialogs';
import { CoachDialog } from './CoachDialog';

interface Props {
  visible: boolean;
  taskTitle: string;
  /** Markdown. */
  pepTalk: string;
  isLoading?: boolean;
  onConfirm: () => void;
  onCancel?: () => void;
}

/** Encourages before a session and starts it. */
export function AIPepTalkDialog({ visible, taskTitle, pepTalk, isLoading = false, ...on }: Props) {
  const { t } = useLocalization();
  return (
    <CoachDialog
      visible={visible}
      doodle="sparkle"
      title={t('focus.dialogs.pep_talk.title')}
      taskTitle={taskTitle}
      coach={t('focus.dialogs.pep_talk.ai_coach')}
      text={pepTalk}
      loadingText={isLoading ? t('focus.dialogs.pep_talk.loading') : null}
      onClose={on.onCancel}
      footer={
        <DialogButtons>
          <PillButton
            icon="play"
            text={t('focus.dialogs.pep_talk.start_button')}
            disabled={isLoading}
            faintOpacity={0.4}
            onPress={on.onConfirm}
          />
        </DialogButtons>
      }
    />
  );
}
