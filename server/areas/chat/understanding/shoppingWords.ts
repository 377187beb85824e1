/** As words of their own, where a language parts them. */
const apart = (latin: string[], east: string) =>
  new RegExp(`(?<!\\p{L})(?:${latin.join('|')})(?!\\p{L})|${east}`, 'giu');

/** What was bought, or is there: "got (milk)", "(milch) hab ich". Who took a coffee hasn't bought one. */
export const HAD = apart(
  [
    // "Jess got (oat milk)"
    '(?!(?:i|we|they|you|who|still|also|just|only|and|but|or|never|not|then|so|home|finally) )\\p{L}+ (?:(?:just|already|also|has) )*(?:got|bought|picked up|brought|has)(?= (?!to ))',
    "(?:(?:i|we)(?:['’]ve| have)? )?(?:(?:still|already|just) )*(?:bought|got|picked up|grabbed|have)(?: (?:got|already|enough|some|plenty(?: of)?|lots of|loads of|both))*",
    "there(?:['’]s| is| are) (?:(?:still|enough|plenty of) ?)+",
    "there(?:['’]s| is| are) (?:(?:still|like|about|already) )*(?=\\d)",
    '(?:is|are) back',
    '(?!(?:ich|wir|und|was|wer|noch|auch|schon|aber|der|die|das|sie|er) )\\p{L}+ hat (?:(?:noch|schon|auch|genug|eh|ja) )+',
    '(?:(?:ich|wir) )?habe?n?(?: (?:ich|wir))?(?: (?:schon|noch|genug|auch|alles?|reichlich))*',
    '(?:ist|sind|is) (?:(?:schon|noch|genug|alles?|reichlich) )*da',
    '(?:ein)?gekauft|gekriegt|geholt|besorgt|mitge?nommen|mitge?bracht',
    '(?!(?:je|on|et|qui|il|elle|y) )\\p{L}+ (?:en )?a (?:(?:déjà|encore|bien) )*(?:pris|r?acheté)e?s?',
    "(?:j['’]?en ai|on en a|j['’]ai|on a|nous avons|il y en a|il en reste)(?: (?:déjà|encore|assez|plein|bien|(?:re)?trouvée?s?(?: une?)?))*",
    "(?:c['’ ]?(?:est )?)?(?:r?achetée?s?|(?:re)?pris(?:es?)?|récupérée?s?|retrouvée?s?)(?! une? )",
    // "(Litter) ok"
    '(?<=[^\\s.,;!] +)ok(?:ay)?(?= *(?:$|[.,;!\ue100-\ue1ff]))',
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
    "(?:(?:i|we)(?:['’]ve| have)? )?(?:(?:totally|completely) )?forgot(?:ten)?(?: to (?:get|buy))?",
    "(?:they |there )?(?:had no|(?:did(?:n['’]?t| not)|could(?:n['’]?t| not)) (?:have|get|find)(?: any)?|were out of|(?:was|were) no)",
    "(?<=(?:but|and|,) )no(?= )|(?<=aber )(?:leider )?keine?n?|(?<=mais )pas(?: de| d['’])?|(?<=pero )no|(?<=ma )niente",
    '(?:(?:was|were|is|are) )?(?:out of stock|sold out|(?:still )?missing)',
    // Beside what is there: "I have eggs, only bread is left"
    '(?<=(?:have|got|bought) .*)(?:is|are) left',
    '(?:(?:ich|wir) )?brauche?n?(?: (?:ich|wir))?(?: (?:die|das|den))?(?: (?:noch|auch|dringend|unbedingt))*',
    "(?:es )?(?:gab(?:['’]?s| es)?|hatten (?:sie|die)|die hatten|sie hatten)(?: (?:leider|auch|grad))* (?:nicht|keine?n?)(?: mehr)?|war(?:en)? (?:aus(?:verkauft)?|alle|nicht da)|fehl(?:t|en)(?: noch)?",
    '(?:(?:ich|wir) )?habe?n?(?= [^.;]*vergessen)|vergessen',
    'auch (?:nicht|keine?n?)(?= *(?:$|[.,!;]))',
    "(?:(?:j['’]ai|on a) (?:encore )?besoin d(?:e|u|es|['’])|il (?:me |nous )?(?:faut|manque)|manquent?)(?: (?:encore|toujours))*",
    "(?:il )?n?['’]?y ?(?:en )?(?:avait|a) (?:pas|plus)(?: de| d['’])?|ils (?:n['’])?(?:en )?(?:avaient|ont) (?:pas|plus)(?: de| d['’])?|épuisée?s?",
    "(?:j['’]ai|on a) (?:encore |aussi )?oublié",
    '(?:(?:todavía|aún|me|nos) )*(?:necesit(?:o|amos)|hacen? falta|faltan?)(?: (?:todavía|aún))?|no (?:había|tenían|quedaban?)|agotad[oa]s?',
    '(?:(?:se )?me )?(?:he )?olvid(?:é|ado|ó|aron)',
    "(?:(?:mi|ci) )?(?:serv(?:e|ono)|manca(?:no)?)(?: ancora)?|non (?:c['’]era(?:no)?|avevano)|esaurit[oaie]",
    '(?:ho|abbiamo|mi sono) (?:anche )?dimenticat[oa]',
    '(?:(?:mình|tôi|nhà|vẫn|còn) )*(?:cần|thiếu)(?: thêm)?|không (?:có|còn)|hết hàng|quên(?: mua)?',
  ],
  '(?:買い)?忘れ(?:て(?:い)?)?(?:た|ました)|(?:사는 ?거 ?|사는 ?걸 ?)?(?:깜빡|까먹)(?:했|었)(?:어요?|다|음)|忘了(?:[买買])?|忘[记記][买買]?|まだ(?:いる|いります|必要)|必要|売り切れ(?:て(?:い)?た|だった)?|[はが]?なかった|(?:아직 )?필요(?:해요?|하다|함)?|품절(?:이었어요?)?|없었(?:어요?|다)|[还還仲]?(?:需要|[缺差])|[还還仲]要|[没沒]有?[货貨]|[卖賣]完了?|[没沒]有',
);

