/*
 * Holds the words of the web pages in each supported language and turns a page into HTML.
 * pageTexts goes through the languages its caller offers, in order of preference, and gives the
 * texts of the first one that TEXTS knows, or else the English ones, together with the name of
 * their language. textPage takes one page and a language and builds the document with htmlPage.
 * The texts are made once, as the module loads, and all calls share them.
 */
import { htmlPage } from '../core/htmlPage';

/** A title and what stands below it. */
type Page = [title: string, ...text: string[]];

/** What the pages say to which the app and its mails lead. */
interface PageTexts {
  /**
   * The end of confirming an address: nothing is left to open, unlike with oneMoreLink.
   */
  confirmed: Page;
  /**
   * For a change of address that takes two mails. This page tells of the second one, and that the
   * old address stays in use until the link in it is opened.
   */
  oneMoreLink: Page;
  /**
   * One text covers a link that is too old and one already used, so it needn't be known which of
   * the two it was.
   */
  linkFailed: Page;
  /**
   * A signpost and not the guide itself: it sends the reader to the tips inside the app.
   */
  guide: Page;
  /**
   * Single strings instead of a Page, since a form needs each label in its own place. Such a form
   * can follow a page's text as the rest of textPage.
   */
  password: {
    title: string;
    email: string;
    ask: string;
    /**
     * Names the code that ask offers to send, so a translation should use the same word in both.
     */
    code: string;
    password: string;
    save: string;
    /**
     * The two ways it can end: this one after saving, noAnswer when the service can't be reached.
     */
    isSaved: string;
    noAnswer: string;
  };
  /**
   * ask belongs with the button, and done tells that it has happened. unknown is for a link that
   * doesn't work, and says where in the app e-mails can be switched off without it.
   */
  unsubscribe: { ask: Page; button: string; done: Page; unknown: Page };
}

/** The texts in the first of the languages that has them; each may be a browser's list, or not known. */
export function pageTexts(...asked: (string | null | undefined)[]): PageTexts & { language: string } {
  // The order of the arguments is the order of preference: pageTexts(null, 'pt', 'de-AT,en;q=0.8')
  // passes over the first two and answers in German.
  for (const languages of asked) {
    // Of each list just the first entry counts: 'de-AT,en;q=0.8' gives 'de-AT'. Null and undefined
    // give an empty list, whose missing entry becomes '', a key that TEXTS doesn't have, so the
    // loop goes on to the next argument.
    const [language = ''] = languages?.split(/[,;]/) ?? [];
    // The part before the first hyphen, 'de' from 'de-AT'. A name without a hyphen stays whole.
    const [plain = ''] = language.split('-');
    // The full name has to be tried first. The other way round, 'zh-TW' would find the texts of
    // 'zh' and its own would never be used.
    const texts = TEXTS.get(language) ?? TEXTS.get(plain);
    // Names the language of the texts, which may differ from the one asked for: 'de-AT' comes back
    // as 'de', while 'zh-HK' keeps its name because it has a key. The copy is shallow: password,
    // unsubscribe and the pages are still the shared objects, so a caller that changed them would
    // change them for later calls too.
    if (texts) return { ...texts, language: TEXTS.has(language) ? language : plain };
  }
  // Also reached when no argument is given, so a caller gets a full set of texts in any case.
  return { ...EN, language: 'en' };
}

/**
 * Each text after the title becomes a paragraph of its own: ['Guide', 'One', 'Two'] gives
 * '<p>One</p>', a line break and '<p>Two</p>'. rest follows directly and is empty unless given.
 * Both go into the markup as they stand, so a text with < or & has to be written as HTML already.
 */
export const textPage = ([title, ...texts]: Page, language: string, rest = ''): string =>
  htmlPage(title, texts.map((text) => `<p>${text}</p>`).join('\n') + rest, language);

/**
 * Has a name of its own because pageTexts falls back on it without a lookup. It and TAIWAN must
 * stand above TEXTS, which reads them while the module loads; further down, they would not be
 * initialized yet and loading would throw. pageTexts itself may stand above them all, since it
 * reads them only when called.
 */
