import type { ChatLanguage } from './languageOf';

/** How people write when they are in a hurry. */
const SHORT: Partial<Record<ChatLanguage, Record<string, string>>> = {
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
  vi: { ko: 'không', hok: 'không', dc: 'được', đc: 'được', mk: 'mình', vs: 'với' },
};

/** There is one list for all. */
const SHOPPING_LIST: Partial<Record<ChatLanguage, [said: RegExp, meant: string]>> = {
  en: [/(?<=(?<!\p{L})(?:to|on|onto) (?:my |the )?)(?:shopping|grocery|groceries) list(?!\p{L})/giu, 'list'],
  de: [
    /(?<=(?<!\p{L})(?:auf|zu|in) (?:die |meine |der |meiner )?)einkaufs(?:liste|zettel)(?!\p{L})/giu,
    'liste',
  ],
  fr: [/(?<=(?:à|a|sur|dans) (?:ma |la )?)liste de(?:s)? courses(?!\p{L})/giu, 'liste'],
  es: [/(?<=(?:a|en) (?:mi |la )?)lista de (?:la )?compras?(?!\p{L})/giu, 'lista'],
  it: [/(?<=(?:alla|nella|sulla) (?:mia )?)lista della spesa(?!\p{L})/giu, 'lista'],
  vi: [/(?<=vào )danh sách (?:mua sắm|đi chợ)/giu, 'danh sách'],
  ja: [/お?買い?物リスト(?=に)/gu, 'リスト'],
  ko: [/(?:장보기|장볼|쇼핑) ?(?:목록|리스트)(?=에)/gu, '목록'],
  ...{
    zh: [/(?:购物|採購|购买)清单/gu, '清单'],
    'zh-TW': [/購物清單/gu, '清單'],
    'zh-HK': [/購物清單/gu, '清單'],
  },
};

/** Writes out what is short for something: "idk whats next" is "I don't know what's next". */
export function spellOut(text: string, language: ChatLanguage): string {
  const [list, plainList] = SHOPPING_LIST[language] ?? [/(?!)/, ''];
  const named = text.replace(list, plainList);
  const short = SHORT[language];
  if (!short) return named;
  return (
    named
      // "Hiii" and "sooo"; roman numbers and addresses stay. What stands before is looked at only where it matters.
      .replace(/(?=(\p{Ll})\1\1)(?<!\d\p{L}*)(?<!\p{L}[.])(?<![iw])\1{3,}(?![\p{L}\d.])/gu, '$1')
      .replace(/(?<=h)i{3,}(?!p{L})/gi, 'i')
      .replace(/(?<![\p{L}\p{N}'’.@/-])\p{L}[\p{L}\d]*(?![\p{L}\p{N}'’@/-]|\.\p{L})/gu, (word) => {
        const long = Object.hasOwn(short, word.toLowerCase()) ? short[word.toLowerCase()] : undefined;
        if (!long) return word;
        return /^\p{Lu}/u.test(word) ? long.replace(/^./, (letter) => letter.toUpperCase()) : long;
      })
  );
}
