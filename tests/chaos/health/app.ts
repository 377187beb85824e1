/*
 * Gives the chaos test a device's cycle, health day and queue, and the writes that change them.
 * Opening loads the device's own data first and asks the server afterwards. A write refused for
 * good is printed in the words that the run searches its diary for.
 */
import { getCycleSettings, syncCycleFromServer, useCycle } from '@/sync/health/cycle';
import { fetchHealthDay, openHealthDay, useHealthDay } from '@/sync/health/healthDay';
import { onWriteRefused } from '@/sync/refusedWrites';
import { requestQueue } from '@/sync/requestQueue';
import { DAY, REFUSED } from './keeper';

// What health screens do on a device of the chaos test.

export { changeCycleDay } from '@/sync/health/cycle';
export { enqueueMedicationUncheck, takeDose } from '@/sync/health/doseWrites';
export { enqueueWaterLog } from '@/sync/health/waterWrite';
export * from '../app';

onWriteRefused(() => console.log(REFUSED));

let isOpen = false;
export const cycle = () => useCycle.getState().settings;
export const day = () => useHealthDay.getState().summary;
export const queue = () => requestQueue.getSnapshot();
/** The screens show what the device knows. */
export const isShown = () => isOpen;

async function open(): Promise<void> {
  await Promise.all([getCycleSettings(), openHealthDay(DAY)]);
  // Set before the server is asked, so that the keeper can act and check while those answers are
  // still under way.
  isOpen = true;
  await Promise.all([syncCycleFromServer(), fetchHealthDay(DAY).catch(() => undefined)]);
}
export const refresh = { open, done: open, templates: open, steps: open };
