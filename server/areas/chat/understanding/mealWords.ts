import { amountIn } from './amountIn';
import { foodsIn, hasUnknownFood, mealIn, type SaidFood } from './foodsIn';
import { ALL } from './householdWords';
import type { ChatLanguage } from './languageOf';
import { chanceOf } from './meaningOf';
import { isAskedOfHealth } from './reserves';
import { EXCEPTION } from './reserveWords';
import { isReminder } from './taskCommands';

/** What somebody tells of a meal that was entered for them. */
export type MealWords =
  | { kcal: number }
  /** It had these, and not those of `without`. */
  | { foods: SaidFood[]; without: SaidFood[]; isMore: boolean }
  /** So much of all. */
  | { share: number };

const MOST_KCAL = 20_000;

/** What wasn't told yet, and only `isGuessed`, may be anything: "pasta with tomato sauce". */
export function hearMeal(told: string, language: ChatLanguage, isGuessed = false): MealWords | null {
  const text = told.replace(INSTEAD_OF, '. no $<food>. ');
  // "Remind me to buy bananas", "my goal is 1800 kcal"
  if (isReminder(text) || A_DAY.test(text) || chanceOf(text, language, /^goal/) > 0.4) return null;
  // "How many calories does a banana have?" tells nothing of the meal.
  // "All but the rice" leaves the counting to them, "it was not rice but pasta" says what it was.
  if (isAskedOfHealth(text.replace(NOTHING, ''), language) || (ALL.test(text) && EXCEPTION.test(text)))
    return null;
  const said = KCAL.exec(text)?.[1];
  if (said) {
    const kcal = Math.round(Number(said.replace(/[.,\s](?=\d{3})/g, '').replace(',', '.')));
    return kcal <= MOST_KCAL ? { kcal } : null;
  }
  // "No, it was two eggs" denies no egg.
  const clauses = text.split(CLAUSES);
  const isWithout = (clause: string) => WITHOUT.test(clause) || UNEATEN.test(clause);
  const without = clauses.filter(isWithout).flatMap(foodsIn);
  const foods = clauses.filter((clause) => !isWithout(clause)).flatMap(foodsIn);
  // "How many calories" without a question mark, and in whatever spelling.
  const isOther =
    chanceOf(text, language, /\.ask$/) > 0.45 || NOT_THIS_MEAL.test(text.replace(LEFT_FROM, ''));
  if (foods.length > 0 && isOther) return null;
  // "A coffee and a croissant" was more than a coffee.
  if (clauses.some(hasUnknownFood))
    return isGuessed && !clauses.some(isWithout)
      ? { foods: mealIn(text, language), without, isMore: false }
      : null;
  if (foods.length + without.length > 0) {
    return { foods, without, isMore: ALSO.test(text) };
  }
  if (GONE.test(text)) return { share: 0 };
  const share = WITHOUT.test(text) ? null : amountIn(text);
  // "It was two kebabs" tells of another meal.
  const isShare = share && (share < 1 || (share <= 5 && AS_MUCH.test(text)));
  return isShare ? { share: UNEATEN.test(text) ? Math.max(0, 1 - share) : share } : null;
}

const AS_MUCH =
  /(?<!\p{L})(?:twice|double|times|(?:doppel|\S*fach)\p{L}*|\S*mal|fois|doble|veces|doppio|volte|gấp|lần)(?!\p{L})|倍|배/iu;

/** It only asks in other sentences: 「什么都没吃」. */
const NOTHING = /(?:什[么麼]|啥|乜嘢?)(?=[也都])|何(?=も)|(?<=(?:chưa|không) ăn )gì/iu;
/** What was left on the plate, but not what was left of it before. */
const UNEATEN =
  /(?<!\p{L})(?:(?<!(?:is|was|were|had) )left(?! ?over)|\p{L}*lassen|ließ|laissée?s?|dej(?:é|ado|amos)|lasciat\p{L}*|avanzat\p{L}*|để lại|chừa)(?!\p{L})|残し|残った|剩(?![饭飯菜])|留下|남[겼긴기]/iu;

