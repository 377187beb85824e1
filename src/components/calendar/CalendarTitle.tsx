import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Glyph } from '@/components/ui/glyphs';
import { headerTitleSize, SIDES_OF_TWO } from '@/components/ui/header';
import { useThemeContext } from '@/components/ui/theme';

interface Props {
  month: string;
  isOpen: boolean;
  onPress: () => void;
}

/** The month in the header; pressed, it lets the drawer with the others out. */
export function CalendarTitle({ month, isOpen, onPress }: Props) {
  const { colors } = useThemeContext();
  const room = useWindowDimensions().width - SIDES_OF_TWO;
  return (
    <View role="heading">
      <Pressable
        role="button"
        aria-expanded={isOpen}
        hitSlop={8}
        onPress={onPress}
        style={({ pressed }) => [styles.title, { maxWidth: room }, pressed && styles.pressed]}
      >
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          style={[styles.month, { color: colors.text, fontSize: headerTitleSize(month, room - CHEVRON) }]}
        >
          {month}
        </Text>
        <Glyph family="rounded" name={isOpen ? 'chevron-up' : 'chevron-down'} size={15} color={colors.text} />
      </Pressable>
    </View>
  );
}

/** With the gap before it. */
const CHEVRON = 20;

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 40 },
  pressed: { opacity: 0.6 },
  month: { flexShrink: 1, fontWeight: '600' },
});
