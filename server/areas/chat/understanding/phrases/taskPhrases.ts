/**
 * "mention" is something that has to be done, and "report" something that was: both may be meant for the list or not.
 * "suggest" asks for one thing to begin with, "review" for what was done, "check" whether something was, "when" for its
 * time; "rank" says how urgent a task is, and "wake" is a reminder to get up.
 */
export type TaskCommand =
  | ('undo' | 'review' | 'check' | 'add' | 'wake' | 'mention' | 'list' | 'suggest')
  | ('finish' | 'report' | 'move' | 'remove' | 'rename' | 'rank');

/**
 * What people say to have something done with their tasks; `what` (or `more`) is the matter, `title` its new name, and
 * `told` a matter that somebody may just talk about. Questions and the narrower phrases come first. Politeness around
 * them is taken off before, and apostrophes are straight.
 */
export type Phrases = [TaskCommand, RegExp][];
