import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Glyph } from '@/components/ui/glyphs';
import { TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props {
  month: string;
  isOpen: boolean;
  onPress: () => void;
}

/** The month in the header; pressed, it lets the drawer with the others out. */
export function CalendarTitle({ month, isOpen, onPress }: Props) {
  const { colors } = useThemeContext();
  return (
    <View role="heading">
      <Pressable
        role="button"
        aria-expanded={isOpen}
        hitSlop={8}
        onPress={onPress}
        style={({ pressed }) => [styles.title, pressed && styles.pressed]}
      >
        <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.month, { color: colors.text }]}>
          {month}
        </Text>
        <Glyph family="rounded" name={isOpen ? 'chevron-up' : 'chevron-down'} size={15} color={colors.text} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 40, paddingHorizontal: 8 },
  pressed: { opacity: 0.6 },
  month: { fontSize: TEXT_SIZE.title, fontWeight: '600' },
});
