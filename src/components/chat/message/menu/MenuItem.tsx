import { Pressable, StyleSheet, Text } from 'react-native';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { EditIcon } from '@/components/ui/header';
import { FOCUS_INSIDE, RADIUS, TEXT_SIZE, TOUCH_HEIGHT } from '@/components/ui/theme';

export interface MenuItemProps {
  icon: RoundedGlyph | 'edit';
  label: string;
  color: string;
  /** Only for an entry that is on or off. */
  selected?: boolean;
  onPress: () => void;
}

export function MenuItem({ icon, label, color, selected, onPress }: MenuItemProps) {
  return (
    <Pressable
      accessibilityRole="menuitem"
      accessibilityState={selected === undefined ? undefined : { selected }}
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [styles.item, pressed && styles.pressed]}
    >
      {icon === 'edit' ? (
        <EditIcon size={17} color={color} />
      ) : (
        <Glyph family="rounded" name={icon} size={17} color={color} />
      )}
      <Text numberOfLines={2} maxFontSizeMultiplier={1.2} style={[styles.label, { color }]}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: {
    flex: 1,
    alignItems: 'center',
    gap: 5,
    minHeight: TOUCH_HEIGHT,
    paddingVertical: 8,
    paddingHorizontal: 2,
    borderRadius: RADIUS.button,
    ...FOCUS_INSIDE,
  },
  pressed: { opacity: 0.6 },
  label: { fontSize: TEXT_SIZE.small, lineHeight: 16, fontWeight: '500', textAlign: 'center' },
});
