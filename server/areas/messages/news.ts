/*
 * Holds the makers' news as a fixed list, with every text written out in ten languages. Each entry
 * is built by `news`, which takes an id, a type, a link and the translations, and returns the
 * shape that `makersMessages` stores. English doubles as the plain title, summary and content,
 * while the texts for Hong Kong are not written here but derived from the Taiwanese ones. The
 * entries carry no date: the newest stands first, and the time of a message is set only when it is
 * delivered or published. Everything is computed once, when the module is loaded.
 */
import { convertDeepToHongKong } from '../../../src/i18n/convertDeepToHongKong';
import type { News } from './makersMessages';

/**
 * The order matters, because `news` reads the texts by their place: 0 is the title, 1 the summary,
 * 2 the content. The labels are only for the reader, so two texts in the wrong order would still
 * pass the type check and appear in each other's place. In the entries above, the content is also
 * the one that uses Markdown, with bold words, lists and blank lines between paragraphs.
 */
type Texts = [title: string, summary: string, content: string];
/**
 * Every language listed here is required, so an entry that lacks one doesn't pass the type check.
 * A further language therefore has to be added here and in all entries together. "zh-HK" is absent
 * on purpose of the type: it is filled in by `news`, and an entry that wrote it out itself would
 * be rejected as having an unknown key.
 */
type Translated = Record<'en' | 'zh' | 'zh-TW' | 'ja' | 'ko' | 'de' | 'fr' | 'es' | 'it' | 'vi', Texts>;

