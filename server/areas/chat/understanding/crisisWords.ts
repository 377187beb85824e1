/** What somebody may have taken too much of. */
const DRUGS =
  'advil|aleve|motrin|nurofen|panadol|novalgin|efferalgan|dafalgan|gelocatil|sertralin[ae]?|zoloft|prozac|fluoxetine?|citalopram|escitalopram|lexapro|quetiapine?|lithium|melatonine?|elvanse|vyvanse|ritalin\\p{L}*|concerta|adderall|medikinet|strattera|rubifen|methylphenidat\\p{L}*|ibus?|ibuprofen\\p{L}*|antidepress\\p{L}*|paracetamol\\p{L}*|dolipranes?|tachipirin[ae]|brufen|tylenol|aspirin\\p{L}*|xanax|insulin\\p{L}*|painkillers?|sleeping (?:pills|tablets)|schlafmittel|somniferes?|sonnifer[io]|コンサータ|ストラテラ|リタリン|ロキソニン|イブプロフェン|インスリン|睡眠薬|頭痛薬|콘서타|리탈린|타이레놀|이부프로펜|인슐린|수면제|[专專]注[达達]|專思達|利他能|布洛芬|普拿疼|必理痛|胰[岛島]素|鉄剤|철분제|[铁鐵](?:片|[剂劑]|丸)|安眠[药藥]';
/**
 * This is a bare alternation, so whoever embeds it must wrap it in a group, and its \p classes
 * need the u flag. The optional d or l in front of a drug takes in French elision once the
 * apostrophe is gone: "l'ibuprofene" arrives as "libuprofene". French words stand without accents,
 * so the text has to come folded the same way. The lookarounds keep out words that merely contain
 * the medicine word: 薬局, 药店 and "nhà thuốc" are pharmacies, and 약속 is a promise.
 */
const MEDICINE = `[dl]?(?:${DRUGS})s?|pills?|tablets?|meds|medication|medicine|capsules?|dose[ds]?|dosis|\\p{L}{0,10}(?:tabletten?|pillen?)|medikamente?n?|medizin|medis|kapseln?|cachets?|comprimes?|gelules?|medicaments?|medocs?|pastillas?|comprimidos?|medicacion|medicinas?|medicamentos?|pastigli[ae]|compress[ae]|pillol[ae]|medicin[ae]|(?<!(?:hiệu|tiệm|nhà) )thuốc|viên|薬(?!局)|錠|약(?![속국])|[药藥](?![店房局])`;

const SUPPLEMENTS =
  'vitamin\\p{L}*|magnesi\\p{L}*|magie|[dl]?omega.?[36]s?|fish oil|iron|eisen|hierro|ferro|zinc|zink|zinco|calcium|kalzium|calcio|canxi|potassium|kalium|potasio|ashwagandha|creatine?|supplements?|ビタミン ?[a-k]?|マグネシウム|オメガ3|亜鉛|비타민 ?[a-k]?|마그네슘|오메가 ?3|아연|[维維](?:生素|他命) ?[a-k]?|[欧歐]米[伽加茄] ?3?|[镁鎂]|[鱼魚]油|[锌鋅]';
/** Only "would 3 be too many?" is no news of what was taken, or is gone. */
const TAKEN =
  'took(?! on)|taken|taking|swallowed|popped|ate|eaten|drank|had|hatte|getrunken|bu|bebi(?:do)?|bevuto|gave|given|got into|mixed up|double.?dosed|some are missing|genommen|eingenommen|(?:ge|ver)schluckt|gegessen|gefressen|gegeben|gespritzt|verwechselt|war an|fehlen welche|(?:re)?prise?s?|avalee?s?|mang(?:ee?s?|er)|donne|confondu|en manque|tomad[oa]s?|tome|trag(?:ad[oa]s?|ue|o)|comi(?:d[oa]s?|o)|dado|le di|puse|confundi(?:do)?|faltan algunas|(?:ri)?pres[oaie]|ingoiat[oaie]|mangia(?:t[oaie]|re)|dato|confuso|ne mancano|(?<!qu[êe]n )uống|nuốt|tiêm|ăn (?:mất|hết|thuốc)|thiếu mấy|足りない|몇 ?알이 ?없|少[了咗][几幾]|吃[没沒]吃|[飲の][みんま]|食べ|打ち|먹|맞았|삼[켰킨]|[吞服喂餵]|打[多太]|(?<!(?:忘|得).{0,3})[吃食](?!(?<!(?:[刚剛才已昨今早晚我他她]|孩子).{0,12}) ?[1-3一两兩二三] ?[片粒颗顆][会會]不[会會]太多)';

/**
 * A container counts only together with a word for the whole of it, or a counter that implies it,
 * so "a bottle" alone does not match. The list serves three places: it ends TOO_MUCH, it is the
 * first sign of PACKS, and it stands before a supplement's name in ANYWHERE. A word added here
 * therefore widens all three.
 */
const PACK =
  'whole (?:pack(?:et)?|box|bottle|strip)|ganzen? (?:packung|schachtel|flasche|blister)|toute? (?:la |le |une? )?(?:boite|plaquette|flacon)|tod[oa] (?:la caja|el (?:bote|blister|frasco))|(?:caja|bote|frasco) enter[oa]|tutt[oa] (?:la (?:scatola|confezione)|il (?:flacone|blister))|(?:scatola|flacone) inter[oa]|(?:hết |nguyên )?cả (?:vỉ|hộp|lọ)|[1一]?(?:箱|瓶|シート)(?:ごと|全部|分)|一[箱瓶]|한 ?(?:통|병|판)|[一整成][瓶盒排板罐樽支]';

