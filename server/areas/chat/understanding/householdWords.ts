import { NUMBER } from './amountWords';
import { MENDED } from './correctionWords';
import { ALL_BUT } from './doseWords';
import { TO_BUY } from './goodUntilWords';
import { EXCEPTION, NEARLY, NOT } from './reserveWords';

export const FRIDGE =
  /fridge|refrigerator|freezer|kühlschrank|gefrierfach|gefrierschrank|frigo(?:rífico|rifero)?|réfrigérateur|congélateur|nevera|refrigerador|congelador|tủ lạnh|tủ đông|ngăn (?:đá|mát|đông)|冷蔵庫|冷凍庫|냉장고|냉동실|冰箱|雪櫃|冰櫃|冰柜|放(?:[进進到在]|了)*冷[冻凍]/i;

/** "To my fridge and my shopping list" */
export const TO_BOTH = new RegExp(
  `(?:${FRIDGE.source})[^.!?]*?(?:(?<!\\p{L})(?:and|und|et|y|e|và|plus)\\s|[、,，和跟與]|と|하고|이?랑)[^.!?]*?(?:(?<!\\p{L})(?:list|einkaufsliste|liste|einkaufszettel|lista|danh sách)(?!\\p{L})|リスト|목록|[清单單]{2})`,
  'iu',
);

export const CABINET =
  /cabinet|cupboard|pantry|larder|speisekammer|garde-manger|cellier|パントリー|팬트리|household supplies|(?<!kühl|gefrier)schrank|vorräten?|vorrat|armoire|placard|armario|despensa|armadio|dispensa|tủ (?:đồ|thuốc)|medicine chest|hausapotheke|botiquín|薬箱|약(?:상자|통)|[药藥]箱|キャビネット|戸棚|캐비닛|수납장|橱柜|櫥櫃|柜子|櫃子|储物柜|儲物櫃/i;

const PLACES = `${FRIDGE.source}|${CABINET.source}`;
/** "Add toast to my fridge", whatever it is. */
export const ADDED_THERE = new RegExp(
  `^(?:add|füge?|ajoute[rz]?|añad[ea]|agreg[au]e?|aggiungi|thêm) .+ (?:(?:(?:in)?to|in|zum|zu|au|à|dans|al?|alla|en|nel|nella|vào) (?:\\p{L}+ )?|all['’])(?:${PLACES})(?: hinzu)?$|^(?:${PLACES})[にへ에] ?.*(?:追加|추가)|(?:加|添加)[到进進入]+(?:我的?)?(?:${PLACES})|${TO_BOTH.source}`,
  'iu',
);

/** "Milk in the fridge and batteries in the cabinet" */
export const TO_EACH = new RegExp(`^(?=.*(?:${FRIDGE.source}))(?=.*(?:${CABINET.source}))`, 'ius');

export const FREEZER =
  /(?<!out of (?:the |my |our )?)freezer|gefrier|congél|congelador|freezer|ngăn (?:đá|đông)|tủ đông|冷[凍冻]|(?<!果)[冻凍][了起]|냉동/i;

/** What was thrown away, or ought to be, was not eaten. */
export const WASTED =
  /(?<!\p{L})(?:thr[eo]w\p{L}* (?:.* )?(?:out|away)|bin(?:ned|ning)?|dodgy|toss(?:ed)?|chucked|trash(?:ed)?|mou?ld\p{L}*|rott\p{L}+|spoil\p{L}*|slimy|expired|(?:(?:is|was|are|were|smell\p{L}*|gone|went) )(?:off|bad)|broken?|cracked|smashed|kaputt|zerbrochen|cassée?s?|rot[oa]s?|vỡ|bể|down the (?:sink|drain)|weg(?:ge)?(?:w[eo]rf|schm[ei]i?[sß]+|kipp|schütt)\p{L}*|entsorgt?|müll|(?:ver)?schimm\p{L}*|ver(?:dorben|gammelt|fault)|schlecht|abgelaufen|jet(?:é|er)\p{L}*|poubelle|pourri\p{L}*|mois[ie]\p{L}*|périmée?s?|tir(?:é|ad[oa]s?|ar|amos|a)|basura|podrid\p{L}*|moho|caducad\p{L}*|estropead\p{L}*|mal[oa]s?|butt(?:at[oaie]|are|o)|(?:patt|spazz)\p{L}+|muffa|marci\p{L}*|scadut\p{L}*|andat[oaie] a male|vứt|quăng|(?:đổ|bỏ) (?:.* )?đi|hỏng|hư|thiu|mốc|ôi)(?!\p{L})|捨て|腐[っり]|カビ|傷ん|割れ|期限切れ|깨[졌진져]|[碎破]了|(?<![아어여셔써해] ?)버[렸려리린림]|상했|상한|상해서|곰팡|썩|扔|丢|丟|倒[掉了]|坏了|壞了|[烂爛馊餿]|臭了|[发發]霉|[过過]期/iu;

