import { toWall } from '../../../core/wallClock';
import { hearHouseholdCommand } from './householdCommands';
import type { ChatLanguage } from './languageOf';
import { readTime } from './readTime';
import { wishesOf } from './wishesOf';

const DAY_MS = 86_400_000;

/** A sign that no keyboard has says how many days a thing is good: the rest reads as if nobody had spoken of it. */
const TODAY_SIGN = 0xe400;
const MOST_DAYS = 3650;
/** What was good until yesterday is told of, too. */
const LEAST_DAYS = -1000;
const SIGN = /\s*([\ue000-\uf8ff])\s*/u;

/** Puts the sign in place of what somebody says about the last day of what they have bought: "milk, good until Friday". */
export function signGoodUntil(text: string, language: ChatLanguage, now: number, zone: string): string {
  const today = Math.floor(toWall(now, zone) / DAY_MS);
  const sign = (isMeant: (said: string) => boolean) =>
    (PHRASES[language] ?? CHINESE).reduce(
      (words, phrase) =>
        words.replace(phrase, (said: string, ...more) => {
          const when: string = more.at(-1).when;
          const time = isMeant(said) ? readTime(when, language, now, zone) : null;
          const days = time && !time.rest ? Math.floor(toWall(time.at, zone) / DAY_MS) - today : Number.NaN;
          return days >= LEAST_DAYS && days <= MOST_DAYS ? String.fromCharCode(TODAY_SIGN + days) : said;
        }),
      text,
    );
  const signed = sign(() => true);
  if (signed === text) return text;
  const joined = signed.replace(TO_PLACE, '$1 ');
  const isFood = wishesOf(joined, language).some(
    (wish) => hearHouseholdCommand(wish.text, language)?.command === 'put',
  );
  if (isFood) return joined;
  // "Buy milk that lasts until Friday" is no errand for Friday. `unsigned` knows of one such thing.
  const toBuy = TO_BUY.test(text) ? sign((said) => THAT.test(said)) : text;
  return toBuy.split(SIGN).length > 3 ? text : toBuy;
}

const THAT = /^[\s,]*(?:that|which|die|der|das|qui|que|che)\s/i;
const TO_BUY =
  /(?<!\p{L})(?:buy|get|pick up|kaufen?|besorgen?|acheter|comprar|comprare|mua)(?!\p{L})|買|买|사(?:기|야|러|라고)/iu;

/** Says again what the sign stands for, in the words in which it was written. */
export function unsigned(words: string, written: string, language: ChatLanguage): string {
  const said = (PHRASES[language] ?? CHINESE).flatMap((phrase) => written.match(phrase) ?? []);
  return words.replace(SIGN, () => said.find((one) => THAT.test(one)) ?? '');
}

/** Takes the sign out of the words for a thing. */
export function goodUntilIn(words: string): { days: number | null; rest: string } {
  const sign = SIGN.exec(words)?.[1];
  return sign
    ? { days: sign.charCodeAt(0) - TODAY_SIGN, rest: words.replace(SIGN, ' ').trim() }
    : { days: null, rest: words };
}

/** "Milk, good until Friday, to my fridge" */
const TO_PLACE = /([\ue000-\uf8ff])\s*[,，、]\s*(?=(?:to|into?|in|ins|zum|au|à|dans|al?|en|nel\S*|vào)\s)/giu;

/** A day said after a word for it, up to what comes next in the sentence. */
const latin = (before: string) =>
  new RegExp(
    String.raw`\s*[,.;(]?\s*(?<!\p{L})(?:${before})\s+(?<when>[^,;]{2,30}?)\)?(?=\s*[,;.!]|\s*$|\s+(?:and|to|into|in|und|et|au|dans|y|al?|en|e|nel|nella|và|vào)\s+\D)`,
    'giu',
  );

const JAPANESE_DAY =
  '(?<when>昨日|今日|明日|明後日|(?:今週の?|来週の?)?[月火水木金土日]曜日?|(?:\\d{1,2}月)?\\d{1,2}日)';
