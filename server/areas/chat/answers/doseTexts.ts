import type { ChatLanguage } from '../understanding/languageOf';

interface DoseTexts {
  /** Nothing was ticked off or said of it. */
  unsaid: string;
  /** What whoever doubts a dose does, whatever is known of it. */
  unsure: string;
  /** Somebody has left a dose out, or not taken it yet. */
  leftOut: string;
  /** Below it stands what they told of what they take, new or changed. */
  toPlan: string;
  /** Its button ticks it off. */
  take: string;
  /** Nobody here knows whether two are too many, or it is too late for one. */
  askPharmacy: string;
  /** Where the plan of a medicine belongs. */
  toEnter: string;
}

const zhTW: DoseTexts = {
  take: '「{name}」吃了嗎？我幫你打勾。',
  askPharmacy:
    '吃藥的事我不想用猜的，所以什麼都沒有改。現在要不要吃，請看看藥品說明書，或問問藥師。吃什麼、什麼時候吃，可以到健康的「{name}」裡填。',
  toEnter: '吃什麼、什麼時候吃，可以到健康的「{name}」裡填。吃藥的事我不想用猜的，所以還沒有存任何內容。',
  unsaid: '這個我不知道：你沒有跟我說過，也沒有打勾。',
  unsure: '不確定的話先別再吃，數一數剩下幾顆，或問問藥師。下次吃完跟我說一聲，我就能告訴你。',
  leftOut: '好，「{name}」就先不打勾。現在還能不能補吃，請看藥品說明書，或問問藥師。',
  toPlan: '要這樣記進你的用藥計畫嗎？',
};

