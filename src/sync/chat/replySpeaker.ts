import type { VoiceSpeechSegment } from '@/domain/socket/protocol';
import { useVoiceChatStore } from '@/store/voiceChat';

/** What reads replies aloud in a voice chat. */
export interface ReplySpeaker {
  getSpeechPreferences(): { voice: string; tone: string };
  /** Speaks a whole reply. */
  speakReply(text: string): void;
  /** Speaks a reply sentence by sentence while it comes. */
  beginStreamingSpeech(): { push(chunk: string): void; finish(finalText: string): void; abort(): void };
  /** Plays what the service speaks itself. */
  beginServerSpeech(): { handle(segment: VoiceSpeechSegment): void; abort(): void };
  markVoiceTurn(mark: 'firstChunk'): void;
}

let speaker: ReplySpeaker | null = null;

/** To be called before voice chat is switched on; without a speaker replies stay silent. */
export function speakRepliesWith(next: ReplySpeaker | null): void {
  speaker = next;
}

/** Null while there is no voice chat. */
export const activeSpeaker = (): ReplySpeaker | null =>
  useVoiceChatStore.getState().enabled ? speaker : null;
