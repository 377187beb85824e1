import type { ChatLanguage } from './languageOf';
import { plainWords } from './plainWords';
import { dailyTimesIn, GAP } from './readTime';
import { isReminder } from './taskCommands';
import { partsOfPhrase } from './withoutAccents';
import { LATIN, wordsFor } from './words';

/** Orders that the app's own screens suggest, in any of the languages: "Break this task down". */
const BREAK_DOWN = [
  '(?:break|split|cut|chop) (?:this|that|it|the)(?: task| one)? (?:(?:down|up|apart)(?: into (?:\\p{L}+ )?(?:steps|pieces|bits|parts))?|into (?:\\p{L}+ )?(?:steps|pieces|bits|parts))|break down (?:this|that|it|the)(?: task| one)?(?: into (?:\\p{L}+ )?(?:steps|pieces|parts))?',
  '(?:teile?|brich|spalte?) (?:mir )?(?:diese|die|das|es|sie)(?: aufgabe)? (?:auf|runter|herunter|in (?:\\p{L}+ )?(?:schritte|teile|häppchen)(?: auf)?)|zerlege? (?:mir )?(?:diese|die|das|es|sie)(?: aufgabe)?(?: in (?:\\p{L}+ )?(?:schritte|teile))?',
  '(?:découpe|décompose|divise)[rz]?(?:[- ](?:la|ça|(?:cette|la) tâche))(?:-moi)?(?: en (?:petites )?étapes)?',
  '(?:descompon(?:er)?|divid[ei]r?|desglosar?)(?:l[oa]| (?:esta|la|esto)(?: tarea)?)(?: en (?:\\p{L}+ )?pasos(?: \\p{L}+)?)?',
  "(?:scomponi|suddividi|dividi)(?:l[oa]| (?:questa|questo|l')(?: ?attività)?)(?: in (?:piccoli )?passi)?",
  '(?:phân tách|chia nhỏ|tách nhỏ)(?: (?:nhiệm vụ|việc))?(?: (?:này|đó))?(?: ra)?',
  '(?:この|その)?(?:タスク|これ|それ)を?(?:細かく|小さく|ステップに)?(?:分解|分け)(?:して|て)?(?:ください|ね)?',
  '(?:이|그) ?(?:할 ?일|거|걸)(?:을|를)? ?(?:잘게 ?|작게 ?)?(?:쪼개|나눠|나누어)(?: ?(?:줘|주세요|줄래))?',
  '(?:[帮幫]我)?(?:拆解|拆分|分解|拆)(?:一下)?(?:[这這那][个個]?|它|呢個)(?:任[务務])?|把(?:[这這][个個]?|它|呢個)(?:任[务務])?(?:拆解|拆分|拆)(?:一下|[开開])?',
].map((phrase) => new RegExp(`^(?:${phrase})$`, 'iu'));

/** "Break this task down", said of what was spoken of, and of nothing by its name. */
export const isToBreakDown = (text: string): boolean =>
  BREAK_DOWN.some((phrase) => partsOfPhrase(phrase, plainWords(text)));

const NEW_RITUAL =
  /(?<!\p{L})(?:new ritual|(?:make|create|add|start|set up)(?: me)? a(?:nother)? (?:\p{L}+ )?ritual|neues ritual|(?:erstelle?|mache?|lege?|starte?)(?: mir)? (?:noch )?ein ritual|nouveau rituel|(?:crée|ajoute|fais)[rz]?(?:-moi)? un (?:autre )?rituel|nuevo ritual|(?:crea|añade|haz)(?:me)? (?:un|otro) ritual|nuovo rituale|(?:crea|aggiungi|fai)(?:mi)? un (?:altro )?rituale|hẹn ước mới|(?:tạo|thêm) (?:một )?hẹn ước)(?!\p{L})|新しい約束を|새 ?약속을? ?만들|立一?[条條个個][^，,。]{0,4}[约約]定|新(?:建|增|的)?一?[条條个個]?[约約]定/iu;

/** What is to be said at its times, of a new ritual: what stands in quotation marks, or behind a colon. */
export function newRitualIn(text: string): string | null {
  const plain = text.replaceAll('’', "'");
  const found = NEW_RITUAL.exec(plain);
  if (!found) return null;
  const quoted = /["“„«「『]\s*(.+?)\s*["”“»」』]/u.exec(plain)?.[1];
  const after = plain.slice(found.index + found[0].length);
  return quoted ?? /[:：]\s*(.+)$/su.exec(after)?.[1] ?? after.replace(/^[\s,，、。.]+/, '');
}

