import { hashKey } from '@/domain/voice/hashKey';
import { stripForSpeech } from '@/domain/voice/stripForSpeech';
import { deleteSpokenFiles, findSpokenFile, keepSpokenFile } from '@/platform/spokenFiles';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { speakingGoesOn } from './clipQueue';
import { getSpeechPreferences, playSpeechClip, synthesizeSpeech } from './speech';

interface Fetch {
  hasBegun: boolean;
  begin(): void;
  address: Promise<string | null>;
}

const FOLDER = 'spoken-text';

/** What is on its way or waits, by its file. */
const fetches = new Map<string, Fetch>();
onSignOutWipe(() => {
  fetches.clear();
  deleteSpokenFiles(FOLDER);
});

/**
 * Fetches the sound of a text that will be spoken soon, and keeps it on the device; null when there is none. Such texts
 * wait for each other, so that a long list doesn't swamp the service. Never fails.
 */
export async function cacheSpeech(text: string): Promise<string | null> {
  return find(text, beginNext);
}

/** Says a text, at once when its sound is kept, unless something else is said or stopped meanwhile. */
export async function speakCached(text: string): Promise<void> {
  const goesOn = speakingGoesOn();
  const address = await find(text, (fetch) => fetch.begin());
  if (address && goesOn()) playSpeechClip(address);
}

async function find(text: string, urge: (fetch: Fetch) => void): Promise<string | null> {
  const said = stripForSpeech(text);
  if (!said) return null;
  const file = fileFor(said);
  const kept = findSpokenFile(FOLDER, file);
  if (kept) return kept;
  const fetch = fetches.get(file) ?? addFetch(said, file);
  urge(fetch);
  return fetch.address;
}

function fileFor(said: string): string {
  const { voice, tone } = getSpeechPreferences();
  return `${hashKey(`${voice}|${tone}|${said}`)}.mp3`;
}

function beginNext(): void {
  const waiting = [...fetches.values()];
  if (!waiting.some(({ hasBegun }) => hasBegun)) waiting[0]?.begin();
}

function addFetch(said: string, file: string): Fetch {
  let start = () => {};
  const started = new Promise<void>((resolve) => {
    start = resolve;
  });
  const fetch: Fetch = {
    hasBegun: false,
    begin() {
      fetch.hasBegun = true;
      start();
    },
    address: started
      .then(() => fetchSpeech(said, file))
      .finally(() => {
        if (fetches.get(file) === fetch) fetches.delete(file);
        beginNext();
      }),
  };
  fetches.set(file, fetch);
  return fetch;
}

async function fetchSpeech(said: string, file: string): Promise<string | null> {
  // The user may have chosen another voice while it waited.
  if (fileFor(said) !== file) return null;
  try {
    const url = await synthesizeSpeech(said);
    return url && (await keepSpokenFile(FOLDER, file, url));
  } catch (error) {
    console.warn('[CachedSpeech] could not cache audio:', error);
    return null;
  }
}
