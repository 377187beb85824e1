import type { ChatLanguage } from './languageOf';

/** How people write when they are in a hurry. */
export const SHORT: Partial<Record<ChatLanguage, Record<string, string>>> = {
  en: {
    ...{
      whats: "what's",
      thats: "that's",
      hows: "how's",
      wheres: "where's",
      theres: "there's",
      heres: "here's",
    },
    ...{ im: "i'm", ive: "i've", youre: "you're", youve: "you've", theyre: "they're", weve: "we've" },
    ...{ dont: "don't", doesnt: "doesn't", didnt: "didn't", cant: "can't", wont: "won't", isnt: "isn't" },
    ...{ wasnt: "wasn't", arent: "aren't", couldnt: "couldn't", wouldnt: "wouldn't", havent: "haven't" },
    ...{ wanna: 'want to', gonna: 'going to', gotta: 'have to', lemme: 'let me', gimme: 'give me' },
    ...{ idk: "i don't know", dunno: "don't know", pls: 'please', plz: 'please', u: 'you', ur: 'your' },
    ...{
      tmrw: 'tomorrow',
      b4: 'before',
      tmr: 'tomorrow',
      tomorow: 'tomorrow',
      tommorow: 'tomorrow',
      tommorrow: 'tomorrow',
    },
    ...{
      tonite: 'tonight',
      gn: 'good night',
      gm: 'good morning',
      appt: 'appointment',
      abt: 'about',
      rn: 'right now',
    },
    ...{ smth: 'something', sth: 'something', smthn: 'something', rly: 'really', rlly: 'really' },
    ...{ l8r: 'later', nite: 'night', bday: 'birthday' },
    ...{ tmw: 'tomorrow', nxt: 'next', wknd: 'weekend', remindme: 'remind me' },
    ...{ remid: 'remind', remnid: 'remind', remimd: 'remind', remidn: 'remind', rmeind: 'remind' },
  },
  de: {
    ...{
      gehts: "geht's",
      gibts: "gibt's",
      wars: "war's",
      nich: 'nicht',
      nix: 'nichts',
      kannste: 'kannst du',
    },
    ...{ nen: 'einen', ner: 'einer', hab: 'habe', vllt: 'vielleicht', morgn: 'morgen' },
    ...{ mrgn: 'morgen', übermorgn: 'übermorgen', nächstn: 'nächsten', mcih: 'mich', mihc: 'mich' },
    ...{ eriner: 'erinner', errinner: 'erinner', erriner: 'erinner', erinenr: 'erinner' },
    // As the Swiss write, and the Austrians
    ...{ hüt: 'heute', morn: 'morgen', mäntig: 'montag', ziischtig: 'dienstag', zischtig: 'dienstag' },
    ...{ mittwuch: 'mittwoch', dunschtig: 'donnerstag', fritig: 'freitag', friitig: 'freitag' },
    ...{ samschtig: 'samstag', sunntig: 'sonntag', vieri: 'vier', füfi: 'fünf', sächsi: 'sechs' },
    ...{ sibni: 'sieben', achti: 'acht', nüni: 'neun', zäni: 'zehn', zwölfi: 'zwölf', muass: 'muss' },
    ...{ erinere: 'erinnere', errinnere: 'erinnere', errinere: 'erinnere' },
  },
  fr: {
    ...{ jai: "j'ai", cest: "c'est", chui: 'je suis', jsuis: 'je suis', slt: 'salut', bjr: 'bonjour' },
    ...{ aujourdhui: "aujourd'hui", auj: "aujourd'hui", dmn: 'demain', rdv: 'rendez-vous' },
    ...{ ajd: "aujourd'hui", wkd: 'week-end', tt: 'tout', qd: 'quand', bcp: 'beaucoup', mtn: 'maintenant' },
    ...{ ke: 'que', koi: 'quoi', pr: 'pour', avt: 'avant', qqch: 'quelque chose', qqn: "quelqu'un" },
  },
  es: {
    ...{ q: 'que', xq: 'porque', tb: 'también', tmb: 'también', porfa: 'por favor', manana: 'mañana' },
    ...{ kiero: 'quiero', kiere: 'quiere', tngo: 'tengo', toy: 'estoy', aki: 'aquí', dsp: 'después' },
    ...{ xfa: 'por favor', xfavor: 'por favor', pq: 'porque', pa: 'para', pal: 'para el' },
    ...{ mñn: 'mañana', mñna: 'mañana', mñana: 'mañana' },
    ...{
      recuedame: 'recuérdame',
      recuerdme: 'recuérdame',

      recurdame: 'recuérdame',
      acuérdame: 'recuérdame',
      acuerdame: 'recuérdame',
    },
  },
  it: {
    ...{ nn: 'non', cmq: 'comunque', xke: 'perché', pome: 'pomeriggio', dmn: 'domani', prox: 'prossimo' },
    ...{ mezzora: "mezz'ora", stase: 'stasera', ke: 'che', ki: 'chi', xché: 'perché', xkè: 'perché' },
    ...{ qlcs: 'qualcosa', qnd: 'quando', anke: 'anche', qst: 'questo' },
    ...{ ricordmi: 'ricordami', ricodami: 'ricordami', ricorami: 'ricordami', riccordami: 'ricordami' },
  },
  vi: {
    ...{ ko: 'không', hok: 'không', dc: 'được', đc: 'được', mk: 'mình', vs: 'với' },
    ...{ rùi: 'rồi', ròi: 'rồi', dùm: 'giùm', khum: 'không', hem: 'không' },
    ...{ mik: 'mình', trc: 'trước', bh: 'bây giờ', ntn: 'như thế nào', thui: 'thôi', cx: 'cũng' },
    ...{ tui: 'tôi', tớ: 'tôi', hnay: 'hôm nay', hqua: 'hôm qua', nmai: 'ngày mai', nhắt: 'nhắc' },
    // Without its accent, to crave would be to add.
    thèm: 'muốn ăn',
  },
};

/** A pattern that looks back at all that stands before says first what it looks for, or that is read at each sign. */
type Plainly = [said: RegExp, plain: string];

/** A greeting is no part of the wish behind it, nor does "Guten Morgen" tell its day. */
const GREETED: Plainly = [
  /^(?:(?:guten (?:morgen|tag|abend)|grüß gott|moin|servus|hallo|bonjour|bonsoir|buen[oa]s (?:días|tardes)|hola|buon ?giorno|buona ?sera|salve|ciao|xin chào|chào bạn|dạ)(?: *[,.!]+ *|(?<=^dạ) )(?=.{12})|(?:こんにちは|こんばんは|おはよう(?:ございます)?|안녕(?:하세요)?|[你您]好[啊呀]?)[、，。！,.!\s]+(?=.{6}))/iu,
  '',
];

/** A sentence's order, after a pause or a little word. */
const order = (source: string) =>
  new RegExp(
    `(?<=(?:^|[,.;:!?¿¡\\n])\\s*|(?<!\\p{L})(?:bitte|und|dann|et|puis|y|e|poi) )(?:${source})`,
    'giu',
  );

/** "Could you …?" as the order that it is, up to its question mark. */
const request = (source: string) => new RegExp(`(?<!\\p{L})(?:${source})([^?\\n]*)\\?*`, 'giu');
const [KANNST_DU, PEUX_TU, PUEDES, PUOI] = [
  '(?:kannst|könntest|würdest) du (?:(?:bitte|mir|mal|noch|eben|kurz) )*',
  "(?:(?:est-ce que )?(?:tu (?:peux|pourrais)|vous (?:pouvez|pourriez))|(?:peux|pourrais)-tu|(?:pouvez|pourriez)-vous|veuillez)(?: bien| s'il te plaît)* ",
  '(?:puedes?|podrías?)(?: usted)?(?: por favor)? ',
  '(?:puoi|può|potresti|potrebbe)(?: per favore)? ',
];

/** "Make a packing list with a towel, socks and a book": each thing on its own line, as lists are written. */
const listWith = (start: string, and: string, articles: string, plain: string): Plainly[] => [
  [new RegExp(`^(?:${start}) (?:(?:${articles}) ?)?(?=[^\\n]+?(?:,| ${and}) )`, 'iu'), `${plain}:\n`],
  [new RegExp(`(?<=^${plain}:\\n.*)(?:,? ${and} |, )(?:(?:${articles}) ?)?`, 'gisu'), '\n'],
];

