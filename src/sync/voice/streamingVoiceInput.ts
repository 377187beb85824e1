import { i18n } from '@/i18n';
import { echoCancellationSupported } from '@/platform/pcmMicrophone';
import type { AudioRecorder } from './createAudioRecorder';
import { createLiveSpeech, type StreamingVoiceState } from './liveSpeech';

/** Whether the user can talk while a reply is read aloud, and is heard alone. */
export const canTalkOverReplies = echoCancellationSupported;
export const echoCancelledRecordingOptions = { echoCancellation: echoCancellationSupported };

const HOLD_REST_MS = 500;
const UTTERANCE_REST_MS = 600;

/** Nothing of it throws: what goes wrong is published as `error`, and the answer is false or null. */
export function createStreamingVoiceInput(
  recorder: AudioRecorder,
  publish: (change: Partial<StreamingVoiceState>) => void,
) {
  const speech = createLiveSpeech(publish);
  /** Whether the microphone stays open from one utterance to the next. */
  let continuous: Promise<boolean> | null = null;

  const attempt = async <T>(otherwise: Failure, failed: T, run: () => Promise<T>): Promise<T> => {
    try {
      return await run();
    } catch (error) {
      publish({ error: (error instanceof Error && error.message) || i18n.t(`errors.voice.${otherwise}`) });
      return failed;
    }
  };

  const cancelUtterance = () => speech.cancel();
  const stopContinuousRecorder = () => {
    cancelUtterance();
    continuous = null;
    void recorder.stopRecording();
  };
  const onLost = () => {
    publish({ error: i18n.t('errors.voice.start_recorder_failed') });
    stopContinuousRecorder();
  };

  return {
    vadStateRef: speech.vadStateRef,
    /** The service writes only when everything is said. */
    isBatchMode: speech.isBatchMode,

    startStreamingRecording: () =>
      attempt('start_streaming_failed', false, async () => {
        const own = await speech.open();
        if (!own) return false;
        let isRecording = false;
        try {
          isRecording = await recorder.startRecording({ onChunk: speech.send });
        } finally {
          if (isRecording) publish({ isStreamingActive: true });
          else speech.cancel(own);
        }
        return isRecording;
      }),

    /** Answers as soon as there is a text, which may be only its beginning: `endOfRecording` has the whole. */
    stopStreamingRecording: () =>
      attempt('stop_streaming_failed', null, async () => {
        const own = speech.close();
        if (!own) return null;
        await recorder.stopRecording();
        return speech.textOf(own, ({ latest, hasEnded }) => latest || hasEnded, HOLD_REST_MS);
      }),

    endOfRecording: speech.ending,

    /** Also one that is still starting. */
    cancelStreamingRecording(): void {
      void recorder.stopRecording();
      speech.cancel();
    },

    async startContinuousRecorder(): Promise<boolean> {
      continuous ??= attempt('start_recorder_failed', false, () =>
        recorder.startRecording({ onChunk: speech.send, onLost, ...echoCancelledRecordingOptions }),
      );
      const own = continuous;
      const isRunning = await own;
      if (!isRunning && continuous === own) continuous = null;
      return isRunning;
    },

    beginUtterance: () =>
      attempt('begin_utterance_failed', false, async () => {
        if (!(await continuous) || !(await speech.open(true))) return false;
        publish({ isStreamingActive: true });
        return true;
      }),

    endUtterance: () =>
      attempt('end_utterance_failed', null, async () => {
        const own = speech.close();
        return own && speech.textOf(own, ({ hasEnded }) => hasEnded, UTTERANCE_REST_MS);
      }),

    cancelUtterance,
    stopContinuousRecorder,
    /** Its screen has gone; what was said to its end may still be written down for a text that is kept. */
    release(isTextKept = false): void {
      if (isTextKept) speech.cancelUnfinished();
      else speech.cancel();
      continuous = null;
      void recorder.stopRecording();
    },
  };
}

type Failure =
  | 'start_streaming_failed'
  | 'stop_streaming_failed'
  | 'start_recorder_failed'
  | 'begin_utterance_failed'
  | 'end_utterance_failed';
