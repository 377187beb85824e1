import type { TranscriptionEvent } from '@/domain/socket/protocol';
import { calculateAudioLevelFromPCM } from '@/domain/voice/pcm';
import {
  afterTranscriptionEvent,
  afterVoiceActivity,
  NO_VOICE,
  NOTHING_UNDERSTOOD,
  type Transcript,
} from '@/domain/voice/transcript';
import { i18n } from '@/i18n';
import { clock } from '@/platform/clock';
import { websocketService } from '@/services/socket/websocketService';
import { useSettingsStore } from '@/store/shell/settings';

export interface StreamingVoiceState {
  /** Somebody is being written down. */
  isStreamingActive: boolean;
  partialTranscript: string;
  finalTranscript: string;
  /** From 0 to 1. */
  streamingAudioLevel: number;
  error: string | null;
}

export const SILENCE = {
  isStreamingActive: false,
  partialTranscript: '',
  finalTranscript: '',
  streamingAudioLevel: 0,
};

/** One stretch of speech: from the press to the release, or from one silence to the next. */
interface Speech {
  requestId: string | null;
  /** Its sound is being sent. */
  isOpen: boolean;
  transcript: Transcript;
  /** All its sound, for the case that the service doesn't get it. */
  chunks: string[];
  /** Whoever waits for its text looks again. */
  wake(): void;
}

/** What a service needs that only begins to write when everything is said. */
const BATCH_MS = 5000;
/** How long the end of a text may follow its beginning. */
const ENDING_MS = 2000;

/** Sends one stretch of speech after the other to the service, and publishes what comes back. */
export function createLiveSpeech(publish: (change: Partial<StreamingVoiceState>) => void) {
  const vadStateRef = { current: NO_VOICE };
  /** The last one; whatever comes for an earlier one is late. */
  let speech: Speech | null = null;
  let isBatch = false;

  function hear(own: Speech, event: TranscriptionEvent): void {
    if (own !== speech) return;
    if (event.type === 'vad') {
      vadStateRef.current = afterVoiceActivity(vadStateRef.current, event, clock.now());
      return;
    }
    own.transcript = afterTranscriptionEvent(own.transcript, event);
    own.wake();
    const { partial, final, error } = own.transcript;
    publish({ partialTranscript: own.isOpen ? partial : '', finalTranscript: final });
    if (event.type === 'error') publish({ error });
  }

  function cancel(own = speech): void {
    if (!own || own !== speech) return;
    speech = null;
    own.transcript = { ...own.transcript, hasEnded: true };
    own.wake();
    if (own.requestId) websocketService.cancelStreamingTranscription(own.requestId);
    publish(SILENCE);
  }

  return {
    vadStateRef,
    isBatchMode: () => isBatch,
    cancel,
    /** All but what was said to its end. */
    cancelUnfinished(): void {
      if (speech?.isOpen || !speech?.requestId) cancel();
    },

    /** Null when the service can't or doesn't want to listen, which `error` then says, or when it was ended meanwhile. */
    async open(vadGate?: true): Promise<Speech | null> {
      if (!websocketService.isConnected()) {
        console.warn('[StreamingVoice] Not connected');
        publish({ error: i18n.t('errors.voice.ws_not_connected') });
        return null;
      }
      cancel();
      publish({ ...SILENCE, error: null });
      vadStateRef.current = NO_VOICE;
      const own: Speech = {
        requestId: null,
        isOpen: false,
        transcript: NOTHING_UNDERSTOOD,
        chunks: [],
        wake() {},
      };
      speech = own;
      const { voiceEnablePunc, voiceEnableDdc } = useSettingsStore.getState().settings;
      const { success, requestId, streamMode, error } = await websocketService.startStreamingTranscription(
        {
          language: i18n.locale || 'en',
          audioFormat: 'pcm_16bit',
          enablePunc: voiceEnablePunc,
          enableDdc: voiceEnableDdc,
          ...(vadGate && { vadGate }),
        },
        (event) => hear(own, event),
      );
      if (own !== speech) {
        if (requestId) websocketService.cancelStreamingTranscription(requestId);
        return null;
      }
      if (!success || !requestId) {
        console.warn('[StreamingVoice] Refused:', error);
        publish({ error: error || i18n.t('errors.voice.start_transcription_failed') });
        return null;
      }
      isBatch = streamMode === 'input';
      own.requestId = requestId;
      own.isOpen = true;
      return own;
    },

    send(chunk: string): void {
      if (!chunk || !speech?.isOpen) return;
      publish({ streamingAudioLevel: calculateAudioLevelFromPCM(chunk) });
      speech.chunks.push(chunk);
      websocketService.sendTranscriptionAudio(chunk, false);
    },

    /** From now on no sound of it is sent. */
    close(): Speech | null {
      if (!speech?.isOpen) return null;
      speech.isOpen = false;
      publish({ isStreamingActive: false, streamingAudioLevel: 0 });
      return speech;
    },

    /** The text of a closed speech, as soon as there is enough of it and at the latest after that time. */
    async textOf(own: Speech, isEnough: (transcript: Transcript) => unknown, ms: number) {
      websocketService.stopStreamingTranscription();
      await whenHeard(own, isEnough, isBatch ? BATCH_MS : ms);
      publish({ partialTranscript: '' });
      return own.transcript.latest.trim() || null;
    },

    /** What became of the closed speech: its whole text, or the sound that the service didn't get to its end. */
    async ending(): Promise<{ text: string; unheard?: string[] }> {
      const own = speech;
      if (!own) return { text: '' };
      await whenHeard(own, ({ hasEnded }) => hasEnded, ENDING_MS);
      const { latest, hasEnded, error } = own.transcript;
      if (hasEnded && error === null) return { text: latest.trim() };
      cancel(own);
      return { text: latest.trim(), unheard: own.chunks };
    },
  };
}

/** Waits until enough of a speech is understood, or for that time. */
function whenHeard(own: Speech, isEnough: (transcript: Transcript) => unknown, ms: number): Promise<void> {
  return new Promise((resolve) => {
    const end = () => {
      clock.clearTimeout(timer);
      own.wake = () => {};
      resolve();
    };
    const timer = clock.setTimeout(end, ms);
    own.wake = () => {
      if (isEnough(own.transcript)) end();
    };
    own.wake();
  });
}
