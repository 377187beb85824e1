import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** While the assistant is at work, its button stands at the top. */
export function useScrollToBreakdown(isRunning: boolean) {
  const scroller = useRef<ScrollView>(null);
  const places = useRef({ tabs: 0, button: 0 });
  const follow = () => {
    const { tabs, button } = places.current;
    if (isRunning) scroller.current?.scrollTo({ y: Math.max(0, tabs + button - 10), animated: true });
  };
  const begin = useEffectEvent(follow);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it scrolls at the begin
  useEffect(() => begin(), [isRunning]);
  const note = (place: 'tabs' | 'button') => (event: LayoutChangeEvent) => {
    places.current[place] = event.nativeEvent.layout.y;
  };
  return {
    scroller,
    noteTabs: note('tabs'),
    noteButton: note('button'),
    /** For `onContentSizeChange`: the page may only now be long enough to scroll that far. */
    noteSize: follow,
  };
}
