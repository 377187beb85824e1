import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { formatShortDate } from '@/domain/subscriptions/chargeLabels';
import { historyLines } from '@/domain/subscriptions/historyLines';
import type { LedgerEntry } from '@/domain/subscriptions/subscriptionLedger';
import { clock } from '@/platform/clock';
import { useSubscriptionPrivacyStore } from '@/store/subscriptions/subscriptionPrivacy';

interface Props {
  /** The newest first. */
  entries: readonly LedgerEntry[];
  name: string;
  isOneTime: boolean;
}

/** What happened to a bill, as a line from sign to sign. */
export function SubscriptionHistory({ entries, name, isOneTime }: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const isHidden = useSubscriptionPrivacyStore(({ amountsHidden }) => amountsHidden);
  const told = entries
    .map((entry) => ({ entry, lines: historyLines(entry, { name, isOneTime, isHidden, t, locale }) }))
    .filter(({ lines }) => lines.length > 0);
  if (told.length === 0) return null;
  const faint = withAlpha(colors.text, 0x14);
  const paler = { color: colors.textSecondary };
  return (
    <View>
      <Text role="heading" style={[styles.heading, { color: colors.text }]}>
        {t('subscription.detail.history')}
      </Text>
      {told.map(({ entry: { key, kind, at, endsAt, note }, lines }, place) => {
        const isLoud = LOUD.has(kind);
        const isAhead = kind === 'paused' && endsAt && endsAt.getTime() > clock.now();
        return (
          <View key={key} style={styles.entry}>
            <View style={styles.rail}>
              <View style={[styles.marker, { backgroundColor: isLoud ? colors.button.ink : faint }]}>
                <Glyph
                  family="rounded"
                  name={SIGNS[kind] ?? 'ellipse-outline'}
                  size={14}
                  color={isLoud ? '#FFFFFF' : colors.textSecondary}
                />
              </View>
              {place < told.length - 1 ? <View style={[styles.line, { backgroundColor: faint }]} /> : null}
            </View>
            <View style={styles.words}>
              {lines.map((line) => (
                <Text key={line} numberOfLines={3} style={[styles.text, { color: colors.text }]}>
                  {line}
                </Text>
              ))}
              {isAhead ? (
                <Text style={[styles.small, paler]}>
                  {t('subscription.detail.ends_ahead', { date: formatShortDate(endsAt, locale) })}
                </Text>
              ) : null}
              {note ? (
                <Text numberOfLines={4} style={[styles.small, paler]}>
                  {note}
                </Text>
              ) : null}
            </View>
            <Text style={[styles.small, styles.date, paler]}>{formatShortDate(at, locale)}</Text>
          </View>
        );
      })}
    </View>
  );
}

const SIGNS: Record<string, RoundedGlyph | undefined> = {
  started: 'flag',
  created: 'add',
  paused: 'close',
  resumed: 'refresh',
  ended: 'stop',
  updated: 'create-outline',
};

const LOUD = new Set(['paused', 'resumed', 'ended']);

const MARKER = 28;

const styles = StyleSheet.create({
  heading: { marginTop: SPACE.s, marginBottom: SPACE.m, fontSize: TEXT_SIZE.title, fontWeight: '700' },
  entry: { flexDirection: 'row', gap: SPACE.m },
  rail: { width: MARKER, alignItems: 'center' },
  marker: {
    width: MARKER,
    height: MARKER,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MARKER / 2,
  },
  line: { flex: 1, width: 1, minHeight: SPACE.l },
  words: { flex: 1, gap: 2, paddingTop: SPACE.xs, paddingBottom: SPACE.l },
  text: { fontSize: TEXT_SIZE.body, lineHeight: 20 },
  small: { fontSize: TEXT_SIZE.small, lineHeight: 18 },
  date: { paddingTop: 5 },
});
