import { z } from 'zod';
import { pushes } from '../../../src/domain/socket/protocol';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint } from '../../core/endpoint';
import { checkinChanges, ritualSettings, supervisionChanges } from './ritualSettings';

export function settingsEndpoints({ db }: Service): Endpoint[] {
  const settings = ritualSettings(db);
  return [
    endpoint({
      method: 'GET',
      path: '/api/checkin/config',
      handle: ({ user }) => settings.checkinOf(user.id),
    }),
    endpoint({
      method: 'PATCH',
      path: '/api/checkin/config',
      body: checkinChanges,
      handle: ({ user, body, push }) => settings.changeCheckin(user.id, body, push),
    }),

    endpoint({
      method: 'GET',
      path: '/api/supervision/config',
      handle: ({ user }) => settings.supervisionOf(user.id),
    }),
    endpoint({
      method: 'PATCH',
      path: '/api/supervision/config',
      body: supervisionChanges,
      handle({ user, body, push }) {
        const config = settings.changeSupervision(user.id, body);
        push(pushes.ritualsUpdate, { payload: { event: 'supervision_config', config } });
        return config;
      },
    }),
    endpoint({
      method: 'GET',
      path: '/api/supervision/config/current',
      handle: ({ user }) => settings.supervisedTask(user.id),
    }),
    endpoint({
      method: 'POST',
      path: '/api/supervision/config/switch',
      body: z.object({ taskId: z.number() }),
      handle({ user, body, push }) {
        settings.supervise(user.id, body.taskId);
        const config = settings.supervisionOf(user.id);
        push(pushes.ritualsUpdate, { payload: { event: 'supervision_config', config } });
        return settings.supervisedTask(user.id);
      },
    }),
  ];
}
