import type { ChatLanguage } from './languageOf';
import { plainWords } from './plainWords';
import type { Rhythm } from './rhythmIn';
import { languagesOf } from './taskCommands';
import { partsOfPhrase } from './withoutAccents';

export interface HabitCommand {
  command: 'add' | 'list' | 'check';
  /** The words for the habit. */
  what: string;
  /** How often, where that doesn't stand among the words. */
  rhythm?: Rhythm['habit'];
  language: ChatLanguage;
}

/** What people say of their habits, as far as they call them so, and of checking in. */
export function hearHabitCommand(text: string, own: ChatLanguage): HabitCommand | null {
  const plain = plainWords(text);
  for (const language of languagesOf(plain, own)) {
    for (const command of ['list', 'add', 'check'] as const) {
      for (const phrase of PHRASES[language][command]) {
        const heard = partsOfPhrase(phrase, plain);
        if (heard && command === 'list' && ADVICE.test(plain)) return null;
        if (heard) return { command, what: heard.what?.trim() ?? '', language };
      }
    }
  }
  return null;
}

/** "What is a good habit?" wants another answer than a list of one's own. */
const ADVICE =
  /(?<!\p{L})(?:good|bad|best|healthy|should|could|build|stop|break|form|change|gute?n?|schlechte?n?|gesunde?n?|sollte|kann ich|aufbauen|loswerden|ablegen|bonnes?|mauvaises?|arrêter|changer|perdre|prendre|buen[oa]?s?|mal[oa]s?|dejar|cambiar|crear|buon[ae]|cattiv[ae]|smettere|cambiare|creare|tốt|xấu|nên|bỏ)(?!\p{L})|好的?(?:习惯|習慣)|坏|壞|怎么|怎麼|如何|(?:良|い)い習慣|悪い|直し|좋은|나쁜|어떻게/iu;

type Phrases = Record<HabitCommand['command'], RegExp[]>;

const CHINESE: Phrases = {
  list: [
    /^(?:我)?(?:今天)?(?:还有|還有|有)?(?:什么|什麼|哪些|啥)(?:样的|樣的)?(?:习惯|習慣).*$/,
    /^(?:看看|看一下|查看|显示|顯示|列出|打开|打開)?(?:我)?(?:今天)?的?(?:所有)?(?:习惯|習慣)(?:列表|清单|清單|打卡)?$/,
  ],
  add: [
    /^(?:帮我|幫我)?(?:我想)?(?:添加|新增|增加|新建|创建|創建|建立|养成|養成|培养|培養|加)(?:一?(?:个|個))?新?(?:的)?(?:习惯|習慣)[:：，,\s]*(?<what>.+)$/,
    /^(?:帮我|幫我)?(?:我想)?(?:添加|新增|养成|養成|培养|培養|建立)(?<what>.+?)的?(?:这个|這個)?(?:习惯|習慣)$/,
    /^新(?:习惯|習慣)[:：，,\s]*(?<what>.+)$/,
    /^把(?<what>.+?)(?:加为|加為|设为|設為|变成|變成|当成|當成|加到|加入)(?:我的)?(?:习惯|習慣).*$/,
  ],
  check: [
    /^(?:帮我|幫我)?(?:给|給|为|為)?(?:习惯|習慣)?(?<what>.+?)(?:的?(?:习惯|習慣))?(?:打卡|签到|簽到)(?:了|一下)?$/,
    /^(?:打卡|签到|簽到)[:：，,\s]*(?<what>.+)$/,
  ],
};

