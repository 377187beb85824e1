/*
 * Fills StockPills with one pill for all items and one for each category, then adds round buttons
 * for editing and adding. The selection belongs to the parent; the last tap is the one thing
 * remembered here, to tell a double tap from two single ones. A first tap selects at once instead
 * of waiting for a second, so a double tap selects the category and then opens it for editing.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { useThemeContext, withAlpha } from '@/components/ui/theme';
import type { CabinetCategory } from '@/domain/household/cabinetItem';
import { getCategoryDisplayName } from '@/domain/household/cabinetTypes';
import { clock } from '@/platform/clock';
import { StockPills } from '../StockPills';

/**
 * The gap must be shorter than this: 299 ms still makes a double tap, 300 does not.
 */
const DOUBLE_TAP_MS = 300;

interface Props {
  categories: readonly CabinetCategory[];
  /** Null for all items. */
  selectedCategoryId: number | null;
  /**
   * Called for each category on each drawing, so it should be quick.
   */
  countOf: (category: CabinetCategory) => number;
  totalCount: number;
  onSelectCategory: (id: number | null) => void;
  onAddCategory: () => void;
  onEditCategory: (id: number) => void;
}

/** The user's categories. A double tap edits one, and so does the pencil beside them. */
export function CategoryTabs(props: Props) {
  const { categories, selectedCategoryId, countOf, totalCount, onSelectCategory } = props;
  const { t } = useLocalization();
  // A ref, because noting a tap must not draw the tabs again.
  const lastTap = useRef({ id: 0, at: 0 });
  // Taps on category 4 at 1000 and 1200 are 200 ms apart, so the second one edits. It also sets at
  // back to 0, so a third at 1350 is measured from 0 and selects again instead of editing twice.
  const tap = (id: number | null) => {
    // The pill for all items has nothing to edit, so it selects and leaves before any timing.
    if (id === null) return onSelectCategory(null);
    const { id: lastId, at } = lastTap.current;
    const now = clock.now();
    const isDouble = lastId === id && now - at < DOUBLE_TAP_MS;
    lastTap.current = { id, at: isDouble ? 0 : now };
    if (isDouble) props.onEditCategory(id);
    else onSelectCategory(id);
  };
  // The pencil needs a category to work on and is left out while all items are shown. A category's
  // key is its clientId where it has one, so the pill does not depend on its id to be recognised.
  return (
    <StockPills
      onPress={tap}
      pills={[
        {
          key: 0,
          value: null,
          label: t('cabinet.all_items'),
          count: totalCount,
          isChosen: selectedCategoryId === null,
        },
        ...categories.map((category) => ({
          key: category.clientId ?? category.id,
          value: category.id,
          label: getCategoryDisplayName(category.name, t),
          count: countOf(category),
          isChosen: selectedCategoryId === category.id,
        })),
      ]}
    >
      {selectedCategoryId === null ? null : (
        <RoundButton
          icon="pencil"
          label={t('cabinet.category_form.edit_title')}
          onPress={() => props.onEditCategory(selectedCategoryId)}
        />
      )}
      <RoundButton icon="add" label={t('cabinet.category_form.add_title')} onPress={props.onAddCategory} />
    </StockPills>
  );
}

/**
 * Has an icon and no text, so the label is what a screen reader gets to say.
 */
function RoundButton({ icon, label, onPress }: { icon: RoundedGlyph; label: string; onPress: () => void }) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: withAlpha(colors.text, 0x0f) },
        pressed && { opacity: 0.6 },
      ]}
    >
      <Glyph family="rounded" name={icon} size={icon === 'add' ? 18 : 15} color={colors.text} />
    </Pressable>
  );
}

/**
 * As wide as high with half of that as radius, which makes a circle; 36 is also the least height
 * of a pill.
 */
const styles = StyleSheet.create({
  button: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
});
