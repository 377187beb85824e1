import type { WeatherReport } from '../../../../../src/domain/chat/chatMetadata';
import { toWall } from '../../../../core/wallClock';
import { madeUpWeather } from '../../../household/madeUpWeather';
import { HOUSEHOLD_TEXTS } from '../../answers/householdTexts';
import { say } from '../../answers/say';
import type { Answer, Said } from '../../assistantTypes';
import { placeIn } from '../../understanding/placeIn';
import { asWritten } from '../../understanding/titleOf';

const cityOf = (zone: string) => (zone.split('/').at(-1) ?? zone).replaceAll('_', ' ');

/** The weather of the place that somebody names, or else of the city by which their time zone is called. */
export function weatherTalk(what: string, said: Said, last?: WeatherReport): Answer {
  const { language, now, zone } = said;
  const texts = HOUSEHOLD_TEXTS[language];
  const { place, at } = placeIn(what, language, now, zone);
  const report = madeUpWeather({
    place: place ? asWritten(place, said) : (last?.location?.name ?? cityOf(zone)),
    now,
    zone,
    focusDate: at === null ? undefined : new Date(toWall(at, zone)).toISOString().slice(0, 10),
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
