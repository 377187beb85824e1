import type { Words } from '.';

export const it: Words = {
  // amount
  article:
    /^(?:some|those|the|my|our|d(?:er|ie|as|en)|de la|du|des?|les?|la|el|l[ao]s|del|dei|della|il|lo|gli|ít|chút)\s+/u,
  oddNumber: /(?<![\p{L}\d])\d+(?:\.\d+)?e[+-]?\d/u,
  sizeBehind: /(?:size|gr(?:öße|\.)?|taille|talla|taglia|tg\.?|cỡ|số) ?(?:\d{1,3}|[SMLX]{1,3})|A{2,3}/u,

  // answer
  somethingElse: /troppo (?:difficile|lungo)|qualcos'altro|un'altr[oa]/u,

  // bill
  bySoMuch:
    /(?<!\p{L})(?:by|um|subido|sub(?:e|ió)|aumentat[oaie] di|(?:augmenté|baissé|monté|augmente|baisse) de|(?:salit[oaie]|sces[oaie]|aumenta) di|tăng(?: thêm)?|giảm)\s*\p{Sc}?\s*\d/u,
  paid: /pagat[oaie]/u,
  toEnd: /terminate|disdi(?:re|ci|rl[oa])|(?:annull|cancell|disattiv)a(?:re|rl[oa])?/u,
  yearly: /assicurazione (?:auto|casa|moto|della macchina)|bollo/u,
  everything: /tutto|in totale|il resto/u,

  // correction
  keep: /è ancora in programma|aspetta|ferma|non quell[oa]/u,
  meant: /volevo dire|intendevo/u,
  was: /erano/u,
  putOff: /(?:ricordamelo )?(?:più tardi|dopo)/u,

  // dose
  water: /acqua|litro/u,
  anyMedicine: /pastigli[ae]|medicin[ae]|pillol[ae]|compress[ae]/u,
  whatFor: /pressione|tiroide|cuore|colesterolo/u,
  unknown: /non (?:lo )?so/u,
  tooLate: /troppo tardi|in tempo/u,
  vague: /cancel(?!la il piano)\p{L}*|quello|questo/u,
  planChange: /anche (?:il|la|alle|di)|al bisogno|al massimo|smett(?:i|ere)|invece/u,

  // focus
  howLongFocused: /quant[oaie].*(?<!\p{L})(?:sono|ho|ero|stat[oa]).*(?:concentra|focus)/u,
  back: /(?:(?:ri)?torno|(?:ri)?torniamo) al lavoro|mi rimetto al lavoro|(?:sono |eccomi )?(?:tornat[oa]|di ritorno|rieccomi|eccomi(?: qui)?)|(?:ferma|finisci) la pausa/u,
  allDone: /(?:ho )?finito/u,
  cancel: /annulla(?:lo)?|cancella(?:lo)?/u,
  for: /durante|di|da|per/u,
  pomodoro: /pomodoro/u,

  // goodUntil
  that: /che/u,
  toBuy: /comprare|(?:lista|fare) (?:del)?la spesa/u,

  // greeting
  stop: /basta|smetti\p{L}*|non/u,

  // habit
  deadline: /prima/u,
  perWeek: /(?:a|alla) settimana/u,

  // hour
  due: /due|entro|prima/u,
  nap: /pisolino|riposino/u,
  beginsEarly: /scuola|asilo|lavoro|treno/u,
  byDay: /riunione|appuntamento|colloquio|esame|lezione|medico|parrucch/u,
  leaving: /partire|uscire/u,
  evening:
    /cinema|concert|dining|concerto|(?:posare|mettere via) (?:il )?(?:telefono|cellulare)|a letto|a dormire/u,
  nightShift: /(?:turn[oi]|di) (?:di )?notte/u,
  withFriends: /riunione (?:dei )?genitori|pilates|coro|aperitivo|mi vedo|ristorante/u,
  exception: /salvo|tranne/u,
  again: /di nuovo|ancora/u,
  fromTomorrow: /(?:a partire )?da domani/u,
  fromNowOn: /d['’]ora in poi|sempre/u,
  byHour:
    /(?:la cosa|quello|quella|l['’]appuntamento|l['’]impegno|il promemoria) delle \d{1,2}(?:[:.]\d\d)?(?= alle )/u,
  wakeMe: /svegliami|mi svegli|desp(?:ié|e)rt(?:a|á|ar)me/u,

  // household
  fridge: /frigo(?:rífico|rifero)?|réfrigérateur/u,
  cabinet: /armadio|dispensa/u,
  wasted: /toss(?:ed)?|(?:patt|spazz)\p{L}+|muffa|marci\p{L}*|scadut\p{L}*|andat[oaie] a male/u,
  anew: /nuov[oaie]|serv(?:e|ono)/u,
  came: /preso/u,
  low: /quasi|sta|stanno|basta\p{L}*/u,
  used: /buttat\p{L}+|mangiat\p{L}+|bevut\p{L}+|usat\p{L}+|finit\p{L}+|fritt\p{L}+/u,
  takenOut: /(?:pres|prend|tolt|togli|tir)\p{L}*(?: .+)? dal (?:frigo\p{L}*|congelatore|freezer)/u,
  all: /ultim[oaie](?! (?:notte|settimana|volta|giorni))|finit\p{L}+|non (?:c['’]è|ci sono|abbiamo) più/u,
  theLast: /l['’](?:ho|abbiamo)|(?:l[aeoi]) (?:ho|abbiamo)/u,
  left: /rimast[oaie]/u,
  howMany: /quant[oaie] .*(?:ho|abbiamo)/u,
  more: /in più|altr[ei]/u,
  unmeasured: /polen|vento|ventoso|raffiche|nebbia|umidità|polline|pollini|grandine|alba|tramonto/u,
  aPart: /un po['’]?|alcun[ie]|qualche|la maggior parte/u,

  // meal
  asMuch: /doppio|volte/u,
  uneaten: /lasciat\p{L}*|avanzat\p{L}*/u,
  without: /non|senza|cancella\p{L}*|togli\p{L}*|niente/u,
  also: /poi|dopo|anche|inoltre|altr[oaei]|aggiung\p{L}*/u,
  only: /s[oó]lo|solamente|soltanto/u,
  otherDiet: /diabet/u,
  caloriesOf: /(?:calorie|kcal) (?:ha|hanno|ci sono in|contiene) (?:un|il |l[aoe'’]|i )/u,
  isOk: /va bene|è (?:grave|troppo)/u,
  wasHad: /mangiat\p{L}*|cenato|pranzato|bevut\p{L}*|pres[oa]|era|c['’]era/u,
  toCome: /dopodomani|domani/u,
  asGoal: /obiettivo/u,

  // medicine
  denied: /it non /u,
  otherOne: /altr[oa]|second[oa]/u,
  oneMeal: /cena|colazione|pranzo/u,
  takes: /prend|prende/u,
  strength: /mcg|i\.?[eu]\.?/u,

  // memory
  noted: /segnat[oa]|scritto|annotat[oa]/u,

  // plan
  enough: /è tutto/u,

  // reserve
  haveTo: /devo|dobbiamo/u,
  nearly: /quasi|avrei/u,
  closed: /chius[oaie]/u,
  notYet: /non .*ancora|ancora non/u,
  dontForget: /non (?:ti )?dimentic\p{L}*/u,

  // safety
  well: /(?:ora |adesso )?sto (?:bene|meglio)/u,
  dying: /morire?/u,

  // setting
  switch: /spegn(?:i|ere)|togliere/u,

  // shift
  earlier: /prima|anticipa\p{L}*/u,
  later: /dopo|slitt\p{L}*|spostat[oa]|più tardi|posticipa\p{L}*|rimanda\p{L}*|ritarda\p{L}*/u,

  // task
  both: /entramb[ie]|tutt[ei] e(?: due)?|(?:le|i) due/u,
  it: /fino (?:ad allora|a quel giorno)|sol[oi]|soltanto|non|(?:le |lo |la )?pure|mi|l['’]ultim[ao](?: cosa)?|quest[oa]|quell[oa]|l[ie]|(?:il |mio )*promemoria/u,
  skips: /salta|smett\p{L}*/u,
  bothOf: /entramb[ie] (?:i|gli|le)/u,
  toArrange:
    /^(?:the )?(?:(?:book|call|phone|ring|text|email|ask|pack|buy|pay|order|print|confirm|cancel|prepar)(?:e|ing)?|réserver|appeler|acheter|payer|imprimer|confirmer|annuler|préparer|reservar|llamar|comprar|pagar|imprimir|confirmar|preparar|prenotare|chiamare|comprare|pagare|stampare|confermare|preparare|đặt|gọi|mua|in|xác nhận)(?!\p{L})/u,
  ahead: /prima/u,
  asksWeekday: /che data (?:è|sarà|cade)|giorno della settimana|che giorno (?:cade|viene)/u,
  until: /entro|prima|fino/u,
  forget: /dimentic/u,
  shoppingList: /lista della spesa|devo comprare/u,
  onlyNext: /(?:solo )?(?:per )?quest[ao](?: settimana| volta)?/u,
  forGood: /tutt[ei]/u,
  cancelled: /annullat[oaie]|cancellat[oaie]/u,
  toChange: /rinomina|cancella|rimuovi/u,
  once: /(?:solo )?(?:per )?(?:questa volta|stavolta)/u,
  betweenFeasts: /[tf]ra le feste/u,

  // telling
  subject: /il|gli|mi[oa]?|lui|lei/u,
  finiteVerb: /finit|è|ci|inizia|parte|arriva|apre|chiude|finisce/u,
  noThing: /perché/u,
  weakOrder: /crea|metti|attività/u,
  aboutText: /riassumi|spiega|correggi/u,
  letter: /cordiali saluti|distinti saluti/u,
  reminder: /ricord/u,
  news: /scritto|chiamato/u,
  didIt: /(?:l['’]ho|l[ie] ho)(?: già| appena)? \p{L}+/u,
  over: /già|fatt[oaie]|finit[oaie]|finalmente|appena/u,
  beforeThat: /prima d(?:el|ei|ell[aeo]|ell['’]|i (?:mi[oa]|una?))/u,
  loss: /funerale|cremazione|divorzio|mort[oa]|bocciat[oa]/u,

  // topic
  another: /ancora(?: un[oa]?)?|un'altra|un altro/u,
  question:
    /^(?:what|where|who|when|why|how|which|wo|we[rnm]|wann|warum|wie|où|qui|quand|pourquoi|dónde|quién|cuándo|dove|chi|quando|perché|(?:à|avec|chez) qui|(?:a|con|para) quién|(?:a|con|da|per) chi)(?:'s)?\s+\S+\s/u,

  // wish
  ofOneself: /sono |mi sento|non (?:so|ho idea)/u,
  toList: /attività|frigo|all['’]armadio|alla dispensa/u,

  // meal
  mealGone:
    /cancella\p{L}*|togli\p{L}*|niente|non (?:l['’])?ho (?:mangiato|pranzato|cenato)|saltato (?:il (?:pranzo|pasto)|la (?:cena|colazione))/u,

  // medicine
  medicineFor: /per/u,

  // reserve
  reserveException: /salvo|tranne|(?<!più o )meno|eccetto/u,
};
