/*
 * Describes the voices on offer and sorts them for choosing by gender.
 */
import type { VoiceQuota } from '@/domain/socket/protocol';

/** A voice that the user can choose. */
export interface TtsVoiceOption {
  id: string;
  name: string;
  gender: VoiceGender;
  /** "basic" voices are listed first. */
  access: string;
}

const VOICE_GENDERS = ['female', 'male', 'child'] as const;
export type VoiceGender = (typeof VOICE_GENDERS)[number];

/** The voices of one language. */
export interface TtsVoiceCatalog {
  defaultVoice: string;
  voices: TtsVoiceOption[];
  quota?: VoiceQuota;
}

/**
 * The order is that of VOICE_GENDERS, whatever the order of the voices, and a gender without a
 * voice is left out.
 */
export const gendersOf = (voices: TtsVoiceOption[]): VoiceGender[] =>
  VOICE_GENDERS.filter((gender) => voices.some((voice) => voice.gender === gender));

/**
 * Filtering twice keeps the given order within the basic voices and within the others.
 */
export const voicesOfGender = (voices: TtsVoiceOption[], gender: VoiceGender): TtsVoiceOption[] => {
  const own = voices.filter((voice) => voice.gender === gender);
  return [...own.filter(isBasic), ...own.filter((voice) => !isBasic(voice))];
};

const isBasic = ({ access }: TtsVoiceOption) => access === 'basic';
