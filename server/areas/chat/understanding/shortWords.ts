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
  },
  fr: {
    ...{ jai: "j'ai", cest: "c'est", chui: 'je suis', jsuis: 'je suis', slt: 'salut', bjr: 'bonjour' },
    ...{ aujourdhui: "aujourd'hui", auj: "aujourd'hui", dmn: 'demain', rdv: 'rendez-vous' },
  },
  es: { q: 'que', xq: 'porque', tb: 'también', tmb: 'también', porfa: 'por favor', manana: 'mañana' },
  it: { nn: 'non', cmq: 'comunque', xke: 'perché', pome: 'pomeriggio' },
  vi: {
    ...{ ko: 'không', hok: 'không', dc: 'được', đc: 'được', mk: 'mình', vs: 'với' },
    ...{ tui: 'tôi', tớ: 'tôi' },
  },
};

/** There is one list for all. */
export const SHOPPING_LIST: Partial<Record<ChatLanguage, [said: RegExp, meant: string]>> = {
  en: [
    /(?<=(?<!\p{L})(?:to|on|onto|from|off|in) (?:my |the )?)(?:shopping|grocery|groceries)(?: list)?(?=$|[\s,.!?])/giu,
    'list',
  ],
  de: [
    /(?<=(?<!\p{L})(?:auf|zu|in|von|aus) (?:die |meine |der |meiner )?)einkaufs(?:liste|zettel)/giu,
    'liste',
  ],
  fr: [/(?<=(?:à|a|sur|dans|de) (?:ma |la )?)liste de(?:s)? courses(?!\p{L})/giu, 'liste'],
  es: [/(?<=(?:a|en|de) (?:mi |la )?)(?:lista de (?:la )?)?compras?(?!\p{L})/giu, 'lista'],
  it: [/(?<=(?:alla|nella|sulla|dalla) (?:mia )?)(?:lista della )?spesa(?!\p{L})/giu, 'lista'],
  vi: [/(?<=(?:vào|khỏi|trong) )danh sách (?:mua sắm|đi chợ)/giu, 'danh sách'],
  ja: [/お?買い?物リスト(?=に|から)/gu, 'リスト'],
  ko: [/(?:장보기|장볼|쇼핑) ?(?:목록|리스트)?(?:거)?(?=에)/gu, '목록'],
  ...{
    zh: [/(?:购物|採購|购买)清单/gu, '清单'],
    'zh-TW': [/購物清單/gu, '清單'],
    'zh-HK': [/購物清單/gu, '清單'],
  },
};

/** Who says that something ran out wants no more by it: "we're out of milk, buy more". */
export const BUY_MORE = new RegExp(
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
