import type { Area } from '../core/area';

export const chat: Area = {
  name: 'chat',
  socketHandlers: () => ({
    'chat:turn:start': (_socket, _turn, answer) =>
      answer({ success: false, error: 'The assistant is not available on this service yet' }),
  }),
};
