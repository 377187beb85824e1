/** The beginning of a text, in 16-bit units; an emoji at the cut is left out whole. */
export function cutText(text: string, most: number): string {
  const last = text.charCodeAt(most - 1);
  const splits = text.length > most && last >= 0xd800 && last <= 0xdbff;
  return text.slice(0, splits ? most - 1 : most);
}
