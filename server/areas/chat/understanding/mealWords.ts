import { remembered } from '../../../core/remembered';
import { amountIn } from './amountIn';
import { NUMBER } from './amountWords';
import { foodsIn, mealIn, type SaidFood } from './foodsIn';
import { BETWEEN, WEIGHT } from './foodWords';
import type { ChatLanguage } from './languageOf';
import { isPossible } from './likely';
import { namesFor } from './meaningOf';
import { plainWords } from './plainWords';
import { isAskedOfHealth } from './reserves';
import { anyOf, asWord, wordsFor } from './words';

/** What somebody tells of a meal that was entered for them. */
export type MealWords =
  | { kcal: number }
  /** It had these, and not those of `without`; `isOnly` when nothing else, `isBeside` when the others stay. */
  | { foods: SaidFood[]; without: SaidFood[]; isMore: boolean; isOnly: boolean; isBeside: boolean }
  /** So much of all. */
  | { share: number };

const MOST_KCAL = 20_000;

/** What wasn't told yet, and only `isGuessed`, may be anything: "pasta with tomato sauce". */
export function hearMeal(told: string, language: ChatLanguage, isGuessed = false): MealWords | null {
  const text = told.replace(INSTEAD_OF, '. no $<food>. ').replace(LEFT_FROM, '');
  // By "delicious" and "buy eggs" nobody calls what they had.
  const names = isPossible(text, language, /\.eat$|^food\.put/) ? namesFor('meal.eat', text, language) : [];
  const isKnown = (name: string) => name.split(BETWEEN).every((part) => foodsIn(part).length > 0);
  // Of 「食べなかった」 no part is a dish.
  const [gone = ''] = GONE.exec(text) ?? [];
  const isDish = (name: string) => isGuessed && amountIn(name) === null && !gone.includes(name);
  const dishes = names.filter((name) => isKnown(name) || isDish(name));
  const rest = [...dishes, ...foodsIn(text).map(({ words }) => words)].reduce(
    (left, name) => left.replace(name, ' · '),
    plainWords(text),
  );
  // "My son ate the fries", "the soup was good" and "rice at 3" say more than what was eaten.
  if (FOOD_WAS.test(rest) || /[\p{L}\d]/u.test(rest.replace(aroundFoods(language), ' '))) return null;
  if (isAskedOfHealth(text.replace(NOTHING, ''), language)) return null;
  const said = KCAL.exec(text)?.[1];
  if (said) {
    const kcal = Math.round(Number(said.replace(/[.,\s](?=\d{3})/g, '').replace(',', '.')));
    return kcal <= MOST_KCAL ? { kcal } : null;
  }
  // "No, it was two eggs" denies no egg, and neither does "two eggs not three".
  const clauses = text.split(CLAUSES).flatMap((clause) => {
    const parts = clause.split(BEFORE_NOT);
    return parts.every((part) => foodsIn(part).length || amountIn(part)) ? parts : clause;
  });
  const isWithout = (clause: string) => WITHOUT.test(clause) || UNEATEN.test(clause);
  const without = clauses.filter(isWithout).flatMap(foodsIn);
  const foods = clauses.filter((clause) => !isWithout(clause)).flatMap(foodsIn);
  if (foods.length + without.length > 0) {
    // "Pasta plus a coffee" is all of what was only guessed, "plus a coffee" came with it.
    const isMore = ALSO.test(text) && !(isGuessed && foods.length > 1);
    // "No more eggs" is said of the fridge, and water of what was drunk.
    if ((isMore || foods.length) && foods.every(({ food }) => food === 'water')) return null;
    const isNew = isGuessed && !without.length && !names.every(isKnown);
    const isBeside = isMore || without.length > 0 || (!isGuessed && NEXT_MEAL.test(text));
    return {
      foods: isNew ? mealIn(text, language) : foods,
      without,
      isMore,
      isOnly: ONLY.test(text),
      isBeside,
    };
  }
  if (GONE.test(text)) return { share: 0 };
  // Half of what nobody has told yet is anybody's guess.
  const share = isGuessed || WITHOUT.test(text) ? null : amountIn(text);
  // "It was two kebabs" tells of another meal.
  const isShare = share && (share < 1 || (share <= 5 && AS_MUCH.test(text)));
  return isShare ? { share: UNEATEN.test(text) ? Math.max(0, 1 - share) : share } : null;
}

