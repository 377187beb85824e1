/*
 * Shows a supply's picture as a large button with a pencil badge. It prefers a drawing, either of
 * the category's type or of the chosen emoji, and falls back to the emoji as text. The choice
 * itself is made elsewhere, after onPress.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon } from '@/components/ui/doodles';
import { useFormColors } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { readableOn } from '@/components/ui/theme';
import { DEFAULT_ITEM_ICON } from '@/domain/household/cabinetItem';
import { cabinetEmojiDoodle, getTypeConfig } from '@/domain/household/cabinetTypes';

interface Props {
  /** Empty for the usual one, which the category's drawing stands for. */
  icon: string;
  /**
   * Undefined while no category is chosen; getTypeConfig is called with it all the same.
   */
  type: string | undefined;
  onPress: () => void;
}

/** A supply's face; a press changes it. */
export function ItemPicture({ icon, type, onPress }: Props) {
  const { t } = useLocalization();
  const { isDark, well, ink } = useFormColors();
  // An empty icon and the default one picked by hand are treated alike.
  const isUsual = !icon || icon === DEFAULT_ITEM_ICON;
  // An emoji without a drawing leaves this empty, and then the emoji is drawn itself.
  const doodle = isUsual ? getTypeConfig(type).doodle : cabinetEmojiDoodle(icon);
  return (
    <Pressable
      role="button"
      aria-label={t('common.select_icon')}
      onPress={onPress}
      style={({ pressed }) => [styles.tile, { backgroundColor: well }, pressed && { opacity: 0.7 }]}
    >
      {doodle ? (
        <DoodleIcon name={doodle} size={56} dark={isDark} />
      ) : (
        <Text style={styles.emoji}>{icon}</Text>
      )}
      <View style={[styles.badge, { backgroundColor: ink }]}>
        <Glyph family="rounded" name="pencil" size={13} color={readableOn(ink)} />
      </View>
    </Pressable>
  );
}

/**
 * The badge reaches 4 beyond the tile's corner, so hiding the tile's overflow would cut it off.
 */
const styles = StyleSheet.create({
  tile: { width: 96, height: 96, alignItems: 'center', justifyContent: 'center', borderRadius: 28 },
  emoji: { fontSize: 48 },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
  },
});
