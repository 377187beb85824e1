import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type TestServer, testServer } from '../../../testServer';
import { chatDevice } from '../chatDevice';

let server: TestServer;

before(async () => {
  server = await testServer({ chatPace: 0 });
});
after(() => server.close());

test('small talk hears how somebody feels, also where no word says it', async () => {
  for (const [preferredLanguage, say, topic] of [
    ['en', 'the concert last night was amazing', 'glad'],
    ['en', 'the neighbours are drilling again', 'angry'],
    ['en', 'ashamed', 'sad'],
    ['en', 'work is awful and i can’t do this anymore', 'atLimit'],
    ['es', 'ya no puedo mas', 'atLimit'],
    ['ko', '더는 못 버티겠어', 'atLimit'],
    ['de', 'der bus ist mir vor der nase weggefahren', 'angry'],
    ['fr', 'je me sens inutile en ce moment', 'sad'],
    ['es', 'la presentación me salió muy bien', 'proud'],
    ['ja', '昨日のライブ最高だった', 'proud'],
    ['ko', '버스가 또 안 왔어', 'angry'],
    ['es', 'me han felicitado en el trabajo', 'proud'],
    ['ko', '햄스터가 어제 하늘나라로 갔어', 'sad'],
    ['zh', '地铁又挤死了', 'angry'],
    ['it', 'cosa preparo per pranzo? ho solo pane e formaggio', 'hungry'],
    ['zh', '今晚吃点啥好', 'hungry'],
  ] as const) {
    const phone = await chatDevice(server);
    const { metadata, response } = await phone.say(say, { userContext: { preferredLanguage } });
    assert.equal(metadata.topic, topic, `${say}: ${response}`);
  }
});

test('what isn’t understood in the middle of organising doesn’t sound as if it was done', async () => {
  // Also after a question of its own, and a second time.
  for (const first of ['add call the vet', 'we’re out of milk']) {
    const phone = await chatDevice(server);
    await phone.say(first);
    for (const said of ['the blorp thing please', 'i mean the usual blorp'])
      assert.match((await phone.say(said)).response, /nothing has changed/, `${first}: ${said}`);
  }
});
