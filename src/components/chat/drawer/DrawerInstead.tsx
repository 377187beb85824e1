import { StyleSheet, View } from 'react-native';
import { ListLoadFailed } from '@/components/shell/ListLoadFailed';
import { ListMessage } from '@/components/shell/ListMessage';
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
  const picture = (
    <View style={[styles.icon, { backgroundColor: HIGHLIGHT[currentTheme] }]}>
      <Glyph
        family="rounded"
        name={hasFailed ? 'cloud-offline-outline' : isSearch ? 'search-outline' : 'chatbubbles-outline'}
        size={26}
        color={colors.textSecondary}
      />
    </View>
  );
  if (hasFailed && !isSearch) return <ListLoadFailed picture={picture} onRetry={onRetry} />;
  const [title, text] = isSearch
    ? (['chat.conversation.no_results', 'chat.conversation.try_different_search'] as const)
    : (['chat.conversation.no_conversations', 'chat.conversation.start_new_conversation'] as const);
  return (
    <ListMessage picture={picture} title={t(title)} text={t(hasFailed ? 'common.check_network' : text)} />
  );
}

const styles = StyleSheet.create({
  icon: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
});