const INSTEAD_OF =
  /(?<!\p{L})(?:instead of|(?:an)?statt|au lieu d(?:e la|es|u|e)|en (?:vez|lugar) del?|invece (?:di|del(?:la|lo)?)|thay vì) (?:the |la |el |l['’])?(?<food>bánh \p{L}+|\p{L}+)/giu;
/** What somebody would like or dislikes, or has at other times, unless they want to have the entry changed. */
const NOT_THIS_MEAL = new RegExp(
  '^(?!.*(?:correct|change|add|korrig|änder|hinzu|corr[ie]g|ajout|cambi|añad|agreg|aggiung|sửa|đổi|thêm))' +
    `.*(?:(?<!\\p{L})(?:${[
      "i (?:want|should|could(?! only)|might|usually|plan|hate)|i['’]?ll|(?:i['’]d|would)(?! say)|(?:going to|gonna) (?:have|eat)|do(?:n['’]?t| not) like|allergic|tomorrow|yesterday|usually|healthy",
      'will|möchte|sollte|könnte|würde(?! sagen)|wäre?|werde|mag|(?:später|nachher) esse|(?<!(?:heute|gestern|am|diesen) )morgen|gestern|normalerweise|meistens|gesund',
      "je (?:veux|voudrais|vais|devrais|pourrais)|j['’](?:aimerais|ai envie)|aime pas|si je|demain|hier|d['’]habitude|sain",
      'quiero|quisiera|voy a|comeré|debería|podr[ií]a|gustan?|y si|(?<!(?:la|esta) )mañana|ayer|normalmente|suelo|sano',
      'voglio|vorrei|dovrei|potrei|piacciono|piace|e se|dopo mangio|domani|ieri|di solito|fa bene',
      'muốn|sẽ|(?:mình|tôi) nên|thích|thì sao|nếu|lát nữa|ngày mai|hôm qua|(?<!bình )thường',
    ].join('|')})(?!\\p{L})` +
    '|食べたい|食べるべき|だったら|嫌い|好き|[あ後]とで.*食べる|明日|昨日|(?:いつも|普段)(?!の)|体に' +
    '|고 싶|먹을 ?(?:거|게|래)|먹어야|싫어|좋아해|어때|이따|내일|어제|보통|평소|몸에' +
    '|想[吃食]|喜[欢歡]|鍾意|[应應][该該]|等[一]?下|待[会會]|陣間|明天|聽日|昨天|尋日|平[时時常]|通常|提我)',
  'isu',
);

/** It tells of no single meal. */
const A_DAY =
  /(?<!\p{L})(?:(?:a|per) day|(?:am|pro) tag|par jour|al d[ií]a|al giorno|mỗi ngày)(?!\p{L})|1日に?\d|하루에?|목표|每[天日]/iu;

const CLAUSES =
  /(?<!\p{L})(?:and|et|y|e)(?= (?:i |j['’]ai |he |ho )?(?:left|laissé|dej|lasciat))|(?<=gegessen )und|(?<=食べて|먹고)|[,;.!?，。；！？、]|(?<!\p{L})(?:but|sondern|aber|mais|sino|pero|ma|bensì|nhưng|mà)(?!\p{L})|而是|但|(?<=じゃなくて|ではなくて|代わりに|말고|대신|아니라|아니고)/iu;
const KCAL =
  /(\d{1,3}(?:[.,\s]\d{3})+(?:[.,]\d{1,2})?(?!\d)|\d+(?:[.,]\d+)?)\s*(?:k?cal(?![\p{L}])|kilo?[ck]alor\p{L}*|[ck]alor\p{L}*|calo(?!\p{L})|大卡|千卡|卡|キロカロリー|カロリー|칼로리|킬로칼로리)/iu;
const WITHOUT =
  /(?<!\p{L})(?:no|not|(?:did|have|had)n['’]?t|without|delete|remove|undo|nothing|kein\p{L}*|nicht|ohne|lösch\p{L}*|entfern\p{L}*|nichts|pas|sans|supprime\p{L}*|enlève\p{L}*|rien|sin|borra\p{L}*|elimina\p{L}*|quita\p{L}*|nada|non|senza|cancella\p{L}*|togli\p{L}*|niente|không|chưa|xóa|xoá|bỏ)(?!\p{L})|没|沒|不是|删|刪|去掉|なし|ない|なかった|代わり|じゃなく|ではなく|ません|削除|消して|없|안 먹|말고|대신|아니라|아니고|삭제|지워|빼/iu;
/** The whole meal is none. */
const GONE =
  /(?<!\p{L})(?:delete|remove|undo|nothing(?! else)|did(?:n['’]?t| not) (?:eat|have)|ha(?:ve|d)(?:n['’]?t| not) (?:eaten|had)(?=[.! ]*$| (?:anything|yet|today|breakfast|lunch|dinner))|skipped (?:breakfast|lunch|dinner|(?:the|that|this) meal)|lösch\p{L}*|entfern\p{L}*|nichts|nicht gegessen|\p{L}*(?:essen|frühstück) aus(?:gelassen|fallen)|supprime\p{L}*|enlève\p{L}*|rien|pas mangé|sauté (?:le|mon|ce) (?:repas|(?:petit[- ])?déj\p{L}*|dîner)|borra\p{L}*|elimina\p{L}*|quita\p{L}*|nada|no (?:lo )?(?:comí|he comido)|salt(?:é|ado) (?:la (?:comida|cena)|el (?:desayuno|almuerzo))|cancella\p{L}*|togli\p{L}*|niente|non (?:l['’])?ho (?:mangiato|pranzato|cenato)|saltato (?:il (?:pranzo|pasto)|la (?:cena|colazione))|xóa|xoá|bỏ|(?:không|chưa) ăn)(?!\p{L})|删|刪|去掉|[没沒]有?吃|冇食|削除|消して|食べ(?:て(?:い)?)?(?:ない|なかった|ません)|[食飯]を?抜[いき]|안 먹|굶|걸렀|삭제|지워|빼/iu;
const ALSO =
  /(?<!\p{L})(?:also|too|plus|another|more(?! like)|as well|add|added|auch|hinzu\p{L}*|außerdem|dazu|noch|mehr|weitere[nrs]?|aussi|encore|de plus|ajoute\p{L}*|también|además|más|otr[oa]s?|añad\p{L}*|agrega\p{L}*|anche|inoltre|altr[oaei]|aggiung\p{L}*|thêm|nữa|cũng|(?:toss|throw)(?:ed|n|ing)? in|(?:with|for) (?:it|that|dessert)|nachtisch|dessert|postre|^(?:and|with|und|mit|et|avec|y|con|e|và|với))(?!\p{L})|^그리고|仲(?=[有食飲])|^同埋?|也|还|還|再|加|もう|(?<![いかで])も(?=食べ|飲|$|[。!！])|(?<!た)あと|^それ[とに]|追加|(?<!포)도(?=\s|$|[.!])|더|추가/iu;

/** What such a dish would have to be without, or made with, that nobody can tell here. */
export const OTHER_DIET =
  /gluten|c[oeœ]*l[ií]a[ck]|zöliakie|vegan|végan|allerg|alerg|intoler|diabet|microwave|mikrowelle|micro-?ondes|microondas|lò vi sóng|dị ứng|チンで|レンジ|アレルギー|グルテン|전자레인지|알레르기|글루텐|微波|[过過]敏|麸质|麩質/iu;

/** "But no onions", "other than soup" */
export const WITHOUT_IT =
  /(?<!\p{L})(?:no(?! (?:idea|clue|time|energy|ideas)(?!\p{L}))|without|(?:other|anything) (?:than|but)|apart from|ohne|keine?n?(?! (?:ahnung|idee|lust|zeit)(?!\p{L}))|au(?:ß|ss)er|sans|pas d(?:e |es |['’])|autre(?: chose)? qu[e'’]|à part|sauf|sin|aparte de|excepto|senza|niente|non sia|a parte|tranne|không (?:có|ăn|cho|bỏ)|đừng|ngoài|trừ) [^,，、.;:!?()\n]*|[^\s、，。]+?\s?(?:抜き|なし|以外|빼고|없이|말고|は?(?:入れ|食べられ|だめ|ダメ))[^\s、，。]*|(?:不要|不放|不吃|不想吃|除了|[没沒]有|唔要|唔食)[^,，、。！？\s]*/giu;

/** The words of that by which a dish may be called. */
export const DISH_WORDS = /\p{Script=Latin}{4,}|\p{Script=Han}|[ァ-ー]{2,}|[가-힣]{2,}/gu;

/** Made the day before, but eaten now: "yesterday's pizza". */
export const LEFT_FROM =
  /(?<!\p{L})(?:(?:left ?over )?from (?:yesterday|last night)|(?:yesterday|last night)['’]?s(?! (?:breakfast|lunch|dinner|tea|supper|meal))|(?<!(?:essen|frühstück) )(?:von|vom) (?:vor)?gestern(?: abend)?|(?<!(?:dîner|déjeuner|repas) )d['’]hier(?: soir)?|(?<!(?:cena|comida|almuerzo|desayuno) )de (?:ayer|anoche)|(?<!(?:cena|pranzo|colazione) )di ieri(?: sera)?)(?!\p{L})|(?:昨日|昨夜)の残り|昨天剩|어제 (?:먹다 )?남은/giu;

/** "How many calories does a banana have?", but not "… did I have today?" */
export const CALORIES_OF =
  /(?:calories|kcal)(?: are(?: there)?)? (?:in|does|do|has) (?!(?:i|we|that|this|today|total|my)(?!\p{L}))|(?:kalorien|kcal) (?:hat|haben|(?:stecken|sind) in) (?!(?:ich|wir|heute)(?!\p{L}))|(?:calories|kcal) (?:(?:y a-t-il |il y a )?dans|a(?:-t-il)?|ont|contien(?:t|nent)) (?:une? |l[ea]s? |l['’]|des |du )|(?:calorías|kcal) (?:tienen?|hay en|llevan?) (?!hoy)|(?:calorie|kcal) (?:ha|hanno|ci sono in|contiene) (?:un|il |l[aoe'’]|i )|(?<!(?:nay|qua|giờ|mình|tôi) )(?:có|chứa) (?:bao nhiêu|mấy) (?:calo|kcal)|(?<!今日|昨日|今朝|ここまで|[朝昼夜食飯])(?:は|って|には?)(?:何|どのくらいの?|どれくらいの?)(?:キロ)?カロリー|(?<![今昨]天|[今昨]日|目前|一共|[总總]共)[有含](?:多少|几|幾多?)(?:[热熱]量|[大千]?卡)|(?<!오늘|어제|지금|까지)(?:은|는|에는?) (?:몇 ?칼로리|칼로리가? ?(?:얼마|몇))(?!.*먹)/iu;
