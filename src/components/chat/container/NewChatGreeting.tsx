import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { MOTION_DURATION } from '@/components/ui/motion';
import { SERIF_FONT, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { greetingPeriod } from '@/domain/chat/greetingPeriod';
import { clock } from '@/platform/clock';
import { useAuthStore } from '@/store/account/auth';

/** What an empty new chat says: a greeting by the time of day, or that nothing of it will be kept. */
export function NewChatGreeting({ privacy = false }: { privacy?: boolean }) {
  return privacy ? <PrivacyNotice /> : <Greeting />;
}

function Greeting() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const name = useAuthStore(({ user }) => user?.nickname?.trim());
  const [period] = useState(() => greetingPeriod(new Date(clock.now()).getHours()));
  return (
    <Animated.View entering={FadeIn.duration(2 * MOTION_DURATION.enter)} style={styles.centred}>
      <Text
        numberOfLines={2}
        maxFontSizeMultiplier={MOST_SCALED}
        style={[styles.greeting, { color: colors.text }]}
      >
        {name ? t(`chat.new_chat_greeting.${period}`, { name }) : t(`chat.new_chat_greeting.${period}_plain`)}
      </Text>
    </Animated.View>
  );
}

function PrivacyNotice() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <Animated.View entering={FadeIn.duration(MOTION_DURATION.enter)} style={styles.centred}>
      <Glyph family="material" name="ghost-outline" size={32} color={colors.textSecondary} />
      <Text maxFontSizeMultiplier={MOST_SCALED} style={[styles.title, { color: colors.text }]}>
        {t('chat.privacy.title')}
      </Text>
      <Text maxFontSizeMultiplier={MOST_SCALED} style={[styles.description, { color: colors.textSecondary }]}>
        {t('chat.privacy.description')}
      </Text>
    </Animated.View>
  );
}

const MOST_SCALED = 1.3;

const styles = StyleSheet.create({
  centred: { alignItems: 'center', gap: SPACE.s, paddingHorizontal: SPACE.xxl },
  greeting: {
    fontFamily: SERIF_FONT,
    fontSize: 26,
    lineHeight: 36,
    letterSpacing: 0.5,
    textAlign: 'center',
    opacity: 0.85,
  },
  title: { fontFamily: SERIF_FONT, fontSize: 24, lineHeight: 32, textAlign: 'center' },
  description: { fontSize: TEXT_SIZE.small, lineHeight: 19, textAlign: 'center' },
});
