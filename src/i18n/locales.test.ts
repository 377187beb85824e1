import { ensureLocaleLoaded, i18n } from './i18n';
import english from './locales/en';
import { fetchTable } from './tables';
import type { Entry, LanguageTable } from './translator';

test.each(Object.entries(fetchTable))('%s fits the English table', async (locale, fetch) => {
  const table = (await fetch()).default;
  expect(faults(table, english)).toEqual([]);
  expect(table.app).toEqual({ language_code: locale });
});

test('Hong Kong has its own words for what Taiwan says', async () => {
  await ensureLocaleLoaded('zh-HK');
  const t = i18n.translateIn('zh-HK');
  expect([t('navigation.fridge'), t('common.check_network'), t('profile.wish.send')]).toEqual([
    '我的雪櫃',
    '請檢查網絡連線後重試',
    '傳送',
  ]);
  expect(t('whats_next.loading_tips').join()).not.toMatch(/[著裡]/);
});

/** What would show in the app as a missing word, a hole in a sentence or a text that nobody reads. */
function faults(entry: Entry, model: Entry | undefined, key = ''): string[] {
  if (model === undefined) return [`${key}: unknown in English`];
  if (Array.isArray(model)) {
    return Array.isArray(entry) && entry.length === model.length
      ? []
      : [`${key}: not a list of ${model.length}`];
  }
  const forms = formsOf(entry);
  const modelForms = formsOf(model);
  if (!forms || !modelForms) {
    if (forms || modelForms || Array.isArray(entry))
      return [`${key}: a text in one language, a section in the other`];
    const names = new Set([...Object.keys(model), ...Object.keys(entry)]);
    return [...names].flatMap((name) => {
      const path = key ? `${key}.${name}` : name;
      const part = (entry as LanguageTable)[name];
      return part === undefined ? [`${path}: missing`] : faults(part, (model as LanguageTable)[name], path);
    });
  }
  const wanted = placeholders(modelForms);
  return forms.flatMap((text) => {
    // Words that lead up to a link in English may follow it, or be needless, elsewhere.
    if (!text) return modelForms.some((form) => form === form.trim()) ? [`${key}: empty`] : [];
    return placeholders([text]) === wanted
      ? []
      : [`${key}: has {${placeholders([text])}}, needs {${wanted}}`];
  });
}

/** The forms of a text. Languages differ in how many a count needs, so one text may stand for a pair. */
function formsOf(entry: Entry): string[] | null {
  if (typeof entry === 'string') return [entry];
  const { one, other, ...more } = entry as LanguageTable;
  return typeof one === 'string' && typeof other === 'string' && !Object.keys(more).length
    ? [one, other]
    : null;
}

function placeholders(texts: string[]): string {
  const names = texts.flatMap((text) => [...text.matchAll(/\{\{(\w+)\}\}/g)].map(([, name]) => name));
  return [...new Set(names)].sort().join(', ');
}
