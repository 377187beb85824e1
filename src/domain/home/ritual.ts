import type { SimpleRecord } from '@/domain/records/recordWrites';

/** Something that the assistant does by itself at agreed times. */
export interface Ritual extends SimpleRecord, RitualInput {
  enabled: boolean;
}

export interface RitualInput {
  title: string;
  /** What the assistant is to do or say when the time comes. */
  instruction: string;
  /** Such as "07:30", in the user's time zone; ascending. */
  times: string[];
  /** 1 is Monday; an empty list means every day. */
  weekdays: number[];
}

/** Monday to Sunday. */
export const WEEKDAYS = [1, 2, 3, 4, 5, 6, 7] as const;
export const MOST_RITUAL_TIMES = 3;
export const MOST_CHECKIN_HOURS = 6;

export interface RitualQuota {
  used: number;
  /** Null for no limit. */
  max: number | null;
}

/** When and how the assistant greets the user. */
export interface CheckinConfig {
  enabled: boolean;
  /** Full hours of the day in the user's time zone; ascending. */
  hours: number[];
  /** "warm" without one. */
  style?: CheckinStyle;
  /** Null for the service's own. */
  instruction: string | null;
  /** "weekly", "every_x_days", or else daily. */
  frequency?: string;
  /** The days between two greetings of "every_x_days"; 2 without it. */
  frequencyDays?: number;
}

export type CheckinStyle = (typeof CHECKIN_STYLES)[number];

export const CHECKIN_STYLES = ['warm', 'professional', 'minimal', 'motivational'] as const;

/** How often the assistant asks after the task that it watches over. */
export interface SupervisionConfig {
  enabled: boolean;
  intervalMinutes: number;
}

/** The one task that the assistant watches over. */
export interface SupervisedTask {
  taskId: number;
  taskTitle: string;
}
