import { band, dice, drift, highPass, LENGTH, lowPass, mix, noise, place, RATE, shaped } from './loop.mjs';

/** Far rain is a hiss, near rain single drops. */
export function softRain() {
  const chance = dice(1);
  return mix(
    [shaped(band(noise(chance), 350, 1300), drift(chance, 0.7, 1.1, 0.3)), 0.8],
    [shaped(band(noise(chance), 1200, 4200), drift(chance, 0.8, 1.1, 0.25)), 0.62],
    [band(noise(chance), 4500, 8000), 0.13],
    [drops(chance, 420, 1700, 7000), 0.55],
    [drops(chance, 5, 700, 1500), 0.13],
  );
}

/** A heavier shower, with thunder that rolls far away: it must never startle. */
export function thunderstorm() {
  const chance = dice(2);
  const gusts = drift(chance, 0.7, 1.15, 0.25);
  const thunder = new Float32Array(LENGTH);
  for (const [second, loudness] of [
    [5, 1],
    [19, 0.5],
    [31, 0.75],
  ]) {
    roll(thunder, chance, second * RATE, loudness);
  }
  return mix(
    [shaped(band(noise(chance), 500, 1500), gusts), 0.6],
    [shaped(band(noise(chance), 1400, 4800), gusts), 0.62],
    [band(noise(chance), 4500, 8000), 0.14],
    [drops(chance, 700, 1200, 6000), 0.5],
    [thunder, 0.85],
  );
}

/** Each drop rings like the bubble that it makes; most are far and quiet. */
function drops(chance, perSecond, low, high) {
  const sound = new Float32Array(LENGTH);
  for (const at of chance.times(perSecond)) {
    const pitch = chance.pitchBetween(low, high);
    const loudness = chance.pitchBetween(0.05, 1) ** 1.5;
    const fading = pitch / 9;
    place(sound, at, 6 / fading, (age) => {
      const strike = Math.min(1, age * 2500);
      return loudness * strike * Math.exp(-age * fading) * Math.sin(2 * Math.PI * pitch * age);
    });
  }
  return highPass(sound, low / 2);
}

/** Many echoes, each duller than the one before. A phone's speaker plays only the upper part of it. */
function roll(sound, chance, at, loudness) {
  const crash = band(noise(chance), 260, 750);
  const rumble = lowPass(noise(chance), 260, 2);
  const echoes = Array.from({ length: 14 }, (_, number) => ({
    start: number === 0 ? 0 : chance.between(0.2, 5.5),
    loudness: chance.between(0.3, 1),
    rise: number === 0 ? 0.9 : chance.between(0.2, 0.6),
    fading: chance.between(0.6, 1.6),
  }));
  place(sound, at, 11, (age) => {
    let strength = 0;
    for (const { start, rise, fading, ...echo } of echoes) {
      const since = age - start;
      if (since > 0) strength += echo.loudness * (1 - Math.exp(-since / rise)) * Math.exp(-since * fading);
    }
    const now = Math.floor(age * RATE);
    const end = Math.min(1, (11 - age) / 2);
    return loudness * strength * end * (2.2 * crash[now] * Math.exp(-age / 3) + rumble[now]);
  });
}
