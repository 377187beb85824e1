import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { chosenState } from '@/components/ui/keyboard';
import { RADIUS, useInk, useThemeContext, withAlpha } from '@/components/ui/theme';
import { useUserKeywords } from '@/hooks/chat/useUserKeywords';
import type { FilterProps } from './types';

const SHOWN = 15;

interface Props extends FilterProps {
  /** The keyboard needs the room. */
  isSearchFocused: boolean;
}

/** What the user writes about most; each word leads to its messages. */
export function ChatHistoryKeywords({ filters, onChange, isSearchFocused }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  const keywords = useUserKeywords();
  if (isSearchFocused || keywords?.length === 0) return null;
  if (!keywords) return <Spinner style={styles.loading} size="small" color={colors.textSecondary} />;
  const { keyword: selected } = filters;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {selected ? (
        <Pressable
          role="button"
          hitSlop={4}
          onPress={() => onChange({ keyword: null })}
          style={({ pressed }) => [styles.chip, { borderColor: colors.tint }, pressed && styles.pressed]}
        >
          <Glyph name="times" size={12} color={colors.tint} />
          <Text style={[styles.keyword, { color: ink(colors.tint) }]}>{t('ai_memory.chat_date_clear')}</Text>
        </Pressable>
      ) : null}
      {keywords.slice(0, SHOWN).map(({ keyword, count }) => {
        const isSelected = keyword === selected;
        return (
          <Pressable
            key={keyword}
            role="button"
            {...chosenState(isSelected)}
            hitSlop={4}
            onPress={() => onChange({ keyword: isSelected ? null : keyword })}
            style={({ pressed }) => [
              styles.chip,
              isSelected
                ? { backgroundColor: colors.tint, borderColor: colors.tint }
                : { borderColor: withAlpha(colors.textSecondary, 0x40) },
              pressed && styles.pressed,
            ]}
          >
            <Text
              numberOfLines={1}
              style={[styles.keyword, { color: isSelected ? '#fff' : colors.textSecondary }]}
            >
              {keyword}
            </Text>
            <Text
              style={[styles.count, { color: isSelected ? 'rgba(255,255,255,0.7)' : colors.textSecondary }]}
            >
              {count}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  loading: { height: 32, alignSelf: 'flex-start' },
  // To the edges of the screen, so that no word seems cut off before them.
  row: { marginHorizontal: -20, marginTop: -4 },
  chips: { gap: 8, paddingHorizontal: 20 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    borderWidth: 1,
    borderRadius: RADIUS.card,
    minHeight: 32,
    paddingHorizontal: 12,
  },
  keyword: { maxWidth: 100, fontSize: 13, fontWeight: '500' },
  count: { fontSize: 11 },
});
