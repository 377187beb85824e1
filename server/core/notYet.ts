/** Thrown by work that needs what isn't there yet, such as a language to be learnt: the work is undone and done again then. */
export class NotYet extends Error {
  constructor(readonly prepare: () => Promise<unknown>) {
    super('Not ready yet');
  }
}
