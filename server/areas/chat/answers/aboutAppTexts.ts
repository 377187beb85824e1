import type { ChatLanguage } from '../understanding/languageOf';

interface AboutAppTexts {
  willRemind: string;
  /** `{place}` is the screen where reminders are turned on. */
  onPhone: string;
  /** What "@task" means, which stands in the empty message. */
  mention: string;
  free: string;
}

const zhTW: AboutAppTexts = {
  willRemind: '會的，到時候我會提醒你。',
  onPhone: '在「{place}」中開啟了提醒的手機會響。',
  mention: '用 @ 可以選一個你的任務：在聊天裡輸入 @，再從清單中選一個，我就知道你說的是哪一個。',
  free: '這個 App 裡沒有任何要付錢的地方。',
};

/** What the assistant tells of the app itself. */
export const ABOUT_APP_TEXTS: Record<ChatLanguage, AboutAppTexts> = {
  en: {
    willRemind: 'Yes, I’ll remind you.',
    onPhone: 'It rings on the phones where reminders are turned on under {place}.',
    mention:
      'With @ you pick one of your tasks: type it here in the chat and choose from the list, and I know which one you mean.',
    free: 'Nothing in the app asks for money.',
  },
  de: {
    willRemind: 'Ja, ich erinnere dich.',
    onPhone: 'Es klingelt auf den Handys, auf denen Erinnerungen unter {place} eingeschaltet sind.',
    mention:
      'Mit @ wählst du eine deiner Aufgaben aus: Tipp es hier in den Chat und such eine aus der Liste aus, dann weiß ich, welche du meinst.',
    free: 'Nichts in der App kostet Geld.',
  },
  fr: {
    willRemind: 'Oui, je te le rappellerai.',
    onPhone: 'Ça sonne sur les téléphones où les rappels sont activés dans {place}.',
    mention:
      'Avec @, tu choisis une de tes tâches : tape-le ici dans le chat et prends-en une dans la liste, je saurai de laquelle tu parles.',
    free: 'Rien n’est payant dans l’application.',
  },
  es: {
    willRemind: 'Sí, te lo recordaré.',
    onPhone: 'Suena en los teléfonos que tienen los recordatorios activados en {place}.',
    mention:
      'Con @ eliges una de tus tareas: escríbelo aquí en el chat y escoge una de la lista, y sabré a cuál te refieres.',
    free: 'Nada en la app cuesta dinero.',
  },
  it: {
    willRemind: 'Sì, te lo ricorderò.',
    onPhone: 'Suona sui telefoni dove i promemoria sono attivi in {place}.',
    mention:
      'Con @ scegli una delle tue attività: scrivilo qui nella chat e prendine una dall’elenco, così so quale intendi.',
    free: 'Nell’app non si paga niente.',
  },
  vi: {
    willRemind: 'Có chứ, mình sẽ nhắc bạn.',
    onPhone: 'Những điện thoại đã bật lời nhắc ở {place} sẽ đổ chuông.',
    mention:
      'Với @ bạn chọn một nhiệm vụ của mình: gõ @ trong trò chuyện rồi chọn trong danh sách, mình sẽ biết bạn nói về việc nào.',
    free: 'Trong ứng dụng không có gì phải trả tiền.',
  },
  ja: {
    willRemind: 'はい、ちゃんとお知らせします。',
    onPhone: '「{place}」でリマインダーをオンにしたスマホが鳴ります。',
    mention:
      '@ であなたのタスクを選べます。チャットに @ と入力して一覧から選ぶと、どのタスクのことか私に伝わります。',
    free: 'このアプリにお金のかかるものはありません。',
  },
  ko: {
    willRemind: '네, 그때 알려 드릴게요.',
    onPhone: '“{place}”에서 알림을 켜 둔 휴대폰이 울려요.',
    mention: '@로 할 일 하나를 고를 수 있어요. 채팅에 @를 입력하고 목록에서 고르면 어떤 일인지 제가 알아요.',
    free: '이 앱에는 돈을 내야 하는 것이 없어요.',
  },
  zh: {
    willRemind: '会的，到时候我会提醒你。',
    onPhone: '在“{place}”里打开了提醒的手机会响。',
    mention: '用 @ 可以选一个你的任务：在聊天里输入 @，再从列表里选一个，我就知道你说的是哪一个。',
    free: '这个应用里没有任何要付钱的地方。',
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
};
