import { clock } from '@/platform/clock';
import { websocketService } from '@/services/socket/websocketService';
import type { beginServerSpeech, beginStreamingSpeech } from '@/services/voice/speech';
import { markVoiceTurn } from '@/services/voice/voiceTurnTiming';
import { activeSpeaker } from './replySpeaker';

/** The service never pauses longer between two pieces of speech. */
const LONGEST_GAP_MS = 15_000;

/** Reads a streamed reply aloud in a voice chat: sentence by sentence, unless the service speaks it itself. */
export function createTurnSpeech(turnId: string | undefined) {
  let own: ReturnType<typeof beginStreamingSpeech> | null = null;
  let served: ReturnType<typeof beginServerSpeech> | null = null;
  let isComplete = false;
  let gap: ReturnType<typeof clock.setTimeout> | null = null;

  const ownSpeech = () => {
    own ??= activeSpeaker()?.beginStreamingSpeech() ?? null;
    return own;
  };
  const serverSpeech = () => {
    dropOwn();
    served ??= activeSpeaker()?.beginServerSpeech() ?? null;
    return served;
  };
  const dropOwn = () => {
    own?.abort();
    own = null;
  };
  const stopListening = activeSpeaker()
    ? websocketService.onVoiceSpeech((segment) => {
        if (segment.clientMessageId !== turnId) return;
        serverSpeech()?.handle(segment);
        if (segment.final) end();
        else if (isComplete) endAfterGap();
      })
    : () => {};
  const end = () => {
    clock.clearTimeout(gap);
    stopListening();
  };
  const endAfterGap = () => {
    clock.clearTimeout(gap);
    gap = clock.setTimeout(stopListening, LONGEST_GAP_MS);
  };
  const finish = (text: string) => {
    if (served) return;
    if (text) ownSpeech()?.finish(text);
    else own?.abort();
    own = null;
  };

  return {
    push(chunk: string, isServerSpeech = false): void {
      markVoiceTurn('firstChunk');
      if (isServerSpeech) serverSpeech();
      else if (!served) ownSpeech()?.push(chunk);
    },
    /** Speaks what is left of a message, after which another may follow. */
    finish,
    complete(text: string, isServerSpeech = false): void {
      isComplete = true;
      if (isServerSpeech) serverSpeech();
      if (served) endAfterGap();
      else end();
      finish(text);
    },
    abort(): void {
      dropOwn();
      served?.abort();
      end();
    },
  };
}