/** What nobody needs after all: "(noodles) we don't need", "(nudeln) doch nicht". */
export const NOT_NEEDED = apart(
  [
    "(?:(?:i|we) )?(?:(?:don['’]?t|do not) (?:(?:actually|really|even) )*need|no longer need)(?: any| the)?(?: more)?",
    'doch (?:nicht|keine?n?)(?! mehr)|brauch\\p{L}*(?: (?:ich|wir|ma|mir))?(?: (?:doch|jetzt|eh|eigentlich|gar))* (?:nicht|keine?n?)(?: mehr)?',
    "(?:(?:je |j['’]|on )?(?:n['’])?(?:ai |a )?)?(?:plus|pas) besoin d(?:e|u|es|['’])",
    '(?:ya )?no (?:hace falta|necesit(?:o|amos))',
    'non (?:serve|servono|mi serve)(?: più)?',
    'không cần(?: mua)?(?: nữa)?',
  ],
  '(?:もう)?いらない|(?:이제 )?필요 ?없(?:어|다)|不(?:需要|用[买買])了?',
);

/** What somebody hasn't got yet: "(milk) i never got"; of anything else they say the same, "haven't got a clue". */
export const NOT_HAD = apart(
  [
    "(?:(?:i|we) )?(?:(?:have|did)(?:n['’]?t| not)|never)(?: yet)? (?:got(?:ten)?|get|buy|bought)(?: any)?|(?:(?:i|we) )?(?:don['’]?t|do not) have(?: any| enough)?",
    '(?:(?:ich|wir) )?habe?n?(?: (?:ich|wir))?(?: (?:doch|ja|aber|leider|halt|noch))* (?:nicht|keine?n?)(?: (?:mehr|gekauft|bekommen|gekriegt|geholt|gefunden|mitge?nommen))*',
    "(?:(?:je|on) )?(?:n['’]?)?(?:l['’]|l[ea]s? |j['’]|en )?(?:l['’])?(?:ai|a) (?:toujours )?pas (?:encore )?(?:pris|achetée?s?|trouvée?s?)(?:es?)?",
    "no (?:he|hemos|la he|lo he) (?:comprado|cogido)|non (?:l['’])?ho (?:preso|comprato)",
    'chưa mua',
  ],
  'まだ買ってない|買ってない|안 샀(?:어|다)|못 샀(?:어|다)|[还還]?[没沒](?:有)?[买買]',
);

/** What is to go from the list: "(milk) off the list", "vergiss (die Milch)". */
export const STRUCK = apart(
  [
    '(?:cross|strike|scratch|scrap|ditch|delete|remove|forget)(?: (?:off|out|about))?|take(?: off|(?= .*(?<!\\p{L})off(?!\\p{L})))',
    // But "the milk is off"
    "(?<!(?:is|are|was|were|went|gone|smells|tastes|looks|['’]s) )(?:comes? )?off(?: (?:of )?(?:the|my|our)(?: shopping| grocery)? list)?",
    'streich(?:en?)?|gestrichen|lösche?n?|vergiss|weg damit|(?:kann|können) weg|abhaken|(?:nimm|nehmt?|mach)(?= .*(?<!\\p{L})(?:runter|raus|weg|von))|(?:wieder )?(?:runter|raus)(?:nehmen|streichen)?|vo[nm] (?:der |meiner )?(?:einkaufs)?(?:liste|zettel)(?: (?:runter|weg))?',
    '(?:oublie|raye|enl[eè]ve|supprime|retire)[rz]?|de (?:la|ma) liste',
    '(?:tacha|quita|borra|olvida|elimina)r?|de la lista',
    '(?:togli(?:ere)?|(?:cancella|elimina)(?:re)?|dimentica)|dalla lista',
    'bỏ(?: đi)?|x[oó][áa]|gạch',
  ],
  '(?:リストから)?(?:消して|外して)|(?:리스트에서 |목록에서 )?(?:빼|지워) ?줘|去掉|[删刪]掉?|[划劃]掉',
);

