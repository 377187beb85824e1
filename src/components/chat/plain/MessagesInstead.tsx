import { StyleSheet, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { SPACE } from '@/components/ui/theme';
import { MessageBubble } from './MessageBubble';

interface Props {
  state: 'loading' | 'failed' | 'empty';
  bottomInset: number;
  onRetry: () => void;
}

/** What stands in place of messages: that they load, that they could not be had, or the assistant's greeting. */
export function MessagesInstead({ state, bottomInset, onRetry }: Props) {
  const { t } = useLocalization();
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
  return <ListLoading />;
}

const styles = StyleSheet.create({
  greeting: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: SPACE.m },
});
