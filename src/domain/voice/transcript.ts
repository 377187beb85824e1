import type { TranscriptionEvent } from '@/domain/socket/protocol';

/** What the service has understood so far; every text that it sends is the whole one. */
export interface Transcript {
  latest: string;
  partial: string;
  final: string;
  /** The last partial text that it was sure of. */
  segment: string;
  /** Nothing more comes. */
  hasEnded: boolean;
  error: string | null;
}

export const NOTHING_UNDERSTOOD: Transcript = {
  latest: '',
  partial: '',
  final: '',
  segment: '',
  hasEnded: false,
  error: null,
};

export function afterTranscriptionEvent(transcript: Transcript, event: TranscriptionEvent): Transcript {
  switch (event.type) {
    case 'partial': {
      const { text, isFinal } = event;
      if (!text) return transcript;
      const partial = isFinal ? '' : text;
      return { ...transcript, latest: text, partial, segment: isFinal ? text : transcript.segment };
    }
    case 'final': {
      const final = event.text || transcript.segment;
      return { ...transcript, latest: event.text || transcript.latest, final, partial: '', hasEnded: true };
    }
    case 'error':
      return { ...transcript, error: event.error, hasEnded: true };
    case 'ended':
      return { ...transcript, hasEnded: true };
    default:
      return transcript;
  }
}

/** Whether somebody speaks, as the service hears it. */
export interface VadState {
  /** It has said something about it at all. */
  seen: boolean;
  speaking: boolean;
  /** It was sure at least once. */
  speechConfirmed: boolean;
  /** When the speaking stopped last; 0 before that. */
  silenceSince: number;
}

export const NO_VOICE: VadState = { seen: false, speaking: false, speechConfirmed: false, silenceSince: 0 };

export const afterVoiceActivity = (
  state: VadState,
  { speaking, confirmed }: { speaking: boolean; confirmed: boolean },
  now: number,
): VadState => ({
  seen: true,
  speaking,
  speechConfirmed: state.speechConfirmed || confirmed,
  silenceSince: state.speaking && !speaking ? now : state.silenceSince,
});

/** Adds what was said to what is written already. */
export const withTranscript = (text: string, said: string | null | undefined): string =>
  said ? `${text}${text && ' '}${said}` : text;

/** Puts the whole of what was said in the place of its beginning, unless somebody has gone on writing since. */
export const withWholeTranscript = (text: string, beginning: string, whole: string): string =>
  text.endsWith(beginning) ? text.slice(0, text.length - beginning.length) + whole : text;
