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
}

const zhTW: DoseTexts = {
  unsaid: '這個我不知道：你沒有跟我說過，也沒有打勾。',
  unsure: '不確定的話先別再吃，數一數剩下幾顆，或問問藥師。下次吃完跟我說一聲，我就能告訴你。',
  leftOut: '好，「{name}」就先不打勾。現在還能不能補吃，請看藥品說明書，或問問藥師。',
  toPlan: '要這樣記進你的用藥計畫嗎？',
};

/** What people hear who tell that they took their medicine, or ask whether they did. */
export const DOSE_TEXTS: Record<ChatLanguage, DoseTexts> = {
  en: {
    unsaid: 'That I don’t know: you haven’t told me, and nothing is ticked off.',
    unsure:
      'If you aren’t sure, take no second one: count what is left in the pack, or ask your pharmacy. Tell me when you take it, and I’ll know next time.',
    leftOut:
      'Okay, “{name}” stays unticked. Whether to take it later, check the leaflet or ask your pharmacy.',
    toPlan: 'Shall I save it like this in your medicines?',
  },
  de: {
    unsaid: 'Das weiß ich nicht: Du hast mir nichts davon gesagt, und abgehakt ist auch nichts.',
    unsure:
      'Wenn du unsicher bist, nimm keine zweite: Zähl nach, was in der Packung noch da ist, oder frag in der Apotheke. Sag mir, wenn du sie nimmst, dann weiß ich es beim nächsten Mal.',
    leftOut:
      'Gut, „{name}“ bleibt offen. Ob es jetzt noch geht, steht im Beipackzettel, oder frag deine Apotheke.',
    toPlan: 'Soll ich das so bei deinen Medikamenten eintragen?',
  },
  fr: {
    unsaid: 'Ça, je ne le sais pas : tu ne m’en as rien dit, et rien n’est coché.',
    unsure:
      'Dans le doute, n’en reprends pas : compte ce qui reste dans la boîte, ou demande à ta pharmacie. Dis-le-moi quand tu le prends, et je le saurai la prochaine fois.',
    leftOut:
      'D’accord, « {name} » reste non coché. Pour savoir si on peut encore le prendre, regarde la notice ou demande à ta pharmacie.',
    toPlan: 'Je le note comme ça dans tes médicaments ?',
  },
  es: {
    unsaid: 'Eso no lo sé: no me has dicho nada y no hay nada marcado.',
    unsure:
      'Si tienes dudas, no tomes otra: cuenta las que quedan en la caja o pregunta en la farmacia. Dímelo cuando la tomes y la próxima vez lo sabré.',
    leftOut:
      'Vale, «{name}» queda sin marcar. Para saber si aún puedes tomarlo, mira el prospecto o pregunta en tu farmacia.',
    toPlan: '¿Lo guardo así en tus medicamentos?',
  },
  it: {
    unsaid: 'Questo non lo so: non me ne hai parlato e non c’è niente di spuntato.',
    unsure:
      'Se hai dubbi, non prenderne un’altra: conta quelle rimaste nella scatola o chiedi in farmacia. Dimmelo quando la prendi, e la prossima volta lo saprò.',
    leftOut:
      'Va bene, «{name}» resta da spuntare. Se si può ancora prendere, lo dice il foglietto illustrativo o la farmacia.',
    toPlan: 'Lo salvo così tra i tuoi farmaci?',
  },
  vi: {
    unsaid: 'Cái này mình không biết: bạn chưa nói với mình, và cũng chưa có gì được đánh dấu.',
    unsure:
      'Nếu không chắc thì bạn đừng uống thêm: hãy đếm số thuốc còn lại trong hộp hoặc hỏi dược sĩ. Lần sau uống xong bạn nói mình một tiếng, mình sẽ nhớ.',
    leftOut:
      'Được rồi, “{name}” vẫn để trống nhé. Còn uống bù được không thì bạn xem tờ hướng dẫn hoặc hỏi dược sĩ.',
    toPlan: 'Mình lưu thế này vào danh sách thuốc của bạn nhé?',
  },
  ja: {
    unsaid: 'それはわかりません。飲んだという話は聞いていなくて、チェックも付いていません。',
    unsure:
      'はっきりしないときは重ねて飲まず、残りの数を数えるか、薬局に聞いてください。飲んだときに教えてくれれば、次はお答えできます。',
    leftOut:
      'わかりました。「{name}」はチェックなしのままにします。今から飲んでいいかは、説明書を見るか、薬局で聞いてください。',
    toPlan: 'お薬をこのように登録しますか？',
  },
  ko: {
    unsaid: '그건 모르겠어요. 드셨다는 말을 들은 적도 없고 체크된 것도 없어요.',
    unsure:
      '확실하지 않으면 한 번 더 드시지 말고, 남은 개수를 세어 보거나 약국에 물어보세요. 드실 때 말해 주시면 다음엔 알려 드릴게요.',
    leftOut:
      '알겠어요, ‘{name}’ 체크하지 않고 둘게요. 지금 먹어도 되는지는 설명서를 보거나 약국에 물어보세요.',
    toPlan: '복약 계획에 이렇게 저장할까요?',
  },
  zh: {
    unsaid: '这个我不知道：你没有跟我说过，也没有打勾。',
    unsure: '不确定的话先别再吃，数一数还剩几片，或者问问药师。下次吃完跟我说一声，我就能告诉你。',
    leftOut: '好，“{name}”就先不打勾。现在还能不能补吃，请看药品说明书，或者问问药师。',
    toPlan: '要这样记进你的用药计划吗？',
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
};
