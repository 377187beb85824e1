/*
 * Checks how the session functions change the real translator store and which sounds they delete.
 * Only the sound service is mocked: the ids given to deleteTurnAudio tell what was silenced. The
 * last test also goes through real persistence, from the store to app storage and back.
 */
import type { TranslatorTurn } from '@/domain/voice/translation';
import { flushPersisted } from '@/platform/persistStorage';
import { appStorage } from '@/platform/storage';
import { deleteTurnAudio } from '@/services/voice/turnAudio';
import { currentSession, useTranslatorStore } from '@/store/voice/translator';
import { addTranslation, beginTranslation, clearTranslation, removeTranslation } from './translatorSessions';

jest.mock('@/services/voice/turnAudio');

const turn = (id: string): TranslatorTurn => ({
  id,
  speaker: 'me',
  text: id,
  translation: id,
  from: 'zh',
  to: 'en',
});
const store = () => useTranslatorStore.getState();
const shown = () => currentSession(store())?.turns.map(({ id }) => id);
/**
 * Every change calls deleteTurnAudio, often with an empty list; flattening leaves just the ids, in
 * order of deletion.
 */
const silenced = () => jest.mocked(deleteTurnAudio).mock.calls.flatMap(([ids]) => ids);

beforeEach(() => {
  jest.clearAllMocks();
  useTranslatorStore.setState(useTranslatorStore.getInitialState(), true);
});

test('a sentence always has a conversation, and an empty one is used before another begins', () => {
  addTranslation(turn('a'));
  beginTranslation();
  beginTranslation();
  // The second begin reuses the empty conversation, so there are two and not three. The newest
  // comes first, which makes `sessions[1]` the one with a.
  expect([store().sessions.length, shown()]).toEqual([2, []]);
  addTranslation(turn('b'));
  store().switchTo(store().sessions[1]?.id ?? '');
  addTranslation(turn('c'));
  expect(store().sessions.map(({ turns }) => turns.map(({ id }) => id).join(''))).toEqual(['b', 'ac']);
});

test('what is deleted takes its sound along, and so does the oldest of very many conversations', () => {
  for (let at = 0; at < 51; at++) {
    beginTranslation();
    addTranslation(turn(`${at}`));
  }
  // The 51st conversation pushes out the first, whose only sentence is 0.
  expect([store().sessions.length, silenced()]).toEqual([50, ['0']]);
  clearTranslation();
  expect([shown(), silenced()]).toEqual([[], ['0', '50']]);
  // Clearing has emptied this conversation but kept it, so removing it silences nothing more and
  // shows 49.
  removeTranslation(store().currentId ?? '');
  expect(shown()).toEqual(['49']);
  removeTranslation(store().currentId ?? '');
  expect([shown(), silenced()]).toEqual([['48'], ['0', '50', '49']]);
});

test('conversations and choices outlast the app', async () => {
  addTranslation(turn('a'));
  store().setLanguages({ me: 'de', them: 'ja' });
  store().setAutoPlay('off');
  await flushPersisted();
  const kept = (await appStorage.getItem('translator-store')) ?? '';
  useTranslatorStore.setState(useTranslatorStore.getInitialState(), true);
  // The reset is itself written to storage. It must be flushed before the kept copy is put back,
  // or it could overwrite that copy before rehydrate() reads it.
  await flushPersisted();
  await appStorage.setItem('translator-store', kept);
  await useTranslatorStore.persist.rehydrate();
  expect([shown(), store().languages, store().autoPlay]).toEqual([['a'], { me: 'de', them: 'ja' }, 'off']);
});
