import { useEffect, useEffectEvent } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { showAlert } from '@/components/ui/dialogs';
import { useFocusStore } from '@/store/focus/focus';

/** Tells the user, once a focus screen is in front, that their start met a session that runs already. */
export function useFocusStartConflictAlert(isScreenFocused: boolean): void {
  const { t } = useLocalization();
  const conflictAt = useFocusStore((state) => state.activeSessionConflictAt);

  const tell = useEffectEvent(() => {
    useFocusStore.getState().actions.acknowledgeActiveSessionConflict();
    showAlert(t('focus.active_session_conflict_title'), t('focus.active_session_conflict_message'), [
      { text: t('focus.active_session_conflict_ok') },
    ]);
  });
  useEffect(() => {
    if (isScreenFocused && conflictAt !== null) tell();
  }, [isScreenFocused, conflictAt]);
}
