import { useContext } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ModalLayer } from '@/components/ui/dialogs';
import { Header } from '@/components/ui/header';
import { getChatBackground, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { ChatRow, ChatRowsContext } from './ChatRow';

interface VoiceSessionDetailModalProps {
  /** Of the call's messages, the oldest first; null while no call is open. */
  messageKeys: readonly string[] | null;
  onClose: () => void;
}

/** What was said in a voice call, on a page of its own. */
export function VoiceSessionDetailModal({ messageKeys, onClose }: VoiceSessionDetailModalProps) {
  const { t } = useLocalization();
  const title = t('chat.voice_session_detail_title');
  return (
    <ModalLayer visible={!!messageKeys} animation="slide" label={title} onRequestClose={onClose}>
      {messageKeys ? <CallPage title={title} messageKeys={messageKeys} onClose={onClose} /> : null}
    </ModalLayer>
  );
}

interface CallPageProps extends VoiceSessionDetailModalProps {
  title: string;
  messageKeys: readonly string[];
}

function CallPage({ title, messageKeys, onClose }: CallPageProps) {
  const { colors, currentTheme } = useThemeContext();
  const { top, bottom } = useSafeAreaInsets();
  const drawnBy = useContext(ChatRowsContext);
  /** What is done here shows in the chat, so this page closes first. */
  const leaving = <Args extends unknown[]>(act?: (...args: Args) => void) =>
    act &&
    ((...args: Args) => {
      onClose();
      act(...args);
    });
  const backgroundColor = getChatBackground(currentTheme === 'dark', colors.background);
  return (
    <View style={[styles.page, { paddingTop: top, backgroundColor }]}>
      <View style={[styles.bar, { borderBottomColor: colors.divider }]}>
        <Header.BackButton onPress={onClose} />
        <Text role="heading" numberOfLines={1} style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
        <Header.Placeholder />
      </View>
      <ChatRowsContext
        value={{
          ...drawnBy,
          onQuickReply: leaving(drawnBy.onQuickReply),
          onQuoteMessage: leaving(drawnBy.onQuoteMessage),
        }}
      >
        <FlatList
          data={messageKeys}
          keyExtractor={String}
          renderItem={({ item: key }) => (
            <ChatRow row={{ key, type: 'message', messageKey: key, recycleType: 'msg-ai' }} />
          )}
          contentContainerStyle={{ paddingTop: 16, paddingBottom: bottom + 16 }}
        />
      </ChatRowsContext>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  title: { flex: 1, textAlign: 'center', fontSize: TEXT_SIZE.title, fontWeight: '600' },
});
