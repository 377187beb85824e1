import {
  appendEntry,
  type ClientErrorLogEntry,
  messageOf,
  parseQueue,
  withoutSent,
} from '@/domain/shell/errorLogQueue';
import { clock } from '@/platform/clock';
import { config } from '@/platform/config';
import { getDeviceInfo } from '@/platform/deviceInfo';
import { onFatalError } from '@/platform/fatalErrors';
import { otaUpdates } from '@/platform/otaUpdates';
import { keyValueStore } from '@/platform/storage';
import { apiClient } from './http/apiClient';

const QUEUE_KEY = '@corvanta/client_error_log_queue';
const REPEAT_AFTER_MS = 600_000;
const FLUSH_DELAY_MS = 5000;
const BATCH_SIZE = 50;
const MAX_STACK_LENGTH = 3000;

const queuedAt = new Map<string, number>();
let isFlushPlanned = false;
let isFlushing = false;
let isInstalled = false;

/**
 * Notes an error for the makers of the app. It is on the device when this returns, so that even one that ends
 * the app is sent at the next start. Never throws.
 */
export function logClientError(source: string, error: unknown, context?: Record<string, unknown>): void {
  try {
    const message = messageOf(error);
    console.warn(`[${source}]`, message, context);
    const now = clock.now();
    const kind = `${source}:${message}`;
    if (now - (queuedAt.get(kind) ?? Number.NEGATIVE_INFINITY) < REPEAT_AFTER_MS) return;
    queuedAt.set(kind, now);
    writeQueue(
      appendEntry(readQueue(), { source, message, context, occurredAt: new Date(now).toISOString() }),
    );
    flushLater();
  } catch {
    // An error in the reporter must not add to the one that it reports.
  }
}

/** Sends the oldest entries; what the service did not take waits for the next error or start. Never rejects. */
export async function flushClientErrorLogs(): Promise<void> {
  if (isFlushing) return;
  isFlushing = true;
  try {
    const entries = readQueue().slice(0, BATCH_SIZE);
    if (entries.length === 0) return;
    const { apiLevel, osVersion } = getDeviceInfo();
    await apiClient.post('/api/client-error-logs', {
      platform: 'android',
      osVersion: String(apiLevel ?? osVersion),
      appVersion: config.appVersion || null,
      updateId: otaUpdates.updateId(),
      entries,
    });
    const rest = withoutSent(readQueue(), entries);
    writeQueue(rest);
    if (rest.length > 0) flushLater();
  } catch {
    // The entries stay queued.
  } finally {
    isFlushing = false;
  }
}

/** Reports uncaught errors from now on, and sends what earlier runs have left. */
export function installFatalErrorLogger(): void {
  if (!isInstalled) {
    isInstalled = true;
    onFatalError((error, isFatal) => {
      const stack = error instanceof Error ? error.stack?.slice(0, MAX_STACK_LENGTH) : undefined;
      logClientError('js_fatal', error, { isFatal, ...(stack && { stack }) });
    });
  }
  void flushClientErrorLogs();
}

function flushLater() {
  if (isFlushPlanned) return;
  isFlushPlanned = true;
  clock.setTimeout(() => {
    isFlushPlanned = false;
    void flushClientErrorLogs();
  }, FLUSH_DELAY_MS);
}

const readQueue = (): ClientErrorLogEntry[] => parseQueue(keyValueStore.getString(QUEUE_KEY));

const writeQueue = (queue: ClientErrorLogEntry[]) => keyValueStore.set(QUEUE_KEY, JSON.stringify(queue));
