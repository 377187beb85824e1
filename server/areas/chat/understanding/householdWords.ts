import { NUMBER } from './amountWords';
import { MENDED } from './correctionWords';
import { ALL_BUT } from './doseWords';
import { TO_BUY } from './goodUntilWords';
import { EXCEPTION, NEARLY, NOT } from './reserveWords';
import { anyOf, asWord, wordsFor } from './words';

export const FRIDGE = anyOf('fridge');

/** "To my fridge and my shopping list" */
export const TO_BOTH = new RegExp(
  `(?:${FRIDGE.source})[^.!?]*?(?:(?<!\\p{L})(?:and|und|et|y|e|và|plus)\\s|[、,，和跟與]|と|하고|이?랑)[^.!?]*?(?:(?<!\\p{L})(?:list|einkaufsliste|liste|einkaufszettel|lista|danh sách)(?!\\p{L})|リスト|목록|[清单單]{2})`,
  'iu',
);

export const CABINET = anyOf('cabinet');

const PLACES = `${FRIDGE.source}|${CABINET.source}`;
/** "Add toast to my fridge", whatever it is. */
export const ADDED_THERE = new RegExp(
  `^(?:add|füge?|ajoute[rz]?|añad[ea]|agreg[au]e?|aggiungi|thêm) .+ (?:(?:(?:in)?to|in|zum|zu|au|à|dans|al?|alla|en|nel|nella|vào) (?:\\p{L}+ )?|all['’])(?:${PLACES})(?: hinzu)?$|^(?:${PLACES})[にへ에] ?.*(?:追加|추가)|(?:加|添加)[到进進入]+(?:我的?)?(?:${PLACES})|${TO_BOTH.source}`,
  'iu',
);

/** "Milk in the fridge and batteries in the cabinet" */
export const TO_EACH = new RegExp(`^(?=.*(?:${FRIDGE.source}))(?=.*(?:${CABINET.source}))`, 'ius');

/** What was thrown away, or ought to be, was not eaten. */
export const WASTED = asWord('wasted');

/** Nobody needs another of what they threw away, nor of what is left. */
export const UNWANTED = new RegExp(`${WASTED.source}|${EXCEPTION.source}`, 'iu');

/** That it came, rather than what is told of it: "I bought milk that is good until Friday". */
export const CAME = asWord('came');

/** What is no name of a thing: "all of it in the fridge", "bought all", 「2リットル」. */
export const NO_THING = new RegExp(
  `${FRIDGE.source}|^(?:all(?:es)?|everything|tou(?:t|s)|tod[oa]s?|tutt[oi]|tất cả|全部|都|전부|다|リットル|グラム|キロ|${CAME.source})$`,
  'iu',
);

/** Some is left, though not for long: "the butter lasts until tomorrow". */
export const LOW = asWord('low');

/** Nothing is left. */
export const GONE = new RegExp(`(?:${wordsFor('gone')})`, 'iu');

export const NOT_LOW_BUT_GONE = new RegExp(`^(?!.*(?:${LOW.source})).*(?:${GONE.source})`, 'isu');

const CAN_I =
  '(?:can|could|may|should|is it (?:ok(?:ay)?|safe|fine) to) ?(?:i|we|you|one|he|she|they|the kids)?';
const KANN = '(?:kann|können|darf|dürfen|soll|sollte)(?: (?:ich|wir|man|er|sie))?';
/** Whether something can still be eaten, which only who has it before them can judge. */
export const STILL_GOOD = new RegExp(
  `(?<!\\p{L})(?:${[
    `${CAN_I} (?:(?:still|safely) (?:eat|drink|use|cook)(?! (?:before|after|at|with|tonight|out|late))|(?:eat|drink|have|use|cook) .*(?:still|anyway|expired|out of date|past its|old|off)(?!\\p{L}))`,
    '(?:still (?:good|ok(?:ay)?|fine|safe|edible|eatable)|safe to (?:eat|drink))(?!.* (?:until|till?) )|(?:is|are) .*(?<!go(?:es|ing)? |about to )(?:off|bad|expired)(?=\\s*\\?)',
    `${KANN} .*noch .*(?:essen|trinken|verwenden|benutzen|nehmen|kochen)`,
    '(?:ist|sind|wäre) .*noch (?:gut|essbar|genießbar|ok(?:ay)?|in ordnung)(?!.* bis )|noch (?:essbar|genießbar)',
    '(?:peux|peut|puis|pouvons|peut-on)(?:-| |$).*(?:encore|toujours) .*(?:mang|boire|consomm|utilis)\\p{L}*|(?:est|sont) .*(?:encore|toujours) (?:bon(?:ne)?s?|mangeables?|comestibles?)(?! jusqu)',
    '(?:puedo|podemos|se puede[n]?) .*(?:com|beb|tom|us)[ae]r\\p{L}* .*(?:todavía|aún)|(?:todavía|aún) (?:(?:se )?pued[oe]n?|podemos) (?:com|beb|tom|us)[ae]r|(?:puedo|podemos|se puede[n]?) (?:todavía|aún) |(?:sigue|está|siguen|están) .*(?:buen[oa]s?|comestibles?)(?= todavía| aún|\\s*\\?)(?! hasta)',
    '(?:posso|possiamo|si può|si possono) .*ancora .*(?:mangi|bere|us|consum)\\p{L}*|(?:è|sono) ancora (?:buon[oaie]|commestibil[ei]|mangiabil[ei])|(?:è|sono) .*ancora buon[oaie](?! fino)',
    '(?:còn|vẫn) (?:ăn|uống|dùng) được|(?:ăn|uống|dùng) được (?:nữa )?(?:không|ko|k)',
  ].join(
    '|',
  )})(?!\\p{L})|(?:まだ|もう)?(?:食べ|飲め?|飲ん|使)(?:られ|れ|え|め)(?:る|ます)(?:か|かな)?[\\s?？]*$|(?:食べ|飲ん)(?:て|で)も?(?:いい|大丈夫|平気)|(?:먹|마시|마셔|써)어?도 (?:돼|되|될|괜찮)|먹을 수 있|(?:[还還仲](?:能|可以|可唔可以)|[还還]能不能|能不能[还還]?|可不可以)(?:[吃喝用食飲饮])|[吃喝食飲饮]唔[吃喝食飲饮]得|[还還仲](?:能|可以)?(?:[吃喝食飲饮])(?:得)?[吗嗎]`,
  'iu',
);

