import type { StartPart } from '@/platform/runPart';

/** Not built yet: takes in what other devices and the assistant change in the fridge. */
export const followFridge: StartPart = () => undefined;
