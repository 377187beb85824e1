import { stripForSpeech } from '@/domain/voice/stripForSpeech';
import { clock } from '@/platform/clock';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { apiClient } from '@/services/http/apiClient';
import { getApiUrl } from '@/services/http/apiLines';
import { tellWriteRefused } from '@/sync/refusedWrites';
import { getSpeechPreferences, type SpeechPreferences } from './speechPreferences';
import { isUsedUp, USED_UP } from './usedUp';

const MAX_REMEMBERED = 50;
const REMEMBERED_MS = 120_000;
/** A reply is asked for sentence by sentence, and says only once that there will be no sound. */
const SILENT_MS = 60_000;
let lastUsedUpAt = Number.NEGATIVE_INFINITY;

/** The sound of a text, or null when there is none; never fails. */
export const synthesizeSpeech = (text: string): Promise<string | null> => synthesize(text);

export const synthesizeSpeechInVoice = (text: string, voice: string): Promise<string | null> =>
  synthesize(text, voice);

async function synthesize(text: string, voice?: string): Promise<string | null> {
  const said = stripForSpeech(text);
  return said ? synthesizeMemoized(said, voice) : null;
}

/** Who asks for the same text within two minutes shares one request. In the order in which they were asked for. */
const remembered = new Map<string, { url: Promise<string | null>; at: number }>();
onSignOutWipe(() => remembered.clear());

export function synthesizeMemoized(text: string, voice?: string): Promise<string | null> {
  const preferences = getSpeechPreferences();
  const speech = { ...preferences, voice: voice || preferences.voice };
  const key = `${speech.voice}|${speech.tone}|${text}`;
  const known = remembered.get(key);
  if (known && clock.now() - known.at < REMEMBERED_MS) return known.url;
  remembered.delete(key);
  const [oldest] = remembered.keys();
  if (oldest !== undefined && remembered.size >= MAX_REMEMBERED) remembered.delete(oldest);
  const url = requestSpeech(text, speech);
  remembered.set(key, { url, at: clock.now() });
  void url.then((found) => {
    if (!found && remembered.get(key)?.url === url) remembered.delete(key);
  });
  return url;
}

/** The service names its sounds by their path. */
export const onApiOrigin = (path: string): string => getApiUrl().replace(/\/+$/, '') + path;

async function requestSpeech(text: string, { voice, tone }: SpeechPreferences): Promise<string | null> {
  try {
    const { data } = await apiClient.post<{ success?: boolean; audioUrl?: string }>('/api/ai/tts', {
      text,
      voice,
      tone,
    });
    if (data.success && data.audioUrl) return onApiOrigin(data.audioUrl);
    console.warn('[Speech] TTS synthesis returned no audio:', data);
  } catch (error) {
    const { response, message } = error as { response?: { status?: number }; message?: string };
    console.warn('[Speech] TTS synthesis request failed:', response?.status, message);
    if (!isUsedUp(error)) return null;
    if (clock.now() - lastUsedUpAt > SILENT_MS) tellWriteRefused(USED_UP);
    lastUsedUpAt = clock.now();
  }
  return null;
}
