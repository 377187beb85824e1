type StepStatus = 'running' | 'done' | 'error';

/** What the assistant is doing while its reply comes. */
export interface LiveProcess {
  /** Shown until the first tool starts. */
  thinking?: string;
  steps: { name: string; status: StepStatus }[];
}

/** What the assistant did for a finished reply. */
export interface ProcessTrace {
  steps: ProcessStep[];
  durationMs: number;
  /** The turn wrote something, so it can't be taken back. */
  hasSideEffects?: boolean;
}

export interface ProcessStep {
  name: string;
  /** "read", "write", "ask" or "other". */
  kind: string;
  status: StepStatus;
  labelKey?: string;
  label?: string;
  durationMs?: number;
}

export const isLiveProcess = (value: unknown): value is LiveProcess => {
  const { steps, thinking } = Object(value) as Partial<LiveProcess>;
  return Array.isArray(steps) && (steps.length > 0 || !!thinking);
};

export const isProcessTrace = (value: unknown): value is ProcessTrace => {
  const { steps } = Object(value) as Partial<ProcessTrace>;
  return Array.isArray(steps) && steps.length > 0;
};
