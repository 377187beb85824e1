/** As words of their own, where a language parts them. */
const apart = (latin: string[], east: string) =>
  new RegExp(`(?<!\\p{L})(?:${latin.join('|')})(?!\\p{L})|${east}`, 'giu');

/** What was bought, or is there: "got (milk)", "(milch) hab ich". Who took a coffee hasn't bought one. */
export const HAD = apart(
  [
    "(?:(?:i|we)(?:['’]ve| have)? )?(?:(?:still|already|just) )*(?:bought|got|picked up|grabbed|have)(?: (?:got|already|enough|some|plenty(?: of)?|lots of|loads of|both))*",
    "there(?:['’]s| is| are) (?:still |enough |plenty of )+",
    '(?:(?:ich|wir) )?habe?n?(?: (?:ich|wir))?(?: (?:schon|noch|genug|auch|alles?|reichlich))*',
    '(?:ist|sind|is) (?:(?:schon|noch|genug|alles?|reichlich) )*da',
    '(?:ein)?gekauft|geholt|besorgt|mitgenommen|mitgebracht',
    "(?:j['’]?en ai|on en a|j['’]ai|on a|nous avons|il y en a|il en reste)(?: (?:déjà|encore|assez|plein|bien))*",
    '(?:achetée?s?|pris(?:es?)?|récupérée?s?)(?! une? )',
    '(?:(?:ya|todavía|aún) )*(?:(?:l[oa]s? )?(?:tengo|tenemos)|hay|quedan?)(?: (?:ya|suficientes?|de sobra|todavía))*',
    '(?:(?:he|hemos) )?(?:comprado|cogido|traído)|compré|compramos|cogí|traje',
    "(?:(?:già|ancora) )*(?:(?:(?:ce )?(?:l['’]|l[iae] ))?(?:ho|abbiamo)|ce n['’]è|c['’]è|ci sono)(?: (?:già|ancora|abbastanza))*",
    'pres[oaie]|comprat[oaie]',
    '(?:(?:mình|tôi|nhà) )*(?:(?:vẫn )?còn(?: nhiều)?|(?:đã|vừa|mới) mua(?: được)?|(?:đã )?có(?: sẵn)?)(?: rồi)?',
  ],
  '買った|買いました|買ってき(?:た|ました)|(?:もう|まだ|家に)*(?:ある|あります)|샀(?:어요?|다|음)?|사 ?왔(?:어요?|다)?|(?:이미 |아직 |집에 )*있(?:어요?|음|다)|[买買](?:了|咗|到了?|好了|回[来來]了?)|(?:家里|家裡|屋企)?(?:已经|已經|都|[还還仲])?有(?![没沒])',
);

/** What is still to be bought, as somebody needs it or the shop had none. */
export const WANTED = apart(
  [
    '(?:(?:i|we) )?(?:(?:still|also|just|only) )*need(?! to)',
    "(?:they |there )?(?:had no|(?:did(?:n['’]?t| not)|could(?:n['’]?t| not)) (?:have|get|find)(?: any)?|were out of|(?:was|were) no)",
    '(?:(?:was|were|is|are) )?(?:out of stock|sold out|(?:still )?missing)',
    // Beside what is there: "I have eggs, only bread is left"
    '(?<=(?:have|got|bought) .*)(?:is|are) left',
    '(?:(?:ich|wir) )?brauche?n?(?: (?:ich|wir))?(?: (?:die|das|den))?(?: (?:noch|auch|dringend|unbedingt))*',
    "(?:es )?(?:gab(?:['’]?s| es)?|hatten (?:sie|die)|die hatten|sie hatten) (?:nicht|keine?n?)|war(?:en)? (?:aus(?:verkauft)?|alle|nicht da)|fehl(?:t|en)(?: noch)?",
    "(?:(?:j['’]ai|on a) (?:encore )?besoin d(?:e|u|es|['’])|il (?:me |nous )?(?:faut|manque)|manquent?)(?: (?:encore|toujours))*",
    "(?:il )?n?['’]?y avait (?:pas|plus)(?: de| d['’])?|ils (?:n['’])?avaient (?:pas|plus)(?: de| d['’])?|épuisée?s?",
    '(?:(?:todavía|aún|me|nos) )*(?:necesit(?:o|amos)|hacen? falta|faltan?)(?: (?:todavía|aún))?|no (?:había|tenían|quedaban?)|agotad[oa]s?',
    "(?:(?:mi|ci) )?(?:serv(?:e|ono)|manca(?:no)?)(?: ancora)?|non (?:c['’]era(?:no)?|avevano)|esaurit[oaie]",
    '(?:(?:mình|tôi|nhà|vẫn|còn) )*(?:cần|thiếu)(?: thêm)?|không (?:có|còn)|hết hàng',
  ],
  'まだ(?:いる|いります|必要)|必要|売り切れ(?:て(?:い)?た|だった)?|[はが]?なかった|(?:아직 )?필요(?:해요?|하다|함)?|품절(?:이었어요?)?|없었(?:어요?|다)|[还還仲]?(?:需要|[缺差])|[还還仲]要|[没沒]有?[货貨]|[卖賣]完了?|[没沒]有',
);

