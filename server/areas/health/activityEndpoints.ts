import { z } from 'zod';
import { MOOD_CLASSIFICATIONS, type MoodClassification } from '../../../src/domain/health/mood';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint } from '../../core/endpoint';
import { activityStore, momentaryMood } from './activityStore';
import { day } from './day';

const query = z.object({ date: day });

/** What was measured, and the user's mood. Devices only read it: no phone uploads its activity yet. */
export function activityEndpoints({ db }: Service): Endpoint[] {
  const store = activityStore(db);
  return [
    endpoint({
      method: 'GET',
      path: '/api/health/activity',
      query: query.extend({ days: z.coerce.number().int().min(1).max(366).default(7) }),
      handle: ({ user, query: { date, days } }) => store.overview(user.id, date, days),
    }),
    endpoint({
      method: 'GET',
      path: '/api/health/activity/sleep',
      query,
      handle: ({ user, query }) => ({ segments: store.sleepStages(user.id, query.date) }),
    }),
    endpoint({
      method: 'GET',
      path: '/api/health/body-battery',
      query,
      handle: ({ user, query }) => store.battery(user.id, query.date),
    }),
    endpoint({
      method: 'POST',
      path: '/api/health/mood',
      body: z.object({
        classification: z.enum(Object.keys(MOOD_CLASSIFICATIONS) as MoodClassification[]),
        score: z.number().min(1).max(10),
        date: day,
      }),
      handle: ({ user, body: { classification, score, date } }) =>
        store.addMood(user.id, momentaryMood(date, score, classification)),
    }),
  ];
}
