import { router } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { UserAvatar } from '@/components/chat/avatars';
import { ListLoading } from '@/components/shell/ListLoading';
import { LoadFailed } from '@/components/shell/LoadFailed';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { Glyph } from '@/components/ui/glyphs';
import { KeyedList, PullToRefresh } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import {
  FOCUS_INSIDE,
  SCREEN_EDGE,
  SPACE,
  TEXT_SIZE,
  useThemeContext,
  withAlpha,
} from '@/components/ui/theme';
import { formatRelativeTime } from '@/domain/messages/messageAges';
import { useMinute } from '@/hooks/calendar/useToday';
import type { useDMList } from '@/hooks/messages/useDMList';
import type { DMConversation } from '@/services/chat/conversationApi';

interface Props {
  list: ReturnType<typeof useDMList>;
  /** What can be done where there are none. */
  emptyHint?: string;
  /** All people have the same picture. */
  isPlain?: boolean;
}

/** With whom the user writes; a tap opens the conversation. */
export function DMConversations({ list, emptyHint = '', isPlain = false }: Props) {
  const { t } = useLocalization();
  const scrollEnd = useScrollEnd();
  const { conversations, isLoading, isRefreshing, error, refresh } = list;
  if (isLoading) return <ListLoading />;
  return (
    <KeyedList
      records={conversations}
      keyOf={keyOf}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={() => void refresh()} />}
      contentContainerStyle={{ paddingBottom: scrollEnd }}
      ListEmptyComponent={
        error ? (
          <LoadFailed
            title={t('dm.list_load_failed_title')}
            failure={error}
            text={t('dm.list_load_failed_desc')}
            onRetry={refresh}
          />
        ) : (
          <ScreenMessage doodle="bubbleBlank" title={t('dm.list_empty_title')} text={emptyHint} />
        )
      }
      renderItem={({ item }) => <ConversationRow conversation={item} isPlain={isPlain} />}
    />
  );
}

interface RowProps {
  conversation: DMConversation;
  isPlain: boolean;
}

function ConversationRow({ conversation, isPlain }: RowProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const now = useMinute();
  const { id, otherParticipant: other, lastMessage, updatedAt } = conversation;
  const name = other?.nickname || other?.email || t('dm.unknown_user');
  const params = { conversationId: id, otherUserId: other?.id };
  return (
    <Pressable
      role="button"
      onPress={() => router.push({ pathname: '/dm-chat', params })}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
    >
      {isPlain ? (
        <View style={[styles.person, { backgroundColor: withAlpha(colors.text, 0x0f) }]}>
          <Glyph name="user" size={18} color={colors.textSecondary} />
        </View>
      ) : (
        <UserAvatar size={40} avatarUrl={other?.avatarUrl} username={name} showChristmasHat={false} />
      )}
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
            {name}
          </Text>
          <Text style={[styles.age, { color: colors.textSecondary }]}>
            {formatRelativeTime(updatedAt, now)}
          </Text>
        </View>
        <Text numberOfLines={2} style={[styles.preview, { color: colors.textSecondary }]}>
          {lastMessage?.content || t('dm.no_messages')}
        </Text>
      </View>
    </Pressable>
  );
}

const keyOf = ({ id }: DMConversation) => id;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: SPACE.m,
    paddingHorizontal: SCREEN_EDGE,
    paddingVertical: SPACE.m,
    ...FOCUS_INSIDE,
  },
  person: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 2 },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: SPACE.s },
  name: { flex: 1, fontSize: TEXT_SIZE.field, fontWeight: '600' },
  age: { fontSize: TEXT_SIZE.tiny },
  preview: { fontSize: 14, lineHeight: 20 },
});
