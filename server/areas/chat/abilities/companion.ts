import type { Service } from '../../../core/area';
import { memoryStore } from '../../companion/memories';
import { notebookStore } from '../../companion/notebooks';
import { appTexts } from '../answers/appTexts';
import { MEMORY_TEXTS } from '../answers/memoryTexts';
import { quickReplies, say } from '../answers/say';
import type { Ability, Answer, Said, ToolUse } from '../assistantTypes';
import { hearMemoryCommand } from '../understanding/companionCommands';
import type { ChatLanguage } from '../understanding/languageOf';
import { memoryCategoryOf } from '../understanding/memoryCategoryOf';
import { titleOf } from '../understanding/titleOf';
import { yesOrNo } from '../understanding/yesOrNo';
import { askedBy, takenBack } from './areaMemory';

/** Whether everything is to be forgotten, in the language in which it was asked. */
interface Question {
  language: ChatLanguage;
}

/** Remembers what people tell of themselves for good, and forgets it when they say so. */
export function memoryAbility(service: Service): Ability {
  const memories = memoryStore(service.db);
  const notebooks = notebookStore(service);
  const find = (userId: string, what: string) =>
    memories.list(userId).find(({ content }) => plain(content) === plain(what));

  return (said) => {
    const undone = takenBack<{ added: number }>(AREA, said, ({ added }) =>
      memories.remove(said.userId, added),
    );
    if (undone) return undone;
    const asked = askedBy<Question>(AREA, said);
    const answer = asked && hearAnswer(asked, said);
    if (answer) return answer;
    const heard = hearMemoryCommand(said.text, said.language);
    if (!heard) return null;
    const own = { ...said, language: heard.language };
    if (heard.command === 'list') return list(own);
    if (heard.command === 'forgetAll') return askToForgetAll(own);
    const what = titleOf(heard.what, own);
    return heard.command === 'remember' ? remember(what, own) : forget(what, own);
  };

  function remember(what: string, { userId, language, now }: Said): Answer {
    const texts = MEMORY_TEXTS[language];
    if (find(userId, what)) return { text: say(texts.known, { what }), tools: [SEARCH] };
    const added = memories.add(userId, { content: what, category: memoryCategoryOf(what), at: now });
    return { text: say(texts.noted, { what }), metadata: { undo: { area: AREA, added } }, tools: [SAVE] };
  }

  function forget(what: string, { userId, language }: Said): Answer {
    const texts = MEMORY_TEXTS[language];
    const memory = find(userId, what);
    if (!memory) return { text: texts.unknown, tools: [SEARCH] };
    memories.remove(userId, Number(memory.id));
    return {
      text: say(texts.forgotten, { what: memory.content }),
      tools: [FORGET],
    };
  }

  function askToForgetAll({ userId, language }: Said): Answer {
    const texts = MEMORY_TEXTS[language];
    if (memories.list(userId).length === 0) return { text: texts.none, tools: [SEARCH] };
    const buttons = quickReplies([{ label: texts.yes }, { label: texts.no }]);
    const question = { area: AREA, language };
    return { text: texts.askForgetAll + buttons, metadata: { question }, tools: [SEARCH] };
  }

  /** Null when they speak of something else. */
  function hearAnswer({ language }: Question, { userId, text }: Said): Answer | null {
    const texts = MEMORY_TEXTS[language];
    const answer = yesOrNo(text);
    if (answer === null) return null;
    if (!answer) return { text: texts.kept };
    memories.removeAll(userId);
    // It tells what was remembered.
    if (notebooks.read(userId)) notebooks.write(userId);
    return { text: texts.forgottenAll, tools: [FORGET] };
  }

  function list({ userId, language }: Said): Answer {
    const texts = MEMORY_TEXTS[language];
    const all = memories.list(userId);
    if (all.length === 0) return { text: texts.none, tools: [SEARCH] };
    const rows = all
      .slice(0, MOST_TOLD)
      .map(({ content }) => say('- {content}', { content: content.replace(/\s+/g, ' ') }));
    const count = all.length - rows.length;
    const place = appTexts(language)('ai_memory.title');
    const more = count > 0 ? ['', say(texts.more, { count, place })] : [];
    return { text: [texts.list, '', ...rows, ...more].join('\n'), tools: [SEARCH] };
  }
}

const AREA = 'companion';
const MOST_TOLD = 15;

const plain = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim();

const SAVE: ToolUse = { name: 'saveMemory', kind: 'write', ms: 400 };
const FORGET: ToolUse = { ...SAVE, name: 'deleteMemory' };
const SEARCH: ToolUse = { name: 'searchMemories', kind: 'read', ms: 300 };
