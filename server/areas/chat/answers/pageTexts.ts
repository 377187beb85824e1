import type { ChatLanguage } from '../understanding/languageOf';

interface PageTexts {
  kept: string;
  created: string;
  /** A new goal. */
  aimed: string;
  /** Something more stands on a page. */
  written: string;
  /** Nothing was said yet that could be kept. */
  nothing: string;
}

const zhTW: PageTexts = {
  kept: '我把它整理成頁面了：「{title}」。',
  created: '頁面「{title}」準備好了，想到什麼就告訴我。',
  aimed: '「{title}」已經成為你的目標了。',
  written: '「{item}」已經寫在「{title}」頁面上了。',
  nothing: '還沒有可以保存的內容。先把想法告訴我吧。',
};

/** What the assistant says of the pages and goals that it keeps. */
export const PAGE_TEXTS: Record<ChatLanguage, PageTexts> = {
  en: {
    kept: 'I’ve put it on a page: “{title}”.',
    created: 'The page “{title}” is there. Tell me what belongs on it.',
    aimed: '“{title}” is one of your goals now.',
    written: '“{item}” stands on the page “{title}” now.',
    nothing: 'There is nothing to keep yet. Tell me the idea first.',
  },
  de: {
    kept: 'Ich habe eine Seite daraus gemacht: „{title}“.',
    created: 'Die Seite „{title}“ ist da. Sag mir, was darauf gehört.',
    aimed: '„{title}“ ist jetzt eines deiner Ziele.',
    written: '„{item}“ steht jetzt auf der Seite „{title}“.',
    nothing: 'Es gibt noch nichts festzuhalten. Erzähl mir zuerst die Idee.',
  },
  ja: {
    kept: 'ページにまとめました：「{title}」',
    created: '「{title}」のページを用意しました。書きたいことを教えてください。',
    aimed: '「{title}」を目標に加えました。',
    written: '「{title}」のページに「{item}」を書きました。',
    nothing: 'まだ残せるものがありません。まずアイデアを聞かせてください。',
  },
  zh: {
    kept: '我把它整理成页面了：“{title}”。',
    created: '页面“{title}”准备好了，想到什么就告诉我。',
    aimed: '“{title}”已经成为你的目标了。',
    written: '“{item}”已经写在“{title}”页面上了。',
    nothing: '还没有可以保存的内容。先把想法告诉我吧。',
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
  ko: {
    kept: '페이지로 정리했어요: ‘{title}’',
    created: '‘{title}’ 페이지를 만들었어요. 무엇을 적을지 알려 주세요.',
    aimed: '‘{title}’을(를) 목표로 추가했어요.',
    written: '‘{title}’ 페이지에 ‘{item}’을 적었어요.',
    nothing: '아직 남길 내용이 없어요. 먼저 아이디어를 들려주세요.',
  },
  fr: {
    kept: 'J’en ai fait une page : « {title} ».',
    created: 'La page « {title} » est là. Dis-moi ce qui doit y figurer.',
    aimed: '« {title} » fait maintenant partie de tes objectifs.',
    written: '« {item} » est maintenant sur la page « {title} ».',
    nothing: 'Il n’y a encore rien à garder. Raconte-moi d’abord l’idée.',
  },
  es: {
    kept: 'Lo he puesto en una página: «{title}».',
    created: 'La página «{title}» está lista. Dime qué va en ella.',
    aimed: '«{title}» ya es uno de tus objetivos.',
    written: '«{item}» ya está en la página «{title}».',
    nothing: 'Todavía no hay nada que guardar. Cuéntame primero la idea.',
  },
  it: {
    kept: 'Ne ho fatto una pagina: «{title}».',
    created: 'La pagina «{title}» c’è. Dimmi che cosa ci va.',
    aimed: '«{title}» ora è uno dei tuoi obiettivi.',
    written: '«{item}» ora è sulla pagina «{title}».',
    nothing: 'Non c’è ancora niente da tenere. Raccontami prima l’idea.',
  },
  vi: {
    kept: 'Mình đã ghi lại thành trang: “{title}”.',
    created: 'Trang “{title}” đã có. Cho mình biết cần ghi gì nhé.',
    aimed: '“{title}” giờ đã là một mục tiêu của bạn.',
    written: '“{item}” đã nằm trên trang “{title}”.',
    nothing: 'Chưa có gì để lưu. Kể mình nghe ý tưởng trước nhé.',
  },
};
