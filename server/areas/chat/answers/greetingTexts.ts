/*
 * Holds what the chat says when somebody sets up, changes or ends its greetings, in each chat
 * language. The confirmation is put together from parts: a phrase for how often and a word for the
 * tone are looked up first, then set into the `set` sentence together with the times. The two
 * questions and the farewell are complete as they stand. Because the parts land inside a sentence,
 * they are written to fit its grammar and can't be reworded alone.
 */
import type { CheckinStyle } from '../../../../src/domain/home/ritual';
import type { ChatLanguage } from '../understanding/languageOf';

interface GreetingTexts {
  /** With `{rhythm}`, `{times}` and `{tone}`. */
  set: string;
  /**
   * Has no gap. It promises that no more greetings come, so it is true only once they have been
   * turned off. It also says how to get them back, which is simply to ask in the chat.
   */
  off: string;
  /** What was said of the time is more than greetings can do. */
  askWhen: string;
  /** They want another one. */
  askTone: string;
  /** How often, by the name of the frequency. */
  rhythms: Record<string, string>;
  /**
   * Keyed by `CheckinStyle`, so a new style doesn't compile until each language has a word for it.
   * `rhythms` above is keyed by any string: there a new frequency compiles without a phrase and is
   * `undefined` when looked up. The words aren't labels for a menu but fit the `set` sentence: the
   * French ones agree with "un ton", and the Japanese and Korean ones are adverbs that say how the
   * greeting is given.
   */
  tones: Record<CheckinStyle, string>;
}

/**
 * Serves both `zh-TW` and `zh-HK`, as one shared object, and has to be declared above the table
 * that reads it. The weekly phrase ends in a comma and 在 because `{times}` follows it directly;
 * cut down to 每週一次 it would run straight into the time. The daily phrase needs no such ending. The
 * Japanese weekly phrase ends in a comma for the same reason.
 */
const zhTW: GreetingTexts = {
  set: '好，我會{rhythm} {times} 來問候你，語氣{tone}。',
  off: '好，我不再主動問候你了。想恢復時跟我說一聲就好。',
  askTone: '你想要什麼語氣？',
  askWhen: '我可以每天、每隔幾天或每週一次，在整點問候你。你想要什麼時候？',
  rhythms: {
    daily: '每天',
    weekly: '每週一次，在',
    every_x_days: '每 {days} 天',
  },
  tones: { warm: '溫暖', professional: '專業', minimal: '簡潔', motivational: '激勵' },
};

