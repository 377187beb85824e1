import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SearchField } from '@/components/ui/form';
import { SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { useDMList } from '@/hooks/messages/useDMList';
import { LEAST_SEARCHED, useUserSearch } from '@/hooks/messages/useUserSearch';
import { failureText } from '@/services/failureText';
import { DMConversations } from './DMConversations';
import { FoundPeople } from './FoundPeople';

/** The user's conversations, and the search for people to write to. */
export function DMListScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { showError } = useToast();
  const [text, setText] = useState('');
  const search = useUserSearch(text);
  const list = useDMList({
    onError: (error) =>
      showError(t('dm.list_load_failed_title'), failureText(error) || t('dm.list_load_failed_desc')),
  });
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <View style={styles.search}>
        <SearchField value={text} placeholder={t('dm.search_placeholder')} onChange={setText} />
      </View>
      {text.length >= LEAST_SEARCHED ? (
        <FoundPeople search={search} onOpened={() => setText('')} />
      ) : (
        <DMConversations list={list} emptyHint={t('dm.list_empty_subtitle')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  search: { flexDirection: 'row', paddingHorizontal: SCREEN_EDGE, paddingVertical: SPACE.s },
});
