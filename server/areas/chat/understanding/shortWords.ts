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
    ...{
      tp: 'toilet paper',
      smth: 'something',
      sth: 'something',
      smthn: 'something',
      rly: 'really',
      rlly: 'really',
    },
    ...{ l8r: 'later', w: 'with', n: 'and', nite: 'night', bday: 'birthday' },
    ...{ tmw: 'tomorrow', nxt: 'next', wknd: 'weekend', remindme: 'remind me' },
    ...{ remid: 'remind', remnid: 'remind', remimd: 'remind', remidn: 'remind', rmeind: 'remind' },
  },
  de: {
    ...{
      gehts: "geht's",
      gibts: "gibt's",
      wars: "war's",
      nich: 'nicht',
      ned: 'nicht',
      nix: 'nichts',
      nöd: 'nicht',
      kannste: 'kannst du',
    },
    ...{ nen: 'einen', ner: 'einer', hab: 'habe', vllt: 'vielleicht', morgn: 'morgen' },
    ...{ is: 'ist', jetz: 'jetzt', ned: 'nicht', nochma: 'nochmal', inner: 'in der' },
    ...{ ausm: 'aus dem', aufm: 'auf dem', nachm: 'nach dem', vorm: 'vor dem', mim: 'mit dem' },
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
