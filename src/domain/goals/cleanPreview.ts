/** The text of a page on one line, without the signs of headings, lists, tasks and quotes. */
export function cleanPreview(text: string): string {
  return text
    .split('\n')
    .map((line) =>
      line
        .replace(/^#{1,6}\s+/, '')
        .replace(/^- \[[ x]\]\s+/, '')
        .replace(/^[-*>]\s+/, '')
        .trim(),
    )
    .filter((line) => line !== '')
    .join(' · ');
}
