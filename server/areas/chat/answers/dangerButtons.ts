import type { ChatLanguage } from '../understanding/languageOf';

/** What who reads whom to call may answer by a tap. */
interface DangerButtons {
  safe: string;
  unsafe: string;
  helpThere: string;
  /** Was it more than they usually take? */
  asUsual: string;
  more: string;
  othersTook: string;
}

const zhTW: DangerButtons = {
  safe: '我很安全',
  unsafe: '我不安全',
  helpThere: '已經有人幫忙了',
  asUsual: '和平常一樣',
  more: '比平常多',
  othersTook: '是別人吃的',
};

export const DANGER_BUTTONS: Record<ChatLanguage, DangerButtons> = {
  en: {
    safe: 'I’m safe',
    unsafe: 'I’m not safe',
    helpThere: 'Help is there',
    asUsual: 'As usual',
    more: 'It was more',
    othersTook: 'Somebody else took it',
  },
  de: {
    safe: 'Ich bin in Sicherheit',
    unsafe: 'Ich bin nicht in Sicherheit',
    helpThere: 'Hilfe ist da',
    asUsual: 'Wie immer',
    more: 'Es war mehr',
    othersTook: 'Jemand anders hat es genommen',
  },
  ja: {
    safe: '安全です',
    unsafe: '安全ではありません',
    helpThere: 'もう助けてもらっています',
    asUsual: 'いつもどおり',
    more: 'いつもより多い',
    othersTook: 'ほかの人が飲んだ',
  },
  zh: {
    safe: '我很安全',
    unsafe: '我不安全',
    helpThere: '已经有人帮忙了',
    asUsual: '和平时一样',
    more: '比平时多',
    othersTook: '是别人吃的',
  },
  'zh-TW': zhTW,
  'zh-HK': { ...zhTW, asUsual: '和平時一樣', more: '比平時多' },
  ko: {
    safe: '안전해요',
    unsafe: '안전하지 않아요',
    helpThere: '이미 도움을 받고 있어요',
    asUsual: '평소와 같아요',
    more: '평소보다 많아요',
    othersTook: '다른 사람이 먹었어요',
  },
  fr: {
    safe: 'Je suis en sécurité',
    unsafe: 'Je ne suis pas en sécurité',
    helpThere: 'J’ai de l’aide',
    asUsual: 'Comme d’habitude',
    more: 'C’était plus',
    othersTook: 'Quelqu’un d’autre l’a pris',
  },
  es: {
    safe: 'Estoy a salvo',
    unsafe: 'No estoy a salvo',
    helpThere: 'Ya tengo ayuda',
    asUsual: 'Como siempre',
    more: 'Ha sido más',
    othersTook: 'Lo ha tomado otra persona',
  },
  it: {
    safe: 'Sono al sicuro',
    unsafe: 'Non sono al sicuro',
    helpThere: 'Ho già aiuto',
    asUsual: 'Come al solito',
    more: 'Era di più',
    othersTook: 'L’ha preso un’altra persona',
  },
  vi: {
    safe: 'Mình an toàn',
    unsafe: 'Mình không an toàn',
    helpThere: 'Đã có người giúp',
    asUsual: 'Như mọi khi',
    more: 'Nhiều hơn mọi khi',
    othersTook: 'Người khác đã uống',
  },
};
