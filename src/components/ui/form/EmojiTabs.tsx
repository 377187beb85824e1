import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { tabStop } from '@/components/ui/keyboard';
import { FOCUS_INSIDE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { EMOJI_CATEGORIES } from '@/domain/vocabulary';

interface EmojiTabsProps {
  /** A category's name; null for the quick selection. */
  current: string | null;
  onChange: (category: string | null) => void;
}

export function EmojiTabs({ current, onChange }: EmojiTabsProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const tabs = [null, ...EMOJI_CATEGORIES.map((category) => category.name)];
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.scroll}>
      <View role="tablist" style={styles.row}>
        {tabs.map((tab) => {
          const selected = tab === current;
          return (
            <Pressable
              key={tab ?? 'quick'}
              role="tab"
              {...tabStop(selected)}
              aria-selected={selected}
              onPress={() => onChange(tab)}
              style={[styles.tab, selected && { backgroundColor: withAlpha(colors.tint, 0x20) }]}
            >
              <Text style={[styles.text, { color: selected ? colors.tint : colors.textSecondary }]}>
                {t(tab ?? 'common.quick_select')}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  row: { flexDirection: 'row', gap: 4, paddingHorizontal: 12 },
  tab: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 18,
    ...FOCUS_INSIDE,
  },
  text: { fontSize: 14, fontWeight: '500' },
});
