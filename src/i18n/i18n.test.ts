/*
 * Checks `switchLocale` where fetching a table is slow or fails. The tests put their own loaders
 * into the shared `fetchTable`, and tables once added stay in `i18n`, so each test uses a
 * different language.
 */
import { i18n, onLocaleFailure, switchLocale } from './i18n';
import { fetchTable } from './tables';

const korean = { default: { common: { cancel: '취소' } } };

beforeEach(() => {
  i18n.locale = 'en';
});

test('the last choice counts, whichever table arrives first', async () => {
  // Replaced by the promise's `resolve` as soon as `switchLocale('ja')` calls the loader, which it
  // does synchronously.
  let arrive = (_table: typeof korean) => {};
  fetchTable.ja = () => new Promise((resolve) => (arrive = resolve));
  const first = switchLocale('ja');
  const last = switchLocale('en');
  arrive(korean);
  expect([await first, await last]).toEqual([false, true]);
  expect(i18n.locale).toBe('en');
});

test('a language that cannot be fetched leaves the old one, tells the user and can be tried again', async () => {
  const told = jest.fn();
  onLocaleFailure(told);
  const fetchKorean = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(korean);
  fetchTable.ko = fetchKorean;
  expect(await switchLocale('ko')).toBe(false);
  expect([i18n.locale, told.mock.calls.length]).toEqual(['en', 1]);

  expect(await switchLocale('ko')).toBe(true);
  expect(i18n.t('common.cancel')).toBe('취소');

  await switchLocale('en');
  await switchLocale('ko');
  // The failure and the retry; the last switch finds the table already there.
  expect(fetchKorean).toHaveBeenCalledTimes(2);
});
