import type { ChatLanguage } from '../understanding/languageOf';

export interface HouseholdTexts {
  /** With the names of what was put there. */
  inFridge: string;
  inCabinet: string;
  /** Some of it is left, or none. */
  eaten: string;
  eatenUp: string;
  usedUp: string;
  fridge: string;
  expiring: string;
  /** Whether something is still good to eat; what is known of it follows. */
  cantJudge: string;
  nothingExpires: string;
  noFood: string;
  /** What they say they have eaten or thrown away. */
  cabinet: string;
  noSupplies: string;
  /** Nothing was changed: they spoke of what didn't come or go, or of no whole units. */
  onlyWhatMoved: string;
  /** The day has its low and high temperature. */
  dry: string;
  wet: string;
  /** In place of a place that nobody knows. */
  here: string;
  tooFar: string;
  /** Of wind, fog and the like. */
  unmeasured: string;
  storm: string;
  /** In plain words: nobody has measured this weather. */
  madeUp: string;
}

const zhTW: HouseholdTexts = {
  inFridge: '{names}放進冰箱了。',
  inCabinet: '{names}放進櫥櫃了。',
  eaten: '記下了：{names}，還有剩。',
  eatenUp: '記下了：冰箱裡沒有{names}了。',
  usedUp: '記下了：{names}用完了。要我提醒你買嗎？說「提醒我買{names}」就好。',
  fridge: '冰箱裡有這些，日期最近的在前面：',
  expiring: '這些快到期或已經過期了：',
  cantJudge: '能不能吃，我沒辦法判斷。過了期限的，尤其是肉和魚，不確定就丟掉。',
  nothingExpires: '這幾天沒有東西會到期，放心。',
  noFood: '冰箱裡還沒有記錄。說「我買了牛奶和六顆雞蛋」，我就幫你記下來。',
  cabinet: '櫥櫃裡有這些，最先用完的在前面：',
  noSupplies: '櫥櫃裡還沒有記錄。說「把洗髮精放進櫥櫃」，我就幫你記下來。',
  onlyWhatMoved: '我什麼都沒改。如果有東西買回來或吃掉了，直接說是什麼、幾個就好，例如「吃了 4 顆蛋」。',
  dry: '{place}大約 {low} 到 {high} 度，應該不會有雨雪。',
  wet: '{place}大約 {low} 到 {high} 度，可能會下雨，帶把傘吧。',
  here: '你那裡',
  tooFar: '我只看得到接下來 7 天的天氣，快到那天再問我吧。',
  unmeasured: '這個我不知道，我只看得到氣溫和下雨。',
  storm: '可能有雷雨',
  madeUp: '這是虛構的天氣：這個服務沒有真正的氣象資料',
};

