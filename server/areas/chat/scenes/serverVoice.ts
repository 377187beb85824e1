import { pushes } from '../../../../src/domain/socket/protocol';
import type { Service } from '../../../core/area';
import type { AppSocket } from '../../../core/sockets';
import { speak } from '../../voice/speechFiles';
import type { Line } from '../streamTurns';

/** The service speaks the reply itself, sentence by sentence; of every second one it leaves the sound to the app. */
export function serverVoice(service: Service, line: Line, socket: AppSocket, clientMessageId = ''): Line {
  async function say(text: string): Promise<void> {
    const sentences = text.match(/[^.!?。！？]+[.!?。！？]*/g) ?? [];
    for (const [at, sentence] of sentences.entries()) {
      const audioUrl = at % 2 ? null : await speak(service.settings, socket.data.user.id, sentence);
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
