import { asWord } from './words';

export const TO_BUY = asWord('toBuy');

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
