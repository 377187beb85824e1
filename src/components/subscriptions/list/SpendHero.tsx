/*
 * Shows the monthly total in large type with the yearly total below it, beside buttons for hiding
 * amounts, opening the statistics and choosing the currency. The totals arrive already calculated
 * in costs, so nothing is converted or summed here. Opening the picker or the statistics is left
 * to the parent through the two callbacks.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { getCurrencyDisplay } from '@/domain/subscriptions/currencies';
import type { CostsByCurrency } from '@/domain/subscriptions/subscriptionCosts';
import { Amount } from '../Amount';
import { HideAmountsButton } from '../HideAmountsButton';
import { RoundButton } from '../RoundButton';

interface Props {
  /**
   * Holds the totals together with the currency they are in.
   */
  costs: CostsByCurrency;
  onOpenCurrencyPicker: () => void;
  onOpenStats: () => void;
}

/** What all bills cost, a month and a year. */
export function SpendHero({ costs, onOpenCurrencyPicker, onOpenStats }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // The button's flag and code come from the same object as the totals, so the currency named
  // there is the one of the amounts shown.
  const { totalMonthlyInBase, totalAnnualInBase, baseCurrency } = costs;
  // The width left for the monthly figure beside the buttons. On a window 390 wide it is 390 - 184
  // = 206, less the two screen edges. The hook follows the window, so a rotation or resize
  // calculates it anew. Only the large figure is given this limit.
  const room = useWindowDimensions().width - 2 * SCREEN_EDGE - BUTTONS;
  return (
    <View style={styles.hero}>
      <View style={styles.figures}>
        <Amount
          isExact
          amount={totalMonthlyInBase}
          currency={baseCurrency}
          size={34}
          room={room}
          unit={t('subscription.per.monthly')}
        />
        <Amount
          isExact
          amount={totalAnnualInBase}
          currency={baseCurrency}
          size={TEXT_SIZE.body}
          color={colors.textSecondary}
          unit={` ${t('subscription.per.yearly')}`}
          style={styles.annual}
        />
      </View>
      <View style={styles.buttons}>
        <HideAmountsButton />
        <RoundButton label={t('subscription.stats.title')} onPress={onOpenStats}>
          <Glyph family="rounded" name="stats-chart" size={16} color={colors.text} />
        </RoundButton>
        <RoundButton label={t('subscription.select_display_currency')} onPress={onOpenCurrencyPicker}>
          <Text style={styles.flag}>{getCurrencyDisplay(baseCurrency).flag}</Text>
          <Text style={[styles.code, { color: colors.text }]}>{baseCurrency}</Text>
        </RoundButton>
      </View>
    </View>
  );
}

/** How wide the buttons are, with the gap before them. */
const BUTTONS = 184;

/**
 * The figures grow into the free width, which keeps the buttons at the far edge while both share a
 * line. BUTTONS must be kept in step with the real width of the buttons, since nothing measures
 * them.
 */
const styles = StyleSheet.create({
  // The buttons go below a figure that leaves them no room.
  hero: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.m },
  figures: { flexGrow: 1, flexShrink: 1, gap: 2 },
  annual: { fontWeight: '500' },
  buttons: { flexDirection: 'row', gap: SPACE.s },
  flag: { fontSize: TEXT_SIZE.body },
  code: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
});
