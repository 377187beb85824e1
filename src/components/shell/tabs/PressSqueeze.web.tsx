import { type ReactElement, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { subscribeTabPressIn, type VisibleTab } from './tabPressSignal';

interface Props {
  /** Whose press it answers; null for none. */
  tab: VisibleTab | null;
  children: ReactElement;
}

/** The phone's spring. */
const STEPS = [
  { transform: 'none' },
  { transform: 'scale(0.82)', offset: 0.16 },
  { transform: 'scale(1.06)', offset: 0.44 },
  { transform: 'scale(0.98)', offset: 0.71 },
  { transform: 'none' },
];

/** Lets a tab's icon shrink for a moment when the tab is pressed, by the browser itself: a start does without the library. */
export function PressSqueeze({ tab, children }: Props) {
  const view = useRef<View & HTMLElement>(null);
  useEffect(() => {
    if (!tab) return;
    return subscribeTabPressIn((pressedTab) => {
      if (pressedTab === tab) view.current?.animate(STEPS, { duration: 560, easing: 'ease-out' });
    });
  }, [tab]);
  return <View ref={view}>{children}</View>;
}
