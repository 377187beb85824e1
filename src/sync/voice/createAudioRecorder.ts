import { openPcmMicrophone, type PcmOptions } from '@/platform/pcmMicrophone';

export type AudioRecorder = ReturnType<typeof createAudioRecorder>;

/** The microphone of one owner, for sound that is heard elsewhere while it is spoken. */
export function createAudioRecorder() {
  let close: (() => void) | null = null;
  /** Counts what was wanted: a microphone that opens after it was ended is closed again. */
  let wishes = 0;

  const stopRecording = async () => {
    wishes++;
    close?.();
    close = null;
  };
  return {
    stopRecording,
    /** Answers whether it records; false when it was ended before the microphone was open. */
    async startRecording(options: PcmOptions): Promise<boolean> {
      await stopRecording();
      const wish = wishes;
      const opened = await openPcmMicrophone(options);
      if (wish !== wishes) {
        opened();
        return false;
      }
      close = opened;
      return true;
    },
  };
}
