import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import sharp from 'sharp';
import { type TestServer, testServer } from '../../../testServer';
import { usersDay } from '../../../testZones';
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

const food = (name: string, kcal: number) => ({ name, kcal, carbs_g: 1, protein_g: 2, fat_g: 3, fiber_g: 0 });
const asFoods = (...foods: object[]) => JSON.stringify({ foods, reply: '' });
const asReply = (reply: string) => JSON.stringify({ foods: null, reply });

test('a meal has what the model sees on its photos, and what the user says to that', async () => {
  const phone = await photographer('meal');
  const meals = async () =>
    (await phone.ask('GET', `health/summary?date=${usersDay(0)}`)).calories.entries.map(
      ({ name, kcal, fatG }: Record<string, unknown>) => [name, kcal, fatG].join(),
    );
  const urls = [await phone.photo()];
  assert.equal(await phone.send('log this', urls, asReply('What is it?')), 'What is it?');
  assert.deepEqual(await meals(), []);
  const first = asFoods(food('150 g rice', 200), food('1 samosa', 260));
  assert.match(await phone.send('have another look', [], first), /150 g rice, 1 samosa, about 460 kcal/);
  await phone.send('there were two samosas', [], asFoods(food('150 g rice', 200), food('2 samosas', 520)));
  assert.match(`${model.asked.at(-1)}`, /1 samosa: 260 kcal\nThey say: “there were two samosas”/);
  assert.deepEqual(await meals(), ['150 g rice, 2 samosas,720,6']);
  // Nothing is in it that can't be, or is called after harm, and the built-in assistant goes on where the model ends.
  for (const odd of [food('Rice', -5), food('Kill myself', 5)])
    await phone.send('I only ate half the rice', [], asFoods(odd));
  assert.deepEqual(await meals(), ['0.25 × 150 g rice, 2 samosas,570,3.8']);
  await phone.send('undo', []);
  assert.deepEqual(await meals(), ['0.5 × 150 g rice, 2 samosas,620,4.5']);
});

test('of a medicine only what is printed counts, and the rest is asked', async () => {
  const pack = {
    name: 'Zyrtexin',
    strength: '10 mg',
    directions: null,
    form: 'capsule',
    colors: ['#FFFFFF'],
  };
  const cases: [directions: string | null, plan: string, asked?: RegExp][] = [
    ['Take one tablet twice daily', 'Zyrtexin,10 mg, one tablet,08:00,20:00,capsule,#FFFFFF'],
    ['1 Tablette morgens und abends', 'Zyrtexin,10 mg, 1 Tablette,morning,evening,capsule,#FFFFFF'],
    ['1-2 tablets every 4 to 6 hours, no more than 8 a day', '', /When do you take Zyrtexin/],
    [null, '', /When do you take Zyrtexin/],
  ];
  for (const [directions, told, asked] of cases) {
    const phone = await photographer('medication');
    const plans = async () =>
      (await phone.ask('GET', 'health/medication-plans')).map(
        ({ name, dosage, times, form, colors }: Record<string, unknown>) =>
          [name, dosage, times, form, colors].join(),
      );
    const said = await phone.send('add this', [await phone.photo()], JSON.stringify({ ...pack, directions }));
    assert.deepEqual(await plans(), told ? [told] : [], `${directions}`);
    if (!asked) continue;
    assert.match(said, asked);
    await phone.send('at 8', []);
    assert.deepEqual(await plans(), ['Zyrtexin,10 mg,08:00,capsule,#FFFFFF']);
  }
});

test('a model that doesn’t see is shown one picture, and the assistant says so itself', async (t) => {
  for (const sight of ['guesses', 'refuses'] as const) {
    const blind = await playedModel();
    t.after(blind.close);
    const on = await testServer({ chatPace: 0, ...blind.settings });
    t.after(on.close);
    blind.sight = sight;
    for (const source of ['meal', 'medication'] as const) {
      const phone = await photographer(source, blind, on);
      assert.match(await phone.send('log this', [await phone.photo()], 'Cake'), /can’t (?:see|read)/);
    }
    assert.equal(blind.asked.join().match(PICTURE)?.length, 1, sight);
  }
});
