/** The words for small numbers and parts of one, in all languages. */
const AMOUNTS: [words: string, value: number][] = [
  [
    'half|halb\\p{L}*|hälfte|demie?|moitié|mitad|medi[oa]s?|metà|mezz[oa]|một nửa|nửa|半分|半|반|절반|½|1/2',
    0.5,
  ],
  ['quarter|viertel|quart|cuarto|quarto|四分之一|4分の1|¼|1/4', 0.25],
  ['third|drittel|tiers|tercio|un terzo|三分之一|3分の1|1/3', 1 / 3],
  ['double|doppelt\\p{L}*|twice|le double|el doble|il doppio|gấp đôi|2倍|两倍|兩倍|두 배', 2],
  ['one|eine?[nmrs]?|une?|un[oa]?|một|一|ひとつ|한|하나', 1],
  ['two|zwei|deux|dos|due|hai|二|两|兩|ふたつ|두|둘', 2],
  ['three|drei|trois|tres|tre|ba|三|みっつ|세|셋', 3],
  ['four|vier|quatre|cuatro|quattro|bốn|四|네|넷', 4],
  ['five|fünf|cinq|cinco|cinque|năm|五|다섯', 5],
  ['six|sechs|seis|sei|sáu|六|여섯', 6],
];

const NUMBER = /\d+(?:[.,]\d+)?(?![\d/])/;
// A word of letters stands for itself; signs may stand anywhere.
const PATTERNS = AMOUNTS.map(
  ([words, value]) =>
    [new RegExp(`(?<![\\p{Script=Latin}\\d])(?:${words})(?![\\p{Script=Latin}\\d])`, 'iu'), value] as const,
);

/** How much of something is meant: "two eggs", "half the rice", 「卵を3個」. Null when it isn't said. */
export function amountIn(text: string): number | null {
  const [part] = PATTERNS.slice(0, 3).filter(([words]) => words.test(text));
  if (part) return part[1];
  const digits = NUMBER.exec(text)?.[0];
  if (digits) return Number(digits.replace(',', '.'));
  return PATTERNS.find(([words]) => words.test(text))?.[1] ?? null;
}
