import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { websocketService } from '@/services/socket/websocketService';
import { SILENCE, type StreamingVoiceState } from '@/sync/voice/liveSpeech';
import { createStreamingVoiceInput } from '@/sync/voice/streamingVoiceInput';
import { useAudioRecorder } from './useAudioRecorder';

/**
 * Speech that is understood while it is spoken: in one piece for each press (`startStreamingRecording`), or utterance by
 * utterance on a microphone that stays open (`startContinuousRecorder`, `beginUtterance`).
 */
export function useStreamingVoiceInput(isTextKept = false) {
  const recorder = useAudioRecorder();
  const [state, setState] = useState<StreamingVoiceState>({ ...SILENCE, error: null });
  const [{ release, ...input }] = useState(() =>
    createStreamingVoiceInput(recorder, (change) => setState((before) => ({ ...before, ...change }))),
  );
  const leave = useEffectEvent(() => release(isTextKept));
  useEffect(() => () => leave(), []);
  const isStreamingAvailable = useSyncExternalStore(websocketService.onConnectionChange, isConnected);
  return { ...state, ...input, isStreamingAvailable };
}

const isConnected = () => websocketService.isConnected();
