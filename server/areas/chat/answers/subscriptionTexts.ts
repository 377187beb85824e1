import type { ChatLanguage } from '../understanding/languageOf';

interface SubscriptionTexts {
  created: string;
  /** Below that, where nobody has told the day. */
  dayless: string;
  /** It was there before. */
  known: string;
  /** Asks for what a bill can't do without, in words that are heard as an answer. */
  price: string;
  name: string;
  /** Before a list of them, and under it. */
  list: string;
  total: string;
  /** Before what is still to be paid. */
  due: string;
  none: string;
  /** As in "$9.99 a month". */
  per: Record<'monthly' | 'yearly' | 'once', string>;
  toCancel: string;
}

const zhTW: SubscriptionTexts = {
  toCancel: '退訂{name}',
  created: '「{name}」加進你的訂閱了：{price}。',
  dayless: '告訴我每次哪天扣款，我就會提醒你。',
  known: '「{name}」已經在你的訂閱裡了。',
  price: '「{name}」每月或每年多少錢？請連幣別一起說，例如「每月 US$9.99」。',
  name: '這筆訂閱叫什麼？例如「新增訂閱：電影俱樂部，每月 US$9.99」。',
  list: '你目前的訂閱：',
  total: '加起來每月約 {price}。',
  due: '還要付 {price}：',
  none: '還沒有記下任何帳單或訂閱。說「新增訂閱：電影俱樂部，每月 US$9.99」，我就幫你記下。',
  per: { monthly: '每月 {price}', yearly: '每年 {price}', once: '一次性 {price}' },
};

