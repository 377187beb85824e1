import type { ServerChatMessage } from '../../../src/domain/chat/serverMessage';
import { type ChatStreamEvent, pushes, requests } from '../../../src/domain/socket/protocol';
import type { TestServer } from '../../testServer';

type ToldMessage = ServerChatMessage & { id: string; text: string; metadata: Record<string, unknown> };

let turns = 0;

/** For tests: what a device does in the chat, by plain requests and over the live connection. */
export async function chatDevice(server: TestServer, account?: { token: string }) {
  const device = await server.device(account);

  return {
    ...device,
    say: (message: string, more?: object) => device.ask('POST', 'ai/chat', { message, ...more }),
    /** The oldest first. */
    history: async (query = ''): Promise<ToldMessage[]> =>
      (await device.ask('GET', `ai/chat/history?${query}`)).history
        .map((message: { parts: [{ text: string }] }) => ({ ...message, text: message.parts[0].text }))
        .reverse(),

    /** A live connection; `stream` answers the turn's events once it has ended or the connection has. */
    async connect(clientId = '') {
      const socket = await device.connect(clientId);
      return {
        socket,
        async stream(message: string, more?: object, onEvent?: (event: ChatStreamEvent) => void) {
          const turnId = `turn-${++turns}`;
          const events: ChatStreamEvent[] = [];
          const ended = new Promise<void>((resolve) => {
            socket.on(pushes.chatTurnEvent, (told: { turnId: string; event: ChatStreamEvent }) => {
              if (told.turnId !== turnId) return;
              events.push(told.event);
              onEvent?.(told.event);
              if (told.event.type === 'complete' || told.event.type === 'error') resolve();
            });
            socket.once('disconnect', () => resolve());
          });
          const request = { message, ...more };
          const answer = await socket.emitWithAck(requests.chatTurnStart, { turnId, request });
          if (answer.success) await ended;
          return { answer, events, last: events.at(-1) as Extract<ChatStreamEvent, { type: 'complete' }> };
        },
      };
    },
  };
}
