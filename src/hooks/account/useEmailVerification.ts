import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { apiClient } from '@/services/http/apiClient';

interface Address {
  email?: string | null;
  emailVerified?: boolean | null;
}

/** Has the mail sent again with which the user confirms their address. */
export function useEmailVerification({ email, emailVerified }: Address) {
  const { t } = useLocalization();
  const toast = useToast();
  const [isResendingVerification, setIsResendingVerification] = useState(false);
  const [hasSent, setHasSent] = useState(false);
  const isOpen = !!email && !emailVerified;
  if (hasSent && !isOpen) setHasSent(false);

  const handleResendVerification = async () => {
    const showNetworkError = () =>
      toast.showError(
        t('profile.account_info.verification_error'),
        t('profile.account_info.verification_error_desc'),
      );
    if (!email) return showNetworkError();
    setIsResendingVerification(true);
    setHasSent(false);
    try {
      const { data } = await apiClient.post('/api/auth/resend-verification');
      if (data.success) {
        setHasSent(true);
        toast.showSuccess(
          t('profile.account_info.verification_sent'),
          t('profile.account_info.verification_sent_desc'),
        );
      } else {
        toast.showError(
          t('profile.account_info.verification_failed'),
          data.error || t('profile.account_info.verification_failed_desc'),
        );
      }
    } catch {
      showNetworkError();
    } finally {
      setIsResendingVerification(false);
    }
  };

  return { isResendingVerification, hasSentVerificationEmail: hasSent, handleResendVerification };
}
