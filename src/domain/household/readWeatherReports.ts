import type { WeatherReport } from '@/domain/chat/chatMetadata';

/** The forecasts that have a day to show, out of whatever a message carries. */
export function readWeatherReports(weather: unknown): WeatherReport[] {
  if (!Array.isArray(weather)) return [];
  return weather.filter((report) => Array.isArray(report?.daily) && report.daily.length > 0);
}
