/*
 * Heads the forecast with the place, a large icon and temperature, and a line of details. Current
 * readings are preferred, and the first day of the daily forecast fills in for a missing condition
 * or temperature.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { WeatherReport } from '@/domain/chat/chatMetadata';
import { conditionIcon, formatTemp, isNightHour } from '@/domain/household/weather';

/** What it is like there at the moment, or else what the day will be. */
export function WeatherNow({ report: { location, current, daily } }: { report: WeatherReport }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // With an empty daily list this is undefined, which is why it is read with care below.
  const [today] = daily;
  // The fallback is made value by value: a current reading without a condition borrows today's
  // icon but keeps its own temperature.
  const { name, color } = conditionIcon(current?.condition ?? today?.condition, isNightHour(current?.asOf));
  // The type is checked rather than the truth of the value, since a felt temperature of 0 is a
  // real reading and would otherwise be dropped. Missing parts turn into false or undefined and
  // are filtered out before joining, so a single part has no dot beside it.
  const about = [
    typeof current?.feelsLike === 'number' &&
      t('chat.weather.feels_like', { value: formatTemp(current.feelsLike) }),
    today && `${formatTemp(today.low)} ~ ${formatTemp(today.high)}`,
  ];
  return (
    <View style={styles.now}>
      {location?.name ? (
        <Text role="heading" style={[styles.place, { color: colors.text }]}>
          {location.name}
        </Text>
      ) : null}
      <View style={styles.row}>
        <Glyph family="rounded" name={name} size={52} color={color} />
        <Text style={[styles.temperature, { color: colors.text }]}>
          {formatTemp(current?.temperature ?? today?.high)}
        </Text>
      </View>
      <Text style={[styles.about, { color: colors.textSecondary }]}>{about.filter(Boolean).join(' · ')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  now: { alignItems: 'center', gap: SPACE.xs, paddingVertical: SPACE.m },
  place: { fontSize: TEXT_SIZE.large, fontWeight: '600', textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  temperature: { fontSize: 56, fontWeight: '300' },
  about: { fontSize: TEXT_SIZE.body, textAlign: 'center' },
});
