import type { WeatherReport } from '../../../../../src/domain/chat/chatMetadata';
import { toWall } from '../../../../core/wallClock';
import { madeUpWeather } from '../../../household/madeUpWeather';
import { HOUSEHOLD_TEXTS } from '../../answers/householdTexts';
import { say } from '../../answers/say';
import type { Answer, Said } from '../../assistantTypes';
import { nameFor } from '../../understanding/meaningOf';
import { readTime } from '../../understanding/readTime';
import { asWritten } from '../../understanding/titleOf';

/** The weather of the place that somebody names, that of before, or else of the city by which their time zone is called. */
export function weatherTalk(what: string, said: Said, last?: WeatherReport): Answer {
  const { language, now, zone } = said;
  const texts = HOUSEHOLD_TEXTS[language];
  const time = readTime(what, language, now, zone);
  // As it is written on maps.
  const place = nameFor('weather.ask', what, language).replace(/(?<!\p{L}|['’])\p{Ll}/gu, (letter) =>
    letter.toUpperCase(),
  );
  const city = (zone.split('/').at(-1) ?? zone).replaceAll('_', ' ');
  const report = madeUpWeather({
    place: place ? asWritten(place, said) : (last?.location?.name ?? city),
    now,
    zone,
    focusDate: time ? new Date(toWall(time.at, zone)).toISOString().slice(0, 10) : undefined,
    attribution: texts.madeUp,
    stormWarning: texts.storm,
  });
  const day = report.daily.find(({ date }) => date === report.focusDate) ?? report.daily[0];
  const { low = 0, high = 0, precipitationChance = 0 } = day ?? {};
  const name = report.location?.name ?? '';
  return {
    text: say(precipitationChance > 40 ? texts.wet : texts.dry, { place: name, low, high }),
    metadata: { weather: [report] },
    tools: [{ name: 'getWeather', kind: 'read', ms: 500 }],
  };
}
