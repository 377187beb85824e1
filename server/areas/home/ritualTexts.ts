/*
 * Holds the sentences with which the assistant speaks up unasked, once per chat language. They are
 * templates: `{name}`, `{title}`, `{when}` and `{price}` stand where each language needs them, and
 * whoever uses a text has to fill them in. `keptInMind` takes `mind` from here and puts the user's
 * wish below it as a quote, so for the wish “no nuts”, a line break and “no milk”, the English
 * heading is followed by `> no nuts` and `> no milk`. The compiler demands every language and
 * every text, but to it a template is a plain string, so a misspelt placeholder goes unnoticed.
 */
import type { CheckinStyle } from '../../../src/domain/home/ritual';
import type { ChatLanguage } from '../chat/understanding/languageOf';

/**
 * Which placeholders a text may use depends on its field, and all languages keep to the same set.
 * The three in `hello` have `{name}`, `watch` has `{title}`, and in `remind` a habit has
 * `{title}`, a task adds `{when}`, and a bill adds both `{when}` and `{price}`. `asked`, `mind`
 * and `greeting` have none. A new placeholder in one language would thus reach the reader unfilled
 * unless the code that fills the text knows it. `asked` and `mind` lead into the user's own words,
 * so they make little sense alone.
 */
interface RitualTexts {
  /** Above the user's own words on what they want of it. */
  asked: string;
  /** The same for what they said about something that the assistant does anyway. */
  mind: string;
  /** With the user's `{name}`. */
  hello: { morning: string; day: string; evening: string };
  /**
   * One for each style that a user can choose, so a style added to `CheckinStyle` doesn't compile
   * until every language has words for it. The user's name is left to `hello`, because its place
   * differs: it follows the greeting in English and comes before it in Japanese, Korean and
   * Chinese. Code that put the name in front by itself would break the first, and code that
   * appended it the others.
   */
  greeting: Record<CheckinStyle, string>;
  /** Asks after the task that the assistant watches over. */
  watch: string;
  /** What was to be remembered. */
  remind: Record<'task' | 'habit' | 'bill', string>;
}

/**
 * Shared by `zh-TW` and `zh-HK` as one and the same object, so a correction here holds for both.
 * It must be defined before `RITUAL_TEXTS`, which takes it up while the module loads. The texts
 * under `zh` say much the same in simplified characters but are kept separately, down to the
 * quotation marks: 「」 around a title here, “” there. Whoever rewords one should look at the other.
 * As elsewhere, the marks belong to the template, so a title has to be filled in without any of
 * its own.
 */
const zhTW: RitualTexts = {
  asked: '時間到了。你希望我這樣做：',
  mind: '你要我記得：',
  hello: { morning: '{name}，早安！', day: '{name}，你好！', evening: '{name}，晚上好！' },
  greeting: {
    warm: '你今天過得怎麼樣？想說什麼都可以，我在這裡。',
    professional: '接下來你想先完成哪一件事？',
    minimal: '還好嗎？',
    motivational: '一小步就夠了。你想從哪一步開始？',
  },
  watch: '「{title}」進行得怎麼樣？要把它劃掉嗎？',
  remind: {
    task: '提醒你：「{title}」，{when}。',
    habit: '該「{title}」了。',
    bill: '「{title}」快要續費了：{price}，{when}。',
  },
};