const AS_MUCH = asWord('asMuch');

/** It only asks in other sentences: 「什么都没吃」. */
const NOTHING = anyOf('nothing');
/** What was left on the plate, but not what was left of it before. */
const UNEATEN = asWord('uneaten');

const INSTEAD_OF =
  /(?<!\p{L})(?:instead of|(?:an)?statt|au lieu d(?:e la|es|u|e)|en (?:vez|lugar) del?|invece (?:di|del(?:la|lo)?)|thay vì) (?:the |la |el |l['’])?(?<food>bánh \p{L}+|\p{L}+)/giu;
const CLAUSES =
  /(?<!\p{L})(?:and|et|y|e)(?= (?:i |j['’]ai |he |ho )?(?:left|laissé|dej|lasciat))|(?<=gegessen )und|(?<=食べて)(?!い?(?:ない|なか|ません))|(?<=먹고)|[,;.!?，。；！？、]|(?<!\p{L})(?:but|sondern|aber|mais|sino|pero|ma|bensì|nhưng|mà)(?!\p{L})|而是|但|(?<=じゃなくて|ではなくて|代わりに|말고|대신|아니라|아니고)/iu;
const KCAL =
  /(\d{1,3}(?:[.,\s]\d{3})+(?:[.,]\d{1,2})?(?!\d)|\d+(?:[.,]\d+)?)\s*(?:k?cal(?![\p{L}])|kilo?[ck]alor\p{L}*|[ck]alor\p{L}*|calo(?!\p{L})|大卡|千卡|卡|キロカロリー|カロリー|칼로리|킬로칼로리)/iu;
const WITHOUT = asWord('without');
/** The whole meal is none. */
const GONE = asWord('mealGone');
const ALSO = asWord('also');

/** "For lunch I had pasta", other than "no, it was pasta for lunch". */
const NEXT_MEAL = new RegExp(
  `^(?!(?:no|not|nope|actually|sorry|wait|it was|nein|nee|nicht|doch|eigentlich|es war|non|pas|en fait|c['’]était|perdón|en realidad|era|anzi|scusa|không|thật ra)(?!\\p{L})|いや|違|実は|아니|사실|不|唔|其[实實]).*(?:${wordsFor('nextMeal')})`,
  'iu',
);

/** "The chicken was tofu" */
const FOOD_WAS =
  /· +(?:(?:was|were|war(?:en)?|était|eran?|fue(?:ron)?|erano|là) [^·,]*·|(?:是|係|は|[은는]) *·)/iu;
const BEFORE_NOT = / (?=(?:not|no|nicht|kein\p{L}*|pas|non|không) )|(?=不是|唔係)/u;
const ONLY = asWord('only');

/** What stands around the foods where somebody tells plainly what they had, or corrects that. */
const AROUND: Partial<Record<ChatLanguage, string>> = {
  en: "(?:i|we)(?:['’]ve| have(?= (?:only |just )?(?:had|eaten)))?|it(?:['’]s| is)?|(?:it|that) to|that(?:['’]s| is)?|this|there|my (?:meal|lunch|dinner|breakfast|snack|supper)|the|an?|some|any|of|for|on|in|with|and|but|just|only|actually|sorry|oh|make|(?:correct|change) (?:it|that)|was|were|had|ate|eaten|drank|today|this (?:morning|evening)|tonight|at (?:home|work|lunch|dinner|breakfast|noon)|meal|lunch|dinner|breakfast|supper|snack|anything|yet|about|bowls?|plates?|glass(?:es)?|cups?|bottles?|cans?|slices?|pieces?|portions?|small|large|big|a (?:little|bit)|as much|at all",
  de: 'ich|wir|es|das|da|d(?:er|ie|en|em)|zu[mr]?|mein (?:essen|frühstück|mittagessen|abendessen)|hab(?:en?)?|hatten?|war(?:en)?|gab|gegessen|getrunken|gehabt|aß(?:en)?|nur|bloß|eigentlich|doch|sorry|heute(?: (?:morgen|früh|mittag|abend))?|gerade|eben|vo[nm]|mit|und|aber|sondern|füge?|nimm|mach|liegen|(?:mittag|abend)?essen|frühstück|mittags?|abends?|etwa|tassen?|gl(?:as|äser)|teller|schalen?|schüsseln?|flaschen?|stücke?|scheiben?|portion(?:en)?|kleine[nrs]?|große[nrs]?|bisschen|etwas|(?:gar|überhaupt)(?= n)',
  fr: "j(?:e n)?['’]ai|je|(?:on (?:n['’])?a|nous (?:n['’])?avons)(?! plus)|(?:je )?l['’]ai|c['’](?:est|était|étaient)|ce n['’]était|il (?:n['’])?y avait|ça(?: fait)?|l[ea]s?|[ldn]['’]|une?|du|des?|aux?|à (?:la|midi)|mangé|bu|pris|eu|seulement|juste|que|ne|en fait|désolée?|aujourd['’]hui|ce (?:matin|midi|soir)|pour|avec|et|mais|mets|repas|petit[- ]déj\\p{L}*|déjeuner|dîner|environ|tasses?|verres?|bols?|assiettes?|bouteilles?|tranches?|parts?|portions?|morceaux?|petite?s?|grande?s?|(?:un )?peu|(?<=rien (?:mangé )?du )tout",
  es: 'yo|me|(?:he|hemos|comí|comimos|bebí|tomé|tomamos|almorcé|cené|desayuné)|comido|bebido|tomado|eran?|fue(?:ron)?|son|es|había|eso|esto|el|l[ao]s?|un[oa]?s?|del?|(?<!era )s[oó]lo|solamente|en (?:realidad|el (?:desayuno|almuerzo)|la (?:comida|cena))|perdón|hoy|esta (?:mañana|tarde|noche)|para (?:comer|cenar|desayunar)|con|y|pero|sino|pon|comida|cena|desayuno|almuerzo|tazas?|vasos?|platos?|copas?|botellas?|rebanadas?|trozos?|porci(?:ón|ones)|raci(?:ón|ones)|pequeñ[oa]s?|grandes?|poco',
  it: "io|proprio(?= niente)|(?:l['’])?ho|abbiamo|mangiat[oaie]|bevut[oaie]|pres[oaie]|era(?:no)?|è|sono|c['’]era(?:no)?|quest[oa]|i|il|l[oae]|gli|l['’]|un[oa]?|un['’]|di|de(?:l|llo|lla|lle|ll['’]|i|gli)|sol(?:o|tanto)|in realtà|scusa|oggi|stamattina|stasera|[ap]er? (?:pranzo|cena|colazione)|con|e|ma|bensì|metti|pasto|pranzo|cena|colazione|circa|tazz(?:in)?[ae]|bicchier[ei]|piatt[oi]|ciotol[ae]|bottigli[ae]|fett[ae]|pezz[oi]|porzion[ei]|piccol[oaie]|grand[ei]|po['’]",
  vi: 'mình|tôi|tớ|em|tui|đã|vừa|mới|ăn|uống|là|có|không phải|cái|quả|trái|tô|bát|chén|đĩa|dĩa|ly|cốc|chai|lon|lát|miếng|phần|suất|chỉ|thôi|rồi|bữa|này|hôm nay|(?:sáng|trưa|tối)(?: nay)?|thật ra|xin lỗi|khoảng|và|với|nhưng|mà|nhỏ|lớn|đi|gì(?: (?:cả|hết))?',
};
const AROUND_IN_EAST =
  '(?<=残し)(?:まし)?た|(?:食べ|飲み|いただき)ました|食べた(?!い)|飲んだ|でした|です|だった(?!ら)|だけ(?!ど)|しか|じゃなくて|ではなく|に?して|(?:お?昼|朝|夜|夕|晩)(?:ご飯|ごはん|食)?|今日|今朝|実は|ごめん|くらい|ぐらい|私|僕|俺|人前|切れ|[はがをもとにでのや個つ杯枚本皿玉膳缶粒分約て]|何(?=も)' +
  '|我[们們哋]?|一共|其[实實]|(?:早|午|晚|中)[饭飯餐]|中午|今[天日早晚]|早上|晚上|改成|而是|但|(?<=[还還仲]|[没沒](?!.*了))有|(?<=剩)下|什[么麼]|啥|乜嘢?|(?<=[吃食][过過]?)(?:[东東]西|嘢)|(?<=食)過|大概|左右|路里|[都吃喝食飲饮了咗的嘅是係系只就个個碗杯份片块塊盘盤碟条條隻根颗顆粒瓶罐吧和跟同]' +
  '|(?:먹|마셨|남[겼긴]|없)?(?:이?었|겼|였)?(?:어요?|습니다|음)(?=[\\s.!]|$)|(?:이?야|이?에요|예요|입니다)(?=[\\s.!]|$)|마셨|(?:나|저|우리)[는도]?(?= )|[내제]가|오늘|아침|점심|저녁|사실|아무것도|그냥|하고|이?랑|으?로|정도|그릇|조각|접시|공기|인분|해 ?줘|고(?=[\\s.!]|$)|[은는이가을를도만의에와과개잔병캔줄장쪽다](?=[\\s.!,]|$)';

const aroundFoods = remembered(20, (language: ChatLanguage) => {
  const others = [KCAL, WEIGHT, GONE, WITHOUT, UNEATEN, ALSO, AS_MUCH, NUMBER].map(({ source }) => source);
  const own = `(?<!\\p{L})(?:${AROUND[language] ?? AROUND.en})(?!\\p{L})`;
  return new RegExp([own, ...others, AROUND_IN_EAST].map((words) => `(?:${words})`).join('|'), 'giu');
});

/** That somebody is to think of the meals to come for them: "make me a meal plan", but not "make the meal plan". */
export const MEAL_PLAN =
  /(?<!\p{L})(?:make|give|create|write|plan|build|suggest) (?:me|us) (?:[\p{L}\d-]+ ){0,3}(?:meal ?plan|menu|meals)|(?<!\p{L})(?:mach|erstelle?|schreibe?|gib|plane?) (?:mir|uns) .*(?:essens|speise|menü|wochen|koch)plan|(?<!\p{L})(?:fais|prépare|propose|donne|planifie)[- ](?:moi|nous) .*(?:menus?|repas)(?!\p{L})|(?<!\p{L})(?:ha[zg]|prepára|prepara|da|planifíca)(?:me|nos) .*(?:menú|menu)(?!\p{L})|(?<!\p{L})(?:fa|prepara|da|pianifica)m?[mc]i .*men[ùu](?!\p{L})|(?:lên|làm|soạn) thực đơn .*(?:giúp|cho) (?:mình|tôi|em|tớ)|献立.*(?:立てて|考えて|作って|決めて)|식단.*(?:짜|추천해|만들어) ?(?:줘|주세요)|[帮幫給给]我.*[菜餐][单單]/iu;

/** What is to be eaten on a day that was named: "(Saturday) we're having lasagne", 「(土曜日は)ラザニアにしよう」. */
export const PLANNED_MEAL =
  /^(?:(?:we(?:['’]ll| will| are|['’]re)?|i(?:['’]ll| will| am|['’]m)?|let['’]?s|it['’]?s) (?:(?:be )?(?:have|having|make|making|cook|cooking|eat|eating|do|doing) )?|(?:gibt(?: es|['’]?s)|(?:es )?gibt|(?:mache?n?|koche?n?|essen?) (?:ich|wir)|(?:ich|wir) (?:mache?n?|koche?n?|essen?)) (?:mal )?|(?:on (?:mange|fait|se fait)|je (?:fais|prépare)|c['’]est|ce sera) (?:des? |du |de la |un |une |les )?|(?:cenamos|comemos|hacemos|hago|cocino|hay|toca) |(?:facciamo|faccio|mangiamo|cuciniamo|cucino|si mangia|c['’]è) (?:i |le |la |il |gli |l['’])?|(?:mình |nhà mình |cả nhà )?(?:ăn|nấu|làm) |(?:我[们們哋]?)?(?:吃|食|包|煮|做)(?:[个個])?)?(?<dish>.+?)(?:\s*(?:nhé|nha|đi|吧|啦|喇|にしよう(?:かな)?|にする|を?(?:食べる|作る|食べよう|作ろう)|(?:을|를)? ?(?:먹자|먹을래|먹기|해 ?먹자|만들자)))?$/iu;

/** What such a dish would have to be without, or made with, that nobody can tell here. */
const OTHER_DIET = anyOf('otherDiet');

/** How somebody wants to eat, and which dishes are so by their names or by what they are made of. */
export const DIETS: [asked: RegExp, fitting: RegExp][] = [
  [OTHER_DIET, /(?!)/],
  [
    /(?<!\p{L})(?:vegetari\p{L}*|végétari\p{L}*|veggie|meat-?free|meatless|(?:without|no|nothing with|not meat|not with) meat|(?:ohne|kein|nichts mit) fleisch|fleischlos|sans viande|sin carne|senza carne|(?:món|đồ|ăn|nấu) (?:\p{L}+ )?chay|không thịt)(?!\p{L})|ベジタリアン|菜食|肉(?:なし|抜き|以外)|고기 ?(?:빼고|없이|말고)|채식|素食|[吃食]素|不[吃要放]肉/iu,
    /^(?!.*(?:chicken|turkey|beef|pork|bacon|ham(?!\p{L})|mince|sausage|chorizo|tuna|salmon|cod|fish|prawn|goose|bolognese|hähnchen|huhn|hühn|pute|gans|hack|wurst|würst|speck|schinken|braten|fleisch|lachs|fisch|poulet|chapon|viande|jambon|lardon|saucisse|thon|saumon|poisson|dinde|porc|croque|carbonara|pollo|pavo|carne|jamón|panceta|atún|salmón|pescado|cocido|sándwich mixto|tacchino|macinat|tonno|pancetta|salmone|pesce|prosciutto|salsicci|cotechino|ragù|bò(?!\p{L})|gà|thịt|trứng|ốp la|tôm|cá(?!\p{L})(?! chua)|lạp|xúc xích|chả|giò|gỏi cuốn|bánh chưng|bún xào|肉|豚|鶏|牛|ベーコン|ツナ|鮭|魚|ハム|麻婆|お好み|焼きそば|焼きうどん|참치|돼지|제육|닭|고기|햄|소시지|어묵|생선|만두|만둣|잡채|찌개|肉|鸡|雞(?!蛋)|虾|蝦|鱼|魚|腊肠|臘腸|火腿|饺|餃|排骨|鮪)).*/iu,
  ],
  [
    /(?<!\p{L})(?:(?:some|any)thing light|light (?:dinner|lunch|meal|supper)|(?:et)?was leichtes|leichtes (?:\p{L}*essen|gericht)|léger|léger[es]*|liger\p{L}*|leggero|thanh đạm|nhẹ bụng|nhẹ nhàng)(?!\p{L})|さっぱり|あっさり|軽め|軽い(?:もの|ご飯|夕)|가벼운|가볍게|담백|清淡|[轻輕]食/iu,
    /salad|soup|omelette|veg|salat|suppe|gemüse|omelett|salade|soupe|légume|ensalada|crema|verdura|tortilla francesa|plancha|insalata|zuppa|vellutata|frittata|canh|gỏi|rau|サラダ|豆腐ステーキ|焼き魚|ホイル|野菜炒め|샐러드|국(?!수)|두부조림|비빔밥|生菜|凉拌|涼拌|番茄炒蛋|青菜|白菜|高麗菜|冬瓜|蘿蔔/iu,
  ],
];

/** "But no onions", "other than soup" */
export const WITHOUT_IT =
  /(?<!\p{L})(?:no(?! (?:idea|clue|time|energy|ideas)(?!\p{L}))|without|(?:other|anything) (?:than|but)|apart from|ohne|keine?n?(?! (?:ahnung|idee|lust|zeit)(?!\p{L}))|au(?:ß|ss)er|sans|pas d(?:e |es |['’])|autre(?: chose)? qu[e'’]|à part|sauf|sin|aparte de|excepto|senza|niente|non sia|a parte|tranne|không (?:có|ăn|cho|bỏ)|đừng|ngoài|trừ) [^,，、.;:!?()\n]*|[^\s、，。]+?\s?(?:抜き|なし|以外|빼고|없이|말고|は?(?:入れ|食べられ|だめ|ダメ))[^\s、，。]*|(?:不要|不放|不吃|不想吃|除了|[没沒]有|唔要|唔食)[^,，、。！？\s]*/giu;

/** Made the day before, but eaten now: "yesterday's pizza". */
export const LEFT_FROM =
  /(?<!\p{L})(?:(?:left ?over )?from (?:yesterday|last night)|(?:yesterday|last night)['’]?s(?! (?:breakfast|lunch|dinner|tea|supper|meal))|(?<!(?:essen|frühstück) )(?:von|vom) (?:vor)?gestern(?: abend)?|(?<!(?:dîner|déjeuner|repas) )d['’]hier(?: soir)?|(?<!(?:cena|comida|almuerzo|desayuno) )de (?:ayer|anoche)|(?<!(?:cena|pranzo|colazione) )di ieri(?: sera)?)(?!\p{L})|(?:昨日|昨夜)の残り|昨天剩|어제 (?:먹다 )?남은/giu;

/** It was somebody else who took, ate or drank it: "my son took his Ritalin", "die Kinder haben Nudeln gegessen". */
export const BY_OTHERS = new RegExp(
  `^(?:(?:my|our|the|his|her|mein|unser|ihr)(?:e|er)? |die |der |(?:m|s)(?:on|a|es) |(?:notre|nos|les?|la|l['’]) ?|(?:mis?|nuestr[oa]s?|el|l[ao]s) |(?:il|i|le|la) ?(?:mi[oae]i?|nostr[oaie])? ?|(?:mi[oae]i?|nostr[oaie]) )?(?:(?:little|big|older|younger|old|klein|groß|petit|grand|pequeñ|piccol)\\p{L}* )?(?:${[
    's?he|friends?|aunt|uncle|grandsons?|granddaughters?|sons?|daughters?|kids?|child(?:ren)?|baby|wife|husband|partner|boyfriend|girlfriend|mum|mom|mother|dad|father|sister|brother|grand(?:ma|pa|mother|father)|dogs?|cats?',
    'tante|onkel|enkel(?:in)?|sohn|söhne|tochter|töchter|kind(?:er)?|frau|mann|freund(?:in)?|mama|mutter|papa|vater|schwester|bruder|oma|opa|hund|katze',
    'oncle|fils|filles?|enfants?|bébé|femme|mari|copain|copine|maman|mère|papa|père|sœur|frère|mamie|papi|chien|chat',
    'ella|tí[oa]|niet[oa]s?|hij[oa]s?|niñ[oa]s?|bebé|mujer|esposa|marido|novi[oa]|mamá|madre|papá|padre|herman[oa]|abuel[oa]|perr[oa]|gat[oa]',
    'figli[oa]?|bambin[oaie]|moglie|marito|ragazz[oa]|mamma|madre|papà|padre|sorella|fratello|nonn[oa]|cane|gatt[oa]',
  ].join('|')})(?!\\p{L}|,)(?! (?:and i|und ich|et moi|y yo|e io|ed io)(?!\\p{L}))` +
    '|^(?:(?:các |mấy |lũ |bọn )?(?:con(?: (?:trai|gái|chó|mèo))?|bọn nhỏ|vợ|chồng|mẹ|bố|ba|má|anh trai|em trai|em gái|chị gái|bạn trai|bạn gái)(?: (?:mình|tôi|em|tớ|anh))?) (?:đã |vừa |mới )?(?:ăn|uống)' +
    '|^(?!(?:i|we|je|j|on|ich|wir|yo|io) )\\p{L}+ (?:(?:just )?(?:took|had|has (?:taken|had)) (?:his|her|their)|hat (?:\\p{L}+ ){0,2}(?:seine?|ihre?)[nmrs]?|a (?:pris|eu) (?:sa|son|ses)|(?:se )?(?:ha tomado|tomó) sus?|ha preso (?:il suo|la sua|le sue|i suoi))(?!\\p{L})' +
    '|^[^\\s、。]{1,8}(?:さん|ちゃん|くん|君)[はがも]' +
    '|^(?:うちの|私の)?(?:息子|娘|子供|子ども|妻|夫|旦那|嫁|母|父|お?母さん|お?父さん|姉|妹|兄|弟|祖母|祖父|犬|猫)(?:たち|達)?[はがも]' +
    '|^(?:우리 |제 |내 )?(?:아들|딸|애들?|아이들?|아기|아내|남편|엄마|아빠|어머니|아버지|언니|누나|오빠|형|동생|할머니|할아버지|강아지|개|고양이)(?:[은는이가도]|이가)? ' +
    '|^(?:我(?:的|[们們]家?)?)?(?:[儿兒]子|女[儿兒]|孩子[们們]?|[宝寶][宝寶]|老婆|老公|妻子|丈夫|[妈媽]{1,2}|爸{1,2}|姐{1,2}|妹{1,2}|哥{1,2}|弟{1,2}|奶奶|[爷爺]{2}|狗狗?|[猫貓]{1,2})(?![做煮买買给給的和跟])',
  'iu',
);

/** Nobody has had it yet. */
const TO_COME = asWord('toCome');

/** Somebody else had it, or nobody yet. */
export const NOT_HAD = new RegExp(`${BY_OTHERS.source}|${TO_COME.source}`, 'iu');
