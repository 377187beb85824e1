import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { DoodleIcon } from '@/components/ui/doodles';
import { useThemeContext } from '@/components/ui/theme';
import { GlassButton, WHATS_NEXT_BUTTON } from '@/components/ui/whatsNext';

export function WhatsNextEmptyState({ buttonLabel, onPress }: { buttonLabel: string; onPress: () => void }) {
  const { currentTheme } = useThemeContext();
  const { solidBg, solidText } = WHATS_NEXT_BUTTON[currentTheme];
  return (
    <Animated.View entering={FadeIn.duration(400)} style={styles.column}>
      <DoodleIcon name="footprints" size={88} dark={currentTheme === 'dark'} />
      <GlassButton
        label={buttonLabel}
        lines={2}
        tintColor={solidBg}
        onTintColor={solidText}
        onPress={onPress}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 40,
    maxWidth: 320,
    paddingBottom: 80,
  },
});
