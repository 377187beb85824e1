/**
 * Turns the live page into plain data: what can be pressed now, which texts are in view, and a
 * string that tells one state of the page from another. Targets that are hidden, disabled, off the
 * screen or covered at their middle are dropped, so the x and y of the rest can be pressed as they
 * are. The function uses only globals of the page and its own helpers, so it can be evaluated
 * there by itself. Nothing is kept between calls: coordinates hold only until the page moves.
 */
export interface PageTarget {
  x: number;
  y: number;
  label: string;
  isField: boolean;
  isSlider: boolean;
  promises: boolean;
  /** Whether what it folds is open; null for what folds nothing. */
  isOpen: boolean | null;
}

/** Runs in the page: what its user can press and read there. */
export function lookAtPage() {
  const { innerWidth: width, innerHeight: height } = window;
  const all = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)];
  const isShown = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  // A spinner that takes no pointer events is passed over by elementFromPoint, which then finds
  // what holds it; so an ancestor at that point counts too.
  const isOnTop = (element: Element, x: number, y: number) => {
    const there = document.elementFromPoint(x, y);
    return element.contains(there) || there?.contains(element) === true;
  };

  const button =
    'button,a[href],[role=button],[role=link],[role=tab],[role=radio],[role=checkbox],[role=switch],[role=menuitem],[role=option]';
  const pressable = `${button},input,textarea,[role=slider],[tabindex="0"]`;
  const targets = all(pressable).flatMap((element): PageTarget[] => {
    const box = element.getBoundingClientRect();
    // The middle of the visible part, not of the whole box: from -40 to 60 it is 30. Wholly
    // outside, from -100 to -20, it becomes -10 and is dropped below.
    const x = (Math.max(box.left, 0) + Math.min(box.right, width)) / 2;
    const y = (Math.max(box.top, 0) + Math.min(box.bottom, height)) / 2;
    if (box.width < 2 || box.height < 2 || x <= 0 || x >= width || y <= 0 || y >= height) return [];
    if (element.matches(':disabled,[aria-disabled=true]') || !isShown(element)) return [];
    if (!element.contains(document.elementFromPoint(x, y))) return [];
    const isField = element.matches(
      'textarea,input:not([type=checkbox],[type=radio],[type=range],[type=file])',
    );
    const name =
      element.getAttribute('aria-label') ?? element.getAttribute('placeholder') ?? element.textContent ?? '';
    // An empty name gives way to the role, or else to the tag, so that a label is never empty.
    const label =
      name.replace(/\s+/g, ' ').slice(0, 80) || (element.getAttribute('role') ?? element.localName);
    const promises =
      element.matches(button) &&
      !element.matches('[aria-checked=true],[aria-selected=true],[aria-pressed=true],[aria-current=true]');
    const isSlider = element.matches('[role=slider]');
    const expanded = element.getAttribute('aria-expanded');
    return [
      { x, y, label, isField, isSlider, promises, isOpen: expanded === null ? null : expanded === 'true' },
    ];
  });

  const texts: string[] = [];
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    const text = node.textContent?.trim();
    const holder = node.parentElement;
    if (!text || !holder || holder.closest('script,style,noscript,svg,mjx-container,[aria-hidden=true]'))
      continue;
    const box = holder.getBoundingClientRect();
    const isOnScreen = box.bottom > 0 && box.top < height && box.right > 0 && box.left < width;
    // Unlike targets, texts count even when a layer covers them.
    if (isOnScreen && isShown(holder)) texts.push(text);
  }

  // A progress bar with a value shows a state and may stay for good; only one without a value
  // means waiting.
  const waiting = all('[role=progressbar]:not([aria-valuenow]),[aria-busy=true]').filter((element) => {
    const box = element.getBoundingClientRect();
    return (
      isShown(element) && box.width > 0 && isOnTop(element, box.x + box.width / 2, box.y + box.height / 2)
    );
  });
  // A press on a button leaves it focused, also when nothing else comes of it.
  const field = document.activeElement?.closest('input,textarea');
  // The markup holds no scroll positions, so the picture lists them apart. Styles are stripped
  // from it, but elements with a role and fields add theirs again, or their value where they have
  // none.
  return {
    targets,
    texts,
    hasLayer: all('[role=dialog],[aria-modal=true]').some(isShown),
    isWaiting: waiting.length > 0,
    isRefusing: all('[role=alert]').some(isShown),
    picture: [
      location.pathname + location.search,
      field?.getAttribute('aria-label') ?? field?.getAttribute('placeholder') ?? field?.localName,
      all('*')
        .filter(({ scrollTop, scrollLeft }) => scrollTop || scrollLeft)
        .map(({ scrollTop, scrollLeft }) => Math.round(scrollTop + scrollLeft)),
      document.body.innerHTML.replace(/ (data-focusvisible|style)="[^"]*"/g, ''),
      all('[role],input,textarea').map(
        (element) => element.getAttribute('style') ?? (element as HTMLInputElement).value ?? '',
      ),
    ].join('\n'),
  };
}