/** Nobody needs another of what they threw away, nor of what is left. */
export const UNWANTED = new RegExp(`${WASTED.source}|${EXCEPTION.source}`, 'iu');

/** That there has to be a new one. */
export const ANEW =
  /(?<!\p{L})(?:need|new|another|neue[nrs]?|brauch\p{L}*|nach(?:kaufen|schub)|il (?:en )?faut|rachet\p{L}*|nouve\p{L}+|hay que|comprar|nuev[oa]s?|(?:ri)?comprar\p{L}*|nuov[oaie]|serv(?:e|ono)|mua|mới)(?!\p{L})|買わ|買い|新し|사야|새로|[要得再]买|[要得再]買|新的/iu;

/** That it came, rather than what is told of it: "I bought milk that is good until Friday". */
export const CAME =
  /(?<!\p{L})(?:bought|got|picked up|(?:ein)?gekauft|geholt|besorgt|mitgebracht|achetée?s?|pris|traíd[oa]s?|traje|compr(?:é|ó|amos|aron|ad[oa]s?|at[oaie])|preso|(?:mới|vừa|đã) mua|(?:mới|vừa) (?:đi )?(?:chợ|siêu thị)|mua.* (?:rồi|về|xong))(?!\p{L})|買(?:った|って[きあ]|い足し|[了咗回到好])|[了回到好]買|샀|사 ?왔|买.*[了回到好]|[回到]来/iu;

/** What tells of which sort it is: "turrón (del blando)", but not "pan (de camino)". */
export const OF_SORT = `(?: del (?!(?:nuevo|camino|paso|vuelta|oferta|cena|comida|almuerzo|desayuno|postre|merienda|ayer|nevera|s[úu]per|mercado|frigo)(?!\\p{L}))\\p{L}+(?=\\s*(?:$|[,.;])| y ))?`;

/** What is no name of a thing: "all of it in the fridge", "bought all", 「2リットル」. */
export const NO_THING = new RegExp(
  `${FRIDGE.source}|^(?:all(?:es)?|everything|tou(?:t|s)|tod[oa]s?|tutt[oi]|tất cả|全部|都|전부|다|リットル|グラム|キロ|${CAME.source})$`,
  'iu',
);

/** Some is left, though not for long: "the butter lasts until tomorrow". */
export const LOW =
  /(?<!\p{L})(?:almost|nearly|running|soon|low|fast|lasts?|enough for|bald|knapp|reich(?:t|en)|bientôt|presque|suffi\p{L}*|casi|alcanza\p{L}*|quasi|sta|stanno|basta\p{L}*|sắp|gần|đủ)(?!\p{L})|快|[够夠]|足り|そろそろ|もうすぐ|거의/iu;

