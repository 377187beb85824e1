import { z } from 'zod';
import { voiceCallStartMs } from '../../../src/domain/voice/voiceSessionId';
import type { Service } from '../../core/area';
import type { SocketHandlers } from '../../core/sockets';
import { noteCallTimes } from '../chat/noteCallTimes';
import { callTimeOf } from './callTime';

const summary = z.object({ voiceSessionId: z.string().min(1), startedAt: z.number(), endedAt: z.number() });

/** What a call over the live connection needs beside the chat; calls in rooms only tell their end here. */
export function callHandlers(service: Service): SocketHandlers {
  const callTime = callTimeOf(service);
  const noteTimes = noteCallTimes(service);
  return {
    'voice:session:start': (socket, _options, answer) =>
      answer({ success: true, quota: callTime.begin(socket) }),
    'voice:session:end'(socket, told) {
      callTime.end(socket);
      const { data } = summary.safeParse(told);
      if (!data) return;
      const { voiceSessionId, startedAt, endedAt } = data;
      // A call in a room begins with its answer; one that began with its id was counted here, or never answered.
      if (startedAt !== voiceCallStartMs(voiceSessionId))
        callTime.add(socket.data.user.id, endedAt - startedAt);
      noteTimes(socket.data.user.id, data);
    },
  };
}