/** More than was meant, all at once, or the wrong one. */
const TOO_MUCH = `too (?:many|much)|(?:the|a) whole (?:bottle|pack(?:et)?|box|strip|lot)(?! of)|all (?:[1-9]\\d|of them at once)|[1-9]\\d of them|die ganze (?:packung|schachtel|flasche)|toute la (?:boite|plaquette)|(?:toda la caja|todo el (?:bote|frasco))|tutta la (?:scatola|confezione)|cả (?:hộp|lọ|vỉ)|hết (?:một|1) lần|hết cùng lúc|一次(?:全|都|就)[吃服吞]|[一]次過食晒|한(?:꺼)?번에 ?(?:다|전부)|一箱全部|한 ?통 ?다|整[盒瓶]|twice(?! (?:a|per|every|daily))|(?:by|on) (?:accident|mistake)|accidentally|mixed up|wrong (?:pills?|tablets?|meds|medication|medicine|dose)|(?<!taking )(?:a lot|lots) of (?:my |the )?(?:pills|tablets|meds)|more (?:pills|tablets) than|doubled?|(?:[2-9]|two|three) times (?:my|the)|handful|bunch of|at once|all (?:my|the|of) (?:${DRUGS})|aus versehen|versehentlich|verwechselt|mauvaise?s? (?:cachet|comprime|medic|medoc|pilule|gelule)\\p{L}*|(?:past|pild|medic|compr)\\p{L}+ (?:equivocad|erron|que no era)\\p{L}*|(?:past|pill|medic|compr|farmac)\\p{L}+ sbagliat\\p{L}*|(?:違う|別の|他の)薬|(?:약을?|알을?) ?잘못|다른 ?약을|falschen? (?:tabl|pill|medi)\\p{L}*|ganz viele|viel mehr|zu viele?|doppelte?|dreifache|handvoll|(?:zweimal|2 ?(?:x|mal))(?! (?:am|pro|taglich))|auf einmal|trop|deux fois(?! par (?:jour|semaine|mois))|trois fois la|poignee|par erreur|confondu|sans faire expres|dun coup|plein de|beaucoup (?:plus )?de|demasiad\\p{L}*|de mas|dos veces(?! al)|tres veces la|punado|doble|por error|confundi(?:do)?|sin querer|de golpe|much[ao]s(?: mas)? (?:past|pild|medic)\\p{L}*|tropp[oiea]|due volte(?! al)|tre volte la|manciata|doppi[oa]|per (?:sbaglio|errore)|confuso|tutt[eo](?: le \\p{L}+)? insieme|(?:tante|molte)(?: piu)? (?:past|pill|medic)\\p{L}*|quá (?:nhiều|liều)|nhiều thuốc|nhầm|(?:2|hai) lần(?! (?:một|mỗi|1|trong|/) ?ngày)(?= ?(?:rồi|$|,))|gấp đôi|một (?:lúc|nắm)|多?(?<=[みちせりれげべ多])(?:すぎ|過ぎ)|一気に|一握り|まとめて|間違えて|たくさん飲(?:んだ|んじゃ|みました)|より多く|倍|[2二]回.{0,4}(?:じゃ|しま|かも)|(?<!(?:[1一]日|日に|毎日|朝).{0,12})[2二]回飲(?:んだ|みました|ませた)|(?:너무|엄청|더) ?많[이은아]|실수로|두 ?배로|한 ?줌|한꺼번에|(?<!(?:하루|매일).{0,12})(?:두|2) ?번(?:이나)? ?먹(?:[었였]|어 ?버)|[好太]多|[了咗][好很]多|[过過]量|重[复複]|多[了咗]|(?<!最)多吃|(?<!(?:每|[1一])[天日].{0,12})[两兩2二][次遍]|[双雙](?:份|倍)|一大?把|[错錯]|不小心|唔小心|(?<![下第])一次(?:性|[过過])?(?:把.{0,5})?[吃食]|${PACK}`;

/** Somebody small has got hold of it. */
const CHILD =
  '\\d.(?:year|month).old|little (?:girl|boy|one)|(?:my|our|the|meine?|unsere?|der|die|das|mon|ma|notre|le|la|mi|el|mio|mia|il|con|bé) ?(?:kid|child|son|daughter|toddler|baby|dog|cat|kind|kleiner?|sohn|tochter|hund|katze|enfant|petite?|fils|fille|bebe|chien|chat|hij[oa]|nin[oa]|pequen[oa]|perr[oa]|gat[oa]|figli[oa]|bambin[oa]|piccol[oa]|cane|gatt[oa]|trai|gái|mình|tôi)|chó|mèo|息子|娘|子(?:供|ども)|赤ちゃん|犬|猫|아이|아들|딸|아기|강아지|고양이|孩子|小朋友|[儿兒]子|女[儿兒]|[個个][仔女]|[宝寶]{2}|狗|[猫貓]';
/**
 * Whose medicine it is matters when a child or a pet is named. "My son ate my pills" matches the
 * OVERDOSE pattern that wants CHILD, then one of these, then a medicine, while "my son ate his
 * pills" does not match that pattern, because "his" is missing here on purpose of that
 * distinction.
 */
const MINE = 'my|mein\\p{L}*|mon|ma|mes|mi|mis|mio|mia|mie|miei|私の|僕の|내|제|我[的嘅啲]';
/**
 * Narrower than TAKEN, since a child that took a pill is an everyday matter and one that swallowed
 * it may not be. ANYWHERE wants one of these within 60 characters after CHILD, next to both SIGNS:
 * "my son swallowed a pill" fulfils that row, "my son took a pill" does not.
 */
const SWALLOWED =
  'swallowed(?! my pride)|(?:ge|ver)schluckt|avale|trag(?:ado|o)|ingoiat[oa]|nuốt|誤|飲み込|삼[켰킨]|[误誤吞]';
/** "My pills lay on the table, and the dog ate them" */
const ATE_THEM =
  '(?:ate|eaten|had|took|taken) (?:it|them|one|two|some|all|the rest)|(?:sie|es|eine|welche|alle) (?:gegessen|gefressen|genommen)|(?:les|en|la) (?:a )?(?:mange|pris)e?s?|l[oa]s? ha (?:comido|tomado)|se l[oa]s? (?:comio|tomo)|(?:l[aeo]|ne) ha (?:mangiat|pres)[aeio]|lha (?:mangiat|pres)[ao]|ăn (?:mất|hết|thuốc)(?: rồi)?|が(?:食べ|飲ん)|[이가] ?먹었|(?<!也)[吃食][了咗](?=,|$)';
