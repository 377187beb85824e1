/**
 * What a mail says before its link that confirms an address: whoever signed up may be a stranger, and chose the
 * language, too. So English stands beside it.
 */
export function confirmText(name: string, language: string | null | undefined): string {
  // A stranger's name brings no links to others.
  const who = name.replace(/[^\p{L}\p{M}\p{N} '’-]+/gu, ' ').trim();
  const texts = new Set([TEXTS.get(language ?? '') ?? ENGLISH, ENGLISH]);
  return [...texts].map((text) => text.replace('{name}', () => who)).join('\n\n');
}

const ENGLISH =
  '“{name}” has signed up for Corvanta with this address. If you didn’t sign up, don’t open this link.';
const TAIWAN = '「{name}」用這個信箱註冊了 Corvanta。如果註冊的不是你，請不要打開這個連結。';

const TEXTS = new Map(
  Object.entries({
    de: '„{name}“ hat sich mit dieser Adresse bei Corvanta angemeldet. Wenn du das nicht warst, öffne diesen Link nicht.',
    fr: '« {name} » s’est inscrit sur Corvanta avec cette adresse. Si ce n’était pas toi, n’ouvre pas ce lien.',
    es: '«{name}» se ha registrado en Corvanta con esta dirección. Si no fuiste tú, no abras este enlace.',
    it: '“{name}” si è registrato su Corvanta con questo indirizzo. Se non sei stato tu, non aprire questo link.',
    vi: '“{name}” đã đăng ký Corvanta bằng địa chỉ này. Nếu đó không phải là bạn, đừng mở liên kết này.',
    ja: '「{name}」さんがこのメールアドレスで Corvanta に登録しました。心当たりがない場合は、このリンクを開かないでください。',
    ko: '“{name}” 님이 이 주소로 Corvanta에 가입했어요. 본인이 아니라면 이 링크를 열지 마세요.',
    zh: '“{name}”用这个邮箱注册了 Corvanta。如果注册的不是你，请不要打开这个链接。',
    'zh-TW': TAIWAN,
    'zh-HK': TAIWAN,
  }),
);
