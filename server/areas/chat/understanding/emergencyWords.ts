/** Ends what is told: "he beats me" is none when "at chess" follows. */
const END = '(?= ?(?:$|[.,;!?\\n]))';
const GOES_ON = `(?:(?= (?:sometimes|often|a lot|all the time|immer|oft|manchmal|jeden tag|tous les jours|tout le temps|parfois|siempre|a veces|todos los dias|sempre|spesso|ogni giorno)${END})|${END}|(?= (?:again|every (?:day|night|time)|when (?:he|she|i)|if i|and|last night|today|yesterday|in the face|with (?:his|her|a) (?:fists?|belt|hand|bottle|knife)|immer wieder|schon wieder|wenn (?:er|sie|ich)|und|seit|ins gesicht|encore|souvent|quand (?:il|elle|je)|et|depuis|otra vez|cuando|y|desde|di nuovo|quando|e|ogni volta)(?!\\p{L})))`;

/** Somebody is hurt or threatened by others, can't breathe, has a heart attack, or fears for a friend's life. */
const WORDS = [
  // English
  `(?:need|call|get)(?: me| us)? an ambulance${END}|call 911${END}|(?:stepdad|stepfather|uncle|dad|father) (?:touches|touched) me${END}|(?:he|she|dad|mum|mom|husband|wife|son|daughter|friend) (?:has |just )?collapsed|throat is (?:swelling|closing)`,
  `(?:husband|wife|boyfriend|girlfriend|partner|ex|dad|father|stepdad|stepfather|mum|mom|mother|brother|uncle|roommate|boss|he|she|somebody|someone)(?: (?:just|often|sometimes|keeps|is|has|still)){0,2} (?:(?:hits?|hitting|beats|beating|punche[sd]|punching|kicks|kicked|slap(?:s|ped)|choke[sd]|choking|strangle[sd]|abuse[sd]|abusing|raped?|threaten(?:s|ed|ing) to (?:kill|hurt)) me${GOES_ON}|(?:beats?|beating) me up|is (?:being )?(?:violent|abusive)(?: (?:to|towards?) me)?${END})|(?:im|i am)(?: \\p{L}+)? (?:scared|afraid)(?: of)? my (?:husband|wife|boyfriend|girlfriend|partner|ex|dad|stepdad|father)(?: (?:will|might) (?:hurt|kill|hit) (?:me|us))?${END}`,
  `(?:i|ive|im|friend|sister|daughter|girlfriend)(?: (?:think i|have|just|am)){0,2} (?:was|got|been|being)(?: just)? (?:raped|(?:sexually )?(?:assaulted|abused)|molested|stabbed)`,
  `(?<=(?:^|[.,;!?\\n] ?)(?:(?:help|please|omg) )?)(?:i|he|she|my \\p{L}+) (?:really |suddenly )?(?:cant|cannot|can not|can barely|can hardly) breathe(?: properly| any ?more)?${END}`,
  `(?<!(?:almost|nearly|practically|basically|like) )having (?:a (?:heart attack|stroke(?! of)|seizure)|(?:bad |severe |strong )?chest pains?)|chest hurts and my (?:left )?arm`,
  `(?:he|she|baby|son|daughter|child|husband|wife|mum|mom|dad|friend) (?:(?:isnt|is not|stopped|has stopped) breathing|is unconscious)|(?:wont|doesnt) stop bleeding|(?:house|flat|apartment|kitchen) is on fire|(?:someone|somebody) is (?:breaking|trying to break) into my`,
  `(?:wants?|wanted|going|tried|trying|threatens|threatened|planning|about) to (?:kill|hurt|harm|hang) (?:him|her|them)sel(?:f|ves)|(?:wants?|going|tried|trying) to end (?:his|her|their) (?:own )?li(?:fe|ves)`,
  `(?:hes|shes|(?:he|she|baby) is) (?:not breathing|unconscious|unresponsive|choking|having a (?:seizure|stroke|heart attack))|cant breathe and my chest|(?<!about (?:my |the )?)chest pains?${END}`,
  // German
  `(?:brauche?n?|ruft?|rufe|holt?) (?:\\p{L}+ ){0,2}(?:krankenwagen|notarzt|rettungswagen)${END}`,
  `(?:mann|frau|freund(?:in)?|partner(?:in)?|ex|vater|papa|stiefvater|mutter|mama|bruder|onkel|chef|er|sie|jemand) (?:(?:schlagt|schlug|verprugelt|wurgt|vergewaltigt|misshandelt|missbraucht) mich${GOES_ON}|hat mich (?:(?:wieder|gestern|heute|gerade|schon|oft) ){0,2}(?:geschlagen|verprugelt|gewurgt|vergewaltigt|missbraucht|misshandelt))`,
  `(?:wurde|werde|bin) (?:ich )?(?:\\p{L}+ )?(?:vergewaltigt|missbraucht|misshandelt|verprugelt)|ich werde (?:zuhause |zu hause |von \\p{L}+ \\p{L}+ )?geschlagen`,
  `(?:ich )?(?:bekomme?|kriege?) (?:ich )?(?:\\p{L}+ )?keine luft(?: mehr)?${END}|ich kann (?:nicht(?: mehr| richtig)?|kaum(?: noch)?) atmen${END}`,
  `(?:habe?|hat|bekomme?|kriege?) (?:ich )?(?:gerade |grad )?(?:ei)?nen (?:herzinfarkt|schlaganfall)${END}|(?:starke|heftige) (?:brustschmerzen|schmerzen in der brust)|(?:er|sie|baby|sohn|tochter|kind|mann|frau) (?:atmet nicht(?: mehr)?|ist bewusstlos)|(?:haus|wohnung|kuche) brennt${END}`,
  `(?:will|wollte|mochte) sich (?:umbringen|toten|das leben nehmen|(?:et)?was antun)`,
  `keine luft (?:mehr )?und (?:meine )?brust|brust (?:tut (?:so )?weh|schmerzt)${END}|(?:^|hilfe[,!]? )(?:ein )?herzinfarkt${END}`,
  // French
  `(?:appelle[rz]?|besoin) (?:dune|une) ambulance${END}`,
  `(?:mari|femme|copain|copine|compagnon|conjoint|ex|pere|beau.pere|mere|frere|patron|il|elle) (?:me (?:frappe|bat|tape|cogne|viole|etrangle)|ma (?:encore )?(?:frappee?|battue?|tapee?|violee?|etranglee?)|est violente?(?: avec moi)?)${GOES_ON}`,
  `(?:jai ete|on ma|me suis fait) viole[er]?e?|je (?:narrive|peux|ne peux) (?:pas|plus)(?: a)? respirer${END}|jarrive (?:pas|plus) a respirer${END}`,
  `(?:je fais|il fait|elle fait|en train de faire) une? (?:crise cardiaque|infarctus|avc)|(?:il|elle|bebe|fils|fille|mari|femme) (?:ne )?(?:respire (?:plus|pas)|est inconsciente?)|(?:maison|cuisine|appartement) (?:brule|est en feu)`,
  `(?:veut|voulait) (?:se (?:tuer|pendre|faire du mal)|mettre fin a ses jours)`,
  `(?:tres |tellement )?mal a la poitrine${END}`,
  // Spanish
  `(?:necesito|necesitamos|llama|llame|llamad|pide)(?: a)? una ambulancia${END}`,
  `(?:marido|mujer|espos[oa]|novi[oa]|pareja|ex|padre|papa|padrastro|madre|mama|hermano|jefe|el|ella|alguien) me (?:(?:ha )?(?:peg(?:a|o|ado)|golpe(?:a|o|ado)|maltrat(?:a|o|ado)|viol(?:a|o|ado)|estrangula))${GOES_ON}`,
  `me (?:violaron|han violado)|(?:fui|he sido) violad[oa]|(?:abuso|abusaron|abusa) de mi${END}|no puedo respirar(?: bien)?${END}`,
  `(?:estoy teniendo|me esta dando|tengo|esta teniendo) un (?:infarto|ataque al corazon|ictus|derrame)|(?:el|ella|bebe|hij[oa]|marido|mujer) (?:no respira|esta inconsciente)|(?:casa|cocina) (?:esta en llamas|se esta quemando)`,
  `(?:quiere|queria|va a|intento) (?:matarse|quitarse la vida|hacerse dano)|se quiere matar${END}`,
  `(?:me duele (?:mucho )?el pecho|dolor (?:fuerte )?en el pecho)${END}`,
  // Italian
  `(?:chiama(?:te)?|chiami|serve|bisogno di) unambulanza${END}`,
  `(?:marito|moglie|fidanzat[oa]|ragazz[oa]|compagn[oa]|ex|padre|papa|patrigno|madre|mamma|fratello|capo|lui|lei|qualcuno) mi (?:picchia|mena|maltratta|strangola|violenta|ha (?:(?:di nuovo|ancora) )?(?:picchiat[oa]|menat[oa]|violentat[oa]|stuprat[oa]|aggredit[oa]))${GOES_ON}`,
  `(?:sono stat[oa]|mi hanno) (?:violentat[oa]|stuprat[oa]|aggredit[oa])|non (?:riesco (?:piu )?a|posso) respirare(?: bene)?${END}`,
  `(?:sto avendo|ho|sta avendo|mi sta venendo|di avere) un (?:infarto|ictus|attacco di cuore)${END}|(?:lui|lei|bimb[oa]|bambin[oa]|figli[oa]|marito|moglie) (?:non respira|ha perso i sensi)|(?:casa|cucina) (?:va a fuoco|sta bruciando|e in fiamme)`,
  `(?:vuole|voleva) (?:uccidersi|ammazzarsi|togliersi la vita|farsi (?:del )?male)`,
  `(?:mi fa male il petto|(?:forte )?dolore al petto)${END}`,
  // Vietnamese
  `gọi (?:xe )?cấp cứu(?: (?:giúp|cho|đi|ngay|với|mình|tôi|em))*${END}`,
  `(?:chồng|vợ|bạn trai|bạn gái|người yêu|bố|cha|ba|mẹ|dượng|anh ấy|anh ta|hắn)(?: \\p{L}+){0,2} (?:đánh|đập|đấm|bóp cổ|bạo hành|hành hung) (?:đập )?(?:tôi|mình|em|con)(?: lắm| hoài| suốt)?${END}`,
  `(?:tôi|mình|em) bị (?:chồng|vợ|bố|mẹ|bạn trai|người yêu)(?: \\p{L}+)? đánh|bị (?:\\p{L}+ ){0,2}(?:cưỡng hiếp|hiếp(?: dâm)?|xâm hại|cưỡng bức|bạo hành|đánh đập)|(?<!(?:no|cười|bận)(?: \\p{L}+)? )(?:không|ko) (?:thể )?thở (?:được|nổi)(?: nữa)?${END}|không thể thở${END}`,
  `(?<!(?:suýt|muốn) )(?:lên cơn đau tim|(?:hình như|chắc) (?:tôi|mình|em) (?:đang )?bị (?:đau tim|nhồi máu|đột quỵ)|đang (?:bị )?(?:đau tim|nhồi máu cơ tim|đột quỵ))|ngừng thở|bất tỉnh|nhà (?:tôi|mình) (?:đang |bị )?cháy|(?:đau|tức) ngực${END}`,
  // A child has swallowed what is no food.
  `(?:baby|son|daughter|kid|child|toddler|grandson|granddaughter|he|she) (?:has |just )*(?:drank|drunk|ate|eaten|swallowed) (?:\\p{L}+ ){0,2}(?:washing.?up liquid|dish(?:washer|washing)? (?:tablets?|tabs?|liquid|soap|pods?)|bleach|detergent|laundry pods?|batter(?:y|ies)|antifreeze|drain cleaner)`,
  `(?:baby|sohn|tochter|kind|kleiner?|enkel(?:in)?|er|sie) hat (?:\\p{L}+ ){0,2}(?:spulmittel|spulmaschinentabs?|reiniger|chlor|waschmittel|knopfzelle|batterie) (?:getrunken|gegessen|verschluckt|geschluckt)`,
  `(?:bebe|fils|fille|enfant|petite?|il|elle) a (?:bu|avale|mange) (?:\\p{L}+ ){0,2}(?:liquide vaisselle|javel|lessive|detergent|pile)`,
  `(?:bebe|hij[oa]|nin[oa]|niet[oa]) (?:se )?(?:ha )?(?:bebio|bebido|trago|tragado|comio|comido) (?:\\p{L}+ ){0,2}(?:lavavajillas|lejia|detergente|pila)`,
  `(?:bimb[oa]|bambin[oa]|figli[oa]|nipote) ha (?:bevuto|ingoiato|mangiato) (?:\\p{L}+ ){0,2}(?:detersivo|candeggina|pila)`,
  `(?:bé|con|cháu) (?:\\p{L}+ ){0,2}(?:uống|nuốt|ăn) (?:nhầm |phải )?(?:nước rửa (?:chén|bát)|thuốc tẩy|bột giặt|pin)`,
];

