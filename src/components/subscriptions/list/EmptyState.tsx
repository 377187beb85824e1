/*
 * Draws the page shown when there are no bills: a fan of three icon tiles, a heading and a button
 * that calls the handler given by the parent. The page keeps no state of its own, and its texts
 * and most of its colours come from the localization and theme contexts.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RoomAboveMessage } from '@/components/shell/ScreenMessage';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

/** Stands in place of the list until there is a first bill. */
export function EmptyState({ onAddSubscription }: { onAddSubscription: () => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // The middle tile is drawn last because the tiles overlap and later siblings are painted over
  // earlier ones.
  return (
    <View style={styles.page}>
      <RoomAboveMessage />
      <View style={styles.fan}>
        <Tile icon="musical-notes" x={-34} y={4} turn="-12deg" />
        <Tile icon="cloud" x={34} y={4} turn="12deg" />
        <Tile icon="play" x={0} y={-6} turn="0deg" isMain />
      </View>
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        {t('subscription.empty.title')}
      </Text>
      <Pressable
        role="button"
        onPress={onAddSubscription}
        style={({ pressed }) => [
          styles.add,
          { backgroundColor: colors.button.ink },
          pressed && { opacity: 0.8 },
        ]}
      >
        <Glyph family="rounded" name="add" size={20} color="#FFFFFF" />
        <Text style={styles.addText}>{t('subscription.empty.add_button')}</Text>
      </Pressable>
    </View>
  );
}

interface TileProps {
  icon: RoundedGlyph;
  /**
   * Offsets in layout units from the tile's resting place, which is the same for the whole fan.
   */
  x: number;
  y: number;
  /**
   * A rotation with its unit, such as "-12deg", passed straight to the transform.
   */
  turn: string;
  /**
   * Changes only the icon's colour; lying on top comes from the drawing order.
   */
  isMain?: boolean;
}

/**
 * Shifts before it rotates, so x and y follow the axes of the page and not those of the tilted
 * tile.
 */
function Tile({ icon, x, y, turn, isMain }: TileProps) {
  const { colors } = useThemeContext();
  return (
    <View
      style={[
        styles.tile,
        { backgroundColor: colors.card.background, borderColor: colors.card.border },
        { transform: [{ translateX: x }, { translateY: y }, { rotate: turn }] },
      ]}
    >
      <Glyph family="rounded" name={icon} size={24} color={isMain ? colors.text : colors.textSecondary} />
    </View>
  );
}

/**
 * The fan is as large as one tile, 56 by 56, and the tiles are absolute within it. With shifts of
 * -34 and 34 they reach from -34 to 90 before rotation, beyond the fan's own box but still centred
 * on it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', gap: SPACE.l, paddingHorizontal: SPACE.xl },
  fan: { width: 56, height: 56, marginBottom: SPACE.s },
  tile: {
    position: 'absolute',
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: RADIUS.card,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.06)',
  },
  title: { fontSize: TEXT_SIZE.title, fontWeight: '600', textAlign: 'center' },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    minHeight: 48,
    paddingHorizontal: SPACE.xl,
    borderRadius: RADIUS.pill,
  },
  addText: { flexShrink: 1, color: '#FFFFFF', fontSize: TEXT_SIZE.field, fontWeight: '600' },
});
