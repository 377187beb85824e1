import type { Dose, HealthSummary, MedicationCheck } from '@/domain/health/medication';
import { apiClient, type RequestOptions } from '@/services/http/apiClient';
import { pathId } from '@/services/http/pathId';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';

/** What the service knows of a day's health. */
export const getHealthSummary = (date: string): Promise<HealthSummary> =>
  demandPayload('errors.api.fetch_failed', apiClient.get('/api/health/summary', { params: { date } }));

export const checkOffMedication = (dose: Dose, options?: RequestOptions): Promise<MedicationCheck | null> =>
  payloadOf('errors.api.update_failed', tell('check', dose, options));

export const uncheckMedication = (dose: Dose, options?: RequestOptions): Promise<unknown> =>
  payloadOf('errors.api.update_failed', tell('uncheck', dose, options));

const tell = (what: 'check' | 'uncheck', { planId, date, timeSlot }: Dose, options?: RequestOptions) =>
  apiClient.post(`/api/health/medication-plans/${pathId(planId)}/${what}`, { date, timeSlot }, options);
