import { writeFileSync } from 'node:fs';
import { fire } from './sounds/fire.mjs';
import { forest } from './sounds/forest.mjs';
import { highPass, levelOf } from './sounds/loop.mjs';
import { mp3Loop } from './sounds/mp3.mjs';
import { softRain, thunderstorm } from './sounds/rain.mjs';

/** Makes the sounds that go along with a focus session, as loops that nobody hears begin again. */
const LEVEL = 0.1;
/** A phone's speaker plays nothing below. */
const LOWEST_HEARD = 400;

const sounds = { 'soft-rain': softRain, thunderstorm, forest, fire };
for (const [name, make] of Object.entries(sounds)) {
  const sound = make();
  const scale = LEVEL / levelOf(highPass(sound, LOWEST_HEARD));
  const even = sound.map((value) => Math.tanh(value * scale));
  writeFileSync(`assets/audio/${name}.mp3`, await mp3Loop(even));
}
