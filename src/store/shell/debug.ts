import { create } from 'zustand';
import { clock } from '@/platform/clock';
import { config } from '@/platform/config';
import { getDeviceInfo } from '@/platform/deviceInfo';
import { getFrameworkVersion } from '@/platform/frameworkVersion';

export interface DebugLogEntry {
  id: string;
  timestamp: number;
  tag: string;
  message: string;
  data?: unknown;
}

export type AddDebugLog = (tag: string, message: string, data?: unknown) => void;

interface DebugState {
  isEnabled: boolean;
  /** Newest first. */
  logs: DebugLogEntry[];
  enable(): void;
  disable(): void;
  /** Adds an entry whether debug mode is on or not. */
  addLog: AddDebugLog;
  clearLogs(): void;
}

const MAX_LOGS = 200;

let lastId = 0;
let diagnose: (addLog: AddDebugLog) => Promise<void> = async () => {};

/** Names the check that runs each time debug mode is switched on. */
export function diagnoseWith(check: (addLog: AddDebugLog) => Promise<void>): void {
  diagnose = check;
}

/** Debug mode and its log, for finding faults on a user's phone; both in memory only. */
export const useDebugStore = create<DebugState>()((set, get) => ({
  isEnabled: false,
  logs: [],
  enable() {
    set({ isEnabled: true });
    get().addLog('System', 'Debug mode enabled', describeDevice());
    void diagnose(get().addLog);
  },
  disable: () => set({ isEnabled: false, logs: [] }),
  addLog(tag, message, data) {
    const entry = { id: String(++lastId), timestamp: clock.now(), tag, message, data };
    set({ logs: [entry, ...get().logs].slice(0, MAX_LOGS) });
  },
  clearLogs: () => set({ logs: [] }),
}));

/** Writes into the debug log while debug mode is on; costs nothing otherwise. */
export const debugLog: AddDebugLog = (tag, message, data) => {
  const { isEnabled, addLog } = useDebugStore.getState();
  if (isEnabled) addLog(tag, message, data);
};

function describeDevice() {
  const { brand, model, apiLevel, osVersion } = getDeviceInfo();
  const device = [brand, model].filter((part) => part && part !== 'unknown').join(' ');
  return {
    platform: 'android',
    device: device || 'unknown',
    os: `Android ${apiLevel ?? osVersion} (API ${apiLevel ?? '?'})`,
    appVersion: `${config.appVersion} (${config.buildNumber})`,
    sdkVersion: getFrameworkVersion(),
    isDev: __DEV__,
  };
}