/** What the makers have written so far, the newest first. */
export const NEWS: News[] = [
  news('year-review', 'ANNOUNCEMENT', ['INTERNAL', '/year-review'], {
    en: [
      'Your year with Corvanta',
      'What you finished, kept up and came back to.',
      'We have gathered **your year** into a short story: the tasks you ticked off, the hours you stayed with one thing, the habits you returned to.\n\nIt takes two minutes, and nobody sees it but you.',
    ],
    zh: [
      '你与 Corvanta 的这一年',
      '你完成的、坚持的、重新开始的。',
      '我们把**你的这一年**写成了一个小故事：打过勾的任务、专注的时光、一次次捡起的习惯。\n\n只需两分钟，只有你能看到。',
    ],
    'zh-TW': [
      '你與 Corvanta 的這一年',
      '你完成的、堅持的、重新開始的。',
      '我們把**你的這一年**寫成了一個小故事：打過勾的任務、專注的時光、一次次撿起的習慣。\n\n只需兩分鐘，只有你看得到。',
    ],
    ja: [
      'Corvantaと過ごした一年',
      '終えたこと、続けたこと、また始めたこと。',
      '**あなたの一年**を短い物語にまとめました。終えたタスク、集中した時間、また戻ってきた習慣。\n\n2分で読めます。見られるのはあなただけです。',
    ],
    ko: [
      'Corvanta와 함께한 한 해',
      '끝낸 일, 이어 온 일, 다시 시작한 일.',
      '**당신의 한 해**를 짧은 이야기로 모았습니다. 완료한 할 일, 집중한 시간, 다시 돌아온 습관까지.\n\n2분이면 충분하고, 나만 볼 수 있습니다.',
    ],
    de: [
      'Dein Jahr mit Corvanta',
      'Was du geschafft, beibehalten und wieder aufgenommen hast.',
      'Wir haben **dein Jahr** in einer kleinen Geschichte gesammelt: erledigte Aufgaben, Stunden in Ruhe bei einer Sache, Gewohnheiten, zu denen du zurückgefunden hast.\n\nSie dauert zwei Minuten, und nur du siehst sie.',
    ],
    fr: [
      'Votre année avec Corvanta',
      'Ce que vous avez terminé, tenu et repris.',
      'Nous avons réuni **votre année** dans une courte histoire : les tâches cochées, les heures de concentration, les habitudes retrouvées.\n\nElle dure deux minutes, et vous seul la voyez.',
    ],
    es: [
      'Tu año con Corvanta',
      'Lo que terminaste, mantuviste y retomaste.',
      'Hemos reunido **tu año** en una breve historia: las tareas tachadas, las horas de concentración, los hábitos a los que volviste.\n\nDura dos minutos y solo la ves tú.',
    ],
    it: [
      'Il tuo anno con Corvanta',
      'Ciò che hai finito, mantenuto e ripreso.',
      'Abbiamo raccolto **il tuo anno** in una breve storia: le attività spuntate, le ore di concentrazione, le abitudini ritrovate.\n\nDura due minuti e la vedi solo tu.',
    ],
    vi: [
      'Một năm của bạn với Corvanta',
      'Những gì bạn đã hoàn thành, duy trì và bắt đầu lại.',
      'Chúng tôi gom **một năm của bạn** thành một câu chuyện ngắn: những việc đã xong, những giờ tập trung, những thói quen bạn quay lại.\n\nChỉ mất hai phút và chỉ mình bạn xem được.',
    ],
  }),
  news('subscription-tracker', 'FEATURE', ['INTERNAL', '/subscription-tracker'], {
    en: [
      'All your bills in one place',
      'See what renews next, before it is charged.',
      'Streaming, insurance, the gym you meant to cancel: write them down once, and Corvanta tells you what comes next.\n\n- What each one costs you in a month and in a year\n- A reminder before it renews\n- What you have saved by cancelling',
    ],
    zh: [
      '所有账单，一处掌握',
      '在扣费之前，就知道接下来要续费什么。',
      '流媒体、保险、一直想退的健身房：记一次，Corvanta 就会告诉你接下来是什么。\n\n- 每一项每月、每年的花费\n- 续费前的提醒\n- 取消订阅省下的钱',
    ],
    'zh-TW': [
      '所有帳單，一處掌握',
      '在扣款之前，就知道接下來要續訂什麼。',
      '影音串流、保險、一直想退的健身房：記一次，Corvanta 就會告訴你接下來是什麼。\n\n- 每一項每月、每年的花費\n- 續訂前的提醒\n- 取消訂閱省下的錢',
    ],
    ja: [
      '支払いをひとつの場所に',
      '引き落としの前に、次の更新がわかります。',
      '動画配信、保険、解約するつもりだったジム。一度書いておけば、次に来るものをCorvantaが知らせます。\n\n- 月ごと、年ごとの費用\n- 更新前のお知らせ\n- 解約で浮いた金額',
    ],
    ko: [
      '모든 구독을 한곳에',
      '결제되기 전에 다음 갱신을 확인하세요.',
      '스트리밍, 보험, 해지하려던 헬스장까지. 한 번만 적어 두면 Corvanta가 다음 결제를 알려 줍니다.\n\n- 매달, 매년 드는 비용\n- 갱신 전 알림\n- 해지로 아낀 금액',
    ],
    de: [
      'Alle Abos an einem Ort',
      'Sieh, was sich als Nächstes verlängert, bevor es abgebucht wird.',
      'Streaming, Versicherung, das Fitnessstudio, das du kündigen wolltest: Schreib sie einmal auf, und Corvanta sagt dir, was als Nächstes kommt.\n\n- Was jedes im Monat und im Jahr kostet\n- Eine Erinnerung vor der Verlängerung\n- Was du durch Kündigen gespart hast',
    ],
    fr: [
      'Tous vos abonnements au même endroit',
      'Voyez ce qui se renouvelle avant d’être débité.',
      'Streaming, assurance, la salle de sport à résilier : notez-les une fois, et Corvanta vous dit ce qui arrive.\n\n- Le coût de chacun par mois et par an\n- Un rappel avant le renouvellement\n- Ce que vous avez économisé en résiliant',
    ],
    es: [
      'Todas tus suscripciones en un solo lugar',
      'Mira qué se renueva antes de que te lo cobren.',
      'Streaming, seguros, el gimnasio que querías cancelar: apúntalos una vez y Corvanta te dice qué viene después.\n\n- Lo que cuesta cada una al mes y al año\n- Un aviso antes de que se renueve\n- Lo que has ahorrado al cancelar',
    ],
    it: [
      'Tutti gli abbonamenti in un unico posto',
      'Scopri cosa si rinnova prima dell’addebito.',
      'Streaming, assicurazione, la palestra da disdire: annotali una volta e Corvanta ti dice cosa arriva.\n\n- Quanto costa ciascuno al mese e all’anno\n- Un promemoria prima del rinnovo\n- Quanto hai risparmiato disdicendo',
    ],
    vi: [
      'Mọi khoản đăng ký ở một nơi',
      'Biết khoản nào sắp gia hạn trước khi bị trừ tiền.',
      'Xem phim, bảo hiểm, phòng gym định hủy: ghi lại một lần, Corvanta sẽ báo khoản tiếp theo.\n\n- Chi phí mỗi khoản theo tháng và theo năm\n- Lời nhắc trước khi gia hạn\n- Số tiền tiết kiệm nhờ hủy đăng ký',
    ],
  }),
  news('release-1.21', 'CHANGELOG', ['INTERNAL', '/changelog'], {
    en: [
      'Corvanta 1.21 is here',
      'Messages, news and pushes that lead to the right place.',
      'You can now write to our team and to other people, and a tap on a notification opens what it is about.\n\nEverything else that is new stands in the changelog.',
    ],
    zh: [
      'Corvanta 1.21 来了',
      '私信、动态，以及带你到正确位置的通知。',
      '现在你可以给我们的团队和其他人写信，点一下通知就能打开对应的内容。\n\n其他更新都写在更新日志里。',
    ],
    'zh-TW': [
      'Corvanta 1.21 來了',
      '私訊、動態，以及帶你到正確位置的通知。',
      '現在你可以寫信給我們的團隊和其他人，點一下通知就能打開對應的內容。\n\n其他更新都寫在更新日誌裡。',
    ],
    ja: [
      'Corvanta 1.21をお届けします',
      'メッセージ、お知らせ、正しい場所へ導く通知。',
      'チームやほかの人にメッセージを送れるようになりました。通知をタップすると、その内容が開きます。\n\nそのほかの変更は更新履歴をご覧ください。',
    ],
    ko: [
      'Corvanta 1.21이 나왔습니다',
      '메시지와 소식, 그리고 제자리로 이끄는 알림.',
      '이제 저희 팀과 다른 사람에게 메시지를 보낼 수 있고, 알림을 누르면 해당 내용이 열립니다.\n\n나머지 변경 사항은 변경 로그에 있습니다.',
    ],
    de: [
      'Corvanta 1.21 ist da',
      'Nachrichten, Neuigkeiten und Mitteilungen, die ans Ziel führen.',
      'Du kannst jetzt unserem Team und anderen schreiben, und ein Tipp auf eine Mitteilung öffnet, worum es geht.\n\nAlles andere Neue steht im Änderungsprotokoll.',
    ],
    fr: [
      'Corvanta 1.21 est arrivée',
      'Des messages, des nouvelles et des notifications qui mènent au bon endroit.',
      'Vous pouvez désormais écrire à notre équipe et à d’autres personnes, et toucher une notification ouvre ce dont elle parle.\n\nLe reste se trouve dans le journal des modifications.',
    ],
    es: [
      'Ya está aquí Corvanta 1.21',
      'Mensajes, novedades y avisos que llevan al lugar correcto.',
      'Ahora puedes escribir a nuestro equipo y a otras personas, y al tocar una notificación se abre aquello de lo que trata.\n\nTodo lo demás está en el registro de cambios.',
    ],
    it: [
      'È arrivata Corvanta 1.21',
      'Messaggi, novità e notifiche che portano nel posto giusto.',
      'Ora puoi scrivere al nostro team e ad altre persone, e toccando una notifica si apre ciò di cui parla.\n\nTutte le altre novità sono nel registro delle modifiche.',
    ],
    vi: [
      'Corvanta 1.21 đã có mặt',
      'Tin nhắn, tin tức và thông báo dẫn đến đúng nơi.',
      'Giờ đây bạn có thể viết cho đội ngũ của chúng tôi và cho người khác; chạm vào thông báo sẽ mở đúng nội dung.\n\nMọi thay đổi khác nằm trong nhật ký thay đổi.',
    ],
  }),
  news('starting-small', 'BLOG', ['EXTERNAL', '/blog/starting-small'], {
    en: [
      'Starting is the hardest part',
      'Why two minutes are enough to get going.',
      'A task feels heavy until it has begun. So make the first step so small that it needs no courage: open the document, put on the shoes.',
    ],
    zh: [
      '最难的是开始',
      '为什么两分钟就足够。',
      '任务在开始之前最沉重。所以让第一步小到不需要勇气：打开文档，穿上鞋子。',
    ],
    'zh-TW': [
      '最難的是開始',
      '為什麼兩分鐘就足夠。',
      '任務在開始之前最沉重。所以讓第一步小到不需要勇氣：打開文件，穿上鞋子。',
    ],
    ja: [
      'いちばん難しいのは始めること',
      '2分あれば動き出せる理由。',
      'タスクは始めるまでが重いもの。最初の一歩を、勇気がいらないほど小さくしましょう。書類を開く、靴を履く。',
    ],
    ko: [
      '가장 어려운 건 시작입니다',
      '2분이면 충분한 이유.',
      '할 일은 시작하기 전까지가 가장 무겁습니다. 첫걸음을 용기가 필요 없을 만큼 작게 만드세요. 문서 열기, 신발 신기.',
    ],
    de: [
      'Anfangen ist das Schwerste',
      'Warum zwei Minuten genügen, um in Gang zu kommen.',
      'Eine Aufgabe ist schwer, bis sie begonnen hat. Mach den ersten Schritt so klein, dass er keinen Mut braucht: das Dokument öffnen, die Schuhe anziehen.',
    ],
    fr: [
      'Commencer est le plus difficile',
      'Pourquoi deux minutes suffisent pour se lancer.',
      'Une tâche pèse tant qu’elle n’a pas commencé. Rendez le premier pas si petit qu’il ne demande aucun courage : ouvrir le document, mettre ses chaussures.',
    ],
    es: [
      'Empezar es lo más difícil',
      'Por qué bastan dos minutos para arrancar.',
      'Una tarea pesa hasta que empieza. Haz el primer paso tan pequeño que no necesite valor: abrir el documento, ponerte los zapatos.',
    ],
    it: [
      'Cominciare è la parte più difficile',
      'Perché bastano due minuti per partire.',
      'Un’attività pesa finché non è cominciata. Rendi il primo passo così piccolo da non richiedere coraggio: aprire il documento, mettere le scarpe.',
    ],
    vi: [
      'Bắt đầu là phần khó nhất',
      'Vì sao hai phút là đủ để khởi động.',
      'Một việc chỉ nặng nề cho đến khi bắt đầu. Hãy làm bước đầu nhỏ đến mức không cần can đảm: mở tài liệu, xỏ giày.',
    ],
  }),
];

