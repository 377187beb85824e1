/** How given names begin that differ only by such endings: Andreas isn't Andrea, nor Julie Julia. */
const PEOPLE =
  'adria|agat|alexand|alin|amali|ameli|andre|auror|beat(?=[ae])|brigitt|camill|carin|carl|carol|celin|charlott|christ|cristi|clar|claud|corinn|dani|david|denis|dian|eleono|elia|elis|elle|emanu|emil|eugen|fabi|florent|fran[cç]o|frederi|gabri|georg|gisel|hann|helen|henri|hild|iren|isabel|janin|jasmin|jeremi|johann|jona|josef|jule|juli|karl|karol|kath?arin|krist|laur|leon|lilian|lott(?=[ae])|lo?uis|lu[ck]|marc|margaret|mari|marlen|mart(?=h?[aei])|matt?h?i|mauri|maxim|mich[ae]|natali|nicol|nikol|pascal|patri[cz]|paul|philipp|regin|rena|roman|rosali|sabin|samuel|sandrin|serg|severin|s[iy]lvi|simon|so(?:f|ph)i|ste(?:f|ph)|steve|susann|th?eres|tobi|valent|valeri|vi[ck]tor|violett|virgini|vivian|yasmin';

/** What may stand behind the same beginning without making another thing of it. */
const ENDINGS = [
  // "Eggs", "boxes"
  '|e?s',
  'y|ies',
  // "Rechnungen", "Tomaten", "Geschenke", "journaled", "meditation", but cream is no creamer.
  '(?<=\\p{L}{4})(?:|e?s|n?en|(?<=[elr])n|ed|ing|(?<=\\p{L}{5})(?:e|ions?))',
  // "Running", "swimming"
  '|(?<=n)ning|(?<=m)ming|(?<=g)ging|(?<=t)ting|(?<=p)ping',
  // "Pizze", "amiche", "pomodori", "chiavi", but "pesce" is no "pesca".
  '(?<=\\p{L}{4})(?:a|(?<![cg])e|he)',
  '(?<=\\p{L}{4})(?:[eo]|io|h?i)',
  // "Llamé", "pagarla", "appelé", "chiamato", "fini"
  '[aei]re?(?:l[aeo]s?|[mts]e)?|ée?s?|[ií](?:e?s)?|ie|[aiu][dt]o|i?endo|ando',
];

/** Two forms of one word, with a blank between them. */
export const SAME_WORD = new RegExp(
  `^(?!(${PEOPLE})\\p{L}* \\1)(\\p{L}{3,})(?:${ENDINGS.map((of) => `(?:${of}) \\2(?:${of})`).join('|')})$`,
  'u',
);
