import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { TrackedSubscription } from '@/domain/subscriptions/subscription';
import { Amount } from '../Amount';
import { ServiceLogo } from '../ServiceLogo';
import { categoryKey } from '../subscriptionTexts';

/** What a bill is for and what it costs each time. */
export function BillHero({ bill }: { bill: TrackedSubscription }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { width } = useWindowDimensions();
  const { name, logoUrl, price, currency, billingCycle, isActive } = bill;
  const category = categoryKey(bill.category);
  return (
    <View style={styles.hero}>
      <ServiceLogo name={name} logoUrl={logoUrl} size={72} style={!isActive && { opacity: 0.45 }} />
      <View style={styles.words}>
        <Text role="heading" numberOfLines={2} style={[styles.name, { color: colors.text }]}>
          {name}
        </Text>
        {category ? (
          <Text style={[styles.category, { color: colors.textSecondary }]}>{t(category)}</Text>
        ) : null}
      </View>
      <Amount
        isExact
        amount={price}
        currency={currency}
        size={34}
        room={width - 2 * SCREEN_EDGE}
        unit={` ${t(`subscription.per.${billingCycle}`)}`}
      />
      {isActive ? null : (
        <View style={[styles.pill, { backgroundColor: withAlpha(colors.text, 0x14) }]}>
          <Glyph family="rounded" name="pause" size={12} color={colors.text} />
          <Text style={[styles.pillText, { color: colors.text }]}>{t('subscription.detail.cancelled')}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { alignItems: 'center', gap: SPACE.m, paddingBottom: SPACE.s },
  words: { alignSelf: 'stretch', alignItems: 'center', gap: 2 },
  name: { maxWidth: '100%', fontSize: 22, fontWeight: '700', textAlign: 'center' },
  category: { fontSize: TEXT_SIZE.body },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: SPACE.m,
    paddingVertical: 6,
    borderRadius: RADIUS.pill,
  },
  pillText: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
});