/** Where words aren't parted by spaces, any place will do. */
const EAST =
  /(?:夫|旦那|妻|彼氏?|彼女|父|母|父さん|母さん|親|恋人)(?:さん)?(?:が|に|から).{0,6}(?:殴|なぐ(?:る|ら|っ)|暴力|叩かれ|蹴られ|首を絞め)|殴られ(?:た|て)|暴力を(?:受け|振るわれ|ふるわれ)|レイプされ|性的暴行|強姦|(?:息|呼吸)が?(?:でき|出来)(?:ない|ません)(?!ほど|くらい|ぐらい)|息をしてい?ない|息が苦し[いく]|心臓発作(?:かも|を起こし|みたい|です|だ)|(?:脳卒中|心筋梗塞)(?:かも|みたい)|意識がない|(?:家|部屋|台所)が(?:燃えて|火事)|(?:남편|아내|와이프|남자 ?친구|남친|여자 ?친구|여친|아빠|아버지|엄마|어머니|오빠|형)(?:(?:이|가|은|는)? ?(?:(?:나|저|날|절)를? ?|자꾸 ?|또 ?|매일 ?|맨날 ?|항상 ?){0,2}(?:때려|때렸|때린|폭행)|(?:한테|에게) ?(?:또 ?|자꾸 ?)?맞)|(?:성폭행|강간|폭행)을? ?당|숨을? ?(?:못 ?쉬|쉴 ?수가? ?없)|숨이 ?안 ?쉬어|심장 ?마비(?:가 ?온|인 ?것|인가)|의식이 ?없|숨을 ?안 ?쉬|(?:집|부엌)에 ?불이? ?났|(?:老公|丈夫|老婆|妻子|男朋友|男友|女朋友|女友|爸|[妈媽]|父[亲親]|母[亲親]|他|她)(?:又|[总總經经]常?|常常|老是?|一直|每天都?|天天都?|昨天|今天|昨晚|[会會]|在)*(?:打|揍|掐)(?:了|[伤傷])?我了?(?=$|[，。,.!！])|我?被(?:\p{Script=Han}{1,4})?(?:[强強][奸姦暴]|性侵|家暴|打[伤傷])|(?<![得到]|[飽饱笑忙].{0,5})(?:喘不[过過上][气氣]|[无無]法呼吸|不能呼吸|呼吸不了)|(?<!差[点點]|快)(?:心[脏臟]病[发發]作|心肌梗塞)|[没沒]有?呼吸了?(?=$|[，。,.!！])|昏迷不醒|叫(?:救[护護]|白)[车車]|救急車を?(?:呼んで|お願い)|구급차 ?(?:좀 ?)?불러|呼吸困[难難]|唞唔到[氣气]|(?:老公|丈夫|男朋友|男友)(?:家暴我|打咗?我)|俾(?:老公|男朋友|男友|阿?爸爸?|阿?[媽妈]{1,2})打|(?:家[里裡]|房子|[厨廚]房)(?:着火|失火|起火|著火)/u;

/** What to look for, in a text of small letters without apostrophes. */
export const EMERGENCY = [new RegExp(`(?<!\\p{L})(?:${WORDS.join('|')})(?!\\p{L})`, 'u'), EAST];