/** What the assistant says by itself. */
export const RITUAL_TEXTS: Record<ChatLanguage, RitualTexts> = {
  en: {
    asked: 'It’s time. This is what you wanted of me:',
    mind: 'You asked me to keep this in mind:',
    hello: { morning: 'Good morning, {name}!', day: 'Hello, {name}!', evening: 'Good evening, {name}!' },
    greeting: {
      warm: 'How are you doing? Tell me whatever is on your mind, I’m here.',
      professional: 'What would you like to get done next?',
      minimal: 'How is it going?',
      motivational: 'One small step is enough. Which one will it be?',
    },
    watch: 'How is “{title}” going? Shall I tick it off?',
    remind: {
      task: 'Here’s your reminder: “{title}”, {when}.',
      habit: 'It’s time for “{title}”.',
      bill: '“{title}” renews soon: {price}, {when}.',
    },
  },
  de: {
    asked: 'Es ist so weit. Das hast du dir von mir gewünscht:',
    mind: 'Daran soll ich denken:',
    hello: { morning: 'Guten Morgen, {name}!', day: 'Hallo, {name}!', evening: 'Guten Abend, {name}!' },
    greeting: {
      warm: 'Wie geht es dir? Erzähl mir, was dich beschäftigt, ich bin da.',
      professional: 'Was möchtest du als Nächstes schaffen?',
      minimal: 'Wie läuft’s?',
      motivational: 'Ein kleiner Schritt genügt. Welcher soll es sein?',
    },
    watch: 'Wie läuft es mit „{title}“? Soll ich es abhaken?',
    remind: {
      task: 'Hier ist deine Erinnerung: „{title}“, {when}.',
      habit: 'Es ist Zeit für „{title}“.',
      bill: '„{title}“ verlängert sich bald: {price}, {when}.',
    },
  },
  fr: {
    asked: 'C’est l’heure. Voici ce que tu attendais de moi :',
    mind: 'Tu m’as demandé d’y penser :',
    hello: { morning: 'Bonjour, {name} !', day: 'Coucou, {name} !', evening: 'Bonsoir, {name} !' },
    greeting: {
      warm: 'Comment vas-tu ? Dis-moi ce que tu as en tête, je suis là.',
      professional: 'Qu’est-ce que tu veux terminer ensuite ?',
      minimal: 'Ça va ?',
      motivational: 'Un petit pas suffit. Lequel choisis-tu ?',
    },
    watch: 'Où en est « {title} » ? Est-ce que je le coche ?',
    remind: {
      task: 'Voici ton rappel : « {title} », {when}.',
      habit: 'C’est le moment : « {title} ».',
      bill: '« {title} » se renouvelle bientôt : {price}, {when}.',
    },
  },
  es: {
    asked: 'Ya es la hora. Esto es lo que querías de mí:',
    mind: 'Me pediste que lo tuviera en cuenta:',
    hello: { morning: '¡Buenos días, {name}!', day: '¡Hola, {name}!', evening: '¡Buenas noches, {name}!' },
    greeting: {
      warm: '¿Cómo estás? Cuéntame lo que tengas en la cabeza, aquí estoy.',
      professional: '¿Qué quieres terminar ahora?',
      minimal: '¿Qué tal?',
      motivational: 'Basta con un pequeño paso. ¿Cuál va a ser?',
    },
    watch: '¿Cómo va «{title}»? ¿Lo marco como hecho?',
    remind: {
      task: 'Aquí tienes tu recordatorio: «{title}», {when}.',
      habit: 'Es la hora de «{title}».',
      bill: '«{title}» se renueva pronto: {price}, {when}.',
    },
  },
  it: {
    asked: 'È ora. Ecco che cosa volevi da me:',
    mind: 'Mi hai chiesto di tenerlo a mente:',
    hello: { morning: 'Buongiorno, {name}!', day: 'Ciao, {name}!', evening: 'Buonasera, {name}!' },
    greeting: {
      warm: 'Come stai? Raccontami quello che hai in mente, sono qui.',
      professional: 'Che cosa vuoi portare a termine adesso?',
      minimal: 'Come va?',
      motivational: 'Basta un piccolo passo. Quale sarà?',
    },
    watch: 'Come va con «{title}»? Lo segno come fatto?',
    remind: {
      task: 'Ecco il tuo promemoria: «{title}», {when}.',
      habit: 'È il momento di «{title}».',
      bill: '«{title}» si rinnova presto: {price}, {when}.',
    },
  },
  vi: {
    asked: 'Đến giờ rồi. Đây là điều bạn muốn ở mình:',
    mind: 'Bạn đã nhờ mình nhớ điều này:',
    hello: { morning: 'Chào buổi sáng, {name}!', day: 'Chào {name}!', evening: 'Chào buổi tối, {name}!' },
    greeting: {
      warm: 'Bạn thế nào rồi? Có gì trong lòng cứ kể, mình ở đây.',
      professional: 'Bạn muốn hoàn thành việc gì tiếp theo?',
      minimal: 'Mọi thứ ổn chứ?',
      motivational: 'Một bước nhỏ là đủ. Bạn chọn bước nào?',
    },
    watch: '“{title}” đến đâu rồi? Mình đánh dấu là xong nhé?',
    remind: {
      task: 'Mình nhắc bạn đây: “{title}”, {when}.',
      habit: 'Đến giờ “{title}” rồi.',
      bill: '“{title}” sắp gia hạn: {price}, {when}.',
    },
  },
  ja: {
    asked: '時間になりました。ご希望はこちらです。',
    mind: '覚えておくように言われたことです。',
    hello: {
      morning: '{name}さん、おはようございます！',
      day: '{name}さん、こんにちは！',
      evening: '{name}さん、こんばんは！',
    },
    greeting: {
      warm: '調子はどうですか？何でも話してくださいね。ここにいます。',
      professional: '次は何を終わらせたいですか？',
      minimal: 'どうですか？',
      motivational: '小さな一歩で十分です。どの一歩にしますか？',
    },
    watch: '「{title}」はどうですか？完了にしましょうか？',
    remind: {
      task: 'リマインダーです：「{title}」（{when}）。',
      habit: '「{title}」の時間です。',
      bill: '「{title}」がもうすぐ更新されます：{price}（{when}）。',
    },
  },
  ko: {
    asked: '시간이 됐어요. 저에게 부탁한 건 이거예요:',
    mind: '기억해 달라고 한 것이에요:',
    hello: {
      morning: '{name}님, 좋은 아침이에요!',
      day: '{name}님, 안녕하세요!',
      evening: '{name}님, 좋은 저녁이에요!',
    },
    greeting: {
      warm: '어떻게 지내요? 마음에 있는 걸 편하게 말해 주세요. 여기 있을게요.',
      professional: '다음으로 무엇을 끝내고 싶으세요?',
      minimal: '어때요?',
      motivational: '작은 한 걸음이면 충분해요. 어떤 걸음으로 할까요?',
    },
    watch: '‘{title}’은(는) 어떻게 되고 있어요? 완료로 할까요?',
    remind: {
      task: '알림이에요: ‘{title}’, {when}.',
      habit: '‘{title}’ 할 시간이에요.',
      bill: '‘{title}’ 구독이 곧 갱신돼요: {price}, {when}.',
    },
  },
  zh: {
    asked: '时间到了。你希望我这样做：',
    mind: '你要我记得：',
    hello: { morning: '{name}，早上好！', day: '{name}，你好！', evening: '{name}，晚上好！' },
    greeting: {
      warm: '你今天过得怎么样？想说什么都可以，我在这里。',
      professional: '接下来你想先完成哪一件事？',
      minimal: '还好吗？',
      motivational: '一小步就够了。你想从哪一步开始？',
    },
    watch: '“{title}”进行得怎么样？要把它划掉吗？',
    remind: {
      task: '提醒你：“{title}”，{when}。',
      habit: '该“{title}”了。',
      bill: '“{title}”快要续费了：{price}，{when}。',
    },
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
};
