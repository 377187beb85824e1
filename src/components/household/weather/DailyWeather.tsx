/*
 * Lays out one row for each forecast day, with label, condition icon, chance of rain, low and
 * high. Texts and icons come from the weather helpers of the domain; this code adds the
 * arrangement and the theme's colours.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useInk, useThemeContext } from '@/components/ui/theme';
import type { WeatherReport } from '@/domain/chat/chatMetadata';
import { conditionIcon, dayLabel, formatTemp, rainText } from '@/domain/household/weather';
import { RAIN } from './rainColor';

/** The next days below each other. */
export function DailyWeather({ days }: { days: WeatherReport['daily'] }) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  return (
    <View>
      {days.map(({ date, condition, low, high, precipitationChance }, place) => {
        // No night flag is passed, unlike for the hours, since a row stands for a whole day.
        const { name, color } = conditionIcon(condition);
        // The date is the key, so a report must not hold the same day twice. The index helps to
        // choose the label and puts a rule above every row but the first: three days get two
        // rules.
        return (
          <View key={date} style={[styles.day, place > 0 && [styles.ruled, { borderColor: colors.divider }]]}>
            <Text style={[styles.label, { color: colors.text }]}>{dayLabel(place, date, t, locale)}</Text>
            <Glyph family="rounded" name={name} size={22} color={color} />
            <Text style={[styles.rain, { color: ink(RAIN) }]}>{rainText(precipitationChance)}</Text>
            <Text style={[styles.temperatures, { color: colors.text }]}>
              <Text style={{ color: colors.textSecondary }}>{formatTemp(low)}</Text>
              {`  ${formatTemp(high)}`}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * rain takes all the free width, which pushes the temperatures to the right edge even when its
 * text is empty.
 */
const styles = StyleSheet.create({
  day: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingVertical: 10 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  // Room for "Tomorrow" in every language.
  label: { minWidth: 76, fontSize: TEXT_SIZE.body },
  rain: { flex: 1, fontSize: TEXT_SIZE.tiny, fontWeight: '500' },
  temperatures: { fontSize: TEXT_SIZE.body, fontWeight: '500', fontVariant: ['tabular-nums'] },
});
