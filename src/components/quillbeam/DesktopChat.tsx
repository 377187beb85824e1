/*
 * Shows the chat with the desktop bot for one conversation and sends what the user writes,
 * together with the working directory. Messages and loading state come from useQuillbeam and go to
 * ChatView, whose composer hands text back to send. The compact button takes that same path with a
 * fixed command, so a failed compaction is handled like any other failed message. The draft key
 * ties the composer and the recovery of unsent text together, so both must use the same one.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ChatView } from '@/components/chat/ChatView';
import { LoadFailed } from '@/components/shell/LoadFailed';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, readableOn, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { contextRemaining } from '@/domain/quillbeam/quillbeamMessages';
import { useQuillbeam } from '@/hooks/quillbeam/useQuillbeam';
import { getChatDraft, useChatDraftStore } from '@/store/chat/chatDrafts';

/** Under so many percent the bot had better shorten what it remembers. */
const COMPACT_THRESHOLD = 15;

/** What is asked of the desktop bot, and what it does. */
export function DesktopChat({
  conversationId,
  workDir,
}: {
  conversationId: string | null;
  workDir: string | null;
}) {
  // The reply may be counted as nearly full at exactly 15 percent: 15 shows the button, 16
  // doesn't. A null means no figure is known, and is ruled out first because null <= 15 would be
  // true in JavaScript. While a message is being sent the button is hidden, so it can't start a
  // second send.
  const { t } = useLocalization();
  const { messages, reload, error, ...chat } = useQuillbeam(conversationId);
  const remaining = contextRemaining(messages);
  const isNearlyFull = remaining !== null && remaining <= COMPACT_THRESHOLD && !chat.isSending;
  // Conversation "a1" gets the key "quillbeam-a1", and a chat without an id gets "quillbeam-none".
  const draftKey = `quillbeam-${conversationId ?? 'none'}`;
  // The return value says only whether there was something to send, not whether it arrived; that
  // is known later, in the promise. Text of nothing but spaces gives false. The draft is read from
  // the store when the send ends, not when it began, and under the key of the conversation it was
  // sent from, even if another one is open by then.
  const send = (text: string) => {
    const prompt = text.trim();
    if (!prompt) return false;
    void chat.sendMessage(prompt, workDir).then((isSent) => {
      // It stands in the composer again, to be sent once more, unless the user has gone on writing.
      if (!isSent && !getChatDraft(draftKey)) useChatDraftStore.getState().setDraft(draftKey, prompt);
    });
    return true;
  };
  // The list is copied before it is reversed, because reverse works in place and would turn round
  // the array that the hook handed out. When there are no messages, an error goes before loading,
  // and loading shows nothing here, so that "no messages" isn't claimed too early.
  return (
    <ChatView
      conversationId={conversationId ?? undefined}
      chatStyle="secondary"
      messages={[...messages].reverse()}
      isLoading={chat.isLoading}
      isLoadingMore={chat.isLoadingMore}
      isTyping={chat.isSending}
      isStreaming={chat.isSending}
      hasMoreMessages={chat.hasMoreMessages}
      onLoadMore={() => void chat.loadMoreMessages()}
      onSend={send}
      composer={{
        isTextOnly: true,
        conversationKey: draftKey,
        persistDraft: true,
      }}
      aboveComposer={
        isNearlyFull ? <CompactButton remaining={remaining} onPress={() => send('/compact')} /> : null
      }
      whenEmpty={
        error ? (
          <LoadFailed
            failure={error}
            text={t('errors.api.fetch_failed')}
            onRetry={reload}
            backgroundColor="transparent"
          />
        ) : chat.isLoading ? null : (
          <ScreenMessage doodle="bubbleBlank" backgroundColor="transparent" text={t('dm.no_messages')} />
        )
      }
    />
  );
}

/**
 * The number stands in the label as it comes, so 12 reads as the translated text followed by
 * "12%".
 */
function CompactButton({ remaining, onPress }: { remaining: number; onPress: () => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // Icon and label share one colour worked out from the fill, so a change of the warning colour
  // carries over to both.
  const ink = readableOn(colors.status.warning);
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [
          styles.button,
          { backgroundColor: colors.status.warning },
          pressed && { opacity: 0.8 },
        ]}
      >
        <Glyph family="rounded" name="contract-outline" size={16} color={ink} />
        <Text style={[styles.text, { color: ink }]}>{`${t('quillbeam.compact_context')} ${remaining}%`}</Text>
      </Pressable>
    </View>
  );
}

/**
 * The height is a minimum, so larger system text can stretch the button instead of being cut off.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingBottom: SPACE.s },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    minHeight: TOUCH_HEIGHT,
    paddingHorizontal: SPACE.l,
    borderRadius: RADIUS.pill,
  },
  text: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
});
