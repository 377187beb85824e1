import type { ChatLanguage } from '../understanding/languageOf';

interface OverdueTexts {
  /** Head of the list of new times. */
  offer: string;
  ask: string;
  yes: string;
  no: string;
  moved: string;
  /** Nothing was moved. */
  left: string;
  none: string;
}

const TAIWAN: OverdueTexts = {
  offer: '之前留下的，我幫它們找了新的時間，每天都不會太多：',
  ask: '要這樣改嗎？也可以只說其中幾件，或是換一天。',
  yes: '好，就這樣改',
  no: '先不要動',
  moved: '好了，新的時間是：',
  left: '好，全部維持原樣。想改哪一件、改到什麼時候，隨時跟我說。',
  none: '沒有逾期的任務，可以放心。',
};

export const OVERDUE_TEXTS: Record<ChatLanguage, OverdueTexts> = {
  en: {
    offer: 'Here’s a new place for what was left behind, never too much on one day:',
    ask: 'Shall I move them like this? You can also name only some of them, or another day.',
    yes: 'Yes, move them',
    no: 'No, leave them',
    moved: 'Done. These are the new times:',
    left: 'All right, everything stays where it is. Tell me which one you’d like to move, and when.',
    none: 'Nothing is overdue. You can breathe out.',
  },
  de: {
    offer: 'Hier ist ein neuer Platz für das, was liegen geblieben ist, nie zu viel an einem Tag:',
    ask: 'Soll ich sie so verschieben? Du kannst auch nur einige nennen, oder einen anderen Tag.',
    yes: 'Ja, verschieb sie',
    no: 'Nein, lass sie',
    moved: 'Erledigt. Das sind die neuen Zeiten:',
    left: 'Alles klar, alles bleibt, wo es ist. Sag mir, was du verschieben möchtest, und auf wann.',
    none: 'Nichts ist überfällig. Du kannst durchatmen.',
  },
  ja: {
    offer: '残っていたものに、1日に多すぎないように新しい時間を考えました。',
    ask: 'このように変更しましょうか？一部だけでも、別の日でも大丈夫です。',
    yes: 'はい、変更して',
    no: 'いいえ、そのままで',
    moved: '変更しました。新しい予定です。',
    left: 'わかりました。すべてそのままにしておきます。変えたいものがあれば、いつにするか教えてください。',
    none: '期限切れのタスクはありません。安心してください。',
  },
  zh: {
    offer: '之前留下的，我帮它们找了新的时间，每天都不会太多：',
    ask: '要这样改吗？也可以只说其中几件，或者换一天。',
    yes: '好，就这样改',
    no: '先不要动',
    moved: '好了，新的时间是：',
    left: '好，全部保持原样。想改哪一件、改到什么时候，随时跟我说。',
    none: '没有逾期的任务，可以放心。',
  },
  'zh-TW': TAIWAN,
  'zh-HK': TAIWAN,
  ko: {
    offer: '남아 있던 일들에 하루에 너무 많지 않게 새 시간을 찾아봤어요:',
    ask: '이렇게 옮길까요? 몇 가지만 말하거나 다른 날을 말해도 돼요.',
    yes: '네, 옮겨 주세요',
    no: '아니요, 그대로 둘래요',
    moved: '옮겼어요. 새 시간이에요:',
    left: '알겠어요, 모두 그대로 둘게요. 옮기고 싶은 일과 시간을 말해 주세요.',
    none: '기한이 지난 일이 없어요. 마음 놓으세요.',
  },
  fr: {
    offer: 'Voici une nouvelle place pour ce qui était resté en plan, jamais trop le même jour :',
    ask: 'Je les déplace comme ça ? Tu peux aussi n’en nommer que certaines, ou un autre jour.',
    yes: 'Oui, déplace-les',
    no: 'Non, laisse-les',
    moved: 'C’est fait. Voici les nouvelles dates :',
    left: 'D’accord, tout reste en place. Dis-moi ce que tu veux déplacer, et à quand.',
    none: 'Rien n’est en retard. Tu peux souffler.',
  },
  es: {
    offer: 'Aquí tienes un nuevo sitio para lo que quedó atrás, nunca demasiado en un día:',
    ask: '¿Las muevo así? También puedes nombrar solo algunas, u otro día.',
    yes: 'Sí, muévelas',
    no: 'No, déjalas',
    moved: 'Listo. Estas son las nuevas fechas:',
    left: 'Vale, todo se queda donde está. Dime cuál quieres mover, y a cuándo.',
    none: 'No hay nada vencido. Puedes respirar.',
  },
  it: {
    offer: 'Ecco un nuovo posto per ciò che era rimasto indietro, mai troppo in un giorno:',
    ask: 'Le sposto così? Puoi anche nominarne solo alcune, o un altro giorno.',
    yes: 'Sì, spostale',
    no: 'No, lasciale',
    moved: 'Fatto. Ecco i nuovi orari:',
    left: 'Va bene, tutto resta dov’è. Dimmi che cosa vuoi spostare, e a quando.',
    none: 'Non c’è niente di scaduto. Puoi respirare.',
  },
  vi: {
    offer: 'Mình đã tìm chỗ mới cho những việc còn lại, không ngày nào quá nhiều:',
    ask: 'Mình dời như vậy nhé? Bạn cũng có thể chỉ nêu vài việc, hoặc một ngày khác.',
    yes: 'Ừ, dời đi',
    no: 'Không, để nguyên',
    moved: 'Xong rồi. Đây là thời gian mới:',
    left: 'Được, mọi thứ giữ nguyên. Nói mình biết bạn muốn dời việc nào, và đến khi nào.',
    none: 'Không có việc nào quá hạn. Bạn cứ thở phào nhé.',
  },
};
