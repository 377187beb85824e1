import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { Choice } from './Choice';
import { HistoryDateRange } from './HistoryDateRange';
import { CATEGORIES, type FilterProps } from './types';

const TYPES = [
  ['all', 'ai_memory.chat_filter_all'],
  ['user', 'ai_memory.chat_filter_user'],
  ['ai', 'ai_memory.chat_filter_ai'],
] as const;

const ORDERS = [
  ['newest', 'ai_memory.chat_sort_newest'],
  ['oldest', 'ai_memory.chat_sort_oldest'],
] as const;

/** Everything by which the history can be narrowed down, but for its texts. */
export function ChatHistoryFilterPanel({
  dateFilterOnly,
  ...props
}: FilterProps & { dateFilterOnly: boolean }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { filters, onChange } = props;
  return (
    <View style={[styles.panel, { backgroundColor: colors.card.background }]}>
      {dateFilterOnly ? null : (
        <>
          <Choices title={t('ai_memory.chat_filter_category')}>
            {CATEGORIES.map((category) => (
              <Choice
                key={category}
                isFilled
                label={t(`ai_memory.category_${category}`)}
                isChosen={filters.category === category}
                onPress={() => onChange({ category })}
              />
            ))}
          </Choices>
          <Choices title={t('ai_memory.chat_filter_type')}>
            {TYPES.map(([messageType, label]) => (
              <Choice
                key={messageType}
                label={t(label)}
                isChosen={filters.messageType === messageType}
                onPress={() => onChange({ messageType })}
              />
            ))}
          </Choices>
          <Choices title={t('ai_memory.chat_sort_by')}>
            {ORDERS.map(([sortOrder, label]) => (
              <Choice
                key={sortOrder}
                label={t(label)}
                isChosen={filters.sortOrder === sortOrder}
                onPress={() => onChange({ sortOrder })}
              />
            ))}
          </Choices>
        </>
      )}
      <HistoryDateRange {...props} />
    </View>
  );
}

function Choices({ title, children }: { title: string; children: ReactNode }) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.section}>
      <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
      <View role="radiogroup" aria-label={title} style={styles.choices}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { borderRadius: 12, padding: 16, gap: 18, boxShadow: '0 1px 4px rgba(0, 0, 0, 0.05)' },
  section: { gap: 10 },
  title: { fontSize: 13, fontWeight: '600' },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
