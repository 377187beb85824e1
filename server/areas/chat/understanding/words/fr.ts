import type { Words } from '.';

export const fr: Words = {
  // amount
  article: /^[dl]'/u,
  oddNumber: /(?<![\p{L}\d.,:])0 (?!uhr|eur|heure)(?=\p{L}{3})/u,

  // answer
  somethingElse: /trop (?:dur|long|difficile)|(?:une )?autre(?: chose)?/u,

  // bill
  bySoMuch:
    /(?<!\p{L})(?:isn['’]?t|(?:is|['’]s) not|(?:ist|kostet) nicht|n['’]est pas|(?:ne )?coûte pas|no (?:es|son|cuesta)|non (?:è|sono|costa)|không phải(?: là)?)\s*(?:(?:à|a|at) )?\p{Sc}?\s*\d/u,
  paid: /payée?s?|réglée?s?|pagad[oa]s?/u,
  toEnd: /résilie[rz]?|annule[rz]?|désabonne[rz]?/u,
  yearly: /assurance (?:auto|habitation|voiture|moto)/u,
  everything: /tout|en tout|le reste|ensemble/u,
  since: /depuis/u,

  // correction
  keep: /(?:c['’]est )?toujours prévu|moment|attends|arrête|pas (?:ça|celui-là|celle-là)/u,
  meant: /je voulais dire/u,
  was: /c['’]était/u,
  putOff: /(?:rappelle-le-moi )?plus tard/u,

  // dose
  water: /eau|litre/u,
  anyMedicine: /médicaments?|médocs?|pilules?|píldoras?|cachets?|traitement|pastis?|comprimés?/u,
  whatFor: /tension|thyroïde|tdah/u,
  unknown: /sais pas|aucune idée/u,
  tooLate: /trop tard|encore temps/u,
  vague: /annul\p{L}*|ça|cela/u,
  planChange: /aussi (?:le|à|au)|(?:au|si) besoin|(?:au )?maximum|au lieu|plutôt|arrêter?/u,

  // focus
  howLongFocused: /combien (?:de|d['’]).*(?<!\p{L})(?:ai|été|étais|suis|resté).*(?:concentr|focus)/u,
  back: /(?:je m['’]y remets|on s['’]y remet|je (?:retourne|me remets) au (?:travail|boulot))|(?:je suis |me )?(?:de retour|re(?:voilà|voici))|(?:(?:la )?pause (?:est )?(?:finie|terminée)|(?:fini[rs]?|arrête) la pause)/u,
  allDone: /(?:j['’]ai )?(?:fini|terminé)/u,
  cancel: /annul(?:e|er|e-le|e ça)/u,
  for: /pendant|de/u,

  // goodUntil
  that: /qui/u,
  toBuy: /acheter|(?:liste de|les|faire des) courses|achète/u,

  // greeting
  stop: /arrête\p{L}*/u,

  // habit
  deadline: /avant/u,
  perWeek: /par semaine/u,

  // hour
  due: /avant|d['’]ici|pour/u,
  nap: /sieste/u,
  beginsEarly: /école|crèche|boulot|train/u,
  byDay: /réunion|rendez|entretien|médecin|coiffeur|banque|(?:vet|rdv|cours|cita)(?!\p{L})/u,
  leaving: /partir|sortir/u,
  evening: /cinéma|(?:poser|ranger|lâcher) (?:mon |le )?(?:téléphone|portable)|me coucher|au lit/u,
  nightShift: /de nuit/u,
  withFriends: /réunion (?:des )?parents|raclette|fondue|club de lecture|apéro|resto|chorale/u,
  exception: /sauf/u,
  again: /encore|nouveau/u,
  fromTomorrow: /(?:à partir de|dès) demain/u,
  fromNowOn: /dorénavant|désormais|toujours/u,
  byHour: /(?:mon|ma|le|la) (?:truc|rendez-vous|rdv|chose|tâche|rappel) (?:de|à) \d{1,2} ?h(?:\d\d)?(?= à )/u,
  wakeMe: /réveilles?[- ]moi|me réveiller?/u,

  // household
  fridge: /congélateur/u,
  cabinet: /cabinet|garde-manger|cellier|armoire|placard/u,
  freezer: /congél/u,
  wasted: /poubelle|pourri\p{L}*|mois[ie]\p{L}*|périmée?s?|tir(?:é|ad[oa]s?|ar|amos|a)/u,
  anew: /il (?:en )?faut|rachet\p{L}*|nouve\p{L}+/u,
  came: /achetée?s?|pris|traíd[oa]s?|compr(?:é|ó|amos|aron|ad[oa]s?|at[oaie])/u,
  low: /bientôt|presque|suffi\p{L}*/u,
  expiring: /expir|périm/u,
  used: /(?:enl[eè]v|retir|pren(?:ds?|ez)|pris|sor[st])\p{L}* .+ (?:du|dans le)|jeté\p{L}*|poubelle|utilisé\p{L}*|fini\p{L}*|cuit\p{L}*/u,
  takenOut:
    /(?:sor[st]|pri[st]|prend|retir|enl[eè]v)\p{L}*(?: .+)? (?:du|de mon|dans le) (?:frigo|réfrigérateur|congélateur)/u,
  all: /(?<=les? |la |l['’])derni\p{L}+|tout\p{L}*|tous|plus|finie?s?/u,
  theLast: /je l['’]ai|(?:on|nous) l['’]a(?:vons)?|les/u,
  left: /reste(?:nt)?/u,
  howMany: /combien .*(?:ai|avons|a)/u,
  more: /de plus|encore/u,
  unmeasured: /vent|rafales?|brouillard|brume|humidité|grêle|(?:lever|coucher) du soleil/u,
  aPart: /part|un peu|quelques|certains|(?:une )?partie/u,

  // meal
  asMuch: /fois/u,
  uneaten: /laissée?s?|dej(?:é|ado|amos)/u,
  without: /pas|sans|supprime\p{L}*|enlève\p{L}*|rien/u,
  also: /puis|ensuite|plus|aussi|encore|de plus|ajoute\p{L}*|dessert/u,
  only: /seulement|juste/u,
  otherDiet: /végan|allerg|micro-?ondes/u,
  caloriesOf:
    /(?:calories|kcal) (?:(?:y a-t-il |il y a )?dans|a(?:-t-il)?|ont|contien(?:t|nent)) (?:une? |l[ea]s? |l['’]|des |du )/u,
  isOk: /(?:c['’]est|est-ce) (?:grave|ok|trop|mal)/u,
  wasHad: /mangé\p{L}*|bu|pris|eu|avait|était|cuisiné/u,
  toCome: /demain/u,
  asGoal: /objectif/u,

  // medicine
  otherOne: /autre|deuxième/u,
  oneMeal: /déjeuner|dîner/u,
  takes: /reçoit/u,
  strength: /unit[éà]s?/u,

  // memory
  noted: /noté|écrit/u,

  // plan
  enough: /c['’]est tout/u,

  // reserve
  haveTo: /je dois/u,
  nearly: /presque|failli|aurais/u,
  closed: /fermée?s?/u,
  notYet: /(?:pas|toujours pas) encore|toujours pas/u,
  dontForget: /n['’]oubli\p{L}+ (?:pas|surtout)|pas oublier/u,

  // safety
  well: /je vais (?:bien|mieux)|[cç]a va (?:bien|mieux)/u,
  dying: /mourir|mort|morte/u,

  // setting
  switch: /coupe[rz]?|éteins|(?:des?)?activ(?:ar?|e)|(?:dis)?attiva(?:re)?/u,

  // shift
  earlier: /plus tôt|avance/u,
  later: /plus tard|(?:décal|repouss|report|retard)ée?s?|décale|repousse|reporte|retarde/u,
  soLong: /(?:dure[rz]?|durare|fais-en|hazl[oa] de|que sea|fallo di|kéo dài|thành)(?!\p{L})/u,

  // task
  both: /(?:tou(?:te)?s )?les deux/u,
  it: /jusque[- ]là|d['’]ici là|seulement|pas|mon|le dernier(?: truc)?|ça|cela|les deux|cel(?:ui|le)-(?:là|ci)|(?:le |mon )?rappel/u,
  skips: /arrête\p{L}*|saute/u,
  bothOf: /les deux/u,
  tooVague: /^(?:because|weil|wegen|à cause|parce que|por(?:que)?|perché|per (?:colpa|via)|vì)(?!\p{L})/u,
  ahead: /avant/u,
  wholeList: /rendez-vous/u,
  asksWeekday: /quelle date (?:sera|tombe)|jour de la semaine|tombe quel jour|quel jour .*tombe/u,
  until: /avant|d['’]ici|jusqu\p{L}*/u,
  usedUp: /fini/u,
  forget: /oubli/u,
  shoppingList: /liste de(?:s)? courses|je dois acheter/u,
  onlyNext: /(?:seulement |juste )?(?:celle-ci|(?:pour )?cette (?:semaine|fois)(?:-ci)?)(?: seulement)?/u,
  forGood: /tou(?:te)?s(?: les suivantes)?/u,
  cancelled: /n'a pas lieu|cancelad[oa]s?/u,
  toChange: /supprim|efface|enlève/u,
  once: /(?:(?:juste|seulement) )?(?:pour )?cette fois(?:-ci)?/u,
  betweenFeasts: /entre les fêtes/u,

  // telling
  subject: /le|les|mon|ma|notre|elle|ils|ça/u,
  finiteVerb:
    /ha(?:t|ben)(?= .*(?<!\p{L})\p{L}{0,4}ge\p{L}+(?:t|en)(?!\p{L}))|est|sont|commence|arrive|ouvre|ferme|nous|son/u,
  noThing: /moi|nous|qui|pourquoi/u,
  weakOrder: /mets|crée|tâche/u,
  aboutText: /correct|fasse?|résume|traduis|explique|corrige/u,
  letter: /cordialement|bien à (?:vous|toi)|atentamente|(?:un )?saludos? cordial(?:es)?/u,
  reminder: /me (?:l[eo] )?di(?:s|ces)[\s?]*$|rappel/u,
  news: /appel(?:é|er)|llam(?:ó|ado|ar)/u,
  didIt: /(?:c['’]est bon,? )?je l(?:['’]|es )ai(?: déjà| enfin)? \p{L}+/u,
  over: /déjà|enfin|fini|fait|terminé|\p{L}{3,}(?<!caf|beb|tamb)é/u,
  beforeThat: /avant (?:l[ea]s?|l['’]|mon|ma|mes|notre|une?)/u,
  loss: /divorce|enterrement|crémation|obsèques|fausse couche|(?:est|sont) morte?s?|raté|recalée?/u,

  // topic
  another: /(?:encore )?(?:une? )?(?:encore|autre)|encore une?/u,
  forYou:
    /^(?:(?:(?:can|could|will|would) you )?(?:tell|give|read|write|sing)(?: us| me) (?:(?:a|an|one|some|two|three) )?(?:\p{L}+ ){0,2}(?:jokes?|stor(?:y|ies)|poems?|songs?|facts?|riddles?|funny|interesting)|(?:erzähle?|nenne?|sage?|schreibe?|singe?|gib) (?:mir|uns) (?:mal )?(?:bitte )?(?:(?:et)?was (?:lustiges|witziges|interessantes|spannendes)|(?:eine?n? )?(?:\p{L}+ ){0,2}(?:witze?|geschichte|gedicht|lied|fakt(?:en)?|rätsel))|(?:raconte|dis|donne|écris|chante)[- ](?:moi|nous) (?:(?:un|une|des|quelque) )?(?:\p{L}+ )?(?:truc|chose|blagues?|histoires?|poèmes?|chanson|anecdotes?|devinette|fait)(?: (?:marrante?|drôle|rigolot?e?|intéressante?|amusante?|de (?:drôle|marrant|intéressant)))?(?!\p{L})(?! (?:à|quand|si))|(?:cuénta|di|da|escríbe|cánta)(?:me|nos) (?:(?:un|una|algún) )?(?:algo (?:divertido|gracioso|curioso|interesante)|chistes?|cuento|historia|poema|canción|dato|adivinanza|anécdota)|(?:racconta|di|da|scrivi|canta)m?[mc]i (?:(?:un|una|qualche) )?(?:qualcosa di (?:divertente|interessante|buffo|simpatico)|barzelletta|storia|poesia|canzone|curiosità|indovinello|aneddoto)|(?:kể|nói|viết|hát|đọc) (?:cho )?(?:mình|tôi|tớ|em) (?:nghe )?(?:(?:một|1) )?(?:(?:bài|câu|điều|chuyện|truyện) ?(?:gì )?(?:thơ|hát|đố|thú vị|vui|cười|hay)))(?!\p{L})/u,

  // wish
  ofOneself: /je suis|j'ai peur|j’ai peur|je me sens|je (?:ne )?sais (?:pas|même)/u,
  toList: /liste|tâches|au placard/u,

  // meal
  mealGone:
    /supprime\p{L}*|enlève\p{L}*|rien|pas mangé|sauté (?:le|mon|ce) (?:repas|(?:petit[- ])?déj\p{L}*|dîner)/u,

  // medicine
  medicineFor: /pour/u,

  // reserve
  reserveException: /sauf|hormis|ma/u,
};
