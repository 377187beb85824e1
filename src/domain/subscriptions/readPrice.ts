/**
 * The amount at the beginning of what somebody typed, as people write it anywhere: "9,99", "1.299,00", "1 299", "€ 12". Null
 * where there is none.
 */
export function readPrice(text: string): number | null {
  // Digits of full width become plain ones, and blanks of any kind too.
  const plain = text
    .normalize('NFKC')
    .replace(CURRENCY, '')
    .replace(/(\d)[ '’](?=\d{3}(?!\d))/g, '$1');
  const found = /^\s*([+-]?(?:\d[\d.,]*|[.,]\d+))/.exec(plain)?.[1]?.replace(/[.,]+$/, '');
  if (!found) return null;
  if (GROUPED.test(found)) return Number(found.replace(/[.,]/g, ''));
  const sign = Math.max(found.lastIndexOf('.'), found.lastIndexOf(','));
  if (sign < 0) return Number(found);
  return Number(`${found.slice(0, sign).replace(/[.,]/g, '')}.${found.slice(sign + 1)}`);
}

/** What may stand before an amount: "€", "US$", "CHF", "Fr.". */
const CURRENCY = /^\s*(?:\p{L}{1,3}\.?\s*\p{Sc}?|\p{Sc})\s*(?=[\d.,])/u;

/** A sign before exactly three digits parts thousands: no currency of bills has so many decimals. */
const GROUPED = /^[+-]?[1-9]\d{0,2}(?:(?:,\d{3})+|(?:\.\d{3})+)$/;
