/*
 * Lays out the consumption figures of a year as sections stacked in a fragment, so the scrolling
 * is up to the parent. The data arrives whole in one prop; nothing is fetched or kept here. Two
 * totals stand side by side, then comes a ranking of the first few items, then a phrase chosen
 * from the yearly total. The ranking and the line below it are left out together when there are no
 * top items, while the other two sections are drawn even for zeros.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FormSection } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { readableOn, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { FridgeConsumptionStats } from '@/domain/household/fridgeItem';
import { generateFunDescription, levelText } from '@/domain/household/fridgeStatsTexts';

/**
 * Upper bound of the ranking, applied with slice: twelve items give five rows, three items give
 * three.
 */
const RANKS = 5;

/** The year's and the month's figures, what was eaten most, and a kind word. */
export function FridgeStats({ data }: { data: FridgeConsumptionStats }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // topItems is shown in the order it comes in, as nothing is sorted here: whatever stands first
  // gets the highlighted place. Names serve as React keys, so they must differ among the items
  // shown. monthlyItems is no figure of its own but the count put into the month's subtitle.
  const { year, totalConsumptions, monthlyTotal, monthlyItems, topItems } = data;
  return (
    <>
      <FormSection title={t('fridge.stats.year_overview', { year })}>
        <View style={styles.figures}>
          <Figure
            value={totalConsumptions}
            title={t('fridge.stats.total_consumptions')}
            subtitle={t('fridge.stats.total_consumptions_subtitle')}
          />
          <View style={[styles.divider, { backgroundColor: colors.divider }]} />
          <Figure
            value={monthlyTotal}
            title={t('fridge.stats.monthly_consumption')}
            subtitle={t('fridge.stats.monthly_different_items', { count: monthlyItems })}
          />
        </View>
      </FormSection>
      {topItems.length > 0 ? (
        <>
          <FormSection title={t('fridge.stats.consumption_leaderboard')}>
            {topItems.slice(0, RANKS).map(({ name, quantity }, place) => (
              <Rank key={name} place={place} name={name} quantity={quantity} />
            ))}
          </FormSection>
          <Text style={[styles.below, { color: colors.textSecondary }]}>
            {t('fridge.stats.leaderboard_subtitle')}
          </Text>
        </>
      ) : null}
      <FormSection title={t('fridge.stats.fun_stats')}>
        <View style={styles.level}>
          <Glyph family="rounded" name="bulb-outline" size={22} color={colors.textSecondary} />
          <Text style={[styles.levelText, { color: colors.text }]}>{levelText(totalConsumptions, t)}</Text>
        </View>
      </FormSection>
    </>
  );
}

/**
 * Both figures grow by flex: 1 and so share the row equally; the divider stays in the middle
 * however long either number gets.
 */
function Figure({ value, title, subtitle }: { value: number; title: string; subtitle: string }) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.figure}>
      <Text style={[styles.value, { color: colors.text }]}>{value}</Text>
      <Text style={[styles.figureTitle, { color: colors.text }]}>{title}</Text>
      <Text style={[styles.small, { color: colors.textSecondary }]}>{subtitle}</Text>
    </View>
  );
}

/**
 * place is the index and counts from zero. Place 0 is shown as 1, has the filled circle and no
 * rule above it; place 3 is shown as 4, with a rule and a faint circle.
 */
function Rank({ place, name, quantity }: { place: number; name: string; quantity: number }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const isFirst = place === 0;
  // Fills the circle of the first place. The digit's colour is derived from this fill by
  // readableOn, so the two have to change together.
  const { ink } = colors.button;
  return (
    <View style={[styles.rank, !isFirst && [styles.ruled, { borderColor: colors.divider }]]}>
      <View style={[styles.circle, { backgroundColor: isFirst ? ink : withAlpha(colors.text, 0x0f) }]}>
        <Text style={[styles.number, { color: isFirst ? readableOn(ink) : colors.textSecondary }]}>
          {place + 1}
        </Text>
      </View>
      <View style={styles.rankTexts}>
        <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
          {name}
        </Text>
        <Text style={[styles.small, styles.left, { color: colors.textSecondary }]}>
          {generateFunDescription(name, quantity, t)}
        </Text>
      </View>
      <Text style={[styles.quantity, { color: colors.text }]}>{quantity}</Text>
    </View>
  );
}

/**
 * The divider has no height of its own: a row stretches its children by default, and centring them
 * in figures would make the line collapse. left has to follow small in a style list, since the
 * later entry wins over the centred text. rankTexts takes the free width, so a long name is cut to
 * one line instead of pushing the quantity out of the row.
 */
const styles = StyleSheet.create({
  figures: { flexDirection: 'row', paddingVertical: SPACE.l },
  figure: { flex: 1, alignItems: 'center', gap: SPACE.xs, paddingHorizontal: SPACE.m },
  divider: { width: StyleSheet.hairlineWidth },
  value: { fontSize: 28, fontWeight: '700', fontVariant: ['tabular-nums'] },
  figureTitle: { fontSize: TEXT_SIZE.small, fontWeight: '600', textAlign: 'center' },
  small: { fontSize: TEXT_SIZE.tiny, lineHeight: 17, textAlign: 'center' },
  left: { textAlign: 'left' },
  rank: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, padding: SPACE.l },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  circle: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: 14 },
  number: { fontSize: TEXT_SIZE.small, fontWeight: '700' },
  rankTexts: { flex: 1, gap: 2 },
  name: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  quantity: { fontSize: TEXT_SIZE.field, fontWeight: '700', fontVariant: ['tabular-nums'] },
  below: { marginTop: SPACE.s, marginHorizontal: SCREEN_EDGE, fontSize: TEXT_SIZE.tiny, textAlign: 'center' },
  level: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACE.m, padding: SPACE.l },
  levelText: { flex: 1, fontSize: TEXT_SIZE.body, lineHeight: 22 },
});
