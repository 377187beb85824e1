import type { StartPart } from '@/platform/runPart';

/** Not built yet: queues again what a crash kept from being sent of the cabinet. */
export const queueUnsentSupplies: StartPart = () => undefined;
