import { z } from 'zod';
import { timeZone } from '../../auth/accountRecord';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint } from '../../core/endpoint';
import { userDays } from '../tasks/userDay';
import { deck } from './deck';

const body = z.object({ cardId: z.string(), date: z.string() });

export function cardEndpoints(service: Service): Endpoint[] {
  const cards = deck(service);
  const daysOf = userDays(service.db);
  return [
    endpoint({
      method: 'POST',
      path: '/api/ai/action-cards/next',
      body: z.object({ excludeCardIds: z.array(z.string()).max(50).default([]) }),
      handle({ user, body, headers, afterwards }) {
        // The device drops a card of another day than its own.
        const zone = timeZone.safeParse(headers.get('x-app-timezone')).data ?? daysOf(user.id).zone;
        afterwards(() => cards.thinkAhead(user.id, zone));
        return cards.next(user.id, zone, body.excludeCardIds);
      },
    }),
    endpoint({
      method: 'POST',
      path: '/api/ai/action-cards/decompose',
      body,
      handle: ({ user, body, push }) => ({
        subtasks: cards.decompose(user.id, body.cardId, body.date, push),
      }),
    }),
    endpoint({
      method: 'POST',
      path: '/api/ai/action-cards/complete',
      body,
      handle: ({ user, body, push }) => cards.complete(user.id, body.cardId, body.date, push),
    }),
    endpoint({
      method: 'POST',
      path: '/api/ai/action-cards/skip',
      body,
      handle: ({ user, body }) => cards.skip(user.id, body.cardId, body.date),
    }),
  ];
}
