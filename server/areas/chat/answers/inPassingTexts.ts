import type { Wish } from '../understanding/examples/meanings';
import type { ChatLanguage } from '../understanding/languageOf';

/** Asks whether somebody meant that; a time comes with its brackets. */
export type InPassingTexts = Record<
  | Exclude<Wish, 'food.out' | 'cycle.end' | 'habit.change'>
  | 'bill.cancel'
  | 'dose.back'
  | 'dose.enter'
  | 'dose.unknown'
  | 'dose.next'
  | 'cycle.ask'
  | 'cycle.late'
  | 'cycle.unknown',
  string
>;

const zhTW: InPassingTexts = {
  'task.add': '要把「{title}」放進清單嗎？{when}',
  'task.finish': '「{title}」完成了嗎？',
  'task.remove': '要把「{title}」從清單拿掉嗎？',
  'task.move': '要把「{title}」改到{when}嗎？',
  'food.put': '要記下你買了「{name}」嗎？',
  'food.eat': '要把「{name}」從庫存裡扣掉嗎？',
  'meal.eat': '要把「{name}」記進今天的飲食嗎？',
  'water.drink': '要記下今天喝的水嗎？{name}',
  'dose.take': '「{name}」吃了嗎？我幫你打勾。',
  'bill.add': '要記進你的訂閱嗎？{name}',
  'bill.end': '「{name}」已經退訂了嗎？那我在這裡也記成取消。',
  'bill.cancel': '退訂{name}',
  'goal.add': '要把「{title}」設成目標嗎？{when}',
  'goal.change': '要記在你的目標「{title}」裡嗎？',
  'dose.skip': '好，「{name}」就先不打勾。現在還能不能補吃，請看藥品說明書，或問問藥師。',
  'dose.back': '要把「{name}」改成還沒吃嗎？',
  'dose.plan':
    '吃藥的事我不想用猜的，所以什麼都沒有改。現在要不要吃，請看看藥品說明書，或問問藥師。吃什麼、什麼時候吃，可以到健康的「{name}」裡填。',
  'dose.enter':
    '吃什麼、什麼時候吃，可以到健康的「{name}」裡填。吃藥的事我不想用猜的，所以還沒有存任何內容。',
  'dose.unknown':
    '這個藥不在你的用藥清單裡，所以沒有可以打勾的。不過今天再問我，我還記得你說過的話。可以到健康的「{name}」裡加上。',
  'dose.next': '太好了！現在還沒有要打勾的，「{title}」下一次是{when}。',
  'sleep.note': '睡眠我沒辦法自己記，它來自手機的健康資料。連接之後，每晚的睡眠會出現在健康的「{name}」裡。',
  'cycle.begin': '要記進你的週期嗎？{name}',
  'cycle.ask': '下次月經大概{when}開始。',
  'cycle.late': '照推算{when}就該來了，這次晚了一點。',
  'cycle.unknown': '我還不知道你的週期。跟我說上次月經是哪天來的，例如「月經昨天來了」，我就能推算。',
  'habit.done': '要幫「{title}」打卡嗎？（{when}）',
  'habit.add': '要把「{title}」設成習慣嗎？{when}',
  'focus.start': '要開始計時嗎？{name}',
  'note.keep': '要我記住嗎？「{name}」',
};

