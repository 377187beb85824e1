/**
 * The amount at the beginning of what somebody typed, as people write it anywhere: "9,99", "1.299,00", "1 299", "€ 12". Null
 * where there is none, or one that goes on in another way: "½", "1e9".
 */
export function readPrice(text: string): number | null {
  // Digits of full width become plain ones, and blanks of any kind too.
  const plain = text
    .normalize('NFKC')
    .replace(CURRENCY, '')
    .replace(/(\d)[ '’](?=\d{3}(?!\d))/g, '$1');
  const [typed, amount] = /^\s*([+-]?(?:\d[\d.,]*|[.,]\d+))/.exec(plain) ?? [];
  const found = amount?.replace(/[.,]+$/, '');
  if (!typed || !found || GOES_ON.test(plain.slice(typed.length))) return null;
  if (GROUPED.test(found)) return Number(found.replace(/[.,]/g, ''));
  const sign = Math.max(found.lastIndexOf('.'), found.lastIndexOf(','));
  if (sign < 0) return Number(found);
  return Number(`${found.slice(0, sign).replace(/[.,]/g, '')}.${found.slice(sign + 1)}`);
}

/** What may stand before an amount: "€", "US$", "CHF", "Fr.". */
const CURRENCY = /^\s*(?:\p{L}{1,3}\.?\s*\p{Sc}?|\p{Sc})\s*(?=[\d.,])/u;

/** A fraction, whose sign "½" has become "1⁄2", or a power of ten. */
const GOES_ON = /^(?:\s*[⁄/]\s*|e[+-]?)\d/i;

/**
 * One comma before three digits parts thousands, one point is a decimal sign; both part them where they repeat. In India the
 * groups before the last one have two digits.
 */
const GROUPED = /^[+-]?[1-9]\d{0,2}(?:(?:,\d{2,3})*,\d{3}|(?:\.\d{3}){2,})$/;
