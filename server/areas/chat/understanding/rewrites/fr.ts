import { GREETED, listWith, order, type Rewrite, request } from './rewrite';

const PEUX_TU =
  "(?:(?:est-ce que )?(?:tu (?:peux|pourrais)|vous (?:pouvez|pourriez))|(?:peux|pourrais)-tu|(?:pouvez|pourriez)-vous|veuillez)(?: bien| s'il te plaît)* ";

export const fr: Rewrite[] = [
  // What was forgotten is still to do, but for what is only told or noted late.
  [
    /(?<=^(?:\p{L}{2,5}[\s,.!]+){0,2})j['’]ai (?:(?:encore|complètement|totalement) )*oublié (?:de |d['’])(?!(?:te |le |la )?(?:dire|noter|cocher|valider|prendre|manger|boire|compter)(?!\p{L}))/iu,
    'je dois ',
    'oh non j’ai oublié de répondre à dave',
  ],
  [
    /(?<=(?<!\p{L})fau(?:t|drait) )(?=j(?:e |['’]|appelle|achète|envoie))/giu,
    'que ',
    'Faut je trouve un cadeau',
  ],
  // Lessons come every week.
  [
    /(?<!(?:ce|le|chaque|les|prochain) )(?<!\p{L})(?=(?:lun|mar|mercre|jeu|vendre|same)di et (?:lun|mar|mercre|jeu|vendre|same)di à \d[^.!?]*(?:soutien|cours de|entraînement|solfège)(?!\p{L}))/iu,
    'chaque ',
    'Mercredi et vendredi à 18h30 soutien',
  ],
  [/(?<!\p{L})pu (?=de |d['’])/giu, 'plus ', 'Le chat a pu de litière'],
  [/(?<=une )demi heure/giu, 'demi-heure', 'Lance une demi heure'],
  [/(?<!\p{L})la semaine du (?=\d)/giu, 'le ', 'La semaine du 11 je travaille de nuit'],
  [
    /(?<!\p{L})un (soir|matin) sur deux(?!\p{L})/giu,
    'un jour sur deux le $1',
    'Arroser les plantes un soir sur deux',
  ],
  [/(?<!\p{L})à partir d'(?=avril|août|octobre)/giu, 'à partir de ', "Théâtre le mardi à partir d'octobre"],
  [
    /(?<!\p{L})courant (?=janvier|février|mars|avril|mai|juin|juillet|août|septembre|octobre|novembre|décembre)/giu,
    'en ',
    'Comité de suivi courant juin',
  ],
  [/(?<!\p{L})sur les? coups? de (?=\d|midi|minuit)/giu, 'vers ', 'Fais-moi signe sur les coups de 15h'],
  [
    /(?<=\d ?h(?:eures?)?(?: ?\d\d)?) (?:tapantes?|pétantes?|précises?)(?!\p{L})/giu,
    '',
    'Réunion à 8h30 pétantes',
  ],
  [/(?<=dans \d{1,2}) ?h et quart(?!\p{L})/giu, 'h15', 'Rappelle-moi dans 1h et quart'],
  [/(?<=di en )8(?!\d)/giu, 'huit', 'Examen vendredi en 8 à 13h'],
  [/(?<=(?<!\p{L})(?:une?|1) [\p{L}-]+ sur )2(?!\d)/giu, 'deux', 'Sortir le bac jaune 1 semaine sur 2'],
  [/(?<!\d)1 (?=semaine sur deux)/giu, 'une ', 'Sortir le bac jaune 1 semaine sur 2'],
  [/(?<!\d)1 (?=[\p{L}-]+ sur deux)/giu, 'un ', 'Arroser les plantes 1 jour sur 2'],
  [/(?<!\p{L})tous les midis(?!\p{L})/giu, 'tous les jours à midi', 'Marcher 30 minutes tous les midis'],
  ...(
    [
      ['5', 'cinq'],
      ['10', 'dix'],
      ['20', 'vingt'],
      ['25', 'vingt-cinq'],
    ] as const
  ).map(
    ([digits, word]): Rewrite => [
      new RegExp(`(?<=\\d ?h(?:eures?)? moins )${digits}(?!\\d)`, 'giu'),
      word,
      `Fais-moi signe à 8h moins ${digits}`,
    ],
  ),
  // A month is the next one anyway.
  [
    /(?<=(?<!\p{L})(?:janvier|février|mars|avril|mai|juin|juillet|août|septembre|octobre|novembre|décembre)) prochain(?!\p{L})/giu,
    '',
    'Contrôle technique en octobre prochain',
  ],
  [
    /(?<!\p{L})une fois (?=(?:chaque|tou(?:te)?s les) )/giu,
    '',
    'Arroser le cactus une fois tous les 15 jours',
  ],
  [
    /,? (?:au plus tard|(?:c'est )?(?:le )?dernier délai|grand max(?:imum)?)(?!\p{L})/giu,
    '',
    'Rendre le formulaire lundi dernier délai',
  ],
  [
    /(?<!\p{L})tous les derniers (\p{L}+di|dimanche)s? (?:du|de chaque) mois(?!\p{L})/giu,
    'le dernier $1 de chaque mois',
    'Réunion tous les derniers jeudis du mois',
  ],
  [
    /(?<=^|[,.!?;]\s*|(?<!\p{L})(?:non|oui|ok|merci|mais|ah|euh|prochaine?) )c (?:est )?(?=\p{L})|(?<![\p{L}\d])(?<!(?:vitamines?|plan|type|groupe|hall|quai|voie|salle|bâtiment|bât|porte) )c (?=(?:déjà )?(?:fai[ts]|fini|bon|ok|réglé|payé|envoyé|noté|annulé|mort|quand|quoi|où|pas|moi|trop)(?!\p{L}))/giu,
    "c'est ",
    'C fait',
    'Non c mardi',
    'La répétition c quand',
  ],
  [/(?<!\p{L})préviens moi(?!\p{L})/giu, 'préviens-moi', 'Préviens moi vers 16h'],
  [/(?<!\p{L})note[- ]l[ea](?= comme )/giu, 'note ça', 'Je veux monter un spectacle, note-le comme but'],
  [
    /(?<!\p{L})rap+el+es?[- ](?:l[ea]|ça)[- ]moi(?!\p{L})/giu,
    'rappelle-moi',
    'Rappelle-le-moi la veille au soir',
  ],
  [
    /^(?:et )?(?:(?:mets|ajoute|envoie|programme)(?:[- ]moi)? )?(?:un|le) (?:petit )?rappel (?=(?:à \d|la veille|(?:\d|une? |deux |trois |quelques ).* avant)[^,]*$)/iu,
    'rappelle-moi ',
    'Un rappel à 19h pour les gouttes du lapin',
  ],
  // Why is told after a pause.
  [
    /^((?:(?:non|nan|oups|ah|ok|euh|finalement|en fait|plut[oô]t|mieux|(?:re)?mets(?:[- ]l[ea]| ça)?|décale|disons)[\s,]+)+(?:(?:à|vers|au|pour) )?(?:\d{1,2} ?h(?:eures?)?(?: ?\d\d)?|(?:lun|mar|mercre|jeu|vendre|same)di|dimanche|demain)(?: plut[oô]t)?) (?=(?:je|on|ils?|elles?|y a|c'est|ça|parce|car|vu) |j')/iu,
    '$1, ',
    'Plutôt 18h je finis tard',
  ],
  [
    /^([^,\d]*(?:appel|téléphon|prévenu|sms|message)[^,\d]*?) (?=(?:c'est|ce sera|du coup|donc) (?:à |vers )?\d{1,2} ?h)/iu,
    '$1, ',
    "Ils viennent d'appeler c'est 11h20",
  ],
  [
    /^(\d{1,2} ?h(?: ?\d\d)?) (?=(?:ils?|elles?|on) (?:(?:m'|l')?(?:ont|a)|vien(?:t|nent)) )/iu,
    '$1, ',
    '11h20 ils ont décalé',
  ],
  [
    /^et (?:encore|encore une fois|de nouveau|une (?:deuxième|autre) fois) (?=(?:à \d|la veille|(?:\d|une? |deux |trois ).* avant)[^,]*$)/iu,
    'rappelle-moi ',
    'Et encore une fois à 18h',
  ],
  [/^(?:efface|supprime|vide)[rz]? (?:toute )?(?:ma|la) liste$/iu, 'supprime tout', 'Vide ma liste'],
  [/^vide[rz]? (?=(?:ma|la) liste )/iu, 'efface ', 'Vide la liste des cadeaux'],
  [
    /(?<=^|[,.] ?)je dois (?:encore )?(?=\d+(?:,\d\d)? ?(?:€|euros?|balles) à \p{L})/iu,
    'je dois rendre ',
    'Je dois 20 euros à Mehdi',
  ],
  [GREETED, '', "Bonjour, rappelle-moi d'appeler la banque"],
  [
    /^(?:qu['’]est-ce que (?:je n['’]ai|j['’]ai)|j['’]ai quoi) pas (?:encore )?(?:fait|fini)(?!\p{L})/iu,
    'il me reste quoi à faire',
    "Qu'est-ce que j'ai pas encore fait",
  ],
  [/(?<!\p{L})s['’]il vous pla[iî]t/giu, "s'il te plaît", "Un minuteur de dix minutes, s'il vous plaît"],
  [/(?<!\p{L})allez-vous(?!\p{L})/giu, 'vas-tu', 'Comment allez-vous ?'],
  [
    request(
      `${PEUX_TU}me (rappel|réveill)er(?! (?:quand|quel|où|ce|qui|comment|combien|à quelle)(?!\\p{L}))`,
    ),
    '$1e-moi$2.',
    'Tu peux me réveiller à 7h ?',
  ],
  [
    request(
      `${PEUX_TU}(?:me |m['’])?(ajout|supprim|effac|annul|not|déplac|report|décal|coch|marqu|enlev|retir|lanc|chang)er(?!\\p{L})`,
    ),
    '$1e$2.',
    'Tu peux ajouter du riz à ma liste ?',
  ],
  [request('(?<=^|[,.!] ?)tu me réveilles?(?= [^?]*\\d)'), 'réveille-moi$1.', 'Tu me réveilles à 7h15 ?'],
  [request(`${PEUX_TU}(?:me )?mettre(?!\\p{L})`), 'mets$1.', 'Tu peux mettre le coiffeur jeudi ?'],
  // It names no hour.
  [
    /(\d) ?h(?= d['’e] ?(?:attente|route|queue|trajet|marche|bus|train))/giu,
    '$1 heures',
    '4h de trajet par jour',
  ],
  [/(?<=(?:di|dimanche) )pro(?!\p{L})/giu, 'prochain', 'Coiffeur mardi pro'],
  [/(?<=semaine )pro(?!\p{L})/giu, 'prochaine', 'Décale le dentiste à la semaine pro'],
  // In Québec it is an "and".
  [
    /(?<=\S )(?<!(?<!\p{L})(?:tant|au|en|les?|de) )pis (?=\p{L})/giu,
    'et ',
    "Il manque des œufs pis du sirop d'érable",
  ],
  ...listWith(
    "(?:crée|fais|écris|il me faut)(?:[- ]moi)? une (?:nouvelle )?liste(?: (?:de |d'|pour |«)[^:,\\n]+?)? ?(?::| avec)",
    'et',
    "(?:(?:une?|des|du|de la|l[ae]s?|m(?:on|a|es))(?= )|l')",
    'mets sur ma liste',
    'Fais une liste de valise avec une serviette, des chaussettes et un livre',
  ),
  [
    /(?<=(?<!\p{L})(?:de |d['’])\p{L}+(?:er|ir|re) [^;!?\n]*?),? et (?=(?:de |d['’])\p{L}+(?:er|ir|re)(?!\p{L}))/giu,
    ', ',
    "Rappelle-moi ce soir de mettre la table et d'allumer les bougies",
  ],
  [order('mettez(?!\\p{L})'), 'mets', 'Mettez-moi un minuteur de vingt minutes'],
  [order('retenez(?!\\p{L})'), 'retiens', 'Retenez que je suis allergique aux noix'],
  // Without accents it would be what was bought.
  [order('achète(?=(?:[- ]moi)? (?:d(?:u|es?) |de l|une? ))(?:[- ]moi)?'), 'acheter', 'Achète du lait'],
  [
    order(
      '(rappel|réveill|ajout|supprim|effac|annul|not|déplac|report|décal|coch|marqu|enlev|retir|lanc|chang|montr)ez(?!\\p{L})',
    ),
    '$1e',
    'Annulez le taxi',
  ],
  [order("note que (?=j['’]ai (?:pris|mangé|bu)(?!\\p{L}))"), '', "Note que j'ai pris mon sirop"],
  // "Le DS de maths" is an exam.
  [
    /(?<!\p{L})ds (?=\d|une? |une |demi|quelques |l[ea]s? |l'|m(?:on|a|es) )/gu,
    'dans ',
    'Rappelle-moi ds 1h de sortir la bûche',
  ],
  [
    /(?<!\p{L})j(?=(?:v(?:eux|oudrais|ais|iens)|d(?:ois|evrais)|p(?:eux|ense|rends)|crois|fais|me|ne|te|l[ea])(?!\p{L})|(?!pe?g)[bcdfglmnpqrstvwxz]\p{L}{3,})/giu,
    'je ',
    'Jdois aller à Metz',
    'Jtrouve un cadeau',
  ],
  // Why somebody is to be reminded
  [
    /(?<=(?<!\p{L})(?:rappelle-moi|fais-moi penser|n['’]oublie pas|note-moi)[^,.;\d]{10,}), (?:elles?|ils|il (?:ne |n['’]|y |se |me |est )|on |c['’]est )[^,;.!?\d]*$/iu,
    '',
    "Rappelle-moi demain d'arroser les plantes, elles ont soif",
  ],
  [
    /(?<=(?:à|a|sur|dans|de) (?:ma |la )?)liste de(?:s)? courses(?!\p{L})/giu,
    'liste',
    'Ajoute du riz à la liste de courses',
  ],
  [
    /(?<!\p{L})(?!rappelle[- ])rapp?el{0,2}(?:es?)?[- ]?moi(?!\p{L})/giu,
    'rappelle-moi',
    'Rapelle moi de payer la cantine',
  ],
];
