import type { ChatLanguage } from './languageOf';
import { plainWords } from './plainWords';
import { languagesOf } from './taskCommands';
import { partsOfPhrase } from './withoutAccents';

export interface MemoryCommand {
  command: 'remember' | 'forget' | 'forgetAll' | 'list';
  /** What is to be remembered, as a sentence of the user's. */
  what: string;
  language: ChatLanguage;
}

/** What people want the assistant to know of them for good. "Remember that I have to call mom" is a task. */
export function hearMemoryCommand(text: string, own: ChatLanguage): MemoryCommand | null {
  const plain = plainWords(text);
  for (const language of languagesOf(plain, own)) {
    const { duty, ...phrases } = PHRASES[language];
    const whole = (['list', 'forgetAll'] as const).find((command) =>
      phrases[command].some((phrase) => partsOfPhrase(phrase, plain)),
    );
    if (whole) return { command: whole, what: '', language };
    const told = toldBefore(plain, language);
    if (told && !duty.test(told)) return { command: 'remember', what: told, language };
    for (const command of ['remember', 'forget'] as const) {
      const what = phrases[command].map((phrase) => partsOfPhrase(phrase, plain)?.what?.trim()).find(Boolean);
      if (what && !duty.test(what)) {
        return { command, what: language === 'de' ? asMainClause(what) : what, language };
      }
    }
  }
  return null;
}

/** "Remember that", said of what came before it. */
export const isOfWordsBefore = (text: string, own: ChatLanguage): boolean => {
  const plain = plainWords(text);
  return [...languagesOf(plain, own)].some((language) => partsOfPhrase(AFTERWARDS[language].order, plain));
};

/** "I like tea" of "I like tea, remember that". */
function toldBefore(plain: string, language: ChatLanguage): string | null {
  const { told, order } = AFTERWARDS[language];
  const { before = '', last = '' } = LAST_CLAUSE.exec(plain)?.groups ?? {};
  return told.test(before) && partsOfPhrase(order, plainWords(last)) ? before : null;
}

const LAST_CLAUSE = /^(?<before>.+?)\s*[,;.:!、。，！]\s*(?<last>[^,;.:!、。，！]+)$/su;

/** "(dass) ich Vegetarier bin" is "ich bin Vegetarier" when it stands alone. */
function asMainClause(what: string): string {
  const { who, rest, verb } =
    /^(?<who>ich|wir|er|sie|es|(?:mein|unser|der|die|das)\p{L}{0,2} \p{L}+) (?<rest>.+) (?<verb>\p{Ll}+)$/iu.exec(
      what,
    )?.groups ?? {};
  return who && !/^(?:bin|ist|sind|habe?|hat|mag)(?!\p{L})/iu.test(rest ?? '')
    ? `${who} ${verb} ${rest}`
    : what;
}

