import { websocketService } from '@/services/socket/websocketService';
import { useRitualsStore } from '@/store/home/rituals';
import { rituals } from './rituals';

/** Takes in what other devices and the assistant change in the rituals. */
export function followRituals(): () => void {
  return websocketService.onRitualsUpdate(({ payload }, { fromSelf }) => {
    // This device has the answer to its own change.
    if (fromSelf) return;
    if (payload.event === 'ritual_upserted') void rituals.takeIn([payload.ritual]);
    else if (payload.event === 'ritual_deleted') void rituals.takeIn([], [payload.ritualId]);
    else if (payload.event === 'checkin_config') useRitualsStore.setState({ checkinConfig: payload.config });
    else if (payload.event === 'supervision_config')
      useRitualsStore.setState({ supervisionConfig: payload.config });
  });
}
