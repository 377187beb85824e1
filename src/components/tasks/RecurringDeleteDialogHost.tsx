import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OnceOpened } from '@/components/shell/OnceOpened';
import { DialogButtons, DialogFrame, DialogMessage, PillButton } from '@/components/ui/dialogs';
import { useAuthStore } from '@/store/account/auth';
import { useRecurringDeletePromptStore } from '@/store/tasks/recurringDeletePrompt';

/** Stands in the root layout and asks which occurrences of a repeating task are to be deleted. */
export function RecurringDeleteDialogHost() {
  const isSignedIn = useAuthStore(({ user }) => !!user);
  const isOpen = useRecurringDeletePromptStore((state) => state.task !== null) && isSignedIn;
  return (
    <OnceOpened isOpen={isOpen}>
      <RecurringDeleteDialog isOpen={isOpen} />
    </OnceOpened>
  );
}

function RecurringDeleteDialog({ isOpen }: { isOpen: boolean }) {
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
