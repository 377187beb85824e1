import type { ChatLanguage } from '../understanding/languageOf';

/** To somebody who speaks to a service that understands no speech. */
export const DEAF_TEXTS: Record<ChatLanguage, string> = {
  en: 'I can hear that you’re speaking, but I can’t make out words on this computer. Type to me, and I’ll answer.',
  de: 'Ich höre, dass du sprichst, aber auf diesem Computer verstehe ich keine Worte. Schreib mir, dann antworte ich.',
  ja: '話しているのは聞こえますが、このパソコンでは言葉を聞き取れません。入力してくれれば、お答えします。',
  zh: '我听到你在说话，但在这台电脑上听不清内容。打字给我，我就会回答。',
  'zh-TW': '我聽到你在說話，但在這台電腦上聽不清內容。打字給我，我就會回答。',
  'zh-HK': '我聽到你在說話，但在這部電腦上聽不清內容。打字給我，我就會回答。',
  ko: '말하는 소리는 들리지만 이 컴퓨터에서는 말을 알아들을 수 없어요. 글로 써 주시면 대답할게요.',
  fr: 'J’entends que tu parles, mais sur cet ordinateur je ne distingue pas les mots. Écris-moi et je te répondrai.',
  es: 'Oigo que hablas, pero en este ordenador no distingo las palabras. Escríbeme y te respondo.',
  it: 'Sento che parli, ma su questo computer non distinguo le parole. Scrivimi e ti rispondo.',
  vi: 'Mình nghe thấy bạn đang nói, nhưng trên máy tính này mình không nghe ra lời. Hãy gõ cho mình, mình sẽ trả lời.',
};
