import type { FocusSettings } from '@/domain/settings/appSettings';
import { apiClient } from '@/services/http/apiClient';
import { demandPayload } from '@/services/http/payloadOf';

/** Stores the given switches of the focus timer with the service. */
export const updateFocusSettings = (
  changes: Partial<FocusSettings> & { clientUpdatedAt?: string },
): Promise<FocusSettings> =>
  demandPayload('errors.api.update_failed', apiClient.put('/api/focus/settings', changes));
