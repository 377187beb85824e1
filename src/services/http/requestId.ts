import { randomBase36, randomUuid } from '@/platform/randomId';

export const REQUEST_ID = 'x-request-id';

/**
 * Names a request over all its attempts. The service answers a repeated id with its first reply, so that nothing
 * happens twice when an answer was lost.
 */
export const createRequestId = (): string => randomUuid() ?? randomBase36(24);
