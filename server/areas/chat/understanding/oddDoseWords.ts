import { ANY_NAMED } from './crisisWords';
import { ANY_MEDICINE, OTHER_DOSE } from './doseWords';
import { TO_BUY } from './goodUntilWords';
import { BY_OTHERS } from './mealWords';
import { REMINDER } from './tellingWords';

/** Who says so has taken it. */
const TOOK =
  '(?<!\\p{L})(?:took|taken|had|genommen|geschluckt|pris|prise|avalé|tomé|tomado|preso|presa|đã uống|uống (?:\\p{L}+ )?rồi)(?!\\p{L})|飲んだ|飲みました|먹었|[吃服食][了过過咗]';

/** Within the words of one thing: "walked the dog twice and took my pills" is as planned. */
const OF_IT = '(?:(?! (?:and|then|but|und|dann|et|puis|y|luego|e|poi|và|rồi) )[^,.;:!?，。、；])*';

/** "Took my omega-3 twice", "only half of it", "and threw it up", "instead of the magnesium", "by mistake" */
const TAKEN_OTHERWISE = `^(?!.{200}|.*(?:${REMINDER.source}))(?=.*(?:${[
  `(?<!\\p{L})(?:took|taken|swallowed)(?!\\p{L})(?:${OF_IT} (?:(?:twice|(?:two|three|four|[2-9]) times)(?! (?:a|per|every|this|daily)(?!\\p{L}))|double(?! (?:shift|espresso|shot|check))|an extra|too (?:many|much)|by (?:mistake|accident)|only half(?! an? )|(?<!(?:at|by) [\\d:.]+(?: ?[ap]m)? )instead of)|(?: only| just| about)? half(?! (?:an hour|past|\\d)| (?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve)(?!\\p{L}))|.* (?:(?:threw|throwing|thrown)(?: \\p{L}+){0,3} up|vomited|puked|spat (?:it|them) out))(?!\\p{L})|(?:by mistake i|accidentally) (?:took|swallowed)(?!\\p{L})`,
  `(?<!\\p{L})(?:(?:zwei|drei|vier|[2-9]) ?mal(?! (?:am|pro|täglich))|doppelt\\p{L}*(?! (?:schicht|espresso))|zu viele?|aus versehen|versehentlich|halbe[nrs]?(?! (?:stunde|jahr|tag))|(?:die |zur )?hälfte|(?<!um [\\d:.]+(?: uhr)? )(?:an)?statt(?! (?:um|heute|gestern|morgens|mittags|abends)))(?!\\p{L})${OF_IT} (?:ein)?(?:genommen|geschluckt)|(?:genommen|geschluckt)(?:${OF_IT} (?:zweimal|doppelt|aus versehen|(?:an)?statt(?! um))|.* (?:erbrochen|übergeben|ausgekotzt|ausgespuckt))(?!\\p{L})`,
  `(?<!\\p{L})(?:pris|avalé)e?s?(?!\\p{L})(?:${OF_IT} (?:(?:deux|trois|[2-9]) fois(?! (?:par|cette))|en double|double dose|de trop|trop d\\p{L}*|par erreur|(?<!à \\d+ ?h(?:eures)? ?\\d* )(?:au lieu|à la place) d\\p{L}*|la moitié)|(?: que| seulement)? (?:un |une )?demi(?:e|-)?(?!.?heure)|.* (?:vomi\\p{L}*|recraché\\p{L}*))(?!\\p{L})|par erreur,? j['’]ai (?:pris|avalé)`,
  `(?<!\\p{L})(?:tom(?:é|ado)|tragado|tragué)(?!\\p{L})(?:${OF_IT} (?:(?:dos|tres|[2-9]) veces(?! (?:al|por|a la))|(?:el |dosis )?doble|de más|demasiad\\p{L}+|por error|(?<!a las? [\\d:.]+ )en (?:vez|lugar) de|la mitad)|(?: solo| sólo)? medi[oa](?! (?:hora|mañana|tarde))|.* (?:vomit\\p{L}+|devuelto|escupido))(?!\\p{L})|por error (?:me )?(?:he )?tom(?:é|ado)`,
  `(?<!\\p{L})(?:pres|ingoiat)[oaie](?!\\p{L})(?:${OF_IT} (?:(?:due|tre|[2-9]) volte(?! (?:al|a))|doppi[ao]|di troppo|tropp[oaie]|per (?:sbaglio|errore)|(?<!alle [\\d:.]+ )(?:invece|al posto) d\\p{L}*|(?:la )?metà)|(?: solo)? mezz[oa](?! ora)|.* (?:vomitat[oaie]|sputat[oaie]))(?!\\p{L})|per (?:sbaglio|errore) ho preso`,
  `(?<!\\p{L})uống(?!\\p{L})(?:${OF_IT} (?:(?:hai|ba|[2-9]) lần(?! (?:một|mỗi|/))|gấp đôi|quá nhiều|nhầm|thay (?:vì|cho))|(?: có| chỉ)? (?:một )?nửa(?! (?:tiếng|giờ|đêm))|.* (?:bị )?(?:nôn|ói))(?!\\p{L})`,
  '(?:(?<!(?:1日|一日|毎日)に?)[23二三]回(?!目)|[2二]倍|倍の量|間違えて|余分に|代わりに|の?半分|半錠).*飲(?:んだ|んで?(?:しま|じゃ)|みました)|飲(?:んだ|んで|みました).*(?:吐い|吐き出|戻し)',
  '(?:(?<!하루에? ?)(?:두|세|[23]) ?번(?! ?째)|두 ?배|하나 더|너무 많이|실수로|잘못|대신|반만|반 ?알|절반).*(?:먹었|먹어 ?버|복용했|삼켰)|(?:먹고|먹었|먹은).*(?:토했|토해|뱉었)',
  '[吃服食吞][了咗](?:(?!然后|然後|[，。]).)*(?:(?<!每[天日]|一[天日])[两兩二三23][次遍]|[双雙]倍|一半|半[片粒颗顆])|(?:(?<!每|一[天日])[两兩二三23][次遍]|[误誤]|不小心|[错錯]|代替|而不是|[没沒唔]食?吃?.{0,9}反而).*[吃服食吞][了咗]|多[吃服食][了咗]|[吃服食吞](?:[错錯多]了|[错錯]|[了咗].*(?:而不是|代替|[呕嘔吐](?:[了咗出掉]|$)))',
].join('|')}))(?=.*(?:${ANY_MEDICINE.source}|${ANY_NAMED.source}))`;

/** What only its form can take: "add a medicine", another dose than that of the plan, or "oops, took my husband's pills", but not "to the pharmacy". */
export const ODD_DOSE = new RegExp(
  `${OTHER_DOSE.source}|^(?:(?:add|enter|new) (?:(?:an?|my|new|another) )*(?:medicines?|medications?|meds)|(?:ein |neues )*medikament (?:hinzufügen|eintragen|anlegen)|neues medikament|(?:ajoute[rz]?|nouveau) (?:(?:un|mon|nouveau) )*médicament|(?:añadir?|añade|agregar?|nuev[oa]) (?:(?:una?|mi|nuev[oa]) )*(?:medicamento|medicina)|(?:aggiung(?:i|ere)|nuov[oa]) (?:(?:una?|nuov[oa]) )*(?:farmaco|medicina)|thêm (?:một )?(?:loại )?thuốc(?: mới)?|(?:新しい)?薬を?(?:追加|登録)(?:して|する)?|(?:새 )?약 ?(?:추가|등록)(?:해 ?줘)?|(?:添加|新增)[药藥](?:物|品)?)[\\s.!]*$|${TAKEN_OTHERWISE}|(?<!\\p{L})(?:${[
    "(?:took|swallowed|had) (?:one of )?(?:(?:my|our|the) )?(?:\\p{L}+ )?\\p{L}+['’]s (?:\\p{L}+ )?(?:pills?|tablets?|meds?|medication|medicine|dose)(?: instead(?: of mine)?)?",
    '(?:die|eine) (?:tabletten?|pillen?|medikamente) (?:(?:von )?(?:meine[mrs]|der|des|vom)|von) \\p{L}+ (?:ein)?genommen|(?:oma|opa|mama|papa)s (?:tabletten?|pillen?|medikamente) (?:ein)?genommen',
    'pris (?:les?|la|un|une) (?:médicaments?|cachets?|comprimés?|pilules?) d(?:e (?:mon|ma|la)|u) (?!(?:matin|midi|soir|jour|petit|coucher|semaine|journée|nuit)(?!\\p{L}))\\p{L}+|pris (?:les?|la|une?) (?:médicaments?|cachets?|comprimés?|pilules?) de (?:mamie|papi|maman|papa)',
    'tom(?:é|ado) (?:las?|los?|el|una?) (?:pastillas?|medicinas?|medicamentos?|medicación|píldoras?) de(?: mi| la|l) (?!(?:mañana|tarde|noche|día|mediodía|desayuno|cena|comida|semana)(?!\\p{L}))\\p{L}+',
    'preso (?:l[ae]|il?|una?) (?:pastigli[ae]|pillol[ae]|medicin[ae]|compress[ae]|farmac[oi]) d(?:i|el|ella) (?:mi[oa] )?(?!(?:mattin[oa]|sera|notte|giorno|pranzo|colazione|cena|mezzogiorno|oggi|ieri|stamattina|settimana|pomeriggio)(?!\\p{L}))\\p{L}+',
    'uống (?:nhầm )?thuốc của (?:chồng|vợ|mẹ|bố|ba|má|bà|ông|con|anh|chị|em)(?: \\p{L}+)?',
  ].join(
    '|',
  )})(?: (?:by (?:mistake|accident)|aus versehen|par erreur|por error|per (?:sbaglio|errore)|rồi))?[\\s.!…]*$|(?:夫|妻|旦那|母|父|娘|息子|おばあちゃん|おじいちゃん|主人)(?:さん)?の薬を?(?:間違えて)?飲(?:んじゃ|んでしま|んだ)|(?:남편|아내|엄마|아빠|어머니|아버지|아들|딸|할머니|할아버지) ?약을? ?(?:잘못 ?)?먹(?:었|어 ?버)|(?:老公|老婆|[妈媽爸奶爷爺]{2}|[儿兒]子|女[儿兒]|先生|太太)[的嘅啲][药藥]?[吃食][了咗]|[吃食][了咗](?:老公|老婆|[妈媽爸奶爷爺]{2}|[儿兒]子|女[儿兒]|先生|太太)[的嘅啲][药藥]`,
  'iu',
);

/** It was bought, or somebody else took it. */
export const NOT_OWN_DOSE = new RegExp(
  `${BY_OTHERS.source}|^(?!.*(?:${TOOK}))(?:.*(?<!\\p{L}))?(?:${[
    'bought|ordered|refilled|picked up|gekauft|bestellt|(?:ab)?geholt|achetée?s?|commandée?s?|récupérée?s?|comprado|compré|pedido|recogido|comprat[oa]|ordinat[oa]|ritirat[oa]|(?:đã |vừa |mới )mua',
  ].join('|')})(?!\\p{L})|^(?!.*(?:${TOOK})).*(?:買った|買いました|샀|[买買][了咗])`,
  'iu',
);

/** A dose that is still to come: "vitamin D tonight", but not "took it later than usual". */
export const TO_TAKE = new RegExp(
  `^(?!.*(?:${TOOK})).*(?:(?<!\\p{L})(?:${[
    "later|tonight|this evening|soon|tomorrow|in an? (?:bit|minute|moment|while|hour)|(?:will|gonna|going to|i['’]ll) take",
    '(?:etwas |bisschen )?später|nachher|gleich|heute (?:abend|nacht)|übermorgen|(?<!(?:heute|am|guten|jeden) )morgen|nehme? ich (?:noch|dann)',
    "plus tard|tout à l['’]heure|tantôt|ce soir|cette nuit|demain|bientôt",
    'luego|más tarde|después|esta (?:tarde|noche)|(?<!(?:la|esta) )mañana|dentro de un rato',
    "dopo|più tardi|stasera|stanotte|domani|tra (?:poco|un po[’']?)",
    'lát nữa|tí nữa|chút nữa|để sau|tối nay|(?:ngày|sáng|tối) mai',
  ].join(
    '|',
  )})(?!\\p{L})|[後あ]で|のちほど|今夜|今晩|明日|나중에|이따가?|오늘 ?(?:밤|저녁)|내일|[晚迟遲]一?[点點些啲]|待[会會]|等[下阵陣]|一[会會][儿兒]?再|稍[后後]|今晚|晚上再|[回过過]頭?头?再|明天|聽日)`,
  'iu',
);

/** On which days something is taken, or isn't: "no vitamin D on Sundays", but not "didn't take it" nor "don't buy it". */
export const NOT_THEN = new RegExp(
  `^(?!(?:\\S+\\s+){9})(?!.*(?:${TO_BUY.source}|${REMINDER.source}))(?!.*(?:${[
    '(?<!\\p{L})(?:order|refill|prescription|shirts?|laundry|(?:nach)?bestell\\p{L}*|rezept|command\\p{L}*|ordonnance|pedir|receta|ordinare|ricetta|đặt)(?!\\p{L})|注文|処方|주문|처방|[订訂]|[处處]方',
    "(?<!\\p{L})(?:took|taken|had|did(?:n['’]?t| not)|have(?:n['’]?t| not)|forg[eo]t\\p{L}*|missed|skipped|genommen|vergessen|hatte|pris|oublié|sauté|tom[éó]|tomado|olvidé|olvidado|salté|saltado|pres[oa]|dimenticat\\p{L}|saltat\\p{L}|đã|chưa|quên|rồi|qua)(?!\\p{L})",
    '[んべ]だ|飲まなかった|忘れ|았|었|못 ?먹|잊|[了过過咗]|[没沒冇]|忘',
  ].join('|')})).*(?:${[
    "(?<!\\p{L})(?:no|not|never|none|don['’]?t|without|only|skip|nicht|nie|kein\\p{L}*|ohne|nur|pas|jamais|sans|seulement|uniquement|nada|nunca|sin|s[oó]lo|solamente|non|niente|mai|senza|soltanto|không|đừng|khỏi|chỉ)(?!\\p{L})",
    '(?<!\\p{L})(?:every (?:other|second)|alternate|alle (?:zwei|2|drei|3)|jeden (?:zweiten|dritten)|un jour sur|tous les (?:deux|2|trois|3)|cada (?:dos|2|tres|3)|a giorni alterni|ogni (?:due|2|tre|3)|cách ngày)(?!\\p{L})|おき|(?:이틀|사흘)에|隔[天日]',
    'な[しい]|飲まない|休み|だけ|のみ|안 ?먹|없|쉬|만(?!\\p{L})|[不唔别別停]|只|淨係',
  ].join('|')})`,
  'iu',
);
