import type { AbilityMaker } from '../assistantTypes';
import { conversationStore } from '../conversationStore';
import { mealAbility } from './health/meal';
import { medicineAbility } from './health/medicine';

/** Enters a meal or a medicine in the conversations that were begun for it; no other conversation knows of either. */
export const captureAbility: AbilityMaker = (service) => {
  const conversations = conversationStore(service.db);
  const captures = { meal: mealAbility(service), medication: medicineAbility(service) };
  return (said) => {
    const { source } = conversations.get(said.userId, said.conversationId);
    return source === 'meal' || source === 'medication' ? captures[source](said) : null;
  };
};
