/** Something that the assistant does by itself at agreed times. */
export interface Ritual {
  id: number;
  title: string;
  instruction: string;
  /** Such as "07:30", in the user's time zone; ascending. */
  times: string[];
  /** 1 is Monday; an empty list means every day. */
  weekdays: number[];
  enabled: boolean;
}

/** When and how the assistant greets the user. */
export interface CheckinConfig {
  enabled: boolean;
  /** Full hours of the day in the user's time zone; ascending. */
  hours: number[];
  /** "warm" without one. */
  style?: 'warm' | 'professional' | 'minimal' | 'motivational';
  /** Null for the service's own. */
  instruction: string | null;
  /** "weekly", "every_x_days", or else daily. */
  frequency?: string;
  /** The days between two greetings of "every_x_days"; 2 without it. */
  frequencyDays?: number;
}

/** How often the assistant asks after the task that it watches over. */
export interface SupervisionConfig {
  enabled: boolean;
  intervalMinutes: number;
}
