import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DoodleIcon } from '@/components/ui/doodles';
import { pickedByPress, tabStop } from '@/components/ui/keyboard';
import { useThemeContext, withAlpha } from '@/components/ui/theme';
import type { DoodleName } from '@/domain/vocabulary';
import { emojiItems } from './emojiItems';

interface EmojiGridProps {
  category: string | null;
  width: number;
  selectedEmoji?: string;
  doodleFor?: (emoji: string) => DoodleName | null | undefined;
  onSelect: (emoji: string) => void;
}

const COLUMNS = 8;
const GAP = 8;

/** The icons of one tab, eight to a row. */
export function EmojiGrid({ category, width, selectedEmoji, doodleFor, onSelect }: EmojiGridProps) {
  const { colors, currentTheme } = useThemeContext();
  const items = emojiItems(category, selectedEmoji, doodleFor);
  const firstStop = Math.max(
    0,
    items.findIndex((item) => item.selected),
  );
  const size = Math.floor((width - (COLUMNS - 1) * GAP) / COLUMNS);
  const marked = { backgroundColor: withAlpha(colors.tint, 0x20), borderWidth: 2, borderColor: colors.tint };
  return (
    <View
      role="radiogroup"
      {...pickedByPress}
      style={[styles.grid, { width: COLUMNS * size + (COLUMNS - 1) * GAP }]}
    >
      {items.map(({ emoji, doodle, selected }, index) => (
        <Pressable
          key={emoji}
          role="radio"
          {...tabStop(index === firstStop)}
          aria-label={emoji}
          aria-checked={selected}
          onPress={() => onSelect(emoji)}
          style={({ pressed }) => [
            styles.cell,
            { width: size, height: size, borderRadius: size / 2 },
            selected && marked,
            pressed && { opacity: 0.6 },
          ]}
        >
          {doodle ? (
            <DoodleIcon name={doodle} size={30} dark={currentTheme === 'dark'} />
          ) : (
            <Text allowFontScaling={false} style={[styles.emoji, { color: colors.text }]}>
              {emoji}
            </Text>
          )}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  cell: { alignItems: 'center', justifyContent: 'center' },
  emoji: { fontSize: 24 },
});
