import { pushes } from '../../src/domain/socket/protocol';
import type { Area } from '../core/area';
import { every } from '../core/every';
import { coachEndpoints } from './focus/coachEndpoints';
import { focusActions } from './focus/focusActions';
import { focusSettings } from './focus/focusSettings';
import { focusPuller, historyEndpoints } from './focus/historyEndpoints';
import { focusScenes } from './focus/scenes';
import { sessionEndpoints } from './focus/sessionEndpoints';
import { focusMigrations } from './focus/sessionStore';
import { statisticsEndpoints } from './focus/statisticsEndpoints';
import { endTeller } from './focus/tellEnds';

const LOOK_EVERY_MS = 3000;

export const focus: Area = {
  name: 'focus',
  migrations: focusMigrations,
  scenes: focusScenes,
  pullers: (service) => ({ focus: focusPuller(service) }),
  endpoints(service) {
    const settings = focusSettings(service.db);
    return [
      settings.endpoint,
      ...sessionEndpoints(service, focusActions(service)),
      ...historyEndpoints(service),
      ...statisticsEndpoints(service, settings.settingsOf),
      ...coachEndpoints(service),
    ];
  },
  async resume(service) {
    if (service.settings.test) return;
    const tellEnds = endTeller(service);
    every(LOOK_EVERY_MS, service, tellEnds);
  },
  socketHandlers(service) {
    const actions = focusActions(service);
    return {
      'focus:request_state': (socket) =>
        socket.emit(pushes.focusContext, actions.context(socket.data.user.id)),
      // Sessions are changed by requests, which come through however bad the line is.
      focus_action: (_socket, _action, answer) =>
        answer?.({ success: false, error: 'Focus sessions are changed by requests' }),
    };
  },
};
