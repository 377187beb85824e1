/*
 * Holds what the chat says about habits in each chat language: adding one, checking it in, leaving
 * it out for a day, and listing them. Which sentence fits depends on the state of the habit, such
 * as whether it existed before or today's target was already reached, and that is decided before
 * anything is looked up here. The sentences about a single habit carry its `{title}`, while those
 * about the whole list have no gap.
 */
import type { ChatLanguage } from '../understanding/languageOf';

/**
 * A title can be any words somebody typed, so the sentences put it in quotation marks and are
 * built not to depend on its grammar. Korean shows it best: its particles change with the last
 * sound of a word, so `created` lets the particle follow 습관 instead of the title, and `skipped`
 * writes both forms, 은(는).
 */
interface HabitTexts {
  /**
   * Says that the habit was added just now. Where one of that title is there already, `known`
   * takes its place, so that nobody believes they have it twice.
   */
  created: string;
  /** It was there before. */
  known: string;
  /** With the days in a row, from two on. */
  checkedIn: string;
  /**
   * The only one with two gaps, `{title}` and `{days}`. The word for days is fixed in the plural,
   * so it reads right from 2 on: "That makes 2 days in a row". With a 1 it would say "1 days", so
   * the first day belongs to `checkedIn`, which names no number.
   */
  streak: string;
  /** It is not done that day. */
  skipped: string;
  /** Today's target was reached before. */
  already: string;
  /** Before a list of them; the second when all are done. */
  list: string;
  /**
   * Takes the place of `list` when nothing is open any more; the habits themselves still follow
   * it. With three habits, two of them done, it is still `list`; with the third it becomes this
   * one.
   */
  allDone: string;
  /**
   * For somebody without a single habit. This case has to be told apart before `allDone`, because
   * "all are done" is also true of an empty list, and praise for nothing would be followed by
   * nothing. The quoted phrase is an example to repeat, so the chat has to understand it.
   */
  none: string;
}

/**
 * One object for `zh-TW` and `zh-HK`, declared first because the table below reads it at once. A
 * change to a sentence here reaches both. It is worded apart from `zh`, with other quotation marks
 * and with spaces around `{days}`, so the two have to be kept in step by hand.
 */
const zhTW: HabitTexts = {
  created: '「{title}」加進你的習慣了。從小小一次開始就好。',
  known: '「{title}」已經在你的習慣裡了。',
  checkedIn: '「{title}」打卡完成，做得好！',
  streak: '「{title}」打卡完成，連續 {days} 天了！',
  skipped: '那「{title}」就先空著，沒關係的。',
  already: '「{title}」今天已經完成了，可以放心。',
  list: '你今天的習慣：',
  allDone: '今天的習慣都完成了，真棒：',
  none: '你還沒有習慣。說「新習慣：喝水」，我就幫你加上。',
};

