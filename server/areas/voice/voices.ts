import type { TtsVoiceOption } from '../../../src/domain/voice/ttsVoices';

export interface Voice extends TtsVoiceOption {
  /** How high it is, against the middle of all. */
  pitch: number;
}

const voice = (
  id: string,
  name: string,
  gender: Voice['gender'],
  pitch: number,
  access: 'basic' | 'more' = 'basic',
): Voice => ({ id, name, gender, access, pitch });

/** By the languages that they speak: the beginning of an id tells the app which those are. */
const CHINESE = [
  voice('zh_female_vv_uranus_bigtts', '薇薇', 'female', 1.2),
  voice('zh_female_xiaohe_uranus_bigtts', '小荷', 'female', 1.35, 'more'),
  voice('zh_male_yunzhou', '云舟', 'male', 0.7),
  voice('zh_child_xiaoman', '小满', 'child', 1.7),
];
const ENGLISH = [
  voice('en_female_dacey_uranus_bigtts', 'Dacey', 'female', 1.2),
  voice('en_female_clara', 'Clara', 'female', 1.35, 'more'),
  voice('en_male_owen', 'Owen', 'male', 0.7),
  voice('en_male_theo', 'Theo', 'male', 0.85),
  voice('en_child_pip', 'Pip', 'child', 1.7),
];
const ALL_OTHERS = [
  voice('marin', 'Marin', 'female', 1.2),
  voice('lina', 'Lina', 'female', 1.35, 'more'),
  voice('jonas', 'Jonas', 'male', 0.7),
  voice('mika', 'Mika', 'child', 1.7),
];

export const voicesOf = (locale: string): Voice[] =>
  /^zh/i.test(locale) ? CHINESE : /^en/i.test(locale) ? ENGLISH : ALL_OTHERS;

export const findVoice = (id: string | undefined): Voice | undefined =>
  [...CHINESE, ...ENGLISH, ...ALL_OTHERS].find((voice) => voice.id === id);

/** The sounds of somebody who listens; an unknown voice has none. */
export function cuesOf(voice: string): string[] {
  if (!findVoice(voice)) return [];
  if (voice.startsWith('zh_')) return ['嗯', '对', '嗯嗯'];
  return voice.startsWith('en_') ? ['Mm-hm.', 'Right.', 'Uh-huh.'] : ['Mm.', 'Mhm.', 'Ah.'];
}
