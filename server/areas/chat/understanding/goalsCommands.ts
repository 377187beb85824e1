import type { ChatLanguage } from './languageOf';
import { plainWords } from './plainWords';
import { languagesOf } from './taskCommands';
import { partsOfPhrase } from './withoutAccents';

export interface GoalsCommand {
  /**
   * `keep`: what was talked about becomes a page; `add`: a new one; `write`: something more on one that is there;
   * `aim`: a new goal.
   */
  command: 'keep' | 'add' | 'write' | 'aim';
  what: string;
  /** The words for the page that is written on. */
  page: string;
  language: ChatLanguage;
}

/** What people say to have something kept on a page, or as a goal. */
export function hearGoalsCommand(text: string, own: ChatLanguage): GoalsCommand | null {
  const plain = plainWords(text);
  for (const language of languagesOf(plain, own)) {
    for (const command of ['keep', 'write', 'add', 'aim'] as const) {
      for (const phrase of PHRASES[language][command]) {
        const heard = partsOfPhrase(phrase, plain);
        if (heard)
          return { command, what: heard.what?.trim() ?? '', page: heard.page?.trim() ?? '', language };
      }
    }
  }
  return null;
}

type Phrases = Record<GoalsCommand['command'], RegExp[]>;

const CHINESE: Phrases = {
  keep: [
    /^把?(?:这些?|這些?|它|刚才的?|剛才的?|我们的|我們的|以上)?(?:想法|点子|點子|计划|計劃|計畫|内容|內容)?(?:保存|存|记|記|整理|做|写|寫|放)(?:成|到|在|为|為)(?:一?(?:个|個))?新?的?(?:页面|頁面)(?:里|裡|上)?$/,
  ],
  write: [
    /^(?:帮我|幫我)?把(?<what>.+?)(?:加到|写到|寫到|记到|記到|放到|添加到|加进|加進)(?<page>.+?)的?(?:页面|頁面)(?:里|裡|上|中)?$/,
  ],
  aim: [
    /^(?:(?:帮我|幫我)?(?:新建|创建|創建|建立|新增|设定|設定|定)(?:一?(?:个|個))?新?的?|新)(?:目标|目標)[:：，,\s]+(?<what>.+)$/,
  ],
  add: [
    /^(?:帮我|幫我)?(?:新建|创建|創建|建立|新增|建|做)(?:一?(?:个|個))?新?的?(?:页面|頁面)[:：，,\s]*(?:叫|关于|關於)?(?<what>.+)$/,
    /^新(?:页面|頁面)[:：，,\s]+(?<what>.+)$/,
  ],
};

