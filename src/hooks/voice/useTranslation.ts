import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { keepAwake } from '@/platform/keepAwake';
import { createTranslation, NO_TRANSLATION } from '@/sync/voice/translation';

/** The translator of a screen, which ends with it. */
export function useTranslation() {
  const [state, setState] = useState(NO_TRANSLATION);
  const [translation] = useState(() =>
    createTranslation((change) => setState((before) => ({ ...before, ...change }))),
  );
  useEffect(() => translation.leave, [translation]);
  // Under another screen nobody sees that it listens.
  useFocusEffect(useCallback(() => () => void translation.stop(), [translation]));
  const isLive = state.status === 'live';
  // Nobody touches the phone while they talk, and with its screen off it would hear nothing.
  useEffect(() => (isLive ? keepAwake('translator') : undefined), [isLive]);
  return { ...state, translation };
}
