import type { MemoryCategory } from '../../../../src/domain/companion/knowledge';
import { withoutAccents } from './withoutAccents';

/** What kind of thing somebody has told of themselves; who they are, where nothing else fits. */
export const memoryCategoryOf = (sentence: string): MemoryCategory =>
  KINDS.find(([, words]) => words.test(withoutAccents(sentence)))?.[0] ?? 'CORE_IDENTITY';

const word = (latin: string, eastern: string) =>
  new RegExp(`(?<!\\p{L})(?:${withoutAccents(latin)})(?!\\p{L})|${eastern}`, 'iu');

/** The first that fits counts: "my sister loves jazz" is about the sister. */
const KINDS: [MemoryCategory, RegExp][] = [
  [
    'FAMILY',
    word(
      'mom|mum|mother|dad|father|parents|sisters?|brothers?|son|daughter|kids?|children|wife|husband|grand(?:ma|pa|mother|father)|aunt|uncle|cousin|family|mama|mutter|papa|vater|eltern|schwester|bruder|sohn|tochter|kinder?|frau|mann|oma|opa|familie|mere|pere|soeur|sœur|frere|fils|fille|enfants?|femme|mari|famille|madre|padre|mama|hermano|hermana|hijo|hija|hijos|esposa|marido|familia|sorella|fratello|figlio|figlia|figli|moglie|marito|famiglia|mẹ|bố|ba|chị gái|anh trai|em gái|em trai|con trai|con gái|vợ|chồng|gia đình',
      '母|父|姉|妹|兄|弟|息子|娘|妻|夫|家族|祖母|祖父|妈|媽|爸|姐|哥|儿子|兒子|女儿|女兒|老婆|老公|孩子|家人|엄마|아빠|어머니|아버지|언니|누나|오빠|여동생|남동생|아들|딸|아내|남편|가족',
    ),
  ],
  [
    'FRIENDS',
    word(
      'friends?|boyfriend|girlfriend|partner|colleagues?|boss|neighbou?rs?|freund(?:in|e)?|kollege|kollegin|chef(?:in)?|nachbar(?:in)?|amie?s?|copain|copine|collegue|voisine?|amig[oa]s?|novi[oa]|coleg[oa]|jef[ea]|vecin[oa]|amic[oaih]e?|fidanzat[oa]|colleg[ah]i?|vicin[oa]|bạn thân|bạn trai|bạn gái|đồng nghiệp|sếp|hàng xóm',
      '友達|友人|彼氏|彼女|同僚|上司|朋友|同事|老板|老闆|邻居|鄰居|친구|동료|상사',
    ),
  ],
  [
    'GOAL',
    word(
      "my goal|i want to|i(?:'d| would) like to (?:become|learn)|i dream of|mein ziel|ich will|ich mochte (?:gern )?.+ (?:werden|lernen)|mon but|je veux|mon objectif|mi meta|mi objetivo|quiero|il mio obiettivo|voglio|mục tiêu|mình muốn|tôi muốn",
      '目標|なりたい|したいと|目标|我想(?:成为|成為|学|學)|목표|되고 싶',
    ),
  ],
  [
    'PREFERENCE',
    word(
      "like|likes|love|loves|hate|hates|prefer|prefers|enjoy|favou?rite|vegetarian|vegan|allergic|don't eat|mag|mogen|liebe|hasse|bevorzuge|lieblings\\p{L}+|vegetarier(?:in)?|veganer(?:in)?|allergisch|esse|trinke|aime|adore|deteste|prefere|vegetarienn?e?|vegane?|allergique|gusta|gustan|encanta|odio|prefiero|vegetarian[oa]|vegan[oa]|alergic[oa]|piace|piacciono|adoro|preferisco|allergic[oa]|thích|ghét|ăn chay|dị ứng",
      '好き|嫌い|苦手|ベジタリアン|アレルギー|喜欢|喜歡|讨厌|討厭|吃素|过敏|過敏|爱吃|愛吃|不吃|좋아|싫어|채식|알레르기',
    ),
  ],
  [
    'MOMENTS',
    word(
      "yesterday|last (?:week|month|year|summer|winter)|when i was|got married|moved|gestern|letzte[snr]? (?:woche|monat|jahr)|als ich|geheiratet|umgezogen|hier|l'annee derniere|quand j'etais|ayer|el ano pasado|cuando era|ieri|l'anno scorso|quando ero|hôm qua|năm ngoái|khi còn",
      '昨日|去年|先月|結婚した|昨天|上个月|上個月|小时候|小時候|结婚了|結婚了|어제|작년|지난달|결혼했',
    ),
  ],
];