const IN_CHINESE: Plainly[] = [
  // "An alarm for 7 and one for 8"
  [
    /一?[个個]?([\d:]+[点點]\S{0,2}?)的([闹鬧][钟鐘])[，和跟]?(?:[还還]有|再)?[来來定設设]?一?[个個]([\d:]+[点點]\S{0,2}?)的?$/u,
    '$1和$3的$2',
  ],
  // 「周三和周五18点半接孩子下补习班」: lessons come every week.
  [
    /(?<![每这這下本上])(?=[周週][一二三四五六日][和、跟][周週][一二三四五六日][^。！？]*[点點:：][^。！？]*(?:[补補][习習課课]|[兴興]趣班|[辅輔][导導]班|安[亲親]班|才[艺藝]班))/u,
    '每',
  ],
  // 「昨天忘了吃药，今天要补吗」
  [
    /(?<=[药藥片粒颗顆].*[,，\s])(?:今天|[现現]在)?(?:[还還]?要|需要)(?:不要)?([补補])(?:吃|服)?([吗嗎])[?？]*$/gu,
    '$1吃行$2',
  ],
  [/元月(?=[\d一二三十])/gu, '1月'],
  // 「明天的事都推到后天」
  [
    /^把?([今明后後][天日]|[周週]末)的(?:事情?|安排|任[务務]|行程|工作)?(?:都|全部?都?|通通)[推延挪移改][迟遲]?到/gu,
    '$1的全部改到',
  ],
  // 「明天十點開會，提早半小時提醒我，在302會議室」
  [
    /^(.*[點点半分])([^，,\s\d]{2,8})[,，\s]+(提[前早][^，,]{1,8}(?:提醒|叫)我)[,，\s]+(在[^，,。]{2,12})[。！!]*$/gu,
    '$1$4$2，$3',
  ],
  [/(?<!什[么麼].*)(?<=加[到进進])(?:我?要[买買]的)(?:[东東]西)?(?:[里裡][头頭面边邊]?)?$/gu, '清单'],
  [/(?<=[，,\s])([一二三四五六七八九两兩])[万萬]([一二三四五六七八九])(?=$|[，,。\s])/gu, '$1萬$2千元'],
  // "Next Monday to Friday"
  [
    /((?:下下?)?[个個]?(?:[周週]|[礼禮]拜|星期))([一二三四五六])到([二三四五六日天])(?![點点號号\d])/gu,
    '$1$2到$1$3',
  ],
  GREETED,
  [
    /(?<=^|[，,。！!\s])(?:[你您](?:能不能|可不可以|可以|能)|能不能|可不可以|可以(?=麻|提醒|[帮幫]我))(?:麻[烦煩][你您])?(?:[帮幫]我)?(?=[^?？\n]{0,12}(?:提醒我|叫我|叫醒)|把|[加删刪改定設设])([^?？\n]*?)[吗嗎]?[?？]*$/gu,
    '$1',
  ],
  [/(?<=^|[，,。！!\s])麻[烦煩][你您](?!了)(?=.{3})/gu, ''],
  // What comes again was told just before: 「以後每天都要喔」
  [
    /^(?:以[后後]|[这這][个個]?)?(每[天日]|每(?:个|個)?(?:月|星期|[周週]|[礼禮]拜))都(?:要|得|一[样樣]|(?:提醒|叫)我)[喔哦噢啊吧的]*(?:[，,\s]*不是?[只光]?有?[这這]一?[次回])?[。！!]*$/gu,
    '改成$1',
  ],
  // 「不對啦，是看展」
  [/^(?:不[对對是][啦呀喔]?|[错錯]了)[，,\s]*是(?=[去看打做学學买買跟和练練写寫][^\d，,]{1,8}$)/gu, '我是说'],
  // 「可以每天陪我打卡嗎」
  [/^可以(?=(?:每[^?？，,]{1,6})?(?:陪|提醒)我)([^?？\n]*?)[吗嗎][?？]*$/gu, '$1'],
  [/^我?想把(?=[^，,]{1,12}(?:[当當]|[设設]|[变變]|做|[订訂]|定)成)/gu, '把'],
  // 「跟設計師喬好了，禮拜六剪頭髮」 is one thing.
  [/(?<=[和跟與与]\p{Script=Han}{1,6})(?:[约約喬乔敲])(?:好|定)了?[,，\s]+(?=.{4})/gu, ''],
  [/^[和跟與与]\p{Script=Han}{1,6}[谈談说說讲講](?:好|定)了?[,，\s]+(?=.{4})/gu, ''],
  [/[卡][费費](?=[缴繳交付])/gu, '信用卡'],
  // What changed hands is the shift behind it.
  [
    /(?<=^|[日號号天一二三四五六])我?[和跟與与]\p{Script=Han}{1,6}(?:[换換][了好]|[调調]了?)班?了?[,，\s]+(?=.{4})/gu,
    '',
  ],
  // 「吃了没有？记不清了」
  [
    /(?<=[吗嗎没沒有][?？,，。]?\s*)我?(?:有[点點])?(?:真的?)?[记記]不(?:太)?(?:清|得|起[来來])楚?了?[。！!]*$/gu,
    '',
  ],
  [/(?<=提醒我?.{0,30}|叫我?.{0,30})[,，\s]*(?:要?不然|否[则則]|免得|省得)[^,，。?？]+[。！!]*$/gu, ''],
  [
    /(?<=[养養]成|[习習][惯慣])([^,，]*?)(的?[习習][惯慣])?[,，]\s*(?:每[次天])?([\d一二三五十]+分[钟鐘])(?:就|也)?[好行可夠够]以?了?[。！!]*$/gu,
    '$1$3$2',
  ],
  [/^[^,，\d]{2,10}[,，\s]+(?=再[加来來][\d一二三四五十]+分[钟鐘][吧。！!]*$)/gu, ''],
  // 「车险1月20号到期，年检也是那天」
  [
    /((?:\d+月)?\d+[日號号]|\d+\/\d+)(?=(.*?)[,，\s]+([^,，\s]{2,8}?)也(?:是|在)?(?:那|同一?|[当當])天)(.*?)[,，\s]+[^,，\s]{2,8}?也(?:是|在)?(?:那|同一?|[当當])天/gu,
    '$1$4，$1$3',
  ],
  [/(?<=[^\d月]\d?)(?<![\d:：./])(1[3-9]|2\d|3[01])(?=之?前(?:要|得|[还還交缴繳]))/gu, '$1號'],
  [/(?<=[，,\s])([一二三四五六七八九两兩]千)([一二三四五六七八九])(?=$|[，,。\s])/gu, '$1$2百元'],
  [/(?<=[，,\s])([一二三四五六七八九两兩][千百])(?=$|[，,。\s])/gu, '$1元'],
  [/(?:能不能|可不可以|能|可以)?(?:[给給帮幫]我)?(?=[拆分]小一?[点點])/gu, '幫我'],
  [
    /(?<=^(?:早|午|晚|中)(?:[饭飯]|餐).*[,，、]\s*)[还還]有(?=(?![什啥哪多几幾没沒])\p{Script=Han}{1,6}[。！!]*$)/gu,
    '',
  ],
  [/[交留][给給](明[天日])的(?:我|自己)(?:吧|了)?/gu, '改到$1'],
  [
    /(?<=提醒|[闹鬧][钟鐘]|[时時][间間])(?:能不能|可不可以|能|可以)(?=推[迟遲]|[延挪移改换換調调])([^?？\n]*?)[吗嗎]?[?？]*$/gu,
    '$1',
  ],
  [/(?<=(\d+月)\d+[日號号](?:[和跟、,，]+\d+[日號号])*[和跟、,，]+)(?=\d+[日號号])/gu, '$1'],
  [/以[后後]都?(?:要|會|会)?[改換换](?:到|成|在)?(?=星期|[周週]|[礼禮]拜)/gu, '改到每'],
  [
    /(?<=提[前早][^，,]{1,6}(?:提醒|叫)我)(?:出[门門发發]|[准準][备備]出?[门門发發]?|[动動]身)[。！!]*$/gu,
    '',
  ],
  [/每(?:个|個)?月(?=[底末])/gu, '每月月'],
  // 「2號的婚禮攝影改期到16號」
  [/^(?:\d+月)?\d+[日號号](?:的|那[場场個个])?(?=\p{Script=Han}{2,10}?改)/gu, ''],
  [
    /改期(?:到|成|至)|(?:改(?:[时時][间間]|期)|[变變][动動更]?)了?[,，\s]*(?:[改換换變变](?:到|成|在)|[變变]成)(?=[\d周週星礼禮明后後下])/gu,
    '改到',
  ],
  // When a shop closes, and where something takes place, changes nothing of its time.
  [/(?<=.{6})[,，]\s*[^,，]{0,8}[点點]半?(?:就|[会會]|要)*(?:[关關][门門]|打烊)[了喔哦啦]*$/gu, ''],
  [
    /(?<=[点點]半?)[,，\s]+(?!.{0,2}[去打給给回訂订約约接送拿找還还繳缴買买退])[^,，\s]{2,12}(?:那[家間间]\p{Script=Han}*|[店馆館厅廳樓楼園园])$/gu,
    '',
  ],
  [/(?<=[叫醒]我)(?:一下|一[声聲])?[！!]*$/gu, ''],
  [/^我?想(?:改掉|戒掉)[^,，]{2,14}(?:毛病|[习習][惯慣])[,，]\s*(?=每)/gu, ''],
  [/7-(?:11|eleven)/giu, '超商'],
  [/^先?[別别](?:吵|[煩烦]|找)我[,，]\s*/gu, ''],
  [/(?<=.{2})喊我(?!家)/gu, '叫我'],
  [/[丟丢](?=[進进到]?冷[凍冻藏])/gu, '放'],
  [/(?<=.{5})[,，]\s*[^,，]{0,6}[着著在][^,，]{1,8}呢[。！!]*$/gu, ''],
  [/(?=[,，][^,，]{0,6}下)(?<=(?:提醒|叫)我.{2,})[,，][^,，?？嗎吗]{0,6}下[雨雪]了?[喔哦啦]*$/gu, ''],
  [/(?<=.{4})[,，、]\s*(?:救命|[崩][溃潰]|[疯瘋]了|好?[烦煩]死?了?|累死了?)[啊啦喔]*$/gu, ''],
  // “Let's leave it” tells of nothing that is done.
  [/先(拿掉|[删刪]掉|取消)好了/gu, '$1'],
  [/(?<=先.{0,2}(?:[掉停]|取消|不[要用]|放[着著])|[明後后下晚].{0,6}再\p{Script=Han}{1,3})好了/gu, ''],
  // A blank is a pause, but not around a time: "明天 下午三点 看牙医".
  [
    /(?<=\p{Script=Han}{2}\]?)(?<![我天早上晚午夜点點半分刻日号號月年末週周记記]|[週周期拜][一二三四五六])[ \u3000]+(?=\[?\p{Script=Han}|\d+(?:[点點月号號]|[:/]\d))/gu,
    '，',
  ],
  [
    /^((?:[帮幫給给]我)?[新增添]?[加增](?:一?[个個]|[几幾][个個件]|上)?(?:待[办辦]|任[务務])(?:事[项項])?)[，,\s]+/gu,
    '$1：',
  ],
  // What stands above a list: 「待办加几个 洗车 去银行」
  [
    /^((?:[今明後后][天日]|[这這]?[周週]|[这這]禮拜)?(?:(?:待[办辦]|清[单單]|超市|全[联聯]|菜市[场場])?(?:要[买買做办辦干]的|[买買]菜)?(?:事[项項]?)?(?:新?[增加](?:上|[几幾][个個件]|一下)?)?)(?<=.{2}))[，\s]+(?=[^，]{1,12}，)/gu,
    '$1：',
  ],
];

