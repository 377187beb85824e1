import type { VoiceQuota } from '@/domain/socket/protocol';
import { twoDigits } from '@/domain/time/wallTime';

export type VoiceCallPhase = 'connecting' | 'listening' | 'transcribing' | 'thinking' | 'speaking' | 'idle';

interface CallWork {
  isConnected: boolean;
  isSpeaking: boolean;
  isListening: boolean;
  isTranscribing: boolean;
  isAiResponding: boolean;
}

/** What a call over the live connection is about; what comes first here hides the rest. */
export function phaseOf(work: CallWork): VoiceCallPhase {
  if (!work.isConnected) return 'connecting';
  if (work.isSpeaking) return 'speaking';
  if (work.isListening) return 'listening';
  if (work.isTranscribing) return 'transcribing';
  return work.isAiResponding ? 'thinking' : 'idle';
}

/** From here on the user is told what is left of the day's time. */
export const SHOWN_CALL_SECONDS = 300;

/** What is left of the day's time for calls, such as "4:05", once it is worth a word. */
export function remainingCallTime(quota: VoiceQuota | null, isUsedUp: boolean): string | null {
  if (!quota || isUsedUp || quota.exhausted || quota.remainingSeconds > SHOWN_CALL_SECONDS) return null;
  return minutesAndSeconds(quota.remainingSeconds);
}

/** Such as 4:05. */
export const minutesAndSeconds = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${twoDigits(Math.floor(seconds % 60))}`;