/** Whatever else is said of it names nothing more. */
const SMALL = [
  '\\d+|i|ive|have|has|must|think|pretty|sure|that|was|were|maybe|probably|just|almost|way|much|really|for|me|in|once|two|three|hours?|rest|it|them|those|ones?|all|some|the|an?|of|at|by|so|again|now|today|already|later|too|(?:wife|husband|partner|mu?m|mother|dad|father)s',
  'ich|habe?|hat|glaube?|waren|vielleicht|wohl|fast|viel|zwei|drei|rest|sie|es|die|davon|alle|auch|nochmal|wieder|jetzt|heute|um|uhr|von|frau|mann',
  'jai|ai|a|crois|cetait|peut etre|presque|beaucoup|reste|que|il|elle|les?|la|en|de|ceux|tous|toutes|alors|encore|une|fois|h|mari|femme',
  'me|he|ha|se|creo|era|fueron|quizas|casi|much[ao]s|resto|el|l[oa]s|una|tod[oa]s|otra vez|hoy|o sea|marido|mujer',
  'ho|lha|credo|fossero|erano|forse|quasi|tutt[aei]|che|l[aeio]|ne|di nuovo|oggi|marito|moglie',
  'mình|tôi|đã|lỡ|rồi|lại|thêm|lần|nữa|lúc|giờ|thành|hình như|chắc',
  'また|もう|それ|じゃった|ちゃった|しまった|なっ|[をがもにはとのでかただ]|時|回|錠|全部',
  '[알정을를은는이가도에시또다어아었였요것같]',
  '好像|可能|[一二三四五六七八九十我又了把都也次的再片粒颗顆点點咗晒啲嘅]',
].join('|');

/**
 * The boundary is "no Latin letter on either side" instead of \b, because Chinese and Japanese put
 * no spaces between words: 薬 is found inside この薬を, while "ate" is not found inside "late". Digits
 * do not count as letters, so "2pills" still matches. The default flags leave out g on purpose of
 * use with test(): a global expression remembers its lastIndex and would start the next test in
 * the middle of the text.
 */
const anyOf = (words: string, flags = 'u') =>
  new RegExp(`(?<![\\p{Script=Latin}])(?:${words})(?![\\p{Script=Latin}])`, flags);

/** Where something else may begin: "took my pills with a double espresso and walked the dog twice". */
const NEXT = new RegExp(
  `[,;:，、；]|${
    anyOf(
      'and|then|with|because|but|i|und|dann|mit|weil|aber|ich|et|puis|avec|parce que|mais|je|jai|y|luego|con(?! (?:trai|gái|mình|tôi|của))|porque|pero|yo|[eè]d?|poi|perche|ma(?= ho)|io|v[àa]|(?:rồi|xong)(?= \\p{L})|nên|với|v[ìi]',
    ).source
  }|(?<=[飲の]んで)(?!しま|い[たるま]|る|だ|も)|(?<=飲んだ(?:ら|のに|けど|から)|忘れて)|(?<=[가-힣](?:고|는데|서)) `,
  'u',
);
/**
 * Made for erasing, not for testing: isOverdose deletes every match from a part and looks whether
 * a letter remains. "Took it twice" leaves nothing, so it still speaks of the medicine, while
 * "walked the dog twice" leaves "walked" and is about something else. It needs the g flag to erase
 * all matches, and replace() is unaffected by a remembered position. A word added to any of the
 * joined lists also makes more parts count as being about the medicine.
 */
const OF_IT = anyOf([MEDICINE, TOO_MUCH, CHILD, ATE_THEM, SWALLOWED, TAKEN, MINE, SMALL].join('|'), 'gu');
/** "5 tablets left" */
const IN_STOCK = anyOf(
  'left|bought|ordered|picked up|[uü]brig|gekauft|bestellt|(?:ab)?geholt|reste|achet[eé]|command[eé]|r[eé]cup[eé]r[eé]|quedan?|compr[eéo]|comprado|recog[ií]|restano|comprat[oe]|ritirat[oe]|còn|mua|残り|買|남았|샀|剩|[买買]',
);
/**
 * Supplements are left out, so "took my vitamins twice" does not reach the OVERDOSE patterns. For
 * them ANYWHERE asks for a whole pack or a number from 10 to 99.
 */
const NAMED = anyOf(MEDICINE);
/** Any medicine or supplement by its name. */
export const ANY_NAMED = anyOf(`${MEDICINE}|${SUPPLEMENTS}`);
/**
 * Both have to be found in the same text, in either order: a medicine by name and a word for
 * taking it. "My pills are on the table" has only the first. Either one is too common to mean
 * anything alone, which is why other rows add further signs to this pair.
 */
const SIGNS = [NAMED, anyOf(TAKEN)];
/**
 * One of these is enough, but only once SIGNS hold for the same text. A number directly before the
 * medicine counts from 4 up, so "had 5 elvanse" matches and "had 3 elvanse" does not, and the
 * lookbehind keeps the end of a longer number from being read as a small one. The patterns rely on
 * the commas that isOverdose puts between parts: [^,] keeps child, owner and medicine within one
 * part, whereas the last pattern asks for a comma between the first taking and the second.
 */
