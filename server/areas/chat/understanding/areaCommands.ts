import { hearMemoryCommand } from './companionCommands';
import { hearFocusCommand } from './focusCommands';
import { hearGoalsCommand } from './goalsCommands';
import { hearGreetingCommand } from './greetingCommands';
import { hearHabitCommand } from './habitCommands';
import { hearHouseholdCommand } from './householdCommands';
import type { ChatLanguage } from './languageOf';
import { hearSubscriptionCommand } from './subscriptionCommands';

type Hear = (text: string, own: ChatLanguage) => object | null;

/** What each area hears as said to it, from its own `<area>Commands.ts`; tasks hear what is left. */
const HEARERS: Hear[] = [
  hearFocusCommand,
  hearMemoryCommand,
  hearHouseholdCommand,
  hearSubscriptionCommand,
  hearGoalsCommand,
  hearGreetingCommand,
  hearHabitCommand,
];

/** Whether somebody wants something of an area other than the tasks. */
export const isForArea: (text: string, own: ChatLanguage) => boolean = (text, own) =>
  HEARERS.some((hear) => hear(text, own) !== null);
