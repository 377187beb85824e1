/*
 * Draws the hourly forecast as a strip of narrow columns that scrolls sideways. The labels are
 * worked out beforehand for the entire report and then matched to the hours by index, and the same
 * entry tells whether a divider goes before the column.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { SideScroller } from '@/components/ui/list/SideScroller';
import { TEXT_SIZE, useInk, useThemeContext } from '@/components/ui/theme';
import type { WeatherReport } from '@/domain/chat/chatMetadata';
import { conditionIcon, formatTemp, hourLabels, isNightHour, rainText } from '@/domain/household/weather';
import { RAIN } from './rainColor';

/** The next hours side by side, with a line where another day begins. */
export function HourlyWeather({ report }: { report: WeatherReport }) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  // Entries must come in the order of report.hourly, one for each hour, because only the index
  // ties them together.
  const labels = hourLabels(report, t, locale);
  return (
    <SideScroller>
      {report.hourly?.map(({ time, condition, temperature, precipitationChance }, place) => {
        const { name, color } = conditionIcon(condition, isNightHour(time));
        // The empty object covers an index without an entry: that hour is drawn with neither label
        // nor divider instead of failing.
        const { beginsDay, label } = labels[place] ?? {};
        // An empty rain text is replaced by a blank, which keeps the height of its line in hours
        // that have none.
        return (
          <View key={time} style={styles.hour}>
            {beginsDay ? <View style={[styles.divider, { backgroundColor: colors.divider }]} /> : null}
            <View style={styles.column}>
              <Text numberOfLines={1} style={[styles.label, { color: colors.textSecondary }]}>
                {label}
              </Text>
              <Glyph family="rounded" name={name} size={22} color={color} />
              <Text style={[styles.temperature, { color: colors.text }]}>{formatTemp(temperature)}</Text>
              <Text style={[styles.rain, { color: ink(RAIN) }]}>{rainText(precipitationChance) || ' '}</Text>
            </View>
          </View>
        );
      })}
    </SideScroller>
  );
}

/**
 * Columns are 54 wide whatever they hold, so the hours stay evenly spaced. A new day adds a
 * hairline with 4 on either side.
 */
const styles = StyleSheet.create({
  hour: { flexDirection: 'row' },
  divider: { width: StyleSheet.hairlineWidth, marginHorizontal: 4, marginVertical: 6 },
  column: { width: 54, alignItems: 'center', gap: 6, paddingVertical: 4 },
  label: { fontSize: TEXT_SIZE.tiny },
  temperature: { fontSize: TEXT_SIZE.body, fontWeight: '500' },
  rain: { fontSize: 11, fontWeight: '500' },
});
