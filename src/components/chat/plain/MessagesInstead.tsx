import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { MessageBubble } from './MessageBubble';

interface Props {
  state: 'loading' | 'failed' | 'empty';
  bottomInset: number;
  onRetry: () => void;
}

/** What stands in place of messages: that they load, that they could not be had, or the assistant's greeting. */
export function MessagesInstead({ state, bottomInset, onRetry }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  if (state === 'empty') {
    return (
      <View style={[styles.greeting, { paddingBottom: bottomInset + SPACE.m }]}>
        <MessageBubble
          message={{
            id: 'greeting',
            content: t('chat.initial_message'),
            isUser: false,
            timestamp: new Date(0),
          }}
        />
      </View>
    );
  }
  if (state === 'failed') {
    return (
      <ScreenMessage
        doodle="alert"
        title={t('chat.toast.history_load_failed')}
        text={t('common.check_network')}
        action={t('common.retry')}
        onAction={onRetry}
      />
    );
  }
  return (
    <Animated.View entering={FadeIn.delay(250)} style={styles.loading}>
      <ActivityIndicator color={colors.primary} accessibilityLabel={t('common.loading')} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', paddingTop: 48 },
  greeting: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: SPACE.m },
});
