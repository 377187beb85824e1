import type { VoiceTurnTiming } from '@/domain/socket/protocol';
import { clock } from '@/platform/clock';
import { websocketService } from '@/services/socket/websocketService';
import { getSpeechPreferences } from './speechPreferences';

/** The moments of a spoken turn, from the end of what the user says to the first sound of the reply. */
type Moment =
  'speechEnd' | 'endpoint' | 'transcript' | 'firstChunk' | 'firstSentence' | 'ttsReady' | 'playing';

interface VoiceTurn {
  voiceSessionId: string;
  marks: Partial<Record<Moment, number>>;
  transcriptChars?: number;
}

let open: VoiceTurn | null = null;

/** To be called once the user is taken to have finished, who fell silent at `speechEndMs`. */
export function beginVoiceTurn(voiceSessionId: string, speechEndMs: number): void {
  flushVoiceTurn();
  const endpoint = clock.now();
  open = { voiceSessionId, marks: { endpoint, speechEnd: Math.min(speechEndMs, endpoint) } };
}

export function markVoiceTurnTranscript(characters: number): void {
  if (!open) return;
  open.marks.transcript = clock.now();
  open.transcriptChars = characters;
}

/** The first time counts, and nothing before the transcript: that belongs to an earlier reply. */
export function markVoiceTurn(moment: Exclude<Moment, 'speechEnd' | 'endpoint' | 'transcript'>): void {
  if (!open?.marks.transcript || open.marks[moment]) return;
  open.marks[moment] = clock.now();
  if (moment === 'playing') flushVoiceTurn();
}

export function discardVoiceTurn(): void {
  open = null;
}

/** Reports the turn as far as it came. */
export function flushVoiceTurn(): void {
  if (!open) return;
  const { marks, ...turn } = open;
  open = null;
  const span = (from: Moment, to: Moment) => {
    const [start, end] = [marks[from], marks[to]];
    return start === undefined || end === undefined ? undefined : end - start;
  };
  const report: VoiceTurnTiming = {
    ...turn,
    platform: 'android',
    voice: getSpeechPreferences().voice,
    completed: marks.playing !== undefined,
    endpointMs: span('speechEnd', 'endpoint'),
    asrMs: span('endpoint', 'transcript'),
    firstChunkMs: span('transcript', 'firstChunk'),
    firstSentenceMs: span('firstChunk', 'firstSentence'),
    ttsMs: span('firstSentence', 'ttsReady'),
    playbackMs: span('ttsReady', 'playing'),
    totalMs: span('speechEnd', 'playing'),
  };
  // Socket.IO's JSON leaves out what is undefined.
  websocketService.reportVoiceTurnTiming(report);
}
