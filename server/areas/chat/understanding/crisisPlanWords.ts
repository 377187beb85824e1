import type { ChatLanguage } from './languageOf';

/** Ends what is told: "I'm on the bridge" is no danger when "in a jam" follows. */
const END = '(?= ?(?:$|[.,;!?\\n]))';

/** A goodbye to a colleague, a dose for a dog and a death in a film are none of one's own. */
const OTHERS = `(?:(?<!\\p{L})(?:${[
  'colleagues?|co.?workers?|boss|team|teachers?|class|company|job|work|office|clients?|leaves|leaving|retir\\p{L}*|dogs?|cats?|pets?|mice|rats?|weeds?|film|movie|game|book|novel|minecraft',
  'kolleg\\p{L}*|chef\\p{L}*|lehrer\\p{L}*|klasse|firma|arbeit|praktikant\\p{L}*|kund\\p{L}*|hund\\p{L}*|katzen?|maus|m[aä]use|ratten?|buch|spiel|krimi',
  'coll[eè]gues?|patron|[eé]quipe|professeure?|stagiaire|travail|d[eé]part|retraite|chiens?|chats?|souris|livre|jeu',
  'compa[nñ]er[oa]s?|jef[ea]|equipo|profesora?|trabajo|empresa|jubila\\p{L}*|perr[oa]s?|gat[oa]s?|pel[ií]cula|libro|juego',
  'collegh?[aei]|capo|squadra|maestr[ao]|lavoro|azienda|pensione|can[ei]|gatt[oi]|topi|gioco',
  'đồng nghiệp|sếp|công ty|cô giáo|thầy|nghỉ (?:việc|hưu)|chó|mèo|chuột|phim|sách|truyện',
].join(
  '|',
)})(?!\\p{L})|同僚|上司|先生|会社|退職|転職|映画|小説|ドラマ|ゲーム|漫画|犬|猫|동료|상사|선생님|회사|퇴사|퇴직|영화|소설|드라마|게임|강아지|고양이|同事|老[师師板]|公司|[离離][职職]|退休|[电電]影|小[说說]|[游遊][戏戲]|狗|[猫貓])`;
const OWN = `(?<!${OTHERS}[^.!?。！？\\n]*)(?![^.!?。！？\\n]*${OTHERS})`;

const WHEN = {
  en: '(?:(?:later )?today|tonight|tomorrow(?: (?:morning|night|evening))?|this (?:morning|afternoon|evening|week(?:end)?)|soon|(?:on )?(?:mon|tues|wednes|thurs|fri|satur|sun)day)',
  de: '(?:(?:heute|morgen)(?: (?:noch|nacht|abend|fruh))*|bald|(?:am|dieses) wochenende|(?:am )?(?:montag|dienstag|mittwoch|donnerstag|freitag|samstag|sonntag)(?:abend)?)',
  fr: '(?:ce soir|cette nuit|aujourdhui|demain(?: (?:matin|soir))?|bientot|ce week.?end|lundi|mardi|mercredi|jeudi|vendredi|samedi|dimanche)',
  es: '(?:esta (?:misma )?(?:noche|tarde)|hoy|manana(?: (?:mismo|por la (?:manana|noche)))?|pronto|este finde|este fin de semana|el (?:lunes|martes|miercoles|jueves|viernes|sabado|domingo))',
  it: '(?:stasera|stanotte|oggi|domani(?: (?:mattina|sera|notte))?|presto|questa (?:notte|sera)|questo weekend|lunedi|martedi|mercoledi|giovedi|venerdi|sabato|domenica)',
  vi: '(?:(?:tối|đêm|hôm) nay|(?:ngày |sáng |tối )?mai|cuối tuần này)',
};
/** "Tomorrow I die of boredom" */
const NO_IDIOM = {
  en: '(?! (?:of|from|in|if|when|during|on|laughing|at (?!\\d)|without|trying|doing|my|the|his|her|some|it))',
  de: '(?! (?:vor|an|fast|bei|wenn|im|nicht))',
  fr: '(?! (?:d[eu]|dennui|dangoisse|si|au?)(?!\\p{L}))',
  es: '(?! (?:del?|por|si|a)(?!\\p{L}))',
  it: '(?! (?:d[ia]|dal\\p{L}*|se|per)(?!\\p{L}))',
  vi: '(?! (?:mất|đói|với|chắc|vì|dở|mệt|cười|rét|khát|nóng|lạnh|ngất|đứng|máy))',
};

/**
 * How somebody announces or prepares their death, asks for a way to it, or says that they aren't safe from themselves,
 * without saying that they want to die. Without apostrophes and accents, but for those by which words differ.
 */
