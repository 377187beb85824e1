/*
 * Holds what the chat says about a focus timer, as one full set of sentences for each chat
 * language. A sentence is picked by language and then by what has just happened to the timer, from
 * the start through pause and resume to the stop. Nothing is worked out here: the sentences are
 * templates, and gaps such as {minutes}, {left} and {title} still have to be filled before anybody
 * reads them. The mapped type at the table makes the compiler ask for each language and each
 * sentence, so a new case has to be written in all of them at once.
 */
import type { ChatLanguage } from '../understanding/languageOf';

/**
 * The gaps are part of plain strings, so the compiler doesn't notice a misspelt one. In
 * `{minutes|minute|minutes}` the name comes first, then the word for one and the word for several:
 * 1 gives "1 minute", 25 gives "25 minutes". Chinese, Japanese, Korean and Vietnamese have the
 * bare `{minutes}`, because their word doesn't change. What the number means depends on the
 * sentence: the length in `started`, `startedFor` and `rest`, the limit in `most`, the time that
 * is left in `running`, and the time already spent in `stop` and `soFar`.
 */
interface FocusTexts {
  /** With the session's minutes, and what it is for. */
  started: string;
  /**
   * Needs both `{title}` and `{minutes}`; without a title the quotation marks would stand empty,
   * which is what `started` is there for. With 25 and "Report" the English one reads: 25 minutes
   * for “Report”, starting now. Chinese, Japanese and Korean put the title first and the others
   * the minutes, so the gaps have to be filled by name and not by position.
   */
  startedFor: string;
  /** The same where nothing is to be done in them. */
  rest: string;
  /** The same where they come after a session that has just begun. */
  restAfter: string;
  /** Before them, where somebody wants more minutes than there are. */
  most: string;
  /** Asks what it shall be for. */
  choose: string;
  /** Instead of a second one, with the minutes that are left. */
  running: string;
  /**
   * Has no gap in any language, so the time that is left isn't told here but only on `resume`. The
   * quoted words are what somebody will say next to go on, so they have to be a phrase the chat
   * understands in that language; a new wording of the quote needs the same care as a change in
   * code.
   */
  pause: string;
  /**
   * Takes `{left}`, not `{minutes}`: the time still to go, not the length of the session. A
   * session of 25 minutes that was paused after 10 gives "About 15 minutes left". Spanish and
   * Italian put the number behind a colon, so that no verb has to agree with one minute or
   * several.
   */
  resume: string;
  /**
   * Here `{minutes}` is the time that was spent, not what was planned: 25 minutes stopped after 12
   * give "Stopped after 12 minutes". The sentence goes on to say that each of them counts, which
   * would sound like mockery with a 0. That is why a stop within the first minute has a sentence
   * of its own, `dropped`, which names no number at all.
   */
  stop: string;
  /** It was stopped in its first minute. */
  dropped: string;
  /**
   * The answer where there is no timer to speak of, so it has no gap. The 10 in it is a fixed part
   * of the example and not a setting; it stands within a quoted phrase that somebody may repeat
   * word for word, so that phrase has to start a timer in each language.
   */
  none: string;
  /** How long it still runs. */
  left: string;
  /** The same where no end is set, or it has passed. */
  soFar: string;
}

/**
 * Stands before the table because the table reads it while it is being built; a `const` can't be
 * read above its declaration. `zh-TW` and `zh-HK` both point to this one object, so a change here
 * shows in both, and a wording for only one of them needs an object of its own. It isn't `zh` in
 * other characters: the quotation marks, the spaces around numbers and some of the words differ.
 */
const zhTW: FocusTexts = {
  started: '{minutes} 分鐘，現在開始。只做這一件事，時間我來顧。',
  startedFor: '「{title}」，{minutes} 分鐘，現在開始。時間我來顧。',
  rest: '休息 {minutes} 分鐘，現在開始。什麼都不用管，時間我來顧。',
  restAfter: '時間到了想休息，就說「休息{minutes}分鐘」。',
  most: '一次最多 {minutes} 分鐘。',
  choose: '你想專注做什麼？',
  running: '已經有一段專注在進行了，還剩大約 {minutes} 分鐘。想重新開始就說「停止計時器」。',
  pause: '暫停了。回來後說「繼續計時」就好。',
  resume: '繼續吧，還剩大約 {left} 分鐘。',
  stop: '停在第 {minutes} 分鐘，每一分鐘都算數。喝口水吧。',
  dropped: '停下來了。有時候就是不在狀態，沒關係。',
  left: '還剩大約 {left} 分鐘，你做得很好。',
  soFar: '已經專注 {minutes} 分鐘，你做得很好。',
  none: '現在沒有計時器。說「專注 10 分鐘」，我就開始。',
};