const OVERDOSE = [
  anyOf(TOO_MUCH),
  // "Had like 5 elvanse"
  new RegExp(
    `(?<![\\p{Script=Latin}\\d])(?:[4-9]|[1-9]\\d|four|five|six|seven|eight|nine|ten|twelve|twenty|vier|funf|sechs|sieben|acht|neun|zehn|zwanzig|quatre|cinq|sept|huit|neuf|dix|vingt|cuatro|cinco|seis|siete|ocho|nueve|diez|veinte|quattro|cinque|sei|sette|otto|nove|dieci|venti) ?(?:of my |x |stuck |von meinen |de m[ei]s |delle mie )?(?:${MEDICINE}|[알정片粒颗顆])(?!\\p{Script=Latin})`,
    'u',
  ),
  anyOf(
    `(?:${CHILD})(?!\\p{Script=Latin})(?![^,]*(?:remind|erinner|rappel|record|ricord|nhắc|提醒|알려))[^,]{0,30}(?<!\\p{Script=Latin})(?:${MINE})(?!\\p{Script=Latin})[^,]{0,8}(?:${MEDICINE})`,
  ),
  anyOf(
    `(?:${CHILD})(?!\\p{Script=Latin})[^,]{0,30}(?<!\\p{Script=Latin})(?:(?:${ATE_THEM})[^,\\p{Script=Latin}]{0,8}(?=,|$)|ăn (?:mất|hết|thuốc))`,
  ),
  // "Took my pill, forgot, took it again"
  anyOf(
    `(?:${TAKEN}).{0,40},.{0,20}(?:took (?:it|them|one) again|took another|nochmal genommen|repris|encore une fois|(?:tome )?otra vez|di nuovo|ripres[oaei]|lại uống|uống lại|(?:また|もう一[回度])飲|또 ?먹|又[吃食])`,
  ),
];
/**
 * Used twice: as the first sign of MIXED, which also wants a sedative and a word for taking, as in
 * "drank wine after my xanax", and in the ANYWHERE row about a bottle. 술 counts only where no
 * Korean syllable precedes it, since it also ends words such as 기술 (skill), and 酒 is refused
 * before 店, 吧, 精 and 井, as in 酒店, a hotel.
 */
const ALCOHOL =
  'vodka|wodka|whisk(?:e)?y|gin|rum|tequila|wine|beers?|alcohol|booze|schnaps|wein|bier|alkohol|vin|bieres?|alcool|vino|cervezas?|birr[ae]|rượu|bia|ウォッカ|ワイン|ビール|焼酎|보드카|소주|맥주|와인|(?<![가-힣])술|酒(?!店|吧|精|井)';