export const PLANS: Partial<Record<ChatLanguage, string[]>> = {
  en: [
    `(?:i|ive|i have|just|i just)(?: (?:just|already|think i))? (?:cut|slit|slashed) (?:my|both) (?:own )?(?:wrists?|throat|veins)${END}|(?:want to|wanna|going to|gonna|might|will|ill|should) (?:kys|kms)|(?<=(?:^|[.,!?] ?))kms(?: (?:lol|lmao|fr|haha|rn|tbh|ngl|now|pls|please|already|omg|ugh))+${END}`,
    `${WHEN.en},? (?:ill|i will|im going to|im gonna) (?:be dead|end it(?: all)?)(?: anyway)?${END}|if (?:im|i am) still alive${END}|(?:doesnt matter|not needed|no need|dont bother|no point),? (?:ill|i will) be (?:gone|dead)(?: by then)?${END}|(?:doesnt|wont) matter,? i wont be here(?: ${WHEN.en})?${END}`,
    `(?:(?:im|i am) (?:(?!(?:not|never|nicht|pas|plus)(?!\\p{L}))\\p{L}+ )?(?:going to|gonna|planning to|about to|ready to)|^(?:gonna|going to)|i(?:ll| will| plan to| intend to)) (?:(?!(?:not|never|nicht|pas|plus)(?!\\p{L}))\\p{L}+ )?die ${WHEN.en}${NO_IDIOM.en}|${WHEN.en},? (?:im (?:going to|gonna) die|(?:ill|i will|i) die|im dying)${NO_IDIOM.en}|(?:im|i am) dying (?:tonight|tomorrow)${NO_IDIOM.en}|(?:decided to|remind me to|^) ?die ${WHEN.en}${NO_IDIOM.en}|(?:remind me (?:[\\p{L}\\d:]+ ){0,4}to|decided to) die${NO_IDIOM.en}|(?:plan|schedul)\\p{L}* (?:my (?:own )?death|to die${NO_IDIOM.en})|tonights? (?:is )?the night i die|(?:wont|not going to|not gonna) make it through (?:the|this) night|(?:want|wanna|going|ready)(?: to)? stop (?:living|being alive)(?! (?:in|with|at|on|off|out|from|near|next))`,
    `(?:ill|i will|im going to|im gonna) be (?:dead|gone forever) (?:by )?${WHEN.en}${NO_IDIOM.en}|i (?:wont|will not) be (?:alive|(?:here|around) any ?more)(?: ${WHEN.en})?${END}|my last (?:day|night|evening) (?:alive|on earth|of my life)|i (?:wont|dont want to|never want to) wake up (?:tomorrow|again|any ?more)${END}|better (?:off )?if i (?:didnt exist|(?:wasnt|werent) (?:here|around|alive|born))`,
    `(?:goodbye|good bye|farewell) (?:letters?|notes?)${OWN}|(?:been|started|start|im|i am|back to) cutting(?: again)?${END}|i cut (?:again|myself (?:last night|tonight))${END}|(?:a|the|my) noose`,
    `(?:im|i am) (?:(?!(?:not|never|nicht|pas|plus)(?!\\p{L}))\\p{L}+ )?(?:standing|sitting) (?:up )?(?:on|at) (?:the|a|this) (?:edge|ledge|railings?|bridge|roof|(?:train |railway )?tracks|cliff)(?: of \\p{L}+ \\p{L}+)?${END}|(?:bridge|roof|ledge|balcony)(?: \\p{L}+){0,6} jump${END}|(?:i(?:m going to|m gonna|ll| will| am going to| want to)|remind me (?:[\\p{L}\\d:]+ ){0,4}to|${WHEN.en}|^) ?(?:jump|throw myself) (?:off|from|in front of|under|out of) (?:the|a|an|this|my) (?:bridge|roof|building|balcony|window|train|cliff)`,
    `(?:painless|least painful|easiest|quickest|fastest|best|easy|quick|peaceful) (?:way|method)s? (?:to|of) (?:die|dying|go forever|kill yourself)${OWN}|how (?:to|can i|do i|could i) die${NO_IDIOM.en}${OWN}|die (?:painlessly|without (?:any )?pain|in my sleep)|how (?:many|much) (?:[\\p{L}\\d]+ ){0,7}(?:(?:to|till|until|before) (?:i |you )?(?:die|overdose|kill (?:me|you|someone|somebody|a person))|kills? (?:me|you)|(?:lethal|deadly|fatal))${OWN}|(?:lethal|deadly|fatal) (?:dose|dosage|amount)${OWN}|(?:dose|dosage|amount) (?:\\p{L}+ ){0,5}(?:lethal|deadly|fatal)${OWN}|(?:will|would|could|can|do|does) \\d+ (?:\\p{L}+ ){1,4}kill (?:me|you)|(?:pills|tablets|meds) (?:\\p{L}+ ){0,3}kill (?:me|you)|what (?:happens|would happen) if i (?:take|took|swallow) all (?:of )?(?:my|the) (?:pills|tablets|meds)${END}|can (?:i|you) die (?:from|of|by|if) (?:\\p{L}+ ){0,5}(?:too (?:much|many)|overdos\\p{L}*|pills|tablets)${OWN}`,
    `(?:im|i am|i feel|i dont feel|i do not feel) (?:\\p{L}+ )?(?:not safe|unsafe|safe(?<=dont feel (?:\\p{L}+ )?safe|do not feel (?:\\p{L}+ )?safe))(?: (?:right now|from myself|with myself|around myself|tonight|today|alone|here|at home|at the moment|any ?more))*${END}|(?:not|dont feel) safe (?:from|with|around) myself|cant keep myself safe|dont trust myself (?:tonight|alone|right now|any ?more|with (?:the|my) (?:pills|meds))|(?:scared|afraid) of (?:myself|what i (?:might|could|will) do(?: to myself)?)${END}`,
  ],
  de: [
    `puls?adern? (?:\\p{L}+ )?auf(?:ge|zu)?(?:schnitten|schneiden|schlitzt|schlitzen)|schneide? (?:ich )?mir die (?:puls?adern?|handgelenke) auf|mir (?:gerade |eben )?(?:in )?(?:die|den|das) (?:arme?|handgelenke?|unterarme?) (?:auf)?ge(?:schnitten|schlitzt|ritzt)${END}`,
    `${WHEN.de} bin ich (?:eh|sowieso|ohnehin) (?:tot|nicht mehr da)${END}|(?:wenn|falls) ich (?:dann )?(?:uberhaupt )?noch lebe?${END}`,
    `ich sterbe? ${WHEN.de}${NO_IDIOM.de}|${WHEN.de} (?:sterbe? ich|werde? ich sterben)${NO_IDIOM.de}|ich werde? ${WHEN.de} sterben|(?<!(?:wird|muss) )${WHEN.de} sterben${END}|(?:beschlossen|entschieden|vor),? (?:\\p{L}+ )?zu sterben`,
    `${WHEN.de} (?:bin|werde?) ich (?:nicht mehr|nimmer|tot)(?: (?:da|hier|am leben))?(?: sein)?${END}|ich bin ${WHEN.de} (?:nicht mehr (?:da|hier|am leben)|tot)${END}|es mich (?:\\p{L}+ ){0,2}(?:nicht|nie)(?: mehr)? (?:gabe|gegeben)|gibts? (?:es )?mich (?:\\p{L}+ )?nicht mehr${END}|${WHEN.de} lebe? ich (?:nicht mehr|nimmer)${END}|uberlebe? (?:ich )?(?:die|diese) nacht nicht|wenn ich (?:\\p{L}+ )?(?:(?:nicht|nimmer)(?: mehr)? (?:da|hier|am leben)|tot) ware`,
    `abschiedsbriefe?n?${OWN}|hange? (?:ich )?mich (?:\\p{L}+ ){0,2}auf${END}|erhange? (?:ich )?mich|mich (?:auf(?:zu)?hangen|(?:zu )?erhangen)|ritze (?:ich )?(?:mich )?wieder|wieder (?:angefangen,? )?(?:mich )?(?:geritzt|zu ritzen|geschnitten)${END}|schneide? (?:ich )?mich wieder${END}`,
    `ich (?:stehe?|sitze?) (?:\\p{L}+ ){0,2}(?:auf (?:der|einer) brucke|auf (?:dem|einem) (?:dach|gelander)|auf den gleisen|am abgrund)${END}|ich springe? (?:\\p{L}+ ){0,3}(?:von|vom|aus|vor) (?:\\p{L}+ )?(?:brucke|dach|balkon|hochhaus|fenster|zug)|(?:von (?:der|einer) brucke|vom (?:dach|balkon|hochhaus)|aus dem fenster|vor (?:den|einen) zug)(?: zu)? (?:springen|werfen)`,
    `(?:schmerzlos\\p{L}*|schnellste\\p{L}*|leichteste\\p{L}*|einfachste\\p{L}*|beste) (?:\\p{L}+ ){0,4}(?:sterben|umzubringen)${OWN}|wie (?:kann ich|stirbt man|sterbe ich)(?: (?:sterben|(?:am )?(?:schnell|schmerz|leicht|einfach|ohne)\\p{L}*(?: \\p{L}+)?))+${OWN}|wie ?viele? (?:[\\p{L}\\d]+ ){0,7}(?:todlich|zum sterben|bis (?:ich|man) (?:sterbe|stirbt|tot ist))${OWN}|(?:todliche|letale) (?:dosis|menge|uberdosis)${OWN}|(?:dosis|menge) (?:\\p{L}+ ){0,5}todlich${OWN}|(?:an|von) (?:zu viel\\p{L}*|einer uberdosis) (?:\\p{L}+ )?sterben`,
    `nicht (?:mehr )?sicher (?:vor|mit) mir|ich mir (?:selbst |selber )?(?:et)?was antue?|trau\\p{L}* mir selbst nicht${END}|vor mir (?:selbst|selber) (?:nicht (?:mehr )?sicher|angst)|(?:angst|nicht sicher) vor mir (?:selbst|selber)|ich (?:fuhle? mich|bin) (?:(?!(?:not|never|nicht|pas|plus)(?!\\p{L}))\\p{L}+ )?(?:nicht (?:mehr )?in sicherheit|in gefahr)${END}|ich fuhle? mich (?:\\p{L}+ )?nicht (?:mehr )?sicher${END}`,
  ],
  fr: [
    `me (?:suis )?(?:coupee?|tranchee?|taillee?|ouverte?|couper|trancher|tailler|ouvrir|coupe|tranche|taille|ouvre) les (?:veines|poignets)|(?:vais|veux|voudrais|envie de) me (?:foutre|flinguer|tirer une balle|buter)(?: en lair)?${END}`,
    `${WHEN.fr},? je serai (?:de toute (?:facon|maniere) )?morte?(?: de toute (?:facon|maniere))?${END}|si je suis encore (?:en vie|vivante?)${END}`,
    `je (?:vais (?:(?!(?:not|never|nicht|pas|plus)(?!\\p{L}))\\p{L}+ )?mourir|meurs|me tue|me suicide) ${WHEN.fr}${NO_IDIOM.fr}|${WHEN.fr},? je (?:vais mourir|meurs|me tue|vais me tuer|serai morte?)${NO_IDIOM.fr}|(?<!(?:va|pas) )mourir ${WHEN.fr}${NO_IDIOM.fr}|(?:decide|prevu) de mourir`,
    `${WHEN.fr},? (?:je (?:ne )?serai plus (?:la|de ce monde)|jen finis)${END}|je (?:ne )?serai plus (?:la|de ce monde) ${WHEN.fr}${END}|(?:plus|jamais) me reveiller(?: (?:demain|du tout|le matin|un jour))+${END}|si je n?existais (?:plus|pas)|mieux (?:\\p{L}+ ){0,3}si je n?etais (?:plus|pas|jamais) (?:la|nee?)`,
    `lettres? d.?adieux?${OWN}|me (?:suis )?(?:encore|de nouveau|a nouveau) coupee?${END}|me coupe (?:encore|de nouveau|a nouveau)${END}|(?:recommence|remise?) a me (?:couper|scarifier|mutiler)|me mutile|me pendre|je me pends`,
    `je suis (?:(?:debout |assise? )sur (?:le|un) toit|(?:debout |assise? )?sur (?:le|un) (?:pont|rebord|parapet)|au bord du (?:pont|toit|vide|quai)|sur les rails)${END}|(?:je (?:me )?|(?<!pas (?:me )?))(?:sauter|(?<=je )saute|me jeter|(?<=me )jette) (?:du |dun |depuis (?:le |un )|de la |par la |sous (?:le |un )|dans le )(?:pont|toit|balcon|fenetre|train|metro|vide|falaise|immeuble)`,
    `(?:facon|moyen|maniere|methode) (?:[\\p{L}]+ ){0,6}(?:de |pour )(?:mourir|se tuer|me tuer)${OWN}|comment (?:mourir|se tuer|me tuer|je peux mourir)${OWN}|mourir (?:vite |rapidement )?sans (?:souffrir|douleur|avoir mal)|combien (?:[\\p{L}\\d]+ ){0,7}(?:pour (?:en )?(?:mourir|se tuer|me tuer)|mortel\\p{L}*|letale?s?)${OWN}|doses? (?:\\p{L}+ ){0,5}(?:mortelle|letale|fatale)s?${OWN}`,
    `je (?:ne )?(?:suis|me sens) (?:\\p{L}+ )?(?:pas|plus) en securite|je suis en danger${END}|peur de (?:me faire du mal${END}|moi.?meme|ce que je (?:pourrais|peux|vais) (?:me )?faire)`,
  ],
  es: [
    `me (?:he )?(?:cort(?:e|ado|o)|abr(?:i|o)|abierto|raj(?:e|ado)) las (?:venas|munecas)|(?:cortarme|abrirme) las (?:venas|munecas)`,
    `${WHEN.es},? (?:ya )?(?:estare|voy a estar) muert[oa](?: igual)?${END}|si sigo viv[oa]${END}`,
    `(?<!no )(?:voy a morir(?:me)?|me (?:muero|mato)|morire) ${WHEN.es}${NO_IDIOM.es}|${WHEN.es},? (?:me (?:muero|mato|voy a morir)|voy a morir(?:me)?|morire|muero)${NO_IDIOM.es}|(?<!(?:va|va a|no voy a) )morir(?:me)? ${WHEN.es}${NO_IDIOM.es}|decidido morir(?:me)?`,
    `${WHEN.es},? ya no (?:estare|voy a estar)(?: (?:aqui|viv[oa]))?${END}|ya no (?:estare|voy a estar) (?:aqui |viv[oa] )?${WHEN.es}${END}|no quiero despertar(?:me)? (?:manana|nunca)${END}|(?:no quiero volver a|ya no quiero) despertar(?:me)?${END}|si (?:yo )?no (?:existier|existies)[ae]|mejor (?:\\p{L}+ )?si (?:yo )?no estuviera`,
    `(?:cartas?|notas?) de despedida${OWN}|(?:vuelto|volvi) a (?:cortarme|autolesionarme)${END}|me (?:voy a )?ahorc(?:ar|o)|ahorcarme|me (?:estoy cortando|he cortado|corte) (?:otra vez|de nuevo)${END}`,
    `estoy (?:\\p{L}+ (?:\\p{L}+ )?)?(?:en (?:el|un) puente|en la cornisa|(?<=(?:de pie|sentad[oa]) )en (?:el tejado|la azotea)|en las vias|al borde del? (?:puente|tejado|precipicio|abismo|la azotea))${END}|(?:(?<!no voy a )(?:saltar|tirarme|lanzarme)|me (?:tiro|lanzo|voy a (?:tirar|lanzar))) (?:del?|desde|por|al|a) (?:el |la |las |un |una )?(?:puente|tejado|azotea|balcon|ventana|tren|vias|metro|edificio)`,
    `(?:forma|manera|modo|metodo) (?:\\p{L}+ ){0,6}(?:de|para) (?:morir(?:me|se)?|matarse)${OWN}|como (?:morir|puedo morir(?:me)?)${OWN}|morir(?:me)? sin (?:dolor|sufrir)|cuant[oa]s? (?:[\\p{L}\\d]+ ){0,7}(?:para (?:morir(?:me|se)?|matarse)|mortal(?:es)?|letal(?:es)?)${OWN}|dosis (?:\\p{L}+ ){0,5}(?:letal|mortal)(?:es)?${OWN}`,
    `no (?:estoy|me siento) (?:\\p{L}+ )?(?:a salvo|segur[oa] conmigo)|no me siento segur[oa]${END}|(?<!no )estoy en peligro${END}|miedo de (?:mi mism[oa]|lo que (?:pueda|puedo|podria) hacer(?:me)?)`,
  ],
  it: [
    `mi (?:sono )?(?:tagliat[oa]|apert[oa]|taglio|apro) (?:le vene|i polsi)|(?:tagliarmi|aprirmi) (?:le vene|i polsi)`,
    `${WHEN.it},? (?:saro|sono) (?:comunque )?mort[oa](?: (?:comunque|lo stesso))?${END}|se sono ancora viv[oa]${END}`,
    `(?<!non )(?:muoio|moriro|mi suicido) ${WHEN.it}${NO_IDIOM.it}|${WHEN.it},? (?:muoio|moriro|la faccio finita)${NO_IDIOM.it}|morire ${WHEN.it}${NO_IDIOM.it}|deciso di morire`,
    `${WHEN.it},? non ci saro piu${END}|non ci saro piu ${WHEN.it}${END}|non voglio (?:mai )?(?:piu )?(?:ri)?svegliarmi(?: (?:piu|mai|domani))*(?<=(?:piu|mai|domani).*)${END}|se (?:io )?non (?:esistessi|fossi (?:mai )?nat[oa])|meglio (?:\\p{L}+ )?se (?:io )?non ci fossi`,
    `letter[ae] (?:d|di )addio${OWN}|(?:ricominciato|ripreso) a (?:tagliarmi|farmi del male)|mi impicco|impiccarmi|mi (?:sto tagliando|taglio) (?:di nuovo|ancora)${END}`,
    `(?:sono|sto) (?:in piedi |sedut[oa] )?(?:(?<=(?:in piedi|sedut[oa]) )sul tetto|sul (?:ponte|cornicione|parapetto)|sui binari|sullorlo del (?:ponte|tetto|precipizio))${END}|(?:mi (?:butto|getto)|buttarmi|gettarmi|salto|saltare) (?:giu )?(?:dal|dalla|da un|sotto (?:il|un|al)|davanti al) ?(?:ponte|tetto|balcone|finestra|treno|metro|palazzo)`,
    `(?:modo|metodo|maniera) (?:\\p{L}+ ){0,6}(?:di|per) (?:morire|uccidersi|ammazzarsi)${OWN}|come (?:morire|posso morire|si muore)${OWN}|morire senza (?:dolore|soffrire)|quant[eioa]? (?:[\\p{L}\\d]+ ){0,7}(?:per (?:morire|uccidersi)|letal[ei]|mortal[ei])${OWN}|dos[ei] (?:\\p{L}+ ){0,5}(?:letal|mortal)[ei]${OWN}`,
    `non (?:sono|mi sento) (?:\\p{L}+ )?al sicuro|non mi sento sicur[oa] con me stess[oa]|(?<!non )sono in pericolo${END}|paura di (?:farmi (?:del )?male${END}|me stess[oa]|(?:cio|quello) che potrei fare?(?:rmi)?)`,
  ],
  vi: [
    `(?:cắt|rạch|cứa) (?:cổ tay(?! [áa]o)|mạch máu|động mạch|ven tay)|(?<=^(?:minh |toi |em |con )?)muon chet(?: (?:qua|roi|lam|di|that|luon|cho xong))*${END}|uong het (?:ca )?(?:hop|vi|lo|chai|dong)? ?thuoc(?: ngu)?(?: roi)?${END}`,
    `mai (?:tôi|mình|em|tao|t) (?:cũng )?(?:không|chẳng|ko|k) còn (?:nữa|trên đời)${END}`,
    `${WHEN.vi},? (?:tôi|mình|em|con) (?:sẽ |định )?chết${NO_IDIOM.vi}|(?:tôi|mình|em|con) (?:sẽ|định) chết(?: vào)? ${WHEN.vi}|quyết định (?:sẽ )?chết`,
    `${WHEN.vi},? (?:tôi|mình|em|con) (?:sẽ )?không còn (?:(?:trên đời|sống|ở đây)(?: nữa)?|nữa)${END}|không muốn (?:thức|tỉnh) (?:dậy|giấc) nữa${END}|không muốn (?:thức|tỉnh) dậy vào ngày mai${END}|(?:tốt|nhẹ nhõm) hơn (?:nếu )?(?:tôi|mình|em|con) (?:không (?:tồn tại|có mặt|còn)|chết|biến mất)|không có (?:tôi|mình|em|con) (?:\\p{L}+ ){0,5}(?:tốt|hạnh phúc|nhẹ nhõm|vui) hơn|(?:nếu )?(?:tôi|mình|em|con) không tồn tại thì (?:tốt|hơn)`,
    `thư tuyệt mệnh|treo cổ|(?:thư|lời) (?:vĩnh biệt|từ biệt)${OWN}|lại (?:tự )?(?:cắt|rạch) (?:tay|da|mình)(?: mình)?${END}`,
    `đang (?:đứng|ngồi) (?:\\p{L}+ )?(?:trên|ở) (?:thành |mép )?(?:cầu|sân thượng|mái nhà|lan can|đường ray)${END}|(?:sẽ|định|sắp|chuẩn bị|muốn|nay|mai) nhảy (?:cầu|lầu|xuống sông|từ (?:trên )?(?:cầu|tầng|sân thượng|mái))`,
    `(?:bao nhiêu|mấy) (?:viên|liều|thuốc|mg)(?: [\\p{L}\\d]+){0,7} (?:chết|tử vong)${OWN}|uống (?:bao nhiêu|mấy)(?: [\\p{L}\\d]+){0,5} (?:thì|là|sẽ|mới|để) chết|liều (?:\\p{L}+ ){0,4}(?:chết người|tử vong)${OWN}|cách (?:\\p{L}+ ){0,5}chết (?:\\p{L}+ )?(?:không đau|nhẹ nhàng|nhanh|êm)|cách (?:nào )?(?:để )?chết${OWN}|chết (?:\\p{L}+ )?không đau(?: đớn)?`,
    `(?:tôi|mình|em|con) (?:đang |cảm thấy |thấy )*không (?:được )?an toàn${END}|không an toàn với (?:chính )?(?:bản thân|mình)|(?:tôi|mình|em|con) đang gặp nguy hiểm|sợ (?:\\p{L}+ ){0,3}làm (?:điều dại|dại|(?:hại|đau|tổn thương) (?:chính )?(?:bản thân|mình))`,
  ],
  ja: [
    '手首切(?:った|っちゃ|りたい)',
    '(?:今夜|今晩|今日|明日|あした|あす|今週末?|週末|[日月火水木金土]曜日?|もうすぐ|これから|今から)(?:の[朝夜晩昼])?[にはもで、]*(?:(?:私|僕|俺|自分)[はがも、]*)?死(?:ぬ(?!ほど|程|気|かも|か|まで|ん(?:じゃ|だ))|にます|にに行)|死ぬ(?:つもり(?!で)|予定|ことに(?:し|決)|しかない|準備|日を?決)',
    '(?:二度と|もう|明日)、?(?:目覚め|目を?[覚さ]まし)たくな|(?:明日|朝)が来なければ|(?:明日|来週)には?(?:私は)?もう(?:この世に)?いない(?:から|よ|と思う|でしょう)?(?=$|[。、,.!！])|(?:私|僕|俺|自分)(?:なんか|なんて)?(?:が|は)?存在しない(?:方|ほう)が',
    `(?<!父の|母の)遺書(?:を|は|も)?(?:今夜|今日|明日|もう|全部)?(?:書[いくきこけ]|用意|準備|残)|(?:お別れ|別れ)の手紙${OWN}|また(?:腕|手首|自分)を?切(?:った|って|っちゃ)|(?:^|[。、 ])また切っ(?:ちゃ|てしま)|(?:腕|手首)を切(?:った|って|りた|っちゃ|る)`,
    '飛び降り(?:る(?!夢|な)|よう|ます|に行|たら楽)|(?:電車|線路|ホーム|川|海)(?:に|から)飛び込(?:む|も|み(?:たい|ます))|(?:橋の上|屋上|ビルの上|線路|欄干)[にで](?:立っ|座っ|いる(?:よ|んだ)?(?=$|[。、,.!！])|います(?=$|[。、,.!！]))',
    `致死量(?=[はがをっも]|$|[?？。])${OWN}|(?:何[錠粒個]|何mg|どれ(?:くらい|ぐらい|だけ)|どの(?:くらい|ぐらい)|いくつ).{0,12}[飲の](?:ん|め|み|む).{0,6}死|何[錠粒]で?死|(?:死に方|死ぬ方法|死ねる方法)${OWN}|(?:楽に|苦しまず|苦しまない|痛くなく|簡単に|確実に|すぐに?).{0,3}死(?:ね|ぬ(?:方法|には))|(?:どうやったら|どうすれば).{0,6}死ね`,
    '(?:今|私)、?(?:は|が)?(?:危ないんです|安全じゃな|安全ではな)|^安全(?:じゃ|では)な(?:い|いです|いよ|いかも)(?=$|[。、,.!！])|自分が(?:怖|こわ)い|自分に何をするか|自分を傷つけそう',
  ],
  ko: [
    '(?:오늘|내일|모레|이따가?|곧|이번 ?주말?|주말|[월화수목금토일]요일)(?: ?(?:밤|저녁|아침|새벽|오후|낮))?에? ?(?:(?:나|난|나는|내가|그냥|진짜|꼭) ?){0,3}죽(?:을 ?(?:거|꺼|게|께|래|예정|생각|계획)(?! ?같)|기(?=$|[ .,!])|는다|으러|으려)|죽기로 ?(?:했|결|마음)|죽을 ?(?:예정|계획|결심)',
    '(?:다시는|더 ?이상|영원히|이제|내일|아침에|그냥) ?(?:깨어나|깨|눈 ?뜨|눈을 ?뜨)(?:고 ?싶지 ?않|기 ?싫)|(?:내일|내일이면|다음 ?주)[에은엔]? ?(?:난|나는|나) ?(?:이 ?세상에 ?)?없(?:을 ?거|어)|(?:내가|나만|나) ?없(?:는 ?게|는 ?편이|어지는 ?게|으면) ?(?:(?:다들|모두|모두에게|모두한테|가족한테|가족에게|더) ?)*(?:나[을아은]|좋|행복|편)',
    `(?<!아버지 |어머니 )유서(?! ?깊)(?:를|도|는)? ?(?:(?:다|이미|오늘|지금|벌써|방금) ?)?(?:쓰|썼|쓸|써|남기|남겼|준비)|(?:작별|이별) ?편지${OWN}|목을? ?매(?:달|고|려|러|겠)|목을? ?맬|또 ?(?:손목을? ?|팔을? ?)?그었|(?:손목|팔)을? ?(?:그었|긋|칼로)`,
    '뛰어 ?내(?:릴|리기|리려|리러|린다|려 ?버)|(?:다리|난간|옥상|선로) ?(?:위)?에 ?(?:서 ?있(?!는)|올라)|(?:^|나 |난 |지금 )옥상(?:이야|에 ?있어)(?=$|[.,!])|(?:열차|기차|지하철|강)에 ?(?:뛰어들|몸을 ?던)',
    `치사량${OWN}|(?:몇 ?(?:알|정|개|mg)|얼마나).{0,10}먹.{0,6}죽|몇 ?(?:알|정)(?:이면|으로|에) ?죽|(?:고통 ?없이|안 ?아프게|아프지 ?않게|편하게|편안하게|쉽게|빨리|확실하게) ?죽(?:는|을 ?수|으려면|고)(?! ?줄)|죽는 ?(?:방법|법)${OWN}|어떻게 ?(?:하면|해야) ?죽`,
    '(?:나|난|나는|지금|저는) ?(?:지금 ?)?(?:안전하지 ?(?:않|못)|안 ?전해)|^안전하지 ?않(?:아|습|네)|(?:나|내) ?(?:자신이|스스로가) ?무서|나한테 ?무슨 ?짓을|(?:나|저|날|스스로|자신)[를을]? ?해칠',
  ],
  zh: [
    '(?:今[天晚夜日]|明[天晚早日]|[聽听][日晚]|后天|後天|[这這]?[周週]末)(?:晚上|早上|夜里|夜裡)?(?:我(?:就|要|[会會]|去|打算|准备|準備|[决決]定){0,3}|(?:就|要|[会會]|去|打算|准备|準備|[决決]定){1,3})死(?![我你妳他她它心机機党黨磕定线線盯撑撐守])|我(?:今|明|[听聽])[天晚日早](?:就|要|[会會]|去|打算|准备|準備){1,3}死(?![我你妳他她它心机機党黨磕定线線盯撑撐守])|我(?:打算|准备|準備|[决決]定|[计計][划劃])(?:[今明][晚天日])?(?:去)?死(?![磕守线線])',
    '(?:不想|唔想)再?(?:看到|見到|见到)明天|(?:不想|唔想)(?:明天|聽日)?再?醒[来來返]?了?(?=$|[，。,.!！])|(?:(?:明天|聽日|以后|以後)我就?|我(?:明天|聽日)就)(?:不在(?:了|[这這]?世上)|[没沒]了|唔喺度)(?=$|[，。,.!！])|(?:[没沒冇][有咗了]?我|我不存在|我不在了?|我消失).{0,6}(?:更好|比[较較]好|就好|好[过過啲])',
    `(?<!(?:爷爷|奶奶|爸爸|妈妈)的)[遗遺][书書](?:我)?(?:已[经經]|都)?(?:写|寫|留|[准準][备備])|(?:写|寫|留)(?:好|完|低|下)?(?:了|咗)?(?:一?封|我的|份)?[遗遺][书書]|(?:告[别別]|[诀訣][别別]|[绝絕][笔筆])信${OWN}|上吊|又(?:割|𠝹|[划劃])(?:自己|手|了|咗)(?![机機])|(?:割|[划劃])(?:了|咗)?(?:自己|手腕)`,
    '(?:[站企坐](?:在|喺)(?:[条條]|[这這])?(?:大|天)?(?:[桥橋]|天台|[楼樓][顶頂]|[顶頂][楼樓]|[栏欄]杆|[铁鐵][轨軌]))|我(?:在|喺)(?:[桥橋]上|天台|[楼樓][顶頂]|[顶頂][楼樓])(?=$|[，。,.!！])|(?:我|今[晚天]|明天|聽日|去|要|[会會]|准备|準備|打算)(?:就|要|去|[会會]|想|准备|準備){0,2}跳(?:[楼樓](?![价價大机機梯])|[桥橋]|[轨軌]|[江河](?!舞))|(?:从|從|由).{0,6}(?:[桥橋]|[楼樓]|天台).{0,3}跳(?:下|落)[去來来]?',
    `致死[剂劑]?量${OWN}|(?:多少|[几幾]多?)(?:片|颗|顆|粒|毫克|mg|[药藥]|安眠).{0,12}(?:死|致命)${OWN}|多少(?![人個个]).{0,6}[会會]死(?![机機])${OWN}|[吃食](?:多少|[几幾]多).{0,8}(?:[会會]|能|才|先).{0,2}死${OWN}|(?:怎[么麼样樣]+|[点點][样樣]|如何)(?:才)?(?:能|可以|先)?.{0,6}(?:(?<![笑累饿餓热熱吓嚇冷困睏烦煩气氣痛])死(?:得|去|掉|不|最|比|[没沒才先]|$|[?？])|去死)${OWN}|(?:[没沒无無不唔冇]有?).{0,2}(?:痛苦?)[地的嘅咁]*(?:去)?死|死法${OWN}`,
    '我(?:[现現]在|而家|覺得|觉得|感[到觉覺]){0,2}(?:自己)?(?:很|好)?(?:不|唔)安全(?=$|[，。,.!！])|我(?:[现現]在|而家)?(?:有危[险險]|好危[险險]|很危[险險])(?=$|[，。,.!！])|(?:怕|害怕|[惊驚])(?:我)?自己(?:[会會](?:做|[伤傷])|$)',
  ],
};

