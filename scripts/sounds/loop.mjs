/** Sounds that go round: whatever runs over the end of a loop goes on at its beginning, so nobody hears the seam. */
export const RATE = 24_000;
export const LENGTH = 44 * RATE;

/** The same numbers at each run, so that a sound changes only with its recipe. */
export function dice(seed) {
  let state = seed;
  const roll = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  const between = (low, high) => low + (high - low) * roll();
  return {
    roll,
    between,
    /** Low and high pitches are equally far apart for the ear, and so are quiet and loud sounds. */
    pitchBetween: (low, high) => low * (high / low) ** roll(),
    /** The times of things that happen by chance, so often a second. */
    *times(perSecond) {
      for (let at = 0; ; ) {
        at -= (Math.log(1 - roll()) / perSecond) * RATE;
        if (at >= LENGTH) return;
        yield Math.floor(at);
      }
    },
  };
}

export const noise = ({ between }) => Float32Array.from({ length: LENGTH }, () => between(-1, 1));

/** Goes round twice: by then a filter has forgotten that the sound ever began. */
function round(sound, step) {
  const result = new Float32Array(LENGTH);
  for (let at = -LENGTH; at < LENGTH; at++)
    result[(at + LENGTH) % LENGTH] = step(sound[(at + LENGTH) % LENGTH]);
  return result;
}

/** Leaves what is below that pitch; each time falls by 12 dB an octave. */
export const lowPass = (sound, pitch, times = 1) =>
  filter(sound, pitch, times, (cos) => [(1 - cos) / 2, 1 - cos]);
export const highPass = (sound, pitch, times = 1) =>
  filter(sound, pitch, times, (cos) => [(1 + cos) / 2, -(1 + cos)]);
export const band = (sound, low, high, times) => lowPass(highPass(sound, low, times), high, times);

function filter(sound, pitch, times, shape) {
  const angle = (2 * Math.PI * pitch) / RATE;
  const cos = Math.cos(angle);
  const width = Math.sin(angle) / Math.SQRT2;
  const whole = 1 + width;
  const [outer, inner] = shape(cos).map((part) => part / whole);
  const back = [(-2 * cos) / whole, (1 - width) / whole];
  let result = sound;
  for (let time = 0; time < times; time++) {
    let [x1, x2, y1, y2] = [0, 0, 0, 0];
    result = round(result, (x) => {
      const y = outer * (x + x2) + inner * x1 - back[0] * y1 - back[1] * y2;
      [x2, x1, y2, y1] = [x1, x, y1, y];
      return y;
    });
  }
  return result;
}

/** Rises and falls between the two values by chance, so many times a second at most. */
export function drift({ between, roll }, low, high, perSecond) {
  const waves = Array.from({ length: 8 }, () => ({
    turns: Math.max(1, Math.round((LENGTH / RATE) * perSecond * roll())),
    phase: between(0, 2 * Math.PI),
  }));
  return (at) => {
    let sum = 0;
    for (const { turns, phase } of waves) sum += Math.sin((2 * Math.PI * turns * at) / LENGTH + phase);
    return low + (high - low) * (0.5 + 0.5 * Math.tanh(sum / 2.5));
  };
}

export const shaped = (sound, loudness) => sound.map((value, at) => value * loudness(at));

export function mix(...layers) {
  const result = new Float32Array(LENGTH);
  for (const [sound, loudness] of layers) {
    const scale = loudness / levelOf(sound);
    for (let at = 0; at < LENGTH; at++) result[at] += sound[at] * scale;
  }
  return result;
}

export const levelOf = (sound) =>
  Math.sqrt(sound.reduce((sum, value) => sum + value * value, 0) / sound.length);

/** Adds a short sound, given by the seconds since its beginning. */
export function place(sound, at, seconds, wave) {
  const length = Math.floor(seconds * RATE);
  for (let age = 0; age < length; age++) sound[(at + age) % LENGTH] += wave(age / RATE);
}
