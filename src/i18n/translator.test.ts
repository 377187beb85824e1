import { Translator } from './translator';

const tables = {
  en: {
    app: { language_code: 'en' },
    task: {
      done: 'Done',
      due: 'Due {{day}} at {{time}}',
      days: ['Sun', 'Mon'],
      left: { one: '{{count}} day left', other: '{{count}} days left' },
    },
    only: { english: 'Only here' },
  },
  zh: { task: { done: '完成', left: '剩 {{count}} 天' } },
  'zh-TW': { app: { language_code: 'zh-TW' }, task: { due: '{{time}} 到期' } },
};

function speaking(locale: string) {
  const translator = new Translator(tables.en);
  translator.addTable('zh', tables.zh);
  translator.addTable('zh-TW', tables['zh-TW']);
  translator.locale = locale;
  return translator.t as (key: string, options?: object) => unknown;
}

test.each<[string, string, object | undefined, unknown]>([
  ['zh-TW', 'app.language_code', undefined, 'zh-TW'],
  ['zh-TW', 'task.done', undefined, '完成'],
  ['zh-TW', 'only.english', undefined, 'Only here'],
  ['pt', 'app.language_code', undefined, 'en'],
  ['zh-TW', 'task.done', { locale: 'en' }, 'Done'],
  ['en', 'task.due', { day: 'Mon', time: '$&' }, 'Due Mon at $&'],
  ['en', 'task.due', { day: 'Mon' }, 'Due Mon at '],
  ['en', 'task.left', { count: 1 }, '1 day left'],
  ['en', 'task.left', { count: 0 }, '0 days left'],
  // French has no days there, but a day.
  ['fr', 'task.left', { count: 0 }, '0 day left'],
  ['zh', 'task.left', { count: 1 }, '剩 1 天'],
  ['en', 'task.days', { returnObjects: true }, ['Sun', 'Mon']],
  ['en', 'task.nothing', undefined, 'task.nothing'],
  ['en', 'task.nothing', { defaultValue: 'Health {{n}}', n: 2 }, 'Health 2'],
  ['en', 'task.nothing', { defaultValue: '' }, ''],
  ['en', 'task', undefined, 'task'],
  ['en', 'task.constructor', undefined, 'task.constructor'],
])('in %s, %s with %j is %j', (locale, key, options, text) => {
  expect(speaking(locale)(key, options)).toEqual(text);
});

test('a text found in English gives way once its own language arrives', () => {
  const translator = new Translator(tables.en);
  translator.locale = 'zh';
  const t = translator.t as (key: string) => unknown;
  expect(t('task.done')).toBe('Done');
  translator.addTable('zh', tables.zh);
  expect(t('task.done')).toBe('完成');
});
