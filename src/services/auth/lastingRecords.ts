import { unsentChats } from '@/domain/chat/cacheLimits';
import { unsentShortcuts } from '@/domain/profile/shortcuts';
import { unsentSettings } from '@/domain/settings/mergeSettings';

/** What stays whoever uses the device. */
const OF_DEVICE: ReadonlySet<string> = new Set([
  'api_endpoint_cache_v1',
  'attribution.firstTouchSent',
  'chat-contract-v2-supported',
  'corvanta_device_id',
  'device_owner',
  'home-shake-hint-disabled',
  'lastShownUpdateVersion',
  'lastUpdateCheck',
  'lastUpdateDismissed',
  'timezone_manually_updated',
  'user_language',
  'voice_server_probe_v1',
  'year_review_banner_dismissed_2024',
]);

/**
 * Stores whose records go, but for what was not sent yet: that waits under the name of each in a record of its own, which
 * they take in at their user's return.
 */
export const unsentPartOf: Readonly<Record<string, (state: never) => object | null>> = {
  'chat-storage-v2': unsentChats,
  'profile-shortcuts': unsentShortcuts,
  'settings-store': unsentSettings,
};
export const UNSENT_PARTS = 'unsent-parts';

/**
 * What waits for its user's return, because the service does not hold it or because it is worth having at once. While
 * somebody else is signed in it is set aside (`deviceOwner`).
 */
const KEPT_FOR_RETURN: ReadonlySet<string> = new Set([
  // What the user has written
  'chat-draft-storage',
  'form-drafts',
  'page-conflicts',
  'pending_requests_queue',
  'quick-task-draft',
  'refused-messages',
  UNSENT_PARTS,
  // Health
  'activity_last_sync_at',
  'cycle_data_v1',
  'cycle_data_v2',
  'cycle_settings_v1',
  'health_cards_v1',
  'health_summary_cache_v1',
  'healthkit_backfill_done_at_v4',
  // Home and what's next
  'home-mode-store',
  'status-panel-hint-storage',
  'whats-next-card',
  // Conversations, calls and translations
  'chat-celebrations-fired-v1',
  'chat-model-storage',
  'chat-web-search-storage',
  'quill-beam-storage',
  'translator-store',
  'voice-call-answers',
  'voice-call-ends',
  // The rest
  '@corvanta/calendar_sync_state',
  '@corvanta/client_error_log_queue',
  'deletion_asked',
  'subscription-privacy',
]);
const KEPT_TIPS = 'feature_tip_';

const SET_ASIDE = 'set_aside_';
/** The record that holds all that waits for its user while the device is somebody else's. */
export const recordSetAside = (owner: string): string => SET_ASIDE + owner;

export const isOfDevice = (record: string): boolean => OF_DEVICE.has(record) || record.startsWith(SET_ASIDE);

export const isKeptForReturn = (record: string): boolean =>
  KEPT_FOR_RETURN.has(record) || record.startsWith(KEPT_TIPS);
