import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { useInk, useThemeContext, withAlpha } from '@/components/ui/theme';
import { formatMediumDate } from '@/domain/time';
import { ChatHistoryDatePickers } from './ChatHistoryDatePickers';
import type { FilterProps } from './types';

/** From which day to which; either may be left open. */
export function HistoryDateRange({ filters, onChange }: FilterProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  const [picked, setPicked] = useState<'startDate' | 'endDate' | null>(null);
  const { dateRange } = filters;
  const isSet = dateRange.startDate || dateRange.endDate;
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text style={[styles.title, { color: colors.text }]}>{t('ai_memory.chat_date_range')}</Text>
        {isSet ? (
          <Pressable
            role="button"
            hitSlop={10}
            onPress={() => onChange({ dateRange: { startDate: null, endDate: null } })}
          >
            <Text style={[styles.clear, { color: ink(colors.tint) }]}>{t('ai_memory.chat_date_clear')}</Text>
          </Pressable>
        ) : null}
      </View>
      <View style={styles.bounds}>
        <Bound
          name={t('ai_memory.chat_date_start')}
          date={dateRange.startDate}
          onPress={() => setPicked('startDate')}
        />
        <Text style={{ color: colors.textSecondary }}>—</Text>
        <Bound
          name={t('ai_memory.chat_date_end')}
          date={dateRange.endDate}
          onPress={() => setPicked('endDate')}
        />
      </View>
      <ChatHistoryDatePickers
        dateRange={dateRange}
        picked={picked}
        onCancel={() => setPicked(null)}
        onConfirm={(date) => {
          if (picked) onChange({ dateRange: { ...dateRange, [picked]: date } });
          setPicked(null);
        }}
      />
    </View>
  );
}

function Bound({ name, date, onPress }: { name: string; date: Date | null; onPress: () => void }) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const color = date ? colors.text : colors.textSecondary;
  const text = date ? formatMediumDate(date, locale) : t('ai_memory.chat_date_select');
  return (
    <Pressable
      role="button"
      aria-label={`${name}: ${text}`}
      onPress={onPress}
      style={({ pressed }) => [
        styles.bound,
        { borderColor: date ? colors.text : withAlpha(colors.textSecondary, 0x40) },
        date && { backgroundColor: withAlpha(colors.text, 0x15) },
        pressed && { opacity: 0.6 },
      ]}
    >
      <Glyph name="calendar" size={14} color={color} />
      <Text style={[styles.date, { color }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 13, fontWeight: '600' },
  clear: { fontSize: 13, fontWeight: '500' },
  bounds: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bound: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 42,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 10,
  },
  date: { flexShrink: 1, fontSize: 13, fontWeight: '500' },
});