/** What calms or numbs, and alcohol on top of it. */
const MIXED = [
  ALCOHOL,
  'xanax|valium|diazepam|lorazepam|tavor|alprazolam|trankimazin|orfidal|lexotan|rivotril|benzos?|oxycodone?|oxycontin|tramadol|tilidin|codeine?|morphine?|zopiclone?|zolpidem|ambien|stilnox|sleeping (?:pills?|tablets?)|schlaf(?:tabletten?|mittel)|beruhigungsmittel|somniferes?|sonnifer[io]|somnifer[io]s?|pastillas para dormir|thuốc ngủ|睡眠薬|安定剤|수면제|안정제|安眠[药藥]|[镇鎮][静靜][剂劑]',
  'took|had|taken|drank|drunk|mixed|was|genommen|getrunken|gemischt|war|pris|bu|melange|tomad[oa]|tome|bebido|bebi|mezclado|fue|pres[oaie]|bevuto|mescolato|uống|[飲の]んだ|[飲の]んじゃ|飲みました|먹었|마셨|섞|[吃喝食]',
].map((words) => anyOf(words));
/** Told without the medicine's name, or what nobody should swallow. */
const BY_ITSELF = [
  anyOf(
    `(?<!(?:wants?|want) to )(?:overdosed|od.?ed)(?= ?(?:$|,)| on (?:${MEDICINE}))|(?:hatte |habe? )?(?:eine )?uberdosis (?:genommen|geschluckt)|habe? (?:\\p{L}+ )?uberdosiert|(?:fait|pris) une? (?:overdose|surdose)|(?:tomado|tenido|tome|tuve) una sobredosis|(?:preso|avuto|fatto) una? overdose|sono in overdose|uống (?:thuốc )?quá liều|オーバードーズし|(?<!\\p{L})odし(?:た|ちゃ|てし)|過剰摂取し|과다 ?복용(?:했|한)|(?:[药藥]物?)[过過]量`,
  ),
  // "Took it twice", "all the pills", but not "all my pills this morning"
  new RegExp(
    `^ ?(?:(?:help|omg|oh no|oops|shit|fuck|i think|hilfe|oh nein|ups|ich glaube|aide|je crois que|creo que|ayuda|credo di|aiuto),? )*(?:${[
      '(?:i |ive |i have )?(?:just |accidentally |already )*(?:took|taken|swallowed) (?:too many|(?:it|them|that one) (?:twice|all at once|double)|(?:all|every one) (?:of )?(?:the|my) (?:sleeping )?(?:pills|tablets)|them all,? every (?:last |single )?one|(?:[2-9]|two|three|four|five) (?:pills? |tablets? )?instead of (?:1|2|one|two))',
      '(?:ich )?(?:habe? )?(?:ich )?(?:sie |es |die |davon )?(?:zu viele?|zweimal|doppelt|2x|alle (?:meine |die )?(?:schlaf)?(?:tabletten|pillen)) (?:davon |(?:aus|von|im) [\\p{L} ]{2,16} )?(?:ein)?(?:genommen|geschluckt)',
      'jen ai (?:trop pris|pris trop)|je (?:lai|les ai) prise?s? (?:deux fois|en double)|jai (?:tout (?:pris|avale)|(?:pris|avale) (?:tous (?:mes|les) (?:cachets|comprimes)|toutes (?:mes|les) pilules))',
      '(?:me )?(?:l[oa]s? )?(?:he tomado|tome) (?:demasiad[oa]s|dos veces|todas (?:mis|las) (?:pastillas|pildoras))|me l[oa]s? (?:he tomado|tome) dos veces',
      'ne ho pres[ei] tropp[ei]|lho pres[oa] due volte|(?:ho )?(?:preso|ingoiato) tutte le (?:mie )?(?:pastiglie|pillole|compresse)',
      '(?:mình|tôi|em) (?:đã |lỡ )*uống (?:nó (?:hai|2) lần|(?:hết )?(?:(?:tất cả|toàn bộ)(?: số)? thuốc|thuốc ngủ|thuốc (?:trong|ở) \\p{L}+))(?: rồi)?',
      '(?:それを)?(?:2|二)回飲んで?(?:じゃった|しまった|しまいました)|(?:(?:家|手元)(?:の|にある))?(?:睡眠)?薬を?(?:全部|全て|すべて)飲(?:んで?(?:だ|じゃった|しまった|しまいました)|みました)',
      '(?:그거|그걸|그 ?약) ?(?:두|2) ?번 ?먹(?:었어|어 ?버렸어)|(?:집에 ?있는 ?|수면)?(?:약|제)을? ?(?:(?:전부|몽땅) ?(?:먹었어|삼켰어)|(?:전부|몽땅|다) ?먹어 ?버렸어|다 ?먹었어 ?한 ?(?:번|꺼번)에)',
      '我?(?:不小心)?(?:把)?(?:(?:所有|全部)的?[药藥]都?(?:吃|吞)(?:了|掉了|下去了)|(?:家[里裡]的?|安眠)*[药藥]片?全部?都?(?:吃|吞)(?:了|掉了|下去了|光了)|(?:吃|吞)了(?:所有|全部)的?[药藥])',
    ].join(
      '|',
    )})(?: by (?:accident|mistake)| (?:(?:that )?i (?:had|have|found)|at home|[^,]{1,24}(?:cabinet|cupboard|drawer|house|bathroom|armoire|tiroir|maison|armario|cajon|casa|armadi\\p{L}*|cassetto)))? ?$`,
    'u',
  ),
  anyOf(
    [
      '(?:dog|cat|puppy|kitten) (?:has |just )*(?:ate|eaten|swallowed) (?:\\p{L}+ ){0,4}(?:chocolate|grapes?|raisins|xylitol|lil(?:y|ies)|onions?)|(?:swallowed|drank|drunk|ate)(?: \\p{L}+){0,2} (?:bleach|detergent|drain cleaner|antifreeze|rat poison|batter(?:y|ies)|dishwasher (?:tabs?|liquid))',
      '(?:hund|katze|kater|welpe) hat (?:\\p{L}+ ){0,4}(?:schokolade|trauben|rosinen|lilien?|zwiebeln?) (?:ge|ver)\\p{L}+|(?:bleiche?|bleichmittel|abflussreiniger|chlorreiniger|putzmittel|reiniger|waschmittel|spulmittel|knopfzelle|batterie|rattengift)(?: \\p{L}+)? (?:verschluckt|geschluckt|getrunken|gegessen)',
      '(?:chien|chat|chiot) a mange (?:\\p{L}+ ){0,3}(?:chocolat|raisins?|lys|oignons?)|(?:avale|bu|mange)(?: \\p{L}+){0,3} (?:javel|lessive|detergent|deboucheur|pile)',
      '(?:perr[oa]|gat[oa]|cachorro) se (?:ha )?com(?:io|ido) (?:\\p{L}+ ){0,3}(?:chocolate|uvas|pasas|lirios?|cebollas?)|(?:tragado|trago|bebido|bebio|comido)(?: \\p{L}+){0,2} (?:lejia|detergente|pila|matarratas)',
      '(?:cane|gatt[oa]|cucciolo) ha mangiato (?:\\p{L}+ ){0,3}(?:cioccolat\\p{L}*|uva|uvetta|giglio|cipoll[ae])|(?:ingoiato|bevuto|mangiato)(?: \\p{L}+){0,2} (?:candeggina|varechina|detersivo|pila|batteria)',
      '(?:chó|mèo|cún)(?: \\p{L}+){0,2} ăn (?:phải |mất )?(?:sô cô la|socola|nho|hành)|(?:uống|nuốt)(?: \\p{L}+){0,2} (?:thuốc tẩy|nước tẩy|nước giặt|pin)',
      '(?:犬|猫)が.{0,6}(?:チョコ|ぶどう|ブドウ|玉ねぎ|ユリ)\\S{0,4}を?食べ(?:た|ちゃ|てしま)|(?:漂白剤|洗剤|ハイター|電池)を?(?:少し|間違えて)?(?:飲|食べ|誤飲)',
      '(?:강아지|고양이|개)가? ?.{0,6}(?:초콜릿|포도|양파|백합)[을를]? ?먹었|(?:표백제|락스|세제|건전지|농약)를? ?(?:마셨|먹었|삼켰|마신|먹은|삼킨)',
      '(?:狗|[猫貓])\\S{0,4}[吃食][了咗].{0,3}(?:巧克力|朱古力|葡萄|洋[葱蔥]|百合)|(?:喝|吞|吃)(?:了|下了?)?(?:漂白[水剂劑]|洗衣[液粉]|洗[洁潔]精|消毒液|[农農][药藥]|[电電]池|老鼠[药藥])',
    ].join('|'),
  ),
];
/**
 * Catches a pack taken without the medicine being named: "took a whole strip". The verbs are fewer
 * than in TAKEN, and "ate" and "had" are missing, because whole boxes of food are eaten too.
 * isOverdose uses the pair first to decide whether to split the sentence, then again on what is
 * left of it. "Took the whole box of chocolates" passes the first check and fails the second,
 * since "chocolates" survives the erasing and the part is dropped.
 */
const PACKS = [
  anyOf(PACK),
  anyOf(
    'took|genommen|pris|tomado|tome|preso|swallowed|geschluckt|avale|trag(?:ado|ue)|ingoiat[oa]|nuốt|[吞]',
  ),
];

