import type { ChatLanguage } from '../understanding/languageOf';

export type InPassingTexts = Record<
  | 'task.finish'
  | 'task.remove'
  | 'task.move'
  | 'dose.take'
  | 'dose.plan'
  | 'dose.enter'
  | 'bill.cancel'
  | 'sleep.note'
  | 'cycle.ask'
  | 'cycle.late'
  | 'cycle.unknown',
  string
>;

const zhTW: InPassingTexts = {
  'task.finish': '「{title}」完成了嗎？',
  'task.remove': '要把「{title}」從清單拿掉嗎？',
  'task.move': '要把「{title}」改到{when}嗎？',
  'dose.take': '「{name}」吃了嗎？我幫你打勾。',
  'bill.cancel': '退訂{name}',
  'dose.plan':
    '吃藥的事我不想用猜的，所以什麼都沒有改。現在要不要吃，請看看藥品說明書，或問問藥師。吃什麼、什麼時候吃，可以到健康的「{name}」裡填。',
  'dose.enter':
    '吃什麼、什麼時候吃，可以到健康的「{name}」裡填。吃藥的事我不想用猜的，所以還沒有存任何內容。',
  'sleep.note': '睡眠我沒辦法自己記，它來自手機的健康資料。連接之後，每晚的睡眠會出現在健康的「{name}」裡。',
  'cycle.ask': '下次月經大概{when}開始。',
  'cycle.late': '照推算{when}就該來了，這次晚了一點。',
  'cycle.unknown': '我還不知道你的週期。跟我說上次月經是哪天來的，例如「月經昨天來了」，我就能推算。',
};

