import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { FadeIn, FadeInDown, FadeOut, ReduceMotion } from 'react-native-reanimated';
import { MOTION_DURATION } from '@/components/ui/motion';
import { useThemeContext } from '@/components/ui/theme';
import { WhatsNextLoading } from '@/components/ui/whatsNext/WhatsNextLoading';
import type { ShownLine } from './usePepTalkLines';

/** The words of the moment, in large letters. */
export function PepTalkLine({ isLoading, line }: { isLoading: boolean; line: ShownLine | null }) {
  const { colors } = useThemeContext();
  const { width, height } = useWindowDimensions();
  return (
    <View
      accessibilityLiveRegion="polite"
      style={[styles.body, width > height ? styles.beside : styles.below]}
    >
      {isLoading ? (
        <Animated.View entering={FadeIn.duration(MOTION_DURATION.enter).reduceMotion(ReduceMotion.Never)}>
          <WhatsNextLoading />
        </Animated.View>
      ) : null}
      {line ? (
        <Animated.Text
          key={`${line.index} ${line.text}`}
          entering={FadeInDown.duration(450).reduceMotion(ReduceMotion.Never)}
          exiting={FadeOut.duration(MOTION_DURATION.exit).reduceMotion(ReduceMotion.Never)}
          style={[styles.line, { color: colors.text }]}
        >
          {line.text}
        </Animated.Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', justifyContent: 'center', paddingVertical: 24 },
  beside: { flex: 1 },
  // For a long line the picture above it gets smaller.
  below: { flexGrow: 1 },
  line: { maxWidth: '100%', fontSize: 21, lineHeight: 33, fontWeight: '500', textAlign: 'center' },
});
