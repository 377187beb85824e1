import { useLocalization } from '@/components/shell/LocalizationProvider';
import { CustomDialog } from '@/components/ui/dialogs';
import { AIPepTalkDialog } from './dialogs/AIPepTalkDialog';
import { AIStuckSupportDialog } from './dialogs/AIStuckSupportDialog';
import { FocusCompletionDialog } from './FocusCompletionDialog';

export interface FocusDialogsProps {
  /** Only the screen in front shows dialogs. */
  isScreenFocused: boolean;
  taskTitle: string;
  /** The screen shows the pep talk itself. */
  inlinePepTalk?: boolean;
  dialogState: {
    showPepTalkDialog: boolean;
    showStuckSupportDialog: boolean;
    showCompletionDialog: boolean;
    isAnsweredElsewhere: boolean;
    showBreakEndDialog: boolean;
    pepTalkText: string;
    pepTalkAudioUrl?: string | null;
    supportText: string;
    isPepTalkLoading: boolean;
    isSupportLoading: boolean;
    isSubmittingCompletion: boolean;
    /** In seconds. */
    completionSessionDuration: number;
  };
  handlers: {
    onPepTalkConfirm: () => void;
    onPepTalkCancel: () => void;
    onStuckClose: () => void;
    onChatAboutStuck: () => void;
    onCompletionClose: () => void;
    onCompletionSubmit: (summary: string) => void;
    onBreakEndReady: () => void;
    onBreakEndRestMore: () => void;
  };
}

/** All that a focus screen may ask or say over itself; the screen decides when. */
export function FocusDialogs({ isScreenFocused, taskTitle, inlinePepTalk, ...props }: FocusDialogsProps) {
  const { t } = useLocalization();
  const { dialogState: shown, handlers: on } = props;
  const isShown = (flag: boolean) => isScreenFocused && flag;
  return (
    <>
      <AIPepTalkDialog
        visible={isShown(shown.showPepTalkDialog && !inlinePepTalk)}
        taskTitle={taskTitle}
        pepTalk={shown.pepTalkText}
        isLoading={shown.isPepTalkLoading}
        onConfirm={on.onPepTalkConfirm}
        onCancel={on.onPepTalkCancel}
      />
      <AIStuckSupportDialog
        visible={isShown(shown.showStuckSupportDialog)}
        taskTitle={taskTitle}
        supportText={shown.supportText}
        isLoading={shown.isSupportLoading}
        onClose={on.onStuckClose}
        onChatAboutStuck={on.onChatAboutStuck}
      />
      <FocusCompletionDialog
        visible={isShown(shown.showCompletionDialog)}
        isLoading={shown.isSubmittingCompletion}
        isAnsweredElsewhere={shown.isAnsweredElsewhere}
        placeholder={t(
          // The one speaks of 25 minutes.
          Math.round(shown.completionSessionDuration / 60) === 25
            ? 'focus.focus_summary_prompt'
            : 'focus.focus_summary_placeholder',
        )}
        onClose={on.onCompletionClose}
        onSubmit={on.onCompletionSubmit}
      />
      <CustomDialog
        visible={isShown(shown.showBreakEndDialog)}
        title={t('focus.break_end_title')}
        message={t('focus.break_end_message')}
        icon="play-circle"
        onClose={on.onBreakEndRestMore}
        primaryButton={{ text: t('focus.break_end_ready'), onPress: on.onBreakEndReady }}
        secondaryButton={{ text: t('focus.break_end_rest_more'), onPress: on.onBreakEndRestMore }}
      />
    </>
  );
}
