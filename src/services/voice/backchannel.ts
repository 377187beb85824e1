import { type Cue, loadCue } from '@/platform/cuePlayer';
import { apiClient } from '@/services/http/apiClient';

const VOLUME = 0.7;

let cues: Cue[] = [];
let loadedVoice: string | null = null;
let loadingVoice: string | null = null;
let lastPlayed: Cue | null = null;

/** Fetches a voice's listener sounds ("Mm-hm."). Never fails; of several voices the one asked for last counts. */
export async function prepareBackchannel(voice: string): Promise<void> {
  if (voice === loadingVoice) return;
  loadingVoice = voice === loadedVoice ? null : voice;
  if (!loadingVoice) return;
  try {
    const { data } = await apiClient.get<{ clips?: { url: string }[] }>('/api/ai/tts/backchannel', {
      params: { voice },
    });
    if (loadingVoice !== voice) return;
    dropCues();
    cues = (data.clips ?? []).map(({ url }) => loadCue(url, VOLUME));
    loadedVoice = voice;
  } catch (error) {
    console.warn('[Backchannel] Failed to load cues:', error instanceof Error ? error.message : error);
  } finally {
    if (loadingVoice === voice) loadingVoice = null;
  }
}

/** Lets the user hear that somebody listens, never twice the same way; false when no sound is there yet. */
export function playBackchannel(): boolean {
  const ready = cues.filter((cue) => cue.isReady());
  const drawn = Math.floor(Math.random() * ready.length);
  const cue = ready[drawn] === lastPlayed ? ready[(drawn + 1) % ready.length] : ready[drawn];
  if (!cue) return false;
  lastPlayed = cue;
  cue.play();
  return true;
}

export function releaseBackchannel(): void {
  loadingVoice = null;
  loadedVoice = null;
  dropCues();
}

function dropCues(): void {
  for (const cue of cues) {
    try {
      cue.release();
    } catch {
      // The phone may have taken the player back.
    }
  }
  cues = [];
  lastPlayed = null;
}