const EN: PageTexts = {
  confirmed: ['Thank you', 'Your e-mail address is up to date. You can go back to Corvanta.'],
  oneMoreLink: [
    'One more step',
    'We have sent a second e-mail, to your new address. Open the link in it there.',
    'Until then your old address stays in use.',
  ],
  linkFailed: ['This link no longer works', 'It may be old or used already. Ask for a new one in Corvanta.'],
  guide: ['Guide', 'The tips in Corvanta, under Messages, tell how each part of the app works.'],
  password: {
    title: 'Choose a new password',
    email: 'E-mail',
    ask: 'Send me a code',
    code: 'Code from the e-mail',
    password: 'New password',
    save: 'Save',
    isSaved: 'Your new password is saved. You can go back to Corvanta.',
    noAnswer: 'The service can’t be reached',
  },
  unsubscribe: {
    ask: ['Unsubscribe?', 'These e-mails won’t come any more.'],
    button: 'Unsubscribe',
    done: [
      'You are unsubscribed',
      'These e-mails won’t come any more. You can have them again in Corvanta, under Notifications.',
    ],
    unknown: ['This link doesn’t work', 'You can switch e-mails off in Corvanta, under Notifications.'],
  },
};

/**
 * Texts in traditional characters, kept apart because 'zh-TW' and 'zh-HK' both point to this one
 * object. A change here shows in both, while 'zh' has simplified texts of its own.
 */
const TAIWAN: PageTexts = {
  confirmed: ['謝謝', '你的信箱已確認，可以回到 Corvanta 了。'],
  oneMoreLink: [
    '還差一步',
    '我們已寄出第二封信到你的新信箱，請打開裡面的連結。',
    '在那之前，仍會使用原本的信箱。',
  ],
  linkFailed: ['這個連結已失效', '它可能已過期或已使用過。請在 Corvanta 重新取得。'],
  guide: ['指南', 'Corvanta「訊息」裡的提示介紹了 App 各部分的用法。'],
  password: {
    title: '設定新密碼',
    email: '信箱',
    ask: '寄驗證碼給我',
    code: '信中的驗證碼',
    password: '新密碼',
    save: '儲存',
    isSaved: '新密碼已儲存，可以回到 Corvanta 了。',
    noAnswer: '無法連線到服務',
  },
  unsubscribe: {
    ask: ['要取消訂閱嗎？', '你將不會再收到這類郵件。'],
    button: '取消訂閱',
    done: ['已取消訂閱', '你不會再收到這類郵件。可以在 Corvanta 的「通知管理」重新開啟。'],
    unknown: ['這個連結無效', '可以在 Corvanta 的「通知管理」關閉郵件。'],
  },
};

/**
 * A new language needs just a new key. A plain one such as 'fr' also serves 'fr-CA', while one
 * with a region serves that region alone. satisfies makes the compiler refuse an entry that lacks
 * a text. The lookup uses a Map because the names come from outside: 'constructor' finds nothing
 * here, whereas a plain object would answer with an inherited member.
 */
