import type { ReactNode } from 'react';
import { View } from 'react-native';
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
      <GestureDetector gesture={swipe.gesture} touchAction="none" userSelect="none">
        <Animated.View
          aria-label={label}
          accessibilityActions={[{ name: 'activate' }]}
          onAccessibilityAction={swipe.ask}
          style={swipe.style}
        >
          {/* A browser would drag the picture instead. */}
          <View style={{ pointerEvents: 'none' }}>{children}</View>
        </Animated.View>
      </GestureDetector>
    </GestureRoot>
  );
}
