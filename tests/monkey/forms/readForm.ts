/** Runs in the page: all that stands on the screen on top, texts as well as what is typed, chosen and switched on. */
export function readForm(): string[] {
  const isWhole = (element: Element | null) => {
    const box = element?.getBoundingClientRect();
    return !!box && box.width >= innerWidth && box.height >= innerHeight;
  };
  // Screens lie on each other.
  let screen: Element = document.body;
  for (let at = document.elementFromPoint(innerWidth / 2, innerHeight / 2); at; at = at.parentElement) {
    if (isWhole(at) && isWhole(at.previousElementSibling)) screen = at;
  }

  const said: string[] = [];
  const read = (element: Element) => {
    // What passes, or says what is wrong, is no part of the record.
    if (element.matches('script,noscript,style,svg,[aria-hidden=true],[inert],[role=alert],[role=status]'))
      return;
    if (getComputedStyle(element).display === 'none') return;
    // Letters are counted with the blanks that are not kept. The field itself may stand beside them.
    const isCounter = /^\d+\s*\/\s*\d+$/.test(element.textContent ?? '');
    if (isCounter && !element.querySelector('input,textarea')) return;
    const name = element.getAttribute('aria-label') ?? element.getAttribute('placeholder') ?? '';
    if (element.matches('input:not([type=checkbox],[type=file]),textarea')) {
      said.push(`${name} = ${(element as HTMLInputElement).value.trim()}`);
      return;
    }
    const isOn = element.matches('[type=checkbox]')
      ? String((element as HTMLInputElement).checked)
      : element.getAttribute('aria-checked');
    if (isOn !== null) said.push(`${name || element.textContent} : ${isOn}`);
    for (const child of element.childNodes) {
      const text = child.nodeType === Node.TEXT_NODE && child.textContent?.trim();
      if (text) said.push(text);
      else if (child instanceof Element) read(child);
    }
  };
  read(screen);
  return said;
}

/** Runs in the page: waits until nothing has changed on it for a moment, or for as long as it may move. */
export function untilStill(mostMs: number): Promise<void> {
  return new Promise((resolve) => {
    const QUIET_MS = 90;
    const end = performance.now() + mostMs;
    let changedAt = performance.now();
    const observer = new MutationObserver(() => {
      changedAt = performance.now();
    });
    observer.observe(document.body, {
      subtree: true,
      childList: true,
      attributes: true,
      characterData: true,
    });
    const timer = setInterval(() => {
      const now = performance.now();
      if (now < end && now - changedAt < QUIET_MS) return;
      clearInterval(timer);
      observer.disconnect();
      resolve();
    }, 15);
  });
}
