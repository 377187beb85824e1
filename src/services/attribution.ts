import { clock } from '@/platform/clock';
import { keyValueStore } from '@/platform/storage';
import { apiClient } from './http/apiClient';

const SENT_KEY = 'attribution.firstTouchSent';

/** Tells the service, once per installation, since when the app has been in use. Never rejects. */
export async function reportSignupAttribution(): Promise<void> {
  try {
    if (keyValueStore.getBoolean(SENT_KEY)) return;
    const { data: reply } = await apiClient.post('/api/attribution', {
      platform: 'android',
      capturedAt: new Date(clock.now()).toISOString(),
    });
    if (reply?.success) keyValueStore.set(SENT_KEY, true);
  } catch {
    // The next sign-in reports it again.
  }
}
