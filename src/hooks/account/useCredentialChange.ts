import { router, useNavigation } from 'expo-router';
import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { replaceBackByPolicy } from '@/components/ui/navigation';
import { useToast } from '@/components/ui/toast';
import { type CredentialRefusal, type Explanation, reasonOf } from '@/domain/account/accountRefusals';
import type { MessageKey } from '@/i18n';
import { clock } from '@/platform/clock';
import type { AuthResult } from '@/services/auth/authClient';
import { refreshUser } from '@/services/auth/signInActions';
import { refreshSession } from '@/services/http/sessionExpiry';
import { signedInUserId } from '@/store/account/auth';

interface CredentialChange {
  canSave: boolean;
  request: () => Promise<AuthResult<unknown>>;
  /** What the app says of some refusals; of all others it repeats the service's words under `failure`. */
  explain: (refusal: CredentialRefusal) => Explanation | null;
  failure: MessageKey;
  success: { title: MessageKey; message?: MessageKey; backAfterMs: number };
}

/** Has the service change how the user signs in, says how that went, and goes back after a success. */
export function useCredentialChange({ canSave, request, explain, failure, success }: CredentialChange) {
  const { t } = useLocalization();
  const toast = useToast();
  const screen = useNavigation();
  const [phase, setPhase] = useState<'typing' | 'saving' | 'saved'>('typing');

  const fail = (refusal: CredentialRefusal) => {
    setPhase('typing');
    const known = explain(refusal);
    if (known) toast.showError(t(known.title), known.message && t(known.message));
    else toast.showError(t(failure), reasonOf(refusal));
  };

  const save = async () => {
    if (!canSave || phase !== 'typing') return;
    setPhase('saving');
    const asker = signedInUserId();
    try {
      const { error } = await request();
      const hasNoSession = error?.status === 401 && (await refreshSession(asker)) === 'expired';
      if (hasNoSession) return setPhase('typing');
      if (error) return fail(error);
    } catch {
      return fail({ message: t('common.check_network') });
    }
    setPhase('saved');
    toast.showSuccess(t(success.title), success.message && t(success.message));
    void refreshUser();
    clock.setTimeout(() => {
      if (screen.isFocused()) replaceBackByPolicy(router, undefined, '/account-info');
    }, success.backAfterMs);
  };

  return { isSaving: phase === 'saving', canSave: canSave && phase === 'typing', save };
}
