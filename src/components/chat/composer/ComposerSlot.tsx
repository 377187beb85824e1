import type { ReactNode } from 'react';
import Animated, { LayoutAnimationConfig, ZoomIn, ZoomOut } from 'react-native-reanimated';
import { MOTION_DURATION } from '@/components/ui/motion';

interface ComposerSlotProps {
  holds: 'send' | 'voice' | 'nothing';
  send: ReactNode;
  voice: ReactNode;
}

/** The place at the end of the row: its buttons change with what the user can do next. */
export function ComposerSlot({ holds, send, voice }: ComposerSlotProps) {
  return (
    <LayoutAnimationConfig skipEntering>
      {holds === 'nothing' ? null : (
        <Animated.View
          key={holds}
          entering={ZoomIn.duration(MOTION_DURATION.fast)}
          exiting={ZoomOut.duration(MOTION_DURATION.fast)}
        >
          {holds === 'send' ? send : voice}
        </Animated.View>
      )}
    </LayoutAnimationConfig>
  );
}
