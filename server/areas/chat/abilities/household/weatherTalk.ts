import type { WeatherReport } from '../../../../../src/domain/chat/chatMetadata';
import { wallText } from '../../../../core/wallClock';
import { madeUpWeather } from '../../../household/madeUpWeather';
import { HOUSEHOLD_TEXTS } from '../../answers/householdTexts';
import { say } from '../../answers/say';
import type { Answer, Said } from '../../assistantTypes';
import { WEATHER } from '../../understanding/householdWords';
import { asTitle } from '../../understanding/matterOf';
import { nameFor } from '../../understanding/meaningOf';
import { readTime } from '../../understanding/readTime';
import { asWritten } from '../../understanding/titleOf';
import { partsOfPhrase } from '../../understanding/withoutAccents';

/** The weather of the place that somebody names, that of before, or else of the city by which their time zone is called. */
export function weatherTalk(what: string, said: Said, last?: WeatherReport): Answer | null {
  // "And in Paris?" has no word for it only after another one's.
  if (!said.before[0]?.metadata.weather && !partsOfPhrase(WEATHER, what)) return null;
  const { language, now, zone } = said;
  const { madeUp: attribution, storm: stormWarning, wet, dry } = HOUSEHOLD_TEXTS[language];
  const time = readTime(what, language, now, zone);
  // As it is written on maps.
  const named = nameFor('weather.ask', what, language).replace(/(?<!\p{L}|['’])\p{L}/gu, asTitle);
  const city = zone.replace(/.*\//, '').replaceAll('_', ' ');
  const place = named ? asWritten(named, said) : (last?.location?.name ?? city);
  const focusDate = wallText(time?.at ?? now, zone).slice(0, 10);
  const report = madeUpWeather({ place, now, zone, focusDate, attribution, stormWarning });
  const day = report.daily.find(({ date }) => date === focusDate) ?? report.daily[0];
  const { low = 0, high = 0, precipitationChance = 0 } = day ?? {};
  return {
    text: say(precipitationChance > 40 ? wet : dry, { place, low, high }),
    metadata: { weather: [report] },
    tools: [{ name: 'getWeather', kind: 'read', ms: 500 }],
  };
}
