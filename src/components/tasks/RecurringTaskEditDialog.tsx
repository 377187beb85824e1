import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DialogButtons, DialogFrame, DialogMessage, PillButton } from '@/components/ui/dialogs';

interface RecurringTaskEditDialogProps {
  visible: boolean;
  /** True when the change is meant for the whole series. */
  onConfirm: (updateTemplate: boolean) => void;
  /** A tap beside the card, the back key: nothing is changed. */
  onCancel: () => void;
}

/** Asks whether the change of a repeating task holds for the tasks to come, too. */
export function RecurringTaskEditDialog({ visible, onConfirm, onCancel }: RecurringTaskEditDialogProps) {
  const { t } = useLocalization();
  const title = t('recurring_edit_dialog.title');
  const buttons = (
    <DialogButtons>
      <PillButton kind="secondary" text={t('recurring_edit_dialog.no')} onPress={() => onConfirm(false)} />
      <PillButton text={t('recurring_edit_dialog.yes')} onPress={() => onConfirm(true)} />
    </DialogButtons>
  );
  return (
    <DialogFrame
      visible={visible}
      label={title}
      onRequestClose={onCancel}
      onBackdropPress={onCancel}
      footer={buttons}
    >
      <DialogMessage doodle="calendar" title={title} />
    </DialogFrame>
  );
}
