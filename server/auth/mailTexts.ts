/*
 * Picks the wording of account mails in the reader's language and builds the notice that stands
 * before a confirmation link. One call of `mailTexts` prepares the language lookup and returns a
 * function to call for each mail. What that function returns, one language's texts with its key,
 * can go on to `confirmText`. That fills `{who}` and `{name}`, while `{address}` is still in the
 * text for the caller to replace.
 */
import type { Db } from '../core/database';

/** What the mails about an account say. */
interface MailTexts {
  /**
   * These three texts hold neither the code nor a placeholder for it, so whoever writes the mail
   * has to add it.
   */
  signInCode: string;
  passwordCode: string;
  deletionCode: string;
  confirmAddress: string;
  /** To the old address; `{address}` is the new one. */
  confirmChange: string;
  /** What the mail to a new address says before its link. `{who}` is one of the next two. */
  wantsAddress: string;
  /**
   * Takes the place of `{who}` once `{name}` is filled in. It carries whatever the language puts
   * around a name, such as quotes, or the particle in Korean, so `somebody` has to fit the same
   * gap in the sentence.
   */
  named: string;
  somebody: string;
}

/** Finds the texts in their reader's language: the user's own, else that of the app which asks. */
export function mailTexts(db: Db) {
  // `pluck` makes `get` return the bare column: null for a profile without a preference, undefined
  // without a profile. Both let the search go on to the headers.
  const find = db
    .prepare<[string], string | null>('SELECT preferred_language FROM profiles WHERE user_id = ?')
    .pluck();
  return (userId: string | undefined, headers?: Headers | null): MailTexts & { language: string } => {
    // Keeps just the first entry of each header, without its weight: `fr;q=0.9,en` becomes `fr`. A
    // missing header gives undefined and is passed over.
    const asked = ['x-corvanta-locale', 'accept-language'].map(
      (name) => headers?.get(name)?.split(/[,;]/)[0],
    );
    // The first candidate that is a key of `TEXTS` wins, and an unknown one is skipped instead of
    // ending the search. With no saved language, an app locale of `pt` and an accepted `fr,en`,
    // the result is `fr`. `Object.hasOwn` keeps a header such as `constructor` from matching an
    // inherited property.
    const language =
      [userId && find.get(userId), ...asked].find((one) => one && Object.hasOwn(TEXTS, one)) || 'en';
    // A copy, because the entries of `TEXTS` are shared between calls and must not take on a
    // `language` of their own.
    return { ...(TEXTS[language] as MailTexts), language };
  };
}

/**
 * Says who wants to use an address, before the link that confirms it: whoever entered it may be a stranger, and chose
 * the language, too. So English stands beside it.
 */
