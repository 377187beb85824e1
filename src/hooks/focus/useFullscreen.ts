import { useEffect, useState } from 'react';
import { useFocusImmersiveStore } from '@/store/focus/focusImmersive';

interface Options {
  /** A session runs or is paused. */
  isActive: boolean;
  isPepTalkShown: boolean;
  isScreenFocused: boolean;
}

/** Whether the focus tab fills the screen: by itself while somebody works, until they leave that. */
export function useFullscreen({ isActive, isPepTalkShown, isScreenFocused }: Options) {
  const [isRequested, setIsRequested] = useState(false);
  const [isDismissed, setIsDismissed] = useState(false);
  if (!isActive && isDismissed) setIsDismissed(false);
  const immersive = ((isPepTalkShown || isActive) && !isDismissed) || isRequested;
  /** The layout follows a moment later, and the tab bar follows the layout. */
  const [shownImmersive, setShownImmersive] = useState(immersive);

  const hidesTabBar = shownImmersive && isScreenFocused;
  useEffect(() => {
    useFocusImmersiveStore.getState().setImmersive(hidesTabBar);
    return () => useFocusImmersiveStore.getState().setImmersive(false);
  }, [hidesTabBar]);

  const leave = () => {
    setIsRequested(false);
    setIsDismissed(isActive);
  };
  return {
    immersive,
    onShownImmersiveChange: setShownImmersive,
    onEnterFullscreen: () => {
      setIsDismissed(false);
      setIsRequested(true);
    },
    onExitFullscreen: immersive && !isPepTalkShown ? leave : undefined,
  };
}
