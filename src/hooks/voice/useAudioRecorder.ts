import { useEffect, useState } from 'react';
import { type AudioRecorder, createAudioRecorder } from '@/sync/voice/createAudioRecorder';

/** A recorder that closes when its owner goes. */
export function useAudioRecorder(): AudioRecorder {
  const [recorder] = useState(createAudioRecorder);
  useEffect(() => () => void recorder.stopRecording(), [recorder]);
  return recorder;
}
