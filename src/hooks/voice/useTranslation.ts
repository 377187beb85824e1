import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { createTranslation, NO_TRANSLATION } from './translation';

/** The translator of a screen, which ends with it. */
export function useTranslation() {
  const [state, setState] = useState(NO_TRANSLATION);
  const [translation] = useState(() =>
    createTranslation((change) => setState((before) => ({ ...before, ...change }))),
  );
  useEffect(() => translation.leave, [translation]);
  // Under another screen nobody sees that it listens.
  useFocusEffect(useCallback(() => () => void translation.stop(), [translation]));
  return { ...state, translation };
}