/** What the assistant says of bills. */
export const SUBSCRIPTION_TEXTS: Record<ChatLanguage, SubscriptionTexts> = {
  en: {
    toCancel: 'Cancel {name}',
    created: '“{name}” is among your subscriptions now: {price}.',
    dayless: 'Tell me on which day it’s charged, and I’ll remind you.',
    known: '“{name}” is among your subscriptions already.',
    price: 'What does “{name}” cost a month or a year? With its currency, please, such as “$9.99 a month”.',
    name: 'What is the subscription called? Say “add a subscription: Film club, $9.99 a month”, for example.',
    list: 'Your subscriptions:',
    total: 'Together about {price} a month.',
    due: 'Still to pay, {price}:',
    none: 'No bills or subscriptions are noted yet. Say “add a subscription: Film club, $9.99 a month” and I’ll keep it.',
    per: { monthly: '{price} a month', yearly: '{price} a year', once: '{price} once' },
  },
  de: {
    toCancel: '{name} kündigen',
    created: '„{name}“ steht jetzt bei deinen Abos: {price}.',
    dayless: 'Sag mir, an welchem Tag es abgebucht wird, dann erinnere ich dich.',
    known: '„{name}“ steht schon bei deinen Abos.',
    price: 'Was kostet „{name}“ im Monat oder im Jahr? Bitte mit Währung, etwa „9,99 € im Monat“.',
    name: 'Wie heißt das Abo? Sag zum Beispiel „neues Abo: Filmclub, 9,99 € im Monat“.',
    list: 'Deine Abos:',
    total: 'Zusammen etwa {price} im Monat.',
    due: 'Noch zu zahlen, {price}:',
    none: 'Noch sind keine Rechnungen oder Abos notiert. Sag „neues Abo: Filmclub, 9,99 € im Monat“, dann merke ich es mir.',
    per: { monthly: '{price} im Monat', yearly: '{price} im Jahr', once: 'einmalig {price}' },
  },
  ja: {
    toCancel: '{name}を解約する',
    created: '「{name}」をサブスクに加えました：{price}。',
    dayless: '引き落としの日を教えてくれれば、お知らせします。',
    known: '「{name}」はもうサブスクに入っていますよ。',
    price: '「{name}」は月額か年額でいくらですか？「月額990円」のように教えてください。',
    name: '何のサブスクですか？「サブスクを追加して：映画クラブ、月額990円」のように教えてください。',
    list: '今のサブスク：',
    total: '合わせて月に約{price}です。',
    due: 'これから払う分、{price}：',
    none: '支払いやサブスクはまだ記録されていません。「サブスクを追加して：映画クラブ、月額990円」と言えば記録します。',
    per: { monthly: '月額{price}', yearly: '年額{price}', once: '一回のみ{price}' },
  },
  zh: {
    toCancel: '退订{name}',
    created: '“{name}”加进你的订阅了：{price}。',
    dayless: '告诉我每次哪天扣款，我就会提醒你。',
    known: '“{name}”已经在你的订阅里了。',
    price: '“{name}”每月或每年多少钱？请连币种一起说，比如“每月25元”。',
    name: '这笔订阅叫什么？比如“添加订阅：电影俱乐部，每月25元”。',
    list: '你现在的订阅：',
    total: '加起来每月约{price}。',
    due: '还要付 {price}：',
    none: '还没有记下任何账单或订阅。说“添加订阅：电影俱乐部，每月25元”，我就帮你记下。',
    per: { monthly: '每月{price}', yearly: '每年{price}', once: '一次性{price}' },
  },
  'zh-TW': zhTW,
  'zh-HK': {
    ...zhTW,
    price: '「{name}」每月或每年多少錢？請連幣別一起說，例如「每月 HK$78」。',
    name: '這項訂閱叫甚麼？例如「新增訂閱：電影會，每月 HK$78」。',
    due: '還要付 {price}：',
    none: '還未記低任何帳單或訂閱。說「新增訂閱：電影會，每月 HK$78」，我就幫你記下。',
  },
  ko: {
    toCancel: '{name} 해지하기',
    created: '‘{name}’을(를) 구독에 넣었어요: {price}.',
    dayless: '결제일을 말해 주면 그때 알려 줄게요.',
    known: '‘{name}’은(는) 이미 구독에 있어요.',
    price: '‘{name}’은(는) 한 달이나 일 년에 얼마인가요? ‘월 9900원’처럼 말해 주세요.',
    name: '어떤 구독인가요? ‘구독 추가해줘: 영화 클럽, 월 9900원’처럼 말해 주세요.',
    list: '지금 구독 중인 것:',
    total: '모두 합쳐 한 달에 약 {price}이에요.',
    due: '앞으로 낼 돈, {price}:',
    none: '아직 적어 둔 청구서나 구독이 없어요. ‘구독 추가해줘: 영화 클럽, 월 9900원’이라고 하면 적어 둘게요.',
    per: { monthly: '월 {price}', yearly: '연 {price}', once: '한 번 {price}' },
  },
  fr: {
    toCancel: 'Résilier {name}',
    created: '« {name} » fait maintenant partie de tes abonnements : {price}.',
    dayless: 'Dis-moi quel jour c’est prélevé, et je te le rappellerai.',
    known: '« {name} » est déjà dans tes abonnements.',
    price: 'Combien coûte « {name} » par mois ou par an ? Avec la devise, par exemple « 9,99 € par mois ».',
    name: 'Comment s’appelle l’abonnement ? Dis par exemple « ajoute un abonnement : Ciné-club, 9,99 € par mois ».',
    list: 'Tes abonnements :',
    total: 'En tout, environ {price} par mois.',
    due: 'Encore à payer, {price} :',
    none: 'Aucune facture et aucun abonnement de noté pour l’instant. Dis « ajoute un abonnement : Ciné-club, 9,99 € par mois » et je le note.',
    per: { monthly: '{price} par mois', yearly: '{price} par an', once: '{price} en une fois' },
  },
  es: {
    toCancel: 'Cancelar {name}',
    created: '«{name}» ya está entre tus suscripciones: {price}.',
    dayless: 'Dime qué día se cobra y te lo recuerdo.',
    known: '«{name}» ya estaba entre tus suscripciones.',
    price: '¿Cuánto cuesta «{name}» al mes o al año? Con la moneda, por ejemplo «9,99 € al mes».',
    name: '¿Cómo se llama la suscripción? Di, por ejemplo, «añade una suscripción: Cineclub, 9,99 € al mes».',
    list: 'Tus suscripciones:',
    total: 'En total, unos {price} al mes.',
    due: 'Queda por pagar, {price}:',
    none: 'Aún no hay recibos ni suscripciones apuntados. Di «añade una suscripción: Cineclub, 9,99 € al mes» y la apunto.',
    per: { monthly: '{price} al mes', yearly: '{price} al año', once: '{price} una sola vez' },
  },
  it: {
    toCancel: 'Disdire {name}',
    created: '“{name}” è ora tra i tuoi abbonamenti: {price}.',
    dayless: 'Dimmi in che giorno viene addebitato e te lo ricordo.',
    known: '“{name}” è già tra i tuoi abbonamenti.',
    price: 'Quanto costa “{name}” al mese o all’anno? Con la valuta, per esempio “9,99 € al mese”.',
    name: 'Come si chiama l’abbonamento? Di’ per esempio “aggiungi un abbonamento: Cineclub, 9,99 € al mese”.',
    list: 'I tuoi abbonamenti:',
    total: 'In tutto circa {price} al mese.',
    due: 'Ancora da pagare, {price}:',
    none: 'Non ci sono ancora bollette o abbonamenti segnati. Di’ “aggiungi un abbonamento: Cineclub, 9,99 € al mese” e lo segno.',
    per: { monthly: '{price} al mese', yearly: '{price} all’anno', once: '{price} una tantum' },
  },
  vi: {
    toCancel: 'Hủy {name}',
    created: '“{name}” đã có trong các gói đăng ký của bạn: {price}.',
    dayless: 'Cho mình biết ngày nào bị trừ tiền, mình sẽ nhắc bạn.',
    known: '“{name}” đã có sẵn trong các gói đăng ký của bạn.',
    price:
      '“{name}” giá bao nhiêu mỗi tháng hoặc mỗi năm? Bạn nói kèm loại tiền nhé, ví dụ “9,99 USD mỗi tháng”.',
    name: 'Gói đăng ký tên là gì? Ví dụ “thêm gói đăng ký: Câu lạc bộ phim, 9,99 USD mỗi tháng”.',
    list: 'Các gói đăng ký của bạn:',
    total: 'Tổng cộng khoảng {price} mỗi tháng.',
    due: 'Còn phải trả {price}:',
    none: 'Chưa có hóa đơn hay gói đăng ký nào được ghi lại. Nói “thêm gói đăng ký: Câu lạc bộ phim, 9,99 USD mỗi tháng” là mình ghi lại.',
    per: { monthly: '{price} mỗi tháng', yearly: '{price} mỗi năm', once: '{price} một lần' },
  },
};
