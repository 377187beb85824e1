import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import type { ChatHistoryStats } from '@/domain/chat/messageHistory';

const FIGURES = [
  ['totalMessages', 'ai_memory.chat_history_stat_total'],
  ['userMessages', 'ai_memory.chat_history_stat_user'],
  ['aiMessages', 'ai_memory.chat_history_stat_ai'],
  ['conversationCount', 'ai_memory.chat_history_stat_conversations'],
] as const;

/** How much the user and the assistant have said to each other. */
export function HistoryStats({ stats }: { stats: ChatHistoryStats }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={[styles.card, { borderColor: colors.card.border, backgroundColor: colors.card.background }]}>
      {FIGURES.map(([figure, label], index) => (
        <View
          key={figure}
          accessible
          style={[styles.column, index > 0 && [styles.divided, { borderLeftColor: colors.card.border }]]}
        >
          <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, { color: colors.text }]}>
            {stats[figure]}
          </Text>
          <Text numberOfLines={2} style={[styles.label, { color: colors.textSecondary }]}>
            {t(label)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 20,
    marginTop: 16,
    paddingVertical: 14,
    borderWidth: 1,
    borderRadius: 12,
  },
  column: { flex: 1, alignItems: 'center', gap: 3, paddingHorizontal: 4 },
  divided: { borderLeftWidth: 1 },
  value: { fontSize: 20, fontWeight: '700' },
  label: { fontSize: 11, textAlign: 'center' },
});
