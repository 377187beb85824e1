import { openMicrophone } from './openMicrophone.web';
import type { VoiceRecording } from './recordVoice';

const TYPE = 'audio/mp4';

/** Records what is spoken into a small file; resolves once the microphone listens. */
export async function recordVoice(): Promise<VoiceRecording> {
  const microphone = await openMicrophone();
  try {
    const analyser = microphone.context.createAnalyser();
    microphone.source.connect(analyser);
    const wave = new Float32Array(analyser.fftSize);
    const recorder = new MediaRecorder(microphone.sound, {
      audioBitsPerSecond: 32_000,
      ...(MediaRecorder.isTypeSupported(TYPE) && { mimeType: TYPE }),
    });
    const parts: Blob[] = [];
    recorder.ondataavailable = ({ data }) => parts.push(data);
    // It also ends by itself, when the microphone is unplugged.
    const end = new Promise((resolve) => {
      recorder.onstop = resolve;
    });
    recorder.start();
    let uri: string | null = null;
    const stop = async () => {
      if (recorder.state !== 'inactive') recorder.stop();
      await end;
      microphone.close();
      uri ??= URL.createObjectURL(new Blob(parts, { type: recorder.mimeType }));
      return uri;
    };
    return {
      readLevel() {
        analyser.getFloatTimeDomainData(wave);
        const power = wave.reduce((sum, sample) => sum + sample ** 2, 0) / wave.length;
        return 10 * Math.log10(power);
      },
      stop,
      discard: async () => URL.revokeObjectURL(await stop()),
    };
  } catch (error) {
    microphone.close();
    throw error;
  }
}
