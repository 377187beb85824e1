import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { useThemeContext } from '@/components/ui/theme';
import { RuledText } from './dividers';

interface HistoryEndProps {
  hasMoreMessages: boolean;
  isLoadingMore: boolean;
}

/** Stands above the oldest message. It is always as high, or the messages would move with what it says. */
export function HistoryEnd({ hasMoreMessages, isLoadingMore }: HistoryEndProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.end}>
      {!hasMoreMessages ? <RuledText>{t('chat.end_of_history')}</RuledText> : null}
      {hasMoreMessages && isLoadingMore ? (
        <View style={styles.loading}>
          <Spinner size="small" color={colors.button.primary} />
          <Text style={[styles.text, { color: colors.textSecondary }]}>{t('chat.loading_more')}</Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  end: { minHeight: 56, paddingTop: 16 },
  loading: { height: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { fontSize: 14 },
});
