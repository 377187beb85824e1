/**
 * Runs in the page: which texts are cut off there or leave their place. Three dots are meant where a user's own words
 * stand, but not in what the app says itself.
 */
export function findCutTexts(ownTexts: string[]): string[] {
  const { innerWidth: width, innerHeight: height } = window;

  const howCut = (holder: Element, box: DOMRect): string | null => {
    for (let element: Element | null = holder; element && element !== document.body; ) {
      const style = getComputedStyle(element);
      if (style.textOverflow === 'ellipsis' || style.webkitLineClamp !== 'none') {
        const isShort =
          element.scrollWidth > element.clientWidth + 1 || element.scrollHeight > element.clientHeight + 4;
        return isShort && ownTexts.includes(holder.textContent ?? '') ? 'shortened' : null;
      }
      const overflow = style.overflowX + style.overflowY;
      // A list that scrolls may hide anything, and so may a row that was pushed aside.
      if (/auto|scroll/.test(overflow) || new DOMMatrix(style.transform).m41 !== 0) return null;
      if (style.position === 'fixed') break;
      const frame = element.getBoundingClientRect();
      const wide = Math.max(frame.left - box.left, box.right - frame.right);
      const high = Math.max(frame.top - box.top, box.bottom - frame.bottom);
      const isOut = wide > 3 || high > 4;
      const how = `by ${wide.toFixed(0)}×${high.toFixed(0)}`;
      if (/hidden|clip/.test(overflow)) {
        const isApart =
          frame.left >= box.right ||
          frame.right <= box.left ||
          frame.top >= box.bottom ||
          frame.bottom <= box.top;
        if (isApart) return null;
        if (isOut) return `cut ${how}`;
      }
      if (isOut && element.matches('[role=button],[role=tab]')) return `leaves its button ${how}`;
      element = element.parentElement;
    }
    return box.right > width + 3 || box.left < -3 ? 'leaves the screen' : null;
  };

  /** Where its words stand: the space at which a line breaks may hang over the edge, where nobody sees it. */
  const boxOf = (node: Node): DOMRect => {
    const range = document.createRange();
    const boxes = [...(node.textContent ?? '').matchAll(/\S+/g)].map(({ 0: word, index }) => {
      range.setStart(node, index);
      range.setEnd(node, index + word.length);
      return range.getBoundingClientRect();
    });
    const left = Math.min(...boxes.map((box) => box.left));
    const top = Math.min(...boxes.map((box) => box.top));
    const right = Math.max(...boxes.map((box) => box.right));
    return new DOMRect(left, top, right - left, Math.max(...boxes.map((box) => box.bottom)) - top);
  };

  const cut: string[] = [];
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    const text = node.textContent?.trim();
    const holder = node.parentElement;
    if (!text || !holder || holder.closest('script,style,noscript,svg,mjx-container,[aria-hidden=true]'))
      continue;
    if (!holder.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue;
    const box = boxOf(node);
    if (box.width < 2 || box.bottom < 0 || box.top > height || box.right < 0 || box.left > width) continue;
    const how = howCut(holder, box);
    if (how) cut.push(`"${text.slice(0, 60)}": ${how}`);
  }
  return cut;
}
