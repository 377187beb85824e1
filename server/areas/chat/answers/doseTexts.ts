import type { ChatLanguage } from '../understanding/languageOf';

interface DoseTexts {
  /** It was ticked off on the list, at `{when}`. */
  ticked: string;
  /** What they have said of it themselves, letter by letter. */
  said: string;
  /** Nothing was ticked off or said of it. */
  unsaid: string;
  /** What whoever doubts a dose does, whatever is known of it. */
  unsure: string;
  /** Below it stands what they told of what they take, new or changed. */
  toPlan: string;
  /** How somebody tells plainly that they took theirs, as the assistant hears it. */
  told: string;
  /** Somebody wants to stop the reminders of a medicine that has none; its plan stays. */
  noReminder: string;
}

const zhTW: DoseTexts = {
  told: '藥吃了',
  noReminder: '「{name}」沒有設提醒，所以不會響。藥還在你的用藥計畫裡，可以到健康的「{place}」裡修改或停用。',
  ticked: '有，「{title}」已經打勾了（{when}）。',
  said: '你跟我說過（{when}）：「{words}」',
  unsaid: '這個我不知道：你沒有跟我說過，也沒有打勾。',
  unsure: '不確定的話先別再吃，數一數剩下幾顆，或問問藥師。下次吃完跟我說一聲，我就能告訴你。',
  toPlan: '要這樣記進你的用藥計畫嗎？',
};

