import { pushes } from '../../../../src/domain/socket/protocol';
import type { Service } from '../../../core/area';
import { refuse } from '../../../core/endpoint';
import type { AppSocket } from '../../../core/sockets';
import { speak } from '../../voice/speechFiles';
import type { Line } from '../streamTurns';
import type { TurnInput } from '../turnInput';
import { sceneNamed } from '.';

/** Breaks a live connection in the way that the scene asks for; what the turn does is not touched. */
export function faultyLine(service: Service, line: Line, socket: AppSocket, input: TurnInput): Line {
  const scene = sceneNamed(input.message) ?? '';
  if (scene === 'refuse start') throw refuse(503, 'No streams today');
  if (scene === 'server voice') return serverVoice(service, line, socket, input.clientMessageId);
  const faults: Record<string, Partial<Line>> = {
    duplicate: {
      accept() {
        line.accept();
        line.tell({ type: 'error', error: 'Already running', code: 'DUPLICATE_REQUEST_IN_FLIGHT' });
      },
      tell() {},
    },
    drop: {
      tell(event) {
        // In the middle of the reply.
        if (event.type === 'chunk' && (event.accumulated ?? '').length > 15) socket.conn.close();
        line.tell(event);
      },
    },
    'drop at once': { tell: () => void socket.conn.close() },
    hang: { tell: (event) => event.type !== 'complete' && line.tell(event) },
  };
  return { ...line, ...faults[scene] };
}

/** The service speaks the reply itself, sentence by sentence; of every second one it leaves the sound to the app. */
function serverVoice(service: Service, line: Line, socket: AppSocket, clientMessageId = ''): Line {
  async function say(text: string): Promise<void> {
    const sentences = text.match(/[^.!?。！？]+[.!?。！？]*/g) ?? [];
    for (const [at, sentence] of sentences.entries()) {
      const audioUrl = at % 2 ? null : await speak(service, socket.data.user.id, sentence);
      const segment = { clientMessageId, text: sentence.trim(), final: false };
      socket.emit(pushes.voiceSpeech, audioUrl ? { ...segment, audioUrl } : segment);
    }
    socket.emit(pushes.voiceSpeech, { clientMessageId, text: '', final: true });
  }

  return {
    ...line,
    tell(event) {
      if (event.type === 'complete') void say(event.response ?? '');
      const spoken = { ...event, serverSpeech: true };
      line.tell(spoken);
    },
  };
}
