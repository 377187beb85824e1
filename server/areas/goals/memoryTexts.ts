import type { ChatLanguage } from '../chat/understanding/languageOf';

interface MemoryTexts {
  progress(done: number, total: number): string;
  lastDone(title: string): string;
  overdue(title: string, day: string): string;
  undated(title: string): string;
  next: string;
  stuck: string;
  questions: string;
  milestones: string;
}

const en: MemoryTexts = {
  progress: (done, total) => `${done} of ${total} tasks are done.`,
  lastDone: (title) => `The last one was “${title}”.`,
  overdue: (title, day) => `“${title}” has been due since ${day}.`,
  undated: (title) => `When would “${title}” suit you?`,
  next: 'What comes next',
  stuck: 'What is stuck',
  questions: 'Open questions',
  milestones: 'Milestones',
};

const zhTW: MemoryTexts = {
  progress: (done, total) => `${total} 個任務已完成 ${done} 個。`,
  lastDone: (title) => `最近完成的是「${title}」。`,
  overdue: (title, day) => `「${title}」從${day}起就逾期了。`,
  undated: (title) => `「${title}」什麼時候做比較合適？`,
  next: '接下來',
  stuck: '卡住的地方',
  questions: '待確認的問題',
  milestones: '里程碑',
};

/** What a project's memory says, by the language of the user's app. */
export const MEMORY_TEXTS: Record<ChatLanguage, MemoryTexts> & Record<string, MemoryTexts | undefined> = {
  en,
  'zh-TW': zhTW,
  'zh-HK': zhTW,
  de: {
    progress: (done, total) => `${done} von ${total} Aufgaben sind erledigt.`,
    lastDone: (title) => `Zuletzt war es „${title}“.`,
    overdue: (title, day) => `„${title}“ ist seit dem ${day} fällig.`,
    undated: (title) => `Wann würde dir „${title}“ passen?`,
    next: 'Was als Nächstes kommt',
    stuck: 'Was hängt',
    questions: 'Offene Fragen',
    milestones: 'Meilensteine',
  },
  ja: {
    progress: (done, total) => `${total}件のタスクのうち${done}件が完了しました。`,
    lastDone: (title) => `最後に終えたのは「${title}」です。`,
    overdue: (title, day) => `「${title}」は${day}から期限を過ぎています。`,
    undated: (title) => `「${title}」はいつがよさそうですか？`,
    next: '次にすること',
    stuck: '止まっていること',
    questions: '決まっていないこと',
    milestones: 'マイルストーン',
  },
  zh: {
    progress: (done, total) => `${total} 个任务已完成 ${done} 个。`,
    lastDone: (title) => `最近完成的是“${title}”。`,
    overdue: (title, day) => `“${title}”从${day}起就逾期了。`,
    undated: (title) => `“${title}”什么时候做比较合适？`,
    next: '接下来',
    stuck: '卡住的地方',
    questions: '待确认的问题',
    milestones: '里程碑',
  },
  ko: {
    progress: (done, total) => `할 일 ${total}개 중 ${done}개를 마쳤어요.`,
    lastDone: (title) => `마지막으로 끝낸 일은 ‘${title}’이에요.`,
    overdue: (title, day) => `‘${title}’의 기한이 ${day}에 지났어요.`,
    undated: (title) => `‘${title}’은 언제가 좋을까요?`,
    next: '다음에 할 일',
    stuck: '막힌 일',
    questions: '정해지지 않은 것',
    milestones: '마일스톤',
  },
  fr: {
    progress: (done, total) => `Tâches terminées : ${done} sur ${total}.`,
    lastDone: (title) => `La dernière était « ${title} ».`,
    overdue: (title, day) => `« ${title} » est en retard depuis le ${day}.`,
    undated: (title) => `Quand « ${title} » te conviendrait-il ?`,
    next: 'La suite',
    stuck: 'Ce qui bloque',
    questions: 'Questions ouvertes',
    milestones: 'Jalons',
  },
  es: {
    progress: (done, total) => `${done} de ${total} tareas están hechas.`,
    lastDone: (title) => `La última fue «${title}».`,
    overdue: (title, day) => `«${title}» está pendiente desde el ${day}.`,
    undated: (title) => `¿Cuándo te vendría bien «${title}»?`,
    next: 'Lo que sigue',
    stuck: 'Lo que está atascado',
    questions: 'Preguntas abiertas',
    milestones: 'Hitos',
  },
  it: {
    progress: (done, total) => `${done} attività su ${total} sono completate.`,
    lastDone: (title) => `L’ultima è stata «${title}».`,
    overdue: (title, day) => `«${title}» è in ritardo dal ${day}.`,
    undated: (title) => `Quando ti andrebbe bene «${title}»?`,
    next: 'Cosa viene dopo',
    stuck: 'Cosa è fermo',
    questions: 'Domande aperte',
    milestones: 'Traguardi',
  },
  vi: {
    progress: (done, total) => `Đã xong ${done} trên ${total} việc.`,
    lastDone: (title) => `Việc vừa xong là “${title}”.`,
    overdue: (title, day) => `“${title}” đã quá hạn từ ${day}.`,
    undated: (title) => `Khi nào thì tiện cho “${title}”?`,
    next: 'Việc tiếp theo',
    stuck: 'Việc đang vướng',
    questions: 'Điều chưa rõ',
    milestones: 'Cột mốc',
  },
};
