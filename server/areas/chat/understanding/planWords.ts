import { asWord } from './words';

/**
 * What is said of a medicine's plan that changes. Nothing is learnt with these words, so they stand apart from those in `words`,
 * where a new one has the assistant learn all its languages again.
 */
const heard = (latin: string[], east: string[], flags = 'iu') =>
  new RegExp(`(?<!\\p{L})(?:${latin.join('|')})(?!\\p{L})|${east.join('|')}`, flags);

/** One more was taken, where no word says "again": "j'ai repris une ritaline", "I took it, and I had already taken it". */
export const TOOK_MORE = heard(
  [
    "(?:took|taken)(?=.*(?:had|['’]d) already (?:taken|had|took))",
    'genommen(?=.*(?:schon|bereits) genommen)',
    'repris\\p{L}*|viens? de reprendre|pris(?=.*avais déjà pris)',
    'volv[íi] a tomar\\p{L}*|tom[ée](?=.*ya (?:me )?l[oa]s? había tomado)',
    'ripres[oaie]|pres[oaie](?=.*avevo già pres[oaie])',
  ],
  ['又[吃食服]', 'また飲ん(?:だ|じゃ|でしま)', '또 ?먹(?:었|어 ?버)'],
);

/** "I had already taken one at 12", "that was my second one": which medicine it was, what was said before tells. */
export const ONE_BEFORE = heard(
  [
    'already (?:took|taken|had) (?:one|1)(?= *(?:$|[,.;!]|(?:at|earlier|before|today|this|around|with)(?!\\p{L})))',
    'that was (?:already )?(?:my|the) second(?: (?:one|pill|dose))?(?= *(?:$|[,.;!]|(?:today|this|at)(?!\\p{L})))',
    '(?:schon|bereits) (?:eine?|ne|1) (?:genommen|gehabt|geschluckt)|hatte?(?=.* (?:schon|bereits) (?:eine|ne)\\P{L}*$)',
    'das war (?:schon |bereits )?(?:die|meine) zweite(?= *(?:$|[,.;!]|heute?(?!\\p{L})))',
    "en (?:ai|avais) déjà pris une?|c['’]était (?:déjà )?(?:la|ma) deuxième(?= *(?:$|[,.;!]|aujourd))",
    'ya (?:me )?(?:había tomado|he tomado|tomé) una(?= *(?:$|[,.;!]|(?:a|antes|hoy)(?!\\p{L})))|(?:era|fue) (?:ya )?la segunda(?= *(?:$|[,.;!]|hoy))',
    'ne (?:ho|avevo) già pres[oa] una?|era (?:già )?la seconda(?= *(?:$|[,.;!]|oggi))',
    '(?:đã|lỡ) uống (?:một|1) viên(?=.* rồi(?!\\p{L}))|(?:đó|đây) là viên thứ (?:hai|2)',
  ],
  [
    '(?:もう|さっき)(?:1|一)[錠つ個]飲んで|(?:2|二)[錠つ個]目(?:だった|かも)',
    '(?:이미|아까) ?(?:한 ?알|하나) ?먹었|두 ?번째 ?(?:약|알)?(?:이었|였)',
    '已[经經][吃食服][過过了]?一[片粒颗顆]|(?:是|係)第(?:二|2)[片粒颗顆]',
  ],
);

/** "My inhaler" is what somebody takes in puffs. */
export const PUFFS = heard(
  [
    'puff(?:s|ers?)?|inhal(?:ers?|ations?|at(?:or|eur|ore)\\p{L}*|ador\\p{L}*|aci[oó]n\\p{L}*|azion[ei])',
    'h[uü]be?|sprühst(?:oß|öße)|asthmaspray|bouffées?|pulvérisations?|spruzz[oi]|nhát(?: xịt)?|(?:ống|bình) (?:hít|xịt)',
  ],
  ['吸入[器薬剤剂劑]?|プッシュ|[0-9０-９]吸|흡입|퍼프|[喷噴]'],
);

/**
 * "Leo took 12 ml", "(note that) Leo 12 ml genommen hat": no table knows all names, but the verb has another form behind them. In
 * English it has none, so there a name stands first, and no "ugh" or "headache".
 */
export const THEY_TOOK = heard(
  [
    '(?:(?<=^|(?<!\\p{L})(?:that|says?|said) )(?!(?:i|we|you|ugh|argh?|oops|whoops|lol|phew|yup|yep|yeah|ok|hey|woke|got|(?:head|stomach|tooth)ache|migraine|breakfast|lunch|dinner|meds?|pills?)(?!\\p{L}))(?<name>\\p{L}{2,}) (?:(?:just|already) )?(?:took|had|has (?:taken|had)|swallowed)(?= (?:\\d|an? |some |the |his |her |their |\\p{L}{5})))',
    'hat(?=[^,.;!?]* (?:genommen|geschluckt)(?!\\p{L}))|(?:genommen|geschluckt) hat',
    '(?<!(?<!\\p{L})on )a (?:déjà |bien )?(?:pris|avalé)',
    'ha (?:ya )?tomado|se (?:l[oa]s? )?tom[oó]|tomó',
    'ha (?:già |appena )?(?:pres|ingoiat)[oaei]',
  ],
  ['(?!)'],
);

/** With water, and in a hurry: "washed it down", "runtergespült". */
const SWALLOWED = [
  'washed (?:it |them |(?:my|the) \\p{L}+ )?down|popped (?:it|them|mine)(?! (?:in|on|by|to)(?:to)?(?!\\p{L}))|downed',
  '(?:r|hin|her)?unterge(?:spült|schluckt|würgt|kippt)|eingeschmissen|reingeworfen',
  'fait (?:passer|descendre)|englouti(?:e?s?)',
  'engull[ií](?:do)?|pas(?:é|ado) con agua',
  'trangugiat[oaei]|deglutit[oaei]',
];

/** That it was taken; many leave out the accent of "me la tomé". */
export const TOOK = new RegExp(
  `${asWord('took').source}|${heard([...SWALLOWED, '(?:ya|me) (?:l[oa]s? )?tome|prises|avalées?|did (?:take|have)|viens? de (?:l[ea]s? )?prendre|acabo de tomar\\p{L}*'], ['是.*[吃服食]的|[咽嚥]下?[了去咗]|[送冲沖]服了|流し込んだ|(?:꿀꺽|넘겼)(?:어요?|다|습니다|음)?']).source}|${TOOK_MORE.source}`,
  'iu',
);
