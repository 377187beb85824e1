import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { DAY_MS, wallText } from '../../../core/wallClock';
import { type TestServer, testServer } from '../../../testServer';
import type { StoredTask } from '../../tasks/taskStore';
import { appTexts } from '../answers/appTexts';
import { OVERDUE_TEXTS } from '../answers/overdueTexts';
import { chatDevice } from '../chatDevice';
import type { ChatLanguage } from '../understanding/languageOf';
import { newTimes } from './tasks/newTimes';

let server: TestServer;

before(async () => {
  server = await testServer({ chatPace: 0 });
});
after(() => server.close());

async function phoneWithOverdue() {
  const phone = await chatDevice(server);
  const late = ['Pay rent', 'Call mom', 'Dentist'];
  for (const title of late) {
    await phone.ask('POST', 'tasks', { title, dueAt: new Date(Date.now() - 3 * DAY_MS).toISOString() });
  }
  /** Those that are still overdue. */
  const left = async (): Promise<string[]> =>
    (await phone.ask('GET', 'tasks?status=PENDING')).tasks
      .filter(({ dueAt }: { dueAt: string }) => Date.parse(dueAt) < Date.now())
      .map(({ title }: { title: string }) => title)
      .sort();
  return { phone, late: late.sort(), left };
}

test('the message of the tasks tab and the same in one’s own words lead to new times, in every language', async () => {
  const typed: Record<ChatLanguage, string> = {
    en: 'Can you move my overdue tasks?',
    de: 'Verschieb meine überfälligen Aufgaben',
    fr: 'Replanifie mes tâches en retard',
    es: 'Reprograma mis tareas vencidas',
    it: 'Riprogramma le mie attività scadute',
    vi: 'Sắp xếp lại các việc quá hạn',
    ja: '期限切れのタスクをリスケして',
    zh: '重新安排我的逾期任务',
    'zh-TW': '重新安排我的逾期任務',
    'zh-HK': '重新安排我的逾期任務',
    ko: '기한이 지난 할 일을 다시 잡아 줘',
  };
  for (const [language, wish] of Object.entries(typed)) {
    const { phone, late, left } = await phoneWithOverdue();
    const t = appTexts(language as ChatLanguage);
    const ready = (count: number) => t('tasks.filter.ai_reschedule_message', { count });
    const say = (text: string) => phone.say(text, { userContext: { preferredLanguage: language } });
    for (const asked of [
      `${ready(3)}\n\n• Pay rent (x, y)\n• Call mom (x, y)\n• Dentist (x, y)`,
      ready(1),
      wish,
    ]) {
      assert.ok((await say(asked)).response.startsWith(OVERDUE_TEXTS[language as ChatLanguage].moved), asked);
      assert.deepEqual(await left(), [], asked);
      await say(t('tasks.detail.undo'));
      assert.deepEqual(await left(), late, `${asked}, undo`);
    }
  }
});

test('what of it isn’t meant is as it was, and all of it comes back at one go', async () => {
  const cases: [answer: string, left: string[]][] = [
    ['only the dentist', ['Call mom', 'Pay rent']],
    ['all but pay rent and call mom', ['Call mom', 'Pay rent']],
    ['my dentist is nice', []],
  ];
  for (const [answer, expected] of cases) {
    const { phone, late, left } = await phoneWithOverdue();
    await phone.say('reschedule my overdue tasks');
    await phone.say(answer);
    assert.deepEqual(await left(), expected, answer);
    await phone.say('undo');
    assert.deepEqual(await left(), late, `${answer}, undo`);
  }
});

test('new times keep the time of day, begin with what matters most and leave full days alone', () => {
  const at = (text: string) => Date.parse(`${text}Z`);
  const task = (id: number, due: string, priority = 'MEDIUM') =>
    ({ id, priority, startAt: null, dueAt: at(due) }) as StoredTask;
  const overdue = [
    task(1, '2026-03-01T09:00'),
    task(2, '2026-03-01T18:00'),
    task(3, '2026-02-01T18:00', 'LOW'),
    task(4, '2026-03-02T23:59', 'URGENT'),
    task(5, '2026-03-01T19:00'),
  ];
  const full = Array.from({ length: 5 }, (_, id) => task(10 + id, '2026-03-05T10:00'));
  const times = newTimes(overdue, full, at('2026-03-04T12:00'), 'UTC');
  assert.deepEqual(
    times.map(({ id, at }) => `${id} ${wallText(at, 'UTC').slice(8, 16)}`),
    ['2 04 18:00', '5 04 19:00', '4 04 23:59', '1 06 09:00', '3 06 18:00'],
  );
});
