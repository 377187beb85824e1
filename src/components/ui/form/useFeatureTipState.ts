import { useEffect, useState } from 'react';
import { appStorage } from '@/platform/storage';

interface FeatureTipState {
  expanded: boolean;
  /** Nothing of the tip is shown before the stored choice is known. */
  loaded: boolean;
  collapse: () => void;
  expand: () => void;
  toggle: () => void;
}

/** Whether a form's tips stand open; the user's last choice holds for all forms with the same id. */
export function useFeatureTipState(id: string): FeatureTipState {
  const [state, setState] = useState({ expanded: false, loaded: false });
  const key = `feature_tip_state_${id}`;

  useEffect(() => {
    let current = true;
    appStorage.getItem(key).then(
      (stored) => current && setState({ expanded: stored !== 'collapsed', loaded: true }),
      () => undefined,
    );
    return () => {
      current = false;
    };
  }, [key]);

  const choose = (expanded: boolean) => {
    setState((known) => ({ ...known, expanded }));
    appStorage.setItem(key, expanded ? 'expanded' : 'collapsed').catch(() => undefined);
  };
  return {
    ...state,
    collapse: () => choose(false),
    expand: () => choose(true),
    toggle: () => choose(!state.expanded),
  };
}
