import { isCancel } from 'axios';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { useAuthStore } from '@/store/account/auth';
import { dropFormDraft, keepFormDraft, readFormDraft } from '@/store/shell/formDrafts';
import { keepCompanionField, saveCompanionField } from '@/sync/companion/persona';

/**
 * The companion's name where it is first given one: whatever ends the typing saves it, and it shows at once. The return
 * key, the lost focus and a button may all do so for one name.
 */
export function useFirstName() {
  const { t } = useLocalization();
  const toast = useToast();
  const stored = useAuthStore(({ user }) => user?.companionName?.trim() ?? '');
  /** Null while nobody edits. */
  const [text, setText] = useState<string | null>(null);
  /** The same at this very moment. */
  const typed = useRef<string | null>(null);
  const type = (next: string | null) => {
    typed.current = next;
    setText(next);
  };

  const commit = async () => {
    const name = typed.current?.trim();
    if (name === undefined) return;
    type(null);
    const before = useAuthStore.getState().user?.companionName?.trim() ?? '';
    if (name === before) return dropFormDraft(NAME_DRAFT);
    keepCompanionField('companionName', name || null);
    try {
      await saveCompanionField('companionName', name);
      dropFormDraft(NAME_DRAFT);
    } catch (error) {
      if (isCancel(error)) return;
      // They may have left the screen.
      keepFormDraft(NAME_DRAFT, name);
      keepCompanionField('companionName', before || null);
      // Nobody has to type it a second time.
      if (typed.current === null) type(name);
      toast.showError(t('companion.error_title'), t('companion.error_generic'));
    }
  };
  // The back key takes the screen away without a lost focus.
  const commitLast = useEffectEvent(() => void commit());
  useEffect(() => () => commitLast(), []);

  const cancel = () => {
    dropFormDraft(NAME_DRAFT);
    type(null);
  };
  return {
    stored,
    text,
    type,
    commit,
    start: () => type(readFormDraft<string>(NAME_DRAFT) ?? stored),
    cancel,
  };
}

/** What was typed as the companion's name, here or on its page. */
export const NAME_DRAFT = 'companion-name';
