/** One of two things between which somebody can't decide: "Should I read or go for a run?" */
export function choiceIn(text: string): string | null {
  for (const phrase of PHRASES) {
    const { one, other } = phrase.exec(text.trim())?.groups ?? {};
    // The same question gets the same answer.
    if (one && other) return [...text].length % 2 ? one : other;
  }
  return null;
}

const PHRASES = [
  /^(?:(?:should|shall) i|do i|what(?:'|’)?s better,?|better:?)\s+(?:rather |better )?(?<one>[^?]{2,60}?),?\s+or\s+(?:rather )?(?<other>[^?]{2,60}?)(?: first| now| today)?\?*$/i,
  /^(?:soll(?:te)? ich|was ist besser,?|lieber)\s+(?:lieber |besser |jetzt |heute )?(?<one>[^?]{2,60}?),?\s+oder\s+(?:lieber |doch )?(?<other>[^?]{2,60}?)\?*$/i,
  /^(?<one>.{1,20}?)(?:と|か|、)(?<other>.{1,20}?)(?:か)?(?:、|なら)?(?:どっち|どちら).*$/,
  /^(?:我)?(?:该|該|应该|應該)?(?:先)?(?<one>.{1,20}?)(?:还是|還是)(?<other>.{1,20}?)(?:呢|好)?[?？]$/,
];
