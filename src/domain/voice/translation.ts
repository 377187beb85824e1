export type TranslatorSide = 'me' | 'them';
export type TranslatorLanguages = Record<TranslatorSide, string>;

/** Which translations are read aloud by themselves: those into the language of one side, all, or none. */
export const AUTO_PLAY_MODES = ['off', 'them', 'me', 'both'] as const;
export type AutoPlayMode = (typeof AUTO_PLAY_MODES)[number];

/** One translated sentence. */
export interface TranslatorTurn {
  id: string;
  speaker: TranslatorSide;
  /** What was said. */
  text: string;
  translation: string;
  /** The languages of both. */
  from: string;
  to: string;
}

/** One conversation. */
export interface TranslatorSession {
  id: string;
  createdAt: number;
  updatedAt: number;
  turns: TranslatorTurn[];
}

/** What the translator tells; a sentence begins with its id and ends as a turn, or as failed or empty. */
export type TranslatorEvent =
  | { type: 'hearing'; on: boolean }
  | { type: 'pending' | 'failed' | 'empty' | 'playing'; id: string }
  | { type: 'partial'; id: string; text: string }
  | ({ type: 'turn' } & TranslatorTurn);

/** Null for what lacks something that the app reads: once stored, it would break the screen at every opening. */
export function readTranslatorEvent(json: string): TranslatorEvent | null {
  try {
    const event = JSON.parse(json);
    const hasTexts = (...fields: string[]) => fields.every((field) => typeof event[field] === 'string');
    switch (event?.type) {
      case 'hearing':
        return typeof event.on === 'boolean' ? event : null;
      case 'partial':
        return hasTexts('id', 'text') ? event : null;
      case 'turn': {
        const isOfSomebody = event.speaker === 'me' || event.speaker === 'them';
        return isOfSomebody && hasTexts('id', 'text', 'translation', 'from', 'to') ? event : null;
      }
      case 'pending':
      case 'failed':
      case 'empty':
      case 'playing':
        return hasTexts('id') ? event : null;
      default:
        return null;
    }
  } catch {
    return null;
  }
}

export const otherSide = (side: TranslatorSide): TranslatorSide => (side === 'me' ? 'them' : 'me');

/** By the names that their speakers give them. */
export const TRANSLATOR_LANGUAGES: readonly { code: string; label: string }[] = [
  { code: 'zh', label: '简体中文' },
  { code: 'zh-TW', label: '繁體中文（台灣）' },
  { code: 'zh-HK', label: '繁體中文（香港）' },
  { code: 'en', label: 'English' },
  { code: 'ja', label: '日本語' },
  { code: 'ko', label: '한국어' },
  { code: 'de', label: 'Deutsch' },
  { code: 'fr', label: 'Français' },
  { code: 'es', label: 'Español' },
  { code: 'pt', label: 'Português' },
  { code: 'id', label: 'Bahasa Indonesia' },
  { code: 'ms', label: 'Bahasa Melayu' },
  { code: 'th', label: 'ไทย' },
  { code: 'ar', label: 'العربية' },
  { code: 'fil', label: 'Filipino' },
];

export const languageLabel = (code: string): string =>
  TRANSLATOR_LANGUAGES.find((language) => language.code === code)?.label ?? code;

/** Whoever speaks one kind of Chinese understands the others. */
export const isOneLanguage = ({ me, them }: TranslatorLanguages): boolean => familyOf(me) === familyOf(them);

const familyOf = (code: string) => (code.startsWith('zh') ? 'zh' : code);

/** Whether the translator of a call between these languages can read that sentence aloud. */
export const isOfLanguages = (
  { speaker, from, to }: TranslatorTurn,
  languages: TranslatorLanguages,
): boolean => from === languages[speaker] && to === languages[otherSide(speaker)];

/** What the history calls a conversation; empty when nothing was said. */
export const sessionTitle = ({ turns }: TranslatorSession): string =>
  [...(turns[0]?.text ?? '')].slice(0, 24).join('');

/** A conversation as a text to be passed on. */
export const translationText = (turns: TranslatorTurn[], names: Record<TranslatorSide, string>): string =>
  turns.map(({ speaker, text, translation }) => `${names[speaker]}: ${text}\n${translation}`).join('\n\n');