/** What people hear who tell that they took their medicine, or ask whether they did. */
export const DOSE_TEXTS: Record<ChatLanguage, DoseTexts> = {
  en: {
    take: 'Have you taken “{name}”? I’ll tick it off.',
    askPharmacy:
      'With medicine I don’t want to guess, so I’ve changed nothing. Whether to take something now, check the leaflet or ask your pharmacy. What you take, and when, belongs in Health under “{name}”.',
    toEnter:
      'What you take, and when, belongs in Health under “{name}”. With medicine I don’t want to guess, so nothing is saved yet.',
    unsaid: 'That I don’t know: you haven’t told me, and nothing is ticked off.',
    unsure:
      'If you aren’t sure, take no second one: count what is left in the pack, or ask your pharmacy. Tell me when you take it, and I’ll know next time.',
    leftOut:
      'Okay, “{name}” stays unticked. Whether to take it later, check the leaflet or ask your pharmacy.',
    toPlan: 'Shall I save it like this in your medicines?',
  },
  de: {
    take: 'Hast du „{name}“ genommen? Dann hake ich es ab.',
    askPharmacy:
      'Bei Medikamenten will ich nicht raten, deshalb habe ich nichts geändert. Ob du jetzt etwas nehmen sollst, steht im Beipackzettel, oder frag deine Apotheke. Was du wann nimmst, gehört bei Gesundheit unter „{name}“.',
    toEnter:
      'Was du wann nimmst, gehört bei Gesundheit unter „{name}“. Bei Medikamenten will ich nicht raten, deshalb ist noch nichts eingetragen.',
    unsaid: 'Das weiß ich nicht: Du hast mir nichts davon gesagt, und abgehakt ist auch nichts.',
    unsure:
      'Wenn du unsicher bist, nimm keine zweite: Zähl nach, was in der Packung noch da ist, oder frag in der Apotheke. Sag mir, wenn du sie nimmst, dann weiß ich es beim nächsten Mal.',
    leftOut:
      'Gut, „{name}“ bleibt offen. Ob es jetzt noch geht, steht im Beipackzettel, oder frag deine Apotheke.',
    toPlan: 'Soll ich das so bei deinen Medikamenten eintragen?',
  },
  fr: {
    take: 'Tu as pris « {name} » ? Je le coche.',
    askPharmacy:
      'Avec les médicaments, je ne veux rien deviner, donc je n’ai rien changé. Pour savoir s’il faut prendre quelque chose maintenant, regarde la notice ou demande à ta pharmacie. Ce que tu prends, et quand, se note dans Santé, sous « {name} ».',
    toEnter:
      'Ce que tu prends, et quand, se note dans Santé, sous « {name} ». Avec les médicaments, je ne veux rien deviner : rien n’est encore enregistré.',
    unsaid: 'Ça, je ne le sais pas : tu ne m’en as rien dit, et rien n’est coché.',
    unsure:
      'Dans le doute, n’en reprends pas : compte ce qui reste dans la boîte, ou demande à ta pharmacie. Dis-le-moi quand tu le prends, et je le saurai la prochaine fois.',
    leftOut:
      'D’accord, « {name} » reste non coché. Pour savoir si on peut encore le prendre, regarde la notice ou demande à ta pharmacie.',
    toPlan: 'Je le note comme ça dans tes médicaments ?',
  },
  es: {
    take: '¿Has tomado «{name}»? Lo marco.',
    askPharmacy:
      'Con las medicinas no quiero adivinar, así que no he cambiado nada. Para saber si debes tomar algo ahora, mira el prospecto o pregunta en tu farmacia. Lo que tomas, y cuándo, va en Salud, en «{name}».',
    toEnter:
      'Lo que tomas, y cuándo, va en Salud, en «{name}». Con las medicinas no quiero adivinar, así que aún no he guardado nada.',
    unsaid: 'Eso no lo sé: no me has dicho nada y no hay nada marcado.',
    unsure:
      'Si tienes dudas, no tomes otra: cuenta las que quedan en la caja o pregunta en la farmacia. Dímelo cuando la tomes y la próxima vez lo sabré.',
    leftOut:
      'Vale, «{name}» queda sin marcar. Para saber si aún puedes tomarlo, mira el prospecto o pregunta en tu farmacia.',
    toPlan: '¿Lo guardo así en tus medicamentos?',
  },
  it: {
    take: 'Hai preso «{name}»? Lo spunto.',
    askPharmacy:
      'Con le medicine non voglio tirare a indovinare, quindi non ho cambiato niente. Per sapere se prendere qualcosa adesso, guarda il foglietto illustrativo o chiedi in farmacia. Cosa prendi, e quando, va in Salute, in «{name}».',
    toEnter:
      'Cosa prendi, e quando, va in Salute, in «{name}». Con le medicine non voglio tirare a indovinare, quindi non ho ancora salvato niente.',
    unsaid: 'Questo non lo so: non me ne hai parlato e non c’è niente di spuntato.',
    unsure:
      'Se hai dubbi, non prenderne un’altra: conta quelle rimaste nella scatola o chiedi in farmacia. Dimmelo quando la prendi, e la prossima volta lo saprò.',
    leftOut:
      'Va bene, «{name}» resta da spuntare. Se si può ancora prendere, lo dice il foglietto illustrativo o la farmacia.',
    toPlan: 'Lo salvo così tra i tuoi farmaci?',
  },
  vi: {
    take: 'Bạn uống “{name}” rồi phải không? Mình đánh dấu nhé.',
    askPharmacy:
      'Với thuốc thì mình không muốn đoán, nên mình chưa thay đổi gì cả. Giờ có nên uống hay không, bạn xem tờ hướng dẫn hoặc hỏi dược sĩ nhé. Uống gì và lúc nào thì nhập trong Sức khỏe, mục “{name}”.',
    toEnter:
      'Uống gì và lúc nào thì nhập trong Sức khỏe, mục “{name}” nhé. Với thuốc thì mình không muốn đoán, nên chưa lưu gì cả.',
    unsaid: 'Cái này mình không biết: bạn chưa nói với mình, và cũng chưa có gì được đánh dấu.',
    unsure:
      'Nếu không chắc thì bạn đừng uống thêm: hãy đếm số thuốc còn lại trong hộp hoặc hỏi dược sĩ. Lần sau uống xong bạn nói mình một tiếng, mình sẽ nhớ.',
    leftOut:
      'Được rồi, “{name}” vẫn để trống nhé. Còn uống bù được không thì bạn xem tờ hướng dẫn hoặc hỏi dược sĩ.',
    toPlan: 'Mình lưu thế này vào danh sách thuốc của bạn nhé?',
  },
  ja: {
    take: '「{name}」は飲みましたか？チェックを入れますね。',
    askPharmacy:
      'お薬のことは推測したくないので、何も変更していません。今飲んでいいかは、説明書を見るか、薬局で聞いてください。何をいつ飲むかは、ヘルスの「{name}」から入力できます。',
    toEnter:
      '何をいつ飲むかは、ヘルスの「{name}」から入力できます。お薬のことは推測したくないので、まだ何も保存していません。',
    unsaid: 'それはわかりません。飲んだという話は聞いていなくて、チェックも付いていません。',
    unsure:
      'はっきりしないときは重ねて飲まず、残りの数を数えるか、薬局に聞いてください。飲んだときに教えてくれれば、次はお答えできます。',
    leftOut:
      'わかりました。「{name}」はチェックなしのままにします。今から飲んでいいかは、説明書を見るか、薬局で聞いてください。',
    toPlan: 'お薬をこのように登録しますか？',
  },
  ko: {
    take: '‘{name}’ 드셨어요? 체크해 둘게요.',
    askPharmacy:
      '약은 짐작하고 싶지 않아서 아무것도 바꾸지 않았어요. 지금 먹어도 되는지는 설명서를 보거나 약국에 물어보세요. 무엇을 언제 먹는지는 건강의 ‘{name}’에서 입력할 수 있어요.',
    toEnter:
      '무엇을 언제 먹는지는 건강의 ‘{name}’에서 입력할 수 있어요. 약은 짐작하고 싶지 않아서 아직 아무것도 저장하지 않았어요.',
    unsaid: '그건 모르겠어요. 드셨다는 말을 들은 적도 없고 체크된 것도 없어요.',
    unsure:
      '확실하지 않으면 한 번 더 드시지 말고, 남은 개수를 세어 보거나 약국에 물어보세요. 드실 때 말해 주시면 다음엔 알려 드릴게요.',
    leftOut:
      '알겠어요, ‘{name}’ 체크하지 않고 둘게요. 지금 먹어도 되는지는 설명서를 보거나 약국에 물어보세요.',
    toPlan: '복약 계획에 이렇게 저장할까요?',
  },
  zh: {
    take: '“{name}”吃了吗？我帮你打勾。',
    askPharmacy:
      '吃药的事我不想靠猜，所以什么都没有改。现在要不要吃，请看看药品说明书，或者问问药师。吃什么、什么时候吃，可以在健康的“{name}”里填写。',
    toEnter: '吃什么、什么时候吃，可以在健康的“{name}”里填写。吃药的事我不想靠猜，所以还没有保存任何内容。',
    unsaid: '这个我不知道：你没有跟我说过，也没有打勾。',
    unsure: '不确定的话先别再吃，数一数还剩几片，或者问问药师。下次吃完跟我说一声，我就能告诉你。',
    leftOut: '好，“{name}”就先不打勾。现在还能不能补吃，请看药品说明书，或者问问药师。',
    toPlan: '要这样记进你的用药计划吗？',
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
};
