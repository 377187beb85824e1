import { asWord } from './words';

export const TO_BUY = asWord('toBuy');

export const BEFORE = new RegExp(
  `[\\s,.;(、。，]*(?:(?<!\\p{L})(?:${[
    "and|that(?:['’]?s)?|which|it|they|it['’]?s|they['’]re|is|are|will|be",
    'und|die|der|das|sie|er|es|ist|sind|noch|läuft|laufen|am',
    'et|qui|il|elle|ils|elles|est|sont|se|y|que|está|son|están|e|che|è|sono|và|còn',
  ].join('|')}) +)*` +
    `(?<lasts>(?<!\\p{L})(?:${[
      '(?:(?:good|fresh|keeps?|lasts?|fine) )?(?:until|till?)|(?:best|use|good)(?:[ -](?:before|by))?|exp(?:ir(?:es?|ing))?|go(?:es|ing)? (?:off|bad)',
      '(?:tien(?:dra|t|nent|dront)|passe(?:ra|ront|nt)?|dure(?:ra|nt)?) pas (?:après|(?:plus tard|plus loin|au-delà) (?:que|de))|no (?:pasan?|aguantan?|llegan?|duran?) (?:de|a|más (?:de|allá de))l?|non (?:pass|dur|arriv)\\p{L}+ (?:oltre|a)',
      'm[uü]ss(?:en)? bis|(?:must|has to|have to|needs? to) be (?:eaten|used|drunk|gone)(?: up)?(?: by)?|(?:needs?|wants?) (?:eating|using)(?: up)? by',
      'd(?:oit|oivent) être (?:mang|fini|bu|consomm)\\p{L}*(?: avant)?|à (?:manger|finir|boire|consommer)(?: avant)?|(?:hay que|para) (?:com|acab|gast|beb)[ae]r(?:l[oa]s?)?(?: antes del?)?|da (?:mangiare|finire|bere|consumare)(?: entro)?|v(?:a|anno) (?:mangiat|finit|consumat|bevut)\\p{L}+(?: entro)?|phải (?:ăn|dùng|uống)(?: hết)?(?: trước)?',
      '(?:haltbar|gut|frisch|h[aä]lt(?:en)?)(?: (?:sich|nur|noch))* bis|mhd|mindesthaltbarkeitsdatum|ablaufdatum',
      "(?:bon(?:ne)?s?|frais|valables?) jusqu['’](?:au|à)|(?:expire|périme)(?:nt)?|à consommer avant",
      '(?:buen|fresc)[oa]s? hasta|(?:caduca|vence)n?|consumir antes del?',
      '(?:buon|fresc)\\p{L}+ fino a(?:l|lla)?|scad(?:e|ono|enza)|(?<=frigo,? )scadut[oaie]|da consumare entro',
      '(?:hết hạn|hạn(?: sử dụng| dùng)?|dùng được)(?: vào| đến| tới| là)?',
    ].join(
      '|',
    )})(?: (?:on|the|is|actually|zum|ist|eigentlich|der|le|el|il))*|(?:賞味|消費)?期限[がはも、：:]?|(?:유통|소비)기한[이은도]?` +
    '|(?:保[质質]期|有效期|[赏賞]味期限?|期限)(?:到|至|是|为|為|，|：)*)?\\s*$',
  'iu',
);

export const AFTER =
  /^(?<lasts> (?:abläuft|ablaufen|schlecht (?:wird|werden)|ab|weg|(?:(?:auf)?gegessen|(?:aus)?getrunken|(?:ver|aufge)braucht) (?:werden|sein))(?!\p{L})|(?:就|会|會|才)?(?:到期|过期|過期)的?|[为為]止的?|(?:之?前)?[就便]?(?:必[须須]|一定)?[要得]?把?它?[吃喝用食飲饮](?:完|掉|光|晒|咗佢)|(?:まで|が?期限)(?:です|だよ?)?|(?:までに)?(?:食べ|飲ま|使わ|(?:食べ|飲み|使い)[切き]ら)(?:ないと|なきゃ|なければ)\S*|까지 ?(?:인|예요|야|(?:먹어|마셔|써)야 ?(?:돼|되|된|해|함)\\S*)?)?の?/iu;

/** For how long it is good, and the same as a last day. */
export const GOOD_FOR: [length: RegExp, day: string][] = [
  [
    /(?<!\p{L})(?:(?:good|fresh|fine|ok(?:ay)?|keeps?|lasts?) )+(?:for )?(?:(?:another|about) )?(\S+ (?:days?|weeks?|months?))(?!\p{L})/giu,
    'good until in $1',
  ],
  [
    /(?<!\p{L})(?:hält|halten|haltbar|gut|frisch)(?: (?:sich|noch|für|etwa|ca\.))* (\S+ (?:tage?n?|wochen?|monate?n?))(?!\p{L})/giu,
    'haltbar bis in $1',
  ],
  [
    /(?<!\p{L})(?:noch )?(\S+ (?:tage?n?|wochen?|monate?n?)) (?:lang )?(?:haltbar|gut|frisch)(?!\p{L})/giu,
    'haltbar bis in $1',
  ],
  // "Ist bis Montag haltbar"
  [/(?<!\p{L})(?:noch )?(bis (?:zum )?\S+(?: \p{L}+)?) (?:haltbar|gut|frisch)(?!\p{L})/giu, 'haltbar $1'],
  [
    /(?<!\p{L})(?:bon(?:ne)?s?|se (?:gard|conserv)e(?:nt)?|tien(?:t|nent)|dure(?:nt)?)(?: (?:encore|pour|pendant))* (\S+ (?:jours?|semaines?|mois))(?!\p{L})/giu,
    'expire dans $1',
  ],
  [
    /(?<!\p{L})(?:(?:dura|aguanta)n?|buen[oa]s?|fresc[oa]s?)(?: (?:por|durante|otr[oa]s?))* (\S+ (?:días?|semanas?|mes(?:es)?))(?!\p{L})/giu,
    'caduca en $1',
  ],
  [
    /(?<!\p{L})(?:dura(?:no)?|buon[oaie]|fresc\p{L}+|si (?:conserva|mantiene)(?:no)?)(?: (?:per|ancora))* (\S+ (?:giorn[io]|settiman[ae]|mes[ei]))(?!\p{L})/giu,
    'scade tra $1',
  ],
  [
    /(?<!\p{L})(?:để|dùng|giữ|tươi)(?: được)?(?: trong)? (\S+ (?:ngày|tuần|tháng))(?!\p{L})/giu,
    'hết hạn sau $1',
  ],
  [/(\d+(?:日|週間|[かヶ]月))間?(?:は|くらい|ぐらい)?(?:日?[持も]ち?[つち]|大丈夫)\S*/gu, '期限は$1後'],
  [
    /(\d+ ?(?:일|주일?|개월|달))(?: ?동안)? ?(?:은 |는 )?(?:가요?|간다|간대|괜찮\S*|보관 ?가능\S*)(?!\p{L})/gu,
    '유통기한 $1 후',
  ],
  [
    /(?:[能可]以?)?(?:放|[擺摆]得|保存|保[质質]期?|保[鲜鮮]期?)(?:是|有|为|為)?([\d一两兩二三四五六七八九十]+(?:[天日周週]|[个個]星期|[个個]月))/gu,
    '$1后到期',
  ],
];
