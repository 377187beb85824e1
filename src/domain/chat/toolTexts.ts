import type { MessageKey, Translate } from '@/i18n';

// Tools are named by the service, as "queryTasks"; these words stand for those without a text of their own. The two
// kinds of reply sort them differently.

/** What a tool does, for the steps above a reply. */
export function getToolPresentation(name: string, t: Translate): { detail: string } {
  const text = textBy(PRESENTATION, name) ?? (readableName(name) ? null : 'run_tool');
  return { detail: text ? t(`chat.streaming_tool.${text}`) : readableName(name) };
}

/** What a tool does, in a reply of the desktop bot. */
export function getToolDisplayName(name: string, t: Translate): string {
  const text = textBy(DISPLAY_NAMES, name);
  return text ? t(`chat.streaming_tool.${text}`) : readableName(name);
}

/** "myCustomTool" and "my_custom-tool" as words. */
const readableName = (name: string): string =>
  name
    .replace(/[_-]+/g, ' ')
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .replace(/\s+/g, ' ')
    .toLowerCase()
    .trim();

type ToolText =
  Extract<MessageKey, `chat.streaming_tool.${string}`> extends `chat.streaming_tool.${infer Name}`
    ? Name
    : never;
type Choice = readonly [words: readonly string[], text: ToolText];

/** For names with one of its words: the text of the first choice that fits too, or the last one. */
interface ToolRule {
  words: readonly string[];
  choices?: readonly Choice[];
  otherwise: ToolText;
}

function textBy(rules: readonly ToolRule[], toolName: string): ToolText | undefined {
  const name = toolName.toLowerCase();
  const hasAny = (words: readonly string[]) => words.some((word) => name.includes(word));
  const rule = rules.find(({ words }) => hasAny(words));
  return rule?.choices?.find(([words]) => hasAny(words))?.[1] ?? rule?.otherwise;
}

const TASK = ['task', 'recurrence'];

const QUERY: Omit<ToolRule, 'words'> = {
  choices: [
    [TASK, 'query_tasks'],
    [['habit'], 'query_habits'],
    [['fridge'], 'query_fridge'],
    [['cabinet'], 'query_cabinet'],
    [['subscription'], 'query_subscriptions'],
  ],
  otherwise: 'query_data',
};

const CREATE: Omit<ToolRule, 'words'> = {
  choices: [
    [TASK, 'create_task'],
    [['habit'], 'create_habit'],
    [['fridge'], 'add_fridge_item'],
    [['cabinet'], 'add_cabinet_item'],
    [['subscription'], 'create_subscription'],
  ],
  otherwise: 'create_item',
};

const UPDATE: Omit<ToolRule, 'words'> = {
  choices: [
    [TASK, 'update_task'],
    [['habit'], 'update_habit'],
    [['fridge'], 'update_fridge_item'],
    [['cabinet'], 'update_cabinet_item'],
    [['subscription'], 'update_subscription'],
  ],
  otherwise: 'update_item',
};

const deleting = (task: readonly string[]): Omit<ToolRule, 'words'> => ({
  choices: [
    [task, 'delete_task'],
    [['habit'], 'delete_habit'],
    [['fridge'], 'delete_fridge_item'],
    [['cabinet'], 'delete_cabinet_item'],
    [['subscription'], 'delete_subscription'],
  ],
  otherwise: 'delete_item',
});

const FIRST_RULES: readonly ToolRule[] = [
  { words: ['sticker'], otherwise: 'send_sticker' },
  { words: ['question'], otherwise: 'ask_question' },
  {
    words: ['focus'],
    choices: [
      [['ask', 'target'], 'ask_focus_target'],
      [['start'], 'start_focus'],
    ],
    otherwise: 'control_focus',
  },
  { words: ['health'], choices: [[['query', 'get'], 'query_health']], otherwise: 'log_health' },
];

const BREAK_DOWN: ToolRule = { words: ['decompose'], otherwise: 'break_down_task' };

const PRESENTATION: readonly ToolRule[] = [
  ...FIRST_RULES,
  { words: ['query', 'find', 'get'], ...QUERY },
  BREAK_DOWN,
  { words: ['create', 'add', 'write'], ...CREATE },
  { words: ['update', 'edit', 'checkin', 'check_in', 'toggle', 'consume', 'complete'], ...UPDATE },
  { words: ['delete', 'remove'], ...deleting(TASK) },
];

const DISPLAY_NAMES: readonly ToolRule[] = [
  ...FIRST_RULES,
  BREAK_DOWN,
  { words: ['query', 'find', 'get', 'list'], ...QUERY },
  { words: ['create', 'add'], ...CREATE },
  { words: ['update', 'edit', 'checkin', 'check_in'], ...UPDATE },
  { words: ['delete', 'remove', 'consume', 'cancel'], ...deleting(['task']) },
];
