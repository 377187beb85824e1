import type { ChatLanguage } from '../understanding/languageOf';

interface ModelTexts {
  /** What a language model wanted to do didn't come about, whatever its words say. */
  nothingDone: string;
  /** The same of a part of it. */
  partlyDone: string;
  /** Where a language model ends several things at once. */
  endToo: string;
  /** To a question about medicines. */
  askPharmacy: string;
}

const zhTW: ModelTexts = {
  nothingDone: '（目前沒有儲存或更改任何東西。）',
  partlyDone: '（不是全部都完成了。）',
  endToo: '「{name}」也要在這裡結束嗎？',
  askPharmacy: '關於藥物的問題，請問問藥局，或看看說明書。',
};

export const MODEL_TEXTS: Record<ChatLanguage, ModelTexts> = {
  en: {
    nothingDone: '(Nothing has been saved or changed.)',
    partlyDone: '(Not all of it has been done.)',
    endToo: 'Shall I end “{name}” here, too?',
    askPharmacy: 'About medicines please ask your pharmacy, or check the leaflet.',
  },
  de: {
    nothingDone: '(Es wurde nichts gespeichert oder geändert.)',
    partlyDone: '(Es ist noch nicht alles davon erledigt.)',
    endToo: 'Soll ich „{name}“ hier auch beenden?',
    askPharmacy:
      'Bei Fragen zu Medikamenten frag bitte in der Apotheke nach, oder schau in den Beipackzettel.',
  },
  ja: {
    nothingDone: '（何も保存・変更されていません。）',
    partlyDone: '（すべてはできていません。）',
    endToo: '「{name}」もここで終了にしますか？',
    askPharmacy: '薬のことは、薬局に聞くか、説明書を確認してください。',
  },
  zh: {
    nothingDone: '（目前没有保存或更改任何东西。）',
    partlyDone: '（不是全部都完成了。）',
    endToo: '“{name}”也要在这里结束吗？',
    askPharmacy: '关于药物的问题，请问问药店，或看看说明书。',
  },
  'zh-TW': zhTW,
  'zh-HK': {
    ...zhTW,
    askPharmacy: '關於藥物的問題，請問問藥房，或看看說明書。',
  },
  ko: {
    nothingDone: '(저장되거나 바뀐 것은 없어요.)',
    partlyDone: '(전부 처리된 것은 아니에요.)',
    endToo: '‘{name}’도 여기서 끝낼까요?',
    askPharmacy: '약에 대한 것은 약국에 물어보거나 설명서를 확인해 주세요.',
  },
  fr: {
    nothingDone: '(Rien n’a été enregistré ni modifié.)',
    partlyDone: '(Tout n’a pas été fait.)',
    endToo: 'J’arrête aussi « {name} » ici ?',
    askPharmacy: 'Pour les médicaments, demande à ta pharmacie, ou regarde la notice.',
  },
  es: {
    nothingDone: '(No se ha guardado ni cambiado nada.)',
    partlyDone: '(No se ha hecho todo.)',
    endToo: '¿Doy también «{name}» por terminado aquí?',
    askPharmacy: 'Sobre los medicamentos, pregunta en tu farmacia o mira el prospecto.',
  },
  it: {
    nothingDone: '(Non è stato salvato né cambiato nulla.)',
    partlyDone: '(Non tutto è stato fatto.)',
    endToo: 'Chiudo anche «{name}» qui?',
    askPharmacy: 'Per i farmaci chiedi in farmacia, o guarda il foglietto illustrativo.',
  },
  vi: {
    nothingDone: '(Chưa có gì được lưu hay thay đổi.)',
    partlyDone: '(Chưa phải mọi thứ đều đã xong.)',
    endToo: 'Mình kết thúc cả “{name}” ở đây nhé?',
    askPharmacy: 'Về thuốc men, bạn hãy hỏi nhà thuốc hoặc xem tờ hướng dẫn nhé.',
  },
};