/** What the assistant says of the focus timer. */
export const FOCUS_TEXTS: Record<ChatLanguage, FocusTexts> = {
  en: {
    started: '{minutes|minute|minutes}, starting now. Only this one thing, I’ll watch the clock.',
    startedFor: '{minutes|minute|minutes} for “{title}”, starting now. I’ll watch the clock.',
    rest: '{minutes|minute|minutes} of rest, starting now. Let everything be, I’ll watch the clock.',
    restAfter: 'When the time is up, say “{minutes} minute break” for your rest.',
    most: '{minutes} minutes is the most at once.',
    choose: 'What would you like to focus on?',
    running:
      'A session is running already, about {minutes|minute|minutes} to go. Say “stop the timer” if you’d rather begin anew.',
    pause: 'Paused. Say “resume the timer” when you’re back.',
    resume: 'And on we go. About {left|minute|minutes} left.',
    stop: 'Stopped after {minutes|minute|minutes}. Each one counts. Have a sip of water.',
    dropped: 'Stopped. Sometimes it isn’t the moment, and that’s fine.',
    left: 'About {left|minute|minutes} left. You’re doing it.',
    soFar: '{minutes|minute|minutes} so far. You’re doing it.',
    none: 'No timer is running. Say “focus for 10 minutes” and I’ll start one.',
  },
  de: {
    started: '{minutes|Minute|Minuten}, ab jetzt. Nur diese eine Sache, ich behalte die Uhr im Blick.',
    startedFor: '{minutes|Minute|Minuten} für „{title}“, ab jetzt. Ich behalte die Uhr im Blick.',
    rest: '{minutes|Minute|Minuten} Pause, ab jetzt. Lass alles liegen, ich behalte die Uhr im Blick.',
    restAfter: 'Wenn die Zeit um ist, sag „{minutes} Minuten Pause“, dann läuft deine Pause.',
    most: 'Mehr als {minutes} Minuten am Stück gehen nicht.',
    choose: 'Worauf möchtest du dich konzentrieren?',
    running:
      'Es läuft schon eine Sitzung, noch etwa {minutes|Minute|Minuten}. Sag „stopp den Timer“, wenn du lieber neu anfangen willst.',
    pause: 'Pausiert. Sag „mach den Timer weiter“, wenn du wieder da bist.',
    resume: 'Weiter geht’s. Noch etwa {left|Minute|Minuten}.',
    stop: 'Nach {minutes|Minute|Minuten} gestoppt. Jede davon zählt. Trink einen Schluck Wasser.',
    dropped: 'Gestoppt. Manchmal ist es nicht der Moment, und das ist in Ordnung.',
    left: 'Noch etwa {left|Minute|Minuten}. Du machst das gut.',
    soFar: 'Bisher {minutes|Minute|Minuten}. Du machst das gut.',
    none: 'Es läuft kein Timer. Sag „Timer für 10 Minuten“, dann starte ich einen.',
  },
  ja: {
    started: '{minutes}分、スタートです。今はこれひとつだけ。時間は私が見ています。',
    startedFor: '「{title}」に{minutes}分、スタートです。時間は私が見ています。',
    rest: '{minutes}分の休憩、スタートです。何もしなくて大丈夫。時間は私が見ています。',
    restAfter: '時間になったら「{minutes}分休憩」と言ってください。',
    most: '一度に計れるのは{minutes}分までです。',
    choose: '何に集中しますか？',
    running:
      'もうセッションが動いています。残り約{minutes}分です。やり直すなら「タイマーを止めて」と言ってくださいね。',
    pause: '一時停止しました。戻ったら「タイマーを再開」と言ってくださいね。',
    resume: '再開しました。残り約{left}分です。',
    stop: '{minutes}分で終わりにしました。ちゃんと積み重なっていますよ。水をひと口どうぞ。',
    dropped: '止めました。今じゃない時もありますよね、大丈夫です。',
    left: '残り約{left}分です。その調子ですよ。',
    soFar: 'ここまで{minutes}分です。その調子ですよ。',
    none: '動いているタイマーはありません。「10分集中する」と言えば始めますよ。',
  },
  zh: {
    started: '{minutes}分钟，现在开始。只做这一件事，时间我来看着。',
    startedFor: '“{title}”，{minutes}分钟，现在开始。时间我来看着。',
    rest: '休息{minutes}分钟，现在开始。什么都不用管，时间我来看着。',
    restAfter: '时间到了想休息，就说“休息{minutes}分钟”。',
    most: '一次最多{minutes}分钟。',
    choose: '你想专注做什么？',
    running: '已经有一个专注在进行了，还剩大约{minutes}分钟。想重新开始就说“停止计时器”。',
    pause: '暂停了。回来后说“继续计时”就好。',
    resume: '继续吧，还剩大约{left}分钟。',
    stop: '停在了第{minutes}分钟，每一分钟都算数。喝口水吧。',
    dropped: '停下了。有时候就是不在状态，没关系。',
    left: '还剩大约{left}分钟，你做得很好。',
    soFar: '已经专注{minutes}分钟，你做得很好。',
    none: '现在没有计时器。说“专注10分钟”，我就开始。',
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
  ko: {
    started: '{minutes}분, 지금 시작해요. 이것 하나만 해요. 시간은 제가 볼게요.',
    startedFor: '‘{title}’ {minutes}분, 지금 시작해요. 시간은 제가 볼게요.',
    rest: '{minutes}분 휴식, 지금 시작해요. 다 내려놓고 쉬어요. 시간은 제가 볼게요.',
    restAfter: '시간이 다 되면 “{minutes}분 휴식”이라고 말해 주세요.',
    most: '한 번에 {minutes}분까지만 돼요.',
    choose: '무엇에 집중할까요?',
    running:
      '이미 세션이 진행 중이에요. {minutes}분쯤 남았어요. 새로 시작하려면 “타이머 멈춰”라고 해 주세요.',
    pause: '잠깐 멈췄어요. 돌아오면 “타이머 다시 시작”이라고 해 주세요.',
    resume: '다시 가 볼까요? {left}분쯤 남았어요.',
    stop: '{minutes}분 만에 멈췄어요. 그 시간 모두 의미 있어요. 물 한 모금 마셔요.',
    dropped: '멈췄어요. 때가 아닐 수도 있죠. 괜찮아요.',
    left: '{left}분쯤 남았어요. 잘하고 있어요.',
    soFar: '지금까지 {minutes}분이에요. 잘하고 있어요.',
    none: '지금 돌아가는 타이머가 없어요. “10분 집중 시작”이라고 하면 켤게요.',
  },
  fr: {
    started: '{minutes|minute|minutes}, c’est parti. Rien que cette chose-là, je surveille l’heure.',
    startedFor: '{minutes|minute|minutes} pour « {title} », c’est parti. Je surveille l’heure.',
    rest: '{minutes|minute|minutes} de pause, c’est parti. Laisse tout de côté, je surveille l’heure.',
    restAfter: 'Quand le temps est écoulé, dis « pause de {minutes} minutes » pour te reposer.',
    most: '{minutes} minutes d’affilée, c’est le maximum.',
    choose: 'Sur quoi veux-tu te concentrer ?',
    running:
      'Une session est déjà en cours, encore {minutes|minute|minutes} environ. Dis « arrête le minuteur » si tu préfères recommencer.',
    pause: 'En pause. Dis « reprends la session » quand tu es de retour.',
    resume: 'On reprend. Encore {left|minute|minutes} environ.',
    stop: 'Arrêté après {minutes|minute|minutes}. Chacune compte. Bois une gorgée d’eau.',
    dropped: 'Arrêté. Parfois ce n’est pas le moment, et ce n’est pas grave.',
    left: 'Encore {left|minute|minutes} environ. Tu t’en sors très bien.',
    soFar: 'Déjà {minutes|minute|minutes}. Tu t’en sors très bien.',
    none: 'Aucun minuteur en cours. Dis « lance une session de 10 minutes » et je m’en occupe.',
  },
  es: {
    started: '{minutes|minuto|minutos}, empezamos ya. Solo esta cosa, yo vigilo el reloj.',
    startedFor: '{minutes|minuto|minutos} para «{title}», empezamos ya. Yo vigilo el reloj.',
    rest: '{minutes|minuto|minutos} de descanso, empezamos ya. Déjalo todo, yo vigilo el reloj.',
    restAfter: 'Cuando acabe el tiempo, di «descanso de {minutes} minutos» para descansar.',
    most: 'Como máximo son {minutes} minutos seguidos.',
    choose: '¿En qué quieres concentrarte?',
    running:
      'Ya hay una sesión en marcha, tiempo restante: {minutes|minuto|minutos}. Di «para el temporizador» si prefieres empezar de nuevo.',
    pause: 'En pausa. Di «reanuda la sesión» cuando vuelvas.',
    resume: 'Seguimos. Tiempo restante: {left|minuto|minutos}.',
    stop: 'Parado tras {minutes|minuto|minutos}. Cada uno cuenta. Bebe un poco de agua.',
    dropped: 'Parado. A veces no es el momento, y no pasa nada.',
    left: 'Tiempo restante: {left|minuto|minutos}. Lo estás haciendo muy bien.',
    soFar: 'Hasta ahora, {minutes|minuto|minutos}. Lo estás haciendo muy bien.',
    none: 'No hay ningún temporizador en marcha. Di «pon un temporizador de 10 minutos» y lo pongo.',
  },
  it: {
    started: '{minutes|minuto|minuti}, da adesso. Solo questa cosa, l’orologio lo guardo io.',
    startedFor: '{minutes|minuto|minuti} per «{title}», da adesso. L’orologio lo guardo io.',
    rest: '{minutes|minuto|minuti} di pausa, da adesso. Lascia stare tutto, l’orologio lo guardo io.',
    restAfter: 'Quando il tempo è finito, di’ «pausa di {minutes} minuti» per riposarti.',
    most: 'Al massimo sono {minutes} minuti di fila.',
    choose: 'Su cosa vuoi concentrarti?',
    running:
      'C’è già una sessione in corso, tempo rimasto: {minutes|minuto|minuti}. Di’ «ferma il timer» se preferisci ricominciare.',
    pause: 'In pausa. Di’ «riprendi la sessione» quando torni.',
    resume: 'Si riparte. Tempo rimasto: {left|minuto|minuti}.',
    stop: 'Fermato dopo {minutes|minuto|minuti}. Ognuno conta. Bevi un sorso d’acqua.',
    dropped: 'Fermato. A volte non è il momento, e va bene così.',
    left: 'Tempo rimasto: {left|minuto|minuti}. Stai andando bene.',
    soFar: 'Finora {minutes|minuto|minuti}. Stai andando bene.',
    none: 'Non c’è nessun timer attivo. Di’ «avvia un timer di 10 minuti» e ci penso io.',
  },
  vi: {
    started: '{minutes} phút, bắt đầu nhé. Chỉ một việc này thôi, mình canh giờ cho.',
    startedFor: '{minutes} phút cho “{title}”, bắt đầu nhé. Mình canh giờ cho.',
    rest: 'Nghỉ {minutes} phút, bắt đầu nhé. Cứ để mọi thứ đấy, mình canh giờ cho.',
    restAfter: 'Khi hết giờ, nói “nghỉ {minutes} phút” để nghỉ nhé.',
    most: 'Mỗi lần tối đa {minutes} phút thôi.',
    choose: 'Bạn muốn tập trung vào việc gì?',
    running:
      'Đang có một phiên chạy rồi, còn khoảng {minutes} phút. Nói “dừng hẹn giờ” nếu bạn muốn bắt đầu lại.',
    pause: 'Tạm dừng rồi. Khi quay lại, bạn nói “tiếp tục hẹn giờ” nhé.',
    resume: 'Tiếp tục nào. Còn khoảng {left} phút.',
    stop: 'Dừng sau {minutes} phút. Phút nào cũng đáng giá. Uống ngụm nước đi bạn.',
    dropped: 'Dừng rồi. Có lúc chưa phải lúc, không sao cả.',
    left: 'Còn khoảng {left} phút. Bạn đang làm tốt lắm.',
    soFar: 'Đã được {minutes} phút. Bạn đang làm tốt lắm.',
    none: 'Không có hẹn giờ nào đang chạy. Nói “tập trung 10 phút” là mình bật ngay.',
  },
};
