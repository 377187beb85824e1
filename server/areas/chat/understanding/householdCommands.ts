import { groceryIn } from './groceryWords';
import type { ChatLanguage } from './languageOf';
import { plainWords } from './plainWords';
import { hasException, isAsked } from './reserves';
import { hearTaskCommand, languagesOf } from './taskCommands';
import { topicOf } from './topicOf';
import { partsOfPhrase } from './withoutAccents';

export interface HouseholdCommand {
  command: 'weather' | 'fridge' | 'expiring' | 'cabinet' | 'put' | 'eat' | 'empty';
  /** The words for the things. */
  what: string;
  /** Where they are put, if somebody says so. */
  place?: string;
  language: ChatLanguage;
}

/** What people say of their food, their supplies and the weather. */
export function hearHouseholdCommand(text: string, own: ChatLanguage): HouseholdCommand | null {
  // How long a thing is good may be said last.
  const [, plain = '', goodUntil = ''] = /^(.*?)\s*([\ue000-\uf8ff])?$/su.exec(plainWords(text)) ?? [];
  for (const language of languagesOf(plain, own)) {
    for (const [command, phrase] of PHRASES[language]) {
      const heard = partsOfPhrase(phrase, plain);
      if (!heard) continue;
      const { what = '', place } = heard;
      // "I bought" may be followed by anything.
      if (command === 'put' && !place && !groceryIn(what)) continue;
      const things = command === 'put' ? what.replace(SHOP, '') : what;
      return { command, what: things.trim() + goodUntil, place, language };
    }
  }
  // "This weather is lovely" is no question.
  const isAsked = /[?？]/.test(text) || ASKING.test(plain) || plain.split(' ').length <= 3;
  const isWeather =
    isAsked && !TOLD.test(plain) && topicOf(plain) === 'weather' && !hearTaskCommand(text, own);
  return isWeather ? { command: 'weather', what: plain, language: own } : null;
}

/** 「スーパーで卵を買った」: where it was bought. */
const SHOP = /^[^\s、,と]{1,8}で(?=\S)|^\S+에서\s+/u;

/** Who tells of the weather doesn't ask for it. */
const TOLD = /だった|でした|なあ?$|[这這]破/;