/** Who tells of themselves, and how they then say that it is to be remembered. */
const AFTERWARDS_CHINESE = {
  told: /^(?:我|咱)/,
  order:
    /^(?:你)?(?:帮我|幫我|要)?(?:记住|記住|记得|記得|记一下|記一下|记下|記下)(?:这个|這個|这点|這點)?(?:哦|喔|啊|了)?$/,
};
const AFTERWARDS: Record<ChatLanguage, { told: RegExp; order: RegExp }> = {
  en: {
    told: /^(?:i|i'm|i've|my|we|our)(?!\p{L})/iu,
    order: /^(?:so )?(?:please )?(?:remember|note|memori[sz]e|keep in mind|don't forget) (?:that|this|it)$/,
  },
  de: {
    told: /^(?:ich|mir|mich|wir|uns|meine?|unsere?)(?!\p{L})/iu,
    order:
      /^(?:merke?(?:'?s| es)? dir(?: das| es)?|das (?:kannst|solltest|musst) du dir merken|vergiss (?:das|es) nicht|notiere?(?:'?s| es| das)? dir(?: das)?)(?: bitte| mal| gut)*$/,
  },
  ja: {
    told: /./,
    order: /^(?:これ|それ)?(?:を|は)?(?:ちゃんと)?覚えて(?:おいて|いて)?(?:くれる|ほしい)?$/,
  },
  zh: AFTERWARDS_CHINESE,
  'zh-TW': AFTERWARDS_CHINESE,
  'zh-HK': AFTERWARDS_CHINESE,
  ko: {
    told: /./,
    order: /^(?:(?:이거|이걸|그거|그걸|꼭|잘) )*기억해\s*(?:줘|둬|주세요|두세요|줄래)?(?:요)?$/,
  },
  fr: {
    told: /^(?:j'|(?:je|mon|ma|mes|nous|notre|nos)(?!\p{L}))/iu,
    order:
      /^(?:souviens-t'en|souviens-toi de ça|rappelle-t'en|(?:retiens|note)(?:-le|(?: bien)? ça)|n'oublie pas ça|ne l'oublie pas|garde(?:-le| ça) en tête)$/,
  },
  es: {
    told: /./,
    order:
      /^(?:recuérdalo|apúntalo|anótalo|tenlo en cuenta|no lo olvides|(?:recuerda|apunta|anota|acuérdate de) (?:eso|esto))$/,
  },
  it: {
    told: /./,
    order:
      /^(?:ricordalo|ricordatelo|segnatelo|annotalo|tienilo a mente|non dimenticarlo|(?:ricordati|ricorda|segnati)(?: di)? (?:questo|quello))$/,
  },
  vi: {
    told: /^(?:mình|tôi|em)(?!\p{L})/iu,
    order: /^(?:ghi nhớ|nhớ|lưu ý)(?: lấy)?(?: (?:điều|chuyện) (?:này|đó))?(?: giúp (?:mình|tôi))?$/,
  },
};

type Phrases = Record<MemoryCommand['command'], RegExp[]> & {
  /** What is to be done is a matter for the list of tasks. */
  duty: RegExp;
};

const CHINESE: Phrases = {
  remember: [
    /^(?:你)?(?:帮我|幫我|要)?(?:记住|記住|记得|記得|记一下|記一下|记下|記下)[，,：:\s]*(?<what>(?:我|咱).+)$/,
    /^(?<what>(?:我|咱).+?)[，,\s]*(?:你)?(?:帮我|幫我|要)?(?:记住|記住|记一下|記一下)(?:哦|喔|啊|了)?$/,
  ],
  forgetAll: [
    /^(?:忘了|忘掉|忘记|忘記|删除|刪除|删掉|刪掉|清除|清空)(?:你)?(?:知道的|记得的|記得的|记住的|記住的)?(?:所有|全部|一切)?(?:(?:关于|關於|有关|有關|对|對)我的(?:一切|所有|全部|事情|事|记忆|記憶|东西|東西|信息|資訊|资料|資料)+|我的(?:一切|记忆|記憶))$/,
    /^把(?:你)?(?:知道的|记得的|記得的|记住的|記住的)?(?:所有|全部|一切)?(?:关于|關於|有关|有關|对|對)我的(?:一切|所有|全部|事情|事|记忆|記憶|东西|東西)*(?:全都|全部|通通|都|全)?(?:忘了|忘掉|忘记|忘記|删除|刪除|删掉|刪掉|清除)$/,
  ],
  forget: [/^(?:你)?(?:可以)?(?:忘了|忘掉|忘记|忘記|别记|別記)[，,：:\s]*(?<what>(?:我|咱).+)$/],
  list: [
    /^你?(?:还|還|都)?(?:记得|記得|知道|了解|瞭解|记住了|記住了)(?:关于|關於)?我(?:的)?(?:什么|什麼|哪些|多少).*$/,
    /^(?:关于|關於)我.{0,3}你?(?:都)?(?:记得|記得|知道|记住了|記住了)(?:什么|什麼|哪些|多少).*$/,
    /^你(?:对|對)我(?:有)?(?:什么|什麼|多少)?(?:了解|瞭解)(?:什么|什麼|多少)?$/,
  ],
  duty: /(?:要|得|必须|必須|需要|应该|應該)(?:去|买|買|交|打|给|給|做|写|寫|寄|拿|还|還|付|看|带|帶|开|開|参加|參加|洗|取)/,
};

const PHRASES: Record<ChatLanguage, Phrases> = {
  en: {
    remember: [
      /^(?:i want you to |you should |you can )?(?:remember|note|know|memori[sz]e|keep in mind|bear in mind|don't forget|make a note)(?: for (?:me|later|next time|the future))?,?:? that\s+(?<what>.+)$/,
      /^(?:remember|keep in mind|note)(?: this| for (?:me|later))?\s*[:,]?\s+(?<what>(?:i'm|i am|i like|i love|i hate|i don't|i can't|i never|i always|i prefer|i live|i work|i have (?!to\b)|my \S+(?: \S+)?(?: is|'s| are| has| likes| loves| hates| lives)\b).+)$/,
    ],
    forget: [/^(?:please )?(?:forget|don't remember|stop remembering) that\s+(?<what>.+)$/],
    forgetAll: [
      /^(?:forget|delete|erase|clear|wipe|remove) (?:everything|all|anything)(?: (?:that )?you(?:'ve| have)? (?:know|remember(?:ed)?|learn(?:ed|t)|saved|stored|noted))? about me$/,
      /^(?:forget|delete|erase|clear|wipe|remove) (?:all )?(?:of )?(?:my|your|the) memor(?:y|ies)(?: (?:of|about) me)?$/,
    ],
    list: [
      /^what (?:do|did|can|have) you (?:remember(?:ed)?|know|learn(?:ed|t)?)(?: so far)? about me(?: so far)?$/,
      /^(?:show|list|tell)(?: me)? (?:what you (?:know|remember) about me|(?:all )?(?:my|your) memories(?: (?:of|about) me)?)$/,
    ],
    duty: /^(?:i|we)(?:'ve| have|'ll)? ?(?:got to|have to|has to|to|need to|must|should|ought to|gotta)\b/i,
  },
  de: {
    remember: [
      /^(?:merk(?:e|s)?|notier(?:e)?|behalt(?:e)?|denk(?:e)?|vergiss(?= nicht)|wisse|dir(?: bitte)? (?:merken|notieren))(?: es)?(?: dir)?(?: bitte| mal| nicht| daran| dran| im kopf)*,?:? dass\s+(?<what>.+)$/,
      /^(?:merk(?:e)?) dir\s*:?,?\s+(?<what>ich (?:bin|mag|hasse|liebe|esse|trinke|wohne|arbeite|habe (?!.*zu \p{L}+$)|kann|heiße).+|meine? \S+ (?:ist|heißt|hat|mag|wohnt).+)$/u,
    ],
    forget: [/^vergiss(?: bitte| wieder)?,?:? dass\s+(?<what>.+)$/],
    forgetAll: [
      /^(?:vergiss|lösche?)(?: bitte| mal)* alles,? (?:was du (?:dir )?)?(?:über mich|von mir)(?: (?:weißt|weisst|gemerkt hast|gespeichert hast))?$/,
      /^alles,? (?:was du (?:dir )?)?(?:über mich|von mir)(?: (?:weißt|weisst|gemerkt hast|gespeichert hast))?,? (?:vergessen|löschen)$/,
      /^(?:vergiss|lösche?)(?: bitte| mal)* (?:alle )?(?:deine |meine |die )?erinnerungen(?: (?:an|über) mich)?$/,
    ],
    list: [
      /^was (?:weißt|weisst) du (?:alles |schon |so )?über mich(?: alles| schon)?$/,
      /^was hast du dir (?:alles |schon )?(?:über|von) mi(?:ch|r) (?:alles )?gemerkt$/,
    ],
    duty: /(?<!\p{L})(?:muss|soll|sollte|müsste|müssen|sollten)$|^(?:ich|wir) (?:muss|soll|sollte|müsste|müssen|sollten)(?!\p{L})/iu,
  },
  ja: {
    remember: [
      /^(?<what>.+?)(?:という)?(?:こと)?(?:と|って|を|は)(?:ちゃんと)?覚えて(?:おいて|いて|て)?(?:くれる|ほしい)?(?:ください|ね)?$/,
      /^(?:これを?)?覚えて(?:おいて)?(?:ください|ね)?[、。：:\s]+(?<what>(?:私|僕|俺|わたし|うち).+)$/,
    ],
    forget: [/^(?<what>.+?)(?:という)?(?:こと)?(?:と|って|を|は)(?:もう)?忘れて(?:いいよ|ください|ね)?$/],
    forgetAll: [
      /^(?:私|僕|俺|わたし)(?:のこと|について|に関する)(?:の|を|は)?(?:(?:覚えて|知って)いること|記憶)?(?:を|は)?(?:全部|ぜんぶ|すべて|全て)(?:を)?(?:忘れて|消して|削除して)$/,
      /^(?:全部|すべて|全て)(?:の)?(?:私|僕|俺|わたし)(?:のこと|についての記憶|の記憶)(?:を|は)?(?:忘れて|消して|削除して)$/,
      /^(?:私|僕|俺|わたし)(?:について|に関する)(?:の)?(?:全部|すべて|全て)(?:のこと|の記憶)?(?:を)?(?:忘れて|消して|削除して)$/,
    ],
    list: [
      /^(?:私|僕|俺|わたし)(?:のこと|について)(?:を|は|で)?(?:何|なに|どんなこと)(?:を|が)?(?:覚えて|知って).*$/,
    ],
    duty: /(?:なきゃ|なければ|ないと|なくちゃ|べき|(?:う|く|ぐ|す|つ|ぶ|む|る)の|(?:買う|払う|行く|出す|する|送る|返す|電話する|予約する))$/,
  },
  zh: CHINESE,
  'zh-TW': CHINESE,
  'zh-HK': CHINESE,
  ko: {
    remember: [
      /^(?<what>.+다)(?:고|는 (?:걸|것을|거|것))\s*(?:꼭 )?기억해\s*(?:줘|둬|주세요|두세요|줄래)?(?:요)?$/,
      /^(?<what>.+?)(?:(?:이)?라(?:고|는 (?:걸|것을|거|것))|인 (?:걸|것을|거))\s*(?:꼭 )?기억해\s*(?:줘|둬|주세요|두세요|줄래)?(?:요)?$/,
      /^(?:이거 |이걸 )?기억해\s*(?:줘|둬|주세요|두세요)?(?:요)?\s*[:,]\s*(?<what>(?:나|난|저|전|내|제).+)$/,
    ],
    forget: [
      /^(?<what>.+다)(?:고 한 거|고 한 건|는 (?:걸|것을|거|것|건))\s*잊어\s*(?:줘|버려|주세요)?(?:요)?$/,
      /^(?<what>.+?)(?:이)?라(?:고 한 거|고 한 건|는 (?:걸|것을|거|것|건))\s*잊어\s*(?:줘|버려|주세요)?(?:요)?$/,
    ],
    forgetAll: [
      /^(?:(?:나|저)에 (?:대한|대해|대해서|관한) (?:(?:네가 )?(?:아는|알고 있는|기억하는) )?(?:모든 )?(?:거|것|걸|건|기억|정보)|내 기억)(?:을|를|은|는)? ?(?:다 |모두 |전부 |싹 )?(?:잊어|지워|삭제해) ?(?:줘|버려|주세요)?(?:요)?$/,
      /^(?:나|저)에 (?:대해|대해서) (?:다|모두|전부|싹) (?:잊어|지워) ?(?:줘|버려|주세요)?(?:요)?$/,
    ],
    list: [/^(?:나|저)(?:에 대해서?|에 관해서?|를|을)\s*(?:뭘|뭐를?|무엇을|얼마나)\s*(?:알|기억).*$/],
    duty: /(?:해야|야) (?:한다|된다|해|돼)$/,
  },
  fr: {
    remember: [
      /^(?:souviens-toi|te souvenir|rappelle-toi|te rappeler|retiens|retenir|noter?|garder? en tête|n'oublie pas|mémoriser?|sache)(?: bien)?\s+(?:que\s+|qu')(?<what>.+)$/,
    ],
    forget: [/^oublie\s+(?:que\s+|qu')(?<what>.+)$/],
    forgetAll: [
      /^(?:oublier?|effacer?|supprimer?) tout(?: ce que tu (?:sais|as retenu|retiens))? (?:de moi|sur moi|à mon sujet|à propos de moi)$/,
      /^(?:oublier?|effacer?|supprimer?) (?:tous )?(?:tes|mes|les) souvenirs(?: (?:de|sur) moi)?$/,
    ],
    list: [
      /^(?:que|qu'est-ce que tu) (?:sais|retiens|as retenu)(?:-tu)? (?:de|sur) moi$/,
      /^de quoi te souviens-tu (?:de|sur|à propos de) moi$/,
    ],
    duty: /^(?:je (?:dois|devrais)|il (?:faut|me faut)|on doit)(?!\p{L})/iu,
  },
  es: {
    remember: [
      /^(?:recuerda|recordar|acuérdate(?: de)?|acordarte(?: de)?|ten(?:er)? en cuenta|apuntar?|anotar?|memorizar?|no olvides|no te olvides de)(?: bien)?\s+que\s+(?<what>.+)$/,
    ],
    forget: [/^(?:olvida|olvídate de)\s+que\s+(?<what>.+)$/],
    forgetAll: [
      /^(?:olvidar?|olvídate de|olvídalo|borrar?|eliminar?) todo(?: lo que (?:sabes|recuerdas))? (?:de|sobre|acerca de) mí$/,
      /^(?:olvidar?|borrar?|eliminar?) (?:todos )?(?:tus|mis|los) recuerdos(?: (?:de|sobre) mí)?$/,
    ],
    list: [/^qué (?:sabes|recuerdas|has aprendido) (?:de|sobre) mí$/],
    duty: /^(?:tengo que|debo|debería|hay que|tenemos que)(?!\p{L})/iu,
  },
  it: {
    remember: [
      /^(?:ricorda(?:ti|re|rti)?|(?:tieni|tenere) (?:a mente|presente)|annota(?:ti|re|rti)?|segna(?:ti|re|rti)?|memorizza(?:re)?|non dimenticar(?:e|ti)|sappi)(?: bene)?\s+che\s+(?<what>.+)$/,
    ],
    forget: [/^(?:dimentica(?:ti)?|scorda(?:ti)?)\s+che\s+(?<what>.+)$/],
    forgetAll: [
      /^(?:dimentica(?:re)?|scorda(?:re)?|cancella(?:re)?|elimina(?:re)?) tutto(?: (?:quello|ciò) che (?:sai|ricordi))? (?:di|su)(?: di)? me$/,
      /^(?:dimentica(?:re)?|cancella(?:re)?|elimina(?:re)?) (?:tutti )?(?:i )?(?:tuoi |miei )?ricordi(?: (?:di|su)(?: di)? me)?$/,
    ],
    list: [/^(?:che )?cosa (?:sai|ricordi|hai imparato) (?:di|su) me$/],
    duty: /^(?:devo|dovrei|bisogna|dobbiamo)(?!\p{L})/iu,
  },
  vi: {
    remember: [
      /^(?:bạn )?(?:ghi nhớ|nhớ|lưu ý|ghi lại|đừng quên)(?: giúp (?:mình|tôi))?\s+(?:rằng|là)\s+(?<what>.+)$/,
      /^(?:ghi nhớ|nhớ|lưu ý)(?: giúp (?:mình|tôi))?\s*[:,]?\s+(?<what>(?:mình|tôi) (?:là|không|thích|ghét|ăn|sống|bị|dị ứng|có).+)$/,
    ],
    forget: [/^(?:hãy )?quên\s+(?:việc\s+|rằng\s+|là\s+)+(?<what>.+?)(?: đi)?$/],
    forgetAll: [
      /^(?:quên|xóa|xoá)(?: hết| sạch)?(?: tất cả| toàn bộ)?(?: mọi (?:thứ|điều|chuyện)| những gì| ký ức)?(?: (?:bạn )?(?:biết|nhớ))? về (?:mình|tôi|em)(?: đi)?$/,
    ],
    list: [/^(?:bạn )?(?:biết|nhớ)(?: được)?(?: những)? gì về (?:mình|tôi)$/],
    duty: /^(?:mình|tôi) (?:phải|cần|nên)(?!\p{L})/iu,
  },
};
