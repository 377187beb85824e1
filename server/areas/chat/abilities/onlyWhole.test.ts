import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Task } from '../../../../src/domain/tasks/task';
import { type TestServer, testServer } from '../../../testServer';
import { chatDevice } from '../chatDevice';

let server: TestServer;

before(async () => {
  server = await testServer({ chatPace: 0 });
});
after(() => server.close());

test('what goes beyond what would be done changes nothing before a yes', async (t) => {
  const cases: [language: string, has: string, said: string, yes: string, then: string[]][] = [
    ['de', 'Zahnarzt', 'soll ich den Zahnarzt absagen?', 'ja', []],
    ['en', 'Dentist', 'delete everything', 'yes', []],
    ['en', 'Dentist', 'add a subscription: Gym, $30 a month, $20 from march', 'yes', ['Dentist']],
    ['en', 'Dentist', 'add a subscription: Gym, $30 a month until june', 'yes', ['Dentist']],
    ['en', 'Dentist', 'put milk in the fridge?', 'yes', ['Dentist']],
    ['de', 'Zahnarzt', 'neue Gewohnheit: Lesen?', 'ja', ['Zahnarzt']],
    ['fr', 'Dentiste', 'ajoute du lait, non, du beurre', 'oui', ['Beurre', 'Dentiste', 'Lait']],
  ];
  for (const [preferredLanguage, title, said, yes, then] of cases) {
    const phone = await chatDevice(server);
    const context = { userContext: { preferredLanguage } };
    const titles = async () => (await phone.ask('GET', 'tasks')).tasks.map((task: Task) => task.title).sort();
    await phone.ask('POST', 'tasks', { title });
    const { socket } = await phone.connect();
    t.after(() => socket.disconnect());
    const told: string[] = [];
    socket.onAny((event) => told.push(event));
    const asked = await phone.say(said, context);
    assert.match(asked.response, /\n[>-] .+\[quick-replies\]/s, said);
    assert.deepEqual(await titles(), [title], said);
    assert.deepEqual(
      told.filter((event) => event.includes('task')),
      [],
      said,
    );
    await phone.say(yes, context);
    assert.deepEqual(await titles(), then, said);
  }
});

test('a yes to “delete everything” isn’t about what came since', async () => {
  const phone = await chatDevice(server);
  const left = async () => (await phone.ask('GET', 'tasks')).tasks.length;
  await phone.ask('POST', 'tasks', { title: 'Milk' });
  await phone.say('delete everything');
  await phone.ask('POST', 'tasks', { title: 'Passport' });
  assert.match((await phone.say('yes')).response, /Passport/);
  assert.equal(await left(), 2);
  await phone.say('yes');
  assert.equal(await left(), 0);
});

test('a yes never takes away what is to stay', async () => {
  const cases: [language: string, stays: string, yes: string, except: string, not: string][] = [
    ['en', 'Dentist', 'yes', 'delete everything except the dentist', 'please don’t delete the dentist'],
    ['de', 'Zahnarzt', 'ja', 'alles außer Zahnarzt löschen', 'lösch den Zahnarzt nicht'],
    ['fr', 'Dentiste', 'oui', 'supprime tout sauf le dentiste', 'ne supprime pas le dentiste'],
    ['es', 'Dentista', 'sí', 'borra todo menos el dentista', 'no borres el dentista'],
    ['it', 'Dentista', 'sì', 'cancella tutto tranne il dentista', 'non cancellare il dentista'],
    ['vi', 'Nha sĩ', 'có', 'xóa hết trừ nha sĩ', 'đừng xóa nha sĩ'],
    ['ja', '歯医者', 'はい', '歯医者以外全部消して', '歯医者を消さないで'],
    ['ko', '치과', '네', '치과 빼고 다 지워줘', '치과 지우지 마'],
    ['zh', '牙医', '好的', '除了牙医都删掉', '不要删除牙医'],
  ];
  for (const [preferredLanguage, stays, yes, except, not] of cases) {
    const phone = await chatDevice(server);
    const context = { userContext: { preferredLanguage } };
    const titles = async () => (await phone.ask('GET', 'tasks')).tasks.map((task: Task) => task.title).sort();
    for (const title of [stays, 'Tesla']) await phone.ask('POST', 'tasks', { title });
    for (const text of [not, yes]) await phone.say(text, context);
    assert.deepEqual(await titles(), [stays, 'Tesla'].sort(), not);
    for (const text of [except, yes, except, yes]) await phone.say(text, context);
    assert.deepEqual(await titles(), [stays], except);
  }
  const phone = await chatDevice(server);
  for (const text of ['put 12 eggs in the fridge', 'we ate all the eggs but two', 'yes'])
    await phone.say(text);
  assert.equal((await phone.ask('GET', 'fridge/items'))[0]?.quantity, 12);
});

test('in a long talk a yes does what was offered, too', async () => {
  const phone = await chatDevice(server);
  for (const thing of 'abcdefghijklm') await phone.say(`add thing ${thing.repeat(3)}`);
  const { response } = await phone.say('maybe renew my passport on thursday at 9am');
  assert.match(response, /^Shall I put “Renew my passport”/);
  await phone.say('yes');
  const { tasks } = await phone.ask('GET', 'tasks');
  assert.ok(tasks.some(({ title }: Task) => title === 'Renew my passport'));
});