/** What the assistant says of its greetings. */
export const GREETING_TEXTS: Record<ChatLanguage, GreetingTexts> = {
  en: {
    askTone: 'Which tone would you like?',
    set: 'Gladly. I’ll stop by {rhythm} at {times}, in a {tone} tone.',
    off: 'All right, I won’t greet you any more. Just tell me when you’d like it back.',
    askWhen:
      'I can greet you every day, every few days or once a week, on the full hour. When would you like it?',
    rhythms: {
      daily: 'every day',
      weekly: 'once a week',
      every_x_days: 'every {days} days',
    },
    tones: { warm: 'warm', professional: 'professional', minimal: 'minimal', motivational: 'motivating' },
  },
  de: {
    askTone: 'Welcher Ton ist dir lieber?',
    set: 'Gern. Ich melde mich {rhythm} um {times}, und zwar {tone}.',
    off: 'Alles klar, ich begrüße dich nicht mehr. Sag einfach Bescheid, wenn du es wieder möchtest.',
    askWhen:
      'Ich kann dich jeden Tag, alle paar Tage oder einmal pro Woche begrüßen, immer zur vollen Stunde. Wann hättest du es gern?',
    rhythms: {
      daily: 'jeden Tag',
      weekly: 'einmal pro Woche',
      every_x_days: 'alle {days} Tage',
    },
    tones: { warm: 'herzlich', professional: 'sachlich', minimal: 'knapp', motivational: 'motivierend' },
  },
  fr: {
    askTone: 'Quel ton préfères-tu ?',
    set: 'Avec plaisir. Je passerai {rhythm} à {times}, sur un ton {tone}.',
    off: 'D’accord, je ne te saluerai plus. Dis-le-moi si tu veux que je recommence.',
    askWhen:
      'Je peux te saluer chaque jour, tous les quelques jours ou une fois par semaine, à l’heure pile. Quand veux-tu ?',
    rhythms: {
      daily: 'chaque jour',
      weekly: 'une fois par semaine',
      every_x_days: 'tous les {days} jours',
    },
    tones: {
      warm: 'chaleureux',
      professional: 'professionnel',
      minimal: 'minimaliste',
      motivational: 'motivant',
    },
  },
  es: {
    askTone: '¿Qué tono prefieres?',
    set: 'Con gusto. Pasaré {rhythm} a las {times}, con un tono {tone}.',
    off: 'De acuerdo, ya no te saludaré. Dímelo cuando quieras que vuelva a hacerlo.',
    askWhen:
      'Puedo saludarte cada día, cada varios días o una vez por semana, a la hora en punto. ¿Cuándo te gustaría?',
    rhythms: {
      daily: 'cada día',
      weekly: 'una vez por semana',
      every_x_days: 'cada {days} días',
    },
    tones: { warm: 'cálido', professional: 'profesional', minimal: 'breve', motivational: 'motivador' },
  },
  it: {
    askTone: 'Che tono preferisci?',
    set: 'Volentieri. Passerò {rhythm} alle {times}, con un tono {tone}.',
    off: 'Va bene, non ti saluterò più. Dimmelo quando vuoi che ricominci.',
    askWhen:
      'Posso salutarti ogni giorno, ogni qualche giorno o una volta a settimana, all’ora esatta. Quando lo vorresti?',
    rhythms: {
      daily: 'ogni giorno',
      weekly: 'una volta a settimana',
      every_x_days: 'ogni {days} giorni',
    },
    tones: { warm: 'caloroso', professional: 'professionale', minimal: 'breve', motivational: 'motivante' },
  },
  vi: {
    askTone: 'Bạn thích giọng điệu nào?',
    set: 'Được chứ. Mình sẽ ghé qua {rhythm} lúc {times}, với giọng {tone}.',
    off: 'Được rồi, mình sẽ không chào bạn nữa. Khi nào muốn lại thì cứ nói nhé.',
    askWhen:
      'Mình có thể chào bạn mỗi ngày, vài ngày một lần hoặc mỗi tuần một lần, vào đúng giờ. Bạn muốn lúc nào?',
    rhythms: {
      daily: 'mỗi ngày',
      weekly: 'mỗi tuần một lần',
      every_x_days: '{days} ngày một lần',
    },
    tones: {
      warm: 'ấm áp',
      professional: 'chuyên nghiệp',
      minimal: 'ngắn gọn',
      motivational: 'động viên',
    },
  },
  ja: {
    askTone: 'どんな口調がいいですか？',
    set: 'わかりました。{rhythm}{times}に、{tone}声をかけますね。',
    off: 'わかりました。もうこちらからは挨拶しません。また欲しくなったら教えてください。',
    askWhen: '挨拶は毎日、数日ごと、または週に1回、ちょうどの時刻にできます。いつがいいですか？',
    rhythms: {
      daily: '毎日',
      weekly: '週に1回、',
      every_x_days: '{days}日ごとに',
    },
    tones: {
      warm: 'あたたかく',
      professional: 'ビジネスライクに',
      minimal: '短く',
      motivational: '励ますように',
    },
  },
  ko: {
    askTone: '어떤 말투가 좋아요?',
    set: '좋아요. {rhythm} {times}에 {tone} 인사할게요.',
    off: '알겠어요. 이제 먼저 인사하지 않을게요. 다시 원하면 말해 주세요.',
    askWhen: '매일, 며칠마다, 또는 일주일에 한 번 정각에 인사할 수 있어요. 언제가 좋을까요?',
    rhythms: {
      daily: '매일',
      weekly: '일주일에 한 번',
      every_x_days: '{days}일마다',
    },
    tones: { warm: '따뜻하게', professional: '전문적으로', minimal: '간단하게', motivational: '힘이 나게' },
  },
  zh: {
    askTone: '你想要什么语气？',
    set: '好，我会{rhythm} {times} 来问候你，语气{tone}。',
    off: '好，我不再主动问候你了。想恢复时跟我说一声就好。',
    askWhen: '我可以每天、每隔几天或每周一次，在整点问候你。你想要什么时候？',
    rhythms: {
      daily: '每天',
      weekly: '每周一次，在',
      every_x_days: '每 {days} 天',
    },
    tones: { warm: '温暖', professional: '专业', minimal: '简洁', motivational: '激励' },
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
};
