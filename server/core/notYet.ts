/** A piece of work, however often it is begun anew. */
export interface Work {
  begunAt: number;
  /** A user's device has asked for it. */
  isAwaited: boolean;
  /** What it has asked for; it is kept until the work is committed. */
  found: Map<string, unknown>;
}

/** Thrown by work that needs what isn't there yet, such as a language to be learnt: the work is undone and done again then. */
export class NotYet extends Error {
  constructor(readonly prepare: (work: Work) => Promise<unknown>) {
    super('Not ready yet');
  }
}
