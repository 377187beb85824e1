/** What the user tells the assistant about themselves. Fields that the app doesn't know go back as they came. */
export interface CustomProfile {
  whoAmI: string;
  lifestyle: string;
  longTermGoals: string;
  /** Counts the changes. Sent back with one of its own, it shows what a device had seen. */
  version?: number;
}

export const PROFILE_FIELDS = ['whoAmI', 'lifestyle', 'longTermGoals'] as const;

export type ProfileField = (typeof PROFILE_FIELDS)[number];

export const EMPTY_PROFILE: CustomProfile = { whoAmI: '', lifestyle: '', longTermGoals: '', version: 0 };

export const PROFILE_TEXT_MAX_LENGTH = 2000;

export const MEMORY_CATEGORIES = [
  'CORE_IDENTITY',
  'PREFERENCE',
  'GOAL',
  'MOMENTS',
  'FAMILY',
  'FRIENDS',
] as const;

export type MemoryCategory = (typeof MEMORY_CATEGORIES)[number];

/** One thing that the assistant remembers about the user. */
export interface UserMemory {
  id: number | string;
  content: string;
  /** In the user's language. */
  contentLocalized?: string;
  tags?: string[];
  tagsLocalized?: string[];
  category: MemoryCategory;
  sourceDate: string;
}

export interface MemoryStats {
  totalCount: number;
  byCategory: { category: string; count: number }[];
}

/** What the assistant has written down about the user, in light Markdown. */
export interface Notebook {
  content: string;
  createdAt: string;
  lastAiUpdateAt: string | null;
}

/** The notebook as it was at the end of a week, with what that week has brought. */
export interface AINotebookSnapshot {
  id: number | string;
  /** The week's Monday; a time may follow. */
  weekStart: string;
  highlights?: string;
  content: string;
}
