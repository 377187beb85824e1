import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { useThemeContext } from '@/components/ui/theme';
import { getRowTitle } from '@/domain/chat/conversationList';
import type { ConversationSearchHit } from '@/services/chat/conversationApi';
import { DrawerSection } from './DrawerSection';
import { conversationDrawerStyles, HIGHLIGHT } from './drawerLook';
import { SnippetText } from './SnippetText';

interface Props {
  hits: readonly ConversationSearchHit[];
  isSearching: boolean;
  /** The service could not be asked. */
  hasFailed: boolean;
  onSelect: (hit: ConversationSearchHit) => void;
}

/** The messages that a search has found, one for each conversation. */
export function MessageHits({ hits, isSearching, hasFailed, onSelect }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <>
      <DrawerSection title={t('chat.conversation.search_messages')}>
        {isSearching ? <Spinner size="small" color={colors.textSecondary} /> : null}
      </DrawerSection>
      {hasFailed ? (
        <Text style={[styles.failure, { color: colors.textSecondary }]}>{t('common.check_network')}</Text>
      ) : null}
      {hits.map((hit) => (
        <MessageHit key={hit.message.id} hit={hit} onPress={() => onSelect(hit)} />
      ))}
    </>
  );
}

function MessageHit({ hit, onPress }: { hit: ConversationSearchHit; onPress: () => void }) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { conversation, matchCount, snippet } = hit;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        conversationDrawerStyles.row,
        styles.hit,
        pressed && { backgroundColor: HIGHLIGHT[currentTheme] },
      ]}
    >
      <View style={styles.head}>
        <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
          {getRowTitle(conversation, t)}
        </Text>
        {matchCount > 1 ? (
          <Text style={[styles.count, { color: colors.textSecondary }]}>
            {t('chat.conversation.search_match_count', { count: matchCount })}
          </Text>
        ) : null}
      </View>
      <SnippetText snippet={snippet} color={colors.textSecondary} highlightColor={colors.text} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  failure: { fontSize: 13, lineHeight: 18, paddingHorizontal: 20 },
  hit: { flexDirection: 'column', alignItems: 'stretch', gap: 2, paddingVertical: 8 },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  title: { flexShrink: 1, fontSize: 15, fontWeight: '500' },
  count: { flexShrink: 0, fontSize: 12 },
});
