import { band, dice, drift, highPass, LENGTH, lowPass, mix, noise, place, shaped } from './loop.mjs';

/** Flames that flutter, embers that crackle, and now and then a log that pops. */
export function fire() {
  const chance = dice(4);
  const flutter = drift(chance, 0.35, 1, 7);
  const breath = drift(chance, 0.6, 1.1, 0.4);
  const flames = shaped(band(noise(chance), 90, 420), (at) => flutter(at) * breath(at));
  const air = shaped(band(noise(chance), 450, 1800), breath);
  return mix(
    [flames, 0.75],
    [air, 0.4],
    [crackle(chance, 16, 0.06, 0.5, 1300, 4500), 0.36],
    [crackle(chance, 1.8, 0.3, 1, 800, 2200), 0.34],
    [pops(chance), 0.26],
  );
}

/** Sparks come in bursts. */
function crackle(chance, perSecond, quiet, loud, low, high) {
  const sound = new Float32Array(LENGTH);
  const mood = drift(chance, 0, 1, 0.7);
  for (const first of chance.times(perSecond)) {
    if (chance.roll() > mood(first)) continue;
    const pitch = chance.pitchBetween(low, high);
    for (let at = first, left = 1 + Math.floor(chance.roll() * 5); left > 0; left--) {
      const loudness = chance.pitchBetween(quiet, loud);
      const fading = chance.between(250, 900);
      place(sound, at, 7 / fading, (age) => {
        const ring = Math.sin(2 * Math.PI * pitch * age) + 0.5 * chance.between(-1, 1);
        return loudness * Math.min(1, age * 1500) * Math.exp(-age * fading) * ring;
      });
      at += Math.floor(chance.between(100, 2000));
    }
  }
  return lowPass(highPass(sound, 500), 4500);
}

function pops(chance) {
  const sound = new Float32Array(LENGTH);
  for (const at of chance.times(0.35)) {
    const pitch = chance.pitchBetween(260, 520);
    const loudness = chance.between(0.4, 1);
    place(sound, at, 0.15, (age) => {
      const body = Math.sin(2 * Math.PI * pitch * age * (1 - age)) + 0.5 * chance.between(-1, 1);
      return loudness * Math.min(1, age * 900) * Math.exp(-age * 55) * body;
    });
  }
  return lowPass(sound, 1800);
}
