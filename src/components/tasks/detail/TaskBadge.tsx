import { Pressable, StyleSheet, Text } from 'react-native';
import { Glyph, type GlyphName } from '@/components/ui/glyphs';
import { RADIUS, SPACE, useInk, withAlpha } from '@/components/ui/theme';

interface Props {
  icon?: GlyphName;
  text: string;
  color: string;
  onPress: () => void;
}

/** One property of a task, which a tap changes. */
export function TaskBadge({ icon, text, color, onPress }: Props) {
  const ink = useInk()(color);
  return (
    <Pressable
      role="button"
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => [
        styles.badge,
        { backgroundColor: withAlpha(color, 0x1c) },
        pressed && { opacity: 0.6 },
      ]}
    >
      {icon ? <Glyph name={icon} size={11} color={ink} /> : null}
      <Text style={[styles.text, { color: ink }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: SPACE.m,
    paddingVertical: 6,
    borderRadius: RADIUS.pill,
  },
  text: { flexShrink: 1, fontSize: 13, fontWeight: '600' },
});
