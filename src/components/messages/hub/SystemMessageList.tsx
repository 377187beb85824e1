/*
 * Lists the news that the parent's hook has loaded, and turns gestures into calls on that hook:
 * pulling refreshes, nearing the end loads more, a button marks everything as read. While there
 * are no messages, a loading view or an error with a retry takes the place of the list. Pressing a
 * card opens either a web post or the message's own screen.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { Spinner } from '@/components/shell/Spinner';
import { KeyedList, PullToRefresh } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useInk, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { postAddress } from '@/domain/messages/newsTexts';
import type { SystemMessage } from '@/domain/messages/systemMessage';
import type { useSystemMessages } from '@/hooks/messages/useSystemMessages';
import { openLink } from '@/platform/openLink';
import { failureText } from '@/services/failureText';
import { SystemMessageCard } from './SystemMessageCard';

/** What the makers have written, the newest first. */
export function SystemMessageList({ news }: { news: ReturnType<typeof useSystemMessages> }) {
  const { t, locale } = useLocalization();
  const { showError } = useToast();
  const { colors } = useThemeContext();
  const ink = useInk();
  const scrollEnd = useScrollEnd();
  const { messages, unreadCount, isLoading, isLoadingMore, error } = news;
  // Starts as true, since a new list stands at its top. Offsets below 40 count as the top: at 39
  // fresh messages may push the rows down, at 40 the reader's position is held.
  const [isAtTop, setIsAtTop] = useState(true);
  const open = (message: SystemMessage) => {
    // A message that has a post address for this locale opens as a link; the others go to the
    // screen inside the app, which is given only the id.
    const post = postAddress(message, locale);
    if (post) void openLink(post);
    else router.push({ pathname: '/message/[id]', params: { id: message.id } });
  };

  // Only for an empty list. Once there are messages, the same flag turns the refresh control
  // instead, and the rows stay in view.
  if (messages.length === 0 && isLoading) return <ListLoading />;
  // Loading is checked first, so a retry replaces the error with the loading view. A failure while
  // messages are at hand does not take them away.
  if (messages.length === 0 && error) {
    return (
      <ScreenMessage
        doodle="alert"
        title={t('messages.error')}
        text={failureText(error)}
        action={t('messages.retry')}
        onAction={() => void news.loadMessages()}
      />
    );
  }
  // More is asked for when half a screen is left below. The bar with the count and the button
  // needs both messages and unread ones; otherwise a small gap keeps the first card off the top
  // edge.
  return (
    <KeyedList
      records={messages}
      keyOf={keyOf}
      rowHeight={ROW_HEIGHT}
      refreshControl={<PullToRefresh refreshing={isLoading} onRefresh={() => void news.refreshMessages()} />}
      contentContainerStyle={{ paddingHorizontal: SCREEN_EDGE, paddingBottom: scrollEnd }}
      onEndReached={() => void news.loadMoreMessages()}
      onEndReachedThreshold={0.5}
      // News push the others down, but for somebody who reads further below.
      maintainVisibleContentPosition={{ disabled: isAtTop }}
      onScroll={({ nativeEvent }) => setIsAtTop(nativeEvent.contentOffset.y < 40)}
      scrollEventThrottle={100}
      ListHeaderComponent={
        messages.length > 0 && unreadCount > 0 ? (
          <View style={styles.unread}>
            <Text style={[styles.count, { color: colors.textSecondary }]}>
              {t('messages.unread_count', { count: unreadCount })}
            </Text>
            <Pressable
              role="button"
              onPress={async () => {
                // The hook reports failure by its result, so it has to be awaited before the user
                // can be told.
                if (!(await news.markAllRead()))
                  showError(t('errors.api.update_failed'), t('common.check_network'));
              }}
              style={({ pressed }) => [styles.markRead, pressed && { opacity: 0.6 }]}
            >
              <Text style={[styles.markReadText, { color: ink(colors.tint) }]}>
                {t('messages.mark_all_read')}
              </Text>
            </Pressable>
          </View>
        ) : (
          <View style={styles.top} />
        )
      }
      ListEmptyComponent={
        <ScreenMessage doodle="bell" title={t('messages.empty_title')} text={t('messages.empty_subtitle')} />
      }
      ListFooterComponent={isLoadingMore ? <Spinner color={colors.primary} /> : null}
      renderItem={({ item }) => <SystemMessageCard message={item} onPress={() => open(item)} />}
    />
  );
}

/**
 * Stands outside the component so that the list gets the same function with every render.
 */
const keyOf = ({ id }: SystemMessage) => id;

/** Of cards with two lines of text. */
const ROW_HEIGHT = 100;

/**
 * The count may shrink, so a long translation leaves the button its room.
 */
const styles = StyleSheet.create({
  top: { height: SPACE.m },
  unread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SPACE.m },
  count: { flexShrink: 1, fontSize: TEXT_SIZE.small },
  markRead: { minHeight: TOUCH_HEIGHT, justifyContent: 'center' },
  markReadText: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
});
