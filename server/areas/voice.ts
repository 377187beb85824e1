import type { Area } from '../core/area';
import { callHandlers } from './voice/callHandlers';
import { CALL_TIME_MIGRATIONS, callTimeScene } from './voice/callTime';
import { liveTranscription } from './voice/liveTranscription';
import { roomEndpoints } from './voice/roomEndpoints';
import { speechEndpoints } from './voice/speechEndpoints';
import { serveSpeech } from './voice/speechFiles';
import { serveTestVoice } from './voice/testVoice';

/** Speaking and listening, also in calls: over the live connection, or in the rooms of a LiveKit server. */
export const voice: Area = {
  name: 'voice',
  migrations: CALL_TIME_MIGRATIONS,
  endpoints: (service) => [...speechEndpoints(service), ...roomEndpoints(service)],
  routes(app, service) {
    serveSpeech(app, service);
    serveTestVoice(app, service);
  },
  socketHandlers: (service) => ({ ...liveTranscription(service), ...callHandlers(service) }),
  scenes: { everyday: callTimeScene, heavy: callTimeScene },
};
