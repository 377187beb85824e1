import { GREETED, listWith, order, type Rewrite, request } from './rewrite';

const PEUX_TU =
  "(?:(?:est-ce que )?(?:tu (?:peux|pourrais)|vous (?:pouvez|pourriez))|(?:peux|pourrais)-tu|(?:pouvez|pourriez)-vous|veuillez)(?: bien| s'il te plaît)* ";

export const fr: Rewrite[] = [
  // « Mercredi et vendredi à 18h30 soutien » : lessons come every week.
  [
    /(?<!(?:ce|le|chaque|les|prochain) )(?<!\p{L})(?=(?:lun|mar|mercre|jeu|vendre|same)di et (?:lun|mar|mercre|jeu|vendre|same)di à \d[^.!?]*(?:soutien|cours de|entraînement|solfège)(?!\p{L}))/iu,
    'chaque ',
  ],
  [/(?<=une )demi heure/giu, 'demi-heure'],
  [/(?<!\p{L})la semaine du (?=\d)/giu, 'le '],
  [/(?<!\p{L})un (soir|matin) sur deux(?!\p{L})/giu, 'un jour sur deux le $1'],
  [/(?<!\p{L})à partir d'(?=avril|août|octobre)/giu, 'à partir de '],
  [
    /(?<!\p{L})courant (?=janvier|février|mars|avril|mai|juin|juillet|août|septembre|octobre|novembre|décembre)/giu,
    'en ',
  ],
  [/(?<!\p{L})sur les? coups? de (?=\d|midi|minuit)/giu, 'vers '],
  [/(?<=\d ?h(?:eures?)?(?: ?\d\d)?) (?:tapantes?|pétantes?|précises?)(?!\p{L})/giu, ''],
  [/(?<=dans \d{1,2}) ?h et quart(?!\p{L})/giu, 'h15'],
  [/(?<=di en )8(?!\d)/giu, 'huit'],
  // "1 semaine sur 2"
  [/(?<=(?<!\p{L})(?:une?|1) [\p{L}-]+ sur )2(?!\d)/giu, 'deux'],
  [/(?<!\d)1 (?=semaine sur deux)/giu, 'une '],
  [/(?<!\d)1 (?=[\p{L}-]+ sur deux)/giu, 'un '],
  [/(?<!\p{L})tous les midis(?!\p{L})/giu, 'tous les jours à midi'],
  // "8h moins 10"
  ...(
    [
      ['5', 'cinq'],
      ['10', 'dix'],
      ['20', 'vingt'],
      ['25', 'vingt-cinq'],
    ] as const
  ).map(
    ([digits, word]): Rewrite => [new RegExp(`(?<=\\d ?h(?:eures?)? moins )${digits}(?!\\d)`, 'giu'), word],
  ),
  // "In october next" is the next one anyway.
  [
    /(?<=(?<!\p{L})(?:janvier|février|mars|avril|mai|juin|juillet|août|septembre|octobre|novembre|décembre)) prochain(?!\p{L})/giu,
    '',
  ],
  [/(?<!\p{L})une fois (?=(?:chaque|tou(?:te)?s les) )/giu, ''],
  [/,? (?:au plus tard|(?:c'est )?(?:le )?dernier délai|grand max(?:imum)?)(?!\p{L})/giu, ''],
  [
    /(?<!\p{L})tous les derniers (\p{L}+di|dimanche)s? (?:du|de chaque) mois(?!\p{L})/giu,
    'le dernier $1 de chaque mois',
  ],
  // "C fait"
  [
    /(?<=^|[,.!?;]\s*|(?<!\p{L})(?:non|oui|ok|merci|mais|ah|euh|prochaine?) )c (?:est )?(?=\p{L})|(?<![\p{L}\d])(?<!(?:vitamines?|plan|type|groupe|hall|quai|voie|salle|bâtiment|bât|porte) )c (?=(?:déjà )?(?:fai[ts]|fini|bon|ok|réglé|payé|envoyé|noté|annulé|mort|quand|quoi|où|pas|moi|trop)(?!\p{L}))/giu,
    "c'est ",
  ],
  [/(?<!\p{L})préviens moi(?!\p{L})/giu, 'préviens-moi'],
  [/(?<!\p{L})note[- ]l[ea](?= comme )/giu, 'note ça'],
  [/(?<!\p{L})rap+el+es?[- ](?:l[ea]|ça)[- ]moi(?!\p{L})/giu, 'rappelle-moi'],
  [
    /^(?:et )?(?:(?:mets|ajoute|envoie|programme)(?:[- ]moi)? )?(?:un|le) (?:petit )?rappel (?=(?:à \d|la veille|(?:\d|une? |deux |trois |quelques ).* avant)[^,]*$)/iu,
    'rappelle-moi ',
  ],
  // "Rather 6pm I finish late": why is told after a pause.
  [
    /^((?:(?:non|nan|oups|ah|ok|euh|finalement|en fait|plut[oô]t|mieux|(?:re)?mets(?:[- ]l[ea]| ça)?|décale|disons)[\s,]+)+(?:(?:à|vers|au|pour) )?(?:\d{1,2} ?h(?:eures?)?(?: ?\d\d)?|(?:lun|mar|mercre|jeu|vendre|same)di|dimanche|demain)(?: plut[oô]t)?) (?=(?:je|on|ils?|elles?|y a|c'est|ça|parce|car|vu) |j')/iu,
    '$1, ',
  ],
  // "They just called it's 11:20"
  [
    /^([^,\d]*(?:appel|téléphon|prévenu|sms|message)[^,\d]*?) (?=(?:c'est|ce sera|du coup|donc) (?:à |vers )?\d{1,2} ?h)/iu,
    '$1, ',
  ],
  [/^(\d{1,2} ?h(?: ?\d\d)?) (?=(?:ils?|elles?|on) (?:(?:m'|l')?(?:ont|a)|vien(?:t|nent)) )/iu, '$1, '],
  [
    /^et (?:encore|encore une fois|de nouveau|une (?:deuxième|autre) fois) (?=(?:à \d|la veille|(?:\d|une? |deux |trois ).* avant)[^,]*$)/iu,
    'rappelle-moi ',
  ],
  [/^(?:efface|supprime|vide)[rz]? (?:toute )?(?:ma|la) liste$/iu, 'supprime tout'],
  [/^vide[rz]? (?=(?:ma|la) liste )/iu, 'efface '],
  // "I owe Mehdi 20 euros"
  [/(?<=^|[,.] ?)je dois (?:encore )?(?=\d+(?:,\d\d)? ?(?:€|euros?|balles) à \p{L})/iu, 'je dois rendre '],
  GREETED,
  [
    /^(?:qu['’]est-ce que (?:je n['’]ai|j['’]ai)|j['’]ai quoi) pas (?:encore )?(?:fait|fini)(?!\p{L})/iu,
    'il me reste quoi à faire',
  ],
  [/(?<!\p{L})s['’]il vous pla[iî]t/giu, "s'il te plaît"],
  [/(?<!\p{L})allez-vous(?!\p{L})/giu, 'vas-tu'],
  [
    request(
      `${PEUX_TU}me (rappel|réveill)er(?! (?:quand|quel|où|ce|qui|comment|combien|à quelle)(?!\\p{L}))`,
    ),
    '$1e-moi$2.',
  ],
  [
    request(
      `${PEUX_TU}(?:me |m['’])?(ajout|supprim|effac|annul|not|déplac|report|décal|coch|marqu|enlev|retir|lanc|chang)er(?!\\p{L})`,
    ),
    '$1e$2.',
  ],
  [request('(?<=^|[,.!] ?)tu me réveilles?(?= [^?]*\\d)'), 'réveille-moi$1.'],
  [request(`${PEUX_TU}(?:me )?mettre(?!\\p{L})`), 'mets$1.'],
  // "Or it's 1h of waiting" names no hour.
  [/(\d) ?h(?= d['’e] ?(?:attente|route|queue|trajet|marche|bus|train))/giu, '$1 heures'],
  [/(?<=(?:di|dimanche) )pro(?!\p{L})/giu, 'prochain'],
  [/(?<=semaine )pro(?!\p{L})/giu, 'prochaine'],
  // In Québec it is an "and".
  [/(?<=\S )(?<!(?<!\p{L})(?:tant|au|en|les?|de) )pis (?=\p{L})/giu, 'et '],
  ...listWith(
    "(?:crée|fais|écris|il me faut)(?:[- ]moi)? une (?:nouvelle )?liste(?: (?:de |d'|pour |«)[^:,\\n]+?)? ?(?::| avec)",
    'et',
    "(?:(?:une?|des|du|de la|l[ae]s?|m(?:on|a|es))(?= )|l')",
    'mets sur ma liste',
  ),
  // "De mettre la table et d'allumer les bougies"
  [
    /(?<=(?<!\p{L})(?:de |d['’])\p{L}+(?:er|ir|re) [^;!?\n]*?),? et (?=(?:de |d['’])\p{L}+(?:er|ir|re)(?!\p{L}))/giu,
    ', ',
  ],
  [order('mettez(?!\\p{L})'), 'mets'],
  [order('retenez(?!\\p{L})'), 'retiens'],
  // Without accents it would be what was bought.
  [order('achète(?=(?:[- ]moi)? (?:d(?:u|es?) |de l|une? ))(?:[- ]moi)?'), 'acheter'],
  [
    order(
      '(rappel|réveill|ajout|supprim|effac|annul|not|déplac|report|décal|coch|marqu|enlev|retir|lanc|chang|montr)ez(?!\\p{L})',
    ),
    '$1e',
  ],
  [order("note que (?=j['’]ai (?:pris|mangé|bu)(?!\\p{L}))"), ''],
  // "Le DS de maths" is an exam.
  [/(?<!\p{L})ds (?=\d|une? |une |demi|quelques |l[ea]s? |l'|m(?:on|a|es) )/gu, 'dans '],
  [
    /(?<!\p{L})j(?=(?:v(?:eux|oudrais|ais|iens)|d(?:ois|evrais)|p(?:eux|ense|rends)|crois|fais|me|ne|te|l[ea])(?!\p{L}))/giu,
    'je ',
  ],
  // Why somebody is to be reminded: "…, elles ont soif"
  [
    /(?<=(?<!\p{L})(?:rappelle-moi|fais-moi penser|n['’]oublie pas|note-moi)[^,.;\d]{10,}), (?:elles?|ils|il (?:ne |n['’]|y |se |me |est )|on |c['’]est )[^,;.!?\d]*$/iu,
    '',
  ],
  [/(?<=(?:à|a|sur|dans|de) (?:ma |la )?)liste de(?:s)? courses(?!\p{L})/giu, 'liste'],
  [/(?<!\p{L})(?!rappelle[- ])rapp?el{0,2}(?:es?)?[- ]?moi(?!\p{L})/giu, 'rappelle-moi'],
];
