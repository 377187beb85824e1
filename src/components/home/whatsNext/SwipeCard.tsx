import type { ReactNode } from 'react';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { GestureRoot } from '@/components/ui/screen';
import type { CardSwipe } from './useCardSwipe';

interface Props {
  swipe: CardSwipe;
  /** For screen readers, which ask about the card by its own action. */
  label: string;
  children: ReactNode;
}

export function SwipeCard({ swipe, label, children }: Props) {
  return (
    <GestureRoot>
      <GestureDetector gesture={swipe.gesture}>
        <Animated.View
          aria-label={label}
          accessibilityActions={[{ name: 'activate' }]}
          onAccessibilityAction={swipe.ask}
          style={swipe.style}
        >
          {children}
        </Animated.View>
      </GestureDetector>
    </GestureRoot>
  );
}