/** "(Eggs I have.) Only (bread …)" */
export const ONLY_THIS = apart(
  ['only|just', 'nur', 'seulement|juste', 'sólo|solo', 'soltanto', 'chỉ'],
  '(?!)',
);

/** Behind these words stands another part of what is told: "eggs I have. Bread …", "but …". */
export const PART_END = apart(
  ['but', 'aber', 'mais', 'pero', 'ma', 'però', 'nhưng'],
  '[.;!。；！]|でも|だけど|근데|하지만|但是?|不[过過]',
);

/** What is to go on the list at once: "add (milk)", "(milk) on the list", "put them on". */
export const ADDED = apart(
  [
    '(?:add|put|stick|pop|chuck|whack)(?: (?:it|them|that|those|these|both|all))?(?: on(?! (?:the|my|our) )| down)?',
    '(?:on(?:to)?|to) (?:the|my|our)(?: shopping| grocery)? list',
    '(?:setze?|schreibe?|packe?|pack|tue?|füge?|mache?|haue?)(?: (?:sie|es|ihn|das|die|beides|alles?|mir|mal|bitte|noch|auch))*(?= .*(?<!\\p{L})(?:auf|zu[rm]?|dazu|drauf|hinzu)(?!\\p{L}))',
    '(?:mit |noch )*(?:auf|zur?) (?:die |der |meiner? |unserer? )?(?:einkaufs)?liste|auf (?:den |meinen |unseren )?(?:einkaufs)?zettel|drauf|dazu|hinzu',
    '(?:r?ajoute|mets|note|rajoute)[rz]?(?:[- ](?:les?|la))?|(?:[àa]|sur|dans) (?:la|ma|notre) liste(?: de(?:s)? courses)?',
    '(?:añade|agrega|pon|apunta|anota)(?:l[oa]s?)?|(?:a|en) (?:la|mi|nuestra) lista(?: de la compra| del s[uú]per)?',
    '(?:aggiungi|metti|segna)(?:l[oaie])?|(?:alla|nella|sulla)(?: mia| nostra)? lista(?: della spesa)?',
    'thêm|ghi(?: thêm)?|(?:vào|lên) danh sách(?: mua sắm| đi chợ)?(?: của mình)?',
  ],
  '(?:買い物)?(?:リスト|メモ)に(?:(?:追加|入れ|書い)(?:して?|て)?(?:おいて)?)?|(?:追加|足)して(?:おいて)?|(?:장보기 |쇼핑 |장 ?볼 )?(?:리스트|목록)에(?: ?(?:추가|넣어|적어)(?: ?해)?(?: ?줘)?)?|추가(?:해 ?줘)?|넣어 ?줘|(?:[把将將])?[加添放写寫](?:到|进|進|入|上|去)?(?:我的?)?(?:购物|購物|买菜|買菜|[买買]嘢)?(?:清单|清單|单|單)?[里裡上]?',
);

/** "Get (plums instead)", which is heard beside what else is told of the list. */
export const TO_GET = apart(
  [
    '(?<!to )(?:get|buy|grab)(?! (?:it|them|rid|out|to|on|off|me)(?!\\p{L}))',
    'kaufe?n?|holen?|hole?|besorge?n?',
    'r?achète|prends',
    'compra',
    'prendi',
    '(?<!đã |vừa |mới )mua(?! được)',
  ],
  '[买買](?![了到好咗回])',
);

/** "Got (all of it)", said of what was just listed. */
export const ALL_HAD = apart(
  [
    'everything|all(?: of (?:it|them))?|the (?:whole )?lot',
    'alles|alle|sämtliches',
    'tout(?:es?)?|tous',
    'tod[oa]s?',
    'tutt[oaie]',
    'hết|tất cả',
  ],
  '全部|ぜんぶ|다(?= ?샀)|都|[齐齊]',
);