export function confirmText(name: string, texts: MailTexts): string {
  // A stranger's name brings no links to others.
  const plain = name.replace(/[^\p{L}\p{M}\p{N} '’-]+/gu, ' ').trim();
  const tell = ({ wantsAddress, named, somebody }: MailTexts) =>
    wantsAddress.replace('{who}', () => (plain ? named.replace('{name}', () => plain) : somebody));
  // The set compares finished sentences, not the text objects, since `mailTexts` hands out copies
  // that never equal `EN` itself. An English reader thus gets one paragraph, a German one gets
  // German and then English.
  return [...new Set([texts, EN].map(tell))].join('\n\n');
}

/**
 * Serves both as the fallback language and as the second paragraph of `confirmText`.
 */
const EN: MailTexts = {
  signInCode: 'Your sign-in code',
  passwordCode: 'Your code for a new password',
  deletionCode: 'Your code to delete your account',
  confirmAddress: 'Confirm your e-mail address',
  confirmChange: 'Confirm the change of your address to {address}',
  wantsAddress: '{who} wants to use this address for Corvanta. If that isn’t you, don’t open this link.',
  named: '“{name}”',
  somebody: 'Somebody',
};

const TAIWAN: MailTexts = {
  signInCode: '你的登入驗證碼',
  passwordCode: '你的新密碼驗證碼',
  deletionCode: '你的刪除帳號驗證碼',
  confirmAddress: '請確認你的信箱',
  confirmChange: '請確認將信箱改為 {address}',
  wantsAddress: '{who}想把這個信箱用於 Corvanta。如果不是你本人，請不要打開這個連結。',
  named: '「{name}」',
  somebody: '有人',
};

/**
 * Keys are matched exactly, including case and region. `en` must stay, as the search falls back to
 * it. A new language needs its placeholders spelled as here, each once: `replace` fills the first
 * match only and leaves a misspelled one in the mail.
 */
const TEXTS: Record<string, MailTexts> = {
  en: EN,
  de: {
    signInCode: 'Dein Anmeldecode',
    passwordCode: 'Dein Code für ein neues Passwort',
    deletionCode: 'Dein Code zum Löschen deines Kontos',
    confirmAddress: 'Bestätige deine E-Mail-Adresse',
    confirmChange: 'Bestätige die Änderung deiner Adresse zu {address}',
    wantsAddress:
      '{who} möchte diese Adresse für Corvanta verwenden. Wenn du das nicht bist, öffne diesen Link nicht.',
    named: '„{name}“',
    somebody: 'Jemand',
  },
  fr: {
    signInCode: 'Ton code de connexion',
    passwordCode: 'Ton code pour un nouveau mot de passe',
    deletionCode: 'Ton code pour supprimer ton compte',
    confirmAddress: 'Confirme ton adresse e-mail',
    confirmChange: 'Confirme le changement de ton adresse pour {address}',
    wantsAddress:
      '{who} souhaite utiliser cette adresse pour Corvanta. Si ce n’est pas toi, n’ouvre pas ce lien.',
    named: '« {name} »',
    somebody: 'Quelqu’un',
  },
  es: {
    signInCode: 'Tu código para iniciar sesión',
    passwordCode: 'Tu código para una nueva contraseña',
    deletionCode: 'Tu código para eliminar tu cuenta',
    confirmAddress: 'Confirma tu correo electrónico',
    confirmChange: 'Confirma el cambio de tu correo a {address}',
    wantsAddress: '{who} quiere usar esta dirección para Corvanta. Si no eres tú, no abras este enlace.',
    named: '«{name}»',
    somebody: 'Alguien',
  },
  it: {
    signInCode: 'Il tuo codice di accesso',
    passwordCode: 'Il tuo codice per una nuova password',
    deletionCode: 'Il tuo codice per eliminare l’account',
    confirmAddress: 'Conferma il tuo indirizzo e-mail',
    confirmChange: 'Conferma il cambio del tuo indirizzo in {address}',
    wantsAddress: '{who} vuole usare questo indirizzo per Corvanta. Se non sei tu, non aprire questo link.',
    named: '“{name}”',
    somebody: 'Qualcuno',
  },
  vi: {
    signInCode: 'Mã đăng nhập của bạn',
    passwordCode: 'Mã để đặt mật khẩu mới của bạn',
    deletionCode: 'Mã để xóa tài khoản của bạn',
    confirmAddress: 'Xác nhận địa chỉ email của bạn',
    confirmChange: 'Xác nhận đổi địa chỉ email của bạn thành {address}',
    wantsAddress: '{who} muốn dùng địa chỉ này cho Corvanta. Nếu đó không phải là bạn, đừng mở liên kết này.',
    named: '“{name}”',
    somebody: 'Ai đó',
  },
  ja: {
    signInCode: 'ログイン用の認証コード',
    passwordCode: '新しいパスワード用の認証コード',
    deletionCode: 'アカウント削除用の認証コード',
    confirmAddress: 'メールアドレスの確認',
    confirmChange: 'メールアドレスを {address} に変更する確認',
    wantsAddress:
      '{who}がこのメールアドレスを Corvanta で使おうとしています。心当たりがない場合は、このリンクを開かないでください。',
    named: '「{name}」さん',
    somebody: 'どなたか',
  },
  ko: {
    signInCode: '로그인 인증 코드',
    passwordCode: '새 비밀번호 설정 인증 코드',
    deletionCode: '계정 삭제 인증 코드',
    confirmAddress: '이메일 주소를 확인해 주세요',
    confirmChange: '이메일 주소를 {address}(으)로 변경하는 것을 확인해 주세요',
    wantsAddress: '{who} 이 주소를 Corvanta에서 사용하려고 해요. 본인이 아니라면 이 링크를 열지 마세요.',
    named: '“{name}” 님이',
    somebody: '누군가',
  },
  zh: {
    signInCode: '你的登录验证码',
    passwordCode: '你的新密码验证码',
    deletionCode: '你的删除账号验证码',
    confirmAddress: '请确认你的邮箱',
    confirmChange: '请确认将邮箱改为 {address}',
    wantsAddress: '{who}想把这个邮箱用于 Corvanta。如果不是你本人，请不要打开这个链接。',
    named: '“{name}”',
    somebody: '有人',
  },
  'zh-TW': TAIWAN,
  'zh-HK': TAIWAN,
};