/** What is said in other words, or hardly with all its letters; there is one list for all things. */
export const SAID_PLAINLY: Partial<Record<ChatLanguage, Plainly[]>> = {
  en: [
    ...listWith(
      '(?:(?:please|can you|could you) )*(?:make|create|start|write|i need)(?: me)? an? (?:\\p{L}+ ){0,3}list(?: (?:for|of|called) [^:,\\n]+?)?(?::| with)',
      'and',
      '(?:an?|the|some|my)(?= )',
      'add to my list',
    ),
    // "7 on fridays"
    [
      /(?<=^(?:make it )?)(?=\d{1,2}(?:[:.]\d\d)? on (?:(?:mon|tues|wednes|thurs|fri|satur|sun)days?|weekends|weekdays)$)/giu,
      'at ',
    ],
    // "Only sunday" is said of what comes each week.
    [/(?<=^(?:no,? )?only (?:on )?(?:mon|tues|wednes|thurs|fri|satur|sun)day)$/giu, 's'],
    // "The oven at 5, the potatoes at half past"
    [
      /(?<=(?<!\p{L})at (\d{1,2}) ?(?:[ap]m)?(?![\d:.])[^.;!?\n]{1,60} at )(half past|quarter past|quarter to)(?=$|[,.;!?])/giu,
      '$2 $1',
    ],
    // "Every Sunday evening, please remind me about six"
    [
      /(?<=remind me .{0,30})(?:about|around) (?=(?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve)[\s?.!]*$)/giu,
      'at ',
    ],
    // "Remind me every Sunday evening to pack, I always end up doing it at 7 in the morning"
    [
      /(?<=(?<!\p{L})remind me [^?;\n]{8,}?)(?:,? (?:because|cos|otherwise|or) i|, (?:i|last time))(?:['’]ll)? (?:always|usually|keep|end up|never|i)(?!\p{L})(?:(?! and )[^?.,;!\n])*[.!]*$/iu,
      '',
    ],
    // "Seeing Beth on Thursday, can't wait"
    [/(?<=.{8}), (?:i )?can['’]?t wait[.!]*$/iu, ''],
    // "Remind me to pick up the cake and to buy candles"
    [/(?=,? and to )(?<=(?<!\p{L})remind me [^;!?]{8,}),? and to (?=\p{L}+ )/giu, ', '],
    [request('(?:would|do) you mind (add|remind)ing(?!\\p{L})'), '$1$2.'],
    [
      /^(?:what|anything)(?: else)? (?:have(?:n['’]?t| not) i|i have(?:n['’]?t| not)) (?:done|finished)(?: yet| so far)?(?!\p{L})/iu,
      "what's left",
    ],
    [
      request(
        '(?:could|can|would|will) you (?:(?:please|just|also) )*(?=remind me (?!what|when|where|who|how|if|which)|wake me |(?:add|delete|remove|move) )',
      ),
      '$1.',
    ],
    [
      /(?<=(?<!\p{L})(?:to|on|onto|from|off|in) (?:my |the )?)(?:shopping|grocery|groceries)(?: list)?(?=$|[\s,.!?])/giu,
      'list',
    ],
    // "Skip this week", said of what comes again
    [/^(?:let['’]?s )?skip (?=(?:it )?(?:today|tomorrow|(?:this|next) \p{L}+)[.!]*$)/iu, 'not '],
    [/^tell me (?=(?:the|a) (?:day|week) before)/iu, 'remind me '],
    [/(?<![\p{L}\d])2mor+ow?(?!\p{L})/giu, 'tomorrow'],
    [/(?<![\p{L}\d])2nite(?!\p{L})/giu, 'tonight'],
    // "The checkup on the 5th got moved to the 8th"
    [
      /(?<=\S) on the \d{1,2}(?:st|nd|rd|th)(?= (?:got|was|is|has been) (?:moved|pushed|changed|rescheduled) to )/giu,
      '',
    ],
    // "At like 11"
    [/(?<=(?<!\p{L})at )like (?=\d)/giu, ''],
    [/(?<![\p{L}\d])2day(?!\p{L})/giu, 'today'],
    // "Need 2 eggs" counts them.
    [
      /(?<=(?:remind me|need|want|have|going|got|forget|remember|gotta) )2(?= (?:buy|call|get|go|pay|text|do|make|send|pick|take|clean|wash|book|write|finish|see|be)(?!\p{L}))/giu,
      'to',
    ],
  ],
  de: [
    // "Sonntags 9"
    [/(?<=^(?:(?:mon|diens|donners|frei|sams|sonn)tags|mittwochs|am wochenende) )(?=\d{1,2}$)/giu, 'um '],
    // What is left of a day is all of it.
    [
      /(?<!\p{L})(?:den|der) rest(?= (?:von|für) (?:heute|morgen|(?:mon|diens|donners|frei|sams|sonn)tag|mittwoch)(?!\p{L}))/iu,
      'alles',
    ],
    // "Mittwoch und Freitag um 18:30 Nachhilfe": lessons come every week.
    [
      /(?<!(?:diese[nr]?|nächste[nr]?|kommende[nr]?|jede[nr]?|am|bis|von) )(?<!\p{L})(?=(?:mon|diens|donners|frei|sams|sonn)tag und |mittwoch und )(?=\p{L}+ und (?:(?:mon|diens|donners|frei|sams|sonn)tag|mittwoch) [^.!?]*\d[^.!?]*(?:nachhilfe|unterricht|training|musikschule)(?!\p{L}))/iu,
      'jeden ',
    ],
    GREETED,
    [/^((?:diese|nächste)n? \p{L}+|heute|morgen) nicht[.!]*$/iu, 'nicht $1'],
    [/(?<!\p{L})(?:abends|den abend) (?=(?:vorher|davor|zuvor)(?!\p{L}))/giu, 'am Abend '],
    [
      /(?<!\p{L})(?:[Kk]önnt?en|[Ww]ürden) (?:Sie|sie(?= (?:mich|mir|bitte)(?!\p{L})))(?!\p{L})/gu,
      'kannst du',
    ],
    [/(?<!\p{L})sind Sie(?!\p{L})/gu, 'bist du'],
    // "Erinner mich jeden Sonntagabend ans Packen, ich mach das immer erst um 7 in der Früh"
    [
      /(?<=(?<!\p{L})erinnere? mich [^?;\n]{8,}?), (?:(?:weil |sonst )?ich|sonst \p{L}+ ich|letztes mal) (?:\p{L}+ ){0,3}(?:immer|ständig|jedes mal|ich)(?!\p{L})(?:(?! und )[^?.,;!\n])*[.!]*$/iu,
      '',
    ],
    // "Chasch mer morn am achti säge, dass i …", "erinner mi, dass i …"
    [
      /(?<!\p{L})chasch (?:du )?m(?:er|ir|i|ich) ([^?\n]+?),? (?:säge|erinnere)(?!\p{L})/giu,
      'erinnere mich $1',
    ],
    [/(?<=(?<!\p{L})erinnere? )mi(?!\p{L})/giu, 'mich'],
    [/(?<=(?<!\p{L})dass )i(?!\p{L})/gu, 'ich'],
    [/(?<!\p{L})am (?=(?:vier|füf|sächs|sibn|acht|nün|zän|zwölf)i(?!\p{L}))/giu, 'um '],
    [/(?<!\p{L})Ihnen(?!\p{L})/gu, 'dir'],
    // "Kannst du mich um 9 an die Bank erinnern?", "… das Brot hinzufügen?"
    [
      request(
        `${KANNST_DU}([^!?\\n]+?)(?:( (?:hinzu|ein|auf|ab|an))| )(erinner|weck|setz|(?<=an)leg|lösch|verschieb|verleg|stell|start|merk|trag|hak|füg|notier|(?<=auf)schreib|streich|entfern|änder|pack|kündig|(?<=ab)sag)e?n(?!\\p{L})`,
      ),
      '$3e $1$2$4.',
    ],
    [request(`${KANNST_DU}(ein|auf)?(notier|trag|schreib)e?n(?=,? dass )`), '$2e $1$3.'],
    ...listWith(
      '(?:(?:bitte|kannst du) )*(?:erstelle?|mache?|schreibe?|lege?|ich brauche)(?: mir| bitte)* eine (?:neue )?\\p{L}*liste(?: für [^:,\\n]+?)?(?::| mit)',
      'und',
      '(?:eine?[nmr]?|de[nmr]|die|das|meine[nmr]?)(?= )',
      'setz auf meine liste',
    ),
    // "Erinnere mich daran, die Blumen zu gießen und das Fenster zu schließen"
    [
      /(?<=(?<!\p{L})erinnere? mich(?: [^,;!?\n]+?)??)(?: dr?an| daran)?, (?=(?!und |oder )[^;!?\n]*?zu ?\p{L}+n(?!\p{L}))/giu,
      ' ',
    ],
    [/(?<=n,? und (?:um|am|in|heute|morgen) [^,;!?\n]{1,20}), (?=[^,;!?\n]*?zu ?\p{L}+n(?!\p{L}))/giu, ' '],
    [
      /(?<=(?:zu |\p{L}zu)\p{L}+n)(?:,|,? und) (?=[^,;!?\n]*?(?:zu |\p{L}zu)\p{L}+n(?!\p{L}))(?:(?:de[nmr]|die|das) )?/giu,
      ', ',
    ],
    [order('merken Sie sich'), 'merke dir'],
    [order('nehmen Sie(?: bitte)?'), 'nimm'],
    [
      order(
        '(erinner|weck|setz|lösch|verschieb|verleg|stell|start|zeig|trag|hak|füg|notier|schreib|streich|entfern|änder|pack|kündig|sag)e?n Sie(?: bitte)?(?!\\p{L})',
      ),
      '$1e',
    ],
    // Who has it written down that a medicine was taken says so.
    [
      order(
        '(?:trag|notier|schreib|merk)e?(?: bitte| dir)*(?: ein| auf)?,? dass ich (.+?) (genommen|gegessen|getrunken) habe?(?!\\p{L})',
      ),
      'ich habe $1 $2',
    ],
    [
      /(?<=(?<!\p{L})(?:auf|zu|in|von|aus) (?:die |meine |der |meiner )?)einkaufs(?:liste|zettel)/giu,
      'liste',
    ],
    [/(?<!\p{L})nä(?:chst)?\. ?(?=(?:mo|di|mi|do|fr|sa|so|woche)(?!\p{L})|\p{L}+tag)/giu, 'nächste '],
  ],
  fr: [
    // « Mercredi et vendredi à 18h30 soutien » : lessons come every week.
    [
      /(?<!(?:ce|le|chaque|les|prochain) )(?<!\p{L})(?=(?:lun|mar|mercre|jeu|vendre|same)di et (?:lun|mar|mercre|jeu|vendre|same)di à \d[^.!?]*(?:soutien|cours de|entraînement|solfège)(?!\p{L}))/iu,
      'chaque ',
    ],
    [/(?<=une )demi heure/giu, 'demi-heure'],
    [/(?<!\p{L})la semaine du (?=\d)/giu, 'le '],
    [/(?<!\p{L})un (soir|matin) sur deux(?!\p{L})/giu, 'un jour sur deux le $1'],
    [/(?<!\p{L})à partir d'(?=avril|août|octobre)/giu, 'à partir de '],
    [
      /(?<!\p{L})courant (?=janvier|février|mars|avril|mai|juin|juillet|août|septembre|octobre|novembre|décembre)/giu,
      'en ',
    ],
    [/(?<!\p{L})sur les? coups? de (?=\d|midi|minuit)/giu, 'vers '],
    [/(?<=\d ?h(?:eures?)?(?: ?\d\d)?) (?:tapantes?|pétantes?|précises?)(?!\p{L})/giu, ''],
    [/(?<=dans \d{1,2}) ?h et quart(?!\p{L})/giu, 'h15'],
    [/(?<=di en )8(?!\d)/giu, 'huit'],
    // "1 semaine sur 2"
    [/(?<=(?<!\p{L})(?:une?|1) [\p{L}-]+ sur )2(?!\d)/giu, 'deux'],
    [/(?<!\d)1 (?=semaine sur deux)/giu, 'une '],
    [/(?<!\d)1 (?=[\p{L}-]+ sur deux)/giu, 'un '],
    [/(?<!\p{L})tous les midis(?!\p{L})/giu, 'tous les jours à midi'],
    // "8h moins 10"
    ...(
      [
        ['5', 'cinq'],
        ['10', 'dix'],
        ['20', 'vingt'],
        ['25', 'vingt-cinq'],
      ] as const
    ).map(
      ([digits, word]): Plainly => [new RegExp(`(?<=\\d ?h(?:eures?)? moins )${digits}(?!\\d)`, 'giu'), word],
    ),
    // "In october next" is the next one anyway.
    [
      /(?<=(?<!\p{L})(?:janvier|février|mars|avril|mai|juin|juillet|août|septembre|octobre|novembre|décembre)) prochain(?!\p{L})/giu,
      '',
    ],
    [/(?<!\p{L})une fois (?=(?:chaque|tou(?:te)?s les) )/giu, ''],
    [/,? (?:au plus tard|(?:c'est )?(?:le )?dernier délai|grand max(?:imum)?)(?!\p{L})/giu, ''],
    [
      /(?<!\p{L})tous les derniers (\p{L}+di|dimanche)s? (?:du|de chaque) mois(?!\p{L})/giu,
      'le dernier $1 de chaque mois',
    ],
    // "C fait"
    [
      /(?<=^|[,.!?;]\s*|(?<!\p{L})(?:non|oui|ok|merci|mais|ah|euh|prochaine?) )c (?:est )?(?=\p{L})|(?<![\p{L}\d])(?<!(?:vitamines?|plan|type|groupe|hall|quai|voie|salle|bâtiment|bât|porte) )c (?=(?:déjà )?(?:fai[ts]|fini|bon|ok|réglé|payé|envoyé|noté|annulé|mort|quand|quoi|où|pas|moi|trop)(?!\p{L}))/giu,
      "c'est ",
    ],
    [/(?<!\p{L})préviens moi(?!\p{L})/giu, 'préviens-moi'],
    [/(?<!\p{L})note[- ]l[ea](?= comme )/giu, 'note ça'],
    [/(?<!\p{L})rap+el+es?[- ](?:l[ea]|ça)[- ]moi(?!\p{L})/giu, 'rappelle-moi'],
    [
      /^(?:et )?(?:(?:mets|ajoute|envoie|programme)(?:[- ]moi)? )?(?:un|le) (?:petit )?rappel (?=(?:à \d|la veille|(?:\d|une? |deux |trois |quelques ).* avant)[^,]*$)/iu,
      'rappelle-moi ',
    ],
    // "Rather 6pm I finish late": why is told after a pause.
    [
      /^((?:(?:non|nan|oups|ah|ok|euh|finalement|en fait|plut[oô]t|mieux|(?:re)?mets(?:[- ]l[ea]| ça)?|décale|disons)[\s,]+)+(?:(?:à|vers|au|pour) )?(?:\d{1,2} ?h(?:eures?)?(?: ?\d\d)?|(?:lun|mar|mercre|jeu|vendre|same)di|dimanche|demain)(?: plut[oô]t)?) (?=(?:je|on|ils?|elles?|y a|c'est|ça|parce|car|vu) |j')/iu,
      '$1, ',
    ],
    // "They just called it's 11:20"
    [
      /^([^,\d]*(?:appel|téléphon|prévenu|sms|message)[^,\d]*?) (?=(?:c'est|ce sera|du coup|donc) (?:à |vers )?\d{1,2} ?h)/iu,
      '$1, ',
    ],
    [/^(\d{1,2} ?h(?: ?\d\d)?) (?=(?:ils?|elles?|on) (?:(?:m'|l')?(?:ont|a)|vien(?:t|nent)) )/iu, '$1, '],
    [
      /^et (?:encore|encore une fois|de nouveau|une (?:deuxième|autre) fois) (?=(?:à \d|la veille|(?:\d|une? |deux |trois ).* avant)[^,]*$)/iu,
      'rappelle-moi ',
    ],
    [/^(?:efface|supprime|vide)[rz]? (?:toute )?(?:ma|la) liste$/iu, 'supprime tout'],
    [/^vide[rz]? (?=(?:ma|la) liste )/iu, 'efface '],
    // "I owe Mehdi 20 euros"
    [/(?<=^|[,.] ?)je dois (?:encore )?(?=\d+(?:,\d\d)? ?(?:€|euros?|balles) à \p{L})/iu, 'je dois rendre '],
    GREETED,
    [
      /^(?:qu['’]est-ce que (?:je n['’]ai|j['’]ai)|j['’]ai quoi) pas (?:encore )?(?:fait|fini)(?!\p{L})/iu,
      'il me reste quoi à faire',
    ],
    [/(?<!\p{L})s['’]il vous pla[iî]t/giu, "s'il te plaît"],
    [/(?<!\p{L})allez-vous(?!\p{L})/giu, 'vas-tu'],
    [
      request(
        `${PEUX_TU}me (rappel|réveill)er(?! (?:quand|quel|où|ce|qui|comment|combien|à quelle)(?!\\p{L}))`,
      ),
      '$1e-moi$2.',
    ],
    [
      request(
        `${PEUX_TU}(?:me |m['’])?(ajout|supprim|effac|annul|not|déplac|report|décal|coch|marqu|enlev|retir|lanc|chang)er(?!\\p{L})`,
      ),
      '$1e$2.',
    ],
    [request('(?<=^|[,.!] ?)tu me réveilles?(?= [^?]*\\d)'), 'réveille-moi$1.'],
    [request(`${PEUX_TU}(?:me )?mettre(?!\\p{L})`), 'mets$1.'],
    // "Or it's 1h of waiting" names no hour.
    [/(\d) ?h(?= d['’e] ?(?:attente|route|queue|trajet|marche|bus|train))/giu, '$1 heures'],
    [/(?<=(?:di|dimanche) )pro(?!\p{L})/giu, 'prochain'],
    [/(?<=semaine )pro(?!\p{L})/giu, 'prochaine'],
    // In Québec it is an "and".
    [/(?<=\S )(?<!(?<!\p{L})(?:tant|au|en|les?|de) )pis (?=\p{L})/giu, 'et '],
    ...listWith(
      "(?:crée|fais|écris|il me faut)(?:[- ]moi)? une (?:nouvelle )?liste(?: (?:de |d'|pour |«)[^:,\\n]+?)? ?(?::| avec)",
      'et',
      "(?:(?:une?|des|du|de la|l[ae]s?|m(?:on|a|es))(?= )|l')",
      'mets sur ma liste',
    ),
    // "De mettre la table et d'allumer les bougies"
    [
      /(?<=(?<!\p{L})(?:de |d['’])\p{L}+(?:er|ir|re) [^;!?\n]*?),? et (?=(?:de |d['’])\p{L}+(?:er|ir|re)(?!\p{L}))/giu,
      ', ',
    ],
    [order('mettez(?!\\p{L})'), 'mets'],
    [order('retenez(?!\\p{L})'), 'retiens'],
    // Without accents it would be what was bought.
    [order('achète(?=(?:[- ]moi)? (?:d(?:u|es?) |de l|une? ))(?:[- ]moi)?'), 'acheter'],
    [
      order(
        '(rappel|réveill|ajout|supprim|effac|annul|not|déplac|report|décal|coch|marqu|enlev|retir|lanc|chang|montr)ez(?!\\p{L})',
      ),
      '$1e',
    ],
    [order("note que (?=j['’]ai (?:pris|mangé|bu)(?!\\p{L}))"), ''],
    // "Le DS de maths" is an exam.
    [/(?<!\p{L})ds (?=\d|une? |une |demi|quelques |l[ea]s? |l'|m(?:on|a|es) )/gu, 'dans '],
    [
      /(?<!\p{L})j(?=(?:v(?:eux|oudrais|ais|iens)|d(?:ois|evrais)|p(?:eux|ense|rends)|crois|fais|me|ne|te|l[ea])(?!\p{L}))/giu,
      'je ',
    ],
    // Why somebody is to be reminded: "…, elles ont soif"
    [
      /(?<=(?<!\p{L})(?:rappelle-moi|fais-moi penser|n['’]oublie pas|note-moi)[^,.;\d]{10,}), (?:elles?|ils|il (?:ne |n['’]|y |se |me |est )|on |c['’]est )[^,;.!?\d]*$/iu,
      '',
    ],
    [/(?<=(?:à|a|sur|dans|de) (?:ma |la )?)liste de(?:s)? courses(?!\p{L})/giu, 'liste'],
    [/(?<!\p{L})(?!rappelle[- ])rapp?el{0,2}(?:es?)?[- ]?moi(?!\p{L})/giu, 'rappelle-moi'],
  ],
  es: [
    GREETED,
    // "Cuarto para las ocho", as America has it
    [
      /(?<!\p{L})(?:faltando |(?<=(?:a|al|son) )|(?=(?:un )?cuarto ))(?:un )?(cuarto|cinco|diez|veinte|5|10|20) para (las? [\p{L}\d]{1,6})(?!\p{L}|:)/giu,
      '$2 menos $1',
    ],
    [
      /(?<!\p{L})(?:el )?(?:primero|1ro|1ero)(?= de (?:enero|febrero|marzo|abril|mayo|junio|julio|agosto|septiembre|octubre|noviembre|diciembre))/giu,
      'el 1',
    ],
    [/(?<!\p{L})la semana del (?=\d)/giu, 'el '],
    [/(?<!\p{L})una (noche|mañana|tarde) sí y (?:otra|una) no(?!\p{L})/giu, 'un día sí y otro no por la $1'],
    [/(?<!\p{L})todos los mediodías(?!\p{L})/giu, 'todos los días a mediodía'],
    // "De 4 a 5 y media"
    [/(?<=(?<!\p{L})de \d{1,2}(?::\d\d)? a \d{1,2}) y media(?!\p{L})/giu, ':30'],
    [/(?<=(?<!\p{L})de \d{1,2}(?::\d\d)? a \d{1,2}) y cuarto(?!\p{L})/giu, ':15'],
    [/(?<=(?<!\p{L})de \d{1,2}) y media(?= a \d)/giu, ':30'],
    [/(?<=\p{L}) (?:lo )?(?:cuanto antes|(?:más pronto|antes) posible)(?!\p{L})/giu, ''],
    [/(?<!\p{L})mañana y noche(?!\p{L})/giu, 'por la mañana y por la noche'],
    // "Las 10 menos 20"
    ...(
      [
        ['5', 'cinco'],
        ['10', 'diez'],
        ['20', 'veinte'],
        ['25', 'veinticinco'],
      ] as const
    ).map(
      ([digits, word]): Plainly => [
        new RegExp(`(?<=(?<!\\p{L})las? [\\p{L}\\d]{1,6} menos )${digits}(?!\\d)`, 'giu'),
        word,
      ],
    ),
    [/(?<=(?<!\p{L})las? [\p{L}\d]{1,6}) y (?:pico|algo)(?!\p{L})/giu, ''],
    [/(?<!\p{L})una vez (?=(?:cada|tod[oa]s l[oa]s) )/giu, ''],
    [
      /(?<!\p{L})(?:todos los últimos|(?:el )?último) (lunes|martes|miércoles|jueves|viernes|sábado|domingo)s? de(?: cada)? mes(?!\p{L})/giu,
      'el último $1 de cada mes',
    ],
    [/,? ni un minuto (?:antes|después|más|más tarde)(?=$|[,.!])/giu, ''],
    [
      /^(?:y )?(?:(?:pon|añade|manda|dame)(?:me)? )?(?:(?:un|el) )?(?:aviso|avisito|recordatorio) (?=(?:a las? |el día (?:de )?antes|la noche (?:de )?antes|(?:\d|media |una? |dos |tres ).* antes)[^,]*$)/iu,
      'recuérdame ',
    ],
    // "Rather at 6 as I finish late": why is told after a pause.
    [
      /^((?:(?:no|uy|ay|perdón|vale|ok|mejor|al final|ponl[oa]|pásal[oa]|cámbial[oa])[\s,]+)+(?:(?:a|para|sobre) las? \d{1,2}(?::\d\d| y (?:media|cuarto)| menos cuarto)?|(?:el|al) (?:lunes|martes|miércoles|jueves|viernes|sábado|domingo)|mañana)) (?=(?:que|porque|pq|xq) )/iu,
      '$1, ',
    ],
    [/^((?:borra|quita|cancela|cancéla|anula|anúla|bórra|quíta)l[oa]) (?=(?:que|porque|pq|xq) )/iu, '$1, '],
    [
      /^y (?:también|otra vez|de nuevo|otro) (?=(?:a las? \d|la noche antes|el día antes|(?:\d|media |una |dos |tres ).* antes)[^,]*$)/iu,
      'recuérdame ',
    ],
    [/^(?:borra|elimina|vacía|vaciar) (?:toda )?(?:mi|la) lista$/iu, 'borra todo'],
    [/^(?:vacía|vaciar) (?=(?:mi|la) lista )/iu, 'borra '],
    // "I owe Dani 20 euros"
    [
      /(?<=^|[,.] ?)(?:le )?debo (?=\d+(?:,\d\d)? ?(?:€|euros?|pavos|pesos) a \p{L})/iu,
      'tengo que devolver ',
    ],
    [/(?<!\p{L})lista de (?:la )?compras?(?!\p{L})/giu, 'lista'],
    [/^qué (?:es lo que )?no he (?:hecho|terminado)(?: todavía| aún)?(?!\p{L})/iu, 'qué me falta por hacer'],
    [
      request(
        `(?:me ${PUEDES}recordar|${PUEDES}recordarme|me recuerdas?(?= \\p{L}+r ))(?! (?:a )?(?:qué|cuándo|cuál|dónde|quién|cómo)(?!\\p{L}))`,
      ),
      'recuérdame$1.',
    ],
    [request(`(?:me ${PUEDES}despertar|${PUEDES}despertarme)(?!\\p{L})`), 'despiértame$1.'],
    [request('(?<=^|[,.!¿] ?)me desp(?:iertas|ertás)(?= [^?]*\\d)'), 'despiértame$1.'],
    [request(`${PUEDES}(borr|quit|anot|apunt|cancel|elimin|cambi|pas|aplaz|tach)ar(?!\\p{L})`), '$1a$2.'],
    [request(`${PUEDES}añadir(?!\\p{L})`), 'añade$1.'],
    [request(`${PUEDES}mover(?!\\p{L})`), 'mueve$1.'],
    [request(`${PUEDES}poner(?=(?:me)?(?!\\p{L}))`), 'pon$1.'],
    // Without its accent, "quite" may also tell what was done.
    [order('(borr|anot|apunt|elimin|muéstr|recuérd|recuerd|despiért)e(?=(?:me)?(?!\\p{L}))'), '$1a'],
    [order('(añad|muev)a(?!\\p{L})'), '$1e'],
    [order('ponga(?=(?:me)?(?!\\p{L}))'), 'pon'],
    [order('(?:an[oó]t|apunt)a que (?=(?:me )?he (?:tomado|comido|bebido)(?!\\p{L}))'), ''],
    [/(?<!\p{L})x (?=(?:favor|la (?:mañana|tarde|noche))(?!\p{L}))/giu, 'por '],
    [/(?<=(?<!\p{L})(?:a|en|de) (?:mi |la )?)(?:lista de (?:la )?)?compras?(?!\p{L})/giu, 'lista'],
    // Why somebody is to be reminded: "…, que tienen sed"
    [
      /(?<=(?<!\p{L})(?:recu[eé]rdame|acordame|av[ií]same|no me dejes olvidar|ap[uú]ntame)[^,.;\d]{10,}), que (?:est[áo]|hay|ya|luego|se|tien|no)[^,;.!?\d]*$/iu,
      '',
    ],
    // "Borra las dos" is about two things, and "pasa la cena a las dos" about an hour.
    [
      /(?<=(?<!\p{L})(?:borra|elimina|quita|cancela|pasa|cambia|mueve|aplaza|tacha|marca|hice|hecho)) l[ao]s dos(?: cosas| tareas)?(?=[\s.!]*$| (?:al?|para|como|de) )/giu,
      ' ambas',
    ],
    // "Lo tengo que recoger"
    [/(?<!\p{L})(l[oa]s?) (tengo que|debo|hay que) (\p{L}+r)(?!\p{L})/giu, '$2 $3$1'],
    // Elsewhere it is food for animals.
    [/(?<!\p{L})pienso (?=(?:q|que)(?!\p{L}))/giu, 'creo '],
  ],
  it: [
    // "Mercoledì e venerdì alle 18:30 ripetizioni": lessons come every week.
    [
      /(?<!(?:questo|prossimo|ogni|il|di) )(?<!\p{L})(?=(?:lune|marte|mercole|giove|vener)dì e (?:lune|marte|mercole|giove|vener)dì [^.!?]*\d[^.!?]*(?:ripetizioni|lezione|allenamento|catechismo)(?!\p{L}))/iu,
      'ogni ',
    ],
    GREETED,
    [
      request(
        `(?:mi )?${PUOI}(ricord|svegli)ar(?:mi|e)(?! (?:a )?(?:quando|cosa|che|chi|dove|come)(?!\\p{L}))`,
      ),
      '$1ami$2.',
    ],
    [request(`${PUOI}(spost|cancell|elimin|annull|segn|spunt|cambi|rimand)are(?!\\p{L})`), '$1a$2.'],
    [request(`${PUOI}(aggiung|togl|mett)i?ere(?!\\p{L})`), '$1i$2.'],
    [
      order(
        '(?:mi ricordi|fammi ricordare) (?=(?:(?!quando|cosa|che |chi |come|dove|se )[^,?]{1,40} )?di \\p{L}+r(?:e|[mcl][ieao]|gli|ne)(?!\\p{L}))',
      ),
      'ricordami ',
    ],
    [order('segna(?:ti|mi)? che devo '), 'ricordami di '],
    [order('spostiamo '), 'sposta '],
    [
      /(?<=(?<!\p{L})(?:devo|dovrei|dobbiamo) )(?:assolutamente|proprio|per forza) (?=\p{L}+re(?!\p{L}))/giu,
      '',
    ],
    [
      /(?=,? (?:alla|sempre|stessa))(?<=^(?:sposta|rimanda) .{5,}),? (?:alla |sempre alla )?stessa ora(?=[\s.!]*$)/iu,
      '',
    ],
    // "Ricordami stasera alle 9 di …, domani parto presto"
    [
      /(?<=(?:stasera|(?:lune|marte|mercole|giove|vener)dì|sabato|domenica|alle \d).{0,40}ricordami .{8,80}|ricordami .{0,40}(?:stasera|alle \d).{8,80}), (?:che )?(?:domani|dopodomani|(?:lune|marte|mercole|giove|vener)dì|sabato|domenica) (?:(?:mi alzo|part(?:o|iamo)|esco|usciamo) presto|(?:passano|lavano|tolgono|chiudono)(?!\p{L})[^,;\d]*)[.!]*$/iu,
      '',
    ],
    [order('mi svegli (?=all|domani|tra |fra )'), 'svegliami '],
    [order('si ricordi (?=che )'), 'ricorda '],
    [order("(cancell|elimin|annull|spost|segn)i(?= (?:che|il|lo|la|le|i|gli|un|una) | l['’])"), '$1a'],
    [order('(aggiung|mett)a(?!\\p{L})'), '$1i'],
    [order('tolga(?!\\p{L})'), 'togli'],
    [order('(?:segn|annot)a che (?=ho (?:preso|mangiato|bevuto)(?!\\p{L}))'), ''],
    [/(?<!\p{L})k(?=i(?:am|ed)\p{L})/giu, 'ch'],
    // "Dentista x Zoe", but "92 x 118"
    [/(?<=\p{L} )x (?=\p{L})/giu, 'per '],
    [/(?<=(?<!\p{L})(?:ho|abbiamo|c'è|n'è) )\+(?= )/giu, 'più'],
    [/(?<=(?:alla|nella|sulla|dalla) (?:mia )?)(?:lista della )?spesa(?!\p{L})/giu, 'lista'],
    [/(?<!\p{L})faccio (?=(?:notte|mattina|pomeriggio|sera)(?!\p{L}))/giu, 'turno di '],
    [/(?<!\p{L})(l[oaie]) (devo|dovrei) (\p{L}+r)e(?!\p{L})/giu, '$2 $3$1'],
  ],
  vi: [
    // "Thứ tư và thứ sáu 18:30 đón con học thêm": lessons come every week.
    [
      /(?<!(?:mỗi|hàng|đến|từ) )(?<!\p{L})(?=thứ \p{L}+ và thứ \p{L}+ (?!này|tới|sau)[^.!?]*\d[^.!?]*(?:học thêm|lớp học|học đàn|học bơi)(?!\p{L}))/iu,
      'mỗi ',
    ],
    [/^cứ (?=(?:chủ nhật|thứ|cuối tuần)(?!\p{L}))/iu, 'mỗi '],
    GREETED,
    [/(?<=(?<!\p{L})nhắc )(?:anh|chị)(?= (?:\d|\p{Ll}))/gu, 'mình'],
    // "Kêu em dậy" is said of oneself.
    [/(?<!\p{L})(?:kêu|gọi|dựng|réo) (?:mình|tôi|tui|em|anh|chị|t|e) (?=dậy(?!\p{L}))/giu, 'gọi mình '],
    [
      /^((?:\d|sáng|trưa|chiều|tối|nửa)[^,]{1,25}?) gọi mình dậy(?=\s*(?:$|[,.!]|(?:đi|nha|nhé|giùm|với)(?!\p{L})))/giu,
      'gọi mình dậy $1',
    ],
    [/^(?:em|anh|chị) phải (?=\p{L}{2})/giu, 'mình phải '],
    // "Ate pho, log breakfast for me"
    [
      /(?=, ?ghi)(?<=(?<!\p{L})(?:ăn|uống) .*), ?ghi (?:lại )?bữa (?:sáng|trưa|tối|xế)(?: (?:cho|giúp|giùm) (?:mình|tôi|tui|em|anh|chị)| giùm| giúp| nha| nhé)*[\s.!]*$/giu,
      ', ghi lại',
    ],
    // What comes again was told just before.
    [
      /^(?:từ (?:nay|giờ) |cái này |cho nó )?(?:lặp lại )?(ngày|tuần|tháng|sáng|tối) nào cũng (?:vậy|thế|nhắc|lặp lại)(?: (?:luôn|mình|em|tôi|giùm|giúp|vậy|nha|nhé|nghen|ạ))*[\s.!]*$/giu,
      'lặp lại mỗi $1',
    ],
    [
      /^(?:\p{L}+ ){1,3}(?:mới|vừa) (?:nhắn|báo|gọi|nói|kêu)(?: là)? (?=(?:dời|đổi|chuyển|đẩy|lùi|hoãn) (?:qua|sang|thành|lên|lại))/giu,
      '',
    ],
    // What the doctor forbids is kept, not done.
    [
      /^ghi (?:lại )?(?:(?:giùm|giúp|nha|nhé)(?: (?:mình|em|tôi|chị|anh|con))?)?[,:] ?(?=[^,]* (?:không (?:được )?(?:ăn|uống)|dị ứng|kiêng)(?!\p{L}))/giu,
      'ghi chú: ',
    ],
    [
      /(?:bạn |em )?có thể (?=(?:nhắc|thêm|xo[áa]|xóa|đặt|dời|chuyển|ghi)(?!\p{L}))([^?\n]+?) (?:được )?không(?: ạ| nhỉ| vậy)?\s*\?*$/giu,
      '$1',
    ],
    [/ (?:giúp|giùm|hộ) (?:em|anh|chị|cháu|con)(?!\p{L})/giu, ''],
    [/(?<=.{8})(?: với| nhé)? ạ(?=[\s.!]*$)/giu, ''],
    [/(?<=(?:vào|khỏi|trong) )danh sách (?:mua sắm|đi chợ)/giu, 'danh sách'],
    // Older people speak of themselves as "grandma" or "uncle".
    [/^(?:cháu|con) (?:nhớ )?nhắc (?:ông|bà|cô|chú|bác)(?= (?:\d|\p{Ll}))/giu, 'nhắc mình'],
    [/(?<=, ?(?:\p{L}+ ){0,3}nhắc )(?:ông|bà|cô|chú|bác)(?= (?:đi|mua|uống|gọi)(?!\p{L}))/giu, 'mình'],
    [/(?<=,) (?:cháu|con) (?=(?:ghi|nhắc) )(.*?) cho (?:ông|bà|cô|chú|bác)(?=[\s.!]*$)/giu, ' $1'],
    [/(?<!\p{L})chủ nhựt/giu, 'chủ nhật'],
    [
      /(?<![\p{L}\d])(\d{1,2})g(\d\d)?(?= (?:sáng|sang|trưa|trua|chiều|chieu|tối|toi|đêm|dem)(?!\p{L}))/giu,
      '$1h$2',
    ],
    // "Trước 15/1 hai ngày" is two days before it.
    [
      /(?<!\p{L})trước ((?:(?:ngày|mùng|mồng) )?\d{1,2}(?:\/| tháng )\d{1,2}|(?:ngày|mùng|mồng) \d{1,2}|tết|thứ (?:hai|ba|tư|năm|sáu|bảy|[2-7])|chủ nhật) (\d{1,2}|một|hai|ba|bốn|năm|mười) (ngày|tuần|tháng)(?!\p{L})/giu,
      '$2 $3 trước $1',
    ],
    [
      /(?<=(?<!\p{L})(?:thứ (?:hai|ba|tư|năm|sáu|bảy|[2-7])|chủ nhật) )(?:tuần (?:trước|rồi)|trước(?= (?:tụi|tui|mình|đi|ăn|quẩy|nhậu|là|về|bị|cả)(?!\p{L})))(?!\p{L})/giu,
      'vừa rồi',
    ],
    [/(?<=(?<!\p{L})đầu tiên )(?:của|trong|hàng|hằng) tháng(?! (?:\d|này|sau|tới))/giu, 'mỗi tháng'],
    // "Tiền điện 300k hạn 20/1"
    [/(?<=\d ?(?:k|tr|triệu|nghìn|ngàn)) (?:hạn(?: chót)?|đóng)(?= (?:trước |ngày )?\d{1,2}\/\d)/giu, ''],
    // "Hủy buổi gym" is about "tập gym".
    [/(?<=^(?:hủy|huỷ|bỏ|xóa|xoá|dời|hoãn) )buổi (?!sáng|trưa|chiều|tối)(?=\p{L})/giu, ''],
    [
      /(?= (?:cùng|vẫn))(?<=^(?:dời|chuyển|hoãn) .{5,}) (?:cùng|vẫn) giờ(?: đó| cũ)?(?=(?: nha| nhé| đi)?[\s.!]*$)/iu,
      '',
    ],
    [/^danh sách(?: đi chợ| mua sắm)?\s*:\s*(?=[^,:]+,)/iu, 'tạo danh sách: '],
    // "9h tối nhắc em sạc điện thoại, mai đi sớm"
    [
      /(?<=(?:\dh|giờ|sáng|trưa|chiều|tối).{0,40}nhắc .{8,80}), (?:sáng |trưa |chiều |tối )?(?:mai|thứ (?:hai|ba|tư|năm|sáu|bảy|[2-7])|chủ nhật) (?:(?:mình |em |tui |tôi |phải )*(?:đi|dậy|bay|ra ngoài) sớm|(?:họ|người ta|xe rác|đài báo)(?!\p{L})[^,;\d]*)[.!]*$/iu,
      '',
    ],
    // "2 triệu mốt" is 2.1 million.
    [/(?<=\d) ?(?:triệu|tr|củ) mốt(?!\p{L})/giu, 'tr1'],
    // "Thứ 3, 5, 7"
    [/(?<=(?<!\p{L})thứ [2-7](?:, ?[2-7])*, ?)(?=[2-7](?![\d:hg]))/giu, 'thứ '],
    // "Tối thứ 3 và 5"
    [
      /(?<=(?<!\p{L})thứ [2-7](?:, ?(?:thứ )?[2-7])*,? (?:và|với) )(?=[2-7](?![\d:hg]| (?:giờ|rưỡi|phút|người|đứa|bạn|cái|con|chai|hộp|ký|kg|ngày|tuần|tháng|vé|bài)(?!\p{L})))/giu,
      'thứ ',
    ],
    [/(?<!\p{L})thứ (hai|ba), ?(tư|năm)(, ?|,? và )(sáu|bảy)(?!\p{L}| giờ)/giu, 'thứ $1, thứ $2$3thứ $4'],
    // "Thứ tư 2 tuần nữa"
    [
      /(?<!\p{L})(thứ (?:hai|ba|tư|năm|sáu|bảy|[2-7])|chủ nhật) ((?:\d|một|hai|ba|bốn) tuần nữa)(?!\p{L})/giu,
      '$2 $1',
    ],
    // "2 tuần thay ga giường một lần"
    [
      /^((?:cứ )?(?:\d{1,2}|một|hai|ba|bốn|năm|sáu|mười) (?:ngày|tuần|tháng)) (?!(?:một|1) lần)(\p{L}[^,.]{2,60}?) ((?:một|1) lần)(?=\s*(?:$|[,.]))/giu,
      '$1 $3 $2',
    ],
    // "Hết bột giặt rồi, thêm vào danh sách"
    [/^hết (.{2,50}?) (?:rồi|mất rồi),? (?:thêm|ghi|cho) (?=vào (?:danh sách|list)(?!\p{L}))/giu, 'thêm $1 '],
    [/(?<=(?<!\p{L})quên) như (?:năm|lần|tuần|tháng) (?:ngoái|trước)(?= |[.!]|$)/giu, ''],
    [/^(?:(?:mình|tôi|em) )?(?:mới|vừa) đi (?:chợ|siêu thị) về,? (?:có )?(?:mua )?/iu, 'mình vừa mua '],
    // Who is "no" has eaten enough.
    [/(?<=\S[\s,.]+)no(?!\p{L})/giu, 'đầy bụng'],
    [/(?<=\p{L} )(?<!vitamin )k(?=\s*(?:$|[?!]))/giu, 'không'],
    [
      /(?<=\p{L} )(?<!vitamin )(?:k|h[ôo]ng)(?= (?:phải|biết|có|cần|muốn|được|phải|thể|ai|còn|nhớ|ngủ|ăn|uống)(?!\p{L}))/giu,
      'không',
    ],
    // "Gọi chị T" names somebody.
    [/(?<=\p{L} )r(?!\p{L})(?=\s*(?:$|[,.!?]|nha|nhé|á|đó))/gu, 'rồi'],
    [/(?<=(?:mấy|bây) )h(?!\p{L})/gu, 'giờ'],
    [/(?<=(?:có|làm|ăn|mua|cần) )j(?!\p{L})/gu, 'gì'],
    [/(?<=(?<!\p{L})nhắc )(?:t|e|em|tao|tau|tớ)(?= \p{L})/gu, 'mình'],
    [/^t(?= \p{L})/gu, 'tôi'],
    [/(?<!\p{L})vô(?= (?:list|danh sách|tủ|giỏ))/giu, 'vào'],
    [/(?<=vào )list(?!\p{L})/giu, 'danh sách'],
    [/(?<=(?:gì|sao|đâu|thế|nào) )z(?=\s*(?:$|[?!.]))/giu, 'vậy'],
    [/(?<=\d)p(?!\p{L})/giu, ' phút'],
    [/(?<![\p{L}\d.'-])(?<!vitamin )e(?= [\p{L}\d])/gu, 'mình'],
  ],
  ja: [
    // 「水曜と金曜は18時半に塾のお迎え」: lessons come every week.
    [
      /(?<!毎週|今週の?|来週の?)(?=[月火水木金土日]曜日?と[月火水木金土日]曜日?[はに]?\d[^。]*(?:塾|教室|レッスン|習い事))/u,
      '毎週',
    ],
    GREETED,
    [
      /(?<=(?:知らせ|教え|言っ|かけ|入れ|し)て)くださ(?:います?か?|る|いませんか)[ねな]?[?？]?(?=[\s。！]*$)/gu,
      'ください',
    ],
    [
      /(?<=[^\s、。])(?:[がもは])?(?:そろそろ|もう)?(?:なくな|無くな|切れ|きれ|なくなって)(?:り|て)?(?:そう|き(?:た|てる)|かけ(?:てる)?)(?:だ|な|なの)?(?:から|ので|んで|し)[、\s]*(?=.*買)/gu,
      'を',
    ],
    [/いれ(?=て|と[いく])/gu, '入れ'],
    // 「夕飯、簡単なの教えて」
    [
      /(?<=^(?:今日の|今夜の)?(?:夕飯|[朝昼晩夜](?:ご飯|ごはん)|お昼))[は、\s]*(?:何か)?(?:簡単|楽|手軽|早くできる)(?:な)?(?:の|もの|メニュー|やつ)を?(?:教えて|考えて|提案して)(?:ください)?(?=[\s。！]*$)/gu,
      '何がいいかな',
    ],
    // 「月・水・金の夜」
    [/(?<=[月火水木金土日])・(?=[月火水木金土日](?:・|[はにの、と]))/gu, ''],
    [/寝る前の(?=\d{1,2}時)/gu, '夜'],
    [/半年(?=後)/gu, '6ヶ月'],
    [/(?<!\d)[1一]年(?=後)/gu, '12ヶ月'],
    // What is for tomorrow is done today: 「明日の会議の資料を今日中に印刷」.
    [
      /^(?:明日|明後日|あさって|来週|[月火水木金土日]曜日?)の([^、。]{1,12}を)(?=(?:今日中|今日|今夜|今日のうち)に)/gu,
      '$1',
    ],
    // 「明日5時起き」
    [
      /(?<=(?:明日|あした|明後日|あさって|曜日?)[^。、]{0,6}\d時(?:半|\d+分)?)に?起き(?=[\s。！]*$)/gu,
      'に起こして',
    ],
    [/^(\d+)分(?:後に|経ったら|たったら)鳴らして(?=[\s。！]*$)/gu, '$1分タイマー'],
    [/(?<=(?:前|時|半)に\}?(?:も)?(?:もう)?(?:[一1][回度])?)鳴らし(?=て)/gu, '教え'],
    // 「あー、10時半だった」
    [/^(?:あ[ーぁっ]*|え[っー]*|うわー*)(?:そうだ|そっか)?[、,。！!\s]*(?=\d{1,2}時)/gu, ''],
    [
      /(?<=(?:前|日|夜|朝|時|分)に(?:も)?)(?:通知|アラーム|リマインド)(?:[がも])?(?:[ほ欲]しい|ちょうだい|お願い)(?:です|な|かも)?(?=[\s。！]*$)/gu,
      '教えて',
    ],
    [
      /^(.+?)(?:なん|なの)?(?:です|だ)?[。、\s]+毎週(?:な|だ)(?:ので|から)、?(?:繰り返しで|リピートで)?(?=入れ|追加|登録)/gu,
      '毎週$1、',
    ],
    [/(?<=\S)[ \u3000、]*(?:カレンダー|予定表)(?=入れ|追加|登録)/gu, ''],
    // 「来週の火曜に歯医者、水曜はネイル」
    [/(?<=来週の?[月火水木金土日]曜[^。]*、)(?=[月火水木金土日]曜)/gu, '来週の'],
    [/(?<=[^、。]{1,12})が(?:届く|来る|くる)(?:から|ので)[、\s]*(?=受け取るように)/gu, 'を'],
    [/(?<=(?:まで|時|日|曜).*な(?:きゃ|いと))なのに[^。、]{2,20}[。！…]*$/gu, ''],
    // 「牛乳の期限が30日までだから、29日に教えて」
    [
      /(?<=期限)[がは]?[、\s]*(?:\d+月)?(?:\d+日|[月火水木金土日]曜日?)まで(?:だ|な|なん?だ)(?:から|ので|けど)[、\s]*(?=.*(?:教え|知らせ|言っ|声))/gu,
      'を',
    ],
    [
      /(?<=\d時半?に?[^、。分発着\d]{2,12})(?:だ|な)(?:から|ので|んで)[、\s]*(?=\d+(?:時|分前|時間前).*(?:教え|知らせ|声|言っ|呼ん))/gu,
      '、',
    ],
    [
      /の(?:通知|お知らせ|アラート)(?:を)?(?:して|お願い(?:します)?|ちょうだい|ください)(?=[\s。！]*$)/gu,
      'を知らせて',
    ],
    [
      /(?<=\d時.*ないと)(?:いけない|ならない|だめ|ダメ)?(?:ん|の)?(?:だけど|ですけど|ですが|だから|なので|から|ので)[、\s]*(?=\d+(?:時|分前|時間前).*(?:教え|知らせ|声|言っ|呼ん))/gu,
      '、',
    ],
    // 「水曜の夜に言って。木曜の朝だと間に合わない」
    [
      /(?<=(?:言っ|教え|知らせ|かけ)て(?:ください|ね|よ)?)[。、！\s]+[^。、]{1,12}(?:だと|じゃ|では)[^。]{0,10}(?:間に合わ|遅|忘れ|無理)[^。]*[。！]*$/gu,
      '',
    ],
    [/(?:一|ひと)声(?=を?かけ)/gu, '声'],
    // What somebody else won't stop is no order.
    [/(?<=[がは].{1,20}[うくぐすつぬぶむる])のを?やめてくれない(?=[\s。！…]*$)/gu, 'のが嫌だ'],
    // 「宿題は金曜提出なんだけど木曜にやる」
    [
      /(?:は|が)?[、\s]*(?:[月火水木金土日]曜日?|\d+日)(?:提出|締め?切り?|まで)(?:な|だ)?(?:ん?だ)?(?:けど|から|ので)[、\s]*(?=(?:[月火水木金土日]曜|\d+日|明日|今夜|今日).*(?:やる|する|書く|出す|行く|やりたい)[。！]*$)/gu,
      'は',
    ],
    // 「卵買ってきた。卵は10個入り」
    [
      /([^\s、。と]{1,8})(を?買って?(?:きた|来た|た)(?:よ|わ)?)[、。\s]*\1は(\d+)(個|本|枚|パック|袋)(?:入り)?(?:だ|です|ね|だよ)?/gu,
      '$1$3$4$2',
    ],
    // 「お土産を買うのもその前の日に入れて」
    [/のも(?=(?:その)?前の?日に(?:も)?(?:入れ|追加|書い))/gu, 'を'],
    [/(?<=前の?日に.*[うくぐすつぬぶむる])のも(?=(?:リストに)?(?:入れ|追加|書い))/gu, 'を'],
    // Why somebody is to be reminded: 「明日10時に迎えに行くので、9時半に教えて」
    [
      /(?<=\d時.*[うくぐすつぬぶむる])(?:から|ので|んで|ため|けん)[、\s]*(?=(?:\d+時半?|\d+分前|\d+時間前|前の[日晩]|前日).*(?:教え|知らせ|声|言っ|呼ん))/gu,
      '、',
    ],
    [
      /(?<=毎.*[うくぐすつぬぶむる])(?:から|ので|んで)[、\s]*(?=(?:教え|知らせ|リマインド|声を?かけ))/gu,
      'のを',
    ],
    [/(?:もう|また)?(?:[一1][回度]|いちど)(?=(?:教え|知らせ|言っ|声を?かけ)て)/gu, ''],
    [/(?<=(?<!忘れない)ように)言って(?=(?:ください|ね)?[\s。！]*$)/gu, '教えて'],
    [/(?<=[、。\s])(?:これ)?(?:全部|ぜんぶ)(?=(?:リストに)?(?:入れ|追加|登録|書い)[^。、]*$)/gu, ''],
    [/(?<=\d時.*起こして(?:ください|ね|よ)?)[。、！\s]+[^。\d]{3,25}[。！]*$/gu, ''],
    // 「ジム、毎月27日に7700円引かれるから登録して」
    [
      /(?<=(?:毎月|月額?\d).{0,30}円.{0,30}(?:引かれる|引き落とし|払い))(?:だ|なの)?(?:から|ので|んで)?[、。\s]*(?:登録|追加|入れ|書い)(?:し?て(?:おいて)?|しといて|といて)(?:ください|ね)?[。！]*$/gu,
      '',
    ],
    [
      /(?<=(?:し|入れ|加え|変え|知らせ|教え|かけ|言っ|言う|起こし)て|呼んで)(?:(?:いただけ|もらえ|くれ)(?:る|ない|ます|ません|へん)(?:でしょう)?か?な?|[ほ欲]しい(?:です|な|んだけど)?)[?？]?(?=[\s。！]*$)/gu,
      'ください',
    ],
    [/お?買い?物リスト(?=に|から)/gu, 'リスト'],
    [/らいしゅう/gu, '来週'],
    [/(?<=ないと)(?:本当に|マジで)?(?:まず|や?ば|ヤバ)い(?=[\s。！]*$)/gu, ''],
    [/(?<=水\d{3})(?=[飲の]ん)/gu, 'ml'],
    [/(?<![\d:.月年/])(1[3-9]|2\d|3[01])(?=まで(?:に|$))/gu, '$1日'],
    [/(?<=[来今]週の?)(?:お?休み|休日|オフ|非番)の(?=[月火水木金土日]曜?)/gu, ''],
    [
      /(?<=(?:教え|知らせ|声かけ|呼ん)[てで].{0,6})[、。\s]*(?:じゃないと|でないと|そうしないと)[^。、]+[。！]*$/gu,
      '',
    ],
    [/(?<=[。！]\s*)場所は[^。]+[。！]*$/gu, ''],
    // 「22時にずらせる？」
    [/ずらせ(?:る|ます|ない)か?な?[?？]*$/gu, 'ずらして'],
    [/(変え|遅らせ|早め)られ(?:る|ます|ない)か?な?[?？]*$/gu, '$1て'],
    [/(変更|延期|移動|削除|追加|キャンセル)(?:って)?でき(?:る|ます|ない)か?な?[?？]*$/gu, '$1して'],
    [/(\d+月)の([^\d、]{1,10})(?:[、は]|って)\s*(?=\d+日[と、]\d+日)/gu, '$2 $1'],
    [/(?<=(\d+月)\d+日(?:[と、]\d+日)*[と、])(?=\d+日)/gu, '$1'],
    [
      /(?:これから|今後|来年から)(?:は|も)?(?:ずっと|全部)?(?=[月火水木金土日]曜?日?に(?:変|なっ|移))/gu,
      '毎週',
    ],
    [/(?<=に(?:変わった|変わって|なった|変更))[。\s]+(?=\d+時)/gu, '、'],
    // 「明後日の面接、14時から渋谷」
    [
      /(?<=[日曜明末])の([^、。\d]{1,10})、(\d+時(?:半|\d+分)?)(?:から|に)[^、。\d]{0,10}(?=[。、]|$)/gu,
      'の$2に$1',
    ],
    [/(?<=前に)(?:家を)?出(?:る|たい)(?:から|ので)、?(?=教え|知らせ|声)/gu, ''],
    [/毎月(?=末)/gu, '毎月月'],
    // In the west of Japan
    [/(?<=[時分半日曜])や(?:から|さかい|で)/gu, 'だから'],
    [/(?<=(?:教え|知らせ|起こし|かけ)て)[なやね]+(?=[。！〜~ー]*$)/gu, ''],
    [/(?:明日|あした)の(?:自分|私|俺|僕|わたし)に(?:任せ|まかせ|託|頼)[^。、]*/gu, '明日にする'],
    [
      /(?<=.{6})[、。\s]+[^、。]{0,8}\d+時半?(?:に|から|が|で)?(?:オープン|開店|開園|開く|閉店|閉まる)(?:だ|です|や|なの|らしい|んだって|って)?(?:から|で|ので)?[。！]*$/gu,
      '',
    ],
    // A blank behind a sentence is a pause.
    [/(?<=ないわ?|[ただ]|です|ます|[よね]|から|けど)[ \u3000]+(?=\S)/gu, '、'],
    // And so is one in a list: 「買うもの しょうゆ みりん」.
    [
      /(?=[ \u3000])(?<=^(?:お?買い?物|買うもの|かいもの|要るもの|(?:今日の?)?(?:やること|やる|タスク|todo))(?:リスト)?に?(?:追加)?[ \u3000、].*)(?<!追加|[時分日曜])[ \u3000]+(?=\S)/giu,
      '、',
    ],
    [
      /^((?:お?買い?物|買うもの|かいもの|要るもの|(?:今日の?)?(?:やること|やる|タスク|todo))(?:リスト)?に?(?:追加)?)[ \u3000、]+(?=[^、]{1,15}、)/giu,
      '$1：',
    ],
    [
      /(今日|明日|今週)?の?やることに(?=(?!入れ|追加|登録|書い|加え).+(?:入れ|追加|登録|書い|加え))/gu,
      'リストに$1',
    ],
    [/やること(?=に(?:入れ|追加|登録|書い|加え))/gu, 'リスト'],
    // 「水やりと洗濯と、それから散歩もリストに入れて」
    [/と、(?:それから|あと)(?=.*に(?:入れ|追加|登録|書い|加え))/gu, 'と'],
    [/も(?=リストに(?:入れ|追加|登録|書い|加え))/gu, ''],
    // 「忘れっぽいから8時に教えて」
    [
      /(?<=^|[。、\s])(?:[私俺僕](?:は|って)?)?(?:すぐ|よく|絶対|また|どうせ|たぶん)?(?:忘れ(?:っぽい|やすい|そう|る|ちゃう)|物忘れが(?:ひどい|多い)|うっかりし(?:そう|がち))(?:なの?|ん)?(?:だ|です)?(?:から|ので|んで)[、\s]*(?=.*(?:教え|言っ|知らせ|呼ん|声))/gu,
      '',
    ],
    // Why somebody is to be called: 「10分後に火を止めてって言って、カレー煮てるから」
    [
      /(?<=[時分半後].*(?:って言って|教えて|呼んで|知らせて|声かけて)(?:ください|ね|よ)?)[、。\s]+[^、。\d]{3,25}(?:から|ので|んで|だって|んだ|なの|てるの|らしい|ところ|[てで]る)(?:よね?|です|だから|なので|から)?[。！]*$/gu,
      '',
    ],
  ],
  ko: [
    // "수요일과 금요일은 18시 30분에 학원": lessons come every week.
    [
      /(?<!(?:매주|이번 ?주|다음 ?주) ?)(?=[월화수목금토일]요일(?:[과와,]|이?랑|하고) ?[월화수목금토일]요일[은는]? ?[^.!?]*\d[^.!?]*(?:학원|과외|레슨))/u,
      '매주 ',
    ],
    // "A recipe with potatoes and ham"
    [
      /(?<=[가-힣]으?로) (?:만들 |만드는 )?(?:레시피|요리법) ?(?:좀 |하나 )*(?:알려|추천해) ?(?:줘|주세요)요?(?=[\s.!?]*$)/gu,
      ' 뭐 해 먹지',
    ],
    // "Keep Friday evening free, my sister is coming"
    [
      /(?<=(?:요일|\d일|내일|모레|주말)(?: ?(?:아침|점심|저녁|오전|오후|밤))?)[은는]? 비워 ?(?:둬|놔)(?: ?줘)?[\s,.]+[^,.\d]{2,12}$/gu,
      ' 비워두기',
    ],
    [/자기 전 (?=\d{1,2}시)/gu, '밤 '],
    // What is for tomorrow is done today: "내일 회의자료 오늘 안에 출력".
    [
      /^(?:내일|모레|다음 ?주|[월화수목금토일]요일) (\S{0,6} ?(?:자료|준비물|숙제|도시락|발표)[를을]?) (?=오늘 )/gu,
      '$1 ',
    ],
    // "With mum on 8 January at 10 to the eye doctor": the time comes first.
    [
      /^([가-힣]{1,8} (?:모시고|데리고|태우고)) ((?:(?:오늘|내일|모레|다음 ?주|이번 ?주|오전|오후|아침|점심|저녁|\d+월|\d+일|[월화수목금토일]요일|\d+시(?: ?반| ?\d+분)?)에? )+)(?=\S)/gu,
      '$2$1 ',
    ],
    [/(?<=\d시(?: ?반)?에? \S{1,8}) 그 ?다음(?:에|엔)? (?=[가-힣])/gu, ', '],
    [/(?<=[가-힣]) 좀 (?=(?:알려|말해|불러) ?[줘주])/gu, ' '],
    // "Oh, it's at 4"
    [/^(?:아+(?: ?(?:맞다|참))?|앗|엇|헐|어머)[\s,.!~]+(?=\d{1,2}시)/gu, ''],
    [/(?<=[첫둘셋넷]째)주(?= )/gu, ' 주'],
    [/(?<![가-힣])걍(?![가-힣])/gu, '그냥'],
    [/^(?:그리고|글고)[\s,]+(?=(?:\S+ )?\d{1,2}시(?: ?반)?(?:에|엔)? [가-힣]{2,})/gu, ''],
    // "Won't go", written in one
    [
      /(?<=^|\s)([안못])(?=(?:갈|가|간|갔|할래|할게|해도|했|살래|샀|올|왔|와|먹|볼래|봤)(?![과경내심전])[가-힣]*(?:[\s.,!~]|$))/gu,
      '$1 ',
    ],
    // "Tuesdays, Thursdays, 8pm"
    [
      /(?<=^|[^주]\s)([월화수목금토일])(?:,? |,)([월화수목금토일])(?:(?:,? |,)([월화수목금토일]))?(?= (?:아침|점심|저녁|오전|오후|밤|새벽|\d{1,2}시))/gu,
      '매주 $1$2$3',
    ],
    [
      /(?<=라고 (?:.* )?(?:[밤침심녁후전일낼]|[월화수목금토일]욜)에? ?)말해 ?(?=(?:줘|주세요)요?[\s.!]*$)/gu,
      '알려 ',
    ],
    [/(?<=\d(?:분|시간|일))전(?=에)/gu, ' 전'],
    // "The laundry is done in 10 minutes, call me"
    [
      /(?=[ 다거끝끓되오도차])(?<=\d+ ?(?:분|시간) ?(?:뒤|후|있으|지나)면 .*\S) ?(?:다 |거의 )?(?:끝나|끓으|되|오|도착하|차)니까[\s,]+(?:그때 |좀 )*(?:불러|알려|말해) ?(?:줘|주세요|줄래)요?[?\s.!]*$/gu,
      ' 알려 줘',
    ],
    [/(?= 있고)(?<=\d시.*) 있고[\s,]+(?=(?:내일|모레|\d+일|[월화수목금토일]요일))/gu, ', '],
    [/(?<=유통기한)(?:이|은)? ?\S+까지(?:인데|니까|라서|거든)[\s,]+(?=.*(?:알려|말해))/gu, ' '],
    [/(?<=\d시(?: ?반)?)(?:이?야|이?고|인데|이?니까|이에요|예요)[\s,]+(?=\S+에 .*(?:라고|알려))/gu, ', '],
    [
      /(?<=\d시(?: ?반)?(?:에)? \S{1,8})(?:인데|이니까|이라서?|이거든요?)[\s,]+(?=\d+(?:시|분 ?전).*(?:알려|말해|불러))/gu,
      ', ',
    ],
    [
      /(?<=(?:내일|모레|요일).*야 ?)(?:하|되)(?:니까|는데|거든요?)[\s,]+(?=(?:오늘|내일|전날|이따|\S요일).*라고)/gu,
      '해, ',
    ],
    [/(?<=다음 ?주 ?[월화수목금토일]요일[^.]*, )(?=[월화수목금토일]요일)/gu, '다음 주 '],
    // "Make it 3, I'm in a meeting at 2"
    [
      /^(?:미안[,\s]*)?(?=.*\d시(?: ?반)?(?:으로|로) ?(?:해|바꿔|옮겨|변경해) ?(?:줘|주세요))|(?<=\d시(?: ?반)?(?:으로|로) ?(?:해|바꿔|옮겨|변경해) ?(?:줘|주세요)요?)[\s,.]+[^.]{2,20}(?:라서|어서|니까|거든요?)[\s.!]*$/gu,
      '',
    ],
    [/(?<=\d시(?: ?반)? \S{0,6}(?:회|약속|예약|식|파티))(?:이?고|이 ?있고)[\s,]+(?=\S+요일)/gu, ', '],
    [
      /는 ?[거것걸] (.{0,12}\d시(?: ?반)?)(?:으로|로|에)? ?부탁(?:드려요|드립니다|해요?|합니다)(?=[\s.!]*$)/gu,
      '기 $1에 알려 줘',
    ],
    [/^\S{1,6} ?(?:끓일|할|만들) ?[거것꺼](?:라서?|니까|여서)[\s,]+(?=.*(?:사야|사러))/gu, ''],
    [/ 날(?:이니까|이라서?)[\s,]+(?=.*라고)/gu, ' '],
    [/(?=로 ?했)(?<=(?:요일|\d일|내일|모레|주말).*기)로 ?했(?:어요?|다|습니다)(?=[\s.!]*$)/gu, ''],
    [/^저기요?[\s,]+(?=.{6,}(?:알려|말해|넣어|적어))/gu, ''],
    [/ [가-힣]*(?:[렸었았했겼켰놨뒀]으|고 있으)니까[\s,]+(?=\d+ ?(?:분|시간) ?[뒤후]에)/gu, ' '],
    [/(?<=(?:(?:[뒤후전]|[시분반])에) ?)말해 ?(?=(?:줘|주세요)요?[\s.!]*$)/gu, '알려 '],
    [
      /(?:눈|비|태풍) ?(?:이|가)? ?(?:온다는데|온다니까|온다던데|온대서?|온다고 하니까)[\s,]+(?=.*라고)/gu,
      '',
    ],
    [/(?<=\d월) 안에(?= )/gu, ' 말까지'],
    // "The homework is due on Friday, I'll do it on Thursday"
    [
      / (?:\d+월 ?)?(?:\d+일|[월화수목금토일]요일)까지(?:인데|니까|라서|지만)[\s,]+(?=(?:내일|모레|오늘|이따|\d+[월일]|[월화수목금토일]요일).*(?:할래|할게|해야|하려고|가라고|하라고))/gu,
      ' ',
    ],
    [/는 ?[거것걸]를? ?(?:잊지|까먹지) ?(?:마|말고|말자|말기|않기)(?:세요)?(?=[\s.!]*$)/gu, '기'],
    [
      /는 ?[거것걸]를? ?(?:까먹|깜빡했|잊었)(?:었|은|음)?(?:다|네|어)?[\s,.]+(.{1,12}?) ?(?:해야지|해야겠다|할게|할래)(?=[\s.!]*$)/gu,
      '기 $1 알려 줘',
    ],
    [
      / (?:\S+밖에|얼마|거의|별로) ?안 ?남았(?:어|네|다|어서|으니까|음)[\s,.]+(?=.*(?:주문|사러|사야))/gu,
      ' ',
    ],
    [/(?<=야 ?)(?:돼|되|해)서 (?=(?:일찍|빨리) )/gu, '해, '],
    // "Bought lettuce, two of them"
    [
      /([가-힣]{1,6}) ?(샀어|사왔어|사 왔어|샀다|사왔다|샀음|사왔음)[\s,.]+\1[은는] ((?:[한두세네]|다섯|여섯|열|\d+) ?(?:개|판|봉지|팩|모|단|병))/gu,
      '$1 $3 $2',
    ],
    // Why somebody is to be reminded: "the birthday is on the 15th, tell me 3 days before …"
    [/(?<=\d일)(?:이니까|인데|이라서?|이거든요?)[\s,]+(?=.*(?:전날|[일주] ?전에))/gu, '이야, '],
    [/(?<=\d시.*야 ?)(?:하|되)(?:니까|는데|거든요?)[\s,]+(?=\d.*(?:알려|말해|불러))/gu, '해, '],
    [
      /(?=오니까|온|오신)(?<=\d시.*[가-힣] ?)(?:오니까|온대요?|오신대요?|온다니까)[\s,]+(?=(?:\d+(?:분|시간) ?전|전날))/gu,
      '오기, ',
    ],
    [/(?=는데)(?<=\d시.*[가-힣] ?[가하보])는데[\s,]+(?=(?:\d+(?:분|시간) ?전|전날))/gu, '기, '],
    [/(?<=\d일)부터 (\S+?)(?:이니까|이라서?|인데)[\s,]+(?=전날)/gu, ' $1, '],
    [/(?<=(?:전에|[밤침녁날]에?도?|[시분반]에) ?)한 ?번(?:만|씩)? (?=(?:알려|말해|불러))/gu, ''],
    [/(?<=(?:오늘|내일)) ?안(?:에|으로)(?= )/gu, ''],
    [/(?<=[가-힣]) 아직 (?:안|못) ?[가-힣]{1,4}(?:는데|어서|거든요?)[\s,]+(?=.*(?:야 |넣어|알려))/gu, ' '],
    [/(?<=[가-힣]) ?(?:이|가)? (?:다 |거의 )*떨어져 ?가(?:서|니까|네)[\s,]+(?=(?:\S+ )?사러? ?가?야)/gu, ' '],
    [/(?<![가-힣])간다고(?= (?:좀 )?(?:넣어|적어|추가|등록))/gu, '가기'],
    [/한다고(?= (?:좀 )?(?:넣어|적어|추가|등록))/gu, '하기'],
    [/(?<=전에) ?알[람림] ?(?:좀|부탁\S*)?(?=[\s.!]*$)/gu, ' 알려 줘'],
    [/(?= 있음)(?<=^메모.*) 있음(?=[\s.!]*$)/gu, ' 있다'],
    [/ 글고(?= )/gu, ','],
    // "The gym takes 55000 won every month, note it"
    [
      /(?<=(?:매달|매월|월 ).*원 ?(?:씩 ?)?(?:빠져)?나가)(?:니까|는 ?[거것걸]|서)[\s,]+(?:구독에 ?)?(?:등록|추가|넣어|적어)(?:해)? ?(?:줘|주세요)요?[\s.!]*$/gu,
      '',
    ],
    // A baby's wipes are one thing.
    [/(?<=(?:^|\s)(?:애기|아기)) (?=물티슈|기저귀|분유|이유식|로션|샴푸)/gu, ''],
    GREETED,
    // "The milk is good until Friday"
    [/(?<=까지)(?:야|이야|래요?|이래요?|예요|이에요|임)(?=[\s.!]*$)/gu, ''],
    [/아직 (?:안|못) ?(?:한|끝낸) ?(?:거|것|일|게)(?=이?가? ?(?:뭐 ?)?있)/gu, '남은 할 일'],
    [
      /(?<=[가-힣]) ?(?:주실|줄) ?(?:래요?|수 ?(?:있나요?|있어요?|있을까요?|있으세요|있니))[?？]*(?=[\s.!]*$)|(?<=[가-힣]) ?주시겠어요[?？]*(?=[\s.!]*$)/gu,
      ' 줘',
    ],
    [/(?<=(?:까먹|잊)어서)[ㅠㅜㅋㅎ]+(?= )/gu, ','],
    [/는 ?(?:거|것|걸)를? ?(?:잊|까먹)으면 ?안 ?(?:돼|되|됨)[가-힣]*/gu, '기'],
    // "Finished the milk, have to buy it"
    [
      /(?<=다 ?(?:먹|마[셨시]|썼|쓴)[가-힣]{0,3})[\s,.]+(?:(?:또|더|다시|새로|얼른|빨리) ?)*(?=사(?:러 ?가)?야 ?[가-힣]+[\s.!]*$)/gu,
      ', ',
    ],
    // "We're out of milk, have to buy it"
    [
      /(?<=(?:떨어[졌지]|없)[가-힣]{0,3})[\s,.]+(?:(?:또|더|다시|새로|얼른|빨리) ?)*사(?:러 ?가)?야 ?[가-힣]+(?=[\s.!]*$)/gu,
      '',
    ],
    [/(?<=\s)(?:헐|[ㅠㅜㅋㅎ]+)\s+(?=\S)/gu, ''],
    // Playful and clipped endings
    [/(?<=[았었했샀났갔왔냈됐봤렸썼졌였켰쳤꼈])(?:당|따|지롱|슴|음)(?=[\s.!~ㅋㅎㅠㅜ]*$)/gu, '어'],
    [/마심(?=[\s.!~ㅋㅎㅠㅜ]*$)/gu, '마셨어'],
    [/(?<=(?:^|[\s끝보])(?:다 ?)?)냄(?=[\s.!~ㅋㅎㅠㅜ]*$)/gu, '냈어'],
    [/(?<=[가-힣] |^)(?<!야 ?)함(?=[\s.!~ㅋㅎㅠㅜ]*$)/gu, '했어'],
    [/(?<=끝)남(?=[\s.!~ㅋㅎㅠㅜ]*$)/gu, '났어'],
    [/(?<=(?:^|\s)다 ?)씀(?=[\s.!~ㅋㅎㅠㅜ]*$)/gu, '썼어'],
    [/(?<=^|\s)(찾|받)음(?=[\s.!~ㅋㅎㅠㅜ]*$)/gu, '$1았어'],
    [/(?<=[가-힣] ?)먹음(?=[\s.!~ㅋㅎㅠㅜ]*$)/gu, '먹었어'],
    [/알려 ?(?:주라|달라|줘라|도라)(?=[\s.!~]*$)/gu, '알려 줘'],
    [
      /(?<=(?:전에|[시분]에|라고)\}? ?(?:좀 |한번 |꼭 )*)(?:불러|울려|카?톡해|문자해|쪼아|갈궈|닦달해|찔러|푸시해|소리쳐) ?(?:줘|주세요|주라|줄래)요?(?=[\s.!~]*$)/gu,
      '알려 줘',
    ],
    [/(?<=(?:알려|말해|깨워) ?(?:줘|주세요)요?)[\s,.]*안 ?(?:그러면|그럼) [^.,]+[\s.!]*$/gu, ''],
    [/(?<=(?:다음|이번|담) ?주 ?)(?:쉬는 ?날|휴무|오프)(?:인|날)? ?(?=[월화수목금토일]요일)/gu, ''],
    [/(?<![\d:.월년/])(1[3-9]|2\d|3[01])(?=까지)/gu, '$1일'],
    [/(?<=[다요][.!]\s*)장소는 [^.]+[.!]*$/gu, ''],
    [/^[^,.\d]{2,12}[\s,.]+(?=\d+분만 ?더[\s.!]*$)/gu, ''],
    [/(?:내일|낼)의 ?나(?:에게|한테) ?(?:맡|부탁|넘)[가-힣]*/gu, '내일로 미루자'],
    [/(?<=[시분오일]) ?(?:으로|로) (?:정해졌|확정됐|확정되었|잡혔|결정됐)(?:습니다|어요?|음|다)/gu, ''],
    [
      /(?<=.{6})[\s,.]+(?:가게 |거기 )?\d+시 ?(?:반 ?)?(?:에 ?)?(?:오픈|(?:문 ?)?(?:엶|열어|닫아|닫음|닫는대|닫거든|연대))(?:이야|임|이라)?[\s.!]*$/gu,
      '',
    ],
    [/(?<=(?<![가-힣])물 ?\S{0,4} )(\d{3})(?= ?(?:원샷|드링킹|들이|마[셨심]))/gu, '$1ml'],
    [/(?<=(\d+월) ?\d+일(?:(?:이?랑|하고|[과와,])? ?\d+일)*(?:이?랑|하고|[과와,])? ?)(?=\d+일)/gu, '$1 '],
    [/앞으로(?:는|도)? ?(?:계속 |쭉 )?(?=[월화수목금토일]요일로)/gu, '매주 '],
    [
      /(?<=는 ?[거것걸] .{0,12}(?:[뒤후전시분]에|있다가) ?(?:꼭 |좀 )?)말해 ?(?:줘|주세요)요?(?=[\s.!~]*$)/gu,
      '알려 줘',
    ],
    [/(매월|매달) ?말(?!일)/gu, '$1 말일'],
    // "The wedding on Saturday at 12 in Gangnam, tell me an hour before to leave"
    [/((?:요일|\d일|내일|모레) [가-힣]+ \d+시(?: ?반)?) [가-힣]{2,8}(?=,)/gu, '$1'],
    [/(?<=전에 ?)(?:출발|준비|외출)하라고 ?(?:말해|알려) ?(?:줘|주세요)/gu, '알려 줘'],
    // "Before the 31st", but "3 days before"
    [/(?<=\d일) ?전(?:에|까지)(?=.{1,12}야 ?(?:하|해|돼|되|함|됨))/gu, '까지'],
    [/(?<=(?<![가-힣])물 ?\d{3})(?= ?(?:마|원샷|먹|들이))/gu, 'ml'],
    [/올해(?: ?안)?까지(?:이?래|이?라[네서]?)요?(?=.*\d일)/gu, ''],
    [/는 ?[거것걸](?= 알림 ?(?:좀|부탁|해))/gu, '기'],
    [/(?<=[가-힣]) 알림 ?(?:좀|부탁\S*|(?:좀 )?해 ?줘)(?=[\s.!]*$)/gu, ' 알려 줘'],
    [/(?:장보기|장볼|쇼핑) ?(?:목록|리스트)?(?:거)?(?=에)/gu, '목록'],
    // "Shopping: flour eggs", where "eggs 2 boxes" are one thing, and "to do: wash the car call mum"
    [
      /(?<=^(?:마트 ?(?:에서 ?)?)?(?:장 ?볼 ?[거것]|살 ?[거것]|장보기|장바구니)[ :,]+(?:\S.*)?[가-힣]\]?) (?<!그리고 )(?=\[?[가-힣])(?!\[?(?:(?:[한두세네반]|\d+) ?)?(?:단|판|모|토막|개|병|봉지?|팩|박스|통|묶음|마리)(?![가-힣]))(?![한두세네반] )/gu,
      ', ',
    ],
    [/(?<=^(?:오늘 )?할 ?(?:일|거|것)[ :,]+\S.*기\]?) (?=\[?[가-힣])/gu, ', '],
    [/^(?:마트 ?(?:에서 ?)?)?(?:장 ?볼 ?[거것]|살 ?[거것]|장보기|장바구니)[ :,]+(?=\S[^,]*, )/gu, '장볼거: '],
    [/^(?:오늘 )?할 ?(?:일|거|것)(?: ?추가)?[ :,]+(?=\S[^,]*기, )/gu, '할일: '],
    // "I always forget, so tell me at 8 …"
    [
      /(?<=^|[,.\s])(?:(?:나|내가|난) )?(?:(?:자꾸|맨날|또|무조건|분명히?|꼭) )*(?:까먹|잊어버리|깜빡하|건망증이 ?(?:심하|있으))(?:으?니까|거든요?|을까 ?봐)[\s,]+(?=.*(?:알려|말해|불러|해) ?줘)/gu,
      '',
    ],
    [/(?<=\d시(?: ?반| ?\d+분)?)이?(?:랍니다|래요?|라네요|라고 ?(?:해요|합니다))(?=[\s,.]|$)/gu, '예요'],
    // Why somebody is to be called: "tell me in 10 minutes to turn off the stove, I'm making curry"
    [
      /(?<=(?:[시분반]|[뒤후]에|있다가) .*(?:알려|말해|불러|라고 ?해) ?(?:줘|주세요)요?)[\s,.]+[^,.\d]{2,20}(?:중(?:이야|이에요|이거든요?|임)?|거든요?|고 있어(?:요|서)?|[가-힣]대요?|니까요?|놨어요?|잖아요?)[\s.!]*$/gu,
      '',
    ],
    // "낼 요금" is a fee to pay.
    [
      /(?<![가-힣])낼(?=모레|까지|부터|은|도| ?(?:\d|아침|점심|저녁|밤|오전|오후|새벽|일찍))|^낼(?= (?!돈|요금|거|것|게|수|때|세금))/gu,
      '내일',
    ],
    [/(?<![가-힣])담 ?(?=[주달](?![가-힣])|[주달](?:에|까지|부터))/gu, '다음 '],
    [/(?<=(?<![가-힣])[월화수목금토일])욜/gu, '요일'],
  ],
  ...{
    zh: [...IN_CHINESE, [/(?:购物|採購|购买)清单/gu, '清单']],
    'zh-TW': [...IN_CHINESE, [/購物清單/gu, '清單']],
    'zh-HK': [...IN_CHINESE, [/購物清單/gu, '清單']],
  },
};

/** Who says that something ran out wants no more by it: "we're out of milk, buy more". */
const BUY_MORE = new RegExp(
  `(?<=\\p{L}{2})\\s*[,;.!，、。](?:\\s*(?:${[
    "(?:(?:please|so|and|we|i|should|must|have to|need to|let's|can you) )*(?:buy|get|order|grab) (?:some |a few )?more",
    '(?:bitte |also |und )?(?:(?:kaufen|holen|besorgen) wir nach|kauf nach|(?:(?:muss ich|müssen wir|bitte) )?nachkaufen)',
    '(?:(?:il )?fau(?:t|drait) |(?:je|on) doi[st] )?(?:en (?:r?acheter|reprendre)|rachète(?:s-en|-en)?|rachetons-en)',
    '(?:(?:hay|tengo|tenemos) que )?(?:comprar?|compramos) más',
    '(?:(?:bisogna|devo|dobbiamo) )?(?:ricompr(?:ar|iamo|a)(?:e|l[oaie]|ne)?|compr(?:arn|an)e (?:ancora|altr[oaie]))',
    '(?:(?:nhớ|cần|phải|đi) )?mua (?:thêm|tiếp|lại)(?: (?:nhé|nha|đi|với))?',
    '買い足(?:し(?:て(?:おいて)?|といて|とかなきゃ|なきゃ|ないと)|す|そう)',
    '(?:더|또|다시) ?(?:사(?:야 ?(?:돼|해|겠다|지)|자| ?줘| ?놔| ?와)|주문해 ?줘?)요?',
    '(?:[得要去该該]|[帮幫]我)*(?:再[去多]?[买買](?:一?[点點些])?|[买買]一?[点點些])[吧啦]?',
  ].join('|')}))[\\s.!。]*$`,
  'iu',
);

const AGAIN = '(?: (?:it|that|about (?:it|that)|again|otherwise|for sure|every time))*';
const WIEDER = "(?:['’ ]?(?:e?s|das|ihn|sie|wieder|eh|ja|bestimmt|immer|nur|noch|garantiert|sonst))*";
const FINE = '(?: (?:and|und|et|y|e) (?:\\p{L}+ ){1,3}(?:fine|fee|mahnung|strafe|amende|multa|mora))?';

/** Why somebody wants to be reminded is no wish of its own, and "every year" no repetition then. */
/** "Two tamales, that counts, right?" */
const IT_COUNTS = new RegExp(
  `(?<=\\S{2})[\\s,，、。.;–-]+(?:${[
    '(?:(?:does|do) )?(?:that|it|this|they)(?: still| does| totally)? counts?(?: as [^?]+)?(?:,? (?:right|no|yeah|doesn.t it))?',
    '(?:das )?(?:zählt|gilt)(?: (?:das|doch|auch|schon|ja))*(?: als [^?]+)?(?:,? (?:oder|ne|nicht))?',
    '(?:ça )?compte(?: (?:quand même|aussi|bien))?(?: comme [^?]+)?(?:,? (?:non|hein))?',
    '(?:sí |eso |eso sí )?(?:cuenta|vale)(?: como [^?]+?)?(?:,? (?:no|verdad|o no|cierto))?',
    '(?:questo |così )?(?:conta|vale)(?: (?:come|lo stesso)[^?]*?)?(?:,? (?:no|vero))?',
    '(?:vậy |thế |cũng )*tính(?: là [^?]+?)?(?: (?:không|chứ|ha|nhỉ))?',
    'これも?(?:カウント|あり)(?:で(?:いい)?|だ)?(?:よね|かな)?|인정(?:이지|되지)?|[算][数數吧嗎吗对對]*',
  ].join('|')})\\s*[?？]+$`,
  'iu',
);

const OR_FORGOTTEN = new RegExp(
  `(?<=\\S)[\\s,，、;–-]*(?:(?<![\\p{Script=Latin}\\d])(?:${[
    `(?:or(?: else)?|otherwise|because|cuz|before|and i know) i(?:['’]ll| will|['’]m going to)?(?: just| always| only| probably)* (?:forget|keep forgetting)${AGAIN}`,
    `sonst vergess\\p{L}* ich${WIEDER}`,
    `(?:weil|bevor|ehe) ich${WIEDER} vergess\\p{L}*`,
    "(?:sinon|parce que|car|avant que) (?:je |j['’])(?:vais |l['’]|les? |la |encore |toujours )*oubli\\p{L}+(?: (?:encore|toujours|à chaque fois))*",
    '(?:(?:que |porque )?si no|porque|antes de que) (?:siempre )?(?:se )?me (?:l[oa] |va a |voy a )*olvid\\p{L}+(?: (?:otra vez|de nuevo|siempre))*',
    "(?:sennò|se no|altrimenti|perché|prima che) (?:poi |sempre )?(?:me (?:l[oa] |ne |l['’])|mi )(?:sempre )?(?:scord|dimentic)\\p{L}+(?: (?:di nuovo|ancora|sempre))*",
    '(?:kẻo|không thì|không là|trước khi) (?:mình |tôi |em )?(?:lại |sẽ |là )*quên(?: (?:mất|nữa|luôn|béng))*',
    ...[
      '(?<=.{6}, )every (?:year|month|week|time) i forget',
      '(?<=.{6}, )i forget(?: it| about it)? every (?:year|month|week|time)',
      "(?<=.{6}, )(?:das )?(?:vergess\\p{L}* ich jede[sn]? (?:jahr|monat|woche|mal)|jede[sn]? (?:jahr|monat|woche|mal) vergess\\p{L}* ich)(?:['’ ]?e?s)?",
      "(?<=.{6}, )(?:chaque (?:année|mois|semaine|fois)|tous les (?:ans|mois)) (?:je |j['’])(?:l['’])?oublie",
      '(?<=.{6}, )(?:cada (?:año|mes|semana|vez)|todos los (?:años|meses)) se me olvida',
      '(?<=.{6}, )ogni (?:anno|mese|settimana|volta) (?:me (?:l[oa]|ne)|mi) (?:scord|dimentic)o',
      '(?<=.{6}, )(?:năm|tháng|tuần|lần) nào (?:mình |tôi )?cũng quên',
    ].map((often) => `${often}${AGAIN}${FINE}`),
  ].join('|')})|${[
    '(?:そうしないと|じゃないと|でないと)(?:また|すぐ|絶対)*忘れ(?:る|ちゃう|てしまう|そう|ます)(?:から|ので|し)?',
    '(?<=[、。 ])忘れ(?:たら|ると)[^。、]{1,15}(?:られる|れる|大変|困る|[やヤ]ばい|まずい|死ぬ)(?:から|ので|し)?',
    '(?<=[,. ])(?:까먹|잊어버리|잊)으?면 [^,.]{0,12}(?:혼나|죽|큰일|난리)[가-힣]*',
    '(?<=[、。 ])(?:また|すぐ|絶対|毎[年月週回])+忘れ(?:る|ちゃう|てしまう|そうだ?|ます)(?:から|ので)',
    '(?:안 ?그러면|안 ?그럼|아니면) (?:또 |내가 |맨날 |분명 )*(?:까먹|잊)[가-힣]*(?: (?:것|거) 같[가-힣]*)?',
    '(?<=[, ])(?:또|맨날|자꾸|매[년달번주]) (?:까먹|잊)[가-힣]*(?:니까|거든요?|서)',
    '(?:要?不然|否[则則]|免得|省得)我?(?:的[话話])?(?:肯定|一定|[又就会會要再得老])*忘(?:[记記掉光])?了?',
    '(?<=.{4}[,，])(?:我)?(?:每(?:年|次|[个個]?月|[周週])|年年|次次)都?[会會]?忘(?:[记記掉光])?了?',
  ].join('|')})(?=\\s*(?:$|[,.;!?)…，。；！？、\\n]))`,
  'giu',
);

/** "Forgot to say, remind me the evening before" */
const FORGOT_TO_SAY =
  /^(?:(?:oh|and|ah|ach|und|et|y|e|à|あ|아)[\s,、]+)?(?:(?:i )?(?:almost |nearly )?forgot to (?:say|mention|add|tell you)|(?:ich )?(?:hab(?:e)? )?(?:ganz )?vergessen zu (?:sagen|erwähnen)|(?:j['’]ai )?oublié de (?:te |vous )?(?:dire|préciser)|(?:se me |me )?olvid(?:ó|é|aba)(?: de)? (?:decir(?:te)?|comentar(?:te)?)|(?:ho |mi sono )?dimenticat[oa] di dir(?:e|ti)|(?:mình |tôi )?quên (?:nói|bảo)(?: là)?|言い忘れ(?:て(?:い)?た|た)(?:んだ)?けど|(?:말하는 걸|말한다는 걸) (?:깜빡|까먹)[가-힣]*|(?:剛|刚)?才?忘了[说說講讲])\s*[,:，、：]\s*(?=\S)/iu;

/** The same in every language. */
export const SAID_BY_ALL: Plainly[] = [
  // "An alarm for 7 and one for 8"
  [
    /(?<=\d[^,.;!?\n]{0,15}? (?:and|und|et|y|e|và)) (?:(?:one|another(?: one)?|(?:noch )?eine?[nr]?|une?|(?:un )?autre|otr[oa]|un[ao]|un['’]altra|một cái|cái)(?: more| noch)?) (?:(?:for|auf|für|pour) (?=\d)|(?=(?:at|um|à|a las?|alle|lúc) \d))/giu,
    ' ',
  ],
  [FORGOT_TO_SAY, ''],
  [BUY_MORE, ''],
  [OR_FORGOTTEN, ''],
  [IT_COUNTS, ''],
  // "Eye doctor, Dr. Wenzel" is one thing.
  [
    /(?<=(?:arzt|ärztin|termin|doctor|dentist|gp|vet|appointment|ophtalmo|dentiste|médecin|kiné|rdv|vous|oculista|dentista|médic[oa]|cita|medico|visita)), (dra?|dott|prof|frau|herr|mrs?|ms)\.? (?=\p{L})/giu,
    ' $1 ',
  ],
  // "Email sent ✅ what's next"
  [/(?<=\S)\s*[✅✔☑]\ufe0f?\s*(?=\S)/gu, ', '],
  // 「論文書く。50分」
  [/(?<=\S{2})[.。]\s*(?=\d+ ?(?:分[钟鐘間间]?|분)(?:だけ|만)?[\s.!。]*$)/gu, ', '],
  // "Hiii" and "sooo"; roman numbers and addresses stay. What stands before is looked at only where it matters.
  [/(?=(\p{Ll})\1\1)(?<!\d\p{L}*)(?<!\p{L}[.])(?<![iw])\1{3,}(?![\p{L}\d.])/gu, '$1'],
  [/(?<=h)i{3,}(?!\p{L})/giu, 'i'],
];

/** "Nhac toi" and "toi muon", but "toi nay" is tonight. */
export const PLAIN_I =
  /(?<=\b(?:nhac|cho|cua|giup) )toi\b(?! nay)|^toi\b(?! (?:(?:nay|qua|mai|ngay|hom|thu|chu nhat|cn|cuoi|luc)\b|t?\d))/gi;
