/** Parts of a day that say no place. */
export const TIMES =
  /(?<!\p{L})(?:right now|now|outside|like|today|tonight|this (?:week|weekend)|jetzt|gerade|draußen|heute|aujourd'hui|maintenant|dehors|hoy|ahora|fuera|oggi|adesso|fuori|hôm nay|bây giờ|ngoài trời|(?:như )?thế nào|ra sao)(?!\p{L})|今日|今天|现在|現在|外面|今(?=の)|明日|오늘|지금|내일|밖에?/giu;

const WEATHER = 'weather|forecast|wetter|météo|meteo|(?:el )?tiempo|che tempo fa|thời tiết';

export const PLACES = [
  /(?<!\p{L})(?:in|at|for|for the|near|für|à|au|aux|en|a|ad|per|para|ở|tại)\s+(?<place>\p{Lu}[\p{L}'’ -]*\p{L})/u,
  // In a hurry names have no capital, and may need no word before them.
  /(?<!\p{L})(?:in|à|en|a|ở|tại)\s+(?!(?:the|an?|my|general|der|die|das|mein\p{L}*|ma|mon|la|le|casa|mi|llover|nevar|hacer)(?!\p{L}))(?<place>\p{L}[\p{L}'’ -]*\p{L})/iu,
  new RegExp(
    `^(?!(?:what|how|nice|good|bad|great|crazy|lovely|the|is|check|show|tell|wie|was|schönes|quel|qué|che|dime|dimmi)(?!\\p{L}))(?<place>\\p{L}[\\p{L}'’ -]*\\p{L}) (?:${WEATHER})$`,
    'iu',
  ),
  new RegExp(
    `^(?:${WEATHER}) (?!(?:is|ist|est|please|bitte|app|forecast)(?!\\p{L}))(?<place>\\p{L}[\\p{L}'’ -]*\\p{L})$`,
    'iu',
  ),
  /^(?:明日の?)?(?!.*[了这這])(?<place>[\p{Script=Han}\p{Script=Katakana}\p{Script=Hiragana}]{1,12}?)(?:の|的)?(?:天気|天气|天氣|気温)/u,
  /^(?<place>[\p{Script=Hangul} ]{1,12}?)의?\s*날씨/u,
];
