import { newItemId, type Page } from '../../../../src/domain/goals/page';
import type { Service } from '../../../core/area';
import { fromWall, toWall } from '../../../core/wallClock';
import { goalRecords, newGoal } from '../../goals/goalRecords';
import { type NewPage, pageActions } from '../../goals/pageActions';
import { appTexts } from '../answers/appTexts';
import { PAGE_TEXTS } from '../answers/pageTexts';
import { say } from '../answers/say';
import { dayText } from '../answers/timeTexts';
import type { Answer, Said } from '../assistantTypes';
import { hearPageOrder, type PageOrder } from '../understanding/areaCommands';
import { matterOf } from '../understanding/matterOf';
import { nameFor } from '../understanding/meaningOf';
import { hearRecordOrder } from '../understanding/orders';
import { readTime } from '../understanding/readTime';
import { titleOf } from '../understanding/titleOf';
import { type RecordUndo, restore, takenBack } from './areaMemory';
import type { Offers } from './inPassing/offer';
import { isSameTitle, matchTitles } from './tasks/matchTasks';

/** Keeps what was talked about as a page, writes on the pages that are there, and sets goals. */
export function goalTalk(service: Service) {
  const actions = pageActions(service);
  const goals = goalRecords(service);

  const make = (said: Said, text: string, page: NewPage): Answer => {
    const made = actions.create(said.userId, page);
    return answer(say(text, { title: made.title }), made, true);
  };

  const setGoal = (said: Said, matter: string, by: number | null = null): Answer | null => {
    const title = titleOf(matter, said);
    // "Set goals for 2027" names none.
    if (!/\p{L}/u.test(title)) return null;
    const isKnown = goals.list(said.userId).some(({ fields }) => isSameTitle(title, fields.title));
    if (isKnown) return listGoals(said);
    const targetDate = by ? new Date(by).toISOString() : null;
    const goal = { ...newGoal(title), targetDate, clientUpdatedAt: said.now };
    const { id } = goals.create(said.userId, goal);
    return {
      text: say(PAGE_TEXTS[said.language].aimed, { title }),
      metadata: { undo: { area: AREA, id, isGoal: true } },
      tools: [SAVE],
    };
  };

  const listGoals = ({ userId, language }: Said): Answer => {
    const t = appTexts(language);
    const rows = goals.list(userId).map(({ fields }) => say('- {title}', { title: fields.title }));
    const text = rows.length ? [`${t('goals.title')}:`, '', ...rows].join('\n') : t('goals.empty_title');
    return { text, tools: [{ name: 'queryGoals', kind: 'read', ms: 300 }] };
  };

  const write = (said: Said, { what, page: name, language }: PageOrder): Answer | null => {
    const { userId } = said;
    const texts = PAGE_TEXTS[language];
    if (!what) {
      const talk = whatWasSaid(said);
      return talk ? make(said, texts.kept, talk) : { text: texts.nothing };
    }
    const title = titleOf(matterOf(what, language), said);
    if (!title) return null;
    if (!name) return make(said, texts.created, { title, purpose: 'NOTE', content: '' });
    // What is no page of theirs is a thing to do, such as "put a ribbon on the last page".
    const [page] = matchTitles(name, actions.list(userId, false).pages);
    const whole = page && actions.find(userId, page.id);
    if (!whole) return null;
    const changed = actions.change(userId, whole, { tasks: [{ id: newItemId(), title }] });
    return answer(say(texts.written, { item: title, title: changed.title }), changed, false);
  };

  function hear(said: Said): Answer | null {
    const { text, language } = said;
    const undone = takenBack<WayBack>(AREA, said, (way) =>
      way.isGoal ? restore(goals, way, said) : actions.remove(said.userId, way.id).changes,
    );
    if (undone) return undone;
    const goal = hearRecordOrder('goal', text, language);
    if (goal) {
      const own = { ...said, language: goal.language };
      if (goal.verb !== 'make') return listGoals(own);
      const { by, rest } = targetIn(goal.what, own);
      return setGoal(own, matterOf(rest, goal.language), by);
    }
    const page = hearPageOrder(text, language);
    return page && write(said, page);
  }

  const offers: Offers<'goal.add'> = {
    'goal.add': (said) => {
      const { text, language } = said;
      const matter = matterOf(nameFor('goal.add', text, language), language);
      if (!matter) return null;
      const { by } = targetIn(text, said);
      const when = by ? ` (${dayText(by, said)})` : '';
      return { values: { title: titleOf(matter, said), when }, accept: () => setGoal(said, matter, by) };
    },
  };

  return { hear, offers };
}

/** When something is to be reached, and the words around it. */
function targetIn(text: string, { language, now, zone }: Said): { by: number | null; rest: string } {
  const { at, isOpen, rest } = readTime(text, language, now, zone) ?? {};
  const day = new Date(toWall(at ?? now, zone));
  // "By June": of a month the first day is told, and it may take until the last.
  const isMonth = isOpen && day.getUTCDate() === 1;
  if (isMonth) day.setUTCMonth(day.getUTCMonth() + 1, 0);
  return rest && (isMonth || !isOpen)
    ? { by: fromWall(day.getTime(), zone), rest }
    : { by: null, rest: text };
}

interface WayBack extends RecordUndo {
  isGoal?: true;
}

const AREA = 'pages';
const SAVE = { name: 'savePage', kind: 'write', ms: 700 } as const;
const PREVIEW_LENGTH = 300;

function answer(text: string, page: Page, created: boolean): Answer {
  const { id: pageId, title, purpose, tracked, tasks = [] } = page;
  const items = tasks.map((item) => `- [${item.isDone ? 'x' : ' '}] ${item.title}`);
  const preview = [page.content, ...items].join('\n').trim().slice(0, PREVIEW_LENGTH);
  return {
    text,
    metadata: {
      page: { pageId, title, purpose, tracked, created, preview },
      ...(created && { undo: { area: AREA, id: pageId } }),
    },
    tools: [SAVE],
  };
}

/** The plan that was just made, the ideas of the last round, or else the last thought. */
function whatWasSaid({ before }: Said): NewPage | null {
  const last = before.find(({ isUser }) => !isUser)?.metadata;
  if (last?.planModeComplete) {
    const steps = (last.decompositionSubtasks ?? []) as { title?: string }[];
    return {
      title: String(last.decompositionParentTaskTitle),
      purpose: 'PLAN',
      content: '',
      tasks: steps.flatMap(({ title }, at) => (title ? { id: `i${at}`, title, isDone: false } : [])),
    };
  }
  const isRound = last?.chatMode === 'brainstorm';
  const end = before.findIndex(({ isUser, metadata }) => !isUser && metadata.chatMode !== 'brainstorm');
  const round = isRound ? before.slice(0, end === -1 ? undefined : end) : before;
  const thoughts = round.filter(({ isUser, text }) => isUser && text.trim()).map(({ text }) => text.trim());
  // The round was opened by a button, whose words are no idea.
  const own = isRound ? thoughts.slice(0, -1).reverse() : thoughts.slice(0, 1);
  const [first, ...others] = own;
  if (!first) return null;
  const [line = ''] = first.split('\n');
  const title = line.length > TITLE_LENGTH ? `${line.slice(0, TITLE_LENGTH)}…` : line;
  const rest = [...(title === first ? [] : [first]), ...others];
  return { title, purpose: 'IDEA', content: rest.map((thought) => `- ${thought}`).join('\n') };
}

const TITLE_LENGTH = 60;
