import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import type { HistorySituation } from './types';

interface Props {
  state: HistorySituation;
  onRetry: () => void;
}

const TEXTS = {
  failed: ['exclamation-circle', 'errors.api.fetch_failed', 'common.check_network'],
  narrowed: ['search', 'ai_memory.chat_history_no_results', 'ai_memory.chat_history_no_results_description'],
  empty: ['comments-o', 'ai_memory.chat_history_empty_title', 'ai_memory.chat_history_empty_description'],
} as const;

/** What stands in place of messages. */
export function HistoryInstead({ state, onRetry }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  if (state === 'searching') return <Spinner style={styles.message} color={colors.textSecondary} />;
  const [icon, title, text] = TEXTS[state];
  return (
    <View style={styles.message}>
      <Glyph name={icon} size={state === 'empty' ? 64 : 48} color={colors.textSecondary} />
      <Text style={[styles.title, { color: colors.text }]}>{t(title)}</Text>
      <Text style={[styles.text, { color: colors.textSecondary }]}>{t(text)}</Text>
      {state === 'failed' ? (
        <Pressable role="button" hitSlop={8} onPress={onRetry}>
          <Text style={[styles.retry, { color: colors.primary }]}>{t('common.retry')}</Text>
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 10, paddingHorizontal: 32, paddingVertical: 56 },
  title: { marginTop: 6, fontSize: 18, fontWeight: '600', textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  retry: { fontSize: 15, fontWeight: '600', paddingVertical: 10 },
});