/** What people hear who tell that they took their medicine, or ask whether they did. */
export const DOSE_TEXTS: Record<ChatLanguage, DoseTexts> = {
  en: {
    told: 'took my pill',
    noReminder:
      '“{name}” has no reminder, so none will ring. The medicine itself is still in your plan; you can change or end it in Health under “{place}”.',
    ticked: 'Yes, “{title}” is ticked off ({when}).',
    said: 'You told me ({when}): “{words}”',
    unsaid: 'That I don’t know: you haven’t told me, and nothing is ticked off.',
    unsure:
      'If you aren’t sure, take no second one: count what is left in the pack, or ask your pharmacy. Tell me when you take it, and I’ll know next time.',
    toPlan: 'Shall I save it like this in your medicines?',
  },
  de: {
    told: 'tablette genommen',
    noReminder:
      'Für „{name}“ ist keine Erinnerung gestellt, es klingelt also nichts. Das Medikament selbst steht weiter in deinem Plan; ändern oder beenden kannst du es bei Gesundheit unter „{place}“.',
    ticked: 'Ja, „{title}“ ist abgehakt ({when}).',
    said: 'Du hast mir gesagt ({when}): „{words}“',
    unsaid: 'Das weiß ich nicht: Du hast mir nichts davon gesagt, und abgehakt ist auch nichts.',
    unsure:
      'Wenn du unsicher bist, nimm keine zweite: Zähl nach, was in der Packung noch da ist, oder frag in der Apotheke. Sag mir, wenn du sie nimmst, dann weiß ich es beim nächsten Mal.',
    toPlan: 'Soll ich das so bei deinen Medikamenten eintragen?',
  },
  fr: {
    told: 'cachet pris',
    noReminder:
      '« {name} » n’a pas de rappel, donc rien ne sonnera. Le médicament reste dans ton plan ; tu peux le modifier ou l’arrêter dans Santé, sous « {place} ».',
    ticked: 'Oui, « {title} » est coché ({when}).',
    said: 'Tu m’as dit ({when}) : « {words} »',
    unsaid: 'Ça, je ne le sais pas : tu ne m’en as rien dit, et rien n’est coché.',
    unsure:
      'Dans le doute, n’en reprends pas : compte ce qui reste dans la boîte, ou demande à ta pharmacie. Dis-le-moi quand tu le prends, et je le saurai la prochaine fois.',
    toPlan: 'Je le note comme ça dans tes médicaments ?',
  },
  es: {
    told: 'me tomé la pastilla',
    noReminder:
      '«{name}» no tiene recordatorio, así que no sonará nada. La medicina sigue en tu plan; puedes cambiarla o quitarla en Salud, en «{place}».',
    ticked: 'Sí, «{title}» está marcado ({when}).',
    said: 'Me dijiste ({when}): «{words}»',
    unsaid: 'Eso no lo sé: no me has dicho nada y no hay nada marcado.',
    unsure:
      'Si tienes dudas, no tomes otra: cuenta las que quedan en la caja o pregunta en la farmacia. Dímelo cuando la tomes y la próxima vez lo sabré.',
    toPlan: '¿Lo guardo así en tus medicamentos?',
  },
  it: {
    told: 'ho preso la pastiglia',
    noReminder:
      '«{name}» non ha promemoria, quindi non suonerà nulla. La medicina resta nel tuo piano; puoi cambiarla o toglierla in Salute, in «{place}».',
    ticked: 'Sì, «{title}» è spuntato ({when}).',
    said: 'Mi hai detto ({when}): «{words}»',
    unsaid: 'Questo non lo so: non me ne hai parlato e non c’è niente di spuntato.',
    unsure:
      'Se hai dubbi, non prenderne un’altra: conta quelle rimaste nella scatola o chiedi in farmacia. Dimmelo quando la prendi, e la prossima volta lo saprò.',
    toPlan: 'Lo salvo così tra i tuoi farmaci?',
  },
  vi: {
    told: 'mình uống thuốc rồi',
    noReminder:
      '“{name}” chưa có lời nhắc nào, nên sẽ không có chuông. Thuốc vẫn còn trong kế hoạch của bạn; bạn có thể sửa hoặc bỏ nó trong Sức khỏe, mục “{place}”.',
    ticked: 'Rồi, “{title}” đã được đánh dấu ({when}).',
    said: 'Bạn đã nói với mình ({when}): “{words}”',
    unsaid: 'Cái này mình không biết: bạn chưa nói với mình, và cũng chưa có gì được đánh dấu.',
    unsure:
      'Nếu không chắc thì bạn đừng uống thêm: hãy đếm số thuốc còn lại trong hộp hoặc hỏi dược sĩ. Lần sau uống xong bạn nói mình một tiếng, mình sẽ nhớ.',
    toPlan: 'Mình lưu thế này vào danh sách thuốc của bạn nhé?',
  },
  ja: {
    told: '薬飲んだ',
    noReminder:
      '「{name}」のリマインダーは設定されていないので、通知は来ません。お薬の予定はそのまま残っています。変更や削除は、ヘルスの「{place}」からできます。',
    ticked: 'はい、「{title}」はチェック済みです（{when}）。',
    said: 'こう話してくれました（{when}）：「{words}」',
    unsaid: 'それはわかりません。飲んだという話は聞いていなくて、チェックも付いていません。',
    unsure:
      'はっきりしないときは重ねて飲まず、残りの数を数えるか、薬局に聞いてください。飲んだときに教えてくれれば、次はお答えできます。',
    toPlan: 'お薬をこのように登録しますか？',
  },
  ko: {
    told: '약 먹었어',
    noReminder:
      '‘{name}’에는 설정된 알림이 없어서 울리지 않아요. 약은 복약 계획에 그대로 있고, 건강의 ‘{place}’에서 바꾸거나 끝낼 수 있어요.',
    ticked: '네, ‘{title}’ 체크되어 있어요 ({when}).',
    said: '이렇게 말해 주셨어요 ({when}): ‘{words}’',
    unsaid: '그건 모르겠어요. 드셨다는 말을 들은 적도 없고 체크된 것도 없어요.',
    unsure:
      '확실하지 않으면 한 번 더 드시지 말고, 남은 개수를 세어 보거나 약국에 물어보세요. 드실 때 말해 주시면 다음엔 알려 드릴게요.',
    toPlan: '복약 계획에 이렇게 저장할까요?',
  },
  zh: {
    told: '药吃了',
    noReminder: '“{name}”没有设提醒，所以不会响。药还在你的用药计划里，可以在健康的“{place}”里修改或停用。',
    ticked: '吃了，“{title}”已经打勾了（{when}）。',
    said: '你跟我说过（{when}）：“{words}”',
    unsaid: '这个我不知道：你没有跟我说过，也没有打勾。',
    unsure: '不确定的话先别再吃，数一数还剩几片，或者问问药师。下次吃完跟我说一声，我就能告诉你。',
    toPlan: '要这样记进你的用药计划吗？',
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
};
