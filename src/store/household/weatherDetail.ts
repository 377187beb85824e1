import type { WeatherReport } from '@/domain/chat/chatMetadata';
import { userStore } from '@/store/userStore';

interface WeatherDetail {
  report: WeatherReport | null;
  setReport(report: WeatherReport): void;
}

/** The forecast that the weather screen shows: a card of the chat hands it over. */
export const useWeatherDetailStore = userStore<WeatherDetail>((set) => ({
  report: null,
  setReport: (report) => set({ report }),
}));
