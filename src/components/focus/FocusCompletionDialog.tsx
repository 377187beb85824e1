import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DialogMessage } from '@/components/ui/dialogs';
import { NoteDialog } from '@/components/voice';
import type { FocusCompletionDialogProps } from './props';

/** Asks what was done, in a few typed or spoken words. */
export function FocusCompletionDialog({
  title,
  subtitle,
  placeholder,
  submitLabel,
  ...rest
}: FocusCompletionDialogProps) {
  const { t } = useLocalization();
  const heading = title ?? t('focus.focus_complete_title');
  return (
    <NoteDialog
      {...rest}
      label={heading}
      placeholder={placeholder ?? t('focus.focus_summary_prompt')}
      submitLabel={submitLabel ?? t('focus.share_achievement')}
    >
      <DialogMessage
        doodle="sparkle"
        title={heading}
        message={subtitle ?? t('focus.focus_complete_subtitle')}
      />
    </NoteDialog>
  );
}
