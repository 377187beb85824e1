import type { ChatLanguage } from '../chat/understanding/languageOf';

interface NotebookTexts {
  /** Under the title, with the user's `{name}`. */
  intro: string;
  /** In place of everything else, while there is nothing to tell; `{profile}` is a screen's name. */
  nothing: string;
  remembered: string;
  /** Over what was done in that time. */
  lastDays: string;
  /** What a week has brought. */
  learnt: string;
  quietWeek: string;
}

const zhTW: NotebookTexts = {
  intro: '這是我目前對 {name} 的認識。',
  nothing: '我還不太了解你。在「{profile}」寫幾句，或在聊天中說「請記得……」，我就會寫在這裡。',
  remembered: '我記得的事',
  lastDays: '最近七天',
  learnt: '這週我記住了：',
  quietWeek: '平靜的一週，我沒有記下新的事。',
};

/** What the assistant writes in its notebook beside the app's own words. */
export const NOTEBOOK_TEXTS: Record<ChatLanguage, NotebookTexts> = {
  en: {
    intro: 'This is how I know {name} so far.',
    nothing:
      'I don’t know much about you yet. Write a few lines in “{profile}”, or tell me in the chat “remember that …”, and I’ll put it down here.',
    remembered: 'What I remember',
    lastDays: 'The last seven days',
    learnt: 'This week I learnt:',
    quietWeek: 'A quiet week: I noted nothing new.',
  },
  de: {
    intro: 'So kenne ich {name} bis jetzt.',
    nothing:
      'Ich weiß noch nicht viel über dich. Schreib ein paar Zeilen in „{profile}“ oder sag mir im Chat „merk dir, dass …“, dann halte ich es hier fest.',
    remembered: 'Was ich mir gemerkt habe',
    lastDays: 'Die letzten sieben Tage',
    learnt: 'Diese Woche habe ich mir gemerkt:',
    quietWeek: 'Eine ruhige Woche: Ich habe nichts Neues notiert.',
  },
  ja: {
    intro: 'これまでに知った{name}さんのことです。',
    nothing:
      'あなたのことはまだあまり知りません。「{profile}」に少し書くか、チャットで「…と覚えておいて」と言ってもらえれば、ここに書きとめます。',
    remembered: '覚えていること',
    lastDays: 'この7日間',
    learnt: '今週覚えたこと：',
    quietWeek: '静かな一週間でした。新しく書きとめたことはありません。',
  },
  zh: {
    intro: '这是我目前对 {name} 的了解。',
    nothing: '我还不太了解你。在“{profile}”里写几句，或者在聊天中说“请记住……”，我就会写在这里。',
    remembered: '我记得的事',
    lastDays: '最近七天',
    learnt: '这周我记住了：',
    quietWeek: '平静的一周，我没有记下新的事。',
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
  ko: {
    intro: '지금까지 알게 된 {name} 님의 모습이에요.',
    nothing:
      '아직 당신을 잘 몰라요. ‘{profile}’에 몇 줄 적거나 채팅에서 ‘…라고 기억해 줘’라고 말하면 여기에 적어 둘게요.',
    remembered: '기억하고 있는 것',
    lastDays: '지난 7일',
    learnt: '이번 주에 기억한 것:',
    quietWeek: '조용한 한 주였어요. 새로 적은 것은 없어요.',
  },
  fr: {
    intro: 'Voilà ce que je sais de {name} pour l’instant.',
    nothing:
      'Je ne te connais pas encore bien. Écris quelques lignes dans « {profile} », ou dis-moi dans le chat « souviens-toi que… », et je le noterai ici.',
    remembered: 'Ce que j’ai retenu',
    lastDays: 'Les sept derniers jours',
    learnt: 'Cette semaine, j’ai retenu :',
    quietWeek: 'Une semaine calme : je n’ai rien noté de nouveau.',
  },
  es: {
    intro: 'Así conozco a {name} hasta ahora.',
    nothing:
      'Todavía no sé mucho de ti. Escribe unas líneas en «{profile}» o dime en el chat «recuerda que…», y lo anotaré aquí.',
    remembered: 'Lo que recuerdo',
    lastDays: 'Los últimos siete días',
    learnt: 'Esta semana aprendí:',
    quietWeek: 'Una semana tranquila: no anoté nada nuevo.',
  },
  it: {
    intro: 'Ecco come conosco {name} finora.',
    nothing:
      'Non so ancora molto di te. Scrivi qualche riga in «{profile}», o dimmi in chat «ricordati che…», e lo annoterò qui.',
    remembered: 'Quello che ricordo',
    lastDays: 'Gli ultimi sette giorni',
    learnt: 'Questa settimana ho imparato:',
    quietWeek: 'Una settimana tranquilla: non ho annotato niente di nuovo.',
  },
  vi: {
    intro: 'Đây là những gì mình biết về {name} cho đến nay.',
    nothing:
      'Mình chưa biết nhiều về bạn. Hãy viết vài dòng trong “{profile}”, hoặc nói trong trò chuyện “hãy nhớ rằng…”, mình sẽ ghi lại ở đây.',
    remembered: 'Những điều mình nhớ',
    lastDays: 'Bảy ngày qua',
    learnt: 'Tuần này mình đã ghi nhớ:',
    quietWeek: 'Một tuần yên ả: mình không ghi thêm gì mới.',
  },
};