/** Nothing is left. */
export const GONE =
  /(?:(?<!\p{L})(?:out of|ran out|gone|empty|used up|finished|no more|no .+ left|leer|alle|aufgebraucht|ausgegangen|kein\p{L}* .*mehr|plus d(?:e|u|['’](?=\p{L})\p{L}+)|vides?|finie?s?|épuisée?s?|(?:no|ya no) (?:nos |me )?(?:queda\p{L}*|hay)|acabado|terminado|agotad\p{L}+|vací[oa]s?|vuot[oaie]|finit[oaie]|terminat[oaie]|non (?:c'è|ci sono|abbiamo) più|hết|không còn)(?!\p{L})|[没沒](?:有?|有.{1,5})了|[完光空]了|なくな|切れ|(?:[がはも]|もう)(?:ない|ありません)|空(?:っぽ|だ|です|に)|떨어졌|떨어짐|비었|다 ?썼|없)/iu;

export const NOT_LOW_BUT_GONE = new RegExp(`^(?!.*(?:${LOW.source})).*(?:${GONE.source})`, 'isu');

/** What somebody wants to know of the last days. */
export const EXPIRING =
  /(?<!\p{L})(?:expir|go(?:es|ing)? (?:off|bad)|läuft .*ab|ablauf|schlecht|périm|caduc|venc|scad|hết hạn)|期限|기한|[过過到]期/iu;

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
export const USED =
  /(?<!\p{L})(?:(?:take|took|taken|remove[ds]?) .+ (?:out of|from|off)|(?:nimm|nehme?|entfern\p{L}*|streiche?|hole?) .+ aus|(?:he)?(?:raus)?genommen|(?:enl[eè]v|retir|pren(?:ds?|ez)|pris|sor[st])\p{L}* .+ (?:du|dans le)|threw|thrown|binned|tossed|chucked|weg(?:ge)?\p{L}+|entsorgt|jeté\p{L}*|poubelle|tiré|tirad[oa]s?|buttat\p{L}+|vứt|ate|eaten|drank|drunk|had|used|finished|fried|cooked|baked|(?:\p{L}+)?(?:gegessen|getrunken|braucht|gebraten|gekocht)|verkocht|verputzt|mang\p{L}+|bue?s?|utilisé\p{L}*|fini\p{L}*|cuit\p{L}*|com[ií]\p{L}*|beb\p{L}+|usad[oa]s?|usé|gastad\p{L}+|freír|mangiat\p{L}+|bevut\p{L}+|usat\p{L}+|finit\p{L}+|fritt\p{L}+|ăn|uống|dùng|chiên|nấu)(?!\p{L})|捨て|食べ|飲|使|焼|버렸|버림|扔|倒|먹|마셨|마셔|썼|부쳤|[拿取](?:出|走)|(?<=冰箱.*)拿了|食[咗晒]|吃|喝|用|煎|煮|炒/iu;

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
const TAKEN_OUT =
  /(?<!\p{L})(?:(?:t[ao]ke?|taken|taking|got|grab\p{L}*|pull\p{L}*|remov\p{L}*)(?: .+)? (?:out of|from) (?:the |my |our )?(?:fridge|freezer)|aus de[mr] (?:kühlschrank|gefrier\p{L}+)(?: (?:raus)?(?:ge)?n[eo]m\p{L}*| (?:raus)?(?:ge)?holt?)?|(?:sor[st]|pri[st]|prend|retir|enl[eè]v)\p{L}*(?: .+)? (?:du|de mon|dans le) (?:frigo|réfrigérateur|congélateur)|(?:sa[cq]|co[gj]|tom|retir|quit)\p{L}*(?: .+)? del? (?:la )?(?:nevera|frigo\p{L}*|refrigerador|congelador)|(?:pres|prend|tolt|togli|tir)\p{L}*(?: .+)? dal (?:frigo\p{L}*|congelatore|freezer)|lấy(?: .+)? (?:khỏi|từ|trong) tủ (?:lạnh|đông))(?!\p{L})|冷[蔵凍]庫から.*(?:出|取|使)|냉(?:장고|동실)에서.*(?:꺼[내냈냄]|[뺐뺌])|[从從](?:冰[箱柜櫃]|雪櫃).*[拿取]/iu;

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

/** "We ate all of it". */
export const ALL =
  /(?<!\p{L})(?:all|everything|no more|no .+ left|up|out of(?! (?:the|my|our) (?:fridge|freezer|cup))|gone|finished|last(?! (?:night|week|month|time|\p{L}+day))|letzten?(?! (?:nacht|woche|monat|tage?|mal))|(?<=les? |la |l['’])derni\p{L}+|últim[oa]s?(?! (?:noche|semana|vez|días))|ultim[oaie](?! (?:notte|settimana|volta|giorni))|alles?|(?<=^\p{L}+ (?:ist|sind) )leer|aufgebraucht|aufgegessen|ausgetrunken|kein\p{L}*|tout\p{L}*|tous|plus|finie?s?|tod[oa]s?|no (?:quedan?|hay)|acabado|agotad\p{L}+|tutt\p{L}+|finit\p{L}+|non (?:c['’]è|ci sono|abbiamo) più|hết|không còn|tất cả)(?!\p{L})|全部|最[後后](?=の?\p{L})|마지막|都|完|光|[没沒]有?了|なくな|(?:[がはも]|もう)(?:ない|ありません)|없|切れ|きった|切った|[食飲用]晒|다\s|모두|떨어/iu;

/** What was named last, all of it: "ate it", "je les ai mangés", 「食べちゃった」. */
export const THE_LAST =
  /(?<!\p{L})(?:it|them|ihn|sie|es|je l['’]ai|(?:on|nous) l['’]a(?:vons)?|les|(?:me |nos )?l[oa]s? (?:h?e|hemos|com|beb)\p{L}*|l['’](?:ho|abbiamo)|(?:l[aeoi]) (?:ho|abbiamo)|nó)(?!\p{L})|^(?:もう)?(?:食べ|飲ん|使っ)(?:ちゃっ)?[ただ]$|^(?:이미 |벌써 )?(?:먹었|마셨|썼)어요?$|^(?:我|我们|我們)?(?:已经|已經)?[吃喝用食飲饮][了掉咗]{1,2}$/iu;

/** How much is there now: "two eggs left", "nur noch 2 Eier". */
export const LEFT =
  /(?<!\p{L})(?:left|remaining|übrig|nur noch|noch .*da|reste(?:nt)?|quedan?|rest(?:a|ano)|rimast[oaie]|còn)(?!\p{L})|残|(?<!を)あと(?!.*(?:買|足し|もら|追加))|しかない|남[았은음아]|밖에|剩/iu;

/** How much somebody has of it. */
export const HOW_MANY =
  /(?<!\p{L})(?:how (?:many|much) .*(?:have|got)(?! to)|wie ?viele? .*hab\p{L}*|combien .*(?:ai|avons|a)|cu[aá]nt[oa]s? .*(?:tengo|tenemos)|quant[oaie] .*(?:ho|abbiamo))(?!\p{L})|[有剩][几幾多]/iu;

/** That it is added to what is there: "4 more eggs". */
export const MORE =
  /(?<!\p{L})(?:more|another|extra|mehr|weitere|(?<!nur )noch(?!.* da(?!\p{L}))|dazu|de plus|encore|más|otr[oa]s|in più|altr[ei]|thêm)(?!\p{L})|再|もう|追加|추가|더/iu;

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

/** Nobody here knows of these. */
export const UNMEASURED =
  /(?<!\p{L})(?:wind[ys]?|gust[ys]?|breez[ey]|fog(?:gy)?|mist[ys]?|humid(?:ity)?|muggy|pollen|uv|hail|smog|air quality|sunrise|sunset|wind(?:ig|stärke)|böen?|böig|stürmisch|neb(?:el|lig)|schwül|luftfeuchtigkeit|pollen\p{L}*|hagel|sonnen(?:auf|unter)gang|vente?ux?|vent|rafales?|brouillard|brume|humidité|grêle|(?:lever|coucher) du soleil|viento|ventoso|ráfagas?|niebla|neblina|humedad|polen|granizo|amanece|anochece|vento|ventoso|raffiche|nebbia|umidità|polline|pollini|grandine|alba|tramonto|gió|sương mù|độ ẩm|phấn hoa|mưa đá|mặt trời (?:mọc|lặn))(?!\p{L})|風(?!邪|呂)|霧|湿度|花粉|紫外線|雹|日の[出入]|바람|안개|습도|꽃가루|미세먼지|자외선|우박|일[출몰]|[风風](?!扇)|[雾霧]|[湿濕]度|紫外[线線]|冰雹|日[出落]|[空]气质量|空氣品質/iu;

/** By these what is told of food and supplies is more than their name, as "six eggs", and nothing still to be bought. */
export const TOLD_BY = {
  'food.put': [CAME, FRIDGE, CABINET],
  'food.eat': [USED, TAKEN_OUT],
  'food.out': [GONE],
  'food.ask': [/./],
  'weather.ask': [/./],
};

/** What is called so is meant by its whole name: the milk may be the oat milk, and the potatoes in the potato salad. */
export const OF_A_KIND =
  /(?:(?<!\p{L})(?:oat|almond|soya?|coconut)|salad|soup|pie|cake|curry|(?<!\p{L})(?:hafer|mandel|soja|kokos)\p{L}*|(?<!kopf|feld|eisberg|blatt)salat|suppe|kuchen|auflauf|salade|soupe|tarte|gratin|avoine|amandes?|coco|ensalada|sopa|tarta|tortilla|avena|almendras?|insalata|zuppa|torta|mandorle|soia|cocco|súp|canh|bánh|yến mạch|hạnh nhân|đậu nành)(?!\p{L})|サラダ|スープ|ケーキ|カレー|豆乳|アーモンド|オーツ|샐러드|수프|케이크|볶음|찌개|아몬드|귀리|沙拉|沙律|[汤湯]|蛋糕|燕[麦麥]|椰/iu;

/** Nobody knows how much is left by it: "ate some of the eggs", "a bit of the cheese". */
export const A_PART =
  /(?<!\p{L})(?:some|most|a (?:few|bit|little)|(?:a )?couple|part|(?:et)?was (?:von|vom)|etwas|(?:ein )?(?:bisschen|paar|wenig|teil)|einige|die meisten|das meiste|größte\p{L}* teil|un peu|quelques|certains|(?:une )?partie|la plupart|un poco|algun[oa]s|un[oa]s (?:cuant[oa]s|poc[oa]s)|la mayor(?:ía| parte)|un po['’]?|alcun[ie]|qualche|la maggior parte|một (?:ít|phần|vài)|vài|phần lớn|hầu hết)(?!\p{L})|少し|ちょっと|いくつか|一部|ほとんど|大半|조금|약간|몇 ?개|일부|대부분|一些|一点|一點|[一有]部分|大部分|大半|[几幾]个|[几幾]個|[食飲]咗啲/iu;

/** Two units that don't count the same, the one said and the one it is kept in: "piece gram", as of a slice of 500 grams. */
export const MISFIT = /^(?!(\w+) \1$).*(?:gram|ml|kg|liter)/;

/** "Ate the eggs": all that are there. */
export const THE_MANY =
  /(?<!\p{L})(?:(?:the|my|our|those|these) (?=.*s$)|(?:die|meine|unsere) (?=.*(?:eier|[ns])$)|(?:les|mes|nos|los|las|mis|gli|i|le) (?=.*[^\s]{3}$))[^,.;]{3,30}$/iu;

/** Not all that is named went, or came: "ate the eggs, left one", "ham tomorrow", 「好像吃完了」, or another number of it, "no, 3". */
export const IN_DOUBT = new RegExp(
  `(?<!(?:(?<!\\p{L})(?:no|not|none|nothing|kein\\p{L}*|nichts?|ne|non|không|chẳng)(?!\\p{L})|n['’]|[没沒冇]|${FRIDGE.source}).*)(?:(?<!\\p{L})(?:(?<!(?:what|that) (?:was|were) )left(?! over)|still|übrig|noch (?:da|drin|was|welche|etwas)|reste(?:nt)?|quedan?|rest(?:a|ano)|còn)(?!\\p{L})|残(?!り)|남[았음아겼긴]|剩(?!下?[的餘余]))(?!.*(?:${FRIDGE.source}))|(?<!\\p{L})(?:probably|maybe|perhaps|might|apparently|i (?:think|guess)|wohl|wahrscheinlich|vielleicht|vermutlich|glaube?|peut-être|sans doute|probablement|je crois|probablemente|quizás?|creo|a lo mejor|tal vez|probabilmente|forse|credo|chắc|có lẽ|hình như|tomorrow|(?<!(?:heute|gestern|guten|am|jeden) )morgen|demain|(?<!(?:esta|la|de) )mañana|domani|ngày mai)(?!\\p{L})|たぶん|多分|かも|明日|아마|것 ?같|내일|差不多|好像|大概|可能|也[许許]|[应應][该該]|明天|聽日|${LATER}|(?:${MENDED.source})[^\\d,;]*(?:${NUMBER.source})`,
  'iu',
);
