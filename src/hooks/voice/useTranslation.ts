import { useEffect, useState } from 'react';
import { createTranslation, NO_TRANSLATION } from './translation';

/** The translator of a screen, which ends with it. */
export function useTranslation() {
  const [state, setState] = useState(NO_TRANSLATION);
  const [translation] = useState(() =>
    createTranslation((change) => setState((before) => ({ ...before, ...change }))),
  );
  useEffect(() => translation.leave, [translation]);
  return { ...state, translation };
}
