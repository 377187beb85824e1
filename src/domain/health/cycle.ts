/** How heavy a day of the period was; "unspecified" when the user did not say. */
export const FLOW_LEVELS = ['unspecified', 'light', 'medium', 'heavy'] as const;

export type FlowLevel = (typeof FLOW_LEVELS)[number];

/** What the user noted of one day of their cycle. */
export interface CycleDayEntry {
  /** Null on a day without a period. */
  flow: FlowLevel | null;
  symptoms: string[];
  note: string;
}
