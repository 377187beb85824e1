/*
 * Reads the level of a recording twenty times a second and turns the decibels into a number for
 * display.
 */
import { useEffect, useState } from 'react';
import { levelOfDecibels } from '@/domain/voice/pcm';
import { clock } from '@/platform/clock';
import type { VoiceRecording } from '@/platform/recordVoice';

const POLL_MS = 50;

/** How loud it is, from 0 to 1, while something is recorded. */
export function useRecordingLevel(recording: VoiceRecording | null): number {
  const [decibels, setDecibels] = useState<number>();
  useEffect(() => {
    if (!recording) return;
    const timer = clock.setInterval(() => setDecibels(recording.readLevel()), POLL_MS);
    return () => {
      clock.clearInterval(timer);
      // Without this the last loudness would stay after the recording ended, or show at the start
      // of the next.
      setDecibels(undefined);
    };
  }, [recording]);
  return levelOfDecibels(decibels);
}