const PHRASES: Record<ChatLanguage, Phrases> = {
  en: {
    list: [
      /^(?:show|list|see|what|which|how|do i)\b.*\bhabits?\b.*$/,
      /^(?:my |today's )*habits?(?: today| for today| list)?$/,
    ],
    add: [
      /^(?:(?:add|create|make|start|begin|set up|build|track|form|i want|help me (?:build|start|form)) )?(?:me )?(?:an? |the |my )?(?:new )?(?:daily |weekly )?habit(?: of| to| for| called| named)?\s*:?\s+(?!is|was|are|tracker|that|i\b)(?<what>.+)$/,
      /^(?:add|track|make|turn)\s+(?<what>.+?)\s+(?:as|to|into) (?:an? |my )?(?:new )?(?:daily |weekly )?habits?$/,
    ],
    check: [
      /^check(?: me)?[- ]?in(?:to)?(?: (?:on|for|to|with|my))*\s+(?:habit )?(?<what>.+?)(?: habit)?$/,
      /^(?:i (?:did|kept|have done)|log|tick off|mark)\s+(?:my |the )?(?:habit (?<what>.+?)|(?<more>.+?) habit)(?: as)?(?: done)?(?: today)?$/,
    ],
  },
  de: {
    list: [
      /^(?:zeig|zeige|welche|was|wie|liste|habe? ich)\b.*(?:gewohnheit|routine).*$/,
      /^(?:meine )?(?:heutigen )?gewohnheiten(?: heute)?$/,
    ],
    add: [
      /^(?:(?:füge?|erstelle?|leg|lege|mach|starte?|baue?|ich will|ich möchte) )?(?:mir )?(?:die |eine )?(?:neue )?(?:tägliche |wöchentliche )?gewohnheit(?: an| auf)?\s*:?\s+(?!ist|war|ich\b)(?<what>.+?)(?: (?:hinzu|an|anlegen|aufbauen|erstellen|hinzufügen))?$/,
      /^(?:mach|mache|füge?|nimm)\s+(?<what>.+?)\s+(?:zu einer|als|zu meinen|zur) (?:neuen? )?gewohnheit(?:en)?(?: hinzu| auf)?$/,
    ],
    check: [
      /^(?:check(?:e)?|hak(?:e)?|trag(?:e)?)\s+(?:meine |die )?gewohnheit\s+(?<what>.+?)\s+(?:ein|ab)$/,
      /^(?:einchecken|check-in)(?: (?:bei|für|zu))?\s*:?\s+(?<what>.+)$/,
      /^(?<what>.+?)\s+(?:einchecken|eingecheckt)$/,
    ],
  },
  ja: {
    list: [
      /^(?:今日の|私の)?習慣(?:は|を|って)?(?:何|なに|どれ|どう|見せ|教え|一覧|リスト|確認|表示).*$/,
      /^(?:今日の|私の)?習慣は?$/,
      /^(?:どんな|どの|何の)習慣.*$/,
    ],
    add: [
      /^新しい習慣\s*[:：、は]?\s*(?<what>.+)$/,
      /^習慣(?:に|として)(?<what>.+?)を?(?:追加|登録|加え).*$/,
      /^(?<what>.+?)(?:を|の)(?:新しい)?習慣(?:に|として|を|化)(?:追加|登録|加え|つくり|作|し(?:たい|て|よう)|する|始め|つけ).*$/,
    ],
    check: [
      /^(?:習慣の?)?(?<what>.+?)(?:を|に|の)?チェックイン(?:して|した|しました|する)?$/,
      /^習慣の(?<what>.+?)(?:を)?(?:した|しました|やった|完了|できた).*$/,
    ],
  },
  zh: CHINESE,
  'zh-TW': CHINESE,
  'zh-HK': CHINESE,
  ko: {
    list: [
      /^(?:오늘의? |내 |나의 |제 )?습관(?:은|이|을|들|들은|들을)?\s*(?:뭐|무엇|보여|알려|목록|리스트|확인).*$/,
      /^(?:오늘의? |내 |나의 |제 )?습관$/,
      /^(?:어떤|무슨) 습관.*$/,
    ],
    add: [
      /^(?:새|새로운) 습관\s*:?\s*(?<what>.+?)(?:을|를)?\s*(?:추가|만들|등록)?(?:해|어)?$/,
      /^습관(?:에|으로)\s*(?<what>.+?)(?:을|를)?\s*(?:추가|등록|만들|넣어).*$/,
      /^(?<what>.+?)(?:을|를)?\s*(?:새 )?습관(?:에|으로|을)\s*(?:추가|등록|만들|넣|들이|하).*$/,
    ],
    check: [/^(?:습관 )?(?<what>.+?)(?:을|를|에)?\s*(?:체크인|출석)(?:해|했어|했어요|할래)?$/],
  },
  fr: {
    list: [
      /^(?:montre|affiche|liste|quelles?|quels?|voir|où en)\b.*\bhabitudes?\b.*$/,
      /^(?:mes )?habitudes(?: du jour| aujourd'hui)?$/,
    ],
    add: [
      /^(?:(?:ajoute|crée|créer|ajouter|commence|lance|je veux)[rz]? )?(?:moi )?(?:prendre )?(?:une |la |l')?(?:nouvelle )?habitude(?: quotidienne| hebdomadaire)?(?: de | d'|\s*:?\s+)(?!est|que\b)(?<what>.+)$/,
      /^(?:ajoute|mets|fais)\s+(?:de )?(?<what>.+?)\s+(?:comme|à|dans|une) (?:une |mes )?(?:nouvelle )?habitudes?$/,
    ],
    check: [
      /^(?:coche|valide|pointe|enregistre)[rz]?\s+(?:mon |ma |l')?habitude\s+(?:de |d')?(?<what>.+)$/,
      /^(?:check-in|pointage)(?: (?:pour|de))?\s*:?\s+(?<what>.+)$/,
    ],
  },
  es: {
    list: [
      /^(?:muestra|muéstrame|enséñame|lista|qué|cuáles|ver|cómo)\b.*\bhábitos?\b.*$/,
      /^(?:mis )?hábitos(?: de hoy| hoy)?$/,
    ],
    add: [
      /^(?:(?:añade|añadir|agrega|agregar|crea|crear|empieza|quiero) )?(?:el |un )?(?:nuevo )?hábito(?: nuevo| diario| semanal)?(?: de |\s*:?\s+)(?!es\b|que\b)(?<what>.+)$/,
      /^(?:añade|agrega|pon|convierte)\s+(?<what>.+?)\s+(?:como|a|en) (?:un |mis )?(?:nuevo )?hábitos?$/,
    ],
    check: [
      /^(?:marca|registra|apunta)\s+(?:mi |el )?hábito\s+(?:de )?(?<what>.+?)(?: como hecho)?$/,
      /^(?:check-in|registro)(?: (?:de|para))?\s*:?\s+(?<what>.+)$/,
    ],
  },
  it: {
    list: [
      /^(?:mostra|mostrami|elenca|quali|che|vedi|come)\b.*\babitudin[ei]\b.*$/,
      /^(?:le )?(?:mie )?abitudini(?: di oggi| oggi)?$/,
    ],
    add: [
      /^(?:(?:aggiungi|crea|inizia|comincia|voglio) )?(?:l'|una? )?(?:nuova )?abitudine(?: quotidiana| settimanale)?(?: di |\s*:?\s+)(?!è|che\b)(?<what>.+)$/,
      /^(?:aggiungi|metti|trasforma)\s+(?<what>.+?)\s+(?:come|alle|tra le|in) (?:una |mie )?(?:nuova )?abitudin[ei]$/,
    ],
    check: [
      /^(?:segna|registra|spunta)\s+(?:la mia |l')?abitudine\s+(?:di )?(?<what>.+?)(?: come fatta)?$/,
      /^check-in(?: (?:per|di))?\s*:?\s+(?<what>.+)$/,
    ],
  },
  vi: {
    list: [
      /^(?:xem|cho (?:mình|tôi) xem|liệt kê|những|có)\s.*thói quen.*$/,
      /^(?:các |những )?thói quen(?: của (?:mình|tôi))?(?: hôm nay)?(?: là gì| nào)?$/,
    ],
    add: [
      /^(?:(?:thêm|tạo|bắt đầu|xây dựng|(?:mình|tôi) muốn) )?(?:một |có )?thói quen(?: mới)?(?: là)?\s*:?\s+(?!của|là gì|nào|hôm nay)(?<what>.+)$/,
      /^(?:thêm|đưa|biến)\s+(?<what>.+?)\s+(?:vào|thành) (?:một )?thói quen(?: mới)?$/,
    ],
    check: [/^(?:điểm danh|check-in|ghi nhận|đánh dấu)\s+(?:thói quen\s+)?(?<what>.+?)(?: (?:đã )?xong)?$/],
  },
};