/** That some of it was eaten, drunk, used or thrown away. */
export const USED = asWord('used');

const ONE_OF = `(?:${NUMBER.source})(?:\\s?(?:[个個颗顆只隻盒瓶罐本枚つ개병]|hộp|quả|trái|cái))?`;
const GONE_BY_NOW = `(?:${USED.source}|${WASTED.source})`;
/** Some of what was bought is gone already: "(six eggs), two are broken", "(two yoghurts) and ate one". */
export const GONE_SINCE = new RegExp(
  `${GONE_BY_NOW}(?:[了掉咗]| mất)?\\s*(?:${ONE_OF})(?! ?(?!already|today|yesterday|schon|heute|déjà|ya|già|rồi|right|on |of )[\\p{L}\\d])|(?:${ONE_OF})[をはがも은는을를이가]?(?: (?:of (?:them|those)|davon|d['’]entre eux|de ellos|di loro|are|is|were|was|sind|ist|waren|war|hab\\p{L}*|ich|sont|est|étaient|están?|estaban?|sono|è|erano|era|bị|đã))*\\s*(?:已经|已經|都|다 )?${GONE_BY_NOW}|(?<=[,，、].*)(?:(?<!\\p{L})(?:spill(?:ed|t)|dropped|verschüttet|renversée?|derram\\p{L}+|rovesciat[oa]|làm đổ)(?!\\p{L})|こぼし|쏟|洒了|灑了|打翻)`,
  'iu',
);

const NOT_THERE = `(?!.*(?:${CAME.source}|${FRIDGE.source}|${CABINET.source}))`;

/** "Shopping list: milk, eggs" */
export const STILL_TO_BUY = new RegExp(`^(?=.*?(?:${TO_BUY.source}))${NOT_THERE}`, 'ius');
/** "Nobody ate it", "neither the milk nor the eggs", "I wish I had" */
const BY_NOBODY =
  "(?<!\\p{L})(?:nobody|no one|neither|i wish|niemand|keiner|weder|personne(?= n)|n(?:e |['’])\\p{L}+ \\p{L}+ ni|nadie|ni (?:el|la|los|las)|nessuno|né|không ai)(?!\\p{L})|誰も|아무도|[没沒冇]人";

/** It is still to be bought, or was only nearly eaten. */
export const NOT_EATEN = new RegExp(`${STILL_TO_BUY.source}|${NEARLY.source}|${BY_NOBODY}`, 'ius');

/** It was not done, or only nearly; but there is fast food. */
export const NOT_SO = new RegExp(`${NOT.source}|(?:${NEARLY.source})(?! food)|${BY_NOBODY}`, 'iu');

/** "I took two eggs out of the fridge" */
const TAKEN_OUT = asWord('takenOut');

const LATER =
  '(?<!\\p{L})(?:later|später|nachher|plus tard|más tarde|más adelante|più tardi|lát nữa|để sau|tí nữa)(?!\\p{L})|あとで|後で|이따|나중에|晚[点點]|待[会會]|等[会會下]|遲啲|一陣';

/**
 * What is still to be bought, was eaten, only stands where it was or was left out hasn't come: "ate two eggs", "put the
 * milk back", "bought everything but butter".
 */
