import english from './locales/en';
import { fetchTable } from './tables';
import { Translator } from './translator';

/** The one translator of the app. English is always there; the other languages arrive when they are chosen. */
export const i18n = new Translator(english);

const loading = new Map<string, Promise<void>>();

/** Resolves once the table is there, at once for a code that has none; rejects when it can't be fetched. */
export function ensureLocaleLoaded(locale: string): Promise<void> {
  const load = isLocaleReady(locale) ? undefined : fetchTable[locale];
  if (!load) return Promise.resolve();
  let arrival = loading.get(locale);
  if (!arrival) {
    arrival = load()
      .then((table) => i18n.addTable(locale, table.default))
      .finally(() => loading.delete(locale));
    loading.set(locale, arrival);
  }
  return arrival;
}

let switches = 0;
let tellFailure = () => {};

/**
 * Speaks another language once its table is there. Resolves to false when the app stays as it is, because the
 * table can't be fetched or a later call has decided otherwise.
 */
export async function switchLocale(locale: string): Promise<boolean> {
  const turn = ++switches;
  if (!isLocaleReady(locale)) {
    try {
      await ensureLocaleLoaded(locale);
    } catch {
      if (turn === switches) tellFailure();
      return false;
    }
    if (turn !== switches) return false;
  }
  i18n.locale = locale;
  return true;
}

/** Sets what tells the user that a language could not be loaded. */
export function onLocaleFailure(handler: () => void) {
  tellFailure = handler;
}

/** A language without a table is spoken in English. */
function isLocaleReady(locale: string): boolean {
  return locale in i18n.translations || !Object.hasOwn(fetchTable, locale);
}
