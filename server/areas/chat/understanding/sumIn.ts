const SUM =
  /^(?<asked>what(?:'|’)?s|what is|how much is|calculate|(?:was|wie ?viel) (?:ist|sind|macht|ergibt))?\s*(?<sum>[\d.\s()+\-*/x×÷]+?)\s*(?:=|は|是多少|等于多少)?\s*[?？]*$/i;

/** "What's 12 * 7?" is answered at once. Null for everything else. */
export function sumIn(text: string): string | null {
  const plain = text.trim().replace(/(\d)\s*%\s*(?:of|von|de|di|của|的)\s*(?=\d)/gi, '$1/100*');
  const { asked, sum: said } = SUM.exec(plain)?.groups ?? {};
  const sum = said?.replace(/[x×]/gi, '*').replaceAll('÷', '/');
  // "24/7" and "2026-12-30" are no sums.
  const isSum = asked ? /\d\s*[+\-*/]\s*\(*\d/ : /\d\s*[+*]\s*\(*\d|\d\s[-/]\s\(*\d/;
  if (!sum || !isSum.test(sum)) return null;
  const signs = sum.match(/\d+(?:\.\d+)?|[()+\-*/]/g) ?? [];
  const result = terms(signs);
  return signs.length === 0 && Number.isFinite(result) ? String(Number(result.toPrecision(12))) : null;
}

/** Each takes off the signs that it has read. */
function terms(signs: string[]): number {
  let sum = factors(signs);
  while (signs[0] === '+' || signs[0] === '-')
    sum += signs.shift() === '+' ? factors(signs) : -factors(signs);
  return sum;
}

function factors(signs: string[]): number {
  let product = value(signs);
  while (signs[0] === '*' || signs[0] === '/') {
    product = signs.shift() === '*' ? product * value(signs) : product / value(signs);
  }
  return product;
}

function value(signs: string[]): number {
  const sign = signs.shift();
  if (sign === '-') return -value(signs);
  if (sign !== '(') return Number(sign);
  const inner = terms(signs);
  return signs.shift() === ')' ? inner : Number.NaN;
}
