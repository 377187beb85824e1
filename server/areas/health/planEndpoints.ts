import { z } from 'zod';
import type { MedicationCheck, UntakenDose } from '../../../src/domain/health/medication';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, gone, refuse } from '../../core/endpoint';
import { instant, recordId } from '../../core/input';
import { recordEndpoints } from '../../core/recordEndpoints';
import { iso } from '../../core/wallClock';
import { fileOf } from '../storage';
import { day } from './day';
import { doseTicks } from './doseTicks';
import { cutOutPill } from './pillCutout';
import { planRecords } from './planRecords';

const PATH = '/api/health/medication-plans';
const params = z.object({ id: recordId });

/** The plans, the doses that were taken of them, and the pictures of their pills. */
export function planEndpoints(service: Service): Endpoint[] {
  const plans = planRecords(service);
  const doses = doseTicks(service);
  const find = (userId: string, id: number) => {
    const plan = plans.find(userId, id);
    if (!plan) throw gone();
    return plan;
  };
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
      /** Answers with the dose as it stands then. */
      handle({ user, params: { id }, body }): MedicationCheck | UntakenDose {
        const taken = { planId: find(user.id, id).id, ...body };
        // A tick that waited for a network may be older than what another device did since.
        const last = doses.last(user.id, taken);
        if (last?.untakenAt && taken.takenAt && taken.takenAt <= last.untakenAt) return last;
        doses.take(user.id, taken);
        // Another device may have ticked it by a clock that is ahead.
        return doses.last(user.id, taken) ?? taken;
      },
    }),
    endpoint({
      method: 'POST',
      path: `${PATH}/:id/uncheck`,
      ...dose,
      handle({ user, params: { id }, body }): MedicationCheck | UntakenDose | null {
        const untaken = { planId: id, ...body };
        doses.takeBack(user.id, untaken);
        return doses.last(user.id, untaken) ?? null;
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
