import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { readableOn, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { FilterChip } from '@/domain/tasks/filterChips';
import type { TaskFilters } from '@/domain/tasks/taskFilterState';

interface Props {
  chips: readonly FilterChip[];
  onChange: (changes: Partial<TaskFilters>) => void;
  onClear: () => void;
}

/** The filters that are on, each with a cross, and a way to be rid of all. */
export function FilterChips({ chips, onChange, onClear }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  if (chips.length === 0) return null;
  const quiet = currentTheme === 'dark' ? colors.button.text : '#1A1A1A';
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {chips.map(({ label, color, without }) => (
        <View
          key={label}
          style={[styles.chip, { backgroundColor: color ? withAlpha(color, 0x20) : colors.button.secondary }]}
        >
          <Text style={[styles.text, { color: color ?? quiet }]}>{label}</Text>
          <Pressable
            role="button"
            aria-label={`${t('controls.clear')}: ${label}`}
            hitSlop={12}
            onPress={() => onChange(without)}
          >
            <Glyph name="times" size={12} color={color ?? quiet} />
          </Pressable>
        </View>
      ))}
      <Pressable
        role="button"
        hitSlop={8}
        onPress={onClear}
        style={({ pressed }) => [
          styles.chip,
          { backgroundColor: colors.status.error },
          pressed && styles.pressed,
        ]}
      >
        <Text style={[styles.text, { color: readableOn(colors.status.error) }]}>
          {t('tasks.filter.clear_all')}
        </Text>
      </Pressable>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACE.s },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 28,
    paddingHorizontal: SPACE.m,
    borderRadius: 16,
  },
  text: { fontSize: TEXT_SIZE.tiny, fontWeight: '500' },
  pressed: { opacity: 0.7 },
});
