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
    ['ja', '歯医者', '歯医者以外全部消して', 'はい', []],
    ['ko', '치과', '치과 빼고 다 지워줘', '네', []],
    ['de', 'Zahnarzt', 'soll ich den Zahnarzt absagen?', 'ja', []],
    ['fr', 'Dentiste', 'ajoute du lait, non, du beurre', 'oui', ['Beurre', 'Dentiste', 'Lait', 'Non']],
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
    assert.match(asked.response, /\n> .+\[quick-replies\]/s, said);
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
