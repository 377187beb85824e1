/*
 * Puts the full forecast on one scrolling page, taken from the report in the weather detail store.
 * Nothing is loaded here and no route parameter is read, so the report has to be in the store for
 * anything to show. The head and the hours get the whole report, the other parts just their piece
 * of it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenScroll } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useWeatherDetailStore } from '@/store/household/weatherDetail';
import { DailyWeather } from './DailyWeather';
import { HourlyWeather } from './HourlyWeather';
import { WeatherAttribution, WeatherWarning } from './WeatherLinks';
import { WeatherNow } from './WeatherNow';

/** The forecast that a card of the chat stands for, in full. */
export function WeatherScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const report = useWeatherDetailStore((state) => state.report);
  // Without a report the page stays empty but keeps the theme's background.
  if (!report) return <View style={[styles.page, { backgroundColor: colors.background }]} />;
  // Hours and warnings are optional in a report. The defaults let both be treated as lists: no
  // warnings draw nothing, and no hours leave out the whole panel, title included.
  const { hourly = [], alerts = [] } = report;
  // Shared by the hourly and the daily panel, so that the two look alike in either theme.
  const panel = [styles.panel, { backgroundColor: colors.card.background }];
  const title = [styles.title, { color: colors.textSecondary }];
  return (
    <ScreenScroll contentContainerStyle={styles.content}>
      <WeatherNow report={report} />
      {alerts.map((alert, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a warning has no name, and the report never changes
        <WeatherWarning key={place} {...alert} />
      ))}
      {hourly.length > 0 ? (
        <View style={panel}>
          <Text role="heading" style={title}>
            {t('chat.weather.hourly')}
          </Text>
          <HourlyWeather report={report} />
        </View>
      ) : null}
      <View style={panel}>
        <Text role="heading" style={title}>
          {t('chat.weather.daily')}
        </Text>
        <DailyWeather days={report.daily} />
      </View>
      <WeatherAttribution {...report.attribution} />
    </ScreenScroll>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 14, paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s },
  panel: { gap: SPACE.s, paddingVertical: SPACE.m, paddingHorizontal: 14, borderRadius: 14 },
  title: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
});
