import type { Locator, Page } from 'playwright-core';

/** The milliseconds from a click until a text of this form comes or changes, and is laid out. */
export async function timeToChange(page: Page, clicked: Locator, text: string): Promise<number> {
  await page.evaluate(noteChange, text);
  await clicked.click();
  const changed = await page
    .waitForFunction(() => (window as unknown as { changed?: number }).changed)
    .catch(() => {
      throw new Error(`After the click on ${clicked} no text of the form "${text}" came`);
    });
  return (await changed.jsonValue()) ?? 0;
}

function noteChange(text: string) {
  const form = new RegExp(text);
  let clickedAt = 0;
  Object.assign(window, { changed: undefined });
  const note = () => {
    clickedAt = performance.now();
  };
  document.addEventListener('click', note, { capture: true, once: true });
  const isMeant = ({ textContent }: Node) => form.test(textContent ?? '');
  const observer = new MutationObserver((changes) => {
    if (
      !clickedAt ||
      !changes.some(({ target, addedNodes }) => isMeant(target) || [...addedNodes].some(isMeant))
    )
      return;
    observer.disconnect();
    document.body.getBoundingClientRect();
    Object.assign(window, { changed: performance.now() - clickedAt });
  });
  observer.observe(document, { subtree: true, childList: true, characterData: true });
}
