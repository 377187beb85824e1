/** The length of time. After "in" or "every" it is no shift, and "the 30 minute call" only tells which call. */
const AMOUNT = `(?<!(?<!\\p{L})(?:in|within|every|for|dans|en|tra|fra|trong|für|pendant|durante|the|my|sang|đến|tới|qua|vào|về|lên|xuống) )(?:(?<!\\p{L})(?:by|um|de|d'|di|por) ?)?\\ufffc(?!\\p{L})`;

const DIRECTION =
  '(?:\\s+(?:earlier|sooner|later|forward|back|off|up|früher|eher|später|vor|nach (?:vorne|hinten)|plus t(?:ôt|ard)|antes|después|más t(?:emprano|arde)|prima|dopo|più tardi|sớm hơn|trễ hơn|muộn hơn|sớm|lại))?';

/** What moves, around the length of time; in the east the phrase tells where to, too. */
export const SHIFTS = [
  new RegExp(
    `^(?:push|move|make|shift|bring|pull|postpone|delay|snooze|put(?: off)?|reschedule|(?:ver)?schiebe?|verlege?|mache?|ziehe?|lege?|setze?|décale|repousse|avance|mets|déplace|reporte|retarde|(?:retr[aá]sa|adel[aá]nta|mu[eé]ve|posp[oó]n|apl[aá]za|atr[aá]sa|ponl?|p[aá]sa)(?:l[oa]s?)?|(?:spòsta|sposta|posticipa|anticipa|rimanda|ritarda|metti|fai)(?:l[oaie])?|dời|lùi|hoãn|đẩy|chuyển)(?!\\p{L})(?:-l[ea]s?)?\\s*(?<what>.*?)${DIRECTION}\\s*${AMOUNT}${DIRECTION}(?<more>.*?)${DIRECTION}$`,
    'iu',
  ),
  // Without a verb somebody may be telling a story: "an hour later I was tired".
  new RegExp(`^(?<what>)${AMOUNT}${DIRECTION}$`, 'iu'),
  /^(?:(?<what>.+?)(?:を|は|の))?\ufffc(?:だけ|ほど)?(?:(?:早め|早く|前倒し|繰り上げ|前に(?=[しず動変移]))|遅らせ|遅く|後ろ|(?:あと|後)に(?=[しず動変移])|延期|延ばし|ずらし|繰り下げ).{0,8}$/,
  /^(?:[还還]是|那|要不|不如)*(?:把|将|將)?(?<what>.*?)(?:(?:提前|提早|早(?![上晨餐饭飯会會]))|推迟|推遲|延后|延後|延期|往后推|往後推|晚(?![上餐饭飯会會点點睡]))(?<more>.*?)\ufffc(?:吧|一下|好了)?$/,
  /^(?:(?<what>.+?)(?:을|를|은|는)?\s+)?\ufffc(?:만|정도)?\s*(?:(?:앞당|일찍|당겨|빨리)|미뤄|미루|늦춰|늦게 해|뒤로|연기).{0,10}$/,
];
