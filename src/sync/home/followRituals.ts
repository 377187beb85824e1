import type { StartPart } from '@/platform/runPart';

/** Not built yet: takes in what other devices and the assistant change in the rituals. */
export const followRituals: StartPart = () => undefined;
