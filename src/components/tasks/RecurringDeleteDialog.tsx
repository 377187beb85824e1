import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DialogButtons, DialogFrame, DialogMessage, PillButton } from '@/components/ui/dialogs';
import { useRecurringDeletePromptStore } from '@/store/tasks/recurringDeletePrompt';

/** Asks which occurrences of a repeating task are to be deleted. */
export function RecurringDeleteDialog({ isOpen }: { isOpen: boolean }) {
  const { t } = useLocalization();
  const settle = useRecurringDeletePromptStore((state) => state.settle);
  const cancel = () => settle(null);
  const title = t('recurring_delete_dialog.title');
  const buttons = (
    <DialogButtons>
      <PillButton
        kind="destructiveOutline"
        text={t('recurring_delete_dialog.this_only')}
        onPress={() => settle('this')}
      />
      <PillButton
        kind="destructive"
        text={t('recurring_delete_dialog.all_future')}
        onPress={() => settle('future')}
      />
      <PillButton kind="plain" text={t('common.cancel')} onPress={cancel} />
    </DialogButtons>
  );
  return (
    <DialogFrame
      visible={isOpen}
      label={title}
      onRequestClose={cancel}
      onBackdropPress={cancel}
      footer={buttons}
    >
      <DialogMessage doodle="trash" title={title} message={t('recurring_delete_dialog.message')} />
    </DialogFrame>
  );
}
