import type { Service } from '../../../core/area';
import { memoryStore } from '../../companion/memories';
import { appTexts } from '../answers/appTexts';
import { MEMORY_TEXTS } from '../answers/memoryTexts';
import { say } from '../answers/say';
import type { Ability, Answer, Said, ToolUse } from '../assistantTypes';
import { hearMemoryCommand } from '../understanding/companionCommands';
import { memoryCategoryOf } from '../understanding/memoryCategoryOf';
import { titleOf } from '../understanding/titleOf';
import { toTakeBack } from './areaMemory';

/** Remembers what people tell of themselves for good, and forgets it when they say so. */
export function memoryAbility({ db }: Service): Ability {
  const memories = memoryStore(db);
  const find = (userId: string, what: string) =>
    memories.list(userId).find(({ content }) => plain(content) === plain(what));

  return (said) => {
    const done = toTakeBack<{ added: number }>(AREA, said);
    if (done) return takeBack(done, said);
    const heard = hearMemoryCommand(said.text, said.language);
    if (!heard) return null;
    const own = { ...said, language: heard.language };
    if (heard.command === 'list') return list(own);
    const what = titleOf(withOwnSigns(heard.what, own), own);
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
      tools: [{ ...SAVE, name: 'deleteMemory' }],
    };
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

  function takeBack({ id, way }: { id: string; way: { added: number } }, said: Said): Answer | null {
    const memory = memories.list(said.userId).find((one) => one.id === way.added);
    if (!memory || !memories.remove(said.userId, way.added)) return null;
    const text = say(MEMORY_TEXTS[said.language].forgotten, { what: memory.content });
    return { text, metadata: { undoneMessageId: id }, tools: [SAVE] };
  }
}

const AREA = 'companion';
const MOST_TOLD = 15;

/** Words are heard with straight apostrophes, and shown as they were typed. */
function withOwnSigns(what: string, { written }: Said): string {
  const start = written.replaceAll('’', "'").indexOf(what);
  return start === -1 ? what : written.slice(start, start + what.length);
}

const plain = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim();

const SAVE: ToolUse = { name: 'saveMemory', kind: 'write', ms: 400 };
const SEARCH: ToolUse = { name: 'searchMemories', kind: 'read', ms: 300 };
