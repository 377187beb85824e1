import { pcmChunks } from '@/domain/voice/pcm';
import { openMicrophone } from './openMicrophone.web';
import type { PcmOptions } from './pcmMicrophone';

/** The microphone can leave out what the page itself says. */
export const echoCancellationSupported: boolean =
  navigator.mediaDevices?.getSupportedConstraints().echoCancellation ?? false;

/** Hands over what the microphone hears while it hears it; the returned function closes it. */
export async function openPcmMicrophone(options: PcmOptions): Promise<() => void> {
  const { onChunk, echoCancellation, onLost } = options;
  const { sound, context, source, close } = await openMicrophone({ channelCount: 1, echoCancellation });
  const listener = URL.createObjectURL(new Blob([LISTENER], { type: 'text/javascript' }));
  try {
    await context.audioWorklet.addModule(listener);
    const node = new AudioWorkletNode(context, 'listener', { numberOfOutputs: 0 });
    const write = pcmChunks(context.sampleRate, onChunk);
    node.port.onmessage = ({ data }) => write(data);
    source.connect(node);
    for (const track of sound.getTracks()) track.onended = () => onLost?.();
    return () => {
      node.port.onmessage = null;
      close();
    };
  } catch (error) {
    close();
    throw error;
  } finally {
    URL.revokeObjectURL(listener);
  }
}

/** Runs on the browser's thread for sound, which takes its code from an address only. */
const LISTENER = `registerProcessor('listener', class extends AudioWorkletProcessor {
  process([[sound]]) {
    if (sound) this.port.postMessage(Int16Array.from(sound, (part) => Math.max(-1, Math.min(1, part)) * 32767));
    return true;
  }
});`;
