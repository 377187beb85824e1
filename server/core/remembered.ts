/** The same work, which knows its last answers: the same few texts are often asked about one after the other. */
export function remembered<Texts extends string[], Answer>(
  most: number,
  work: (...texts: Texts) => Answer,
): (...texts: Texts) => Answer {
  const known = new Map<string, Answer>();
  return (...texts) => {
    const key = texts.length > 1 ? texts.join('\0') : `${texts[0]}`;
    const found = known.get(key);
    if (found !== undefined) return found;
    const answer = work(...texts);
    if (known.size >= most) known.clear();
    known.set(key, answer);
    return answer;
  };
}
