import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { setClock } from '../../../core/setClock';
import { type TestServer, testServer } from '../../../testServer';
import { chatDevice } from '../chatDevice';

let server: TestServer;

before(async () => {
  server = await testServer({ chatPace: 0 });
  setClock(Date.parse('2030-06-03T10:00'));
});
after(() => server.close());

test('a reminder is asked about and taken away in each language, and its appointment stays', async () => {
  for (const [preferredLanguage, add, ask, stop] of [
    ['en', 'dentist tomorrow at 3 pm', 'will you remind me?', "don't remind me of the dentist"],
    ['de', 'zahnarzt morgen um 15 uhr', 'erinnerst du mich daran?', 'erinnere mich nicht an den zahnarzt'],
    ['de', 'zahnarzt morgen um 15 uhr', 'erinnerst du mich rechtzeitig?', 'erinner mich nicht daran'],
    ['fr', 'dentiste demain à 15h', 'tu me le rappelleras ?', 'ne me rappelle pas le dentiste'],
    ['es', 'dentista mañana a las 15', '¿me lo recordarás?', 'no me recuerdes lo del dentista'],
    ['it', 'dentista domani alle 15', 'me lo ricordi?', 'non ricordarmi il dentista'],
    ['vi', 'nha sĩ ngày mai lúc 15 giờ', 'bạn sẽ nhắc mình chứ?', 'không cần nhắc đâu'],
    ['ja', '明日15時に歯医者ってリマインドして', 'リマインドしてくれる？', '歯医者のリマインドはいらない'],
    ['zh', '提醒我明天下午3点看牙医', '你会提醒我吗？', '不用提醒我看牙医'],
    ['zh-TW', '提醒我明天下午3點看牙醫', '會提醒我嗎？', '不用提醒我'],
    ['ko', '내일 오후 3시에 치과 알려줘', '알려 줄 거야?', '치과 알림은 필요 없어'],
    ['en', 'dentist tomorrow at 3 pm', 'will you remind me?', 'delete the reminder'],
    ['fr', 'dentiste demain à 15h', 'tu me le rappelleras ?', 'supprime le rappel'],
    ['zh-TW', '提醒我明天下午3點看牙醫', '會提醒我嗎？', '刪除提醒'],
  ]) {
    const phone = await chatDevice(server, await server.seed('empty'));
    const say = (text = '') => phone.say(text, { userContext: { preferredLanguage } });
    const kept = async () =>
      (await phone.ask('GET', 'tasks')).tasks.map(({ status, reminders }: Record<string, unknown[]>) => [
        status,
        reminders?.length ?? 0,
      ]);
    await say(add);
    assert.match((await say(ask)).response, /15:00/, ask);
    assert.deepEqual(await kept(), [['PENDING', 1]], ask);
    const { response } = await say(stop);
    assert.deepEqual(await kept(), [['PENDING', 0]], `${stop}: ${response}`);
    // Whoever asks then wants one.
    assert.match((await say(ask)).response, /15:00/, ask);
    assert.deepEqual(await kept(), [['PENDING', 1]], ask);
  }
});

test('whoever wants to be reminded again of what is there gets its reminder back', async () => {
  const phone = await chatDevice(server, await server.seed('empty'));
  await phone.say('dentist tomorrow at 3 pm');
  for (const again of [
    'remind me anyway',
    'remind me of the dentist',
    'remind me of the dentist tomorrow at 3 pm',
  ]) {
    await phone.say("don't remind me of the dentist");
    await phone.say(again);
    const { tasks } = await phone.ask('GET', 'tasks');
    assert.deepEqual(
      tasks.map(({ reminders }: { reminders: unknown[] }) => reminders.length),
      [1],
      again,
    );
  }
});

test('the hour of a reminder is that of its day, also where the thing itself was only offered', async () => {
  for (const [first, next, reply] of [
    ['hello', 'the parcel comes on friday, remind me at 3', /is on .+ Friday, 15:00/],
    ['exam on friday at 10', 'remind me at half past nine', /too: Friday, 09:30/],
    ['the exam is on friday at 10, remind me at 9', 'half past nine is better', /for Friday, 09:30/],
  ] as const) {
    const phone = await chatDevice(server, await server.seed('empty'));
    await phone.say(first);
    assert.match((await phone.say(next)).response, reply, next);
  }
});

test('only the reminder that was meant goes', async () => {
  for (const [lines, left] of [
    [['yoga every day at 7pm', 'don’t remind me of the yoga today', 'done with yoga'], [1]],
    [['dentist on friday at 3pm', 'don’t remind me of the dentist tomorrow'], [1]],
    [
      ['call ben tomorrow at 3pm', 'call ann tomorrow at 5pm', 'don’t remind me to call'],
      [1, 1],
    ],
  ] as const) {
    const phone = await chatDevice(server, await server.seed('empty'));
    for (const line of lines) await phone.say(line);
    const { tasks } = await phone.ask('GET', 'tasks?status=PENDING');
    assert.deepEqual(
      tasks.map(({ reminders }: { reminders: unknown[] | null }) => reminders?.length ?? 0),
      left,
      lines.at(-1),
    );
  }
});
