import { randomUUID } from 'node:crypto';
import { pushes, type TranscriptionEvent } from '../../../src/domain/socket/protocol';
import type { Service } from '../../core/area';
import type { AppSocket, SocketHandlers } from '../../core/sockets';
import { hearingOf } from './hearing';

interface Transcription {
  socket: AppSocket;
  text: string;
  isLive: boolean;
  failure: string | undefined;
  tellsVoice: boolean;
  /** Chunks of 100 ms, and those in which somebody speaks. */
  chunks: number;
  loud: number;
  isSpeaking: boolean;
}

const CHUNKS_A_WORD = 3;
const LOUD = 0.02;

/** Speech that is understood while it is spoken. */
export function liveTranscription(service: Service): SocketHandlers {
  const open = new Map<string, Transcription>();
  const find = (socket: AppSocket, requestId: string) => {
    const found = open.get(requestId);
    return found?.socket === socket ? found : undefined;
  };

  return {
    'transcription:start'(socket, options, answer) {
      const { text, streamMode, refusal, failure } = hearingOf(service, options?.language);
      if (refusal) return answer({ success: false, error: refusal });
      const requestId = randomUUID();
      const isLive = streamMode === 'bidirectional';
      const tellsVoice = options?.vadGate === true;
      open.set(requestId, {
        socket,
        text,
        isLive,
        failure,
        tellsVoice,
        chunks: 0,
        loud: 0,
        isSpeaking: false,
      });
      socket.once('disconnect', () => open.delete(requestId));
      answer({ success: true, requestId, streamMode });
    },

    'transcription:audio'(socket, { requestId, chunk }) {
      const current = find(socket, requestId);
      if (!current) return;
      const tell = (event: TranscriptionEvent) =>
        socket.emit(pushes.transcriptionEvent, { requestId, event });
      if (current.failure) {
        open.delete(requestId);
        return tell({ type: 'error', error: current.failure });
      }
      const isSpeaking = loudnessOf(chunk) > LOUD;
      current.chunks++;
      if (isSpeaking) current.loud++;
      if (current.tellsVoice && isSpeaking !== current.isSpeaking) {
        tell({ type: 'vad', speaking: isSpeaking, confirmed: current.loud > 1 });
      }
      current.isSpeaking = isSpeaking;
      if (!current.isLive || current.chunks % CHUNKS_A_WORD) return;
      const text = beginning(current.text, current.chunks / CHUNKS_A_WORD);
      if (text) tell({ type: 'partial', text, isFinal: false });
    },

    'transcription:stop'(socket, { requestId }) {
      const current = find(socket, requestId);
      if (!current) return;
      open.delete(requestId);
      socket.emit(pushes.transcriptionEvent, { requestId, event: { type: 'final', text: current.text } });
      socket.emit(pushes.transcriptionEvent, { requestId, event: { type: 'ended' } });
    },

    'transcription:cancel'(socket, { requestId }) {
      if (find(socket, requestId)) open.delete(requestId);
    },
  };
}

const segmenter = new Intl.Segmenter(undefined, { granularity: 'word' });

function beginning(text: string, words: number): string {
  const ends = [...segmenter.segment(text)]
    .filter(({ isWordLike }) => isWordLike)
    .map(({ index, segment }) => index + segment.length);
  return text.slice(0, ends[Math.min(words, ends.length) - 1] ?? 0);
}

/** Root mean square of 16-bit sound, from 0 to 1. */
function loudnessOf(base64: string): number {
  const bytes = Buffer.from(base64, 'base64');
  const count = bytes.length >> 1;
  let sum = 0;
  for (let i = 0; i < count; i++) sum += (bytes.readInt16LE(i * 2) / 32768) ** 2;
  return count ? Math.sqrt(sum / count) : 0;
}
