import type { ChatLanguage } from '../understanding/languageOf';

interface PageTexts {
  kept: string;
  created: string;
  /** Something more stands on a page. */
  written: string;
  /** Nothing was said yet that could be kept. */
  nothing: string;
}

const zhTW: PageTexts = {
  kept: '我把它整理成頁面了：「{title}」。',
  created: '頁面「{title}」準備好了，想到什麼就告訴我。',
  written: '「{item}」已經寫在「{title}」頁面上了。',
  nothing: '還沒有可以保存的內容。先把想法告訴我吧。',
};

/** What the assistant says of the pages that it keeps. */
export const PAGE_TEXTS: Record<ChatLanguage, PageTexts> = {
  en: {
    kept: 'I’ve put it on a page: “{title}”.',
    created: 'The page “{title}” is there. Tell me what belongs on it.',
    written: '“{item}” stands on the page “{title}” now.',
    nothing: 'There is nothing to keep yet. Tell me the idea first.',
  },
  de: {
    kept: 'Ich habe eine Seite daraus gemacht: „{title}“.',
    created: 'Die Seite „{title}“ ist da. Sag mir, was darauf gehört.',
    written: '„{item}“ steht jetzt auf der Seite „{title}“.',
    nothing: 'Es gibt noch nichts festzuhalten. Erzähl mir zuerst die Idee.',
  },
  ja: {
    kept: 'ページにまとめました：「{title}」',
    created: '「{title}」のページを用意しました。書きたいことを教えてください。',
    written: '「{title}」のページに「{item}」を書きました。',
    nothing: 'まだ残せるものがありません。まずアイデアを聞かせてください。',
  },
  zh: {
    kept: '我把它整理成页面了：“{title}”。',
    created: '页面“{title}”准备好了，想到什么就告诉我。',
    written: '“{item}”已经写在“{title}”页面上了。',
    nothing: '还没有可以保存的内容。先把想法告诉我吧。',
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
  ko: {
    kept: '페이지로 정리했어요: ‘{title}’',
    created: '‘{title}’ 페이지를 만들었어요. 무엇을 적을지 알려 주세요.',
    written: '‘{title}’ 페이지에 ‘{item}’을 적었어요.',
    nothing: '아직 남길 내용이 없어요. 먼저 아이디어를 들려주세요.',
  },
  fr: {
    kept: 'J’en ai fait une page : « {title} ».',
    created: 'La page « {title} » est là. Dis-moi ce qui doit y figurer.',
    written: '« {item} » est maintenant sur la page « {title} ».',
    nothing: 'Il n’y a encore rien à garder. Raconte-moi d’abord l’idée.',
  },
  es: {
    kept: 'Lo he puesto en una página: «{title}».',
    created: 'La página «{title}» está lista. Dime qué va en ella.',
    written: '«{item}» ya está en la página «{title}».',
    nothing: 'Todavía no hay nada que guardar. Cuéntame primero la idea.',
  },
  it: {
    kept: 'Ne ho fatto una pagina: «{title}».',
    created: 'La pagina «{title}» c’è. Dimmi che cosa ci va.',
    written: '«{item}» ora è sulla pagina «{title}».',
    nothing: 'Non c’è ancora niente da tenere. Raccontami prima l’idea.',
  },
  vi: {
    kept: 'Mình đã ghi lại thành trang: “{title}”.',
    created: 'Trang “{title}” đã có. Cho mình biết cần ghi gì nhé.',
    written: '“{item}” đã nằm trên trang “{title}”.',
    nothing: 'Chưa có gì để lưu. Kể mình nghe ý tưởng trước nhé.',
  },
};
