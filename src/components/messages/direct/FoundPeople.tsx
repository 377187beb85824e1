import { router } from 'expo-router';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { UserAvatar } from '@/components/chat/avatars';
import { ListLoading } from '@/components/shell/ListLoading';
import { LoadFailed } from '@/components/shell/LoadFailed';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { useScrollEnd } from '@/components/ui/screen';
import { FOCUS_INSIDE, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import type { UserSearch } from '@/hooks/messages/useUserSearch';
import { getOrCreateDMConversation } from '@/services/chat/conversationApi';
import { failureText } from '@/services/failureText';
import type { DMUserResult } from '@/services/messages/userApi';

interface Props {
  search: UserSearch;
  onOpened: () => void;
}

/** People who were found; a tap begins a conversation. The service tells no more than twenty. */
export function FoundPeople({ search: { found, error, retry }, onOpened }: Props) {
  const { t } = useLocalization();
  const { showError } = useToast();
  const scrollEnd = useScrollEnd();
  const [isOpening, setIsOpening] = useState(false);
  const open = async ({ id }: DMUserResult) => {
    setIsOpening(true);
    try {
      const conversation = await getOrCreateDMConversation(id);
      onOpened();
      const params = { conversationId: conversation.id, otherUserId: id };
      router.push({ pathname: '/dm-chat', params });
    } catch (error) {
      showError(t('dm.create_failed_title'), failureText(error) || t('dm.create_failed_desc'));
    }
    setIsOpening(false);
  };
  if (error) return <LoadFailed failure={error} text={t('errors.api.fetch_failed')} onRetry={retry} />;
  if (!found) return <ListLoading />;
  if (found.length === 0) return <ScreenMessage doodle="globe" text={t('dm.search_no_results')} />;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingBottom: scrollEnd }}>
      {found.map((person) => (
        <Person key={person.id} person={person} isOpening={isOpening} onPress={() => void open(person)} />
      ))}
    </ScrollView>
  );
}

interface PersonProps {
  person: DMUserResult;
  isOpening: boolean;
  onPress: () => void;
}

function Person({ person: { nickname, emailHint, avatarUrl }, isOpening, onPress }: PersonProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const name = nickname || emailHint || t('dm.unknown_user');
  return (
    <Pressable
      role="button"
      disabled={isOpening}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
    >
      <UserAvatar size={40} avatarUrl={avatarUrl} username={name} showChristmasHat={false} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
          {name}
        </Text>
        {nickname && emailHint ? (
          <Text numberOfLines={1} style={[styles.hint, { color: colors.textSecondary }]}>
            {emailHint}
          </Text>
        ) : null}
      </View>
      {isOpening ? (
        <Spinner color={colors.primary} />
      ) : (
        <Glyph name="comment-o" size={18} color={colors.textSecondary} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingHorizontal: SCREEN_EDGE,
    paddingVertical: SPACE.m,
    ...FOCUS_INSIDE,
  },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: TEXT_SIZE.field, fontWeight: '600' },
  hint: { fontSize: TEXT_SIZE.small },
});
