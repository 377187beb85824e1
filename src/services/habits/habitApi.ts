import type { Habit, HabitHeatmap, HabitInput, HabitLogPage, HabitLogResult } from '@/domain/habits/habit';
import type { HabitDayKey } from '@/domain/habits/habitDay';
import type { MessageKey } from '@/i18n';
import { apiClient, type RequestOptions } from '@/services/http/apiClient';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';

// What the service offers for habits, as it is; `sync/habits` decides what waits for the network.

/** A tap says when and on which of the user's days it was made, for it may reach the service on another one. */
export interface TapTime {
  /** Stays with the tap however often it is sent. */
  opId: string;
  date: HabitDayKey;
  at: string;
}

export interface HabitOrder {
  habitIds: number[];
  clientUpdatedAt: string;
}

/** The habit as the change has left it. */
interface WithHabit {
  habit?: Habit;
}

export const habitApi = {
  list: () => demandPayload<Habit[]>('errors.api.fetch_failed', apiClient.get('/api/habits')),
  listArchived: async () =>
    (await payloadOf<Habit[]>('errors.api.fetch_failed', apiClient.get('/api/habits/archived'))) ?? [],
  get: (id: number) => demandPayload<Habit>('errors.api.fetch_failed', apiClient.get(`/api/habits/${id}`)),

  /** `localId` lets the service know the habit again when its answer was lost. */
  create: (input: HabitInput & { localId: number; clientUpdatedAt: string }, options?: RequestOptions) =>
    demandPayload<Habit>('errors.api.create_failed', apiClient.post('/api/habits', input, options)),
  update: (
    id: number,
    changes: Partial<HabitInput> & { clientUpdatedAt?: string },
    options?: RequestOptions,
  ) => demandPayload<Habit>('errors.api.update_failed', apiClient.put(`/api/habits/${id}`, changes, options)),
  remove: (id: number, options?: RequestOptions) =>
    payloadOf('errors.api.delete_failed', apiClient.delete(`/api/habits/${id}`, options)),
  archive: (id: number) =>
    payloadOf<Habit>('errors.api.update_failed', apiClient.post(`/api/habits/${id}/archive`)),
  unarchive: (id: number) =>
    payloadOf<Habit>('errors.api.update_failed', apiClient.post(`/api/habits/${id}/unarchive`)),
  reorder: (order: HabitOrder, options?: RequestOptions) =>
    payloadOf('errors.api.update_failed', apiClient.put('/api/habits/reorder', order, options)),

  async log(
    id: number,
    body: { note?: string } & Partial<TapTime>,
    options?: RequestOptions,
  ): Promise<HabitLogResult & WithHabit> {
    const request = apiClient.post(`/api/habits/${id}/log`, body, options);
    const entry = await payloadOf<Partial<HabitLogResult> & WithHabit>('errors.api.save_failed', request);
    return { entryId: entry?.entryId ?? null, logDate: entry?.logDate ?? null, habit: entry?.habit };
  },
  async decrement(id: number, tap: TapTime, options?: RequestOptions): Promise<WithHabit> {
    const request = apiClient.post(`/api/habits/${id}/log/decrement`, tap, options);
    return (await payloadOf<WithHabit>('errors.api.delete_failed', request)) ?? {};
  },
  async removeLog(id: number): Promise<WithHabit> {
    const request = apiClient.delete(`/api/habits/${id}/log`);
    return (await payloadOf<WithHabit>('errors.api.delete_failed', request)) ?? {};
  },
  saveNote: (entryId: number, note: string) =>
    payloadOf('errors.api.save_failed', apiClient.patch(`/api/habits/log/entries/${entryId}`, { note })),

  /** The whole history of one habit. */
  heatmap: async (id: number) =>
    (await ask<HabitHeatmap>('errors.api.fetch_failed', `/api/habits/${id}/stats`)) ?? {},
  /** Those of all active habits by their ids. */
  heatmaps: async () =>
    (await ask<Record<string, HabitHeatmap>>('errors.api.batch_failed', '/api/habits/stats/all')) ?? {},

  async entries(id: number, cursor: string | null | undefined, limit: number): Promise<HabitLogPage> {
    const params = { limit, ...(cursor && { cursor }) };
    const request = apiClient.get(`/api/habits/${id}/log/entries`, { params });
    const page = await payloadOf<Partial<HabitLogPage>>('errors.api.fetch_failed', request);
    return { entries: page?.entries ?? [], nextCursor: page?.nextCursor ?? null };
  },
};

const ask = <T>(fallback: MessageKey, path: string) => payloadOf<T>(fallback, apiClient.get(path));
