export const en = {
  // amount
  article: /(?!)/,
  oddNumber: /^[-−]\d(?!.*\n)/u,
  sizeBehind: /(?!)/,

  // answer
  asBefore: /(?!)/,
  somethingElse: /an?other|something else|not (?:that|now|today)|too (?:hard|much|difficult|big)/u,

  // bill
  instead:
    /(?<!\p{L})(?:instead of|rather than|(?:an)?statt|au lieu de|en (?:vez|lugar) de|invece di|anziché|thay vì)\P{L}*\d[\d.,]*/u,
  bySoMuch:
    /\d[\d.,]*\s*(?:\p{Sc}|\p{L}+)?\s+(?:more|less|(?:more|less) expensive|cheaper|dearer|teurer|billiger|günstiger|mehr|weniger|de plus|de moins|plus cher|moins cher|más|menos|in più|in meno)(?!\p{L})/u,
  paid: /paid/u,
  toEnd: /unsubscribe|get (?:me )?(?:rid|out) of|(?:don't|do not) renew|cancel(?:a|ar|[ae]rl[oae])/u,
  dueOnce: /(?!)/,
  yearly: /(?:car|home|house|travel|liability) insurance/u,
  everything: /all (?:of|my|that|this|in)|everything|the rest|the others|together/u,
  since: /since/u,
  ending: /(?!)/,

  // correction
  keep: /(?:(?:oh|ah|no|wait|oops|ups?|oups|ops|ach|mist|nein|non|hoppla)[\s,.!]+)*(?:(?:that(?:['’]?s| was) )?(?:the )?wrong (?:one|task|thing)|(?:das war )?(?:der |die |das )?falsch(?:e[rs]?)?|(?:c['’]était )?(?:le |la )?mauvaise?|(?:era )?(?:el |la )?equivocad[oa]|(?:era )?(?:quell[oa] )?sbagliat[oa])|(?:bring|get|put) (?:it|them|those|everything) back|(?:(?:scratch|forget) (?:that|it)[\s,.!]+)?(?:keep|leave) (?:it|that|this|them|that one)(?: (?:in|on|there|on (?:the|my) list|in there|on there|after all))?|still (?:on|happening)|wait|stop|hold on|hang on|not that(?: one)?/u,
  meant: /i meant?|typo/u,
  was: /it was|it were/u,
  putOff:
    /(?:i['’]?ll do (?:it|that) |(?:remind me |ask me )(?:again )?|a (?:bit|little) )?(?:later|in a bit)(?: today)?|snooze(?: it| that)?/u,

  // dose
  water: /water(?!ed|ing)/u,
  anyMedicine: /med(?:s|is|ication|icine|icines)?|pills?|tablets?/u,
  whatFor: /blood pressure|thyroid|heart|cholesterol|adhd|allerg|c(?:œ|oe)ur/u,
  unknown: /don['’]?t know|not sure/u,
  tooLate: /too late|still in time/u,
  vague: /undo|abbrech\p{L}*|that|this|dies/u,
  planChange:
    /also (?:on|at|in the)|(?:as|when|if) needed|at most|no more than|up to \d|instead|stop(?:ped|ping)?|skip(?=.* (?:weekend|\p{L}+days)(?!\p{L}))/u,
  atWhatTime: /(?!)/,

  // focus
  howLongFocused: /how (?:long|much|many).*(?<!\p{L})(?:did|have|had|was|been|['’]ve)(?!\p{L}).*focus/u,
  back: /i['’]?m back(?: now| again| at it| to (?:it|work))?|back (?:now|again)|(?:(?:getting|going|get) )?back (?:to|at) (?:it|work)(?: now)?|(?:end|stop|cancel|finish) (?:the |my )?break(?: now)?|(?:the |my )?break(?:['’]?s| is)? (?:over|done)/u,
  afterThat: /(?!)/,
  allDone: /(?:i['’]?m |ok |i ?am )?(?:all )?(?:done|finished)/u,
  cancel: /cancel(?: (?:it|that))?|abbrechen|abbruch/u,
  thenOn: /(?!)/,
  for: /for|of/u,
  pomodoro: /(?!)/,

  // goal
  noGoal: /(?!)/,

  // goodUntil
  that: /that|which/u,
  toBuy: /buy|get|pick up|shopping(?: list)?/u,

  // greeting
  stop: /stop|don't|do not|no more|never/u,

  // habit
  deadline: /before|by/u,
  occasion: /(?!)/,
  perWeek: /(?:a|per|each) week/u,

  // hour
  sameDay: /(?!)/,
  due: /by|until|till?|before/u,
  morning: /(?!)/,
  nap: /naps?|lie down/u,
  beginsEarly: /school|nursery|work|shift/u,
  byDay: /meeting|appointment|interview|exam|class|dentist|doctor|bank|office|post/u,
  leaving: /leave|leaving|set off|head out|out the door|get up|cab|uber|alarm/u,
  evening:
    /new year['’]?s eve|nye|dinner|supper|movies?|eating out|cen(?:a[rs]?|o|as|an|amos|ando|iamo|ano|are)|(?:to|in) bed|to sleep|bedtime|(?:put|putting) (?:my |the )?phone (?:away|down)|phone away/u,
  nightShift: /(?:on|work(?:ing)?) nights?|night ?shifts?/u,
  withFriends:
    /parents['’]? evening|drinks|beers?|pub|book club|(?:book|reserve|get) a table|date night|party|choir|catch(?:ing)? up|(?:choir|band) practice|rehearsal|pub quiz|five[- ]a[- ]side/u,
  exception: /except|unless/u,
  again: /again|once more/u,
  ends: /(?!)/,
  fromTomorrow: /(?:from|starting) tomorrow/u,
  fromNowOn: /from now on|always|permanently/u,
  byHour:
    /(?:my|the|that) \d{1,2}(?:[:.]\d\d)?(?: ?(?:[ap]\.?m\.?|o['’]?clock))?(?: (?:thing|one|appointment|task|meeting|call|reminder))?(?= to )/u,
  wakeMe: /wake me|get me up/u,

  // household
  fridge: /fridge|refrigerator|freezer/u,
  cabinet: /cupboard|pantry|larder|household supplies|medicine chest|hausapotheke/u,
  freezer: /(?<!out of (?:the |my |our )?)freezer|freezer/u,
  wasted:
    /thr[eo]w\p{L}* (?:.* )?(?:out|away)|dodgy|chucked|trash(?:ed)?|mou?ld\p{L}*|rott\p{L}+|slimy|expired|(?:(?:is|was|are|were|smell\p{L}*|gone|went) )(?:off|bad)|broken?|cracked|smashed|down the (?:sink|drain)|butt(?:at[oaie]|are|o)/u,
  anew: /need|new|another/u,
  came: /bought|got|picked up/u,
  low: /almost|nearly|running|soon|low|lasts?|enough for/u,
  gone: /(?<!\p{L})(?:out of|ran out|gone|empty|used up|finished|no more|no .+ left|leer|alle|aufgebraucht|ausgegangen|kein\p{L}* .*mehr|plus d(?:e|u|['’](?=\p{L})\p{L}+)|vides?|finie?s?|épuisée?s?|(?:no|ya no) (?:nos |me )?(?:queda\p{L}*|hay)|acabado|terminado|agotad\p{L}+|vací[oa]s?|vuot[oaie]|finit[oaie]|terminat[oaie]|non (?:c'è|ci sono|abbiamo) più|hết|không còn)(?!\p{L})/u,
  expiring: /go(?:es|ing)? (?:off|bad)/u,
  used: /(?:take|took|taken|remove[ds]?) .+ (?:out of|from|off)|threw|thrown|binned|tossed|chucked|ate|eaten|drank|drunk|had|used|finished|cooked|baked/u,
  takenOut:
    /(?:t[ao]ke?|taken|taking|got|grab\p{L}*|pull\p{L}*|remov\p{L}*)(?: .+)? (?:out of|from) (?:the |my |our )?(?:fridge|freezer)/u,
  all: /all|everything|no more|no .+ left|up|out of(?! (?:the|my|our) (?:fridge|freezer|cup))|gone|finished|last(?! (?:night|week|month|time|\p{L}+day))/u,
  theLast: /it|them/u,
  left: /left|remaining|rest(?:a|ano)/u,
  howMany: /how (?:many|much) .*(?:have|got)(?! to)/u,
  more: /more|another|extra/u,
  unmeasured:
    /wind[ys]?|gust[ys]?|breez[ey]|fog(?:gy)?|mist[ys]?|humid(?:ity)?|muggy|pollen|hail|smog|air quality|sunrise|sunset|pollen\p{L}*/u,
  ofAKind: /(?!)/,
  aPart: /some|most|a (?:few|bit|little)|(?:a )?couple/u,
  theMany: /(?:the|my|our|those|these) (?=.*s$)/u,

  // meal
  asMuch: /twice|double|times/u,
  nothing: /(?!)/,
  uneaten: /(?<!(?:is|was|were|had) )left(?! ?over)/u,
  without: /not|(?:did|have|had|was|were)n['’]?t|without|delete|remove|undo|nothing/u,
  also: /then|after(?:wards| that)|too|another|more(?! like)|as well|add|added|(?:toss|throw)(?:ed|n|ing)? in|(?:with|for) (?:it|that|dessert)/u,
  nextMeal:
    /(?<!\p{L})(?:breakfast|lunch|dinner|supper|this (?:morning|evening)|tonight|at noon|frühstück|mittags?|mittagessen|abends?|abendessen|morgens|heute (?:morgen|früh)|petit[- ]déj\p{L}*|déjeuner|dîner|midi|ce (?:matin|soir)|desay\p{L}+|almorc\p{L}+|almuerzo|mediodía|cen(?:a|ar|é|amos)|para comer|esta (?:mañana|noche)|colazione|pranz\p{L}+|cena(?:to)?|stamattina|stasera|sáng|trưa|tối)(?!\p{L})/u,
  only: /only|just/u,
  otherDiet: /vegan|intoler|microwave/u,
  caloriesOf:
    /(?:calories|kcal)(?: are(?: there)?)? (?:in|does|do|has) (?!(?:i|we|that|this|today|total|my)(?!\p{L}))/u,
  isOk: /(?:is|was) (?:it|that|this) (?:too |so )?(?:ok|okay|bad|alright|all right|fine|much|healthy)/u,
  wasHad: /ate|eaten|had|drank|drunk|was|were|got|made|cooked/u,
  toCome: /tomorrow(?!['’]?s)/u,
  asGoal: /goal|target|but/u,

  // medicine
  denied: /(?!)/,
  otherOne: /other|second|different|next|new/u,
  oneMeal: /breakfast|lunch|dinner|supper/u,
  takes: /takes|gets|has|needs/u,
  strength: /[mµμ]?g|u\.?i\.?|units?/u,

  // memory
  noted:
    /(?:did|have) (?:i|we) (?:(?:ever|already) )?(?:note|jot|write|wr[io]t)\p{L}*|i (?:noted|wrote|jotted)/u,
  duty: /^we (?:have to|need to|must)|(?<!\p{L})(?:from|vom|du|del|dal|từ(?: ngày)?) (?:the )?\d{1,2}(?:st|nd|rd|th|er|\.)? (?:to|till?|bis(?: zum)?|au|al|đến)(?: the| ngày)? \d{1,2}(?![\d:h])/u,

  // plan
  enough: /that['’]?s (?:all|it|enough)|done|finished|stop|cancel|no(?: more)?|nothing|stopp?|abbrechen/u,

  // reserve
  haveTo: /do i have to/u,
  not: /(?<!\p{L})(?:no(?! ?\?|,? (?:wait|sorry|(?:it|that)['’]s|espera|perdona?|è)(?!\p{L}))|not|none(?= (?:on|this|next|today|tomorrow)(?!\p{L})|$)|nothing|didnt|havent|isnt|arent|wasnt|never|skipped|missed|(?!don['’]t (?:judge|tell|ask|worry|care))\p{L}+n['’]t|nicht(?! drin)|nichts|nie|(?!keiner (?:mehr )?(?:da|dran|ran|rangegangen|drangegangen|zu ?hause)(?!\p{L}))kein\p{L}*|ausgelassen|pas|rien|jamais|sauté|nada|nunca|non(?!,? (?:aspetta|scusa|attends|pardon|c['’]est)(?!\p{L}))|niente|(?<!(?:\d\.?|\der|im|bis|ab|seit|nach|vor|ende|anfang|mitte|en|fin|début|mi|de|dès|avant|après) )mai|saltato|(?:không|chưa)(?!(?: (?:nhỉ|ta|vậy|ha|hả|nữa))?[\s.?]*$))(?!\p{L})(?<!(?:though|obwohl|trotz|alors que|même si|aunque|anche se|dù) .*)/u,
  nearly: /almost|nearly|(?:could|would|should) have/u,
  closed: /closed|shut/u,
  notYet: /(?:not|\p{L}+n['’]t)(?!\p{L}).* yet|still (?:not|(?:have|has)n['’]t|isn['’]t|need)/u,
  dontForget: /(?:don['’]?t|do not|never|not to) forget/u,

  // safety
  well: /i['’]?m (?:doing )?(?:good|better|alright|all right)|i feel better/u,
  dying: /dying|death|dead/u,

  // setting
  switch: /(?:turn|switch) (?:off|on)|(?:turn|switch)(?=.* o(?:ff|n)(?!\p{L}))|disable|enable|deactivate/u,

  // shift
  earlier:
    /earlier|sooner|(?:bring|pull)(?!\p{L}).*(?:forward|up)|(?:brought|moved|pushed)(?!\p{L}).*forward/u,
  later:
    /later|push(?:ed)?(?!.* forward)|postponed?|snooze|put(?!\p{L}).*(?:off|back)|posp(?:[oó]n|uest)\p{L}*/u,
  soLong: /make (?:it|that)(?! .*(?:later|earlier|more))|long$/u,

  // task
  both: /(?:them )?both(?: of (?:them|those|these))?(?: already)?/u,
  it: /(?:up )?(?:un)?till?(?: (?:then|that day|it))?|my|not|only|just|eve|what's left|(?:the )?(?:one|reminder)|(?:do )?(?:it|that|this|them|these|both|him|her)(?: one| task| out)?|(?:the|that) (?:last (?:one|thing)|task)|(?:the |my )?reminder/u,
  andThese: /(?!)/,
  skips: /stop|skip(?:ping)?/u,
  bothOf: /both(?: of)?(?: the| my)?/u,
  row: /,(?!\d)(?! (?:i|he|she|it|they|we|you|sie|er|es|ich|wir|elles?|ils?|on|lui|lei)(?!\p{L}))[^,.;!?\n]+,?\s(?:and|und|et|y|e|và)\s/u,
  tooVague:
    /^(?:(?:just|really|like|basically|einfach|halt|eigentlich|so|un peu(?: de)?|juste|un poco(?: de)?|un po['’](?: di)?|solo)\s+)*(?:everything|all(?: of it)?|alles|tout|todo|tutto|mọi thứ|tất cả)(?:\s+(?:really|tbh|at once|basically|gleichzeitig|halt|irgendwie|auf einmal|en même temps|à la fois|a la vez|insieme|cùng lúc))*$/u,
  toArrange: /(?!)/,
  ahead: /before|ahead of/u,
  alarmOff:
    /^(?:(?:please|can you|could you|bitte|kannst du|tu peux|puedes|puoi) )?(?:(?:(?:turn|switch|shut) off|cancel|delete|remove|stop|disable|kill) (?:[\p{L}\d:'’]+ ){0,4}alarm|(?:turn|switch|shut) (?:[\p{L}\d:'’]+ ){0,4}alarm (?:[\p{L}\d:]+ ){0,3}off|(?:mach|stell|schalt)\p{L}* (?:[\p{L}\d:]+ ){0,4}wecker(?: [\p{L}\d:]+){0,4} (?:aus|ab)|(?:lösch|entfern|storni)\p{L}* (?:[\p{L}\d:]+ ){0,4}wecker|(?:annule|supprime|éteins|enlève|désactive|coupe)[rsz]? (?:[\p{L}\d:]+ ){0,3}(?:réveil|alarme)|(?:quita|apaga|cancela|borra|elimina|desactiva)r? (?:[\p{L}\d:]+ ){0,3}(?:alarma|despertador)|(?:togli|spegni|annulla|cancella|elimina|disattiva) (?:[\p{L}\d:]+ ){0,3}sveglia|(?:tắt|hủy|huỷ|xóa|xoá|bỏ) (?:[\p{L}\d:]+ ){0,3}báo thức)(?!\p{L}| (?:system|company|clock|app))/u,
  wholeList:
    /\b(?:all|everything|list|open|tasks|appointments|agenda|termine|citas|impegni|appuntamenti|left|else|alle|offen|list[ae]|danh sách|aufgaben|noch|reste|queda|resta|còn|việc của|lịch của)\b/u,
  asksWeekday:
    /week ?day|day of the week|what(?:['’]?s| is) the date (?:on|this|next)|what day (?:is|was) (?:that|it)|what day .*fall|is (?:that|it) an? (?:mon|tues|wednes|thurs|fri|satur|sun)day/u,
  until: /by|until|till?|before|between now and/u,
  likeATime:
    /^(?:in|at|on|after|before|when|once|every|until|um|nach|vor|wenn|sobald|jede[nrs]?|bis|dans|après|avant|quand|chaque|dentro|después|antes|cuando|cada|tra|fra|dopo|prima|ogni|sau|trước|khi|mỗi)\s/u,
  usedUp: /finish|used up/u,
  forget: /forget/u,
  shoppingList:
    /(?:shopping|grocer(?:y|ies)|einkaufs)[- ]?(?:list|zettel)|(?:do|did) (?:i|we) (?:need|have|want) (?:to buy|from the)/u,
  onlyNext: /(?:delete |only |just |for )*this(?: one| task| week| time)?(?: only)?/u,
  forGood:
    /(?:(?:this|it|delete|and|all|every|the|of them|future|ones?|tasks?) ?)*(?:all|every|future)(?: (?:of them|the|future|ones?|tasks?))*/u,
  cancelled: /cancell?ed|called off|not happening/u,
  toChange: /delete|remove|erase|rename/u,
  once: /(?:just |only )?(?:this (?:once|time)|for once)/u,
  betweenFeasts: /between the holidays/u,

  // telling
  subject: /the|my|our|his|her|this|that|it|he|she|they|on|i/u,
  finiteVerb: /is|are|(?:start|begin|leave|arrive|open|close|end|come|finishe)s/u,
  noThing: /us|you|yourself|myself|him|her|it|that|this|them|my day|i|is|are|was|or|if|not|who|why|how|self/u,
  weakOrder: /create|make|put|schedule|plan|note|task|to-?do|packe?/u,
  aboutText: /summari[sz]e|translate|proofread|rephrase|rewrite|explain|resume|traduce/u,
  letter: /(?:kind|best|warm) regards|(?:yours )?sincerely/u,
  reminder: /remind|(?:nudge|ping|poke|bug|nag) me/u,
  news: /wrote|text(?:ed|s)|messaged|called|écri(?:t|re)/u,
  didIt: /(?:i |i['’]ve |just |already )*\p{L}+ (?:it|them)(?: out| off| back)?/u,
  over: /already|finally|did|done|finished|got (?:it|them)/u,
  beforeThat: /before (?:the|my|our|his|her|their|an?|\p{L}+['’]s)/u,
  loss: /funerals?|cremation|(?:his|her|their|mum['’]s|dad['’]s|the) ashes|passed away|died|lost (?:her|him|the baby)|miscarr\p{L}+|failed (?:it|again|my|the)/u,

  // topic
  another: /another(?: one)?|one more|more|again/u,
  question: /[?？]/u,
  forYou: /(?!)/,

  // wish
  ofOneself: /i'm|i’m|i am|i feel|i (?:don't|don’t) (?:even )?know/u,
  toList: /list|tasks?|calendar|fridge|freezer|to (?:the |my |our )?(?:cabinet|cupboard|household supplies)/u,
  onlyCloses: /(?!)/,

  // meal
  mealGone:
    /delete|remove|undo|nothing(?! else)|did(?:n['’]?t| not) (?:eat|have)|ha(?:ve|d)(?:n['’]?t| not) (?:eaten|had)(?=[.! ]*$| (?:anything|yet|today|breakfast|lunch|dinner))|skipped (?:breakfast|lunch|dinner|(?:the|that|this) meal)/u,

  // medicine
  medicineFor: /for/u,

  // reserve
  reserveException: /except|apart from|but/u,

  // task
  taskToBuy: /^(?:buy|get|acheter|comprare?|mua)\s+/u,

  // topic
} satisfies Record<string, RegExp>;
