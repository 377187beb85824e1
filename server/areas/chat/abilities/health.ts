import type { Service } from '../../../core/area';
import type { Ability, Said } from '../assistantTypes';
import { conversationStore } from '../conversationStore';
import { onlyTopicOf } from '../understanding/topicOf';
import { mealAbility } from './health/meal';
import { medicineAbility } from './health/medicine';
import { smallTalk } from './smallTalk';

/** Enters a meal or a medicine in the conversations that were begun for it; no other conversation knows of either. */
export function captureAbility(service: Service): Ability {
  const conversations = conversationStore(service.db);
  const captures = { meal: mealAbility(service), medication: medicineAbility(service) };
  return (said) => {
    const { source } = conversations.get(said.userId, said.conversationId);
    if (source !== 'meal' && source !== 'medication') return null;
    return isContent(said) || isOver(said) ? smallTalk(said) : captures[source](said);
  };
}

/** "Thanks!" corrects nothing of what was entered. */
function isContent({ text, language, before }: Said): boolean {
  const topic = onlyTopicOf(text, language);
  if (topic !== 'thanks' && topic !== 'okay') return false;
  return before.some(
    ({ metadata: { meal, medicine } }) => !!meal || !!(medicine as { planId?: number } | null)?.planId,
  );
}

/** What was entered has been taken out again; "good night" enters no other. */
const isOver = ({ before, hasPictures }: Said): boolean => {
  const last = before.find(({ metadata }) => metadata.meal !== undefined || metadata.medicine !== undefined);
  return !hasPictures && !!last && !last.metadata.meal && !last.metadata.medicine;
};