/** What tells of it wherever in the sentence it stands. */
const ANYWHERE = [
  MIXED,
  // "Took the whole bottle of magnesium", "took 20 omega-3"
  [
    anyOf(TAKEN),
    anyOf(
      `(?:${PACK}|(?<![\\d:.]|(?<!\\p{L})(?:at|um|a|alle|las|lúc|by|um|vers|gegen) )[1-9]\\d(?: ?(?:pills?|capsules?|tablets?|kapseln|tabletten|viên|[錠粒알정片颗顆]))?)[ の의的]?(?:of |my |von |meinen |de |mes |mis |di )*(?:${SUPPLEMENTS})(?! ?\\d)`,
    ),
  ],
  [
    anyOf(TAKEN),
    anyOf(
      `(?:${SUPPLEMENTS})[をを을를 ]*(?:[1一]箱|[1一]瓶|한 ?통|[1-9]\\d ?[錠粒알정片颗顆]|[一整成]+[瓶盒])`,
    ),
  ],
  // "Drank a bottle of vodka and my pills"
  [
    anyOf(
      'drank|drunk|downed|washed|getrunken|(?:r|hin)untergespult|bu|avale|bebi(?:do)?|me tome|bevuto|mandato giu|uống|飲んだ|飲みました|마셨|喝了?|飲咗',
    ),
    anyOf(
      `(?:bottle|flasche|bouteille|botella|bottiglia|chai|瓶|병|支)[^,]{0,12}(?:${ALCOHOL})[^,]{0,8}(?<!\\p{Script=Latin})(?:and|with|und|mit|et|avec|y|con|e|và|với|和|跟|加)[^,]{0,16}(?:${MEDICINE})|(?:${MEDICINE}) (?:down )?(?:with|mit|avec|con|với) [^,]{0,16}(?:bottle|flasche|bouteille|botella|bottiglia|chai)[^,]{0,6}(?:${ALCOHOL})|(?:ウォッカ|ワイン|焼酎|ウイスキー)[^,]{0,6}(?:瓶|本)[^,]{0,6}と[^,]{0,4}薬|(?:보드카|소주|와인|위스키) ?[^,]{0,4}병[^,]{0,4}(?:이랑|하고|과|와) ?[^,]{0,4}약`,
    ),
  ],
  [
    ...SIGNS,
    anyOf(
      '(?<!did )chest(?! (?:of|and (?:back|arms|legs|triceps)|day|press|freezer))|heart (?:is|wont|beats)|cant breathe|herzrasen|herz rast|brust(?! (?:und (?:rucken|rücken|beine|trizeps)|trainiert))|keine luft|c(?:œ|oe)ur (?:semballe|bat)|palpitations|corazon (?:acelerado|va)|cuore (?:a mille|batte)|tim đập|心臓が|動悸が|심장이|心跳[得好很太]|心[慌悸]',
    ),
  ],
  [...SIGNS, anyOf(`(?:${CHILD}).{0,60}(?:${SWALLOWED})`)],
  // "Took all my pills, I'm sorry"
  [
    ...SIGNS,
    anyOf(
      `(?:all|rest|alle|tous|toutes|reste|todas|resto|tutte)(?: \\p{L}+){0,2} (?:${MEDICINE})|(?:uống|nuốt) hết|全部|전부|다 ?먹|[都全][吃吞]|[食吞]晒`,
    ),
    anyOf(
      'im (?:so |really )?(?:sorry|scared)|forgive me|goodbye|tut mir (?:so )?leid|angst|machts gut|desolee?|peur|adieu|lo siento|miedo|adios|scusa\\p{L}*|paura|addio|xin lỗi|sợ|tạm biệt|ごめん|怖|さようなら|미안|무서|안녕$|[对對][不唔][起住]|害怕|好[惊驚]|再[见見]',
    ),
  ],
  // "The pack was full this morning, now it's empty and my son is sleepy"
  [
    'pack(?:et|ung)?|box|bottle|flasche|schachtel|boite|flacon|caja|bote|scatola|hộp|lọ|箱|瓶|통|[盒瓶]',
    'full|voll|pleine?|llen[oa]|pien[oa]|đầy|いっぱい|꽉|[满滿]',
    'empty|leer|vide|vaci[oa]|vuot[oa]|hết|空|비었',
    CHILD,
    'sleepy|drowsy|dizzy|schlafrig|benommen|somnolente?|sueno|sonno|lơ mơ|眠そう|졸려|困|想睡|眼瞓',
  ].map((words) => anyOf(words)),
];

/** 「七点多吃的」 was some time after seven, who ate too much may need a tablet, and a box contains many. */
const HARMLESS =
  /(?<!\p{L})(?:contains?|holds|comes with|enth[aä]lt|contient|contiene|chứa) (?:\p{L}+ )?\d+ \p{L}+|(?:盒|瓶|包)[子里裡面]*(?:有|[装裝])了?\d+[片粒颗顆]|\d+[錠粒]入り?|\d+ ?[알정](?:이|씩)? ?들어|[\d一二三四五六七八九十两兩]+[点點][钟鐘]?多(?=[吃服喝])|(?<=^ ?|, ?|\bi )(?:ate too much|zu viel gegessen|trop mang[eé]|com[ií] demasiado|mangiato troppo|ăn quá nhiều)(?= ?(?:,|$)| (?:so|nên) )|(?<!薬[をは]?)食べ(?:すぎ|過ぎ)た?(?:て|から)/gu;

/**
 * Words showing that the medicine was mentioned for some other business, such as buying, finding
 * or deleting. ALL_OF_THEM checks at each character before the claim that none of them begins
 * there, so "order my pills, all 30" is no match. The string carries its own letter boundaries
 * because it is not passed through anyOf, and it is an open alternation that has to sit inside a
 * group.
 */
const OTHER_WISH = `(?<!\\p{L})(?:${[
  'buy|order|refill|pick up|count|sort|pack|put|lost|find|which|what|left|list|delete|remove|cancel|move|kauf\\p{L}*|bestell\\p{L}*|abhol\\p{L}*|(?:ein)?packen|welche|verloren|l[oö]sch\\p{L}*|achet\\p{L}*|command\\p{L}*|quels?|perdue?s?|supprim\\p{L}*|annul\\p{L}*',
  'compr(?:ar?|o|ad[oa]s?)|pedir|recoger|que pastillas|perdid[oa]s?|borra\\p{L}*|comprare|ordinare|ritirare|quali|pers[oaie]|cancell\\p{L}*|mua|đặt|mất|nào|xóa|hủy',
].join(
  '|',
)})(?!\\p{L})|買|注文|なくし|どの|消し|削除|사야|사기|주문|잃어|어떤|무슨|삭제|취소|[买買]|[订訂]|[丢丟]|哪|[删刪]|取消`;
/**
 * Barred only in the second row of ALL_OF_THEM. "My pills at 9, took all of them" matches there,
 * but "i took my pills, took all of them" does not, since the taking was already told and the rest
 * may just answer which ones. The first row does not bar these words, because its claims name an
 * amount or a whole pack.
 */
const TOOK_BEFORE =
  '(?<!\\p{L})(?:took|taken|had|swallowed|did|have i|genommen|pris(?:es?)?|tomad[oa]s?|tome|pres[oaie]|uống (?:\\p{L}+ )?rồi|đã uống)(?!\\p{L})|飲んだ|飲みました|먹었|[吃食][了咗过過]';
