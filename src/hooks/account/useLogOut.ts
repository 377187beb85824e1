import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { loadWipe } from '@/services/auth/loadWipe';
import { useAuthStore } from '@/store/auth';
import { useAuthActions } from './useAuthActions';

/**
 * Signs the user out. Without an answer from the service they stay signed in, and are told so. Those who have deleted
 * their account leave for good: nothing waits for their return.
 */
export function useLogOut() {
  const { t } = useLocalization();
  const { showError } = useToast();
  const { logout, clearError } = useAuthActions();
  const isLoggingOut = useAuthStore((state) => state.isLoggingOut);

  const logOut = async () => {
    clearError();
    await logout();
    if (useAuthStore.getState().error) showError(t('errors.operation_failed'), t('common.check_network'));
  };
  const logOutForGood = async () => {
    await logOut();
    const { clearKeptRecords } = await loadWipe();
    await clearKeptRecords();
  };
  return { logOut, logOutForGood, isLoggingOut };
}
