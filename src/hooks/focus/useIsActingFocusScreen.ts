import { useEffect, useState } from 'react';
import { useFocusScreensStore } from '@/store/focus/focusScreens';

/**
 * Whether this screen deals with what the timer does, such as its end. Of all open focus screens it is the one that the
 * user saw last, also while they look at something else.
 */
export function useIsActingFocusScreen(isScreenFocused: boolean): boolean {
  const [screen] = useState(() => Symbol('focus screen'));

  useEffect(() => {
    if (isScreenFocused) useFocusScreensStore.getState().bringToFront(screen);
  }, [screen, isScreenFocused]);
  useEffect(() => () => useFocusScreensStore.getState().close(screen), [screen]);

  return useFocusScreensStore(({ screens }) => screens.at(-1) === screen);
}
