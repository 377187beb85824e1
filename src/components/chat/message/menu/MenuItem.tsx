import { Pressable, StyleSheet, Text } from 'react-native';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { EditIcon } from '@/components/ui/header';
import { FOCUS_INSIDE, RADIUS, TOUCH_HEIGHT } from '@/components/ui/theme';
import { LABEL_SIZE, LARGEST_FONT_SCALE } from './menuPosition';

export interface MenuEntry {
  icon: RoundedGlyph | 'edit';
  label: string;
  color: string;
  /** Only for an entry that is on or off. */
  selected?: boolean;
  onPress: () => void;
}

export function MenuItem({
  icon,
  label,
  color,
  selected,
  width,
  onPress,
}: MenuEntry & { width: `${number}%` }) {
  return (
    <Pressable
      accessibilityRole="menuitem"
      accessibilityState={selected === undefined ? undefined : { selected }}
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [styles.item, { width }, pressed && styles.pressed]}
    >
      {icon === 'edit' ? (
        <EditIcon size={17} color={color} />
      ) : (
        <Glyph family="rounded" name={icon} size={17} color={color} />
      )}
      <Text numberOfLines={2} maxFontSizeMultiplier={LARGEST_FONT_SCALE} style={[styles.label, { color }]}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: {
    alignItems: 'center',
    gap: 5,
    minHeight: TOUCH_HEIGHT,
    paddingVertical: 8,
    borderRadius: RADIUS.button,
    ...FOCUS_INSIDE,
  },
  pressed: { opacity: 0.6 },
  label: { fontSize: LABEL_SIZE, lineHeight: 16, fontWeight: '500', textAlign: 'center' },
});