const TEXTS = new Map<string, PageTexts>(
  Object.entries({
    en: EN,
    de: {
      confirmed: ['Danke', 'Deine E-Mail-Adresse ist auf dem neuesten Stand. Du kannst zurück zu Corvanta.'],
      oneMoreLink: [
        'Noch ein Schritt',
        'Wir haben dir eine zweite E-Mail geschickt, an deine neue Adresse. Öffne auch den Link darin.',
        'Bis dahin gilt noch deine alte Adresse.',
      ],
      linkFailed: [
        'Dieser Link gilt nicht mehr',
        'Vielleicht ist er zu alt oder wurde schon benutzt. In Corvanta bekommst du einen neuen.',
      ],
      guide: [
        'Anleitung',
        'Wie die Teile der App funktionieren, erklären die Tipps in Corvanta unter „Nachrichten“.',
      ],
      password: {
        title: 'Wähle ein neues Passwort',
        email: 'E-Mail',
        ask: 'Code schicken',
        code: 'Code aus der E-Mail',
        password: 'Neues Passwort',
        save: 'Speichern',
        isSaved: 'Dein neues Passwort ist gespeichert. Du kannst zurück zu Corvanta.',
        noAnswer: 'Der Dienst ist nicht erreichbar',
      },
      unsubscribe: {
        ask: ['Abbestellen?', 'Diese E-Mails kommen dann nicht mehr.'],
        button: 'Abbestellen',
        done: [
          'Abbestellt',
          'Diese E-Mails kommen nicht mehr. In Corvanta kannst du sie unter „Benachrichtigungen“ wieder einschalten.',
        ],
        unknown: [
          'Dieser Link funktioniert nicht',
          'Du kannst E-Mails in Corvanta unter „Benachrichtigungen“ abschalten.',
        ],
      },
    },
    fr: {
      confirmed: ['Merci', 'Ton adresse e-mail est à jour. Tu peux revenir dans Corvanta.'],
      oneMoreLink: [
        'Encore une étape',
        'Nous avons envoyé un deuxième e-mail, à ta nouvelle adresse. Ouvre le lien qu’il contient.',
        'D’ici là, c’est ton ancienne adresse qui compte.',
      ],
      linkFailed: [
        'Ce lien ne fonctionne plus',
        'Il est peut-être trop ancien, ou a déjà servi. Demandes-en un nouveau dans Corvanta.',
      ],
      guide: [
        'Guide',
        'Les astuces de Corvanta, sous « Messages », expliquent comment marche chaque partie de l’application.',
      ],
      password: {
        title: 'Choisis un nouveau mot de passe',
        email: 'E-mail',
        ask: 'M’envoyer un code',
        code: 'Code reçu par e-mail',
        password: 'Nouveau mot de passe',
        save: 'Enregistrer',
        isSaved: 'Ton nouveau mot de passe est enregistré. Tu peux revenir dans Corvanta.',
        noAnswer: 'Le service est injoignable',
      },
      unsubscribe: {
        ask: ['Te désabonner ?', 'Tu ne recevras plus ces e-mails.'],
        button: 'Me désabonner',
        done: [
          'C’est fait',
          'Tu ne recevras plus ces e-mails. Tu peux les réactiver dans Corvanta, sous « Notifications ».',
        ],
        unknown: [
          'Ce lien ne fonctionne pas',
          'Tu peux désactiver les e-mails dans Corvanta, sous « Notifications ».',
        ],
      },
    },
    es: {
      confirmed: ['Gracias', 'Tu correo electrónico está al día. Ya puedes volver a Corvanta.'],
      oneMoreLink: [
        'Un paso más',
        'Te hemos enviado un segundo correo, a tu nueva dirección. Abre también el enlace que contiene.',
        'Hasta entonces sigue valiendo la dirección anterior.',
      ],
      linkFailed: [
        'Este enlace ya no funciona',
        'Puede que sea antiguo o que ya se haya usado. Pide otro en Corvanta.',
      ],
      guide: [
        'Guía',
        'Los consejos de Corvanta, en «Mensajes», explican cómo funciona cada parte de la aplicación.',
      ],
      password: {
        title: 'Elige una nueva contraseña',
        email: 'Correo electrónico',
        ask: 'Enviarme un código',
        code: 'Código del correo',
        password: 'Nueva contraseña',
        save: 'Guardar',
        isSaved: 'Tu nueva contraseña está guardada. Ya puedes volver a Corvanta.',
        noAnswer: 'No se puede conectar con el servicio',
      },
      unsubscribe: {
        ask: ['¿Dejar de recibir estos correos?', 'No te llegarán más.'],
        button: 'Dejar de recibirlos',
        done: [
          'Hecho',
          'Estos correos ya no te llegarán. Puedes volver a activarlos en Corvanta, en «Notificaciones».',
        ],
        unknown: [
          'Este enlace no funciona',
          'Puedes desactivar los correos en Corvanta, en «Notificaciones».',
        ],
      },
    },
    it: {
      confirmed: ['Grazie', 'Il tuo indirizzo e-mail è aggiornato. Puoi tornare a Corvanta.'],
      oneMoreLink: [
        'Ancora un passo',
        'Ti abbiamo inviato una seconda e-mail, al tuo nuovo indirizzo. Apri anche il link che contiene.',
        'Fino ad allora vale ancora il vecchio indirizzo.',
      ],
      linkFailed: [
        'Questo link non funziona più',
        'Forse è vecchio, o è già stato usato. Chiedine uno nuovo in Corvanta.',
      ],
      guide: [
        'Guida',
        'I suggerimenti di Corvanta, in “Messaggi”, spiegano come funziona ogni parte dell’app.',
      ],
      password: {
        title: 'Scegli una nuova password',
        email: 'E-mail',
        ask: 'Inviami un codice',
        code: 'Codice ricevuto per e-mail',
        password: 'Nuova password',
        save: 'Salva',
        isSaved: 'La tua nuova password è salvata. Puoi tornare a Corvanta.',
        noAnswer: 'Il servizio non è raggiungibile',
      },
      unsubscribe: {
        ask: ['Non vuoi più queste e-mail?', 'Non ne arriveranno altre.'],
        button: 'Non inviarmele più',
        done: ['Fatto', 'Queste e-mail non arriveranno più. Puoi riattivarle in Corvanta, in “Notifiche”.'],
        unknown: ['Questo link non funziona', 'Puoi disattivare le e-mail in Corvanta, in “Notifiche”.'],
      },
    },
    vi: {
      confirmed: ['Cảm ơn bạn', 'Địa chỉ email của bạn đã được xác nhận. Bạn có thể quay lại Corvanta.'],
      oneMoreLink: [
        'Còn một bước nữa',
        'Chúng tôi đã gửi email thứ hai đến địa chỉ mới của bạn. Hãy mở cả liên kết trong email đó.',
        'Cho đến lúc đó, địa chỉ cũ vẫn được dùng.',
      ],
      linkFailed: [
        'Liên kết này không còn dùng được',
        'Có thể liên kết đã cũ hoặc đã được dùng rồi. Hãy yêu cầu liên kết mới trong Corvanta.',
      ],
      guide: [
        'Hướng dẫn',
        'Các mẹo trong Corvanta, ở mục “Tin Nhắn”, cho biết từng phần của ứng dụng hoạt động thế nào.',
      ],
      password: {
        title: 'Đặt mật khẩu mới',
        email: 'Email',
        ask: 'Gửi mã cho tôi',
        code: 'Mã trong email',
        password: 'Mật khẩu mới',
        save: 'Lưu',
        isSaved: 'Mật khẩu mới đã được lưu. Bạn có thể quay lại Corvanta.',
        noAnswer: 'Không thể kết nối với dịch vụ',
      },
      unsubscribe: {
        ask: ['Ngừng nhận email?', 'Bạn sẽ không nhận được những email này nữa.'],
        button: 'Ngừng nhận',
        done: [
          'Đã ngừng gửi',
          'Bạn sẽ không nhận được những email này nữa. Bạn có thể bật lại trong Corvanta, ở mục “Quản lý thông báo”.',
        ],
        unknown: [
          'Liên kết này không dùng được',
          'Bạn có thể tắt email trong Corvanta, ở mục “Quản lý thông báo”.',
        ],
      },
    },
    ja: {
      confirmed: ['ありがとうございます', 'メールアドレスの確認が完了しました。Corvanta に戻ってください。'],
      oneMoreLink: [
        'あと一歩です',
        '新しいメールアドレスに2通目のメールを送りました。そのメールのリンクも開いてください。',
        'それまでは、これまでのアドレスがそのまま使われます。',
      ],
      linkFailed: [
        'このリンクはもう使えません',
        '期限が切れたか、すでに使われた可能性があります。Corvanta で新しいリンクを取得してください。',
      ],
      guide: ['ガイド', 'アプリの使い方は、Corvanta の「メッセージ」にあるヒントで紹介しています。'],
      password: {
        title: '新しいパスワードの設定',
        email: 'メールアドレス',
        ask: '認証コードを送る',
        code: 'メールに届いた認証コード',
        password: '新しいパスワード',
        save: '保存',
        isSaved: '新しいパスワードを保存しました。Corvanta に戻ってください。',
        noAnswer: 'サービスに接続できません',
      },
      unsubscribe: {
        ask: ['メールの配信を停止しますか？', 'この種類のメールは届かなくなります。'],
        button: '配信を停止する',
        done: [
          '配信を停止しました',
          'この種類のメールはもう届きません。Corvanta の「通知の管理」で、いつでも再開できます。',
        ],
        unknown: ['このリンクは使えません', 'メールの配信は、Corvanta の「通知の管理」で停止できます。'],
      },
    },
    ko: {
      confirmed: ['고마워요', '이메일 주소가 확인되었어요. 이제 Corvanta로 돌아가세요.'],
      oneMoreLink: [
        '한 단계만 더 하면 돼요',
        '새 주소로 두 번째 이메일을 보냈어요. 그 이메일에 있는 링크도 열어 주세요.',
        '그때까지는 기존 주소가 그대로 쓰여요.',
      ],
      linkFailed: [
        '이 링크는 더 이상 쓸 수 없어요',
        '오래되었거나 이미 사용된 링크일 수 있어요. Corvanta에서 새 링크를 받아 주세요.',
      ],
      guide: ['가이드', '앱의 각 기능은 Corvanta의 ‘메시지’에 있는 팁에서 알려 드려요.'],
      password: {
        title: '새 비밀번호 설정',
        email: '이메일',
        ask: '인증 코드 받기',
        code: '이메일로 받은 인증 코드',
        password: '새 비밀번호',
        save: '저장',
        isSaved: '새 비밀번호를 저장했어요. 이제 Corvanta로 돌아가세요.',
        noAnswer: '서비스에 연결할 수 없어요',
      },
      unsubscribe: {
        ask: ['이메일을 그만 받을까요?', '이런 이메일은 더 이상 오지 않아요.'],
        button: '그만 받기',
        done: [
          '이제 보내지 않을게요',
          '이런 이메일은 더 이상 오지 않아요. Corvanta의 ‘알림 관리’에서 다시 켤 수 있어요.',
        ],
        unknown: ['이 링크는 쓸 수 없어요', '이메일은 Corvanta의 ‘알림 관리’에서 끌 수 있어요.'],
      },
    },
    zh: {
      confirmed: ['谢谢', '你的邮箱已确认，可以回到 Corvanta 了。'],
      oneMoreLink: [
        '还差一步',
        '我们已向你的新邮箱发送了第二封邮件，请打开其中的链接。',
        '在此之前，仍使用原来的邮箱。',
      ],
      linkFailed: ['这个链接已失效', '它可能已过期或已被使用。请在 Corvanta 中重新获取。'],
      guide: ['指南', 'Corvanta“消息”中的提示介绍了应用各部分的用法。'],
      password: {
        title: '设置新密码',
        email: '邮箱',
        ask: '发送验证码',
        code: '邮件中的验证码',
        password: '新密码',
        save: '保存',
        isSaved: '新密码已保存，可以回到 Corvanta 了。',
        noAnswer: '无法连接到服务',
      },
      unsubscribe: {
        ask: ['要退订吗？', '你将不再收到这类邮件。'],
        button: '退订',
        done: ['已退订', '你不会再收到这类邮件。可以在 Corvanta 的“通知管理”中重新开启。'],
        unknown: ['这个链接无效', '可以在 Corvanta 的“通知管理”中关闭邮件。'],
      },
    },
    'zh-TW': TAIWAN,
    'zh-HK': TAIWAN,
  } satisfies Record<string, PageTexts>),
);
