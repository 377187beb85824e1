import { hashKey } from '@/domain/voice/hashKey';
import type { TranslatorTurn } from '@/domain/voice/translation';
import { defaultTtsVoice } from '@/domain/voice/ttsVoice';
import { deleteSpokenFile, findSpokenFile, keepSpokenFile } from '@/platform/spokenFiles';
import { synthesizeSpeechInVoice } from './speech';

const FOLDER = 'translator-audio';

const underWay = new Map<string, Promise<string | null>>();

/** Keeps the sound of a translation, so that it can be heard without a network; null when there is none. */
export function cacheTurnAudio(turn: TranslatorTurn): Promise<string | null> {
  const { id } = turn;
  const running = underWay.get(id);
  if (running) return running;
  const caching = keep(turn).finally(() => underWay.delete(id));
  underWay.set(id, caching);
  return caching;
}

async function keep({ id, translation, to }: TranslatorTurn): Promise<string | null> {
  try {
    const kept = findSpokenFile(FOLDER, fileOf(id));
    if (kept) return kept;
    const url = await synthesizeSpeechInVoice(translation, defaultTtsVoice(to));
    return url && (await keepSpokenFile(FOLDER, fileOf(id), url));
  } catch (error) {
    console.warn('[Translator] could not cache audio:', error);
    return null;
  }
}

export function deleteTurnAudio(ids: string[]): void {
  for (const id of ids) {
    remove(id);
    // It may still be on its way.
    void underWay.get(id)?.then(() => remove(id));
  }
}

function remove(id: string): void {
  try {
    deleteSpokenFile(FOLDER, fileOf(id));
  } catch {
    // It is only in the way.
  }
}

/** Ids come from others in a room: none may lead out of the folder. */
const fileOf = (id: string) => `${/^[\w-]{1,100}$/.test(id) ? id : hashKey(id)}.mp3`;
