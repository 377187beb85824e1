import type { SyncResult, SyncType } from '@/domain/sync/syncTypes';
import { afterInteractions } from '@/platform/afterInteractions';
import { clock } from '@/platform/clock';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { useAuthStore } from '@/store/account/auth';
import { useOnboardingStore } from '@/store/account/onboarding';
import type { SyncStatus } from '@/store/shell/sync';
import { syncOnStartup } from './syncEngine';
import { untilPulled } from './untilPulled';

export interface StartupSyncProgress {
  status: SyncStatus;
  currentType: SyncType | null;
  /** 0 to 100. */
  progress: number;
  error: string | null;
}

export const IDLE: StartupSyncProgress = { status: 'idle', currentType: null, progress: 0, error: null };

const DELAY_MS = 1200;
const MIN_GAP_MS = 30_000;

/** One start-up sync at a time, and not too often. */
let running: { by: object } | null = null;
let lastStart = 0;

// After a sign-out the device has nothing, and a sync that somebody began before they left is none of the next user's.
onSignOutWipe(() => {
  running = null;
  lastStart = 0;
});

/** Fetches what has changed since the last run of the app, once the start has settled. */
export function catchUp(): () => void {
  const endings = [
    afterInteractions(
      () => endings.push(onceOnboarded(() => endings.push(untilPulled(startupSync)))),
      DELAY_MS,
    ),
  ];
  return () => {
    for (const end of endings) end();
  };
}

/**
 * Fetches what has changed since the last time, and tells how far it is. `by` is whoever asks: one asker has one run
 * at a time.
 */
export async function startupSync(
  report: (change: Partial<StartupSyncProgress>) => void = () => {},
  by: object = {},
): Promise<SyncResult> {
  const now = clock.now();
  if (running?.by === by) return refused('同步正在进行中');
  if (running || Math.abs(now - lastStart) < MIN_GAP_MS) return refused('启动同步节流中');
  const run = { by };
  running = run;
  lastStart = now;
  report({ ...IDLE, status: 'checking' });
  const result = await runSync((currentType, progress) =>
    report({ status: 'syncing', currentType, progress }),
  );
  if (running !== run) return result;
  running = null;
  const { success, error } = result;
  report({ status: success ? 'done' : 'error', currentType: null, progress: success ? 100 : 0, error });
  return result;
}

async function runSync(onProgress: (type: SyncType, percent: number) => void): Promise<SyncResult> {
  try {
    return await syncOnStartup((type, done, total) => onProgress(type, Math.round((done / total) * 100)));
  } catch (error) {
    return refused((error instanceof Error && error.message) || '同步失败');
  }
}

const refused = (error: string): SyncResult => ({ success: false, serverTime: null, syncedTypes: [], error });

/** Who has just come has nothing to fetch yet. */
function onceOnboarded(then: () => void): () => void {
  const endings = [useAuthStore, useOnboardingStore].map((store) => store.subscribe(look));
  const stop = () => {
    for (const end of endings) end();
  };
  function look() {
    const { isCompleted, isSynced } = useOnboardingStore.getState();
    if (useAuthStore.getState().isInitializing || (isSynced && !isCompleted)) return;
    stop();
    then();
  }
  look();
  return stop;
}
