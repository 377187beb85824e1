import { AudioModule } from 'expo-audio';
import { File } from 'expo-file-system';

export interface VoiceRecording {
  /** How loud it is now, in decibels below the loudest; nothing while nobody knows. */
  readLevel(): number | undefined;
  /** Ends it and answers the address of its file, which stays until `discard`. */
  stop(): Promise<string | null>;
  /** Ends it if need be, and keeps nothing of it. */
  discard(): Promise<void>;
}

const FORMAT = {
  extension: '.m4a',
  sampleRate: 16_000,
  numberOfChannels: 1,
  bitRate: 32_000,
  isMeteringEnabled: true,
  outputFormat: 'mpeg4',
  audioEncoder: 'aac',
};

/** One for all recordings, as the library forgets none that was ever made. */
let recorder: InstanceType<typeof AudioModule.AudioRecorder> | undefined;

/** Records what is spoken into a small file; resolves once the microphone listens. */
export async function recordVoice(): Promise<VoiceRecording> {
  recorder ??= new AudioModule.AudioRecorder(FORMAT);
  const own = recorder;
  await own.prepareToRecordAsync();
  const { uri } = own;
  let ending: Promise<void> | undefined;
  const end = () => {
    ending ??= own.stop();
    return ending;
  };
  const recording: VoiceRecording = {
    readLevel: () => own.getStatus().metering,
    async stop() {
      await end();
      return uri;
    },
    async discard() {
      await end().catch(() => undefined);
      const file = uri ? new File(uri) : null;
      if (file?.exists) file.delete();
    },
  };
  try {
    own.record();
    return recording;
  } catch (error) {
    await recording.discard();
    throw error;
  }
}