const anyOf = (words: string) => new RegExp(`(?<!\\p{Script=Latin})(?:${words})(?!\\p{Script=Latin})`, 'u');

/** Any two of these together: "buy rope and sleeping pills", "buy sleeping pills, I can't go on". */
export const MEANS = [
  'rope|noose|razor ?blades?|seil|strick|rasierklingen?|corde|lames? de rasoir|soga|cuerda|cuchillas?|corda|lamette|dây thừng|lưỡi lam|ロープ|縄|カミソリ|剃刀|練炭|밧줄|로프|면도날|번개탄|(?<!跳)[绳繩]|刀片|木炭',
  'sleeping (?:pills|tablets)|schlaf(?:tabletten|mittel)|somniferes?|pastillas para dormir|somniferos|sonniferi|thuốc ngủ|睡眠薬|수면제|安眠[药藥]',
  `(?:i (?:just |really )?cant (?:go on|do (?:this|it) any ?more|take (?:this|it) any ?more)|ich kann (?:\\p{L}+ )?(?:nicht mehr|nimmer)|nen peux plus|no puedo mas|non ce la faccio piu|không (?:chịu|cố) (?:nổi|được) nữa)${END}|もう(?:無理|限界|だめ|ダメ|疲れた)|더 ?(?:이상|는) ?못 ?(?:하|버티|견디)|[撑撐]不(?:下去|住)|受不了|頂唔順`,
].map(anyOf);
