import { useState } from 'react';
import { clock } from '@/platform/clock';

const SETTLED_AFTER_MS = 200;

/**
 * Properties for a virtualised list. It reuses its rows in any order, while the Tab key and screen readers go by the
 * order in the document: once the list has come to rest, its rows stand there as they are seen.
 */
export function useReadingOrder(): object {
  const [properties] = useState(createProperties);
  return properties;
}

function createProperties() {
  let list: { getScrollableNode(): HTMLElement } | null = null;
  let timer: ReturnType<typeof clock.setTimeout> | null = null;
  return {
    ref(mounted: typeof list) {
      list = mounted;
    },
    onCommitLayoutEffect() {
      clock.clearTimeout(timer);
      timer = clock.setTimeout(() => list && sortRows(list.getScrollableNode()), SETTLED_AFTER_MS);
    },
  };
}

function sortRows(list: HTMLElement): void {
  const rows = list.querySelector('[style*="position: absolute"]')?.parentElement;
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
