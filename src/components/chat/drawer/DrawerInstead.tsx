import { StyleSheet, View } from 'react-native';
import { ListMessage } from '@/components/shell/ListMessage';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { PillButton } from '@/components/ui/dialogs';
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
    <ListMessage
      picture={
        <View style={[styles.icon, { backgroundColor: HIGHLIGHT[currentTheme] }]}>
          <Glyph
            family="rounded"
            name={hasFailed ? 'cloud-offline-outline' : isSearch ? 'search-outline' : 'chatbubbles-outline'}
            size={26}
            color={colors.textSecondary}
          />
        </View>
      }
      title={t(hasFailed ? failure : title)}
      text={t(hasFailed ? 'common.check_network' : text)}
    >
      {hasFailed && !isSearch ? <PillButton text={t('common.retry')} onPress={onRetry} /> : null}
    </ListMessage>
  );
}

const styles = StyleSheet.create({
  icon: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
});
