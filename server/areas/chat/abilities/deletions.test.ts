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

test('a whole list goes only after a yes, and what came since stays', async () => {
  const phone = await chatDevice(server);
  const titles = async () => (await phone.ask('GET', 'tasks')).tasks.map(({ title }: Task) => title);
  await phone.ask('POST', 'tasks', { title: 'Milk' });
  await phone.say('should I delete everything?');
  await phone.say('delete everything');
  await phone.ask('POST', 'tasks', { title: 'Passport' });
  assert.deepEqual((await titles()).sort(), ['Milk', 'Passport']);
  await phone.say('yes');
  assert.deepEqual(await titles(), ['Passport']);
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
