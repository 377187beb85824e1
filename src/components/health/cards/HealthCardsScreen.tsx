/*
 * Lets the user choose and order the cards of the health screen. The stored choice is loaded once
 * into `ids`, and the list of addable cards is derived from it on each render. Adding, resetting
 * and the changes from `ShownCards` all go through `commit`, which updates the screen and the
 * store together.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { DEFAULT_HEALTH_CARDS, HEALTH_CARD_CATALOG, type HealthCardId } from '@/domain/health/healthCards';
import { impact } from '@/platform/haptics';
import { getHealthCards, setHealthCards } from '@/services/health/healthCardChoice';
import { HealthPage } from '../HealthPage';
import { CardRowText } from './CardRowText';
import { ShownCards } from './ShownCards';

/** Which cards the health screen shows, and in which order. Each change is stored at once. */
export function HealthCardsScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // Null means that the choice isn't loaded yet. An empty list is a valid choice, namely no cards
  // at all, and shows its own text.
  const [ids, setIds] = useState<readonly HealthCardId[] | null>(null);
  useEffect(() => {
    // Guards against an answer that arrives after the screen has gone. The cleanup clears the
    // flag, and the late result is then dropped.
    let isHere = true;
    void getHealthCards().then((stored) => isHere && setIds(stored));
    return () => {
      isHere = false;
    };
  }, []);
  // Takes the whole new list, not a single change. The state is set without waiting for the store,
  // so the screen reacts at once.
  const commit = (next: readonly HealthCardId[]) => {
    impact('light');
    setIds(next);
    void setHealthCards(next);
  };
  // Nothing can be edited before loading is done. Otherwise a change could be stored over a choice
  // that hadn't been read yet.
  if (!ids) return <HealthPage>{null}</HealthPage>;

  // Derived and not stored, so a card is in exactly one of the two lists. These cards keep the
  // catalog's order, whatever order they had when shown. It also keeps ids from being added twice,
  // since only cards not yet shown have an add button.
  const others = HEALTH_CARD_CATALOG.filter(({ id }) => !ids.includes(id));
  const heading = [styles.heading, { color: colors.textSecondary }];
  const box = [styles.box, { backgroundColor: colors.card.background }];
  const empty = [styles.empty, { color: colors.textSecondary }];
  // An added card goes to the end: with two cards shown, the new one becomes the third. The reset
  // replaces the whole list with the default, order included, and is stored at once like any other
  // change.
  return (
    <HealthPage>
      <Text role="heading" style={heading}>
        {t('health.cards_page.shown_section')}
      </Text>
      <View style={box}>
        {ids.length > 0 ? (
          <ShownCards ids={ids} onChange={commit} />
        ) : (
          <Text style={empty}>{t('health.cards_page.shown_empty')}</Text>
        )}
      </View>
      <Text role="heading" style={heading}>
        {t('health.cards_page.addable_section')}
      </Text>
      <View style={box}>
        {others.map(({ id }, index) => (
          <View
            key={id}
            style={[styles.row, index > 0 && [styles.later, { borderTopColor: colors.divider }]]}
          >
            <CardRowText id={id} />
            <Pressable
              role="button"
              aria-label={t('health.cards_page.add_card', { title: t(`health.cards.sections.${id}`) })}
              hitSlop={8}
              onPress={() => commit([...ids, id])}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <Glyph family="rounded" name="add-circle-outline" size={24} color="#34D399" />
            </Pressable>
          </View>
        ))}
        {others.length === 0 ? <Text style={empty}>{t('health.cards_page.addable_empty')}</Text> : null}
      </View>
      <Pressable
        role="button"
        onPress={() => commit(DEFAULT_HEALTH_CARDS)}
        style={({ pressed }) => [styles.reset, pressed && styles.pressed]}
      >
        <Text style={[styles.resetText, { color: colors.textSecondary }]}>
          {t('health.cards_page.reset')}
        </Text>
      </Pressable>
    </HealthPage>
  );
}

/**
 * `later` draws the divider on top of each row but the first, so there is no line at the edge of
 * the box.
 */
const styles = StyleSheet.create({
  heading: { marginTop: SPACE.s, marginLeft: SPACE.xs, fontSize: TEXT_SIZE.small, fontWeight: '600' },
  box: { borderRadius: RADIUS.card, overflow: 'hidden' },
  empty: { padding: SPACE.xl, fontSize: TEXT_SIZE.body, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, padding: SPACE.m, paddingLeft: SPACE.l },
  later: { borderTopWidth: StyleSheet.hairlineWidth },
  pressed: { opacity: 0.6 },
  reset: { alignSelf: 'center', justifyContent: 'center', minHeight: TOUCH_HEIGHT, padding: SPACE.m },
  resetText: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
});
