/** "No, I meant five" and "no thanks" answer; "no physio this week" and "no tengo que …" say the opposite without it. */
export const NO =
  "(?:no(?=\\s*(?:[,;:.!]|$)|\\s+(?:i|i'm|i've|it|its|it's|that|that's|the|this|my|not|make|move|add|delete|remove|change|put|call|do|don't|wait|actually|thanks|thank|please|at|on|in|today|tomorrow|just|keep|leave|need|never|forget|skip|gracias|grazie|quiero|hace falta|hoy|ahora|mejor|déjal[oa]|lascia|voglio|serve|oggi|adesso)(?!\\p{L}))|non(?=\\s*(?:[,;:.!]|$)|\\s+(?:merci|laisse|c'est|ça|pas)(?!\\p{L})))";
const BEFORE =
  `yes|yep|${NO}|` +
  "hey|hi|ok|okay|so|well|but|and|also|oh|please|(?:could|can|would|will) (?:yo)?u|i want to|i'd like to|let'?s|btw|by the way|actually|quick|wait|hang on|hm+|um(?! (?:\\d|halb|viertel|(?:eins|zwei|drei|vier|fünf|sechs|sieben|acht|neun|zehn|elf|zwölf)(?!\\p{L})))|uh|ugh|argh|oops|ah|yeah|cool|nice|great|omg|lol|now|oh no" +
  '|ja|nee|nein|übrigens|hallo|aber|und|bitte|kannst du|könntest du|ach|noch|warte|hm+|ups|ja' +
  "|oui|au fait|et|aussi|alors|attends|oups|salut|bonjour|s'il te plaît|(?:est-ce que )?tu peux|peux-tu|tu pourrais|pourrais-tu" +
  '|sí|si|por cierto|a proposito|y|también|espera|ay|hola|por favor|puedes|podrías|quiero que|sì|e|anche|aspetta|ops|ciao|per favore|puoi|potresti' +
  '|và|à|khoan|chào|bạn(?: có thể)?|hãy|làm ơn|giúp (?:mình|tôi)';
const EAST_BEFORE =
  'はい、|うん、?|ううん、?|네,? |응,? |[请請](?![求款假客])|麻烦|麻煩|嗯|好的|那|等等(?![\\d一二三四五六七八九十兩两要得去])|对了|對了|じゃあ|あの|ねえ|あっ|そうだ|そういえば|아 |아참|잠깐|그리고|저기|그럼|근데|이제 (?=.{6})';
const AFTER =
  'instead|again|lol|please|thanks|thank you|bitte|danke|ください|下さい|お願いします|お願い|ね|谢谢|謝謝|吧' +
  "|por favor|gracias|s'il te plaît|stp|merci|per favore|grazie|nhé|nha|với|giúp (?:mình|tôi)(?: nhé)?|고마워(?:요)?|부탁해(?:요)?";

const POLITENESS = new RegExp(
  `^(?:(?:(?:${BEFORE})(?!\\p{L})|${EAST_BEFORE})[\\s,，、]*)+(?=\\S)|[\\s,，、]*(?:(?<!\\p{Script=Latin})(?:${AFTER}))?[\\s.!?。！？…]*$`,
  'giu',
);

/** What somebody said without the politeness around it, on one line for each of theirs, with straight apostrophes. */
export const plainWords = (text: string): string =>
  text
    .replaceAll('’', "'")
    .replace(/^[¿¡\s]+/, '')
    .replace(/[^\S\n]+/g, ' ')
    .trim()
    .replace(POLITENESS, '');