export const IN_PASSING_TEXTS: Record<ChatLanguage, InPassingTexts> = {
  en: {
    'task.add': 'Shall I put “{title}” on your list{when}?',
    'task.finish': 'Does that tick off “{title}”?',
    'task.remove': 'Shall I take “{title}” off your list?',
    'task.move': 'Shall I move “{title}” to {when}?',
    'food.put': 'Shall I note that you bought “{name}”?',
    'food.eat': 'Shall I take “{name}” out of your supplies?',
    'meal.eat': 'Shall I log this meal: {name}?',
    'water.drink': 'Shall I log it: {name}?',
    'dose.take': 'Have you taken “{name}”? I’ll tick it off.',
    'bill.add': 'Shall I note it with your subscriptions: {name}?',
    'bill.end': 'Have you cancelled “{name}”? Then I’ll end it here, too.',
    'bill.cancel': 'Cancel {name}',
    'goal.add': 'Shall I make “{title}” a goal{when}?',
    'goal.change': 'Shall I note that with your goal “{title}”?',
    'dose.skip':
      'Okay, “{name}” stays unticked. Whether to take it later, check the leaflet or ask your pharmacy.',
    'dose.back': 'Shall I mark “{name}” as not taken?',
    'dose.plan':
      'With medicine I don’t want to guess, so I’ve changed nothing. Whether to take something now, check the leaflet or ask your pharmacy. What you take, and when, belongs in Health under “{name}”.',
    'dose.enter':
      'What you take, and when, belongs in Health under “{name}”. With medicine I don’t want to guess, so nothing is saved yet.',
    'dose.unknown':
      'That isn’t among your medicines, so there is nothing to tick off. But ask me later today, and I’ll know what you told me. You can add it in Health under “{name}”.',
    'dose.next': 'Good! There’s nothing to tick off yet: “{title}” comes next {when}.',
    'sleep.note':
      'Sleep I can’t write down myself: it comes from your phone’s health data. Once that is connected, your nights show up in Health under “{name}”.',
    'cycle.begin': 'Shall I note it in your cycle: {name}?',
    'cycle.ask': 'Your next period is likely to begin {when}.',
    'cycle.late': 'Your period was due {when}, so it is a little late.',
    'cycle.unknown':
      'I don’t know your cycle yet. Tell me when your last period began, such as “my period started yesterday”, and I can work it out.',
    'habit.done': 'Shall I check in “{title}” for {when}?',
    'habit.add': 'Shall I make “{title}” a habit{when}?',
    'focus.start': 'Shall I start the timer: {name}?',
    'note.keep': 'Shall I remember that: “{name}”?',
  },
  de: {
    'task.add': 'Soll ich „{title}“ auf deine Liste setzen{when}?',
    'task.finish': 'Ist damit „{title}“ erledigt?',
    'task.remove': 'Soll ich „{title}“ von deiner Liste nehmen?',
    'task.move': 'Soll ich „{title}“ verschieben: {when}?',
    'food.put': 'Soll ich notieren, dass du „{name}“ gekauft hast?',
    'food.eat': 'Soll ich „{name}“ aus deinen Vorräten nehmen?',
    'meal.eat': 'Soll ich diese Mahlzeit eintragen: {name}?',
    'water.drink': 'Soll ich das eintragen: {name}?',
    'dose.take': 'Hast du „{name}“ genommen? Dann hake ich es ab.',
    'bill.add': 'Soll ich das bei deinen Abos notieren: {name}?',
    'bill.end': 'Hast du „{name}“ gekündigt? Dann beende ich es auch hier.',
    'bill.cancel': '{name} kündigen',
    'goal.add': 'Soll ich „{title}“ als Ziel aufnehmen{when}?',
    'goal.change': 'Soll ich das bei deinem Ziel „{title}“ notieren?',
    'dose.skip':
      'Gut, „{name}“ bleibt offen. Ob es jetzt noch geht, steht im Beipackzettel, oder frag deine Apotheke.',
    'dose.back': 'Soll ich „{name}“ als nicht genommen vermerken?',
    'dose.plan':
      'Bei Medikamenten will ich nicht raten, deshalb habe ich nichts geändert. Ob du jetzt etwas nehmen sollst, steht im Beipackzettel, oder frag deine Apotheke. Was du wann nimmst, gehört bei Gesundheit unter „{name}“.',
    'dose.enter':
      'Was du wann nimmst, gehört bei Gesundheit unter „{name}“. Bei Medikamenten will ich nicht raten, deshalb ist noch nichts eingetragen.',
    'dose.unknown':
      'Das steht nicht bei deinen Medikamenten, deshalb gibt es nichts abzuhaken. Aber frag mich heute ruhig danach, ich weiß noch, was du mir gesagt hast. Du kannst es bei Gesundheit unter „{name}“ eintragen.',
    'dose.next': 'Gut! Abzuhaken ist noch nichts, „{title}“ kommt als Nächstes: {when}.',
    'sleep.note':
      'Schlaf kann ich nicht selbst eintragen: Er kommt aus den Gesundheitsdaten deines Handys. Sind die verbunden, stehen deine Nächte bei Gesundheit unter „{name}“.',
    'cycle.begin': 'Soll ich das in deinem Zyklus notieren: {name}?',
    'cycle.ask': 'Deine nächste Periode kommt voraussichtlich: {when}.',
    'cycle.late': 'Deine Periode war schon fällig: {when}. Sie ist also etwas spät dran.',
    'cycle.unknown':
      'Ich kenne deinen Zyklus noch nicht. Sag mir, wann deine letzte Periode begann, zum Beispiel „meine Periode kam gestern“, dann kann ich es ausrechnen.',
    'habit.done': 'Soll ich „{title}“ für {when} abhaken?',
    'habit.add': 'Soll ich „{title}“ als Gewohnheit anlegen{when}?',
    'focus.start': 'Soll ich den Timer starten: {name}?',
    'note.keep': 'Soll ich mir das merken: „{name}“?',
  },
  fr: {
    'task.add': 'Je mets « {title} » sur ta liste{when} ?',
    'task.finish': 'Ça veut dire que « {title} » est fait ?',
    'task.remove': 'J’enlève « {title} » de ta liste ?',
    'task.move': 'Je déplace « {title} » : {when} ?',
    'food.put': 'Je note que tu as acheté « {name} » ?',
    'food.eat': 'J’enlève « {name} » de tes réserves ?',
    'meal.eat': 'Je note ce repas : {name} ?',
    'water.drink': 'Je le note : {name} ?',
    'dose.take': 'Tu as pris « {name} » ? Je le coche.',
    'bill.add': 'Je le note dans tes abonnements : {name} ?',
    'bill.end': 'Tu as résilié « {name} » ? Alors je l’arrête ici aussi.',
    'bill.cancel': 'Résilier {name}',
    'goal.add': 'J’en fais un objectif : « {title} »{when} ?',
    'goal.change': 'Je le note avec ton objectif « {title} » ?',
    'dose.skip':
      'D’accord, « {name} » reste non coché. Pour savoir si on peut encore le prendre, regarde la notice ou demande à ta pharmacie.',
    'dose.back': 'Je note « {name} » comme non pris ?',
    'dose.plan':
      'Avec les médicaments, je ne veux rien deviner, donc je n’ai rien changé. Pour savoir s’il faut prendre quelque chose maintenant, regarde la notice ou demande à ta pharmacie. Ce que tu prends, et quand, se note dans Santé, sous « {name} ».',
    'dose.enter':
      'Ce que tu prends, et quand, se note dans Santé, sous « {name} ». Avec les médicaments, je ne veux rien deviner : rien n’est encore enregistré.',
    'dose.unknown':
      'Ce n’est pas dans tes médicaments, il n’y a donc rien à cocher. Mais demande-moi plus tard dans la journée : je saurai ce que tu m’as dit. Tu peux l’ajouter dans Santé, sous « {name} ».',
    'dose.next': 'Très bien ! Il n’y a encore rien à cocher, « {title} » revient : {when}.',
    'sleep.note':
      'Le sommeil, je ne peux pas le noter moi-même : il vient des données de santé de ton téléphone. Une fois connectées, tes nuits s’affichent dans Santé, sous « {name} ».',
    'cycle.begin': 'Je le note dans ton cycle : {name} ?',
    'cycle.ask': 'Tes prochaines règles devraient arriver : {when}.',
    'cycle.late': 'Tes règles étaient attendues : {when}. Elles ont donc un peu de retard.',
    'cycle.unknown':
      'Je ne connais pas encore ton cycle. Dis-moi quand tes dernières règles ont commencé, par exemple « j’ai mes règles depuis hier », et je pourrai le calculer.',
    'habit.done': 'Je coche « {title} » pour {when} ?',
    'habit.add': 'J’en fais une habitude : « {title} »{when} ?',
    'focus.start': 'Je lance le minuteur : {name} ?',
    'note.keep': 'Je retiens ça : « {name} » ?',
  },
  es: {
    'task.add': '¿Pongo «{title}» en tu lista{when}?',
    'task.finish': '¿Entonces «{title}» está hecho?',
    'task.remove': '¿Quito «{title}» de tu lista?',
    'task.move': '¿Cambio «{title}»: {when}?',
    'food.put': '¿Anoto que has comprado «{name}»?',
    'food.eat': '¿Quito «{name}» de tus provisiones?',
    'meal.eat': '¿Anoto esta comida: {name}?',
    'water.drink': '¿Lo anoto: {name}?',
    'dose.take': '¿Has tomado «{name}»? Lo marco.',
    'bill.add': '¿Lo anoto en tus suscripciones: {name}?',
    'bill.end': '¿Has cancelado «{name}»? Entonces lo doy por terminado aquí también.',
    'bill.cancel': 'Cancelar {name}',
    'goal.add': '¿Lo convierto en una meta: «{title}»{when}?',
    'goal.change': '¿Lo anoto en tu meta «{title}»?',
    'dose.skip':
      'Vale, «{name}» queda sin marcar. Para saber si aún puedes tomarlo, mira el prospecto o pregunta en tu farmacia.',
    'dose.back': '¿Marco «{name}» como no tomado?',
    'dose.plan':
      'Con las medicinas no quiero adivinar, así que no he cambiado nada. Para saber si debes tomar algo ahora, mira el prospecto o pregunta en tu farmacia. Lo que tomas, y cuándo, va en Salud, en «{name}».',
    'dose.enter':
      'Lo que tomas, y cuándo, va en Salud, en «{name}». Con las medicinas no quiero adivinar, así que aún no he guardado nada.',
    'dose.unknown':
      'No está entre tus medicinas, así que no hay nada que marcar. Pero pregúntame hoy más tarde y sabré lo que me has dicho. Puedes añadirla en Salud, en «{name}».',
    'dose.next': '¡Muy bien! Aún no hay nada que marcar, «{title}» toca de nuevo: {when}.',
    'sleep.note':
      'El sueño no puedo apuntarlo yo: viene de los datos de salud de tu móvil. Cuando estén conectados, verás tus noches en Salud, en «{name}».',
    'cycle.begin': '¿Lo anoto en tu ciclo: {name}?',
    'cycle.ask': 'Tu próxima regla llegará probablemente: {when}.',
    'cycle.late': 'Tu regla ya tocaba: {when}. Va con un poco de retraso.',
    'cycle.unknown':
      'Aún no conozco tu ciclo. Dime cuándo empezó tu última regla, por ejemplo «ayer me vino la regla», y podré calcularlo.',
    'habit.done': '¿Marco «{title}» ({when})?',
    'habit.add': '¿Lo convierto en un hábito: «{title}»{when}?',
    'focus.start': '¿Pongo el temporizador: {name}?',
    'note.keep': '¿Lo recuerdo: «{name}»?',
  },
  it: {
    'task.add': 'Metto «{title}» nella tua lista{when}?',
    'task.finish': 'Quindi «{title}» è fatto?',
    'task.remove': 'Tolgo «{title}» dalla tua lista?',
    'task.move': 'Sposto «{title}»: {when}?',
    'food.put': 'Segno che hai comprato «{name}»?',
    'food.eat': 'Tolgo «{name}» dalle tue scorte?',
    'meal.eat': 'Segno questo pasto: {name}?',
    'water.drink': 'Lo segno: {name}?',
    'dose.take': 'Hai preso «{name}»? Lo spunto.',
    'bill.add': 'Lo segno tra i tuoi abbonamenti: {name}?',
    'bill.end': 'Hai disdetto «{name}»? Allora lo chiudo anche qui.',
    'bill.cancel': 'Disdire {name}',
    'goal.add': 'Ne faccio un obiettivo: «{title}»{when}?',
    'goal.change': 'Lo segno nel tuo obiettivo «{title}»?',
    'dose.skip':
      'Va bene, «{name}» resta da spuntare. Se si può ancora prendere, lo dice il foglietto illustrativo o la farmacia.',
    'dose.back': 'Segno «{name}» come non preso?',
    'dose.plan':
      'Con le medicine non voglio tirare a indovinare, quindi non ho cambiato niente. Per sapere se prendere qualcosa adesso, guarda il foglietto illustrativo o chiedi in farmacia. Cosa prendi, e quando, va in Salute, in «{name}».',
    'dose.enter':
      'Cosa prendi, e quando, va in Salute, in «{name}». Con le medicine non voglio tirare a indovinare, quindi non ho ancora salvato niente.',
    'dose.unknown':
      'Non è tra i tuoi farmaci, quindi non c’è niente da segnare. Ma se me lo chiedi più tardi oggi, saprò cosa mi hai detto. Puoi aggiungerlo in Salute, in «{name}».',
    'dose.next': 'Bene! Per ora non c’è niente da spuntare, «{title}» torna: {when}.',
    'sleep.note':
      'Il sonno non posso segnarlo io: arriva dai dati sulla salute del tuo telefono. Una volta collegati, trovi le tue notti in Salute, in «{name}».',
    'cycle.begin': 'Lo segno nel tuo ciclo: {name}?',
    'cycle.ask': 'Il prossimo ciclo dovrebbe arrivare: {when}.',
    'cycle.late': 'Il ciclo era previsto: {when}. È un po’ in ritardo.',
    'cycle.unknown':
      'Non conosco ancora il tuo ciclo. Dimmi quando è iniziato l’ultimo, per esempio «ieri mi è arrivato il ciclo», e potrò calcolarlo.',
    'habit.done': 'Segno «{title}» per {when}?',
    'habit.add': 'Ne faccio un’abitudine: «{title}»{when}?',
    'focus.start': 'Faccio partire il timer: {name}?',
    'note.keep': 'Me lo ricordo: «{name}»?',
  },
  vi: {
    'task.add': 'Mình thêm “{title}” vào danh sách nhé{when}?',
    'task.finish': 'Vậy là “{title}” xong rồi phải không?',
    'task.remove': 'Mình bỏ “{title}” khỏi danh sách nhé?',
    'task.move': 'Mình dời “{title}” sang {when} nhé?',
    'food.put': 'Mình ghi lại là bạn đã mua “{name}” nhé?',
    'food.eat': 'Mình trừ “{name}” khỏi đồ trong nhà nhé?',
    'meal.eat': 'Mình ghi bữa này nhé: {name}?',
    'water.drink': 'Mình ghi lại nhé: {name}?',
    'dose.take': 'Bạn uống “{name}” rồi phải không? Mình đánh dấu nhé.',
    'bill.add': 'Mình ghi vào các gói đăng ký nhé: {name}?',
    'bill.end': 'Bạn đã hủy “{name}” rồi phải không? Vậy mình cũng kết thúc nó ở đây.',
    'bill.cancel': 'Hủy {name}',
    'goal.add': 'Mình đặt “{title}” làm mục tiêu nhé{when}?',
    'goal.change': 'Mình ghi lại vào mục tiêu “{title}” của bạn nhé?',
    'dose.skip':
      'Được rồi, “{name}” vẫn để trống nhé. Còn uống bù được không thì bạn xem tờ hướng dẫn hoặc hỏi dược sĩ.',
    'dose.back': 'Mình ghi “{name}” là chưa uống nhé?',
    'dose.plan':
      'Với thuốc thì mình không muốn đoán, nên mình chưa thay đổi gì cả. Giờ có nên uống hay không, bạn xem tờ hướng dẫn hoặc hỏi dược sĩ nhé. Uống gì và lúc nào thì nhập trong Sức khỏe, mục “{name}”.',
    'dose.enter':
      'Uống gì và lúc nào thì nhập trong Sức khỏe, mục “{name}” nhé. Với thuốc thì mình không muốn đoán, nên chưa lưu gì cả.',
    'dose.unknown':
      'Thuốc này chưa có trong danh sách của bạn nên mình không có gì để đánh dấu. Nhưng hôm nay bạn cứ hỏi lại, mình vẫn nhớ điều bạn đã nói. Bạn thêm trong Sức khỏe, mục “{name}” nhé.',
    'dose.next': 'Tốt quá! Giờ chưa có gì để đánh dấu, “{title}” lần tới là {when} nhé.',
    'sleep.note':
      'Giấc ngủ thì mình không tự ghi được, nó lấy từ dữ liệu sức khỏe trên điện thoại. Kết nối xong, bạn sẽ thấy từng đêm trong Sức khỏe, mục “{name}” nhé.',
    'cycle.begin': 'Mình ghi vào chu kỳ của bạn nhé: {name}?',
    'cycle.ask': 'Kỳ kinh tới của bạn, dự kiến: {when}.',
    'cycle.late': 'Kỳ kinh của bạn dự kiến từ: {when}. Lần này hơi trễ một chút.',
    'cycle.unknown':
      'Mình chưa biết chu kỳ của bạn. Cho mình biết kỳ kinh gần nhất bắt đầu hôm nào, ví dụ “hôm qua mình tới tháng”, rồi mình tính cho nhé.',
    'habit.done': 'Mình điểm danh “{title}” cho {when} nhé?',
    'habit.add': 'Mình đặt “{title}” làm thói quen nhé{when}?',
    'focus.start': 'Mình bấm giờ nhé: {name}?',
    'note.keep': 'Mình nhớ giúp nhé: “{name}”?',
  },
  ja: {
    'task.add': '「{title}」をリストに入れましょうか？{when}',
    'task.finish': '「{title}」は完了にしましょうか？',
    'task.remove': '「{title}」をリストから外しましょうか？',
    'task.move': '「{title}」を{when}に変えましょうか？',
    'food.put': '「{name}」を買ったと記録しましょうか？',
    'food.eat': '「{name}」を在庫から引きましょうか？',
    'meal.eat': 'この食事を記録しましょうか？{name}',
    'water.drink': '記録しましょうか？{name}',
    'dose.take': '「{name}」は飲みましたか？チェックを入れますね。',
    'bill.add': 'サブスクに書いておきましょうか？{name}',
    'bill.end': '「{name}」はもう解約しましたか？こちらでも終了にしますね。',
    'bill.cancel': '{name}を解約する',
    'goal.add': '「{title}」を目標にしましょうか？{when}',
    'goal.change': '目標「{title}」に書いておきましょうか？',
    'dose.skip':
      'わかりました。「{name}」はチェックなしのままにします。今から飲んでいいかは、説明書を見るか、薬局で聞いてください。',
    'dose.back': '「{name}」を「まだ飲んでいない」に戻しましょうか？',
    'dose.plan':
      'お薬のことは推測したくないので、何も変更していません。今飲んでいいかは、説明書を見るか、薬局で聞いてください。何をいつ飲むかは、ヘルスの「{name}」から入力できます。',
    'dose.enter':
      '何をいつ飲むかは、ヘルスの「{name}」から入力できます。お薬のことは推測したくないので、まだ何も保存していません。',
    'dose.unknown':
      'お薬の一覧にないので、チェックは付けていません。でも今日のうちに聞いてくれれば、話してくれたことをお答えします。ヘルスの「{name}」から追加できます。',
    'dose.next': 'いいですね！今チェックするものはありません。「{title}」の次は{when}です。',
    'sleep.note':
      '睡眠は私からは記録できず、スマホのヘルスケアデータから取り込まれます。連携すると、ヘルスの「{name}」に毎晩の睡眠が出ますよ。',
    'cycle.begin': '周期に記録しましょうか？{name}',
    'cycle.ask': '次の生理は{when}ごろの予定です。',
    'cycle.late': '生理の予定日は{when}ごろでした。少し遅れています。',
    'cycle.unknown':
      'まだ周期がわかりません。「昨日生理が来た」のように前回の開始日を教えてくれれば、計算します。',
    'habit.done': '「{title}」に{when}のチェックを入れましょうか？',
    'habit.add': '「{title}」を習慣にしましょうか？{when}',
    'focus.start': 'タイマーを始めましょうか？ {name}',
    'note.keep': '覚えておきましょうか？「{name}」',
  },
  ko: {
    'task.add': '‘{title}’ 목록에 넣을까요?{when}',
    'task.finish': '그럼 ‘{title}’ 완료로 할까요?',
    'task.remove': '‘{title}’ 목록에서 뺄까요?',
    'task.move': '‘{title}’ 시간을 바꿀까요? ({when})',
    'food.put': '‘{name}’ 산 걸로 적어 둘까요?',
    'food.eat': '‘{name}’ 재고에서 뺄까요?',
    'meal.eat': '이 식사를 기록할까요? {name}',
    'water.drink': '기록할까요? {name}',
    'dose.take': '‘{name}’ 드셨어요? 체크해 둘게요.',
    'bill.add': '구독에 적어 둘까요? {name}',
    'bill.end': '‘{name}’ 해지하셨어요? 그럼 여기서도 끝낼게요.',
    'bill.cancel': '{name} 해지하기',
    'goal.add': '‘{title}’ 목표로 정할까요?{when}',
    'goal.change': '목표 ‘{title}’에 적어 둘까요?',
    'dose.skip':
      '알겠어요, ‘{name}’ 체크하지 않고 둘게요. 지금 먹어도 되는지는 설명서를 보거나 약국에 물어보세요.',
    'dose.back': '‘{name}’ 안 먹은 걸로 바꿔 둘까요?',
    'dose.plan':
      '약은 짐작하고 싶지 않아서 아무것도 바꾸지 않았어요. 지금 먹어도 되는지는 설명서를 보거나 약국에 물어보세요. 무엇을 언제 먹는지는 건강의 ‘{name}’에서 입력할 수 있어요.',
    'dose.enter':
      '무엇을 언제 먹는지는 건강의 ‘{name}’에서 입력할 수 있어요. 약은 짐작하고 싶지 않아서 아직 아무것도 저장하지 않았어요.',
    'dose.unknown':
      '복용 목록에 없는 약이라 체크할 게 없어요. 그래도 오늘 다시 물어보시면 말씀하신 걸 알려 드릴게요. 건강의 ‘{name}’에서 추가할 수 있어요.',
    'dose.next': '잘했어요! 지금은 체크할 게 없어요. ‘{title}’ 다음은 {when}이에요.',
    'sleep.note':
      '수면은 제가 직접 적을 수 없고, 휴대폰의 건강 데이터에서 가져와요. 연결해 두면 건강의 ‘{name}’에서 매일 밤 수면을 볼 수 있어요.',
    'cycle.begin': '주기에 적어 둘까요? {name}',
    'cycle.ask': '다음 생리 예정일은 {when}이에요.',
    'cycle.late': '생리 예정일은 {when}이었어요. 조금 늦어지고 있네요.',
    'cycle.unknown':
      '아직 주기를 몰라요. “어제 생리 시작됐어”처럼 지난 생리 시작일을 알려 주면 계산해 줄게요.',
    'habit.done': '‘{title}’ {when} 체크할까요?',
    'habit.add': '‘{title}’ 습관으로 만들까요?{when}',
    'focus.start': '타이머를 시작할까요? {name}',
    'note.keep': '기억해 둘까요? ‘{name}’',
  },
  zh: {
    'task.add': '要把“{title}”放进清单吗？{when}',
    'task.finish': '“{title}”完成了吗？',
    'task.remove': '要把“{title}”从清单拿掉吗？',
    'task.move': '要把“{title}”改到{when}吗？',
    'food.put': '要记下你买了“{name}”吗？',
    'food.eat': '要把“{name}”从库存里扣掉吗？',
    'meal.eat': '要记下这顿饭吗？{name}',
    'water.drink': '要记下今天喝的水吗？{name}',
    'dose.take': '“{name}”吃了吗？我帮你打勾。',
    'bill.add': '要记进你的订阅吗？{name}',
    'bill.end': '“{name}”已经退订了吗？那我在这里也记成取消。',
    'bill.cancel': '退订{name}',
    'goal.add': '要把“{title}”定为目标吗？{when}',
    'goal.change': '要记在你的目标“{title}”里吗？',
    'dose.skip': '好，“{name}”就先不打勾。现在还能不能补吃，请看药品说明书，或者问问药师。',
    'dose.back': '要把“{name}”改成没吃吗？',
    'dose.plan':
      '吃药的事我不想靠猜，所以什么都没有改。现在要不要吃，请看看药品说明书，或者问问药师。吃什么、什么时候吃，可以在健康的“{name}”里填写。',
    'dose.enter':
      '吃什么、什么时候吃，可以在健康的“{name}”里填写。吃药的事我不想靠猜，所以还没有保存任何内容。',
    'dose.unknown':
      '这个药不在你的用药清单里，所以没有可以打勾的。不过今天再问我，我还记得你说过的话。可以在健康的“{name}”里加上。',
    'dose.next': '太好了！现在还没有要打勾的，“{title}”下一次是{when}。',
    'sleep.note': '睡眠我没法自己记，它来自手机的健康数据。连接之后，每晚的睡眠会出现在健康的“{name}”里。',
    'cycle.begin': '要记进你的周期吗？{name}',
    'cycle.ask': '下次月经大概{when}开始。',
    'cycle.late': '按推算{when}就该来了，这次晚了一点。',
    'cycle.unknown': '我还不知道你的周期。告诉我上次月经是哪天来的，比如“昨天来月经了”，我就能推算。',
    'habit.done': '要给“{title}”打卡吗？（{when}）',
    'habit.add': '要把“{title}”设为习惯吗？{when}',
    'focus.start': '要开始计时吗？{name}',
    'note.keep': '要我记住吗？“{name}”',
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
};
