import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { HIGHLIGHT } from './drawerLook';

interface Props {
  isSearch: boolean;
  /** There may be conversations that could not be had. */
  hasFailed: boolean;
  onRetry: () => void;
}

/** What stands in place of conversations: that there are none, that none was found, or that the service was not reached. */
export function DrawerInstead({ isSearch, hasFailed, onRetry }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const [title, text] = isSearch
    ? (['chat.conversation.no_results', 'chat.conversation.try_different_search'] as const)
    : (['chat.conversation.no_conversations', 'chat.conversation.start_new_conversation'] as const);
  const failure = isSearch ? title : ('errors.api.fetch_failed' as const);
  return (
    <View style={styles.message}>
      <View style={[styles.icon, { backgroundColor: HIGHLIGHT[currentTheme] }]}>
        <Glyph
          family="rounded"
          name={hasFailed ? 'cloud-offline-outline' : isSearch ? 'search-outline' : 'chatbubbles-outline'}
          size={26}
          color={colors.textSecondary}
        />
      </View>
      <Text style={[styles.title, { color: colors.text }]}>{t(hasFailed ? failure : title)}</Text>
      <Text style={[styles.text, { color: colors.textSecondary }]}>
        {t(hasFailed ? 'common.check_network' : text)}
      </Text>
      {hasFailed && !isSearch ? (
        <Pressable role="button" hitSlop={8} onPress={onRetry}>
          <Text style={[styles.retry, { color: colors.primary }]}>{t('common.retry')}</Text>
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', paddingHorizontal: 28, paddingTop: 36, gap: 6 },
  icon: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 8,
  },
  title: { fontSize: 16, fontWeight: '600', textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  retry: { fontSize: 15, fontWeight: '600', paddingVertical: 12 },
});