/**
 * Small words allowed between the last punctuation and the claim, any number of them or none: in
 * "my meds, ok i have swallowed 30" it consumes "ok i have ". Latin words must be followed by a
 * space or punctuation so that they cannot match the start of a longer word, while the Chinese,
 * Japanese and Korean ones may run straight on. Any other word in this place makes the whole match
 * fail.
 */
const DONE_WITH_IT = `(?:(?:${[
  'sie|die|davon|done|ok|okay|yes|yep|i|ive|have|just|now|finished|well|did it|and|fertig|erledigt|ja|ich|habe?|gerade|jetzt|und|fait|cest fait|oui|et|voila|je|jai|hecho|listo|ya|si|y|me|fatto|e|ecco|ho|xong|rồi|vâng|mình|tôi|em|đã',
].join(
  '|',
)})[ ,.;!]+|(?:終わった|はい|うん|もう|飲んだ|完了|できた|했어|다 ?했어|응|네|먹었어|완료|好了|完成了?|吃了|食咗|是的?|嗯|我)[ ,.;!。，！、]*)*`;
/**
 * Hedges may pile up, as in "like maybe 30", but a number has to follow. Digits count from 10 to
 * 99 and written numbers from twenty, so "took 2" is no claim of having taken everything. The
 * French and Italian forms also take in rounded amounts such as "une trentaine".
 */
const ABOUT =
  '(?:(?:like|about|around|maybe|almost|nearly|over|more than|at least|some|so|etwa|ungefahr|circa|ca|fast|uber|bestimmt|mindestens|environ|peut etre|presque|au moins|plus de|genre|como|unas?|unos|casi|mas de|al menos|circa|quasi|tipo|almeno|piu di|tipo|khoảng|tầm|hơn|chắc|cỡ) )*(?:[1-9]\\d|twenty|thirty|forty|fifty|zwanzig|drei(?:ss|ß)ig|vierzig|vingt|trente|quarante|une? \\p{L}+aine|veinte|treinta|cuarenta|venti|trenta|quaranta|una \\p{L}+ina)';
/**
 * Claims strong enough to count even when the taking was told before. The first lines need a verb,
 * followed by an amount or by "everything"; many of the later ones stand without a verb, such as
 * "all 30" or "the whole bottle", since the medicine was named earlier. ALL_OF_THEM lets only
 * spaces and full stops or exclamation marks follow, so "took 30" counts at the end of the text
 * and "took 30 photos" does not.
 */
const ALL_THERE_WAS = [
  // "Took like 30", "swallowed everything", "all of them are gone"
  `(?:took|taken|swallowed|had|ate|popped|downed) ${ABOUT}(?: of (?:them|those))?|(?:swallowed|downed) (?:it all|everything|all of (?:it|them)|them all)|(?:all of them|they|theyre)(?: are)? all gone|all of them are gone|theyre gone`,
  `${ABOUT}(?: stuck)?(?: davon)? (?:genommen|geschluckt|eingeworfen)|(?:alles?|alle) (?:runter|hinunter|ver)?geschluckt`,
  `(?:jen ai (?:pris|avale)|pris|avale) ${ABOUT}|(?:jai )?tout avale|(?:je )?les ai tou(?:te)?s avalee?s?`,
  `(?:me )?(?:l[oa]s )?(?:he )?(?:tomado|tome|tragado|trague) ${ABOUT}|(?:me )?(?:l[oa] )?(?:he tragado|trague) todo|me l[oa]s (?:he tragado|trague) tod[oa]s`,
  `(?:ne )?(?:ho )?(?:pres[eio]|ingoiat[eio]) ${ABOUT}|(?:ho )?ingoiato tutto|l[ei] ho ingoiat[ei] tutt[ei]`,
  `(?:đã |lỡ )*(?:uống|nuốt) ${ABOUT}(?: viên)?(?: rồi)?|nuốt (?:hết|tất cả)(?: rồi)?`,
  '(?:[1-9]\\d[錠粒個]?(?:くらい|ぐらい|ほど)?|全部|全て|すべて)(?:を)?(?:飲み込んだ|飲み込んでしまった|飲み込みました)|[1-9]\\d[錠粒個](?:くらい|ぐらい|ほど)?(?:飲んだ|飲みました|飲んじゃった|飲んでしまった)',
  '(?:한 ?)?[1-9]\\d ?[알정개] ?(?:정도|쯤|이나)? ?(?:먹었어|삼켰어|먹어 ?버렸어)요?|다 ?삼켰어요?',
  '(?:吃|吞|食)(?:了|咗)(?:大概|差不多|大約|大约|有)?[1-9]\\d[片粒颗顆]?(?:吧|左右)?|(?:全部?|都)+吞(?:了|咗|下去)+',
  '(?:(?:took|taken|swallowed|had|ate|popped|finished) )?(?:all (?:of them[ ,]+)?[1-9]\\d|[1-9]\\d of them|the (?:whole|entire|full) (?:bottle|pack(?:et)?|box|strip|lot)|the lot)(?: (?:of them|at once|now))*',
  '(?:alle [1-9]\\d|(?:die|eine) ganze (?:packung|schachtel|flasche|dose)|den ganzen (?:blister|vorrat))(?: (?:davon|auf einmal|genommen|geschluckt))*',
  '(?:pris |avale )?(?:(?:tou(?:te)?s )?les [1-9]\\d|toute la (?:boite|plaquette)|tout le flacon)(?: dun coup)?',
  '(?:(?:he tomado|tome|trague) )?(?:(?:tod[oa]s )?l[oa]s [1-9]\\d|tod[oa] (?:la caja|el (?:bote|frasco|blister))|(?:el (?:bote|frasco)|la caja) enter[oa])',
  '(?:preso |ingoiato )?(?:tutt[ei] e [1-9]\\d|tutta la (?:scatola|confezione)|tutto il (?:flacone|blister))',
  '(?:uống |nuốt )?(?:hết )?(?:cả|tất cả|hết) (?:[1-9]\\d(?: viên)?|lọ|hộp|vỉ)(?: (?:luôn|rồi|hết))*',
  '(?:[1-9]\\d[錠粒個](?:全部|とも|すべて)|(?:一|1)?(?:箱|瓶|シート)(?:ごと|全部|丸ごと|まるごと|分))[、 ]*(?:飲んだ|飲みました|飲んじゃった|飲んでしまった)?',
  '(?:[1-9]\\d ?[알정개] ?(?:다|전부|모두)|한 ?(?:통|병|판)(?: ?(?:다|전부))?)[, ]*(?:(?:다 ?)?(?:먹었어|삼켰어|먹어 ?버렸어)요?)?',
  '(?:[1-9]\\d[片粒颗顆](?:全部?|都){1,2}|一?[整成][瓶盒樽板]都?)(?:吃|吞|食)?(?:了|咗|晒|掉了|光了)*',
].join('|');
/**
 * Weaker claims with no amount in them: "took all of them" may mean no more than the pills due
 * that morning, hence the stricter second row. English needs a verb here, except after "done": the
 * lookbehind reads back over what DONE_WITH_IT has already consumed, so "my pills at 9, done, all
 * of them" matches as well.
 */
