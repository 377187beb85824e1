import { router, useNavigation } from 'expo-router';
import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { replaceBackByPolicy } from '@/components/ui/navigation';
import { useToast } from '@/components/ui/toast';
import type { MessageKey } from '@/i18n';
import { clock } from '@/platform/clock';
import type { AuthResult } from '@/services/auth/authClient';
import { refreshUser } from '@/services/auth/signInActions';

export interface CredentialChange {
  canSave: boolean;
  request: () => Promise<AuthResult<unknown>>;
  /** The refusal that has a text of its own, and how it is recognised. */
  refusal: { matches: (reason: string) => boolean; text: MessageKey };
  failure: MessageKey;
  success: { title: MessageKey; message?: MessageKey; backAfterMs: number };
}

/** Has the service change how the user signs in, says how that went, and goes back after a success. */
export function useCredentialChange({ canSave, request, refusal, failure, success }: CredentialChange) {
  const { t } = useLocalization();
  const toast = useToast();
  const screen = useNavigation();
  const [phase, setPhase] = useState<'typing' | 'saving' | 'saved'>('typing');

  const fail = (reason: string) => {
    setPhase('typing');
    if (refusal.matches(reason)) toast.showError(t(refusal.text));
    else toast.showError(t(failure), reason);
  };

  const save = async () => {
    if (!canSave || phase !== 'typing') return;
    setPhase('saving');
    try {
      const { error } = await request();
      if (error) return fail(error.message || error.code || '');
    } catch (error) {
      return fail(error instanceof Error ? error.message : '');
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