/**
 * Builds one entry from its translations. It is called by the list above before this line is
 * reached, which works because function declarations are hoisted; as a constant holding an arrow
 * function it would throw on loading. The id is what `makersMessages` recognises a message by: a
 * user who already has it keeps the stored record, so a text edited under the same id doesn't
 * reach them, and a reused id would hide the new message from them. The link is a pair, so that
 * its type and its path are given together. An EXTERNAL path beginning with "/" is completed later
 * by `shown`.
 */
function news(
  id: string,
  type: News['type'],
  [linkType, linkUrl]: [News['linkType'], string],
  translated: Translated,
): News {
  // English fills the plain fields, which have no language of their own. It also stays in the
  // translated maps under "en", so a lookup there finds it like any other language.
  const [title, summary, content] = translated.en;
  // Converts the title, summary and content one by one from the "zh-TW" texts, so a change to
  // those carries over to Hong Kong without further work. `map` keeps the number and order of the
  // texts but its type is a plain array, which is why the result has to be declared as `Texts`
  // again.
  const inHongKong = translated['zh-TW'].map(convertDeepToHongKong) as Texts;
  // Pairs of a language and its three texts, eleven in all: the ten written ones and "zh-HK".
  // Spreading into a new object leaves the given translations untouched.
  const texts = Object.entries({ ...translated, 'zh-HK': inHongKong });
  // Turns the table round: from three texts per language to one map per text, keyed by language.
  // For the entry "starting-small", `each(0)` gives "Starting is the hardest part" under "en" and
  // "Anfangen ist das Schwerste" under "de", while `each(1)` gives the summaries under the same
  // keys. The number has to match the order in `Texts`. With 0, 1 and 2 the fallback to an empty
  // text isn't reached, since every language has all three.
  const each = (at: number) => Object.fromEntries(texts.map(([locale, words]) => [locale, words[at] ?? '']));
  return {
    id,
    type,
    title,
    titleI18n: each(0),
    summary,
    summaryI18n: each(1),
    content,
    contentI18n: each(2),
    linkUrl,
    linkType,
  };
}