const PHRASES: Record<ChatLanguage, Phrases> = {
  en: {
    keep: [
      /^(?:keep|save|put|write|note|collect)\s+(?:this|that|these|those|it|them|everything|all of (?:this|it)|(?:the|our|my|this|these) (?:ideas?|plan|thoughts?))(?:\s+down)?\s+(?:as|on|onto|in|into|to) (?:an? )?(?:new )?page$/,
      /^(?:make|create) (?:an? )?(?:new )?page (?:out )?(?:of|from) (?:this|that|it|these|them|(?:the|our|my|this) (?:ideas?|plan))$/,
      /^turn (?:this|that|it|(?:the|our|my|this) (?:ideas?|plan)) into an? (?:new )?page$/,
    ],
    write: [
      /^(?:add|put|write|note)\s+(?<what>.+?)\s+(?:to|on|onto) (?:my |the |our )?page (?:called |named )?(?<page>.+)$/,
      /^(?:add|put|write|note)\s+(?<what>.+?)\s+(?:to|on|onto) (?:my |the |our )(?<page>.+?) page$/,
    ],
    aim: [
      /^(?:(?:make|create|set|add|start)\s+(?:me )?(?:an? )?(?:new )?|(?:an? )?new )goal\s*(?:called|named|to|:)\s*(?<what>.+)$/,
    ],
    add: [
      /^(?:(?:make|create|start|open|begin|add)\s+(?:me )?(?:an? )?(?:new )?|(?:an? )?new )page\s*(?:called|named|titled|for|about|:)\s*(?<what>.+)$/,
    ],
  },
  de: {
    keep: [
      /^(?:halte?|hebe?|behalte?|speicher[en]?|schreibe?|lege?|packe?|sammle?)\s+(?:das|dies|es|alles|(?:die|diese|unsere|meine) ideen?|(?:den|diesen) plan)\s+(?:als|auf|in)\s+(?:eine[rn]?\s+)?(?:neuen?\s+)?seite(?:\s+(?:fest|ab|an|auf))?$/,
      /^mache?\s+(?:daraus eine seite|eine (?:neue )?seite (?:daraus|aus (?:den ideen|dem plan)))$/,
    ],
    write: [
      /^(?:schreibe?|füge?|setze?|packe?|notiere?)\s+(?<what>.+?)\s+(?:auf|zu|zur|in)\s+(?:die |der |meine[r]? )?seite\s+(?<page>.+?)(?:\s+hinzu)?$/,
    ],
    aim: [
      /^(?:(?:erstelle?|setze?|lege?|mache?)\s+(?:mir )?ein (?:neues )?|neues )ziel\s*(?:an )?(?:namens|:)\s*(?<what>.+?)(?: an)?$/,
    ],
    add: [
      /^(?:(?:mache?|erstelle?|lege?|beginne?)\s+(?:mir )?eine (?:neue )?|neue )seite\s*(?:an )?(?:namens|für|über|zu|:)\s*(?<what>.+?)(?: an)?$/,
    ],
  },
  ja: {
    keep: [
      /^(?:これ|それ|全部|(?:今の|この)?(?:話|アイデア|計画|考え))(?:ら)?を?(?:新しい)?ページ(?:に|として)(?:まとめ|保存|残|し|書).*$/,
    ],
    write: [/^(?<page>.+?)の?ページに(?<what>.+?)を?(?:追加|書い|加え|足し).*$/],
    aim: [/^(?:新しい)?目標(?:を(?:作|つく|追加|立て)[^:：]*)?\s*[:：、]\s*(?<what>.+)$/],
    add: [
      /^新しいページ\s*[:：、]\s*(?<what>.+)$/,
      /^「?(?<what>.+?)」?(?:の|という)(?:新しい)?ページを(?:作|つく).*$/,
    ],
  },
  ko: {
    keep: [
      /^(?:이거|이걸|이것을?|그거|그걸|전부|(?:이 |우리 )?아이디어(?:를|들을)?|(?:이 )?계획을?)\s*(?:새 )?페이지(?:로|에) (?:저장|정리|남겨|만들|적어).*$/,
    ],
    write: [/^(?<page>.+?) 페이지에 (?<what>.+?)(?:을|를)? (?:추가|적어|넣어).*$/],
    aim: [/^(?:새 )?목표(?:를? (?:만들|추가|세워)[^:：]*)?\s*[:：]\s*(?<what>.+)$/],
    add: [/^새 페이지\s*[:：]\s*(?<what>.+)$/, /^(?<what>.+?) (?:새 )?페이지를? (?:만들|추가).*$/],
  },
  fr: {
    keep: [
      /^(?:garde|enregistre|mets|note|écris)\s+(?:ça|cela|tout(?: ça)?|(?:les|nos|mes) idées|l'idée|le plan)\s+(?:comme|sur|dans)\s+(?:une )?(?:nouvelle )?page$/,
      /^fais[- ]en une (?:nouvelle )?page$/,
    ],
    write: [
      /^(?:ajoute|mets|note|écris)\s+(?<what>.+?)\s+(?:à|sur|dans)\s+(?:la |ma |notre )?page\s+(?<page>.+)$/,
    ],
    aim: [
      /^(?:(?:crée|ajoute|fixe)(?:-moi)?\s+un (?:nouvel )?|nouvel )objectif\s*(?:appelé|nommé|:)\s*(?<what>.+)$/,
    ],
    add: [
      /^(?:(?:crée|fais|ouvre|commence)(?:-moi)?\s+une (?:nouvelle )?|nouvelle )page\s*(?:appelée|nommée|pour|sur|:)\s*(?<what>.+)$/,
    ],
  },
  es: {
    keep: [
      /^(?:guarda|pon|anota|apunta|escribe)(?:lo)?(?:\s+(?:esto|eso|todo(?: esto)?|(?:las|nuestras|mis) ideas|la idea|el plan))?\s+(?:como|en)\s+una (?:nueva )?página(?: nueva)?$/,
      /^haz(?: de esto)? una página(?: de esto| con esto)$/,
    ],
    write: [
      /^(?:añade|agrega|pon|apunta|anota|escribe)\s+(?<what>.+?)\s+(?:a|en)\s+(?:la |mi |nuestra )?página\s+(?<page>.+)$/,
    ],
    aim: [
      /^(?:(?:crea|añade|agrega|ponme|pon)\s+(?:un|una) (?:nuevo |nueva )?|nuevo |nueva )(?:objetivo|meta)\s*(?:llamad[oa]|:)\s*(?<what>.+)$/,
    ],
    add: [
      /^(?:(?:crea|haz|abre|empieza)\s+una (?:nueva )?|nueva )página(?: nueva)?\s*(?:llamada|para|sobre|:)\s*(?<what>.+)$/,
    ],
  },
  it: {
    keep: [
      /^(?:salva|metti|tieni|scrivi|annota)(?:l[oaei])?(?:\s+(?:questo|quello|tutto|(?:le|le nostre|le mie) idee|l'idea|il piano))?\s+(?:come|su|in)\s+una (?:nuova )?pagina$/,
      /^fanne una (?:nuova )?pagina$/,
    ],
    write: [
      /^(?:aggiungi|metti|scrivi|annota)\s+(?<what>.+?)\s+(?:alla|sulla|nella|alla mia|sulla mia)\s+pagina\s+(?<page>.+)$/,
    ],
    aim: [/^(?:(?:crea|aggiungi|fissa)\s+un (?:nuovo )?|nuovo )obiettivo\s*(?:chiamato|:)\s*(?<what>.+)$/],
    add: [
      /^(?:(?:crea|fai|apri|inizia)\s+una (?:nuova )?|nuova )pagina\s*(?:chiamata|per|su|:)\s*(?<what>.+)$/,
    ],
  },
  vi: {
    keep: [
      /^(?:lưu|ghi|giữ|viết)\s+(?:cái này|điều này|tất cả|(?:những|các) ý(?: tưởng)?(?: này)?|ý tưởng này|kế hoạch(?: này)?)(?: lại)?\s+(?:thành|vào|ra)\s+(?:một )?trang(?: mới)?$/,
    ],
    write: [/^(?:thêm|ghi|viết)\s+(?<what>.+?)\s+vào trang\s+(?<page>.+)$/],
    aim: [/^(?:(?:tạo|thêm|đặt)\s+(?:một )?)?mục tiêu(?: mới)?\s*(?:tên là|:)\s*(?<what>.+)$/],
    add: [/^(?:(?:tạo|mở|thêm)\s+(?:một )?)?trang mới\s*(?:tên là|về|cho|:)\s*(?<what>.+)$/],
  },
  zh: CHINESE,
  'zh-TW': CHINESE,
  'zh-HK': CHINESE,
};
