import { i18n } from '@/i18n';
import { grantGoogleScope } from '@/services/auth/googleAccount';
import { apiClient } from '@/services/http/apiClient';
import { demandPayload } from '@/services/http/payloadOf';

export interface GoogleCalendarSyncStatus {
  /** Whether the service may use the user's Google calendars. */
  connected: boolean;
  enabled: boolean;
  calendarId: string | null;
  calendarSummary: string | null;
}

export interface GoogleCalendarEntry {
  id: string;
  summary: string;
  primary: boolean;
}

interface GoogleCalendarSyncResult {
  success: boolean;
  errors: string[];
}

type Settings = Pick<GoogleCalendarSyncStatus, 'calendarId' | 'calendarSummary' | 'enabled'>;

const PATH = '/api/calendar-sync/google';
const SCOPE = 'https://www.googleapis.com/auth/calendar.events';

const ask = <Payload>(request: Promise<{ data: unknown }>): Promise<Payload> =>
  demandPayload('errors.api.request_failed', request);

/** The service itself keeps the tasks and a Google calendar in step; the app connects the two and asks for its runs. */
export const googleCalendarSyncService = {
  getStatus: () => ask<GoogleCalendarSyncStatus>(apiClient.get(`${PATH}/status`)),

  async connect(): Promise<void> {
    const grant = await grantGoogleScope(SCOPE);
    if (!grant) throw new Error(i18n.t('errors.calendar_auth_cancelled'));
    await ask(apiClient.post(`${PATH}/connect`, { ...grant, scope: SCOPE }));
  },

  listCalendars: () => ask<GoogleCalendarEntry[]>(apiClient.get(`${PATH}/calendars`)),
  updateSettings: (settings: Settings) =>
    ask<GoogleCalendarSyncStatus>(apiClient.put(`${PATH}/settings`, settings)),
  sync: () => ask<GoogleCalendarSyncResult>(apiClient.post(`${PATH}/sync`)),
};
