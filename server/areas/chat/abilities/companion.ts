import { sortedBy } from '../../../../src/domain/records/sortedBy';
import type { Service } from '../../../core/area';
import { memoryStore } from '../../companion/memories';
import { notebookStore } from '../../companion/notebooks';
import { MEMORY_TEXTS } from '../answers/memoryTexts';
import { quickReplies, say } from '../answers/say';
import type { Ability, Answer, Said, ToolUse } from '../assistantTypes';
import { hearMemoryCommand } from '../understanding/companionCommands';
import { chanceOf, namesFor } from '../understanding/meaningOf';
import { ASKED, KINDS, NOTED, PARKED } from '../understanding/memoryWords';
import { hearTaskCommand } from '../understanding/taskCommands';
import { titleOf } from '../understanding/titleOf';
import { withoutAccents } from '../understanding/withoutAccents';
import { yesOrNo } from '../understanding/yesOrNo';
import { askedBy, takenBack } from './areaMemory';
import type { Offers } from './inPassing/offer';
import { isSameTitle, matchTitles, shareIn } from './tasks/matchTasks';
import { openTasks } from './tasks/meantTasks';

/** Remembers what people tell of themselves for good, and forgets it when they say so. */
export function memoryTalk(service: Service) {
  const memories = memoryStore(service.db);
  const notebooks = notebookStore(service);
  const findOpen = openTasks(service.db);

  /** "What's my locker code?" is answered by what was told of it. */
  function recall(said: Said): Answer | null {
    const isOther = hearTaskCommand(said.text, said.language) ?? matchTitles(said.text, findOpen(said))[0];
    if (isOther || !ASKED.test(said.text)) return null;
    const words = said.text.replace(ASKED, ' ').replace(PARKED, ' parked ');
    const shareOf = ({ content }: { content: string }) => shareIn(words, content.replace(PARKED, ' parked '));
    const [best] = sortedBy(memories.list(said.userId), (memory) => [-shareOf(memory), -Number(memory.id)]);
    if (best && shareOf(best) >= 0.5) return { text: say('{what}', { what: best.content }), tools: [SEARCH] };
    return NOTED.test(said.text) ? { text: MEMORY_TEXTS[said.language].notNoted, tools: [SEARCH] } : null;
  }

  function remember(what: string, { userId, now, language }: Said): Answer {
    const texts = MEMORY_TEXTS[language];
    const isKnown = memories.list(userId).some(({ content }) => isSameTitle(what, content));
    if (isKnown) return { text: say(texts.known, { what }), tools: [SEARCH] };
    // Who they are, where nothing else fits.
    const category = KINDS.find(([, words]) => words.test(withoutAccents(what)))?.[0] ?? 'CORE_IDENTITY';
    const added = memories.add(userId, { content: what, category, at: now });
    const metadata = { undo: { area: AREA, added } };
    // "Can you remember that …?" is kept word by word.
    return { text: say(texts.noted, { what }), metadata, tools: [SAVE], isWhole: true };
  }

  const hear: Ability = (said) => {
    const { userId, text, language } = said;
    const undone = takenBack<{ added: number }>(AREA, said, ({ added }) => memories.remove(userId, added));
    if (undone) return undone;
    const texts = MEMORY_TEXTS[language];
    // Whether everything is to be forgotten.
    const isSure = askedBy(AREA, said) && yesOrNo(text);
    if (isSure === false) return { text: texts.kept };
    if (isSure) {
      memories.removeAll(userId);
      // It tells what was remembered.
      if (notebooks.read(userId)) notebooks.write(userId);
      return { text: texts.forgottenAll, tools: [FORGET] };
    }

    const { command, what: words = '' } = hearMemoryCommand(text, language) ?? {};
    // "I just had a tortilla, note it" is for the meals.
    const isOther = command === 'remember' && chanceOf(text, language, OTHER) > 0.6;
    if (!command || command === 'that' || isOther) return recall(said);
    const what = titleOf(words, said);
    if (command === 'remember') return remember(what, said);
    const all = memories.list(userId);
    const known = all.find(({ content }) => isSameTitle(what, content));
    if (command === 'forget') {
      if (!known) return { text: texts.unknown, tools: [SEARCH] };
      memories.remove(userId, Number(known.id));
      return { text: say(texts.forgotten, { what: known.content }), tools: [FORGET], isWhole: true };
    }
    if (all.length === 0) return { text: texts.none, tools: [SEARCH] };
    if (command === 'forgetAll') {
      const buttons = quickReplies([{ label: texts.yes }, { label: texts.no }]);
      return { text: texts.askForgetAll + buttons, metadata: { question: { area: AREA } }, tools: [SEARCH] };
    }
    const rows = all.map(({ content }) => say('- {content}', { content: content.replace(/\s+/g, ' ') }));
    return { text: [texts.list, '', ...rows].join('\n'), tools: [SEARCH] };
  };

  const offers: Offers<'note.keep'> = {
    'note.keep': (said) => {
      const name = titleOf(noteIn(said), said);
      return { values: { name }, accept: () => remember(name, said) };
    },
  };

  return { hear, offers };
}

/** What follows the order to note it belongs to it with its numbers and times, which are no names. */
function noteIn({ text, language }: Said): string {
  const names = namesFor('note.keep', text, language);
  const [first = text, last = first] = [names[0], names.at(-1)];
  const start = text.indexOf(first);
  const end = text.lastIndexOf(last) + last.length;
  return text.slice(start, start > 0 ? undefined : end).replace(/[\s,，、.。]+$/, '');
}

const AREA = 'companion';
/** What other areas keep. */
const OTHER = /^(?:meal|food|bill|goal|habit|dose|water|sleep)\./;

const SAVE: ToolUse = { name: 'saveMemory', kind: 'write', ms: 400 };
const FORGET: ToolUse = { ...SAVE, name: 'deleteMemory' };
const SEARCH: ToolUse = { name: 'searchMemories', kind: 'read', ms: 300 };