const ASKING =
  /^(?:what|how|will|is|tell|show|check|wie|was|wird|regnet|sag|zeig|quel|comment|dis|il va|qué|cómo|va a|dime|che|com'è|dimmi|thời tiết|trời|có)(?!\p{L})|教え|怎么样|怎麼樣|如何|알려|어때/iu;

/** "Keine Butter gekauft", "all the eggs but two", "did we eat the eggs?": what came or went isn't what is named. */
export const isDenied = (text: string, what: string): boolean =>
  DENIED.test(what) || hasException(what) || isAsked(text);

const DENIED =
  /^(?:no|none|not|kein\p{L}*|nicht|pas|aucune?|ningun\p{L}*|nada|nessun\p{L}*|niente|không)(?!\p{L})|(?<!\p{L})(?:not|nicht)$|(?:^|\s)(?:안|못)$/iu;

export const isFridge = (place: string): boolean => FRIDGE.test(place);

const FRIDGE =
  /fridge|refrigerator|freezer|kühlschrank|gefrier|frigo|réfrig|congél|nevera|congelador|refrigerador|tủ lạnh|tủ đông|冷蔵庫|冷凍庫|냉장고|냉동|冰箱|雪櫃|冰櫃|冰柜/i;

type Phrase = [command: Exclude<HouseholdCommand['command'], 'weather'>, phrase: RegExp];

const ICEBOX = '冰箱|雪櫃|冰櫃|冰柜';
const CUPBOARD = '橱柜|櫥櫃|柜子|櫃子|储物柜|儲物櫃';
const CHINESE: Phrase[] = [
  ['expiring', /^(?:冰箱[里裡]?)?(?:有)?(?:什么|什麼|哪些|啥)(?:东西|東西|食物)?.*(?:过期|過期|到期).*$/],
  [
    'fridge',
    new RegExp(
      `^(?:看看|看一下|查看|显示|顯示|打开|打開)?(?:我的?)?(?:${ICEBOX})(?:[里裡裏](?:面)?)?(?:还|還)?(?:有|剩)?(?:些)?(?:什么|什麼|啥|哪些|乜)?(?:东西|東西|食物|嘢)?$`,
    ),
  ],
  [
    'cabinet',
    new RegExp(
      `^(?:看看|看一下|查看|显示|顯示|打开|打開)?(?:我的?)?(?:${CUPBOARD})(?:[里裡裏](?:面)?)?(?:还|還)?(?:有|剩)?(?:些)?(?:什么|什麼|啥|哪些)?(?:东西|東西)?$`,
    ),
  ],
  [
    'put',
    new RegExp(
      `^(?:把)?(?<what>.+?)(?:放进|放進|放到|放入|加到|加进|加進|存进|存進)(?:我的?)?(?<place>${ICEBOX}|${CUPBOARD})(?:[里裡裏])?了?$`,
    ),
  ],
  [
    'put',
    new RegExp(
      `^(?:往|在|给|給)?(?:我的?)?(?<place>${ICEBOX}|${CUPBOARD})(?:[里裡裏])?(?:放|加|添加|新增)(?:了|入)?(?<what>.+)$`,
    ),
  ],
  ['put', /^(?:我们|我們|我)?(?:刚刚|剛剛|刚|剛|今天)?[买買](?:了|好了)(?<what>.+)$/],
  ['eat', /^(?:我们|我們|我)?(?:刚刚|剛剛|刚|剛|今天)?(?:把)?(?<what>.+?)[吃喝](?:完|掉|光)?了$/],
  ['eat', /^(?:我们|我們|我)?(?:刚刚|剛剛|刚|剛|今天)?[吃喝](?:完|掉|光)?了(?!多少|几|幾)(?<what>.+)$/],
  ['empty', /^(?<what>.+?)(?:都)?(?:用完|用光|没有|沒有|没|沒|空)了$/],
];

const PHRASES: Record<ChatLanguage, Phrase[]> = {
  en: [
    [
      'expiring',
      /^what(?:'s| is| food)?(?: in (?:my|the) fridge)?(?: is)?(?: about to expire| expiring| expires| going off| going bad)\b.*$/,
    ],
    ['fridge', /^(?:what|show|list|see|check|look)\b.*\b(?:fridge|refrigerator|freezer)$/],
    ['cabinet', /^(?:what|show|list|see|check|look)\b.*\b(?:cabinet|cupboard|household supplies)$/],
    [
      'put',
      /^(?:add|put|place|store)\s+(?<what>.+?)\s+(?:to|in|into|inside) (?:my |the |our )?(?<place>fridge|freezer|refrigerator|cabinet|cupboard)$/,
    ],
    ['put', /^(?:i|we)(?:'ve| have)?(?: just)? (?:bought|got|picked up)\s+(?<what>.+)$/],
    ['eat', /^(?:i|we)(?:'ve| have)?(?: just| all)? (?:ate|eaten|drank|drunk)(?: up| all)?\s+(?<what>.+)$/],
    ['empty', /^(?:the |my |our )?(?<what>.+?)\s+(?:is|are) (?:all |now )?(?:empty|gone|used up)$/],
    [
      'empty',
      /^(?:i|we)(?:'ve| have|'re|'m| are| am)?(?: just)? (?:out of|used up|run out of|ran out of)\s+(?<what>.+)$/,
    ],
  ],
  de: [
    [
      'expiring',
      /^was (?:läuft|geht|wird)(?: im kühlschrank)?(?: bald| demnächst| als nächstes)? (?:ab|schlecht)$/,
    ],
    ['fridge', /^(?:was|zeig|zeige|welche|schau)\b.*(?:kühlschrank|gefrierfach)(?: ist| habe?)?$/],
    ['cabinet', /^(?:was|zeig|zeige|welche|schau)\b.*(?:(?<!kühl)schrank|vorräte|vorrat)(?: ist| habe?)?$/],
    [
      'put',
      /^(?:leg|lege|pack|packe|tu|stell|stelle|füg|füge)\s+(?<what>.+?)\s+(?:in den|in die|ins|zum|in meinen) (?<place>kühlschrank|gefrierfach|vorratsschrank|schrank|vorräte)(?: hinzu)?$/,
    ],
    [
      'put',
      /^(?:ich habe?|wir haben|hab)\s+(?:gerade |eben |heute )?(?<what>.+?)\s+(?:gekauft|besorgt|eingekauft)$/,
    ],
    [
      'eat',
      /^(?:ich habe?|wir haben|hab)\s+(?:gerade |eben |heute )?(?<what>.+?)\s+(?:auf|aus)?(?:gegessen|getrunken)$/,
    ],
    [
      'empty',
      /^(?:(?:der|die|das|mein|meine|unser|unsere) )?(?<what>.+?)\s+(?:ist|sind)\s+(?:jetzt )?(?:leer|alle|aufgebraucht)$/,
    ],
    ['empty', /^(?:ich habe?|wir haben)\s+(?:kein|keine|keinen) (?<what>.+?) mehr$/],
  ],
  fr: [
    ['expiring', /^qu(?:'est-ce qui|oi)\b.*(?:périme|expire).*$/],
    [
      'fridge',
      /^(?:qu'est-ce|que|quoi|montre|liste|il y a quoi|voir)\b.*(?:frigo|réfrigérateur|congélateur)$/,
    ],
    ['cabinet', /^(?:qu'est-ce|que|quoi|montre|liste|il y a quoi|voir)\b.*(?:armoire|placard)$/],
    [
      'put',
      /^(?:ajoute|mets|range)[sr]?\s+(?<what>.+?)\s+(?:au|à l'|dans (?:l'|le |la |mon |notre ))\s*(?<place>frigo|réfrigérateur|congélateur|armoire|placard)$/,
    ],
    ['put', /^(?:j'ai|on a|nous avons)\s+(?:juste )?acheté\s+(?<what>.+)$/],
    ['eat', /^(?:j'ai|on a|nous avons)\s+(?:tout )?(?:mangé|bu)\s+(?<what>.+)$/],
    [
      'empty',
      /^(?:le |la |les |l'|mon |ma |mes )(?<what>.+?)\s+(?:est|sont)\s+(?:vides?|finie?s?|épuisée?s?)$/,
    ],
    ['empty', /^(?:il n'y a plus|on n'a plus|je n'ai plus)\s+(?:de |d')(?<what>.+)$/],
  ],
  es: [
    ['expiring', /^qué\b.*(?:caduca|caducar|vence|vencer).*$/],
    [
      'fridge',
      /^(?:qué|muestra|muéstrame|lista|ver)\b.*(?:nevera|frigorífico|refrigerador|frigo|congelador)$/,
    ],
    ['cabinet', /^(?:qué|muestra|muéstrame|lista|ver)\b.*(?:armario|despensa)$/],
    [
      'put',
      /^(?:añade|agrega|pon|mete|guarda)\s+(?<what>.+?)\s+(?:al|a la|en (?:la |el |mi ))\s*(?<place>nevera|frigorífico|refrigerador|frigo|congelador|armario|despensa)$/,
    ],
    ['put', /^(?:he comprado|hemos comprado|compré|compramos)\s+(?<what>.+)$/],
    [
      'eat',
      /^(?:(?:me |nos )?(?:he|hemos) (?:comido|bebido|tomado)|(?:me )?comí|(?:nos )?comimos|(?:me )?bebí|bebimos)\s+(?<what>.+)$/,
    ],
    ['empty', /^(?:el|la|los|las|mi) (?<what>.+?)\s+(?:está|están)\s+(?:vací[oa]s?|agotad[oa]s?)$/],
    [
      'empty',
      /^(?:se (?:ha|han|nos ha|me ha) (?:acabado|terminado)|no queda|ya no hay)\s+(?:el |la |los |las )?(?<what>.+)$/,
    ],
  ],
  it: [
    ['expiring', /^(?:cosa|che cosa|che)\b.*(?:scade|scadenza|scadere|scadendo).*$/],
    ['fridge', /^(?:cosa|che|mostra|mostrami|elenca|vedi)\b.*(?:frigo|frigorifero|freezer)$/],
    ['cabinet', /^(?:cosa|che|mostra|mostrami|elenca|vedi)\b.*(?:armadio|dispensa)$/],
    [
      'put',
      /^(?:aggiungi|metti)\s+(?<what>.+?)\s+(?:nel|nella|in|al|alla|nell'|all')\s*(?:mio )?(?<place>frigo|frigorifero|freezer|armadio|dispensa)$/,
    ],
    ['put', /^(?:ho|abbiamo) (?:appena )?comprato\s+(?<what>.+)$/],
    ['eat', /^(?:ho|abbiamo) (?:mangiato|bevuto)\s+(?<what>.+)$/],
    ['empty', /^(?:il |lo |la |i |gli |le |l')(?<what>.+?)\s+(?:è|sono)\s+(?:vuot[oaie]|finit[oaie])$/],
    ['empty', /^(?:è|sono) finit[oaie]\s+(?:il |lo |la |i |gli |le |l')?(?<what>.+)$/],
  ],
  vi: [
    ['expiring', /^(?:cái|món|đồ|thứ) (?:gì|nào)\b.*hết hạn.*$/],
    [
      'fridge',
      /^(?:xem |liệt kê |trong )?(?:đồ trong )?tủ lạnh(?: của (?:mình|tôi))?(?: (?:có|còn)(?: những)? gì)?$/,
    ],
    ['cabinet', /^(?:xem |liệt kê |trong )?tủ đồ(?: của (?:mình|tôi))?(?: (?:có|còn)(?: những)? gì)?$/],
    ['put', /^(?:thêm|bỏ|để|cất)\s+(?<what>.+?)\s+vào (?<place>tủ lạnh|tủ đông|tủ đồ)$/],
    [
      'put',
      /^(?:(?:mình|tôi|em|chúng mình|chúng tôi|tụi mình) )?(?:(?:vừa|mới|đã) )+mua\s+(?<what>.+?)(?: rồi)?$/,
    ],
    [
      'eat',
      /^(?:(?:mình|tôi|em|chúng mình|chúng tôi|tụi mình) )?(?:(?:vừa|mới|đã) )+(?:ăn|uống)(?: hết)?\s+(?<what>.+?)(?: rồi)?$/,
    ],
    ['empty', /^(?<what>.+?)\s+(?:đã )?hết rồi$/],
    ['empty', /^hết\s+(?<what>.+?)\s+rồi$/],
  ],
  ja: [
    ['expiring', /^.*(?:期限|賞味期限|消費期限)が?(?:近い|切れそう|もうすぐ).*$/],
    [
      'fridge',
      /^(?:私の)?冷蔵庫(?:の中)?(?:の中身)?(?:には?|は|を)?(?:何|なに)?(?:が)?(?:ある|あります|入ってる|入っている|残ってる|見せて|教えて)?(?:の|か)?$/,
    ],
    [
      'cabinet',
      /^(?:私の)?(?:キャビネット|戸棚)(?:の中)?(?:の中身)?(?:には?|は|を)?(?:何|なに)?(?:が)?(?:ある|あります|入ってる|入っている|見せて|教えて)?(?:の|か)?$/,
    ],
    [
      'put',
      /^(?<place>冷蔵庫|冷凍庫|キャビネット|戸棚)(?:に|へ)(?<what>.+?)を?(?:入れ|追加|しまっ|しまう).*$/,
    ],
    [
      'put',
      /^(?<what>.+?)を(?<place>冷蔵庫|冷凍庫|キャビネット|戸棚)(?:に|へ)(?:入れ|追加|しまっ|しまう).*$/,
    ],
    ['put', /^(?<what>.+?)を?買(?:った|いました|ってきた|ってきました)よ?$/],
    [
      'eat',
      /^(?<what>.+?)を?(?:全部)?(?:食べ(?:た|ました|ちゃった|終わった|きった)|飲(?:んだ|みました|んじゃった|み終わった|みきった))よ?$/,
    ],
    [
      'empty',
      /^(?<what>.+?)(?:が|は|も|を)?(?:空(?:っぽ)?(?:だ|です|になった|になりました)?|なくなった|なくなりました|切れた|切れました|使い切った|使い切りました)$/,
    ],
  ],
  ko: [
    ['expiring', /^.*(?:유통기한|소비기한).*(?:임박|뭐|있|얼마|지난|곧).*$/],
    [
      'fridge',
      /^(?:내 )?냉장고(?:에|안에| 안에)?\s*(?:뭐|무엇이|뭐가)?\s*(?:있어|있나요|있지|남았어|보여 ?줘)?$/,
    ],
    [
      'cabinet',
      /^(?:내 )?(?:캐비닛|수납장)(?:에|안에| 안에)?\s*(?:뭐|무엇이|뭐가)?\s*(?:있어|있나요|있지|남았어|보여 ?줘)?$/,
    ],
    ['put', /^(?<place>냉장고|냉동실|캐비닛|수납장)에\s*(?<what>.+?)(?:을|를)?\s*(?:넣|추가|보관).*$/],
    ['put', /^(?<what>.+?)(?:을|를)?\s*(?<place>냉장고|냉동실|캐비닛|수납장)에\s*(?:넣|추가|보관).*$/],
    ['put', /^(?<what>.+?)(?:을|를)?\s*(?:샀어요?|샀다|샀습니다|사 ?왔어요?)$/],
    ['eat', /^(?<what>.+?)(?:을|를)?\s*(?:다\s*)?(?:먹었|마셨)(?:어요?|다|습니다)$/],
    ['empty', /^(?<what>.+?)(?:이|가|은|는|을|를)?\s*(?:다\s*)?(?:떨어졌|비었|썼)(?:어요?|다|습니다)$/],
  ],
  zh: CHINESE,
  'zh-TW': CHINESE,
  'zh-HK': CHINESE,
};
