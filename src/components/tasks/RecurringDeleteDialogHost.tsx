import { OnceOpened } from '@/components/shell/OnceOpened';
import { lazyPart } from '@/platform/lazyPart';
import { useAuthStore } from '@/store/account/auth';
import { useRecurringDeletePromptStore } from '@/store/tasks/recurringDeletePrompt';

export const RecurringDeleteDialog = lazyPart(
  async () => (await import('./RecurringDeleteDialog')).RecurringDeleteDialog,
);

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
