const DEEPEST = 50;
/** Hundreds of changes that a device sends at once have some ten thousand. */
const MOST_VALUES = 100_000;

/** Whether JSON is nested without end or made of countless small parts: that takes seconds to read, however short it is. */
export function isTangled(json: string): boolean {
  let depth = 0;
  let values = 0;
  let isQuoted = false;
  for (let at = 0; at < json.length; at++) {
    const sign = json[at];
    if (sign === '"') isQuoted = !isQuoted;
    else if (isQuoted) at += sign === '\\' ? 1 : 0;
    else if (sign === ',') values++;
    else if (sign === '[' || sign === '{') depth++;
    else if (sign === ']' || sign === '}') depth--;
    if (depth > DEEPEST || values > MOST_VALUES) return true;
  }
  return false;
}
