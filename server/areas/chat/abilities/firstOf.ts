import type { Ability, Answer } from '../assistantTypes';

/** Tries abilities in their order, until one has an answer. */
export const firstOf =
  (...abilities: Ability[]): Ability =>
  (said) =>
    abilities.reduce<Answer | null>((answer, ability) => answer ?? ability(said), null);
