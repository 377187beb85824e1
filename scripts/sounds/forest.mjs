import { band, dice, drift, highPass, LENGTH, lowPass, mix, noise, place, RATE, shaped } from './loop.mjs';

/** Wind in the leaves, a stream behind the trees, and birds that leave each other time. */
export function forest() {
  const chance = dice(3);
  const gust = drift(chance, 0.45, 1.15, 0.16);
  const rustle = drift(chance, 0.5, 1.2, 3);
  const wind = shaped(band(noise(chance), 200, 900), gust);
  const leaves = shaped(band(noise(chance), 1400, 5500), (at) => gust(at) * rustle(at));
  return mix([wind, 0.5], [leaves, 0.42], [stream(chance), 0.24], [amongTrees(birds(chance), chance), 0.34]);
}

/** Water murmurs by bubbles that rise in pitch. */
function stream(chance) {
  const sound = new Float32Array(LENGTH);
  for (const at of chance.times(45)) {
    const pitch = chance.pitchBetween(350, 1300);
    const loudness = chance.pitchBetween(0.1, 1);
    const fading = chance.between(18, 50);
    place(sound, at, 5 / fading, (age) => {
      const angle = 2 * Math.PI * pitch * age * (1 + age * 3);
      return loudness * Math.min(1, age * 300) * Math.exp(-age * fading) * Math.sin(angle);
    });
  }
  return lowPass(sound, 1600);
}

/** Each song is a list of whistles: when, how long, and from which pitch to which, in kilohertz. */
const SONGS = {
  twoNotes: [
    [0, 0.42, 3.75, 3.7],
    [0.5, 0.5, 3.25, 3.2],
  ],
  trill: Array.from({ length: 11 }, (_, at) => [at * 0.085, 0.06, 4.6 - at * 0.05, 3.7 - at * 0.05]),
  warble: [
    [0, 0.14, 2.3, 2.9],
    [0.17, 0.12, 3.1, 2.5],
    [0.33, 0.2, 2.4, 2.7],
    [0.62, 0.1, 3.2, 3.6],
    [0.75, 0.22, 2.9, 2.2],
  ],
  question: [
    [0, 0.1, 2.7, 2.6],
    [0.16, 0.1, 2.7, 2.6],
    [0.32, 0.26, 2.5, 3.4],
  ],
};

/** Who sings when, and how near. */
const CONCERT = [
  [1.5, 'twoNotes', 0.7],
  [6.2, 'warble', 0.55],
  [9.1, 'twoNotes', 0.35],
  [13.4, 'trill', 0.3],
  [17.3, 'question', 0.5],
  [19.2, 'question', 0.4],
  [23.8, 'warble', 0.35],
  [27.5, 'twoNotes', 0.6],
  [32.6, 'trill', 0.22],
  [36.1, 'warble', 0.5],
  [38.3, 'question', 0.25],
];

function birds(chance) {
  const sound = new Float32Array(LENGTH);
  for (const [second, song, loudness] of CONCERT) {
    const voice = chance.between(0.94, 1.06);
    for (const [start, length, from, to] of SONGS[song]) {
      let angle = 0;
      place(sound, Math.floor((second + start) * RATE), length, (age) => {
        const way = age / length;
        const pitch = 1000 * voice * (from + (to - from) * way + 0.03 * Math.sin(age * 170));
        angle += (2 * Math.PI * pitch) / RATE;
        const breath = Math.sin(Math.PI * way ** 0.7) ** 1.5;
        return loudness * breath * (Math.sin(angle) + 0.06 * Math.sin(2 * angle));
      });
    }
  }
  return sound;
}

/** The woods answer softly from all sides. */
function amongTrees(sound, chance) {
  const result = sound.map((value) => value * 0.5);
  const echo = lowPass(highPass(sound, 800), 3600);
  for (let number = 0; number < 60; number++) {
    const delay = chance.pitchBetween(0.018, 1.1);
    const loudness = 0.22 * Math.exp(-delay * 3.2) * (chance.roll() < 0.5 ? -1 : 1);
    const late = Math.floor(delay * RATE);
    for (let at = 0; at < LENGTH; at++) result[(at + late) % LENGTH] += echo[at] * loudness;
  }
  return result;
}
