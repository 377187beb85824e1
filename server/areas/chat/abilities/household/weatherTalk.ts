import { wallText } from '../../../../core/wallClock';
import { madeUpWeather } from '../../../household/madeUpWeather';
import { HOUSEHOLD_TEXTS } from '../../answers/householdTexts';
import { say } from '../../answers/say';
import type { Answer, Said, ToolUse } from '../../assistantTypes';

import { isLikely, isPossible, isSure } from '../../understanding/likely';
import { asTitle } from '../../understanding/matterOf';
import { namesFor } from '../../understanding/meaningOf';
import { namesArea, OF_WEATHER } from '../../understanding/namesArea';
import { readTime } from '../../understanding/readTime';
import { asWritten } from '../../understanding/titleOf';
import { AND_TOWN, TOWN, TOWN_WEATHER, TOWNS } from '../../understanding/townWords';
import { asWord, wordsFor } from '../../understanding/words';

/** The weather of the place that somebody names, that of before, or else of the city by which their time zone is called. */
export function weatherTalk(said: Said, asked = said.text): Answer | null {
  const { text, language, now, zone } = said;
  // "And in Paris?" is about it only after another place's.
  const town = TOWN_WEATHER.test(asked) && TOWN.exec(asked)?.[0];
  // "Do I get a letter?" may sound like it, but has nothing of weather in it, nor a place.
  const isOfWeather =
    (isLikely(asked, language, /^weather/) && namesArea('weather.ask', asked, language)) ||
    (isPossible(asked, language, /^weather/) && (OF_WEATHER.test(asked) || TOWN.test(asked)));
  if (!town && !said.before[0]?.metadata.weather && !isOfWeather) return null;
  const { madeUp: attribution, storm: stormWarning, wet, dry, here, unmeasured } = HOUSEHOLD_TEXTS[language];
  // "The rain cover" is no place, and 「雪積もってる」 neither.
  const learnt = namesFor('weather.ask', text, language).find(
    (name) => language === 'vi' || PLACE.test(`${text.slice(0, text.indexOf(name))}\n${name}`),
  );
  const time = readTime(text, language, now, zone);
  // As it is written on maps.
  const called = town || (learnt ?? (TOWN.exec(text) ?? AWAY.exec(time?.rest ?? text))?.[0]);
  const named = /\p{Lu}/u.test(called ?? '') ? called : called?.replace(/(?<!\p{L}|['’])\p{L}/gu, asTitle);
  // "UTC" is no city.
  const [, city = here] = /^(?!Etc).*\/(.+)/.exec(zone) ?? [];
  const place = named ? asWritten(named, said) : (placeBefore(said) ?? city.replaceAll('_', ' '));
  const focusDate = wallText(time?.at ?? now, zone).slice(0, 10);
  const report = madeUpWeather({ place, towns: TOWNS, now, zone, focusDate, attribution, stormWarning });
  const day = report.daily.find(({ date }) => date === focusDate);
  if (!day) return { text: HOUSEHOLD_TEXTS[language].tooFar };
  const told = say(Number(day.precipitationChance) > 40 ? wet : dry, { place, low: day.low, high: day.high });
  const tools: ToolUse[] = [{ name: 'getWeather', kind: 'read', ms: 500 }];
  const lines = [UNMEASURED.test(asked) ? unmeasured : [], told, `(${attribution})`].flat();
  return { text: lines.join('\n\n'), metadata: { weather: [report] }, tools };
}

/** Whose weather was told last, if only another day or town is named now: "and tomorrow?" */
export function placeBefore({ text, language, now, zone, before }: Said): string | undefined {
  // "What's on Thursday?"
  const time = !isSure(text, language, /^task\.ask/) && readTime(text, language, now, zone);
  const isAgain = AND_TOWN.test(time ? time.rest : text) || (time && AND_THEN.test(time.rest));
  return isAgain ? before[0]?.metadata.weather?.[0]?.location?.name : undefined;
}

/** Nobody here knows of these. */
const UNMEASURED = asWord('unmeasured');

/** What stands beside a day that is asked about after another day's weather: "and on Saturday?" */
const AND_THEN = new RegExp(`^(?:${wordsFor('thenThatDay')}|[\\s,、，?¿？!.。])*$`, 'iu');

/** What stands before a place whose weather is asked for, or how it is written; the name follows on a line of its own. */
const PLACE = new RegExp(
  `(?:^|\\s)(?:${wordsFor('beforePlace')}) *\\n|^\\n|\\n(?:\\p{Lu}\\p{L}|(?!上[学學班])[\\p{Script=Han}\\p{Script=Katakana}ー]{2,6}$|[가-힣]{1,6}$)`,
  'u',
);

/** A place by its capital behind such a word; times are no longer there. */
const AWAY = new RegExp(
  [
    `(?<=(?<!\\p{L})(?:${wordsFor('away')}) )(?!Hause|Feierabend|Arbeit|Garten|Urlaub)\\p{Lu}[\\p{L}'’-]+(?: (?:(?:de|di|del|am|sur) )?\\p{Lu}[\\p{L}'’-]+)*`,
    '^(?!外面|[现現]在|晚上|早上|家[里裡])\\p{Script=Han}{2,4}?(?=[会會](?:不[会會])?下[雨雪]|[会會]?不[会會]?[冷热熱]|的?[风風]大|(?:大概)?(?:多少|[几幾])度)',
    '\\p{Script=Han}{2,5}(?=の?(?:あたり|辺り?|ほう|方面)|[にへ]?行[くっき])',
    '(?<=[去到])(?!外面|[公学學]|上[学學班]|[买買])\\p{Script=Han}{2,3}(?=[玩滑爬]|[，,。 ])',
  ].join('|'),
  'u',
);
