import type { Dose } from '@/domain/health/medication';
import { checkOffMedication, uncheckMedication } from '@/services/health/medicationApi';
import { requestQueue } from '@/sync/requestQueue';
import type { WriteHandler } from '@/sync/writeHandlers';
import { keepSentDose } from './healthDay';

/** Writes of one dose leave in their order, so that the last tap counts. */
const enqueue = (type: 'med_check' | 'med_uncheck', dose: Dose) =>
  requestQueue.enqueue(type, dose, { line: `dose ${dose.planId} ${dose.date} ${dose.timeSlot}` });

export const enqueueMedicationCheck = (planId: number, timeSlot: string, date: string): Promise<string> =>
  enqueue('med_check', { planId, timeSlot, date });

export const enqueueMedicationUncheck = (planId: number, timeSlot: string, date: string): Promise<string> =>
  enqueue('med_uncheck', { planId, timeSlot, date });

export const doseCheckWrite: WriteHandler<Dose> = {
  // Its plan is gone.
  alreadyDone: [404],
  async send(dose, options) {
    await checkOffMedication(dose, options);
    await keepSentDose(dose, true);
  },
};

export const doseUncheckWrite: WriteHandler<Dose> = {
  async send(dose, options) {
    await uncheckMedication(dose, options);
    await keepSentDose(dose, false);
  },
};
