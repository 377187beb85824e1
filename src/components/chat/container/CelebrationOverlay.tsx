import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useReduceMotion } from '@/components/ui/motion';
import { clock } from '@/platform/clock';
import { notify } from '@/platform/haptics';
import { onCelebration } from '@/services/chat/celebrations';
import { resolveConversationAlias } from '@/store/chat/conversationIds';
import { BURST_DURATION_MS, ConfettiBurst } from './ConfettiBurst';

const SPARKLE_MS = 1000;

/** Celebrates with the user when the assistant finds a reply worth it, over the whole chat. */
export function CelebrationOverlay({ conversationId }: { conversationId?: string }) {
  const navigation = useNavigation();
  const isStill = useReduceMotion();
  const [burst, setBurst] = useState(0);

  const celebrate = useEffectEvent((celebrated: string) => {
    // Whoever looks at something else is to see it another time.
    if (!navigation.isFocused() || resolveConversationAlias(conversationId) !== celebrated) return false;
    notify('success');
    setBurst((last) => last + 1);
    return true;
  });
  useEffect(() => onCelebration((celebration) => celebrate(celebration.conversationId)), []);

  useEffect(() => {
    if (!burst) return;
    const timer = clock.setTimeout(() => setBurst(0), isStill ? SPARKLE_MS : BURST_DURATION_MS);
    return () => clock.clearTimeout(timer);
  }, [burst, isStill]);

  if (!burst) return null;
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.layer}>
      {isStill ? (
        <Text allowFontScaling={false} style={styles.sparkle}>
          ✨
        </Text>
      ) : (
        <ConfettiBurst key={burst} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  sparkle: { fontSize: 44 },
});
