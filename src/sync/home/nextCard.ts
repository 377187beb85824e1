import type { StartPart } from '@/platform/runPart';

/** Not built yet: sees to it that a fresh card is there whenever the user asks what is next. */
export const keepNextCardReady: StartPart = () => undefined;
