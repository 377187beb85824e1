/*
 * Checks which events from the translator are accepted, and how a conversation is titled and
 * written out.
 */
import { isOneLanguage, readTranslatorEvent, sessionTitle, translationText } from './translation';

const turn = { id: 'a', speaker: 'me', text: '你好', translation: 'Hello', from: 'zh', to: 'en' } as const;

// A string goes in as raw JSON, anything else is serialized first. That drops fields that are
// undefined, so the sentence arrives without its translation.
test.each<[string, unknown]>([
  ['no JSON', '{'],
  ['nothing', null],
  ['a kind that is new', { type: 'laughing', id: 'a' }],
  ['a sentence without its translation', { ...turn, type: 'turn', translation: undefined }],
  ['a sentence of nobody', { ...turn, type: 'turn', speaker: 'agent' }],
  ['a text without an id', { type: 'partial', text: 'Hi' }],
  ['hearing that says nothing', { type: 'hearing' }],
])('an event that the screen can’t show is none: %s', (_, event) => {
  expect(readTranslatorEvent(typeof event === 'string' ? event : JSON.stringify(event))).toBeNull();
});

// Fields that the app doesn't know, such as the confidence here, neither cause a refusal nor get
// removed.
test('a whole event is taken as it came', () => {
  const event = { type: 'turn', ...turn, confidence: 0.9 };
  expect(readTranslatorEvent(JSON.stringify(event))).toEqual(event);
});

test.each([
  ['zh', 'zh-TW', true],
  ['zh-HK', 'zh', true],
  ['en', 'en', true],
  ['zh', 'en', false],
])('%s and %s are one language: %s', (me, them, isOne) => {
  expect(isOneLanguage({ me, them })).toBe(isOne);
});

// The title is cut after 24 characters, even if the last one is a blank, as it is here.
test('a conversation is named by its first words, and passed on with who said what', () => {
  const turns = [
    { ...turn, text: 'A sentence of more than thirty signs' },
    { ...turn, speaker: 'them' as const },
  ];
  expect(sessionTitle({ id: '', createdAt: 0, updatedAt: 0, turns })).toBe('A sentence of more than ');
  expect(translationText(turns, { me: 'Me', them: 'Them' })).toBe(
    'Me: A sentence of more than thirty signs\nHello\n\nThem: 你好\nHello',
  );
});
