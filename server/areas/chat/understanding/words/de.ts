import type { Words } from '.';

export const de: Words = {
  // answer
  asBefore:
    /(?:(?:leave|keep) (?:it|that|everything)|(?:lass|belass) (?:es|das|alles)(?: doch| lieber| bitte)?|laisse(?:-l[ea]| ça| tout)?|d[ée]ja(?:l[oa])?(?: todo)?|lascia(?:l[oa])?(?: tutto)?)[\s,]+(?:(?:just |exactly )?(?:as|how|like|the way) (?:it|that) (?:was|is)|as before|so,? wie(?: es| das)? (?:war|ist)|wie(?: es| das)? (?:war|ist|vorher|gehabt)|comme (?:c['’]était|avant)|como (?:estaba|antes)|com['’]era|come (?:era|prima))/u,
  somethingElse: /zu (?:schwer|viel|groß)|(?:et)?was andere?s/u,

  // bill
  instead:
    /(?<!\p{L})(?:not|isn['’]?t|nicht|pas|no(?: es)?|non(?: è)?|không phải)\P{L}*\d[\d.,]*(?=\P{L}*(?:but|it['’]?s|sondern|es ist|mais|c['’]est|sino|es|ma|è|mà)(?!\p{L}))/u,
  paid: /bezahlt|überwiesen/u,
  toEnd:
    /kündige?n?|stornieren?|absagen|(?:ab(?:zu)?)(?:bestellen|melden)|(?:bestelle?|melde?)(?= .* ab(?!\p{L}))/u,
  yearly: /(?:kfz|auto|haftpflicht|hausrat|gebäude|reise)[\p{L}-]*versicherung/u,
  everything: /alles|insgesamt|zusammen|der rest/u,
  since: /seit/u,

  // correction
  keep: /(?:findet )?doch statt|(?:lass|behalte?)(?:['’]?s| es| das| den| die| ihn| sie)? (?:drin|drauf|stehen)|behalte?(?:['’]?s| es| das| den| die| ihn| sie)?|(?:drin |drauf |stehen )?(?:lassen|behalten)|halt|warte|nicht d(?:as|en|ie)/u,
  meant: /ich mein(?:t)?e|vertippt|verschrieben/u,
  was: /es war(?:en)?|das war(?:en)?/u,
  putOff: /(?:erinner(?:e)? mich )?(?:später|nachher)(?: nochmal)?|mach ich (?:später|nachher)/u,

  // dose
  water: /wasser|liter/u,
  anyMedicine: /medikamente?|tabletten?|pillen?/u,
  whatFor: /schilddrüse|blutdruck|herz|cholesterin|adhs/u,
  unknown: /weiß (?:ich |es )?nicht|keine ahnung/u,
  tooLate: /zu spät/u,
  vague: /rückgängig|das/u,
  planChange:
    /auch (?:am|um|\p{L}+(?:tags|s))|bei bedarf|(?:höchstens|maximal)|(?:an)?statt(?:dessen)?|pause|absetzen|setze? .* ab|aufhören/u,
  atWhatTime:
    /(?<!\p{L})(?:when|what time|wann|(?:um )?wie ?viel uhr|quand|quelle heure|cuándo|a qué hora|quando|a che ora|mấy giờ|khi nào|lúc nào)(?!\p{L})(?! (?:can|may|could|kann|darf|puis|peux|puedo|posso))/u,

  // focus
  howLongFocused:
    /wie ?(?:lange?|viel).*(?:(?<!\p{L})(?:hab|war|hatte)\p{L}*.*(?:fokus|konzentri)|fokuszeit)/u,
  back: /(?:zurück )?an die arbeit|(?:ich )?(?:mach|arbeite)e? (?:jetzt )?(?:wieder )?weiter|(?:(?:ich )?bin )?(?:wieder|zurück)(?: da| zurück)?|(?:die )?pause (?:ist )?(?:beenden|vorbei|zu ende|fertig|um)|(?:beende|stopp) die pause/u,
  allDone: /(?:bin )?(?:schon )?fertig(?: geworden)?|geschafft/u,
  cancel: /brich (?:(?:es|das|ihn) )?ab/u,
  thenOn:
    /(?<!\p{L})(?:(?:and |und |et |y |e )?(?:then|dann|danach|puis|ensuite|luego|después|poi)|(?:and |then )*back to|before i|bevor ich|avant de|antes de|prima di|(?:und|et je|et on|y) (?:weiter|reprends?|continue|sigo|vuelvo)|e (?:continuo|riprendo)|rồi|xong)(?!\p{L})/u,
  for: /für|von/u,

  // goodUntil
  that: /die|der|das/u,
  toBuy: /(?:ein)?kaufen?|einkaufs(?:liste|zettel)|besorgen?|kauf/u,

  // greeting
  stop: /hör\p{L}* auf|nicht(?: mehr)?|keine?|ne/u,

  // habit
  deadline: /be?vor(?! *$)/u,
  perWeek: /(?:pro|die|in der) woche/u,

  // hour
  due: /bis|bevor|vor/u,
  morning:
    /(?<!\p{L})(?:early shift|earlies|fasting|nüchtern|à jeun|en ayunas|a digiuno|nhịn ăn|früh(?:dienst|schicht)|wak(?:e|ing)|get(?:ting)? up|alarm|breakfast|weck|aufsteh|aufwach|frühstück|réveil|[mts]e l[eè]v|desp(?:e|i[eé])rt|levant|madrug|desayun|svegli|alzar|mi alz|colazione|dậy|đánh thức|(?<!đồ )ăn sáng)/u,
  nap: /nickerchen|mittagsschlaf|leg mich (?:jetzt|kurz|mal|ein)|hau mich (?:jetzt|kurz)/u,
  beginsEarly: /schule|kita|kindergarten|arbeit|schicht|zug/u,
  byDay: /termin|besprech|prüfung|(?:zahn|tier)?arzt|friseur|amt/u,
  leaving: /los(?:fahren|gehen)?|aus dem haus|aufstehen|wecker/u,
  evening:
    /silvester|abendessen|zu abend|essen gehen|kino|konzert|d[iî]n(?:e[rsz]?|ons|ent|é)|ins bett|schlafen gehen|handy (?:.{0,25} )?weg(?:zu)?leg\p{L}*/u,
  nightShift: /nachtschicht(?:en)?|nachtdienste?|nachtwache/u,
  withFriends:
    /elternabend|heiligabend|buchclub|lesekreis|tisch (?:reserv|bestell)\p{L}*|verabredet|treff mich|treffe|bier|chor|(?:chor|band|theater|orchester|tanz)?probe|turnen|tanz(?:en|kurs|stunde)|(?:fußball|handball|volleyball)(?:training)?|spieleabend|kneipe|stammtisch|essen (?:mit|bei)/u,
  exception: /außer|ausser|es sei denn/u,
  again: /noch ?(?:ein)?mal|erneut|wieder/u,
  fromTomorrow: /ab morgen/u,
  fromNowOn: /ab (?:jetzt|sofort)|künftig|immer/u,
  byHour:
    /(?:mein\p{L}*|de[nr]|das|die)(?: (?:termin|ding|sache|aufgabe|erinnerung))?(?: (?:um|von))? \d{1,2}(?::\d\d)?[- ]uhr(?:[- ]?\p{L}+)?(?= auf )/u,
  wakeMe: /weck\p{L}* mich/u,

  // household
  fridge: /kühlschrank|gefrierfach|gefrierschrank/u,
  cabinet: /speisekammer|(?<!kühl|gefrier)schrank|vorräten?|vorrat/u,
  freezer: /gefrier/u,
  wasted:
    /bin(?:ned|ning)?|kaputt|zerbrochen|cassée?s?|weg(?:ge)?(?:w[eo]rf|schm[ei]i?[sß]+|kipp|schütt)\p{L}*|entsorgt?|müll|(?:ver)?schimm\p{L}*|schlecht|abgelaufen|jet(?:é|er)\p{L}*/u,
  anew: /neue[nrs]?|brauch\p{L}*|nach(?:kaufen|schub)/u,
  came: /(?:ein)?gekauft|geholt|besorgt|mitgebracht/u,
  low: /fast|bald|knapp|reich(?:t|en)/u,
  expiring: /läuft .*ab|ablauf|schlecht/u,
  used: /(?:nimm|nehme?|entfern\p{L}*|streiche?|hole?) .+ aus|(?:he)?(?:raus)?genommen|weg(?:ge)?\p{L}+|entsorgt|fried|(?:\p{L}+)?(?:gegessen|getrunken|braucht|gebraten|gekocht)|verkocht|verputzt/u,
  takenOut:
    /aus de[mr] (?:kühlschrank|gefrier\p{L}+)(?: (?:raus)?(?:ge)?n[eo]m\p{L}*| (?:raus)?(?:ge)?holt?)?/u,
  all: /letzten?(?! (?:nacht|woche|monat|tage?|mal))|alles?|(?<=^\p{L}+ (?:ist|sind) )leer|aufgebraucht|aufgegessen|ausgetrunken|kein\p{L}*/u,
  theLast: /ihn|sie|es/u,
  left: /übrig|nur noch|noch .*da/u,
  howMany: /wie ?viele? .*hab\p{L}*/u,
  more: /mehr|weitere|(?<!nur )noch(?!.* da(?!\p{L}))|dazu/u,
  unmeasured: /wind(?:ig|stärke)|böen?|böig|stürmisch|hagel|sonnen(?:auf|unter)gang|vente?ux?/u,
  aPart:
    /(?:et)?was (?:von|vom)|etwas|(?:ein )?(?:bisschen|paar|wenig|teil)|einige|die meisten|das meiste|größte\p{L}* teil/u,
  theMany: /(?:die|meine|unsere) (?=.*(?:eier|[ns])$)/u,

  // meal
  asMuch: /(?:doppel|\S*fach)\p{L}*|\S*mal/u,
  uneaten: /\p{L}*lassen|ließ/u,
  without: /kein\p{L}*|nicht|ohne|lösch\p{L}*|entfern\p{L}*|raus|nichts/u,
  also: /also|dann|danach|auch|hinzu\p{L}*|außerdem|dazu|noch|mehr|weitere[nrs]?|nachtisch/u,
  only: /nur|bloß/u,
  otherDiet: /zöliakie|mikrowelle/u,
  caloriesOf: /(?:kalorien|kcal) (?:hat|haben|(?:stecken|sind) in) (?!(?:ich|wir|heute)(?!\p{L}))/u,
  isOk: /(?:ist|war) (?:das|es) (?:zu |so )?(?:ok|okay|schlimm|viel|gesund|in ordnung)/u,
  wasHad: /gegessen|getrunken|gab(?:['’]?s)?|hatten?|war(?:en)?|gekocht|bestellt/u,
  toCome: /übermorgen|(?<!(?:heute|gestern) |guten |am |der |jeden )morgen(?! gegessen)/u,
  asGoal: /\p{L}*ziel/u,

  // medicine
  otherOne: /ander\p{L}*|zweite\p{L}*|nächste\p{L}*|neue\p{L}*/u,
  oneMeal: /frühstück|mittag|abend/u,
  takes: /(?:nimm|bekomm|krieg|brauch|ha)t/u,
  strength: /einheit(?:en)?/u,

  // memory
  noted: /notiert|aufgeschrieben|gemerkt/u,

  // plan
  enough: /das war['’]?s|das ist alles|fertig|nichts mehr/u,

  // reserve
  haveTo: /muss ich|müssen wir/u,
  nearly: /fast|beinahe|hätte/u,
  closed: /geschlossen|(?:hat|haben|macht|machen|ist) (?:.+ )?zu$/u,
  notYet: /noch (?:immer )?nicht/u,
  dontForget: /vergiss .*nicht|nicht .*vergessen/u,

  // safety
  well: /mir geht(?:['’]?s| es) (?:schon |jetzt |wieder )*(?:gut|besser)|(?:ich )?bin (?:jetzt )?(?:in sicherheit|sicher)/u,
  dying: /die|sterben|tode?/u,

  // setting
  switch:
    /(?:schalte?|stelle?|mache?|kannst du)(?=.*(?<!\p{L})(?:aus|ab|ein|an)\p{L}*(?!\p{L}))|(?:aus|ab|ein|an)(?:schalten|stellen|machen)|(?:dés?)?activer?/u,

  // shift
  earlier: /früher|eher(?! \ufffc)|nach vorne|ziehe?(?!\p{L}).*vor|vor(?:verlegt|gezogen)|avancée?s?/u,
  later: /später|nach hinten|(?:ver)?schieb(?:e|t)?|verschoben|verzögert/u,
  soLong: /(?:draus|lang)$/u,

  // task
  both: /(?:alle |die )?beiden?|beides/u,
  it: /bis da(?:hin|zu)|reicht|langt|schon|vorher|davor|nicht|nur|erst|(?:ach |also |dann )?(?:kannst|kann|könntest|könnten)(?: (?:du|man|es|das|ihn|sie))*(?: (?:wieder|auch))?|wieder|mein(?:en?)?|das letzte|das|die|den|ihn|sie|ihm|ihr|die aufgabe|beide|diese[rsnm]?|(?:das|de[nr]|die) (?:hier|da)|(?:die |meine )?erinnerung/u,
  skips: /überspring\p{L}*|hör auf|ausfallen/u,
  bothOf: /(?:die |meine )?beiden?/u,
  toArrange: /(?<!\p{L})(?:buchen|anrufen|kaufen|bezahlen|drucken|bestätigen|absagen|vorbereiten|packen)$/u,
  ahead: /vor/u,
  asksWeekday:
    /welches datum (?:ist|haben wir|hat)|wochentag|ist das (?:dann |eigentlich |nicht )?ein (?:(?:mon|diens|donners|frei|sams|sonn)tag|mittwoch)|welche[nr] tag fällt|was für ein tag/u,
  until: /bis|vor(?= \p{L})/u,
  usedUp: /aufgebraucht|leer|termin|acab/u,
  forget: /vergess/u,
  shoppingList: /muss ich (?:noch )?(?:alles )?(?:ein)?kaufen/u,
  onlyNext: /(?:nur )?(?:diese[ns]?|die eine|in dieser|diesmal|dieses mal)(?: woche)?/u,
  forGood: /(?:diese und )?alle(?: zukünftigen| künftigen)?/u,
  cancelled: /abgesagt|entfällt|ausgefallen|fällt(?: .+)? (?:aus|flach)|annulée?s?/u,
  toChange: /(?:um)?benenne?|renomme|renombra|lösch|entfern/u,
  once: /(?:nur )?(?:diesmal|dieses (?:eine )?mal)|ausnahmsweise/u,
  betweenFeasts: /zwischen den jahren/u,

  // telling
  subject: /der|die|das|mein[er]?|unser[e]?|er|sie|es/u,
  finiteVerb: /ist|sind|fängt|beginnt|startet|fährt|kommt|geht|gab|gibt|öffnet|schließt|rief/u,
  noThing: /am|mir|mich|dich|uns|sich|das|es|nicht|warum|wer|dass/u,
  weakOrder: /setze?|schreibe?|nimm|lege?|erstelle?|aufgabe/u,
  aboutText: /übersetze?|erkläre?|korrigiere?/u,
  letter: /(?:mit )?(?:freundlichen|besten|lieben) grüßen?/u,
  reminder: /erinner/u,
  news: /geschrieben|schreibt|angerufen|gemeldet/u,
  didIt: /(?:ich )?habe? (?:ihn|sie|es|das)(?: (?:schon|grade?|eben|jetzt))* \p{L}+|\p{L}{4,}é(?:e|es)?/u,
  over: /schon(?! wieder)|(?<!(?:mich|uns) )fertig|erledigt|geschafft|gemacht|endlich|ha(?:b|be|ben) (?:ich|wir)(?=\s*(?:[!.,]|$))/u,
  beforeThat: /vor (?:de[mrn]|(?:mein|unser|ein|sein|ihr)\p{L}*)/u,
  loss: /beerdigung|beisetzung|einäscherung|trauerfeier|scheidung|gestorben|verstorben|fehlgeburt|durchgefallen/u,

  // topic
  another: /noch (?:ein(?:e|en|er|s)?|mal)/u,

  // wish
  ofOneself:
    /ich bin|ich hab|ich fühl|mir |(?:ich )?(?:weiß|hab) (?:nicht|keine ahnung|kein plan)|keine ahnung/u,
  toList: /aufgaben|kalender|kühlschrank|zum schrank|zu (?:meinen|den|unseren) vorräten/u,
  onlyCloses:
    /(?:(?:the|our|der|die|das|la|le|el|il|lo) |l['’])?[^\s,;]+(?: [^\s,;]+)? (?:closes?|shuts?|schlie(?:ß|ss)t|macht|ferme|cierra|chiude|đóng cửa)(?= )[^,;.]{2,16}/u,

  // meal
  mealGone:
    /lösch\p{L}*|entfern\p{L}*|nichts|nicht gegessen|\p{L}*(?:essen|frühstück) aus(?:gelassen|fallen)/u,

  // medicine
  medicineFor: /für/u,

  // reserve
  reserveException: /außer|ausser|bis auf|aber/u,

  // task
  taskToBuy: /\s+kaufen$/u,

  // topic
};
