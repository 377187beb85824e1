import type { Service } from '../../../core/area';
import { refuse } from '../../../core/endpoint';
import type { AppSocket } from '../../../core/sockets';
import type { Line } from '../streamTurns';
import type { TurnInput } from '../turnInput';
import { sceneNamed } from '.';
import { serverVoice } from './serverVoice';

/** Breaks a live connection in the way that the scene asks for; what the turn does is not touched. */
export function faultyLine(service: Service, line: Line, socket: AppSocket, input: TurnInput): Line {
  switch (sceneNamed(input.message)) {
    case 'refuse start':
      throw refuse(503, 'No streams today');
    case 'duplicate':
      return {
        accept() {
          line.accept();
          line.tell({ type: 'error', error: 'Already running', code: 'DUPLICATE_REQUEST_IN_FLIGHT' });
        },
        tell() {},
      };
    case 'drop':
      return {
        ...line,
        tell(event) {
          // In the middle of the reply.
          if (event.type === 'chunk' && (event.accumulated ?? '').length > 15) socket.conn.close();
          line.tell(event);
        },
      };
    case 'drop at once':
      return { ...line, tell: () => void socket.conn.close() };
    case 'server voice':
      return serverVoice(service, line, socket, input.clientMessageId);
    case 'hang':
      return {
        ...line,
        tell(event) {
          if (event.type !== 'complete') line.tell(event);
        },
      };
    default:
      return line;
  }
}
