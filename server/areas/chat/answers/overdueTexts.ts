import type { ChatLanguage } from '../understanding/languageOf';

interface OverdueTexts {
  moved: string;
  none: string;
}

const TAIWAN: OverdueTexts = {
  moved: '好了，新的時間是：',
  none: '沒有逾期的任務，可以放心。',
};

export const OVERDUE_TEXTS: Record<ChatLanguage, OverdueTexts> = {
  en: {
    moved: 'Done. These are the new times:',
    none: 'Nothing is overdue. You can breathe out.',
  },
  de: {
    moved: 'Erledigt. Das sind die neuen Zeiten:',
    none: 'Nichts ist überfällig. Du kannst durchatmen.',
  },
  ja: {
    moved: '変更しました。新しい予定です。',
    none: '期限切れのタスクはありません。安心してください。',
  },
  zh: {
    moved: '好了，新的时间是：',
    none: '没有逾期的任务，可以放心。',
  },
  'zh-TW': TAIWAN,
  'zh-HK': TAIWAN,
  ko: {
    moved: '옮겼어요. 새 시간이에요:',
    none: '기한이 지난 일이 없어요. 마음 놓으세요.',
  },
  fr: {
    moved: 'C’est fait. Voici les nouvelles dates :',
    none: 'Rien n’est en retard. Tu peux souffler.',
  },
  es: {
    moved: 'Listo. Estas son las nuevas fechas:',
    none: 'No hay nada vencido. Puedes respirar.',
  },
  it: {
    moved: 'Fatto. Ecco i nuovi orari:',
    none: 'Non c’è niente di scaduto. Puoi respirare.',
  },
  vi: {
    moved: 'Xong rồi. Đây là thời gian mới:',
    none: 'Không có việc nào quá hạn. Bạn cứ thở phào nhé.',
  },
};
