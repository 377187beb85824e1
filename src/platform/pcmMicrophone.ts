import { AudioModule } from 'expo-audio';
import { PCM_RATE, pcmChunks } from '@/domain/voice/pcm';

/** The microphone can leave out what the phone itself says; this one can't. */
export const echoCancellationSupported: boolean = false;

export interface PcmOptions {
  /** Gets 100 ms of sound at a time: 16 kHz, 16 bits, as Base64. */
  onChunk: (base64: string) => void;
  echoCancellation?: boolean;
  /** A browser's microphone was unplugged or forbidden meanwhile. */
  onLost?: () => void;
}

/** Hands over what the microphone hears while it hears it; the returned function closes it. */
export async function openPcmMicrophone({ onChunk }: PcmOptions): Promise<() => void> {
  const stream = new AudioModule.AudioStream({ sampleRate: PCM_RATE, channels: 1, encoding: 'int16' });
  let write: ReturnType<typeof pcmChunks> | undefined;
  stream.addListener('audioStreamBuffer', ({ data, sampleRate }) => {
    // Some phones only offer another rate.
    write ??= pcmChunks(sampleRate, onChunk);
    write(new Int16Array(data));
  });
  const close = () => {
    stream.removeAllListeners('audioStreamBuffer');
    stream.stop();
    stream.release();
  };
  try {
    await stream.start();
    return close;
  } catch (error) {
    close();
    throw error;
  }
}
