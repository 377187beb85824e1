import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { dropSession } from '@/services/auth/authClient';
import { useAuthStore } from '@/store/account/auth';
import { useAuthActions } from './useAuthActions';

/** Signs the user out. Without an answer from the service they stay signed in, and are told so. */
export function useLogOut() {
  const { t } = useLocalization();
  const { showError } = useToast();
  const { logout, clearError } = useAuthActions();
  const isLoggingOut = useAuthStore((state) => state.isLoggingOut);

  const leave = async (endSession?: () => unknown) => {
    clearError();
    await logout(endSession);
    if (useAuthStore.getState().error) showError(t('errors.operation_failed'), t('common.check_network'));
  };
  const logOut = () => leave();
  /** For those who have deleted their account, and their session with it. */
  const logOutForGood = () => leave(dropSession);
  return { logOut, logOutForGood, isLoggingOut };
}
