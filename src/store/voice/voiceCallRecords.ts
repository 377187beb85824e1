import { useSyncExternalStore } from 'react';
import { keyValueStore } from '@/platform/storage';

/** When this device's calls were answered and ended, in milliseconds by the call's session id. */
const ANSWERS = 'voice-call-answers';
const ENDS = 'voice-call-ends';
const MOST = 200;

export const recordVoiceCallAnswer = (sessionId: string, answeredAtMs: number) =>
  record(ANSWERS, sessionId, answeredAtMs);
export const recordVoiceCallEnd = (sessionId: string, endedAtMs: number) =>
  record(ENDS, sessionId, endedAtMs);

export const useVoiceCallAnswer = (sessionId: string) => useRecord(ANSWERS, sessionId);
export const useVoiceCallEnd = (sessionId: string) => useRecord(ENDS, sessionId);

function record(key: string, sessionId: string, at: number): void {
  const newest = Object.entries({ ...read(key), [sessionId]: at })
    .sort(([, a], [, b]) => b - a)
    .slice(0, MOST);
  keyValueStore.set(key, JSON.stringify(Object.fromEntries(newest)));
}

function read(key: string): Record<string, number> {
  try {
    return Object(JSON.parse(keyValueStore.getString(key) || '{}'));
  } catch {
    return {};
  }
}

function useRecord(key: string, sessionId: string): number | undefined {
  const current = () => read(key)[sessionId];
  return useSyncExternalStore((listener) => keyValueStore.onChange(key, listener), current, current);
}
