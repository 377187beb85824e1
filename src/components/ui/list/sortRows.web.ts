/** Puts a list's rows in the order in which they are seen: the Tab key and screen readers go by the document. */
export function sortRows(list: HTMLElement): void {
  const rows = list.querySelector('[data-index]')?.parentElement;
  // Older browsers can only take a row out and put it in again, which would restart what moves in it.
  if (!rows || !('moveBefore' in rows)) return;
  const seen = [...rows.children].sort((a, b) => topOf(a) - topOf(b));
  if (seen.every((row, place) => row === rows.children[place])) return;
  // The others move around the row with the focus: the browser would scroll after it.
  const fixed = seen.findIndex((row) => row.contains(document.activeElement));
  for (const [place, row] of seen.entries()) {
    if (place !== fixed) rows.moveBefore(row, place < fixed ? (seen[fixed] ?? null) : null);
  }
}

const topOf = (row: Element) => Number.parseFloat((row as HTMLElement).style.top) || 0;
