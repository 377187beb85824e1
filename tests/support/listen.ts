import { createEar } from '../../server/areas/voice/tones';

/** Hears what is said in a test's voice. */
export function listen() {
  const ear = createEar();
  return { onSound: (samples: Int16Array) => void ear.hear(samples), heard: () => ear.text() };
}