export const NOT_COME = new RegExp(
  `^(?=.*?(?:${TO_BUY.source}|${USED.source}|${WASTED.source}))${NOT_THERE}|${TAKEN_OUT.source}|(?<!\\p{L})(?:back|zurück|remis\\p{L}*|de vuelta|rimess\\p{L}+|cất lại)(?!\\p{L})|戻し|放回|도로 넣|${ALL_BUT.source}|${LATER}`,
  'ius',
);

/** How much is there now: "two eggs left", "nur noch 2 Eier". */
export const LEFT = asWord('left');

/** That it is added to what is there: "4 more eggs". */
export const MORE = asWord('more');

/** An amount that is told of what is there: "2 eggs left", where "2 kg potatoes" are to be bought. */
export const OF_STOCK = new RegExp(
  [LEFT, LOW, GONE, USED, WASTED, MORE].map(({ source }) => source).join('|'),
  'iu',
);

/** "4 more eggs", but not "ate 4 more eggs" */
export const MORE_CAME = new RegExp(`^(?!.*(?:${USED.source})).*(?:${MORE.source})`, 'isu');

/** What stands before a place whose weather is asked for, or how it is written; the name follows on a line of its own. */
export const PLACE =
  /(?:^|\s)(?:(?:in|near|at|around)(?: the)?|(?<!going |enough [^,.;]{0,40})to|for|verso|about|im|am|(?:an|in|auf) de[rn]|über|für|nach|bei|dans l[ae]|nel(?:la)?|en (?:el|la)|à|au|aux|en|vers|pour|a|ad|de|di|per|weather|wetter|météo|meteo|tiempo|tempo) *\n|^\n|\n(?:\p{Lu}\p{L}|(?!上[学學班])[\p{Script=Han}\p{Script=Katakana}ー]{2,6}$|[가-힣]{1,6}$)/u;

/** A place by its capital behind such a word; times are no longer there. */
export const AWAY =
  /(?<=(?<!\p{L})(?:in|at|near|to|verso|im|(?:an|in|auf) (?:de[rn]|die|das)|ins|nach|auf|à|aux?|sur|en|ad?|al|sul|sull[ao]) )(?!Hause|Feierabend|Arbeit|Garten|Urlaub)\p{Lu}[\p{L}'’-]+(?: (?:(?:de|di|del|am|sur) )?\p{Lu}[\p{L}'’-]+)*|^(?!外面|[现現]在|晚上|早上|家[里裡])\p{Script=Han}{2,4}?(?=[会會](?:不[会會])?下[雨雪]|[会會]?不[会會]?[冷热熱]|的?[风風]大|(?:大概)?(?:多少|[几幾])度)|\p{Script=Han}{2,5}(?=の?(?:あたり|辺り?|ほう|方面)|[にへ]?行[くっき])|(?<=[去到])(?!外面|[公学學]|上[学學班]|[买買])\p{Script=Han}{2,3}(?=[玩滑爬]|[，,。 ])/u;

/** By these what is told of food and supplies is more than their name, as "six eggs", and nothing still to be bought. */
export const TOLD_BY = {
  'food.put': [CAME, FRIDGE, CABINET],
  'food.eat': [USED, TAKEN_OUT],
  'food.out': [GONE],
  'food.ask': [/./],
  'weather.ask': [/./],
};

/** Not all that is named went, or came: "ate the eggs, left one", "ham tomorrow", 「好像吃完了」, or another number of it, "no, 3". */
export const IN_DOUBT = new RegExp(
  `(?<!(?:(?<!\\p{L})(?:no|not|none|nothing|kein\\p{L}*|nichts?|ne|non|không|chẳng)(?!\\p{L})|n['’]|[没沒冇]|${FRIDGE.source}).*)(?:(?<!\\p{L})(?:(?<!(?:what|that) (?:was|were) )left(?! over)|still|übrig|noch (?:da|drin|was|welche|etwas)|reste(?:nt)?|quedan?|rest(?:a|ano)|còn)(?!\\p{L})|残(?!り)|남[았음아겼긴]|剩(?!下?[的餘余]))(?!.*(?:${FRIDGE.source}))|(?<!\\p{L})(?:probably|maybe|perhaps|might|apparently|i (?:think|guess)|wohl|wahrscheinlich|vielleicht|vermutlich|glaube?|peut-être|sans doute|probablement|je crois|probablemente|quizás?|creo|a lo mejor|tal vez|probabilmente|forse|credo|chắc|có lẽ|hình như|tomorrow|(?<!(?:heute|gestern|guten|am|jeden) )morgen|demain|(?<!(?:esta|la|de) )mañana|domani|ngày mai)(?!\\p{L})|たぶん|多分|かも|明日|아마|것 ?같|내일|差不多|好像|大概|可能|也[许許]|[应應][该該]|明天|聽日|${LATER}|(?:${MENDED.source})[^\\d,;]*(?:${NUMBER.source})`,
  'iu',
);
