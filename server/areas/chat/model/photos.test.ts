import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import sharp from 'sharp';
import { type TestServer, testServer } from '../../../testServer';
import { playedModel } from './playedModel';

type Played = Awaited<ReturnType<typeof playedModel>>;

let model: Played;
let server: TestServer;

before(async () => {
  model = await playedModel();
  server = await testServer({ chatPace: 0, ...model.settings });
});
after(async () => {
  await server.close();
  model.close();
});
beforeEach(() => model.forget());

/** A device whose user sends photos, into a conversation of its own where it is for a meal or a medicine. */
async function photographer(source?: 'meal' | 'medication', played = model, on = server) {
  const phone = await played.talker(on);
  const begun = source && (await phone.ask('POST', 'conversations', { title: 'Photos', source }));
  const conversationId = begun?.conversation.id;
  return {
    ...phone,
    async photo(file?: Buffer): Promise<string> {
      const contentType = 'image/jpeg';
      const place = await phone.ask('POST', 'storage/generate-upload-url', { contentType });
      const create = { width: 40, height: 30, channels: 3 as const, background: '#804020' };
      const body = new Uint8Array(file ?? (await sharp({ create }).jpeg().toBuffer()));
      await fetch(place.signedUrl, { method: 'PUT', body, headers: { 'content-type': contentType } });
      return place.publicUrl;
    },
    async send(message: string, urls: string[], ...given: Played['answers']): Promise<string> {
      played.answers = given;
      const images = urls.map((url) => ({ url }));
      return (await phone.say(message, { conversationId, ...(images.length && { images }) })).response;
    },
  };
}

const PICTURE = /\(image_url\)/g;

test('a photo goes to the model, also with the next question; what isn’t theirs or is broken doesn’t', async () => {
  const [phone, stranger] = [await photographer(), await photographer()];
  const urls = [await phone.photo(), await stranger.photo(), await phone.photo(Buffer.from('no picture'))];
  assert.equal(await phone.send('what is this?', urls, 'A brick.'), 'A brick.');
  assert.match(`${model.asked.at(-1)}`, /\(with a photo\)\nwhat is this\?\n\(image_url\)$/);
  await phone.send('and how old is it?', [], 'Very.');
  assert.equal(model.asked.at(-1)?.match(PICTURE)?.length, 1);
  await phone.send('what is this?', urls.slice(1), 'I can’t see it.');
  assert.match(`${model.asked.at(-1)}`, /a photo that you can’t see\)\nwhat is this\?$/);
});
