/*
 * Two parts of a forecast that can lead to a web page: a warning, and the line that credits the
 * source. Both work without an address, but differently: the warning stays a Pressable that is
 * disabled, while the credit becomes a plain View.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { WeatherReport } from '@/domain/chat/chatMetadata';
import { config } from '@/platform/config';
import { openWebPage } from '@/platform/openLink';

/** A warning; a press opens what its source says of it. */
export function WeatherWarning({
  description,
  source,
  detailsUrl,
}: NonNullable<WeatherReport['alerts']>[number]) {
  const { colors } = useThemeContext();
  const { warning } = colors.status;
  // Without detailsUrl the link role goes and the press is disabled, so the pressed look can't
  // appear either. A missing description or source is filtered out before joining, which leaves no
  // stray dot.
  return (
    <Pressable
      role={detailsUrl ? 'link' : undefined}
      disabled={!detailsUrl}
      onPress={() => detailsUrl && openWebPage(detailsUrl)}
      style={({ pressed }) => [
        styles.warning,
        { backgroundColor: withAlpha(warning, 0x1f) },
        pressed && { opacity: 0.7 },
      ]}
    >
      <Glyph family="rounded" name="warning-outline" size={18} color={warning} />
      <Text style={[styles.warningText, { color: colors.text }]}>
        {[description, source].filter(Boolean).join(' · ')}
      </Text>
    </Pressable>
  );
}

/** Whose forecast it is; a report may leave that out. */
export function WeatherAttribution(attribution: NonNullable<WeatherReport['attribution']>) {
  const { colors } = useThemeContext();
  // With || an empty address falls back to the configured one too, which ?? would not do; the text
  // below follows the same rule. A report without attribution spreads to empty props, so these
  // fields can be read without a check.
  const url = attribution.url || config.weatherSourceUrl;
  const words = (
    <Text style={[styles.source, { color: colors.textSecondary }]}>
      {attribution.text || 'Apple Weather'}
    </Text>
  );
  // The configured address may be empty as well. Then the words stand alone, with no link role
  // that would promise a press.
  if (!url) return <View style={styles.attribution}>{words}</View>;
  return (
    <Pressable
      role="link"
      onPress={() => openWebPage(url)}
      style={({ pressed }) => [styles.attribution, pressed && { opacity: 0.7 }]}
    >
      {words}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  warning: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: SPACE.s,
    padding: SPACE.m,
    borderRadius: RADIUS.button,
  },
  warningText: { flex: 1, fontSize: 14, lineHeight: 20 },
  attribution: { alignItems: 'center', justifyContent: 'center', minHeight: 44, paddingVertical: SPACE.s },
  source: { fontSize: TEXT_SIZE.tiny, textAlign: 'center' },
});
