import type { Area } from '../core/area';

const error = 'Speech is not available on this service';

/** Calls and live transcription need a speech provider; until there is one, every start is refused at once. */
export const voice: Area = {
  name: 'voice',
  socketHandlers: () => ({
    'voice:session:start': (_socket, _options, answer) => answer({ success: false, error }),
    'transcription:start': (_socket, _options, answer) => answer({ success: false, error }),
  }),
};
