import type { Area } from '../core/area';
import { serveHearingAid } from './voice/hearing';
import { liveTranscription } from './voice/liveTranscription';
import { speechEndpoints } from './voice/speechEndpoints';
import { serveSpeech } from './voice/speechFiles';

/** Speaking and listening; calls need a speech provider, and are refused until there is one. */
export const voice: Area = {
  name: 'voice',
  endpoints: speechEndpoints,
  routes(app, service) {
    serveSpeech(app, service.settings);
    serveHearingAid(app, service);
  },
  socketHandlers: (service) => ({
    ...liveTranscription(service),
    'voice:session:start': (_socket, _options, answer) =>
      answer({ success: false, error: 'Calls are not available on this service' }),
  }),
};