/** "Got the lot, (only no) rashers", "alles, (nur keine) milch" */
export const BUT_ONLY = apart(
  [
    "['’]?cept(?: for)?|(?:just|only) (?:no|not)|minus|bar(?= the )",
    'ausser|nur (?:keine?n?|nicht)|ohne',
    'à part|hormis|excepté|mais pas',
    'menos|excepto|salvo',
    'tranne|a parte|meno',
    'trừ|ngoại trừ',
  ],
  '以外|빼고|말고',
);

/** "(Only bread,) the rest is there" */
export const THE_REST_HAD = apart(
  [
    "(?:i (?:have|got) )?the rest(?:['’]?s| is| i(?:['’]ve| have)?)(?: (?:all|already|done|there|bought|got|sorted|here))+",
    '(?:der |den )?rest (?:(?:ist|is|habe?n?|ich|wir|doch|schon|ja|alles) )*(?:erledigt|da|gekauft|habe?n?|ich|besorgt)',
    "(?:tout )?le reste (?:c['’]est |est |je l['’]ai |on l['’]a )?(?:bon|fait|pris|acheté|là)?",
    'el resto (?:ya )?(?:est[aá]|lo tengo)',
    "il resto (?:c['’]è|ce l['’]ho|è fatto|già preso)",
  ],
  '(?!)',
);

/** Somebody who isn't a thing to buy: "lena wanted (soap)", "mum needs (milk)". */
export const WHO_WANTS = apart(
  [
    '(?!(?:i|we|still|also|just|only|and) )\\p{L}+ (?:(?:also|still) )*(?:wants|wanted|needs|needed|asked for)(?: (?:some|more|also))*(?! to)',
    '(?!(?:ich|wir|und|noch|auch) )\\p{L}+ (?:(?:wollte|will|möchte|braucht|bräuchte)|hätte (?:auch |noch )*gerne?)(?: (?:auch|noch|gerne?|unbedingt))*',
    "(?!(?:je|on|et) )\\p{L}+ (?:veut|voulait|voudrait|a besoin d(?:e|['’]))(?: (?:aussi|encore))*",
    '(?!(?:yo|y) )\\p{L}+ (?:quiere|quería|necesita)(?: (?:también|más))*',
    '(?!(?:io|e) )\\p{L}+ (?:vuole|voleva|vorrebbe|ha bisogno di)(?: (?:anche|ancora))*',
    '(?!(?:mình|tôi|và) )\\p{L}+ (?:muốn|cần)(?: (?:thêm|mua))*',
  ],
  '(?<=^|[、，,。])\\p{Script=Han}{2,3}(?:也|還|还)?想要',
);

/** What or whom people need, and no shop has. */
export const NOT_SOLD = new RegExp(
  apart(
    [
      'plumber|electrician|mechanic|builder|handyman|babysitter|lawyer|doctor|dentist|vet|therapist|friends?|job|flat|prescription|service|repair|wash|clean|check-?up|oil change|new battery|appointment|haircut|referral|walk|nap|shower|bath|day off|lift|ride|plan|idea|whatever|anything|something|help|advice|support|sleep|rest|quiet|peace|silence|time|space|a? ?break|hugs?|holidays?|vacation|sun|patience|motivation|energy|focus|money|love|luck|distraction|tired|bored|hungry|sad|bad|sick|ill|stuff|things?|lol|thx|btw',
      'klempner|elektriker|handwerker|mechaniker|babysitter|anwalt|anwältin|arzt|ärztin|zahnarzt|tierarzt|freunde?|job|wohnung|rezept|inspektion|reparatur|wäsche|unterschrift|termine?|überweisung|spaziergang|dusche|plan|idee|hilfe|rat|unterstützung|schlaf|ruhe|frieden|stille|zeit|platz|pausen?|umarmung|urlaub|ferien|sonne|geduld|motivation|energie|kraft|geld|liebe|glück|ablenkung|müde|hungrig|traurig|krank|kram|sachen|zeug|dinge?|abstand|struktur',
      'plombier|électricien|garagiste|avocat|médecin|dentiste|véto|vétérinaire|amis?|boulot|appart|ordonnance|révision|réparation|signature|rendez-vous|rdv|douche|sieste|promenade|plan|idées?|aide|conseils?|soutien|sommeil|repos|calme|paix|silence|temps|pauses?|câlins?|vacances|soleil|patience|motivation|énergie|argent|amour|chance|fatiguée?|faim|triste|malade|trucs?|choses?',
      'fontanero|electricista|mecánico|canguro|abogad[oa]|médic[oa]|dentista|veterinario|amig[oa]s?|trabajo|receta|piso|cita|ducha|siesta|paseo|plan|ideas?|ayuda|consejos?|apoyo|sueño|descans(?:o|ar)|calma|paz|silencio|tiempo|pausas?|abrazos?|vacaciones|sol|paciencia|motivación|energía|dinero|amor|suerte|cansad[oa]|hambre|triste|enferm[oa]|cosas?',
      'idraulico|elettricista|meccanico|babysitter|avvocato|medico|dentista|veterinario|amic[oi]|lavoro|ricetta|casa|appuntamento|doccia|passeggiata|piano|idee?|aiuto|consigli[oa]?|sostegno|sonno|riposo|calma|pace|silenzio|tempo|pause?|abbracci[oa]?|vacanz[ae]|sole|pazienza|motivazione|energi[ae]|soldi|amore|fortuna|stanc[oa]|fame|triste|malat[oa]|cose?',
      'thợ|thợ điện|thợ nước|bác sĩ|nha sĩ|luật sư|bạn|việc|lịch hẹn|kế hoạch|ý tưởng|giúp đỡ|lời khuyên|hỗ trợ|ngủ|nghỉ|nghỉ ngơi|yên tĩnh|thời gian|động lực|năng lượng|tiền|mệt|đói|buồn|ốm',
    ],
    '(?!)',
  ),
  'iu',
);