/** What the assistant says of the fridge, the cabinet and the weather. */
export const HOUSEHOLD_TEXTS: Record<ChatLanguage, HouseholdTexts> = {
  en: {
    inFridge: 'Noted in your fridge: {names}.',
    inCabinet: 'Noted in your cabinet: {names}.',
    eaten: 'Noted: {names}. There is some left.',
    eatenUp: 'Noted, that was the last of it: {names}.',
    usedUp: 'Noted, used up: {names}. Say “remind me to buy {names}” if you need more.',
    fridge: 'This is in your fridge, the nearest date on top:',
    expiring: 'These expire soon, or have already:',
    cantJudge:
      'I can’t judge whether that’s still good. Past its use-by date, meat and fish above all: when in doubt, throw it out.',
    nothingExpires: 'Nothing expires in the next few days.',
    noFood: 'Your fridge is empty here. Say “I bought milk and six eggs” and I’ll note it.',
    cabinet: 'This is in your cabinet, what runs out first on top:',
    noSupplies: 'Your cabinet is empty here. Say “put shampoo in the cabinet” and I’ll note it.',
    onlyWhatMoved:
      'I’ve changed nothing. If something came or went, tell me just what and how many, like “we ate 4 eggs”.',
    dry: '{place}: {low} to {high} degrees, and it should stay dry.',
    wet: '{place}: {low} to {high} degrees, and it may rain. Take an umbrella along.',
    here: 'Where you are',
    tooFar: 'I can only look seven days ahead. Ask me again when it’s closer.',
    unmeasured: 'That I don’t know: I only see degrees and rain.',
    storm: 'Thunderstorms are possible',
    madeUp: 'This weather is made up: the service has no real forecast',
  },
  de: {
    inFridge: 'Im Kühlschrank notiert: {names}.',
    inCabinet: 'Im Schrank notiert: {names}.',
    eaten: 'Notiert: {names}. Es ist noch etwas da.',
    eatenUp: 'Notiert, das war der Rest: {names}.',
    usedUp:
      'Notiert, aufgebraucht: {names}. Sag „erinnere mich, {names} zu kaufen“, wenn du Nachschub brauchst.',
    fridge: 'Das ist in deinem Kühlschrank, das nächste Datum steht oben:',
    expiring: 'Das läuft bald ab oder ist schon abgelaufen:',
    cantJudge:
      'Ob das noch gut ist, kann ich nicht beurteilen. Was über dem Verbrauchsdatum ist, vor allem Fleisch und Fisch, im Zweifel lieber weg damit.',
    nothingExpires: 'In den nächsten Tagen läuft nichts ab.',
    noFood:
      'Dein Kühlschrank ist hier leer. Sag „ich habe Milch und sechs Eier gekauft“, dann notiere ich es.',
    cabinet: 'Das ist in deinem Schrank, was zuerst ausgeht, steht oben:',
    noSupplies: 'Dein Schrank ist hier leer. Sag „leg Shampoo in den Schrank“, dann notiere ich es.',
    onlyWhatMoved:
      'Ich habe nichts geändert. Wenn etwas dazukam oder weg ist, sag mir einfach, was und wie viel, zum Beispiel „wir haben 4 Eier gegessen“.',
    dry: '{place}: {low} bis {high} Grad, und es sollte trocken bleiben.',
    wet: '{place}: {low} bis {high} Grad, und es kann regnen. Nimm einen Schirm mit.',
    here: 'Bei dir',
    tooFar: 'Ich sehe beim Wetter nur sieben Tage voraus. Frag mich kurz davor noch einmal.',
    unmeasured: 'Das weiß ich nicht: Ich sehe nur Temperaturen und Regen.',
    storm: 'Gewitter sind möglich',
    madeUp: 'Dieses Wetter ist ausgedacht: Der Dienst hat keine echte Vorhersage',
  },
  fr: {
    inFridge: 'Noté dans ton frigo : {names}.',
    inCabinet: 'Noté dans ton armoire : {names}.',
    eaten: 'Noté : {names}. Il en reste.',
    eatenUp: 'Noté, il n’y en a plus : {names}.',
    usedUp: 'Noté, c’est fini : {names}. Dis « rappelle-moi d’acheter {names} » s’il t’en faut.',
    fridge: 'Voici ce qu’il y a dans ton frigo, la date la plus proche en haut :',
    expiring: 'Périmé bientôt, ou déjà :',
    cantJudge:
      'Je ne peux pas juger si c’est encore bon. Après la date limite, surtout pour la viande et le poisson : dans le doute, jette-le.',
    nothingExpires: 'Rien ne périme dans les prochains jours.',
    noFood: 'Ton frigo est vide ici. Dis « j’ai acheté du lait et six œufs » et je le note.',
    cabinet: 'Voici ce qu’il y a dans ton armoire, ce qui finit d’abord en haut :',
    noSupplies: 'Ton armoire est vide ici. Dis « mets du shampoing dans l’armoire » et je le note.',
    onlyWhatMoved:
      'Je n’ai rien changé. Si quelque chose est arrivé ou parti, dis-moi simplement quoi et combien, par exemple « on a mangé 4 œufs ».',
    dry: '{place} : de {low} à {high} degrés, et le temps devrait rester sec.',
    wet: '{place} : de {low} à {high} degrés, et il peut pleuvoir. Prends un parapluie.',
    here: 'Chez toi',
    tooFar: 'Je ne vois la météo que sept jours à l’avance. Redemande-moi un peu avant.',
    unmeasured: 'Ça, je ne le sais pas : je ne vois que les températures et la pluie.',
    storm: 'Des orages sont possibles',
    madeUp: 'Cette météo est inventée : le service n’a pas de vraies prévisions',
  },
  es: {
    inFridge: 'Anotado en tu nevera: {names}.',
    inCabinet: 'Anotado en tu armario: {names}.',
    eaten: 'Anotado: {names}. Todavía queda.',
    eatenUp: 'Anotado, ya no queda: {names}.',
    usedUp: 'Anotado, se acabó: {names}. Di «recuérdame comprar {names}» si necesitas más.',
    fridge: 'Esto hay en tu nevera, arriba la fecha más próxima:',
    expiring: 'Esto caduca pronto o ya ha caducado:',
    cantJudge:
      'No puedo juzgar si aún está bueno. Pasada la fecha de caducidad, sobre todo carne y pescado: en caso de duda, tíralo.',
    nothingExpires: 'No caduca nada en los próximos días.',
    noFood: 'Tu nevera está vacía aquí. Di «he comprado leche y seis huevos» y lo anoto.',
    cabinet: 'Esto hay en tu armario, arriba lo que se acaba primero:',
    noSupplies: 'Tu armario está vacío aquí. Di «pon champú en el armario» y lo anoto.',
    onlyWhatMoved:
      'No he cambiado nada. Si algo ha entrado o se ha gastado, dime solo qué y cuánto, por ejemplo «hemos comido 4 huevos».',
    dry: '{place}: de {low} a {high} grados, y no debería llover ni nevar.',
    wet: '{place}: de {low} a {high} grados, y puede llover. Llévate un paraguas.',
    here: 'Donde estás',
    tooFar: 'Solo veo el tiempo de los próximos siete días. Pregúntame otra vez cuando falte menos.',
    unmeasured: 'Eso no lo sé: solo veo la temperatura y la lluvia.',
    storm: 'Puede haber tormentas',
    madeUp: 'Este tiempo es inventado: el servicio no tiene una previsión real',
  },
  it: {
    inFridge: 'Segnato nel tuo frigo: {names}.',
    inCabinet: 'Segnato nel tuo armadio: {names}.',
    eaten: 'Segnato: {names}. Ce n’è ancora.',
    eatenUp: 'Segnato, era l’ultimo: {names}.',
    usedUp: 'Segnato, finito: {names}. Di’ «ricordami di comprare {names}» se te ne serve ancora.',
    fridge: 'Ecco cosa c’è nel tuo frigo, in alto la data più vicina:',
    expiring: 'Scade presto o è già scaduto:',
    cantJudge:
      'Non posso giudicare se è ancora buono. Dopo la data di scadenza, soprattutto carne e pesce: nel dubbio, buttalo.',
    nothingExpires: 'Nei prossimi giorni non scade niente.',
    noFood: 'Qui il tuo frigo è vuoto. Di’ «ho comprato latte e sei uova» e lo segno.',
    cabinet: 'Ecco cosa c’è nel tuo armadio, in alto ciò che finisce prima:',
    noSupplies: 'Qui il tuo armadio è vuoto. Di’ «metti lo shampoo nell’armadio» e lo segno.',
    onlyWhatMoved:
      'Non ho cambiato niente. Se qualcosa è arrivato o finito, dimmi solo che cosa e quanto, per esempio «abbiamo mangiato 4 uova».',
    dry: '{place}: da {low} a {high} gradi, e il tempo dovrebbe restare asciutto.',
    wet: '{place}: da {low} a {high} gradi, e può piovere. Porta un ombrello.',
    here: 'Da te',
    tooFar: 'Vedo il meteo solo dei prossimi sette giorni. Chiedimelo di nuovo quando manca meno.',
    unmeasured: 'Questo non lo so: vedo solo la temperatura e la pioggia.',
    storm: 'Sono possibili temporali',
    madeUp: 'Questo meteo è inventato: il servizio non ha previsioni vere',
  },
  vi: {
    inFridge: 'Mình đã ghi vào tủ lạnh: {names}.',
    inCabinet: 'Mình đã ghi vào tủ đồ: {names}.',
    eaten: 'Đã ghi: {names}. Vẫn còn một ít.',
    eatenUp: 'Đã ghi, hết rồi: {names}.',
    usedUp: 'Đã ghi, dùng hết rồi: {names}. Nói “nhắc mình mua {names}” nếu bạn cần thêm.',
    fridge: 'Tủ lạnh của bạn có những thứ này, ngày gần nhất ở trên:',
    expiring: 'Những thứ này sắp hết hạn hoặc đã hết hạn:',
    cantJudge:
      'Mình không thể biết món đó còn ăn được không. Đã quá hạn sử dụng, nhất là thịt và cá, nếu không chắc thì nên bỏ đi.',
    nothingExpires: 'Vài ngày tới không có gì hết hạn.',
    noFood: 'Tủ lạnh ở đây đang trống. Nói “mình vừa mua sữa và sáu quả trứng”, mình sẽ ghi lại.',
    cabinet: 'Tủ đồ của bạn có những thứ này, sắp hết thì ở trên:',
    noSupplies: 'Tủ đồ ở đây đang trống. Nói “để dầu gội vào tủ đồ”, mình sẽ ghi lại.',
    onlyWhatMoved:
      'Mình chưa đổi gì cả. Nếu có món nào mới mua hoặc đã dùng, bạn chỉ cần nói món gì và bao nhiêu, ví dụ “mình đã ăn 4 quả trứng”.',
    dry: '{place}: từ {low} đến {high} độ, có lẽ trời khô ráo.',
    wet: '{place}: từ {low} đến {high} độ, có thể mưa. Nhớ mang ô nhé.',
    here: 'Chỗ bạn',
    tooFar: 'Mình chỉ xem được thời tiết bảy ngày tới. Gần đến ngày đó bạn hỏi lại nhé.',
    unmeasured: 'Cái đó thì mình không biết: mình chỉ xem được nhiệt độ và mưa.',
    storm: 'Có thể có giông',
    madeUp: 'Thời tiết này là bịa ra: dịch vụ không có dự báo thật',
  },
  ja: {
    inFridge: '冷蔵庫に記録しました：{names}',
    inCabinet: 'キャビネットに記録しました：{names}',
    eaten: '記録しました：{names}。まだ残っています。',
    eatenUp: '記録しました。{names}はこれで最後です。',
    usedUp:
      '記録しました。{names}はもうありません。必要なら「{names}を買うのをリマインド」と言ってください。',
    fridge: '冷蔵庫の中身です。期限が近いものが上です：',
    expiring: '期限が近いもの、もう切れたものです：',
    cantJudge:
      'まだ食べられるかどうかは、私には判断できません。消費期限を過ぎたもの、特に肉や魚は、迷ったら捨ててください。',
    nothingExpires: 'ここ数日で期限が切れるものはありません。',
    noFood: '冷蔵庫にはまだ記録がありません。「牛乳と卵6個を買った」と言えば記録します。',
    cabinet: 'キャビネットの中身です。先になくなるものが上です：',
    noSupplies:
      'キャビネットにはまだ記録がありません。「キャビネットにシャンプーを入れて」と言えば記録します。',
    onlyWhatMoved:
      '何も変えていません。増えたものや減ったものがあれば、「卵を4個食べた」のように、何をいくつかだけ教えてください。',
    dry: '{place}は{low}度から{high}度、お天気は崩れなさそうです。',
    wet: '{place}は{low}度から{high}度、雨が降るかもしれません。傘をどうぞ。',
    here: 'お住まいの地域',
    tooFar: '天気がわかるのは7日先までです。近くなったらまた聞いてください。',
    unmeasured: 'それはわかりません。わかるのは気温と雨だけです。',
    storm: '雷雨のおそれがあります',
    madeUp: 'この天気は架空のものです。このサービスに本物の予報はありません',
  },
  ko: {
    inFridge: '냉장고에 적어 뒀어요: {names}',
    inCabinet: '캐비닛에 적어 뒀어요: {names}',
    eaten: '적어 뒀어요: {names}. 아직 남아 있어요.',
    eatenUp: '적어 뒀어요. 이제 없어요: {names}',
    usedUp: '적어 뒀어요. 다 떨어졌어요: {names}. 필요하면 “{names} 사라고 알려 줘”라고 말해 주세요.',
    fridge: '냉장고에 있는 것들이에요. 기한이 가까운 것이 위에 있어요:',
    expiring: '기한이 곧 끝나거나 이미 지난 것들이에요:',
    cantJudge:
      '아직 먹어도 되는지는 제가 판단할 수 없어요. 소비기한이 지난 것, 특히 고기와 생선은 확실하지 않으면 버리세요.',
    nothingExpires: '며칠 안에 기한이 끝나는 것은 없어요.',
    noFood: '냉장고에 아직 기록이 없어요. “우유랑 계란 6개 샀어”라고 하면 적어 둘게요.',
    cabinet: '캐비닛에 있는 것들이에요. 먼저 떨어질 것이 위에 있어요:',
    noSupplies: '캐비닛에 아직 기록이 없어요. “캐비닛에 샴푸 넣어 줘”라고 하면 적어 둘게요.',
    onlyWhatMoved:
      '아무것도 바꾸지 않았어요. 새로 생기거나 없어진 게 있으면 “계란 4개 먹었어”처럼 무엇이 몇 개인지만 말해 주세요.',
    dry: '{place}: {low}도에서 {high}도, 비나 눈은 안 올 것 같아요.',
    wet: '{place}: {low}도에서 {high}도, 비가 올 수 있어요. 우산 챙기세요.',
    here: '계신 곳',
    tooFar: '날씨는 7일 뒤까지만 알 수 있어요. 그날이 가까워지면 다시 물어봐 주세요.',
    unmeasured: '그건 저도 몰라요. 제가 볼 수 있는 건 기온과 비뿐이에요.',
    storm: '뇌우가 올 수 있어요',
    madeUp: '이 날씨는 지어낸 것이에요. 이 서비스에는 실제 예보가 없어요',
  },
  zh: {
    inFridge: '{names}放进冰箱了。',
    inCabinet: '{names}放进橱柜了。',
    eaten: '记下了：{names}，还有剩。',
    eatenUp: '记下了：冰箱里没有{names}了。',
    usedUp: '记下了：{names}用完了。要我提醒你买吗？说“提醒我买{names}”就好。',
    fridge: '冰箱里有这些，日期最近的在前面：',
    expiring: '这些快到期或已经过期了：',
    cantJudge: '能不能吃，我没法判断。过了保质期的，尤其是肉和鱼，拿不准就扔掉。',
    nothingExpires: '这几天没有东西会到期，放心。',
    noFood: '冰箱里还没有记录。说“我买了牛奶和六个鸡蛋”，我就帮你记下来。',
    cabinet: '橱柜里有这些，最先用完的在前面：',
    noSupplies: '橱柜里还没有记录。说“把洗发水放进橱柜”，我就帮你记下来。',
    onlyWhatMoved: '我什么都没改。如果有东西买回来或吃掉了，直接说是什么、几个就好，例如“吃了4个鸡蛋”。',
    dry: '{place}大约 {low} 到 {high} 度，应该不会有雨雪。',
    wet: '{place}大约 {low} 到 {high} 度，可能会下雨，带把伞吧。',
    here: '你那里',
    tooFar: '我只看得到接下来 7 天的天气，快到那天再问我吧。',
    unmeasured: '这个我不知道，我只看得到气温和下雨。',
    storm: '可能有雷雨',
    madeUp: '这是虚构的天气：这个服务没有真正的气象数据',
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
};
