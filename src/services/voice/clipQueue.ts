import { playSound } from '@/platform/soundPlayer';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { useVoiceChatStore } from '@/store/voice/voiceChat';
import { markVoiceTurn } from './voiceTurnTiming';

/** A reply that is still being spoken. */
export interface LiveSpeaker {
  /** Nothing is left to play: whatever it holds back is wanted now. */
  flushIfStarved(): void;
  /** Whether the app counts as speaking while nothing of the reply waits. */
  holdsFloor(): boolean;
}

const queue: Promise<string | null>[] = [];
const liveSpeakers = new Set<LiveSpeaker>();
/** Rises whenever everything is stopped: what was begun before has no say any more. */
let generation = 0;
let isPlaying = false;
let endSound = () => {};

/** Cancels all that sounds, waits or is on its way. */
export function stopSpeaking(): void {
  generation += 1;
  queue.length = 0;
  liveSpeakers.clear();
  isPlaying = false;
  releaseSound();
  useVoiceChatStore.getState().setSpeaking(false);
}
onSignOutWipe(stopSpeaking);

/** Answers whether nothing was stopped since this call. */
export function speakingGoesOn(): () => boolean {
  const began = generation;
  return () => began === generation;
}

export const isClipWaiting = (): boolean => isPlaying || queue.length > 0;

export function addSpeaker(speaker: LiveSpeaker): void {
  liveSpeakers.add(speaker);
  refreshSpeaking();
}

export function removeSpeaker(speaker: LiveSpeaker): void {
  liveSpeakers.delete(speaker);
  refreshSpeaking();
}

/** Plays a clip after all others; its sound may still be on its way. */
export function queueClip(audioUrl: Promise<string | null>): void {
  queue.push(audioUrl);
  refreshSpeaking();
  void playNext();
}

async function playNext(): Promise<void> {
  if (isPlaying) return;
  const clip = queue.shift();
  if (!clip) {
    for (const speaker of [...liveSpeakers]) speaker.flushIfStarved();
    refreshSpeaking();
    return;
  }
  isPlaying = true;
  const goesOn = speakingGoesOn();
  const url = await clip;
  if (!goesOn()) return;
  let hasEnded = false;
  const advance = () => {
    if (hasEnded || !goesOn()) return;
    hasEnded = true;
    releaseSound();
    isPlaying = false;
    void playNext();
  };
  if (!url) {
    console.warn('[Speech] TTS synthesis failed, skipping clip');
    return advance();
  }
  markVoiceTurn('ttsReady');
  const fail = () => {
    if (!hasEnded && goesOn()) console.warn('[Speech] audio playback failed:', url.slice(-24));
    advance();
  };
  try {
    endSound = playSound(url, {
      onPlaying: () => {
        if (goesOn()) markVoiceTurn('playing');
      },
      onEnd: (failure) => (failure === undefined ? advance() : fail()),
    });
  } catch {
    fail();
  }
}

function refreshSpeaking(): void {
  const isSpeaking = isClipWaiting() || [...liveSpeakers].some((speaker) => speaker.holdsFloor());
  const { isSpeaking: was, setSpeaking } = useVoiceChatStore.getState();
  if (was !== isSpeaking) setSpeaking(isSpeaking);
}

function releaseSound(): void {
  const end = endSound;
  endSound = () => {};
  try {
    end();
  } catch {
    // It was gone already.
  }
}