/** What the assistant says of habits. */
export const HABIT_TEXTS: Record<ChatLanguage, HabitTexts> = {
  en: {
    created: '“{title}” is one of your habits now. Once, and small, is a good start.',
    known: '“{title}” is among your habits already.',
    checkedIn: '“{title}” is checked in. Nicely done!',
    streak: '“{title}” is checked in. That makes {days} days in a row!',
    skipped: '“{title}” stays open then, and that’s fine. Nothing is lost.',
    already: '“{title}” is done for today already. You can let go of it.',
    list: 'Your habits today:',
    allDone: 'All of your habits are done for today. Lovely:',
    none: 'You have no habits yet. Say “new habit: drink water” and I’ll add it.',
  },
  de: {
    created: '„{title}“ ist jetzt eine deiner Gewohnheiten. Einmal und klein ist ein guter Anfang.',
    known: '„{title}“ gehört schon zu deinen Gewohnheiten.',
    checkedIn: '„{title}“ ist abgehakt. Gut gemacht!',
    streak: '„{title}“ ist abgehakt. Das sind {days} Tage in Folge!',
    skipped: 'Dann bleibt „{title}“ offen, und das ist völlig in Ordnung.',
    already: '„{title}“ ist für heute schon geschafft. Da kannst du loslassen.',
    list: 'Deine Gewohnheiten heute:',
    allDone: 'Für heute sind alle Gewohnheiten geschafft. Schön:',
    none: 'Du hast noch keine Gewohnheiten. Sag „neue Gewohnheit: Wasser trinken“, dann lege ich sie an.',
  },
  ja: {
    created: '「{title}」を習慣に加えました。まずは小さく一回からで大丈夫です。',
    known: '「{title}」はもう習慣に入っていますよ。',
    checkedIn: '「{title}」をチェックインしました。いいですね！',
    streak: '「{title}」をチェックインしました。{days}日連続です！',
    skipped: '「{title}」はお休みですね。そんな日があって大丈夫です。',
    already: '「{title}」は今日の分はもう済んでいます。安心してくださいね。',
    list: '今日の習慣です：',
    allDone: '今日の習慣は全部できています。すてきです：',
    none: 'まだ習慣がありません。「新しい習慣：水を飲む」と言えば加えますよ。',
  },
  zh: {
    created: '“{title}”加进你的习惯了。从小小的一次开始就好。',
    known: '“{title}”已经在你的习惯里了。',
    checkedIn: '“{title}”打卡成功，做得好！',
    streak: '“{title}”打卡成功，连续{days}天了！',
    skipped: '那“{title}”就先空着，没关系的。',
    already: '“{title}”今天已经完成了，可以放心。',
    list: '你今天的习惯：',
    allDone: '今天的习惯都完成了，真棒：',
    none: '你还没有习惯。说“新习惯：喝水”，我就帮你加上。',
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
  ko: {
    created: '‘{title}’ 습관을 추가했어요. 작게 한 번부터 시작하면 돼요.',
    known: '‘{title}’ 습관은 이미 있어요.',
    checkedIn: '‘{title}’ 체크인했어요. 잘했어요!',
    streak: '‘{title}’ 체크인했어요. {days}일 연속이에요!',
    skipped: '‘{title}’은(는) 쉬어 가요. 그런 날도 괜찮아요.',
    already: '‘{title}’ 습관은 오늘 이미 했어요. 마음 놓아도 돼요.',
    list: '오늘의 습관이에요:',
    allDone: '오늘의 습관을 모두 했어요. 멋져요:',
    none: '아직 습관이 없어요. “새 습관: 물 마시기”라고 하면 추가할게요.',
  },
  fr: {
    created: '« {title} » fait maintenant partie de tes habitudes. Une fois, en petit, c’est un bon début.',
    known: '« {title} » fait déjà partie de tes habitudes.',
    checkedIn: '« {title} », c’est noté. Bien joué !',
    streak: '« {title} », c’est noté. Ça fait {days} jours d’affilée !',
    skipped: '« {title} » reste en suspens, et ce n’est pas grave du tout.',
    already: '« {title} » est déjà fait pour aujourd’hui. Tu peux souffler.',
    list: 'Tes habitudes du jour :',
    allDone: 'Toutes tes habitudes du jour sont faites. Bravo :',
    none: 'Tu n’as pas encore d’habitude. Dis « nouvelle habitude : boire de l’eau » et je l’ajoute.',
  },
  es: {
    created: '«{title}» ya es uno de tus hábitos. Una vez, y en pequeño, es un buen comienzo.',
    known: '«{title}» ya está entre tus hábitos.',
    checkedIn: '«{title}», registrado. ¡Bien hecho!',
    streak: '«{title}», registrado. ¡Ya van {days} días seguidos!',
    skipped: 'Entonces «{title}» se queda sin marcar, y no pasa nada.',
    already: '«{title}» ya está hecho por hoy. Puedes olvidarte de eso.',
    list: 'Tus hábitos de hoy:',
    allDone: 'Todos tus hábitos de hoy están hechos. ¡Qué bien!',
    none: 'Aún no tienes hábitos. Di «nuevo hábito: beber agua» y lo añado.',
  },
  it: {
    created: '«{title}» ora è una delle tue abitudini. Una volta, in piccolo, è un buon inizio.',
    known: '«{title}» è già tra le tue abitudini.',
    checkedIn: '«{title}», segnata. Ben fatto!',
    streak: '«{title}», segnata. Sono {days} giorni di fila!',
    skipped: 'Allora «{title}» resta in sospeso, e va bene così.',
    already: '«{title}» per oggi è già a posto. Puoi non pensarci più.',
    list: 'Le tue abitudini di oggi:',
    allDone: 'Tutte le abitudini di oggi sono fatte. Che bello:',
    none: 'Non hai ancora abitudini. Di’ «nuova abitudine: bere acqua» e la aggiungo.',
  },
  vi: {
    created: '“{title}” giờ là một thói quen của bạn. Một lần, thật nhỏ, là khởi đầu tốt rồi.',
    known: '“{title}” đã có trong các thói quen của bạn rồi.',
    checkedIn: 'Đã điểm danh “{title}”. Giỏi lắm!',
    streak: 'Đã điểm danh “{title}”. {days} ngày liên tiếp rồi đó!',
    skipped: 'Vậy “{title}” để trống nhé, không sao đâu.',
    already: '“{title}” hôm nay xong rồi. Bạn yên tâm nhé.',
    list: 'Thói quen của bạn hôm nay:',
    allDone: 'Hôm nay bạn đã xong hết các thói quen. Tuyệt quá:',
    none: 'Bạn chưa có thói quen nào. Nói “thói quen mới: uống nước” là mình thêm ngay.',
  },
};