/** What they cost: "(the potatoes) for 1.20". */
export const FOR_SUM = apart(['(?:for|für|pour|por|per|à|hết) \\d+[.,]\\d\\d(?![\\d:])'], '(?!)');

/** What joins two things of a list. */
export const BETWEEN_THINGS = apart(
  ['and|n|plus', 'und|u|sowie', 'et', 'y|e', 'và|với'],
  '[&+/]|そして|그리고',
);

/** Where it was bought: "bei Rewe", "chez Lidl". */
export const AT_SHOP =
  /(?<!\p{L})(?:(?:at|from|beim?|vom|chez|en|au|alla|da|ở|tại) (?:the |der |dem )?|all['’])\p{L}[\p{L}'’&]*(?!\p{L})/giu;

/** What says nothing of its own beside all that. */
export const BESIDE_SHOPPING = apart(
  [
    'i|we|they|it|them|please|then|yes|is|are|now|already|still|there|here|today|so|ok|okay|also|too|both|all|everything|some|the|a|an|my|our|n|and|anyway|finally|just|of|back|home|at home|ni|instead|packs?|bottles?|box(?:es)?|bags?|those|these|more|few|couple|like|wait|oh|actually|on the way|(?:in|from) there|left|lol',
    'ich|wir|sie|die|der|das|den|es|ist|sind|jetzt|schon|noch|da|heute|und|auch|alles?|beides|ein(?:e[nr]?)?|ne[nr]?|paar|meine?n?|ja|endlich|gerade|eh|halt|mal|bitte|also|doch|dann|war|zu ?hause|daheim|dafür|stattdessen|flaschen?|packung(?:en)?|packen|packerl|packl|stück|(?:zwei|drei|vier|fünf|sechs)(?= )|von d(?:ort|a)|unterwegs|ach|ah|eigentlich|wieder|ma',
    "je|on|ils?|elles?|l[ea]s?|l['’]|du|des?|d['’]|une?|et|aussi|déjà|encore|juste|c['’]est|tout|bon|enfin|finalement|en fait|là|pis|un pot|pots?|ses|mes|nos|aussi|en|à la maison|à la place|bouteilles?|paquets?",
    "c(?=['’ ])|j['’]",
    'yo|el|l[ao]s?|un[oa]?s?|del?|y|también|ya|todavía|todo|hoy|en casa|en su lugar|mi|botellas?|paquetes?',
    "io|il|l[oaei]|i|gli|un[oa]?|un['’]|del(?:l[aeo]|l['’])?|dei|di|e|anche|già|ancora|tutto|oggi|a casa|invece|bottigli[ae]|pacch[io]",
    'mình|tôi|và|cũng|rồi|hôm nay|ở nhà|nữa|thì|mà|đã|chai|hộp|gói',
  ],
  '[はがをもとにで、，よねだ]|もう|まだ|今日|家|です|から|そして|あと|(?<!\\p{L})(?:은|는|이|가|을|를|와|과|랑|이랑|하고|도|만|오늘|집에|그리고|이미|아직|요)(?!\\p{L})|[我们們的了和跟也都就呢啦在把将將]|今天',
);

/** What is done with food, or where people meet for it: "boil (eggs)", "(coffee) with Jo", "im (café) sein". */
export const NOT_TO_BUY = new RegExp(
  apart(
    [
      '^(?:walk|groom|ring|call|text|visit|make|boil|cook|bake|fry|scramble|paint|eat|drink|have|cut|chop|peel|freeze|defrost|thaw|check|put|take|throw|heat|warm|clean|wash|feed|return|give|bring|pour|prepare|prep|try|(?:water|bin) (?:the|my|our))(?= )',
      '(?:coffee|tea|lunch|dinner|drinks?|beers?|wine|cake|ice cream|pizza) (?:with|at)',
      '^(?:im|in|am|bei[mn]?|zum|zur|nach)|(?:kaffee|tee|biere?|wein|kuchen|eis|pizza) (?:mit|bei|im)',
      '(?:in the|at the|im|ins|au|al|en el|nel) caf[eé]',
      '(?:kochen|backen|braten|essen|trinken|gießen|waschen|schneiden|schälen|(?:ein)?frieren|auftauen|machen|füttern|sein|gehen|raus|(?:\\p{L}+)?(?:bringen|geben|werfen|stellen)|aufwärmen|färben|probieren)$',
      '^(?:faire|cuire|boire|manger|préparer|laver|couper|arroser|décongeler|congeler|jeter|rendre|donner|apporter|sortir|au|aux|chez)|(?:café|thé|verre|bière|vin|pizza) (?:avec|chez|au)',
      '^(?:hacer|cocer|cocinar|beber|comer|preparar|lavar|cortar|regar|descongelar|congelar|tirar|devolver|dar|llevar|sacar|en|ir)|(?:café|té|vino|cervezas?|pizza) con',
      '^(?:fare|cuocere|cucinare|bere|mangiare|preparare|lavare|tagliare|innaffiare|scongelare|congelare|buttare|restituire|dare|portare|al|in)|(?:caffè|tè|vino|birra|gelato|pizza) con',
      '^(?:nấu|luộc|uống|ăn|tưới|rửa|cắt|rã đông|vứt|trả|làm)|(?:cà phê|trà|bia) (?:với|cùng)',
    ],
    '[をで](?!買)|水やり|と(?:ランチ|お茶)|(?:삶|끓이|굽|먹|마시|씻|썰|주|만들|해동하)기$|^(?:煮|喝|吃|[浇澆]|洗|切|做|炒|解[冻凍]|倒|扔)|[跟和同].+[喝吃]',
  ),
  'iu',
);

/** "What do I still need to buy?" */
export const ASKS_TO_BUY =
  /(?<!\p{L})(?:(?:need|have|got|left|supposed) to buy|(?:noch|muss|müssen|soll) (?:\p{L}+ )*(?:ein)?kaufen|(?:ein)?zu ?kaufen|à acheter|(?:dois|faut|devons) (?:encore )?acheter|(?:que|por|falta) comprar|(?:da|devo|manca) (?:ancora )?comprare|(?:cần|phải|còn) mua)(?!\p{L})|買う(?:もの|物|の)|買わな|사야|살 ?[거것]|[要得该該][买買]/iu;

/** Whom somebody sees over it: "Coffee" on Thursday at 11 is no thing to buy. */
export const MET_OVER =
  /^(?:coffee|caf[ée]|kaffee|caffè|cà phê|tea|tee|th[ée]|t[éè]|trà|beers?|biere?|bières?|cervezas?|birra|wine|wein|vino?|drinks?|pizza|kuchen|cake|ice cream|eis|glace|gelato|コーヒー|お茶|커피|咖啡|茶)$/iu;

/** What was eaten or drunk is nothing that came from a shop. */
export const SWALLOWED =
  /(?<!\p{L})(?:ate|eaten|eating|drank|drunk|gegessen|gefressen|getrunken|mang(?:é|er|e)s?|bue?s?|boire|comido|bebido|comí|bebí|mangiat[oaie]|bevut[oaie]|ăn|uống)(?!\p{L})|食べ|飲[んみ]|먹|마셨|[吃喝食飲]/iu;

const ASKED_FOR = [
  '(?:so |and |but )?what (?:else )?(?:(?:is|was) it (?:that )?)?(?:do |did |have |had )?(?:i|we) (?:still |also )?(?:need(?:ed)?|want(?:ed)?|to get|to buy|out of)(?: to (?:get|buy|pick up))?',
  'what (?:am|are|was|were) (?:i|we) (?:getting|buying|after|to get|to buy|supposed to (?:get|buy))',
  "(?:what(?:['’]?s| is|s) )?(?:still |left |there |missing )*(?:to (?:get|buy)|missing|left to (?:get|buy))",
  '(?:the |my |our )?(?:shopping|grocery) list|(?:the )?list',
  'was (?:brauch\\p{L}*|bräucht\\p{L}*|fehl\\p{L}*)(?: (?:ich|wir|ma|mir|uns))?(?: (?:noch|jetzt|alles|denn|eigentlich|eig|da|heute))*(?: (?:kaufen|holen|vom \\p{L}+|von \\p{L}+))?',
  'was (?:muss|müssen|soll\\p{L}*|wollt\\p{L}*|sollt\\p{L}*|musst\\p{L}*) (?:ich|wir|ma)(?: (?:noch|jetzt|alles|denn|da|heute))* (?:(?:ein)?kaufen|holen|besorgen|mitnehmen|mitbringen)',
  '(?:die |der |meine? |unsere? )?einkaufs[- ]?(?:liste|zettel)|(?:die )?liste|der zettel',
  "(?:il |qu['’]?il )?(?:me |nous |te )?(?:faut|fallait|manque|manquait) quoi|(?:j['’]?(?:ai|avais)|on a(?:vait)?|tu as) besoin de quoi|de quoi (?:j['’]ai|on a|ai-je) besoin",
  "(?:il |on |je )?(?:y ?a|ya|reste|dois|doit|devais|devait)(?:vait)? quoi (?:à|a) (?:acheter|prendre)|(?:je|on) (?:dois|doit|devais|devait) (?:acheter|prendre) quoi|(?:j['’]ach[eè]te|je prends|on prend) quoi|quoi (?:acheter|prendre)",
  "(?:qu['’]est[- ]ce (?:qu['’]|que )|qu['’])(?:il (?:me |nous )?(?:faut|fallait|manque|manquait)|(?:on|je) (?:doit|dois|devait|devais) (?:acheter|prendre))",
  '(?:la |ma |notre )?liste de(?:s)? courses|(?:la )?liste',
  'qu[eé] (?:me |nos )?(?:hac(?:e|ía) falta|falta(?:ba)?|necesit\\p{L}+|(?:tengo|tenía|tenemos|hay|había) que (?:comprar|coger)|compro)|(?:la )?lista de la compra|la lista',
  '(?:che |che cosa |cosa )(?:mi |ci )?(?:serv(?:e|iva)|manca(?:va)?|(?:devo|dovevo|dobbiamo) (?:comprare|prendere)|compro|prendo)|(?:la )?lista della spesa|la lista',
  '(?:mình |tôi )?(?:cần|phải|còn)(?: phải)?(?: mua)? (?:gì|những gì|cái gì)|danh sách (?:mua sắm|đi chợ)',
];
const ASKED_IN_EAST =
  '(?:何|なに)(?:が|を)?(?:いる|要る|必要|足りない|買[うえわ])[^、。]{0,8}|(?:買い物|買うもの)(?:の?リスト|メモ)?|(?:뭐|뭘|무엇을?) ?(?:사야|사기로|살|필요)[^,.]{0,8}|(?:장보기|쇼핑) ?(?:목록|리스트)|(?:[還还]?(?:需?要|[缺差少]|[該该]))(?:[买買])?(?:什[么麼]|啥|[咩乜]嘢?|[哪][些])[^，。]{0,3}|[购購買买][物]?清[单單]';
const BEHIND_ASKED =
  "again|now|still|there|here|then|please|pls|though|else|today|tonight|(?:from|at) (?:the )?\\p{L}+|noch|nochma?l?|jetzt|da|denn|mal|bitte|eigentlich|eig|alles|heute?|déj[aà]|deja|encore|stp|svp|s['’]il te pla[iî]t|l[aà]|maintenant|todavía|aún|por favor|porfa|hoy|ahora|ancora|per favore|oggi|adesso|nữa|nhỉ|vậy|thế";

/** "(At tesco, ) what do i need?", "einkaufsliste?", "la liste stp": what is to be bought, and nothing else. */
export const ASKS_LIST = new RegExp(
  `(?:^|(?<=[\\s,.;:!?¿¡]))(?:${ASKED_FOR.join('|')})(?:[\\s,]+(?:${BEHIND_ASKED}))*[\\s?!.…]*$|(?:${ASKED_IN_EAST})[\\s?？!！。]*$`,
  'iu',
);

/** Where somebody is who asks so, or will soon be; nobody buys anything at work or in bed. */
export const AT_A_SHOP =
  /(?<!\p{L})(?:(?:at|in|into|to|past|by|near|outside|from|round)(?: (?:the|my|a))?(?! (?:work|home|school|uni|university|college|bed|class|office|doctors?|dentist|gym|hospital|trip|party))|im|in|ins|beim?|am|an|zum|zur|vorm?|auf[m]?(?: d(?:er|em|ie))?(?! (?:arbeit|bett|schule|uni|büro|klo|reise|party))|(?:à|a|au|aux|chez|dans|en|devant|vers)(?: la| le| les)?(?! (?:bureau|travail|maison|école|fac|lit|boulot))|en|al?|nel(?:la)?|da(?:l|lla)?|ở|tại) \p{L}[\p{L}'’&]+|(?<!\p{L})(?:shops?|shopping|store|supermarket|einkaufen|courses|compras?|spesa|đi chợ)(?!\p{L})|スーパー|店|마트|시장|편의점|超市|[商]店|街市/iu;

/** "Clear the shopping list" */
export const CLEARS_LIST =
  /(?<!\p{L})(?:(?:clear|empty|wipe|reset)(?: out)?(?: \p{L}+){0,2} (?:shopping|grocery) list|(?:clear|empty|wipe|reset)(?: out)? (?:the|my|our)(?: whole| entire)? list|(?:einkaufs)?(?:liste|zettel) (?:(?:wieder|jetzt|ganz|komplett) )*(?:leer (?:machen|räumen)|leeren|löschen)|(?:leere?|lösche?|mach) (?:die |den |meine |meinen )?(?:einkaufs)(?:liste|zettel)|(?:vide|efface)[rsz]?(?: toute)? (?:la|ma|notre) liste|vac[ií]ar? (?:toda )?la lista|svuota(?:re)? (?:tutta )?la lista)(?!\p{L})|(?:買い物)リスト.{0,4}(?:空|全部消)|(?:장보기|쇼핑) ?(?:목록|리스트).{0,4}(?:비워|다 지워)|清空(?:购物|購物|买菜|買菜)?清[单單]/iu;

/** These words speak of shopping, also where "the list" may be any. */
export const OF_SHOPPING =
  /(?<!\p{L})(?:shopping|groceries|grocery|shops?|einkauf\p{L}*|eingekauft|courses|compra|spesa|đi chợ|mua sắm)(?!\p{L})|買い物|장보기|쇼핑|[购購]物|[买買]菜/iu;

/** No thing is called so: "(my shirt) has (a stain)", "(haven't) eaten (anything)". */
export const NO_NAME =
  /(?<!\p{L})(?:don['’]?t|not|remember|nicht|pas|you|him|her|them|dich|mich|dir|euch|toi|lui|has|had|have|does|did|empty|gone|low|off|away|out|o['’]?clock|leer|alle|aus|weg|raus|runter|fast|uhr|vide|fini|heures?|was|were|been|goes|went|says|said|gets|eaten|nothing|none|never|someone|hat|hatte|habe?n?|hätte|macht|mach|geht|gehe?|kommt|war|waren|wird|sagt|meint|will|kann|muss|nichts|nie|niemand|irgendwas?t?|jemand|ge\p{L}{2,}t|ge(?!mü)\p{L}{3,}en|ai|est|sont|était|avait|fait|va|vais|dit|rien|jamais|voulais|veux|faire|tiene|tengo|hizo|nada|nunca|fatto|niente|mai)(?!\p{L})/iu;

/** "Buy bread (but no milk)" leaves the milk out, where "got bread but no milk" lacks it. */
export const BUT_NONE =
  /(?<!\p{L})(?:but|aber|mais|pero|ma|nhưng)(?: \p{L}+)? (?:no|not|keine?n?|nicht|pas|niente|không)(?!\p{L})/iu;

/** What somebody forgot may lie anywhere, and their own things are bought already: "forgot the charger", "need my coat". */
export const LEFT_SOMEWHERE =
  /(?<!\p{L})(?:forgot(?:ten)?|vergessen|oubliée?s?|olvid\p{L}+|dimenticat\p{L}|quên|my|mein\p{L}*|mon|ma|mes|mis?|mi[oa])(?!\p{L})|忘|깜빡/iu;

/** "(No bread.) Crackers it is" */
export const SETTLED =
  /(?<!\p{L})\p{L}+ it is(?= *(?:$|[.,;!]))|(?<!\p{L})(?:dann|also) (?:eben|halt) \p{L}+(?= *(?:$|[.,;!]))/giu;

/** What has two names is one thing to buy. */
export const SAME_GOODS: [called: RegExp, name: string][] = [
  [/(?<!\p{L})(?:tp|(?:loo|toilet|bog) rolls?)(?!\p{L})/gu, 'toilet paper'],
  [/(?<!\p{L})(?:trash|garbage|rubbish|bin) (?:bag|liner)s?(?!\p{L})/gu, 'bin bags'],
  [/(?<!\p{L})diapers?(?!\p{L})/gu, 'nappies'],
  [/(?<!\p{L})(?:pq|papier (?:wc|cul|hygiénique))(?!\p{L})/gu, 'papier toilette'],
  [/(?<!\p{L})(?:toiletten|wc-?|clo|klo-)papier(?!\p{L})/gu, 'klopapier'],
  [/(?<!\p{L})(?:geschirr)?spülmittel(?!\p{L})/gu, 'spüli'],
  [/(?<!\p{L})müll(?:tüten|säcke)(?!\p{L})/gu, 'müllbeutel'],
];
