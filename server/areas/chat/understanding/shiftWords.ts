/** Stands for the length of time. */
export const GAP = '\ufffc';

/** After "in" or "every" it is no shift, and "the 30 minute call" only tells which call. */
export const AMOUNT =
  /(?<!(?<!\p{L})(?:in|within|every|for|dans|en|tra|fra|trong|für|pendant|durante|the|my|sang|đến|tới) )(?:(?<!\p{L})(?:by|um|de|d'|di|por) ?)?\ufffc(?!\p{L})/iu;

export const MOVING =
  /^(?:push|move|make|shift|bring|pull|postpone|delay|snooze|put(?: off)?|reschedule|(?:ver)?schiebe?|verlege?|mache?|ziehe?|lege?|setze?|décale|repousse|avance|mets|déplace|reporte|retarde|(?:retr[aá]sa|adel[aá]nta|mu[eé]ve|posp[oó]n|apl[aá]za|atr[aá]sa|ponl?|p[aá]sa)(?:l[oa]s?)?|(?:spòsta|sposta|posticipa|anticipa|rimanda|ritarda|metti|fai)(?:l[oaie])?|dời|lùi|hoãn|đẩy|chuyển)(?!\p{L})(?:-l[ea]s?)?\s*/iu;

/** These say that something moves, but not where. */
export const MOVING_ANYWHERE = /^(?:move|shift|reschedule|déplace|mu[eé]ve|sp[oò]sta|chuyển)/iu;

export const EARLIER =
  /(?<!\p{L})(?:earlier|sooner|(?:bring|pull)(?!\p{L}).*(?:forward|up)|früher|eher|nach vorne|ziehe?(?!\p{L}).*vor|plus tôt|avance|antes|más temprano|adel[aá]nta\p{L}*|prima|anticipa\p{L}*|sớm hơn|sớm)(?!\p{L})/iu;

export const LATER =
  /(?<!\p{L})(?:later|push(?!.* forward)|postpone|delay|snooze|put(?!\p{L}).*(?:off|back)|später|nach hinten|(?:ver)?schiebe?|plus tard|décale|repousse|reporte|retarde|más tarde|después|retr[aá]sa\p{L}*|atr[aá]sa\p{L}*|posp[oó]n\p{L}*|apl[aá]za\p{L}*|dopo|più tardi|posticipa\p{L}*|rimanda\p{L}*|ritarda\p{L}*|trễ hơn|muộn hơn|dời|lùi|hoãn|đẩy)(?!\p{L})/iu;

export const DIRECTION =
  /(?:^|\s+)(?:earlier|sooner|later|forward|back|off|up|früher|eher|später|vor|nach (?:vorne|hinten)|plus t(?:ôt|ard)|antes|después|más t(?:emprano|arde)|prima|dopo|più tardi|sớm hơn|trễ hơn|muộn hơn|sớm|lại)$/iu;

export const SHIFTS_IN_EAST = [
  /^(?:(?<what>.+?)(?:を|は|の))?\ufffc(?:だけ|ほど)?(?:(?<earlier>早め|早く|前倒し|繰り上げ|前に(?=[しず動変移]))|遅らせ|遅く|後ろ|(?:あと|後)に(?=[しず動変移])|延期|延ばし|ずらし|繰り下げ).{0,8}$/,
  /^(?:把|将|將)?(?<what>.*?)(?:(?<earlier>提前|提早|早)|推迟|推遲|延后|延後|延期|往后推|往後推|晚(?![上点點睡]))(?<more>.*?)\ufffc(?:吧|一下)?$/,
  /^(?:(?<what>.+?)(?:을|를|은|는)?\s+)?\ufffc(?:만|정도)?\s*(?:(?<earlier>앞당|일찍|당겨|빨리)|미뤄|미루|늦춰|늦게 해|뒤로|연기).{0,10}$/,
];