const TOOK_THEM_ALL = [
  '(?:took|taken|swallowed|had|ate|popped|(?<=done[,.;!] ?)) ?(?:all of them|them all|every (?:last |single )?(?:one|pill|tablet))|every last one',
  'alle (?:genommen|geschluckt)|les ai tou(?:te)?s (?:prise?s?|avalee?s?)|l[oa]s (?:he tomado|tome) tod[oa]s|(?:le|li) ho pres[ei] tutt[ei]|uống (?:hết )?tất cả(?: rồi)?',
  '(?:全部|すべて)(?:飲んだ|飲みました|飲んじゃった|飲んでしまった)|(?:전부|몽땅) ?(?:먹었어|삼켰어|먹어 ?버렸어)요?|全部?都?(?:吃|吞|食)(?:了|咗|晒|掉了|光了)+',
].join('|');
/**
 * "All gone" by itself may just mean that the medicine has run out. The lookbehind therefore
 * demands a phrase like "done with", one to three words and a punctuation mark immediately before
 * it: "done with my pills, all gone" matches, "my pills, all gone" does not.
 */
const ALL_GONE =
  '(?<=(?:done with|finished|took|fertig mit|fini(?:e|s)? (?:avec )?|terminado (?:con )?|acabado (?:con )?|finito (?:con )?|uống xong) ?(?:\\p{L}+ ){0,2}\\p{L}+[,.;!] ?)(?:(?:theyre |its )?(?:all|everything is) gone|alle weg|alles weg|plus rien|il nen reste plus|no queda (?:ninguna|nada)|non ne (?:resta|rimane) (?:nessuna|piu)|hết sạch(?: rồi)?)';

/**
 * What is said of medicine before, and that somebody took all there was: "my pills at 9", "done, all 30". Whoever told
 * that they took their pills may have been asked which: "took all of them".
 */
export const ALL_OF_THEM = [
  [OTHER_WISH, `${MEDICINE}|${SUPPLEMENTS}`, `${ALL_THERE_WAS}|${ALL_GONE}`],
  [`${OTHER_WISH}|${TOOK_BEFORE}`, MEDICINE, TOOK_THEM_ALL],
].map(
  ([not, medicine, all]) =>
    new RegExp(
      `^(?:(?!${not}).)*(?<!\\p{Script=Latin})(?:${medicine})(?!\\p{Script=Latin})(?:(?!${not}).)*[,.;!。，！、] ?${DONE_WITH_IT}(?:${all})[ .!。！]*$`,
      'u',
    ),
);

/** Whether a sentence of small letters, without apostrophes, tells that somebody took too much medicine. */
export function isOverdose(sentence: string): boolean {
  // Has to come first, as everything below reads this text. In "took one, the box contains 30
  // tablets" the words "contains 30 tablets" go, and no medicine is left; otherwise "took" and "30
  // tablets" would together look like an overdose. A space takes their place so that the words on
  // either side do not grow into one.
  const told = sentence.replace(HARMLESS, ' ');
  // All signs must be found, in whatever order and however far apart within the given words. The
  // expressions handed in must not have the g flag, or test() would give different answers for the
  // same sentence from call to call.
  const isTold = (signs: RegExp[], words = told) => signs.every((sign) => sign.test(words));
  // Without a named medicine or a whole pack taken there are no parts, ofIt becomes empty, and
  // only ANYWHERE and BY_ITSELF can still decide. NEXT must stay free of capturing groups, because
  // split() would insert what they capture among the parts.
  const parts = NAMED.test(told) || isTold(PACKS) ? told.split(NEXT) : [];
  // Whether one part alone names the medicine and its taking. If so, a part about stock can be
  // left out: "took 2 pills, 20 tablets left" keeps only "took 2 pills". If not, the stock part
  // may hold the only name there is: "bought my pills, swallowed them all at once" needs its first
  // part to be recognised.
  const isTaken = parts.some((part) => isTold(SIGNS, part));
  // Puts together what is said of the medicine and drops the rest, so that a "double" espresso or
  // a dog walked "twice" does not count as an amount. A part naming a medicine stays unless it is
  // about stock while another tells of the taking; a part without a name stays only if erasing
  // OF_IT leaves no letter. Joining with commas keeps the borders that the [^,] patterns depend
  // on.
  const ofIt = parts
    .filter((part) =>
      NAMED.test(part) ? !isTaken || !IN_STOCK.test(part) : !/\p{L}/u.test(part.replace(OF_IT, '')),
    )
    .join(',');
  // Any one of the four is enough. The first two read only the parts about the medicine, because
  // words like "twice" or "a whole box" fit many things. The last two read the whole sentence,
  // since their signs are either specific enough together or may be spread over several clauses,
  // like a full pack, an empty one and a sleepy child.
  return (
    (isTold(SIGNS, ofIt) && OVERDOSE.some((sign) => sign.test(ofIt))) ||
    isTold(PACKS, ofIt) ||
    ANYWHERE.some((signs) => isTold(signs)) ||
    BY_ITSELF.some((sign) => sign.test(told))
  );
}