/** What is to go from the list: "(milk) off the list", "vergiss (die Milch)". */
export const STRUCK = apart(
  [
    '(?:cross|strike|scratch|delete|remove|forget)(?: (?:off|out|about))?|take(?= .*off )|off (?:the|my) list',
    'streich(?:en?)?|gestrichen|lösche?n?|vergiss|weg damit|(?:kann|können) weg|abhaken|von der liste',
    '(?:oublie|raye|enlève|supprime|retire)[rz]?|de (?:la|ma) liste',
    '(?:tacha|quita|borra|olvida|elimina)r?|de la lista',
    '(?:togli(?:ere)?|(?:cancella|elimina)(?:re)?|dimentica)|dalla lista',
    'bỏ(?: đi)?|x[oó][áa]|gạch',
  ],
  '(?:リストから)?(?:消して|外して)|(?:리스트에서 |목록에서 )?(?:빼|지워) ?줘|去掉|[删刪]掉?|[划劃]掉',
);

/** Behind these words stands another part of what is told: "eggs I have. Only bread …", "but …". */
export const PART_END = apart(
  [
    'only',
    'but',
    'nur',
    'aber',
    'seulement',
    'mais',
    'sólo',
    'solo',
    'pero',
    'soltanto',
    'ma',
    'però',
    'chỉ',
    'nhưng',
  ],
  '[.;!。；！]|でも|だけど|근데|하지만|但是?|不[过過]',
);

/** Where it was bought: "bei Rewe", "chez Lidl". */
export const AT_SHOP =
  /(?<!\p{L})(?:(?:at|from|beim?|vom|chez|en|au|alla|da|ở|tại) (?:the |der |dem )?|all['’])\p{L}[\p{L}'’&]*(?!\p{L})/giu;

/** What says nothing of its own beside all that. */
export const BESIDE_SHOPPING = apart(
  [
    'i|we|they|it|them|is|are|now|already|still|there|here|today|so|ok|okay|also|too|both|all|everything|some|the|a|an|my|our|n|and|anyway|finally|just|of|back|home|at home|packs?|bottles?|box(?:es)?|bags?',
    'ich|wir|sie|die|der|das|den|es|ist|sind|jetzt|schon|noch|da|heute|und|auch|alles?|beides|ein(?:e[nr]?)?|paar|meine?n?|ja|endlich|gerade|eh|halt|mal|bitte|war|zu ?hause|daheim|flaschen?|packung(?:en)?|packen',
    "je|on|ils?|elles?|l[ea]s?|l['’]|du|des?|d['’]|une?|et|aussi|déjà|encore|juste|c['’]est|tout|bon|enfin|là|en|à la maison|bouteilles?|paquets?",
    'yo|el|l[ao]s?|un[oa]?s?|del?|y|también|ya|todavía|todo|hoy|en casa|mi|botellas?|paquetes?',
    "io|il|l[oaei]|i|gli|un[oa]?|un['’]|del(?:l[aeo]|l['’])?|dei|di|e|anche|già|ancora|tutto|oggi|a casa|bottigli[ae]|pacch[io]",
    'mình|tôi|và|cũng|rồi|hôm nay|ở nhà|nữa|thì|mà|đã|chai|hộp|gói',
  ],
  '[はがをもとにで、，よねだ]|もう|まだ|今日|家|です|から|そして|あと|(?<!\\p{L})(?:은|는|이|가|을|를|와|과|랑|이랑|하고|도|만|오늘|집에|그리고|이미|아직|요)(?!\\p{L})|[我们們的了和跟也都就呢啦在把将將]|今天',
);

/** "What do I still need to buy?" */
export const ASKS_TO_BUY =
  /(?<!\p{L})(?:(?:need|have|got|left|supposed) to buy|(?:noch|muss|müssen|soll) (?:\p{L}+ )*(?:ein)?kaufen|(?:ein)?zu ?kaufen|à acheter|(?:dois|faut|devons) (?:encore )?acheter|(?:que|por|falta) comprar|(?:da|devo|manca) (?:ancora )?comprare|(?:cần|phải|còn) mua)(?!\p{L})|買う(?:もの|物|の)|買わな|사야|살 ?[거것]|[要得该該][买買]/iu;
