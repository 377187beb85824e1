import type { Words } from '.';

export const es: Words = {
  // answer
  somethingElse: /(?:muy|demasiado) difícil|otr[oa]/u,

  // bill
  paid: /pagué/u,
  toEnd: /cancel(?:l?ing)?|anula(?:r(?:l[oa])?)?|da(?:r|me|rme) de baja/u,
  dueOnce:
    /(?<!\p{L}|\d \p{L}{3,9} )(?:due|by|fällig|bis|échéance|avant|vence|antes|scad\p{L}+|entro|hạn|trước|unpaid|abgebucht|(?:lo|la) cobran|est prélevée?|(?:lo|la) addebitano)(?!\p{L})/u,
  yearly: /seguro (?:del? )?(?:coche|auto|carro|hogar|casa)/u,
  everything: /total|en total|todo|el resto|lo demás/u,

  // correction
  keep: /sigue en pie|espera|para|es[eoa] no/u,
  meant: /(?:quise|quería) decir/u,
  was: /era[n]?/u,
  putOff: /(?:recu[ée]rdamelo )?(?:más tarde|luego|después)/u,

  // dose
  water: /agua/u,
  anyMedicine: /pastillas?|medicación|medicinas?|medicamentos?/u,
  whatFor: /presión|tensión|tiroides|corazón|colesterol/u,
  unknown: /no idea|no (?:lo )?sé/u,
  tooLate: /demasiado tarde|a tiempo/u,
  vague: /deshacer|deshaz|eso|esto/u,
  planChange:
    /si (?:hace falta|es necesario|lo necesito)|como máximo|en (?:su )?(?:lugar|vez)|también (?:a las?|los|el)|dej(?:a|ar|o) de tomar/u,

  // focus
  howLongFocused:
    /cuánt[oa]s?.*(?<!\p{L})(?:he|estuve|estado).*(?:concentra|enfoca)|cuánto.*me (?:concentré|enfoqué)/u,
  back: /(?:sigo (?:trabajando|con (?:ello|esto|lo mío))|(?:vuelvo|de vuelta|volvamos) al (?:trabajo|lío|curro))|(?:ya )?(?:estoy de vuelta|(?:he )?v(?:olví|uelto)|estoy aquí)|(?:termina|para|acaba) (?:el|la) (?:descanso|pausa)|(?:(?:el|la) )?(?:descanso|pausa) (?:terminad[oa]|acabad[oa]|finita)/u,
  afterThat:
    /(?<!\p{L})(?:after(?! (?:all|that|this|which)(?!\p{L}))|once(?! (?:more|again))|as soon as|when(?! you)|nach|nachdem|nachher|sobald|wenn(?! du)|après(?! (?:ça|cela|quoi))|dès que|une fois que?|quand(?! tu)|lorsqu[e']|después del?|tras|cuando(?! (?:puedas|quieras))|en cuanto|una vez que|dopo|(?:non )?appena|quando(?! (?:puoi|vuoi))|una volta che|sau(?= (?:khi|bữa|giờ|cuộc|buổi))|khi) ?\p{L}/u,
  allDone: /(?:ya )?(?:he )?(?:terminad[oa]|terminé|acabé|listo)/u,
  cancel: /cancel(?:a|ar|alo)|cancélalo|an[uú]la(?:lo)?/u,

  // goodUntil
  that: /que/u,
  toBuy: /compr(?:ar?|a)|lista de (?:la )?compras?|compra/u,

  // greeting
  stop: /deja|dejes|no/u,

  // habit
  deadline: /antes/u,
  occasion:
    /(?<!\p{L})(?:(?:right |just )?(?:before|after)|vorm?|nach|avant|après|antes del?|después del?|prima d(?:i|el|ella|ell['’])|dopo|trước|sau)(?: (?:the|every|each|my|de[rmn]|jede[rmn]|meine[rmn]|dem|zu|le|la|les|chaque|mon|ma|de|me|el|cada|mi|il|ogni|khi|giờ|đi))* (?:[\p{L}'’-]+)(?: \p{L}+(?=\s*(?:$|[,.;!?])))?/u,
  perWeek: /(?:a la|por) semana/u,

  // hour
  due: /para|antes/u,
  nap: /siesta|(?:sleep|schlafen?|dormir|dormo) (?:for )?(?:a bit|ein bisschen|un (?:peu|rato|ratito|poco)|tantito)/u,
  beginsEarly: /cole(?:gio)?|escuela|guardería|tren/u,
  byDay: /reunión|entrevista|clase|médico|peluquer/u,
  leaving: /taxi|salir/u,
  evening:
    /nochevieja|nochebuena|cine|concierto|(?:dejar|soltar|guardar) (?:el |mi )?(?:móvil|celular|teléfono)|acostar\p{L}*|a la cama/u,
  nightShift: /turnos? de noche|de noches/u,
  withFriends: /reunión de padres|club de lectura|restaurant|quedad[oa]|cañas|restaurante/u,
  exception: /excepto/u,
  again: /otra vez|de nuevo/u,
  ends: /(?<!\p{L})(?:(?:runs?|lasts?|go(?:es|ing)?|make)(?: \p{L}+){0,2} (?:un)?till?|ends|finishes|(?:dauert|geht|läuft|mach)(?: \p{L}+){0,2} bis|endet|(?:dure|va|continue)(?: \p{L}+){0,2} jusqu|(?:se termine|finit) à|(?:dura|va|sigue)(?: \p{L}+){0,2} hasta|(?:termina|acaba) a|(?:dura|va avanti)(?: \p{L}+){0,2} fino|(?:finisce|termina) all|kéo dài|kết thúc)(?!\p{L}{3})/u,
  fromTomorrow: /(?:desde|a partir de) mañana/u,
  fromNowOn: /(?:a partir de|desde) ahora|siempre/u,
  byHour: /(?:lo|la cosa|la cita|el recordatorio|la tarea) de las? \d{1,2}(?::\d\d)?(?= a las? )/u,
  wakeMe: /me despiertas/u,

  // household
  fridge: /nevera|refrigerador|congelador/u,
  cabinet: /armario|despensa|botiquín/u,
  freezer: /congelador/u,
  wasted:
    /spoil\p{L}*|rot[oa]s?|ver(?:dorben|gammelt|fault)|basura|podrid\p{L}*|moho|caducad\p{L}*|estropead\p{L}*|mal[oa]s?/u,
  anew: /hay que|comprar|nuev[oa]s?|(?:ri)?comprar\p{L}*/u,
  came: /traje/u,
  low: /casi|alcanza\p{L}*/u,
  expiring: /caduc|venc|scad/u,
  used: /tiré|tirad[oa]s?|com[ií]\p{L}*|beb\p{L}+|usad[oa]s?|usé|gastad\p{L}+|freír/u,
  takenOut:
    /(?:sa[cq]|co[gj]|tom|retir|quit)\p{L}*(?: .+)? del? (?:la )?(?:nevera|frigo\p{L}*|refrigerador|congelador)/u,
  all: /últim[oa]s?(?! (?:noche|semana|vez|días))|tod[oa]s?|no (?:quedan?|hay)|acabado|agotad\p{L}+|tutt\p{L}+/u,
  theLast: /(?:me |nos )?l[oa]s? (?:h?e|hemos|com|beb)\p{L}*/u,
  left: /quedan?/u,
  howMany: /cu[aá]nt[oa]s? .*(?:tengo|tenemos)/u,
  more: /más|otr[oa]s/u,
  unmeasured:
    /neb(?:el|lig)|schwül|luftfeuchtigkeit|viento|ventoso|ráfagas?|niebla|neblina|humedad|granizo|amanece|anochece/u,
  ofAKind:
    /(?:(?<!\p{L})(?:oat|almond|soya?|coconut)|salad|soup|pie|cake|curry|(?<!\p{L})(?:hafer|mandel|soja|kokos)\p{L}*|(?<!kopf|feld|eisberg|blatt)salat|suppe|kuchen|auflauf|salade|soupe|tarte|gratin|avoine|amandes?|coco|ensalada|sopa|tarta|tortilla|avena|almendras?|insalata|zuppa|torta|mandorle|soia|cocco|súp|canh|bánh|yến mạch|hạnh nhân|đậu nành)(?!\p{L})/u,
  aPart: /la plupart|un poco|algun[oa]s|un[oa]s (?:cuant[oa]s|poc[oa]s)|la mayor(?:ía| parte)/u,
  theMany: /(?:les|mes|nos|los|las|mis|gli|i|le) (?=.*[^\s]{3}$)/u,

  // meal
  asMuch: /doble|veces/u,
  without: /no|sin|borra\p{L}*|elimina\p{L}*|quita\p{L}*|nada/u,
  also: /luego|después|también|además|más|otr[oa]s?|añad\p{L}*|agrega\p{L}*|postre/u,
  otherDiet: /gluten|alerg|microondas/u,
  caloriesOf: /(?:calorías|kcal) (?:tienen?|hay en|llevan?) (?!hoy)/u,
  isOk: /está (?:bien|mal)|es (?:malo|demasiado)/u,
  wasHad:
    /aß(?:en)?|comí|comimos|cen[éó]|cenamos|almorcé|desayuné|tom[éó]|com[ií]do|cenado|tomado|hubo|había|fue/u,
  toCome: /(?<!(?:esta|la|por la|de la) )mañana/u,
  asGoal: /objetivo|meta/u,

  // medicine
  denied: /es no /u,
  otherOne: /otr[oa]|segund[oa]/u,
  oneMeal: /desayun|almuerzo/u,
  takes: /toma|recibe/u,
  strength: /unidad(?:es)?/u,

  // memory
  noted: /apuntad[oa]|apunté|anotad[oa]|anoté/u,
  duty: /^(?:nos vamos|me voy|vamos|viajamos|volamos|salimos|andiamo|partiamo|voliamo) [^,;]*(?<!\p{L})(?:mañana|domani|(?:el|il) (?:próximo )?(?:lunes|martes|miércoles|jueves|viernes|sábado|domingo))(?!\p{L})/u,

  // plan
  enough: /eso es todo/u,

  // reserve
  haveTo: /tengo|tenemos/u,
  nearly: /casi|por poco|habría/u,
  closed: /cerrad[oa]s?/u,
  notYet: /(?:todavía|aún) no|no .*(?:todavía|aún)/u,
  dontForget: /no (?:te |se )?(?:me )?olvid\p{L}*/u,

  // safety
  well: /(?:ya |ahora )?estoy (?:bien|mejor)/u,
  dying: /muerte/u,

  // setting
  switch: /mute|(?:de)?aktivier\p{L}*|apaga[r]?|quita[r]?/u,

  // shift
  earlier: /antes|más temprano|adel[aá]nta\p{L}*/u,
  later: /más tarde|después|retr[aá]sa\p{L}*|atr[aá]sa\p{L}*|apl[aá]za\p{L}*/u,

  // task
  both: /l[oa]s dos|amb[oa]s/u,
  it: /hasta (?:entonces|ese día)|lo otro|sólo|no|lo último|es|l[ae]s?|l[oa]s?|eso|esto|[eé]st?[ea]|esta tarea|(?:el |mi )?recordatorio/u,
  skips: /deja de|sáltate/u,
  bothOf: /l[oa]s dos/u,
  ahead: /antes/u,
  asksWeekday: /qué fecha (?:es|cae|será)|día de la semana|qué día cae/u,
  until: /antes|hasta/u,
  forget: /olvid/u,
  shoppingList: /lista de la compra|(?:tengo que|me falta) comprar/u,
  onlyNext: /(?:s[oó]lo )?(?:por )?est[ae](?: semana| vez)?/u,
  forGood: /tod[oa]s/u,
  cancelled: /se cancel[aó]n?|suspendid[oa]s?/u,
  toChange: /borra|elimina/u,
  once: /(?:s[oó]lo )?(?:por )?esta vez/u,

  // telling
  subject: /la|el|los|las|nuestr[oa]|él|ella|lo/u,
  finiteVerb: /es|está|nos|empieza|sale|llega|abre|cierra|termina/u,
  noThing: /me|que|por qué|quién/u,
  weakOrder: /pon|mete|tarea/u,
  aboutText: /explica|traduci/u,
  reminder: /av[ií]same|avísa|recu[eé]rd/u,
  news: /escri(?:bió|to|bir)/u,
  didIt: /(?:ya )?(?:te |me )?l[oae]s? (?:(?:he|acabo de) )?\p{L}+/u,
  over: /ya|hecho|hech[oa]s?|por fin|acabo de/u,
  beforeThat: /antes (?:del|de (?:la|los|las|mis?|una?))/u,
  loss: /entierro|incineración|divorcio|murió|muert[oa]|aborto|suspend(?:í|ido)/u,

  // topic
  another: /otr[oa](?: más)?/u,

  // wish
  ofOneself: /estoy|me siento|no idea|no (?:sé|tengo ni idea)|ni idea/u,
  toList: /to-?dos?|lista|tareas|nevera|al armario|a la despensa/u,

  // meal
  mealGone:
    /borra\p{L}*|elimina\p{L}*|quita\p{L}*|nada|no (?:lo )?(?:comí|he comido)|salt(?:é|ado) (?:la (?:comida|cena)|el (?:desayuno|almuerzo))/u,

  // medicine
  medicineFor: /para/u,

  // reserve
  reserveException: /excepto|menos|pero/u,
};
