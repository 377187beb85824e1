import type { ChatLanguage } from './languageOf';
import { hearOrder, isThis, type Nouns, partedByLink } from './orders';

export interface GoalsCommand {
  /**
   * `keep`: what was talked about becomes a page; `add`: a new one; `write`: something more on one that is there;
   * `aim`: a new goal; `goals`: which there are.
   */
  command: 'keep' | 'add' | 'write' | 'aim' | 'goals';
  what: string;
  /** When a goal is to be reached. */
  by?: number;
  /** The words for the page that is written on. */
  page: string;
  language: ChatLanguage;
}

/** What people say to have something kept on a page, or as a goal. */
export function hearGoalsCommand(text: string, own: ChatLanguage): GoalsCommand | null {
  const goal = hearOrder(GOAL, text, own);
  if (goal?.verb === 'make' && goal.after && !goal.before)
    return { command: 'aim', what: goal.after, page: '', language: goal.language };
  if (goal?.verb === 'show' && !goal.before && !goal.after)
    return { command: 'goals', what: '', page: '', language: goal.language };
  const order = hearOrder(PAGE, text, own);
  if (!order) return null;
  const { verb, before, after, isNamed, language } = order;
  if (isThis(before || after, language)) return { command: 'keep', what: '', page: '', language };
  if (verb !== 'make') return null;
  if (isNamed && !before) return { command: 'add', what: after, page: '', language };
  // "Mint to my balcony (page)"
  const [first, second] = after ? [before, after] : partedByLink(before, language);
  if (!first || !second) return null;
  const [what, page] = /^(?:ja|ko)$/.test(language) ? [second, first] : [first, second];
  return { command: 'write', what, page, language };
}

const GOAL: Nouns = {
  en: 'goals?',
  de: 'ziele?',
  fr: 'objectifs?',
  es: 'objetivos?|metas?',
  it: 'obiettiv[oi]',
  vi: 'mục tiêu',
  ja: '目標',
  ko: '목표',
  ...{ zh: '目标|目標', 'zh-TW': '目标|目標', 'zh-HK': '目标|目標' },
};

const PAGE: Nouns = {
  ...{
    en: 'page',
    de: 'seite',
    fr: 'page',
    es: 'página',
    it: 'pagina',
    vi: 'trang',
    ja: 'ページ',
    ko: '페이지',
  },
  ...{ zh: '页面|頁面', 'zh-TW': '页面|頁面', 'zh-HK': '页面|頁面' },
};