const CHINESE_DAY =
  '(?<when>昨天|今天|明天|大?[后後]天|(?:下|这|這|本)?(?:个|個)?(?:周|週|星期|礼拜|禮拜)[一二三四五六日天末]|(?:\\d{1,2}月)?\\d{1,2}[日号號])';
const KOREAN_DAY =
  '(?<when>어제|오늘|내일|모레|(?:이번 ?주 |다음 ?주 )?[월화수목금토일]요일|(?:\\d{1,2}월 ?)?\\d{1,2}일)';

const CHINESE = [
  new RegExp(`${CHINESE_DAY}(?:就|会|會|才)?(?:到期|过期|過期)的?`, 'gu'),
  new RegExp(
    `\\s*[，,、。]?\\s*(?:保[质質]期|有效期|[赏賞]味期限?|期限)(?:限)?(?:到|至|是|为|為)*\\s*${CHINESE_DAY}(?:为止|為止)?的?`,
    'gu',
  ),
];

const PHRASES: Partial<Record<ChatLanguage, RegExp[]>> = {
  en: [
    latin(
      "(?:(?:and|that|which|it|they|it['’]s|they['’]re|is|are|will|be)\\s+)*(?:(?:(?:good|fresh|keeps?|lasts?|fine)\\s+)?(?:until|till?)|(?:best|use|good)[ -](?:before|by)|expir(?:es?|ing)(?: on)?|go(?:es|ing)? (?:off|bad)(?: on)?)",
    ),
  ],
  de: [
    latin(
      '(?:(?:und|die|der|das|sie|er|es|ist|sind|noch)\\s+)*(?:(?:haltbar|gut|frisch)\\s+bis(?: zum)?|(?:mhd|mindesthaltbarkeitsdatum|ablaufdatum)(?: ist)?(?: der)?)',
    ),
    /\s*,?\s*(?:und )?(?:die|der|das)\s+(?<when>[^,;]{2,30}?)\s+(?:abläuft|ablaufen|schlecht wird|schlecht werden)/giu,
    /\s*[,.;]?\s*(?:(?:und|die|der|das|sie|er|es)\s+)*(?:läuft|laufen)\s+(?<when>[^,;]{2,30}?)\s+ab(?!\p{L})/giu,
  ],
  fr: [
    latin(
      "(?:(?:et|qui|il|elle|ils|elles|est|sont|se)\\s+)*(?:(?:bon(?:ne)?s?|frais|valables?)\\s+jusqu['’](?:au|à)|(?:expire|périme)(?:nt)?(?: le)?|à consommer avant(?: le)?)",
    ),
  ],
  es: [
    latin(
      '(?:(?:y|que|es|está|son|están)\\s+)*(?:(?:buen[oa]s?|fresc[oa]s?)\\s+hasta(?: el)?|(?:caduca|vence)n?(?: el)?|consumir antes del?)',
    ),
  ],
  it: [
    latin(
      '(?:(?:e|che|è|sono)\\s+)*(?:(?:buon[oaie]|fresc\\p{L}+)\\s+fino a(?:l|lla)?|scad(?:e|ono|enza)(?: il)?|da consumare entro(?: il)?)',
    ),
  ],
  vi: [latin('(?:(?:và|còn)\\s+)*(?:hết hạn|hạn(?: sử dụng| dùng)?|dùng được)(?: vào| đến| tới| là)?')],
  ja: [
    new RegExp(`\\s*[、。,]?\\s*(?:賞味|消費)?期限[がはも]?${JAPANESE_DAY}(?:まで)?(?:です|だよ?)?の?`, 'gu'),
    new RegExp(`${JAPANESE_DAY}(?:まで|が?期限)の`, 'gu'),
  ],
  ko: [
    new RegExp(
      `\\s*[,.]?\\s*(?:유통|소비)기한[이은도]?\\s*${KOREAN_DAY}(?:까지)?(?:인|이야|이에요|예요)?`,
      'gu',
    ),
    new RegExp(`${KOREAN_DAY}까지(?:인)?(?=\\s)`, 'gu'),
  ],
};
