/*
 * Draws one row of a grouped list: a round picture, a name with optional content under it, an
 * optional amount and a minus button. The row keeps no state and changes no stock; it reports two
 * separate presses, onPress from the wide part and onConsume from the button. Its place in the
 * group decides the rounded corners and the dividing line, so neighbouring rows look like one
 * card.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { Glyph } from '@/components/ui/glyphs';
import type { RowPlace } from '@/components/ui/list/GroupedRow';
import { PressableScale } from '@/components/ui/motion';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';

interface Props extends RowPlace {
  doodle: DoodleName;
  name: string;
  /** Under the name. */
  children?: ReactNode;
  /** Beside the button that takes one off. */
  amount?: string;
  /**
   * Covers the picture, the texts and the amount, but not the minus button.
   */
  onPress: () => void;
  /**
   * Called once for each press of the minus button; what is taken off is up to the caller.
   */
  onConsume: () => void;
}

/** One thing of the household's stock, with a button that takes one unit off. */
export function StockRow({ doodle, name, children, amount, onPress, onConsume, isFirst, isLast }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  // A faint tint of the text colour, so it follows the theme; the picture's circle and the minus
  // button share it.
  const well = withAlpha(colors.text, 0x0a);
  // The two pressable parts are siblings, not one inside the other, so a press on minus does not
  // also call onPress. A row draws the line at its own top, which is why the first has none; a row
  // that is both first and last gets all four corners rounded. An empty amount is left out like a
  // missing one.
  return (
    <View
      style={[
        styles.row,
        { backgroundColor: colors.card.background },
        isFirst && styles.first,
        isLast && styles.last,
      ]}
    >
      {isFirst ? null : <View style={[styles.divider, { backgroundColor: colors.divider }]} />}
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [styles.main, pressed && { opacity: 0.7 }]}
      >
        <View style={[styles.tile, { backgroundColor: well }]}>
          <DoodleIcon name={doodle} size={30} dark={currentTheme === 'dark'} />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
            {name}
          </Text>
          {children}
        </View>
        {amount ? (
          <Text numberOfLines={1} style={[styles.amount, { color: colors.textSecondary }]}>
            {amount}
          </Text>
        ) : null}
      </Pressable>
      <PressableScale
        role="button"
        aria-label={`${t('controls.decrease')}: ${name}`}
        scaleTo={0.8}
        haptic="light"
        hitSlop={10}
        onPress={onConsume}
        style={[styles.consume, { backgroundColor: well }]}
      >
        <Glyph family="rounded" name="remove" size={18} color={colors.text} />
      </PressableScale>
    </View>
  );
}

/**
 * Shared with callers, who write the children themselves, so that text under the name looks alike
 * from one kind of row to another.
 */
export const stockRowStyles = StyleSheet.create({
  meta: { fontSize: TEXT_SIZE.small, lineHeight: 18 },
});

/**
 * The divider is absolute and so adds no height to the row. The texts take the width that is left,
 * which makes a long name shorten instead of pushing the amount or the button out. The button is
 * 32 wide, and its hitSlop of 10 on each side widens the touch area to as much as 52.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: SPACE.l },
  first: { borderTopLeftRadius: RADIUS.card, borderTopRightRadius: RADIUS.card },
  last: { borderBottomLeftRadius: RADIUS.card, borderBottomRightRadius: RADIUS.card },
  divider: { position: 'absolute', top: 0, left: 68, right: 0, height: StyleSheet.hairlineWidth },
  main: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 64,
    paddingVertical: SPACE.m,
    paddingLeft: SPACE.l,
    paddingRight: SPACE.m,
    ...FOCUS_INSIDE,
  },
  tile: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  amount: { maxWidth: 96, fontSize: TEXT_SIZE.small, fontVariant: ['tabular-nums'] },
  consume: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
});
