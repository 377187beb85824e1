import { useRouter } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { useLiesOn } from '@/hooks/shell/useLiesOn';
import type { MessageKey } from '@/i18n';
import { failureText } from '@/services/failureText';
import { archiveHabit, deleteHabit, getHabits } from '@/sync/habits';
import { syncIncremental } from '@/sync/syncEngine';

/** Takes the habit of a form away at once; the service hears of it behind. Both resolve to whether that worked. */
export function useHabitRemoval(id: number | null) {
  const { t } = useLocalization();
  const { showSuccess, showError } = useToast();
  const router = useRouter();
  const liesOnDetail = useLiesOn('habit/[id]', String(id));

  /** Nothing leads back to the page of a habit that is gone. */
  const leaveForList = () => {
    if (liesOnDetail()) router.dismiss();
    router.dismissTo('/habits');
  };

  const takeAway = async (work: Promise<void>, done: MessageKey, failed: () => [string, string]) => {
    showSuccess(t(done));
    leaveForList();
    pullHabits();
    try {
      await work;
      return true;
    } catch (error) {
      const [title, retry] = failed();
      showError(title, failureText(error) || retry);
      getHabits().catch(logFailure);
      return false;
    }
  };

  return {
    leaveForList,
    remove: async () =>
      id !== null &&
      takeAway(deleteHabit(id), 'habit_form.success.habit_deleted', () => [
        t('habit_form.errors.delete_failed'),
        t('habit_form.errors.delete_failed_retry'),
      ]),
    archive: async () =>
      id !== null &&
      takeAway(archiveHabit(id), 'habit_form.success.habit_archived', () => [
        t('recurring.archive_failed_title'),
        t('recurring.archive_failed_desc'),
      ]),
  };
}

/** Brings what else has changed; the next pull does it when this one fails. */
export function pullHabits(): void {
  syncIncremental(['habits'], undefined, { skipThresholdCheck: true }).catch(logFailure);
}

const logFailure = (error: unknown) =>
  console.log('[HabitForm] The habits were not loaded:', error instanceof Error ? error.message : error);
