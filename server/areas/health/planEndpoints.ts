import { z } from 'zod';
import { type Dose, isSameDose, type MedicationCheck } from '../../../src/domain/health/medication';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, gone, refuse } from '../../core/endpoint';
import { instant, recordId } from '../../core/input';
import { recordEndpoints } from '../../core/recordEndpoints';
import { iso } from '../../core/wallClock';
import { fileOf } from '../storage';
import { day } from './day';
import { doseStore } from './doseStore';
import { cutOutPill } from './pillCutout';
import { planRecords } from './planRecords';

const PATH = '/api/health/medication-plans';
const params = z.object({ id: recordId });

/** The plans, the doses that were taken of them, and the pictures of their pills. */
export function planEndpoints(service: Service): Endpoint[] {
  const plans = planRecords(service);
  const doses = doseStore(service.db);
  const find = (userId: string, id: number) => {
    const plan = plans.find(userId, id);
    if (!plan) throw gone();
    return plan;
  };
  const stored = (userId: string, dose: Dose) =>
    doses.ofWeek(userId, dose.date).find((taken) => isSameDose(taken, dose));
  const body = z.object({
    date: day,
    timeSlot: z.string().min(1).max(50),
    // By the device's own clock, as the day is.
    takenAt: instant.transform(iso).optional(),
    untakenAt: instant.transform(iso).optional(),
  });
  const dose = { params, body };
  return [
    endpoint({
      method: 'POST',
      path: `${PATH}/:id/check`,
      ...dose,
      handle({ user, params: { id }, body }): MedicationCheck {
        const taken = { planId: find(user.id, id).id, ...body };
        doses.take(user.id, taken);
        // Another device may have ticked it by a clock that is ahead.
        return stored(user.id, taken) ?? taken;
      },
    }),
    endpoint({
      method: 'POST',
      path: `${PATH}/:id/uncheck`,
      ...dose,
      /** Answers with the dose if it stays taken. */
      handle({ user, params: { id }, body }): MedicationCheck | null {
        const untaken = { planId: id, ...body };
        doses.takeBack(user.id, untaken);
        return stored(user.id, untaken) ?? null;
      },
    }),
    endpoint({
      method: 'POST',
      path: `${PATH}/:id/pill-photo`,
      params,
      body: z.object({ url: z.url() }),
      handle({ user, params: { id }, body: { url }, afterwards }) {
        const plan = find(user.id, id);
        if (!fileOf(service, user.id, url)) throw refuse(400, 'This is no picture of yours');
        const pending = plans.update(plan, { pillPhotoUrl: url, cutoutUrl: '', cutoutStatus: 'pending' });
        afterwards(() => cutOutPill(service, pending));
        return plans.told(pending);
      },
    }),
    ...recordEndpoints(PATH, plans),
  ];
}