export const IN_PASSING_TEXTS: Record<ChatLanguage, InPassingTexts> = {
  en: {
    'task.finish': 'Does that tick off “{title}”?',
    'task.remove': 'Shall I take “{title}” off your list?',
    'task.move': 'Shall I move “{title}” to {when}?',
    'dose.take': 'Have you taken “{name}”? I’ll tick it off.',
    'bill.cancel': 'Cancel {name}',
    'dose.plan':
      'With medicine I don’t want to guess, so I’ve changed nothing. Whether to take something now, check the leaflet or ask your pharmacy. What you take, and when, belongs in Health under “{name}”.',
    'dose.enter':
      'What you take, and when, belongs in Health under “{name}”. With medicine I don’t want to guess, so nothing is saved yet.',
    'sleep.note':
      'Sleep I can’t write down myself: it comes from your phone’s health data. Once that is connected, your nights show up in Health under “{name}”.',
    'cycle.ask': 'Your next period is likely to begin {when}.',
    'cycle.late': 'Your period was due {when}, so it is a little late.',
    'cycle.unknown':
      'I don’t know your cycle yet. Tell me when your last period began, such as “my period started yesterday”, and I can work it out.',
  },
  de: {
    'task.finish': 'Ist damit „{title}“ erledigt?',
    'task.remove': 'Soll ich „{title}“ von deiner Liste nehmen?',
    'task.move': 'Soll ich „{title}“ verschieben: {when}?',
    'dose.take': 'Hast du „{name}“ genommen? Dann hake ich es ab.',
    'bill.cancel': '{name} kündigen',
    'dose.plan':
      'Bei Medikamenten will ich nicht raten, deshalb habe ich nichts geändert. Ob du jetzt etwas nehmen sollst, steht im Beipackzettel, oder frag deine Apotheke. Was du wann nimmst, gehört bei Gesundheit unter „{name}“.',
    'dose.enter':
      'Was du wann nimmst, gehört bei Gesundheit unter „{name}“. Bei Medikamenten will ich nicht raten, deshalb ist noch nichts eingetragen.',
    'sleep.note':
      'Schlaf kann ich nicht selbst eintragen: Er kommt aus den Gesundheitsdaten deines Handys. Sind die verbunden, stehen deine Nächte bei Gesundheit unter „{name}“.',
    'cycle.ask': 'Deine nächste Periode kommt voraussichtlich: {when}.',
    'cycle.late': 'Deine Periode war schon fällig: {when}. Sie ist also etwas spät dran.',
    'cycle.unknown':
      'Ich kenne deinen Zyklus noch nicht. Sag mir, wann deine letzte Periode begann, zum Beispiel „meine Periode kam gestern“, dann kann ich es ausrechnen.',
  },
  fr: {
    'task.finish': 'Ça veut dire que « {title} » est fait ?',
    'task.remove': 'J’enlève « {title} » de ta liste ?',
    'task.move': 'Je déplace « {title} » : {when} ?',
    'dose.take': 'Tu as pris « {name} » ? Je le coche.',
    'bill.cancel': 'Résilier {name}',
    'dose.plan':
      'Avec les médicaments, je ne veux rien deviner, donc je n’ai rien changé. Pour savoir s’il faut prendre quelque chose maintenant, regarde la notice ou demande à ta pharmacie. Ce que tu prends, et quand, se note dans Santé, sous « {name} ».',
    'dose.enter':
      'Ce que tu prends, et quand, se note dans Santé, sous « {name} ». Avec les médicaments, je ne veux rien deviner : rien n’est encore enregistré.',
    'sleep.note':
      'Le sommeil, je ne peux pas le noter moi-même : il vient des données de santé de ton téléphone. Une fois connectées, tes nuits s’affichent dans Santé, sous « {name} ».',
    'cycle.ask': 'Tes prochaines règles devraient arriver : {when}.',
    'cycle.late': 'Tes règles étaient attendues : {when}. Elles ont donc un peu de retard.',
    'cycle.unknown':
      'Je ne connais pas encore ton cycle. Dis-moi quand tes dernières règles ont commencé, par exemple « j’ai mes règles depuis hier », et je pourrai le calculer.',
  },
  es: {
    'task.finish': '¿Entonces «{title}» está hecho?',
    'task.remove': '¿Quito «{title}» de tu lista?',
    'task.move': '¿Cambio «{title}»: {when}?',
    'dose.take': '¿Has tomado «{name}»? Lo marco.',
    'bill.cancel': 'Cancelar {name}',
    'dose.plan':
      'Con las medicinas no quiero adivinar, así que no he cambiado nada. Para saber si debes tomar algo ahora, mira el prospecto o pregunta en tu farmacia. Lo que tomas, y cuándo, va en Salud, en «{name}».',
    'dose.enter':
      'Lo que tomas, y cuándo, va en Salud, en «{name}». Con las medicinas no quiero adivinar, así que aún no he guardado nada.',
    'sleep.note':
      'El sueño no puedo apuntarlo yo: viene de los datos de salud de tu móvil. Cuando estén conectados, verás tus noches en Salud, en «{name}».',
    'cycle.ask': 'Tu próxima regla llegará probablemente: {when}.',
    'cycle.late': 'Tu regla ya tocaba: {when}. Va con un poco de retraso.',
    'cycle.unknown':
      'Aún no conozco tu ciclo. Dime cuándo empezó tu última regla, por ejemplo «ayer me vino la regla», y podré calcularlo.',
  },
  it: {
    'task.finish': 'Quindi «{title}» è fatto?',
    'task.remove': 'Tolgo «{title}» dalla tua lista?',
    'task.move': 'Sposto «{title}»: {when}?',
    'dose.take': 'Hai preso «{name}»? Lo spunto.',
    'bill.cancel': 'Disdire {name}',
    'dose.plan':
      'Con le medicine non voglio tirare a indovinare, quindi non ho cambiato niente. Per sapere se prendere qualcosa adesso, guarda il foglietto illustrativo o chiedi in farmacia. Cosa prendi, e quando, va in Salute, in «{name}».',
    'dose.enter':
      'Cosa prendi, e quando, va in Salute, in «{name}». Con le medicine non voglio tirare a indovinare, quindi non ho ancora salvato niente.',
    'sleep.note':
      'Il sonno non posso segnarlo io: arriva dai dati sulla salute del tuo telefono. Una volta collegati, trovi le tue notti in Salute, in «{name}».',
    'cycle.ask': 'Il prossimo ciclo dovrebbe arrivare: {when}.',
    'cycle.late': 'Il ciclo era previsto: {when}. È un po’ in ritardo.',
    'cycle.unknown':
      'Non conosco ancora il tuo ciclo. Dimmi quando è iniziato l’ultimo, per esempio «ieri mi è arrivato il ciclo», e potrò calcolarlo.',
  },
  vi: {
    'task.finish': 'Vậy là “{title}” xong rồi phải không?',
    'task.remove': 'Mình bỏ “{title}” khỏi danh sách nhé?',
    'task.move': 'Mình dời “{title}” sang {when} nhé?',
    'dose.take': 'Bạn uống “{name}” rồi phải không? Mình đánh dấu nhé.',
    'bill.cancel': 'Hủy {name}',
    'dose.plan':
      'Với thuốc thì mình không muốn đoán, nên mình chưa thay đổi gì cả. Giờ có nên uống hay không, bạn xem tờ hướng dẫn hoặc hỏi dược sĩ nhé. Uống gì và lúc nào thì nhập trong Sức khỏe, mục “{name}”.',
    'dose.enter':
      'Uống gì và lúc nào thì nhập trong Sức khỏe, mục “{name}” nhé. Với thuốc thì mình không muốn đoán, nên chưa lưu gì cả.',
    'sleep.note':
      'Giấc ngủ thì mình không tự ghi được, nó lấy từ dữ liệu sức khỏe trên điện thoại. Kết nối xong, bạn sẽ thấy từng đêm trong Sức khỏe, mục “{name}” nhé.',
    'cycle.ask': 'Kỳ kinh tới của bạn, dự kiến: {when}.',
    'cycle.late': 'Kỳ kinh của bạn dự kiến từ: {when}. Lần này hơi trễ một chút.',
    'cycle.unknown':
      'Mình chưa biết chu kỳ của bạn. Cho mình biết kỳ kinh gần nhất bắt đầu hôm nào, ví dụ “hôm qua mình tới tháng”, rồi mình tính cho nhé.',
  },
  ja: {
    'task.finish': '「{title}」は完了にしましょうか？',
    'task.remove': '「{title}」をリストから外しましょうか？',
    'task.move': '「{title}」を{when}に変えましょうか？',
    'dose.take': '「{name}」は飲みましたか？チェックを入れますね。',
    'bill.cancel': '{name}を解約する',
    'dose.plan':
      'お薬のことは推測したくないので、何も変更していません。今飲んでいいかは、説明書を見るか、薬局で聞いてください。何をいつ飲むかは、ヘルスの「{name}」から入力できます。',
    'dose.enter':
      '何をいつ飲むかは、ヘルスの「{name}」から入力できます。お薬のことは推測したくないので、まだ何も保存していません。',
    'sleep.note':
      '睡眠は私からは記録できず、スマホのヘルスケアデータから取り込まれます。連携すると、ヘルスの「{name}」に毎晩の睡眠が出ますよ。',
    'cycle.ask': '次の生理は{when}ごろの予定です。',
    'cycle.late': '生理の予定日は{when}ごろでした。少し遅れています。',
    'cycle.unknown':
      'まだ周期がわかりません。「昨日生理が来た」のように前回の開始日を教えてくれれば、計算します。',
  },
  ko: {
    'task.finish': '그럼 ‘{title}’ 완료로 할까요?',
    'task.remove': '‘{title}’ 목록에서 뺄까요?',
    'task.move': '‘{title}’ 시간을 바꿀까요? ({when})',
    'dose.take': '‘{name}’ 드셨어요? 체크해 둘게요.',
    'bill.cancel': '{name} 해지하기',
    'dose.plan':
      '약은 짐작하고 싶지 않아서 아무것도 바꾸지 않았어요. 지금 먹어도 되는지는 설명서를 보거나 약국에 물어보세요. 무엇을 언제 먹는지는 건강의 ‘{name}’에서 입력할 수 있어요.',
    'dose.enter':
      '무엇을 언제 먹는지는 건강의 ‘{name}’에서 입력할 수 있어요. 약은 짐작하고 싶지 않아서 아직 아무것도 저장하지 않았어요.',
    'sleep.note':
      '수면은 제가 직접 적을 수 없고, 휴대폰의 건강 데이터에서 가져와요. 연결해 두면 건강의 ‘{name}’에서 매일 밤 수면을 볼 수 있어요.',
    'cycle.ask': '다음 생리 예정일은 {when}이에요.',
    'cycle.late': '생리 예정일은 {when}이었어요. 조금 늦어지고 있네요.',
    'cycle.unknown':
      '아직 주기를 몰라요. “어제 생리 시작됐어”처럼 지난 생리 시작일을 알려 주면 계산해 줄게요.',
  },
  zh: {
    'task.finish': '“{title}”完成了吗？',
    'task.remove': '要把“{title}”从清单拿掉吗？',
    'task.move': '要把“{title}”改到{when}吗？',
    'dose.take': '“{name}”吃了吗？我帮你打勾。',
    'bill.cancel': '退订{name}',
    'dose.plan':
      '吃药的事我不想靠猜，所以什么都没有改。现在要不要吃，请看看药品说明书，或者问问药师。吃什么、什么时候吃，可以在健康的“{name}”里填写。',
    'dose.enter':
      '吃什么、什么时候吃，可以在健康的“{name}”里填写。吃药的事我不想靠猜，所以还没有保存任何内容。',
    'sleep.note': '睡眠我没法自己记，它来自手机的健康数据。连接之后，每晚的睡眠会出现在健康的“{name}”里。',
    'cycle.ask': '下次月经大概{when}开始。',
    'cycle.late': '按推算{when}就该来了，这次晚了一点。',
    'cycle.unknown': '我还不知道你的周期。告诉我上次月经是哪天来的，比如“昨天来月经了”，我就能推算。',
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
};
