import type { ChatLanguage } from './languageOf';

/**
 * "mention" is something that has to be done, and "report" something that was: both may be meant for the list or not.
 * "suggest" asks for one thing to begin with, "review" for what was done.
 */
export type TaskCommand =
  'undo' | 'review' | 'add' | 'mention' | 'list' | 'suggest' | 'finish' | 'report' | 'move' | 'remove';

interface Heard {
  command: TaskCommand;
  /** Whose phrase it was. */
  language: ChatLanguage;
  /** The words for the task; a new time may still stand among them. */
  what: string;
}

type Phrases = [TaskCommand, RegExp][];

/**
 * What people say to have something done with their tasks; `what` is the matter. Questions and the narrower phrases
 * come first. Politeness around them is taken off before.
 */
const ENGLISH: Phrases = [
  ['undo', /^(?:undo|undo (?:that|it)|take (?:that|it) back|revert(?: that)?)$/],
  [
    'review',
    /^(?:what|how much|show(?: me)?(?: what)?) (?:did i|have i|i(?:'ve)?) (?:(?:really |already |actually )?(?:do|done|did|get done|got done|finish|finished|achieve|achieved|manage|managed|accomplish|accomplished))\b.*$/,
  ],
  [
    'suggest',
    /^(?:what (?:should|shall|can|could|do) i (?:do|start|begin|tackle)(?: with)?(?: now| next| first)?|where (?:do|should|shall) i (?:start|begin)|(?:pick|choose) (?:one|something|a task)(?: for me)?|i (?:can't|cannot) (?:decide|choose)|give me (?:one|a) (?:thing|task)(?: to do)?|(?:what(?:'s| is) |and )?next|(?:what|which)(?: one)? (?:first|next|should i (?:do|start with)(?: first)?))$/,
  ],
  ['finish', /^(?:all )?done(?<what>)$/],
  [
    'list',
    /^(?!.*\b(?:how (?:to|do i|can i|should i)|stor(?:y|ies)|jokes?|tips?|advice|why)\b)(?:what(?:'s| is| do| have| are|'ve)?|show|list|read|tell|give|see|check|open|any|do i have|how)\b.*\b(?:tasks?|to-?dos?|to do|lists?|plans?|planned|agenda|schedule|scheduled|overdue|due|day look|on (?:today|tomorrow|tonight|this week|for|my plate)|(?:on|up|next) (?:today|tomorrow|this week))\b/,
  ],
  [
    'list',
    /^(?:what(?:'s| is) (?:on|left|due)|my (?:tasks?|day|list|to-?dos?)|today|tomorrow|tasks?|to-?dos?|agenda|this week)(?: (?:today|tomorrow|this week|list))?$/,
  ],
  [
    'list',
    /^what (?:do i have|have i got|do i need to do)(?: (?:on|for|planned))? (?:today|tonight|tomorrow|(?:this|next) (?:week|month)|(?:this |next )?(?:mon|tues|wednes|thurs|fri|satur|sun)day)$/,
  ],
  [
    'remove',
    /^(?:delete|remove|cancel|drop|scrap|forget about|get rid of|erase)\s+(?:the\s+)?(?:task\s+)?(?<what>.+?)(?:\s+(?:from|off) (?:my |the )?(?:list|tasks|to-?dos?))?$/,
  ],
  [
    'finish',
    /^(?:mark|tick|check|cross)\s+(?:off\s+)?(?<what>.+?)(?:\s+(?:as\s+)?(?:done|off|complete|completed|finished))?$/,
  ],
  [
    'finish',
    /^(?:complete|finish|(?:i(?:'m| am)? )?(?:(?:just |have |'ve )*(?:done|finished|completed|did))(?: with)?)\s+(?<what>.+)$/,
  ],
  [
    'finish',
    /^(?!(?:i|you|we|they|he|she|it's|nothing|never|get|getting|what|when|how|why|as soon|if|after|once)\b)(?<what>.{2,80}?)\s+(?:(?:is|are) )?(?:done|finished|completed)$/,
  ],
  [
    'report',
    /^i(?:'ve)?(?: just| already| finally)? (?:bought|called|sent|paid|emailed|texted|answered|watered|did|cleaned|washed|wrote|written|made|took|went|got|emptied|booked|ordered|fixed|read|cooked|packed|returned|picked up)\s+(?<what>.+)$/,
  ],
  ['move', /^(?:move|reschedule|postpone|push|shift|delay|change|put off)\s+(?<what>.+)$/],
  [
    'add',
    /^(?:add|create|make|put|write down|note|jot down|schedule|plan|new task|new to-?do|task|to-?do)\s*:?\s+(?:(?:a |me a )?(?:new )?(?:task|to-?do|reminder)(?:\s*:| to| for| called)?\s+)?(?<what>.+?)(?:\s+(?:to|on|in) (?:my |the )?(?:list|tasks|to-?dos?|to-?do list|task list|calendar))?$/,
  ],
  [
    'add',
    /^(?:remind me(?: to| about| of| that)?|(?:don't|do not) let me forget(?: to| about)?|don't forget(?: to)?)\s+(?<what>.+)$/,
  ],
  [
    'mention',
    /^i(?: still)? (?:(?:need|have|ought) to|'ve got to|must|should|gotta)\s+(?!(?:talk|vent|cry|rest|relax|breathe|calm|stop|know|be|get out|scream|think|say|admit|tell you|ask you)\b)(?<what>.+)$/,
  ],
  [
    'mention',
    /^i(?:'ve got| have| got) (?:an? |my |the )?(?<what>(?:\w+ )?(?:exam|test|meeting|appointment|interview|class|lesson|call|flight|party|deadline|presentation|shift)\b.*)$/,
  ],
  [
    'mention',
    /^(?<what>(?:call|text|email|buy|pay|clean|wash|write|send|book|order|fix|water|pick up|take out|return|print) (?!me\b).{2,60})$/,
  ],
];

const GERMAN: Phrases = [
  ['undo', /^(?:rückgängig(?: machen)?|mach (?:das|es) rückgängig|nimm (?:das|es) zurück)$/],
  [
    'review',
    /^(?:was|wie ?viel|zeig mir,? was) (?:habe?|hab) ich .*(?:geschafft|gemacht|erledigt|getan)(?: habe?)?$|^was ich .* (?:geschafft|gemacht|erledigt) habe?$/,
  ],
  [
    'suggest',
    /^(?:(?:was|womit) (?:soll|sollte|kann|könnte) ich (?:jetzt |als nächstes |zuerst )?(?:machen|tun|anfangen|beginnen)|womit fange ich an|(?:such|wähl) (?:du )?(?:mir )?(?:was|etwas|eine aufgabe) aus|ich kann mich nicht entscheiden|(?:und )?(?:was|welche)s? (?:davon )?(?:zuerst|als erstes|als nächstes|kommt jetzt))$/,
  ],
  ['finish', /^(?:erledigt|geschafft)(?<what>)$/],
  [
    'list',
    /^(?!.*\b(?:wie (?:ich|man|kann|soll|fange?)|geschichten?|witze?|tipps?|warum)\b)(?:was|welche|zeig|zeige|gib|liste|wie|habe ich|hab ich|gibt es)\b.*(?:\ban$|aufgaben?|liste|termine?|to-?dos?|heute an|morgen an|zu tun|tun|machen|vor|geplant|fällig|erledigen|offen|tag aus)/,
  ],
  ['list', /^(?:meine? (?:aufgaben|liste|tag|to-?dos?)|aufgaben|to-?dos?|heute|morgen|diese woche)$/],
  [
    'list',
    /^was habe? ich (?:am )?(?:heute|morgen|(?:diese|nächste) woche|(?:mon|diens|donners|frei|sams|sonn)tag|mittwoch)$/,
  ],
  [
    'remove',
    /^(?:lösche?|entferne?|streiche?|vergiss|storniere)\s+(?:die aufgabe\s+)?(?<what>.+?)(?:\s+(?:von|aus) (?:der|meiner) liste)?$/,
  ],
  ['remove', /^(?:nimm|sage?)\s+(?<what>.+?)\s+(?:(?:von|aus) (?:der|meiner) liste|ab)$/],
  ['remove', /^(?<what>.+?)\s+(?:löschen|entfernen|streichen|absagen)$/],
  ['finish', /^(?:hake?|streich)\s+(?<what>.+?)\s+ab$/],
  [
    'finish',
    /^(?!.*(?<!\p{L})(?:hat|haben|hast|schluss|was|wer|nicht|nichts|nie|du|mir|wir|wenn)(?!\p{L}))(?:ich (?:habe?|bin) )?(?:mit )?(?<what>.+?)\s+(?:ist |sind |habe ich |als )?(?:schon |jetzt |gerade )?(?:erledigt|fertig|geschafft|gemacht|abhaken|abgehakt)(?: markieren)?$/u,
  ],
  [
    'report',
    /^ich habe?\s+(?:gerade |schon |endlich )?(?<what>.+?)\s+(?:ge\S+|\S+ge\S+(?:t|en)|bezahlt|verschickt)$/,
  ],
  ['move', /^(?:verschiebe?|verlege?|leg|lege|ändere?)\s+(?<what>.+)$/],
  ['move', /^(?<what>.+?)\s+(?:verschieben|verlegen)$/],
  [
    'add',
    /^(?:füge?|trage?|setze?|schreibe?|pack|packe|nimm|leg|lege|merke? dir|notiere?)\s+(?:die aufgabe\s+)?(?<what>.+?)(?:\s+(?:(?:zu|auf|in|an) (?:die|der|meine|meiner|meinen|den) (?:liste|aufgaben|aufgabenliste|kalender|to-?do-?liste))?\s*(?:hinzu|ein|auf|an)?)?$/,
  ],
  ['add', /^(?:neue aufgabe|aufgabe|to-?do|erstelle?(?: eine)?(?: neue)? aufgabe|neu)\s*:?\s+(?<what>.+)$/],
  ['add', /^(?:erinnere?|erinner) mich\s+(?:bitte\s+)?(?<what>.+)$/],
  ['add', /^(?:vergiss nicht|ich darf nicht vergessen),?\s+(?<what>.+)$/],
  [
    'mention',
    /^(?:ich )?(?:muss|sollte|soll)\s+(?:noch |unbedingt |auch )*(?!.*(?<!\p{L})(?:raus|weg|los|aufstehen|arbeiten|schlafen)$)(?!(?:mal |jetzt |einfach )*(?:reden|ich|weinen|raus|schlafen|atmen|wissen|sagen|dir|mich|nachdenken)\b)(?<what>.+)$/u,
  ],
  ['add', /^(?<what>.+?)\s+(?:hinzufügen|eintragen|aufschreiben|notieren)$/],
  [
    'mention',
    /^ich hab(?:e)? (?<what>.*(?:prüfung|klausur|termin|besprechung|meeting|gespräch|flug|arzt|unterricht|schicht|abgabe).*)$/,
  ],
  [
    'mention',
    /^(?!(?:kannst|könntest|hilf|soll|wie|was|mir)(?!\p{L}))(?<what>.{2,60} (?:kaufen|anrufen|putzen|bezahlen|schreiben|abholen|rausbringen|waschen|buchen|bestellen|gießen|aufräumen|einkaufen))$/u,
  ],
];

const JAPANESE: Phrases = [
  ['undo', /^(?:元に戻して|取り消して|今のなし)$/],
  [
    'review',
    /^(?:今日|昨日|今週)?(?:は|の)?(?:私は?)?(?:何|なに)を?(?:した|やった|できた|終えた|終わった)(?:の|か|っけ)?$|^(?:今日|昨日|今週)(?:できた|終わった)こと(?:は|を教えて)?$/,
  ],
  [
    'suggest',
    /^(?:次は?|今|まず|最初に)?(?:何|なに)(?:を|から)(?:すれば|したら|始めれば|やれば|やったら|しよう|始めよう).*$|^(?:一つ|ひとつ)?(?:選んで|えらんで)$/,
  ],
  ['finish', /^(?:終わった|完了|できた)(?:よ|！)?(?<what>)$/],
  [
    'list',
    /(?:予定|タスク|やること|リスト|todo|スケジュール)(?:は|って|を|が|に)?(?:何|なに|なん|ある|あり|見せ|みせ|教え|おしえ|確認|一覧|表示|残|$)/,
  ],
  ['list', /^(?:今日|明日|今週)(?:は|の|って)?(?:何|なに|やること|予定).*/],
  [
    'remove',
    /^(?<what>.+?)(?:の(?:タスク|予定))?(?:を|は)?(?:リストから)?(?:削除|消し|けし|取り消|キャンセル|やめ)(?:して|て|す|る|とく|し)?$/,
  ],
  ['move', /^(?<what>.+?)(?:に|へ)?(?:変更|移動|延期|ずらし|移し|変え)(?:して|て|する|る)?$/],
  [
    'finish',
    /^(?<what>.+?)(?:を|が|は|の)?(?:もう)?(?:終わっ|おわっ|完了|でき|済ん|済み|終わり|やっ)(?:た|だ|して|しました|ました|にして)?(?:よ)?$/,
  ],
  [
    'report',
    /^(?<what>.+?)(?:を|は|も|に)?(?:もう)?(?:買っ|行っ|払っ|出し|洗っ|送っ|書い|読ん|電話し|片付け|片づけ|掃除し|[^をは]{1,4}(?<=[をはも][^をは]{1,4}))(?:た|だ|ました)(?:よ)?$/,
  ],
  ['add', /^(?:新しいタスク|タスク|todo)[:：\s]+(?<what>.+)$/],
  [
    'add',
    /^(?<what>.+?)(?:という|っていう|の)?(?:(?:新しい)?(?:タスク|予定|リスト|todo))?(?:を|に|と)?(?:追加|登録|作成|作っ|入れ|メモ|書い)(?:して|て|する|といて|しておいて|ておいて)?$/,
  ],
  [
    'add',
    /^(?<what>.+?)(?:のを|ことを|のこと|ように|って|と|を)?(?:リマインド|思い出させ|忘れないよう|知らせ|教え)(?:して|て|に)?(?:に)?(?:して)?$/,
  ],
  [
    'mention',
    /^(?<what>.+?)(?:しなきゃ|しないと|しなくちゃ|しなければ|なきゃ|ないと)(?:いけない|ならない)?$/,
  ],
];

const CHINESE: Phrases = [
  ['undo', /^(?:撤销|撤銷|撤回|恢复|恢復)(?:刚才的|剛才的|一下)?$/],
  [
    'review',
    /^(?:我)?(?:今天|昨天|这周|這週|本周|本週)(?:我)?(?:都)?(?:做|完成|搞定)(?:了|完了)(?:什么|什麼|哪些|啥|多少).*$/,
  ],
  [
    'suggest',
    /^(?:我)?(?:现在|現在|接下来|接下來|先)?(?:该|該|应该|應該|可以)?(?:先)?(?:做什么好?|做什麼好?|从哪(?:里|儿)?开始|從哪(?:裡|裏)?開始)$|^(?:帮我|幫我)?(?:选|選|挑)一(?:个|個|件).*$/,
  ],
  ['finish', /^(?:完成了?|做完了|搞定了?|好了)(?<what>)$/],
  [
    'list',
    /(?:有(?:什么|什麼|哪些|啥)(?:事|安排|任务|任務|计划|計劃|待办|待辦|要做|行程)?|要做(?:什么|什麼|啥)|(?:看看|看一下|查看|显示|顯示|列出|打开|打開).*(?:任务|任務|待办|待辦|清单|清單|安排|计划|計劃|行程))/,
  ],
  [
    'list',
    /^(?:我的)?(?:今天|明天|这周|這週|本周|本週)?的?(?:任务|任務|待办|待辦|清单|清單|安排|日程|行程)(?:事项|事項|列表)?$/,
  ],
  ['finish', /^把?(?<what>.+?)(?:标记为|標記為|标为|標為|设为|設為)(?:已)?完成$/],
  ['finish', /^(?:我)?(?:已经|已經)?(?:完成了?|做完了?|搞定了?|勾掉|弄完了?)(?<what>.+)$/],
  [
    'finish',
    /^(?:我)?(?:把)?(?<what>.+?)(?:已经|已經|都)?(?:完成|搞定|[做弄买買写寫办辦洗吃看读讀收交打付]?[完好])(?:了|啦)$/,
  ],
  ['remove', /^(?:删除|刪除|删掉|刪掉|取消|去掉|移除)(?:任务|任務)?(?<what>.+)$/],
  ['remove', /^把?(?<what>.+?)(?:这个任务|這個任務)?(?:删除|刪除|删掉|刪掉|删了|刪了|取消|去掉)(?:了|掉)?$/],
  ['move', /^把?(?<what>.+?(?:改到|改成|改为|改為|推迟到|推遲到|延到|延期到|移到|挪到|推到).+)$/],
  ['move', /^(?:推迟|推遲|延期)(?<what>.+)$/],
  [
    'add',
    /^(?:请|請)?(?:帮我|幫我|给我|給我)?(?:添加|新增|增加|新建|创建|創建|建立|加上|加入|加|记一下|記一下|记下|記下|记录|記錄|记|記)(?:一个|一個|一条|一條|个|個)?(?:新)?(?:任务|任務|待办|待辦|提醒)?[:：，,\s]*(?<what>.+)$/,
  ],
  [
    'add',
    /^把(?<what>.+?)(?:加到|加入|加进|加進|放到|放进|放進|写进|寫進|添加到)(?:我的)?(?:清单|清單|任务|任務|待办|待辦|列表).*$/,
  ],
  [
    'add',
    /^(?<what>.*?)(?:提醒我|别忘了|別忘了|不要忘记|不要忘記|别让我忘了|別讓我忘了)(?:去|要)?(?<more>.+)$/,
  ],
  [
    'mention',
    /^(?<what>.*?)(?:我得|我需要|我必须|我必須|我还要|我還要|我应该|我應該)(?:去)?(?!.*(?:哭|静静|靜靜|冷静|冷靜|休息|说|說))(?<more>.+)$/,
  ],
];

const PHRASES: Partial<Record<ChatLanguage, Phrases>> = {
  en: ENGLISH,
  de: GERMAN,
  ja: JAPANESE,
  zh: CHINESE,
  'zh-TW': CHINESE,
  'zh-HK': CHINESE,
  fr: [
    ['list', /^(?:qu|quoi|quel|montre|affiche|liste).*(?:tâches?|liste|prévu|programme|à faire|aujourd)/],
    [
      'add',
      /^(?:ajoute|crée|note|rappelle-moi (?:de |d'))\s*(?:la tâche |une tâche )?(?<what>.+?)(?: à (?:ma|la) liste)?$/,
    ],
    ['remove', /^(?:supprime|efface|annule|enlève)\s+(?<what>.+)$/],
    ['finish', /^(?:j'ai (?:fini|terminé|fait)|termine|coche)\s+(?<what>.+)$/],
    ['move', /^(?:déplace|reporte|décale)\s+(?<what>.+)$/],
  ],
  es: [
    [
      'list',
      /^(?:qué|que|muestra|muéstrame|lista|enséñame).*(?:tareas?|lista|pendiente|hoy|mañana|que hacer)/,
    ],
    [
      'add',
      /^(?:añade|agrega|crea|apunta|anota|recuérdame|tengo que)\s+(?:la tarea |una tarea )?(?<what>.+?)(?: a (?:mi|la) lista)?$/,
    ],
    ['remove', /^(?:borra|elimina|quita|cancela)\s+(?<what>.+)$/],
    ['finish', /^(?:he (?:terminado|hecho|acabado)|completa|marca)\s+(?<what>.+?)(?: como hech[oa])?$/],
    ['move', /^(?:mueve|pospón|aplaza|cambia|pasa)\s+(?<what>.+)$/],
  ],
  it: [
    [
      'list',
      /^(?:cosa|che|mostra|mostrami|elenca|fammi vedere).*(?:attività|lista|programma|oggi|domani|da fare|impegni)/,
    ],
    [
      'add',
      /^(?:aggiungi|crea|annota|segna|ricordami di|devo)\s+(?:l'attività |un'attività )?(?<what>.+?)(?: alla (?:mia )?lista)?$/,
    ],
    ['remove', /^(?:elimina|cancella|togli|rimuovi)\s+(?<what>.+)$/],
    ['finish', /^(?:ho (?:finito|fatto|completato)(?: di)?|completa|spunta)\s+(?<what>.+)$/],
    ['move', /^(?:sposta|rimanda|posticipa)\s+(?<what>.+)$/],
  ],
  ko: [
    ['list', /(?:할 ?일|일정|목록|리스트)(?:이|은|을|를)?\s*(?:뭐|무엇|보여|알려|있|$)/],
    ['remove', /^(?<what>.+?)(?:을|를)?\s*(?:삭제|지워|취소)(?:해)?\s*(?:줘|주세요)?$/],
    [
      'finish',
      /^(?<what>.+?)(?:을|를|은|는)?\s*(?:다 )?(?:끝냈|완료|했)(?:어|어요|습니다|했어|했어요|해줘)?$/,
    ],
    ['move', /^(?<what>.+?)(?:으로|로)?\s*(?:옮겨|미뤄|변경해|바꿔)\s*(?:줘|주세요)?$/],
    [
      'add',
      /^(?<what>.+?)(?:을|를)?\s*(?:할 ?일에 |목록에 )?(?:추가|등록|넣어|적어)(?:해)?\s*(?:줘|주세요)?$/,
    ],
  ],
  vi: [
    ['list', /(?:có (?:việc )?gì|việc cần làm|danh sách|lịch|xem việc|phải làm gì)/],
    ['add', /^(?:thêm|tạo|ghi|nhắc (?:tôi|mình))\s+(?:việc |công việc )?(?<what>.+?)(?: vào danh sách)?$/],
    ['remove', /^(?:xóa|xoá|bỏ|hủy|huỷ)\s+(?:việc )?(?<what>.+)$/],
    ['finish', /^(?:xong|đã xong|hoàn thành|đã làm)\s+(?:việc )?(?<what>.+)$/],
    ['move', /^(?:dời|chuyển|hoãn)\s+(?:việc )?(?<what>.+)$/],
  ],
};

const POLITENESS =
  /^(?:(?:(?:hey|hi|ok|okay|so|well|but|aber|and|also|oh|please|could you|can you|would you|will you|i want to|i'd like to|let's|hallo|und|bitte|kannst du|könntest du|ach|noch|por favor|s'il te plaît|per favore)(?!\p{L})|请|請|麻烦|麻煩|嗯|好的|那|じゃあ|あの|ねえ)[\s,，、]*)+(?=\S)|[\s,，、]*(?:please|thanks|thank you|bitte|danke|ください|下さい|お願いします|お願い|ね|谢谢|謝謝|吧|por favor|s'il te plaît|per favore|grazie|gracias|merci)?[\s.!?。！？…]*$/giu;

/** What is to be done with which task; null when the text is no such wish. */
export function hearTaskCommand(text: string, own: ChatLanguage): Heard | null {
  const plain = text
    .replaceAll('’', "'")
    .replace(/^[¿¡\s]+/, '')
    .replace(/[^\S\n]+/g, ' ')
    .trim()
    .replace(POLITENESS, '');
  // A few words don't show their language, and some write English to an app in another one.
  const others = /\p{Script=Latin}/u.test(plain) ? (['en', 'de', 'fr', 'es', 'it', 'vi'] as const) : [];
  for (const language of new Set([own, ...others])) {
    for (const [command, phrase] of PHRASES[language] ?? []) {
      const heard = new RegExp(phrase, 'ius').exec(plain);
      if (!heard) continue;
      const { what = '', more = '' } = heard.groups ?? {};
      return { command, language, what: command === 'list' ? plain : `${what}${more}`.trim() };
    }
  }
  return null;
}
