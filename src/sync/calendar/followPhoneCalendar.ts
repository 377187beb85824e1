import type { StartPart } from '@/platform/runPart';

/** Not built yet: keeps tasks and the phone's calendar in step. */
export const followPhoneCalendar: StartPart = () => undefined;
