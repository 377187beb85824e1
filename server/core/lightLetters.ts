/**
 * The same pattern with ranges in place of `\p{L}`: that is 650 of them, which are looked up and compiled anew wherever it
 * stands, and took a third of the time in which the first messages are answered. Scripts that nobody speaks here count whole.
 */
export function lightLetters(pattern: string): string {
  let isClass = false;
  return pattern.replace(/\\p\{L\}|\\.|[[\]]/gs, (part) => {
    if (part === '[' || part === ']') isClass = part === '[';
    return part !== '\\p{L}' ? part : isClass ? LETTERS : `[${LETTERS}]`;
  });
}

/** Latin, Greek to Georgian and beyond, Japanese, Chinese and Korean letters, and their wide or narrow forms. */
const LETTERS = String.raw`A-Za-z\xaa\xb5\xba\xc0-\xd6\xd8-\xf6\xf8-\u02c1\u0370-\u1fff\u3005\u3006\u3041-\u3096\u309d-\u30fa\u30fc-\u318e\u31a0-\u31bf\u31f0-\u31ff\u3400-\u9fff\uac00-\ud7a3\uf900-\ufaff\uff21-\uff3a\uff41-\uff5a\uff66-\uffdc\u{20000}-\u{323af}`;
