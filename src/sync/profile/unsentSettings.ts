import type { StartPart } from '@/platform/runPart';

/** Not built yet: sends the settings again that were changed while the service could not be reached. */
export const sendUnsentSettings: StartPart = () => undefined;