/** The points of a day as the app calls them, with the words for each and when it mostly is, in minutes. */
const DAY_POINTS = [
  [
    'wake_up',
    7 * 60,
    /wake up|get up|(?:be|am|i'm|^\s*) ?up(?= at )|stehe?(?= .*auf)|aufstehen|aufwachen|wache?(?= .*auf)|lève|réveill|levanto|despierto|alzo|sveglio|dậy|起き|起床|일어나|기상|起身/u,
  ],
  [
    'breakfast',
    8 * 60,
    /breakfast|frühstück|petit[- ]déj|desayun|colazione|(?:ăn|bữa) sáng|朝(?:ご飯|ごはん|食)|아침(?:밥|을|은|식사| 먹)|早[餐饭飯]/u,
  ],
  [
    'lunch',
    12 * 60 + 30,
    /lunch|mittag|(?<!petit[- ])déjeun|almuerz|almorzar|pranz|(?:ăn|bữa) trưa|昼(?:ご飯|ごはん|食)|ランチ|점심|午[餐饭飯]|食晏/u,
  ],
  [
    'dinner',
    19 * 60,
    /dinner|supper|abendess|zu abend|abendbrot|dîn|cen[ao](?!\p{L})|(?:ăn|bữa) tối|夕(?:飯|食|ご飯)|晩(?:ご飯|ごはん)|저녁|晚[餐饭飯]/u,
  ],
  [
    'sleep',
    23 * 60,
    /sleep|(?:to|in) bed|^\s*bed(?!\p{L})|bedtime|schlaf|ins bett|couche|dors|dormir|au lit|acuesto|duermo|a letto|dormo|ngủ|寝|就寝|자(?:요|고|$|러)|잠|취침|睡|瞓/u,
  ],
] as const;

/** To eat, whichever meal it is: that tells its hour. */
const EATING = /(?<!\p{L})(?:eat|esse|mange|como|mangio|ăn)(?!\p{L})|食べ|ご飯|먹|밥|吃|食飯/u;
const MEALS = DAY_POINTS.slice(1, 4);

interface DayPoint {
  name: (typeof DAY_POINTS)[number][0];
  /** In minutes. */
  at: number;
}

const PARTS =
  /[,;，、。\n]|\.(?!\d)|(?<!\p{L})(?:and|then|und|dann|et|puis|y|luego|e|poi|và|rồi)(?!\p{L})|(?<=[가-힣](?:고|며|서))\s/iu;

/**
 * When somebody wakes up, eats and sleeps, as they tell it of each day; null where they say more than that, or tell neither
 * when they get up nor when they go to bed: "lunch at 12 and dinner at 8" may be for today.
 */
export function dayPointsIn(text: string, language: ChatLanguage): DayPoint[] | null {
  if (text.length > 200 || isReminder(text) || NOT_EACH_DAY.test(text)) return null;
  const points: DayPoint[] = [];
  let isMeal = false;
  for (const part of plainWords(text).toLowerCase().split(PARTS)) {
    if (!/[\p{L}\p{N}]/u.test(part)) continue;
    const point = DAY_POINTS.find(([, , said]) => said.test(part));
    // "Noon" is in the words for lunch, too.
    const { hours, weekdays, isOpen, rest } = dailyTimesIn(part.replace(point?.[2] ?? EATING, ' '), language);
    const words = rest.replaceAll(GAP, ' ').match(/[\p{L}\p{N}]+/gu) ?? [];
    // "(I eat at 12 and) 18:30"
    isMeal = !point && (EATING.test(part) || (isMeal && !words.length));
    if (!hours.length || weekdays.length || isOpen || words.length > 5 || (!point && !isMeal)) return null;
    for (const { minutes } of hours) {
      const nearest = (point ? [point] : MEALS)
        .flatMap(([name, usual]) => minutes.map((at) => ({ name, at: at % 1440, off: apart(at, usual) })))
        .sort((one, other) => one.off - other.off)[0];
      if (nearest) points.push({ name: nearest.name, at: nearest.at });
    }
  }
  const names = new Set(points.map(({ name }) => name));
  const isWholeDay = names.size > 1 && (names.has('wake_up') || names.has('sleep'));
  return isWholeDay && names.size === points.length ? points : null;
}

/** What is asked, or done with others, or was so in one night: "dinner with Tom at 7", "put the kids to bed at 8", "went to bed at 1". */
const NOT_EACH_DAY = new RegExp(
  `[?？]|(?<!\\p{L})(?:went|woke|slept|was|got up|ging|war|aufgewacht|aufgestanden|geschlafen|couchée?|levée?|réveillée?|acosté|levanté|dormí|despert[éó]|andat[oa]|svegliat[oa]|alzat[oa]|dormito)(?!\\p{L})|hôm qua|đêm qua|寝た|起きた|寝ました|起きました|잤|일어났|睡了|起了|起床了|(?<!\\p{L})(?:put|${wordsFor('kin', LATIN)}|${wordsFor('withSomebody', LATIN)})(?!\\p{L})`,
  'iu',
);

/** Midnight is an hour after eleven. */
function apart(one: number, other: number): number {
  const off = Math.abs(one - other) % 1440;
  return Math.min(off, 1440 - off);
}
