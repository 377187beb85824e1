/*
 * Holds what the chat says about meals, medicines, sleep and the menstrual cycle, in each chat
 * language. A meal is first entered as a guess and then corrected or taken out in further
 * messages. A medicine is never guessed: the chat asks for name, amount, times and days, confirms
 * the plan, and then takes changes to it. Sleep and cycle are only told about, from data that
 * comes from elsewhere. The sentences are templates, and deciding which one applies and filling
 * its gaps happens outside this table.
 */
import type { ChatLanguage } from '../understanding/languageOf';

/**
 * The gaps are `{foods}` and `{kcal}` for meals, `{name}` and `{plan}` for medicines, and `{when}`
 * for the cycle; in `sleepNote`, `{name}` is something else, an entry in Health. The compiler
 * checks that each sentence exists, but not its gaps. One gap can occur several times: `planOther`
 * names the medicine three times in English, so filling only the first would leave two braces to
 * be read. Several sentences put a full stop right behind `{plan}`, so the plan itself must not
 * end in one.
 */
interface HealthTexts {
  /** The parts of a usual meal. */
  rice: string;
  /**
   * One of the three words that can fill `{foods}` in `guessed`. They land in the middle of a
   * sentence, so they are written as they would be there: small in English, with a capital in
   * German, where nouns have one. Both Chinese sets say chicken breast, the others just chicken.
   */
  chicken: string;
  /**
   * The three parts are separate words and not one phrase, so that a part can be corrected alone.
   * `mealUnclear` relies on it with its example of eating only half the rice: the rice in that
   * example is the food named by `rice`, and if the usual meal is changed, the example should
   * change with it in each language.
   */
  salad: string;
  /** It can't see the photos, and has entered a usual meal. */
  guessed: string;
  /** The meal stands so now. */
  meal: string;
  /**
   * Has no gap and doesn't repeat which meal it was. It reports something that is done, so it
   * belongs after the removal and not before it.
   */
  mealGone: string;
  /**
   * Offers three ways to correct a meal, each with an example: what it was, how much of it, or the
   * calories outright. The examples are there to be imitated, so each has to be something the chat
   * can take in: two eggs and toast replaces the foods, half the rice changes an amount, and 300
   * kcal sets the energy without naming any food.
   */
  mealUnclear: string;
  /** It can't see the photos, and asks for all. */
  askAll: string;
  /**
   * Comes first among the questions for a single detail, because `askDosage`, `askTimes` and
   * `askDays` all carry `{name}` and can't be put before it is known. It has no gap itself. In
   * English it says only "it", so it makes sense only where the talk is already about a medicine.
   */
  askName: string;
  /**
   * Asks for the amount of one intake, not of a whole day: "1 tablet" at 8:00 and 20:00 makes two
   * tablets a day. It tells people that not knowing is a fine answer, so a plan must be able to
   * exist without an amount, and the question must not be repeated after that answer.
   */
  askDosage: string;
  /**
   * Asks for times of day only; which weekdays is the matter of `askDays`. The examples use the
   * 24-hour clock, where 20:00 can't be mistaken for the morning, whereas a bare 8 could mean
   * either. Two times in one answer are welcome, as the example shows.
   */
  askTimes: string;
  /** They take it, but not each day. */
  askDays: string;
  /**
   * Repeats the plan as it was understood and asks for a look at the package. That request
   * matters: the chat can't read the photo, so the plan rests on what was typed, and a slip such
   * as 500 mg for 50 mg would be noticed only there. It also shows how to change the plan, so the
   * next message may well be a correction and not a new topic.
   */
  added: string;
  /**
   * With the same `{plan}` gap as `added`, filled with the plan as it stands after the change and
   * not as it was before. Showing it again lets somebody see that "2 tablets" changed the amount
   * and left the times alone. The request to check the package isn't repeated.
   */
  changed: string;
  /**
   * For a plan that was deleted as a whole. Where only one of its doses is to go, the plan lives
   * on, and `askDose` may have to find out first which one is meant. The sentence has no gap, so
   * it doesn't say which medicine the plan was for.
   */
  planGone: string;
  /**
   * For a message that couldn't be understood as a change. Its examples cover how often, at what
   * times and how much. It differs from `planHolds`, where the wish may be clear but has no place
   * in a plan, and from `planOther`, where it concerns another medicine; those two also say
   * outright that nothing was changed, which this one doesn't.
   */
  planUnclear: string;
  /** "Remove 8", of a plan with a dose in the morning and one in the evening. */
  askDose: string;
  /** There was more than a plan can hold, such as an end or an exception. */
  planHolds: string;
  /** Another medicine was named; until this one is named again, no amount or time is taken for it. */
  planOther: string;
  /**
   * Explains why sleep can't be entered by chat and where it shows up instead. `{name}` is the
   * title of that entry in Health, so it should be the very words somebody sees there in the same
   * language, or they will look for it in vain. `planOther` points to a place in Health as well,
   * but has its title written into the sentence, so a renamed button has to be changed there by
   * hand.
   */
  sleepNote: string;
  /**
   * A forecast, and worded as one. `{when}` is run into the sentence in English, Chinese, Japanese
   * and Korean, while German, French, Spanish, Italian and Vietnamese put it behind a colon, where
   * a date or a word such as "tomorrow" fits without a preposition. For English it must bring its
   * own: "on May 3" works after "begin", a bare "May 3" less so.
   */
  cycleNext: string;
  /**
   * Takes the place of `cycleNext` once the expected day has passed without a new period. `{when}`
   * is then a day gone by: expected on the 3rd and asked on the 5th, it names the 3rd. The
   * sentence concludes from it that the period is late, so it would be wrong for a day that is
   * still to come.
   */
  cycleLate: string;
  /**
   * For when there is no start of a period to reckon from, so neither a coming day nor a missed
   * one can be named. It has no gap and asks for a single date, the beginning of the last period,
   * and promises a forecast from that alone. The quoted example gives the day as "yesterday", so
   * such relative days have to be understood as well as dates.
   */
  cycleUnknown: string;
}

/**
 * The shared object behind `zh-TW` and `zh-HK`; it stands above the table because that reads it
 * while it is built. Its sentences come in another order than in the interface, which changes
 * nothing, since they are looked up by name. The medicine sentences differ from `zh` in more than
 * the characters, so after a change to one of the two, the other has to be reworded by hand, above
 * all where it says what a plan can hold.
 */
const zhTW: HealthTexts = {
  sleepNote: '睡眠我沒辦法自己記，它來自手機的健康資料。連接之後，每晚的睡眠會出現在健康的「{name}」裡。',
  cycleNext: '下次月經大概{when}開始。',
  cycleLate: '照推算{when}就該來了，這次晚了一點。',
  cycleUnknown: '我還不知道你的週期。跟我說上次月經是哪天來的，例如「月經昨天來了」，我就能推算。',
  rice: '白飯',
  chicken: '雞胸肉',
  salad: '沙拉',
  guessed:
    '我看不到照片裡的內容，所以先記了一餐常見的份量：{foods}，約 {kcal} kcal。告訴我你吃了什麼就好，例如「兩個蛋和吐司」或「300 kcal」。',
  meal: '記下來了：{foods}，約 {kcal} kcal。',
  mealGone: '好，這一餐刪掉了。',
  mealUnclear:
    '我還不太確定。可以說吃了什麼（「兩個蛋和吐司」）、吃了多少（「飯只吃一半」），或直接說熱量（「300 kcal」）。',
  askAll:
    '我讀不到照片上的字，為了安全起見想先問你：這個藥叫什麼？一次吃多少？什麼時候吃？例如「維生素D，1 片，早上 8 點」。',
  askName: '這個藥叫什麼名字呢？',
  askDosage: '{name} 一次吃多少？例如「1 片」或「500 mg」。不確定的話說「不知道」就好。',
  askTimes: '{name} 什麼時候吃？例如「每天 8 點和 20 點」。',
  askDays: '{name} 是星期幾吃？例如「星期一和星期四」。',
  added: '已加入用藥計畫：{plan}。請對照包裝確認一下。想改的話直接說，例如「改成一天兩次」。',
  changed: '改好了：{plan}。',
  planGone: '好，這個用藥計畫刪掉了。',
  planUnclear: '我還不太確定要改什麼。可以說「改成一天兩次」、「每天 8 點和 21 點」或「2 片」。',
  askDose: '你說的是哪一次？告訴我時間就好，例如「20:00」。',
  planHolds:
    '我什麼都沒改：用藥計畫裡只能記名稱、一個用量、時間和星期幾。請這樣告訴我，例如「1 片，8 點和 20 點」。',
  planOther:
    '我什麼都沒改：這個計畫只記 {name}，每種藥要分開記。其他的藥請到健康的「新增用藥」新增。想改 {name} 的話，請連名字一起說，例如「{name} 20:00」。',
};

/** What the assistant says while it enters meals and medicines. It can't see photos, and says so. */
export const HEALTH_TEXTS: Record<ChatLanguage, HealthTexts> = {
  en: {
    sleepNote:
      'Sleep I can’t write down myself: it comes from your phone’s health data. Once that is connected, your nights show up in Health under “{name}”.',
    cycleNext: 'Your next period is likely to begin {when}.',
    cycleLate: 'Your period was due {when}, so it is a little late.',
    cycleUnknown:
      'I don’t know your cycle yet. Tell me when your last period began, such as “my period started yesterday”, and I can work it out.',
    rice: 'rice',
    chicken: 'chicken',
    salad: 'salad',
    guessed:
      'I can’t see what’s in the photos, so I’ve entered a usual meal for now: {foods}, about {kcal} kcal. Tell me what it was, like “two eggs and toast” or “300 kcal”, and I’ll correct it.',
    meal: 'Got it: {foods}, about {kcal} kcal.',
    mealGone: 'All right, I’ve taken this meal out.',
    mealUnclear:
      'I’m not sure I got that. Tell me what it was (“two eggs and toast”), how much (“I only ate half the rice”) or the calories (“300 kcal”).',
    askAll:
      'I can’t read the photos, and I don’t want to guess with medicine. What is it called, how much do you take, and when? For example: “Vitamin D, 1 tablet at 8:00”.',
    askName: 'What is it called?',
    askDosage:
      'How much {name} do you take each time? For example “1 tablet” or “500 mg”. “I don’t know” is fine, too.',
    askTimes: 'When do you take {name}? For example “at 8:00 and 20:00”.',
    askDays: 'On which days do you take {name}? For example “on Mondays and Thursdays”.',
    added:
      'It’s in your plan: {plan}. Please check it against the package. To change something, just say so, like “make it twice a day”.',
    changed: 'Changed: {plan}.',
    planGone: 'All right, this plan is gone.',
    planUnclear:
      'I’m not sure what to change. Try “make it twice a day”, “at 8:00 and 21:00” or “2 tablets”.',
    askDose: 'Which dose do you mean? Just tell me its time, like “20:00”.',
    planHolds:
      'I haven’t changed anything: a plan only holds a name, one amount, times of day and weekdays. Please say it with those, like “1 tablet at 8:00 and 20:00”.',
    planOther:
      'I haven’t changed anything: this plan is only for {name}, and each medicine has its own. Add another one in Health under “Add Medication”. To change {name}, say its name, too, like “{name} at 20:00”.',
  },
  de: {
    sleepNote:
      'Schlaf kann ich nicht selbst eintragen: Er kommt aus den Gesundheitsdaten deines Handys. Sind die verbunden, stehen deine Nächte bei Gesundheit unter „{name}“.',
    cycleNext: 'Deine nächste Periode kommt voraussichtlich: {when}.',
    cycleLate: 'Deine Periode war schon fällig: {when}. Sie ist also etwas spät dran.',
    cycleUnknown:
      'Ich kenne deinen Zyklus noch nicht. Sag mir, wann deine letzte Periode begann, zum Beispiel „meine Periode kam gestern“, dann kann ich es ausrechnen.',
    rice: 'Reis',
    chicken: 'Hähnchen',
    salad: 'Salat',
    guessed:
      'Ich kann nicht sehen, was auf den Fotos ist, und habe erst einmal eine übliche Mahlzeit eingetragen: {foods}, etwa {kcal} kcal. Sag mir, was es war, zum Beispiel „zwei Eier und Toast“ oder „300 kcal“, dann ändere ich es.',
    meal: 'Alles klar: {foods}, etwa {kcal} kcal.',
    mealGone: 'Gut, die Mahlzeit ist wieder draußen.',
    mealUnclear:
      'Das habe ich nicht ganz verstanden. Sag mir, was es war („zwei Eier und Toast“), wie viel („nur die Hälfte vom Reis“) oder die Kalorien („300 kcal“).',
    askAll:
      'Ich kann die Fotos nicht lesen und will bei Medikamenten nicht raten. Wie heißt es, wie viel nimmst du und wann? Zum Beispiel: „Vitamin D, 1 Tablette um 8:00“.',
    askName: 'Wie heißt es?',
    askDosage:
      'Wie viel {name} nimmst du jedes Mal? Zum Beispiel „1 Tablette“ oder „500 mg“. „Weiß ich nicht“ geht auch.',
    askTimes: 'Wann nimmst du {name}? Zum Beispiel „um 8:00 und 20:00“.',
    askDays: 'An welchen Tagen nimmst du {name}? Zum Beispiel „montags und donnerstags“.',
    added:
      'Steht in deinem Plan: {plan}. Bitte vergleiche es mit der Packung. Wenn etwas anders sein soll, sag es einfach, zum Beispiel „zweimal am Tag“.',
    changed: 'Geändert: {plan}.',
    planGone: 'Gut, dieser Plan ist gelöscht.',
    planUnclear:
      'Ich weiß nicht genau, was ich ändern soll. Sag zum Beispiel „zweimal am Tag“, „um 8:00 und 21:00“ oder „2 Tabletten“.',
    askDose: 'Welche Dosis meinst du? Sag mir einfach die Uhrzeit, zum Beispiel „20:00“.',
    planHolds:
      'Ich habe nichts geändert: Ein Plan kennt nur einen Namen, eine einzige Menge, Uhrzeiten und Wochentage. Sag es bitte damit, zum Beispiel „1 Tablette um 8:00 und 20:00“.',
    planOther:
      'Ich habe nichts geändert: Dieser Plan ist nur für {name}, und jedes Medikament hat seinen eigenen. Ein anderes trägst du bei Gesundheit unter „Medikament hinzufügen“ ein. Wenn du {name} ändern willst, sag den Namen dazu, zum Beispiel „{name} um 20:00“.',
  },
  ja: {
    sleepNote:
      '睡眠は私からは記録できず、スマホのヘルスケアデータから取り込まれます。連携すると、ヘルスの「{name}」に毎晩の睡眠が出ますよ。',
    cycleNext: '次の生理は{when}ごろの予定です。',
    cycleLate: '生理の予定日は{when}ごろでした。少し遅れています。',
    cycleUnknown:
      'まだ周期がわかりません。「昨日生理が来た」のように前回の開始日を教えてくれれば、計算します。',
    rice: 'ご飯',
    chicken: '鶏肉',
    salad: 'サラダ',
    guessed:
      '写真の中身は見えないので、ひとまず一般的な食事として記録しました：{foods}、約{kcal} kcal。「卵2個とトースト」や「300 kcal」のように教えてくれれば直します。',
    meal: '記録しました：{foods}、約{kcal} kcal。',
    mealGone: 'わかりました。この食事は消しました。',
    mealUnclear:
      'うまく聞き取れませんでした。食べたもの（「卵2個とトースト」）、量（「ご飯は半分だけ」）、カロリー（「300 kcal」）のどれかで教えてください。',
    askAll:
      '写真の文字は読めません。薬のことは推測したくないので、名前と量と時間を教えてください。例：「ビタミンD、1錠、8時」。',
    askName: '薬の名前は何ですか？',
    askDosage: '{name}は1回にどのくらい飲みますか？例：「1錠」「500 mg」。「わからない」でも大丈夫です。',
    askTimes: '{name}はいつ飲みますか？例：「8時と20時」。',
    askDays: '{name}は何曜日に飲みますか？例：「月曜日と木曜日」。',
    added:
      '服薬プランに追加しました：{plan}。念のためパッケージと見比べてくださいね。変更は「1日2回にして」のように言ってください。',
    changed: '変更しました：{plan}。',
    planGone: 'わかりました。このプランは削除しました。',
    planUnclear:
      '何を変えるかよくわかりませんでした。「1日2回にして」「8時と21時」「2錠」のように教えてください。',
    askDose: 'どの回のことですか？「20:00」のように時刻で教えてください。',
    planHolds:
      '何も変えていません。プランに入れられるのは、名前、1つの量、時刻、曜日だけです。「1錠、8時と20時」のように教えてください。',
    planOther:
      '何も変えていません。このプランは{name}だけのもので、お薬ごとに分けて入力します。ほかのお薬は、ヘルスの「お薬を追加」から追加できます。{name}を変えたいときは、「{name} 20:00」のように名前も入れてください。',
  },
  zh: {
    sleepNote: '睡眠我没法自己记，它来自手机的健康数据。连接之后，每晚的睡眠会出现在健康的“{name}”里。',
    cycleNext: '下次月经大概{when}开始。',
    cycleLate: '按推算{when}就该来了，这次晚了一点。',
    cycleUnknown: '我还不知道你的周期。告诉我上次月经是哪天来的，比如“昨天来月经了”，我就能推算。',
    rice: '米饭',
    chicken: '鸡胸肉',
    salad: '沙拉',
    guessed:
      '我看不到照片里的内容，所以先按常见的一餐记了：{foods}，约 {kcal} kcal。告诉我你吃了什么就行，比如“两个鸡蛋和吐司”或“300 kcal”。',
    meal: '记下了：{foods}，约 {kcal} kcal。',
    mealGone: '好的，这一餐删掉了。',
    mealUnclear:
      '我还不太确定。可以说吃了什么（“两个鸡蛋和吐司”）、吃了多少（“米饭只吃了一半”），或者直接说热量（“300 kcal”）。',
    askAll:
      '我读不到照片上的字，用药的事我不想瞎猜。这个药叫什么？一次吃多少？什么时候吃？比如“维生素D，1片，早上8点”。',
    askName: '这个药叫什么名字？',
    askDosage: '{name} 一次吃多少？比如“1片”或“500 mg”。不确定的话说“不知道”就行。',
    askTimes: '{name} 什么时候吃？比如“每天8点和20点”。',
    askDays: '{name} 是星期几吃？比如“星期一和星期四”。',
    added: '已加入用药计划：{plan}。请对照包装确认一下。想改的话直接说，比如“改成一天两次”。',
    changed: '改好了：{plan}。',
    planGone: '好的，这个用药计划删掉了。',
    planUnclear: '我还不太确定要改什么。可以说“改成一天两次”、“每天8点和21点”或“2片”。',
    askDose: '你说的是哪一次？告诉我时间就好，比如“20:00”。',
    planHolds:
      '我什么都没改：用药计划里只能记名称、一个用量、时间和星期几。请这样告诉我，例如“1片，8点和20点”。',
    planOther:
      '我什么都没改：这个计划只记 {name}，每种药要分开记。其他的药请在健康的“添加用药”里添加。想改 {name} 的话，请连名字一起说，例如“{name} 20:00”。',
  },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
  ko: {
    sleepNote:
      '수면은 제가 직접 적을 수 없고, 휴대폰의 건강 데이터에서 가져와요. 연결해 두면 건강의 ‘{name}’에서 매일 밤 수면을 볼 수 있어요.',
    cycleNext: '다음 생리 예정일은 {when}이에요.',
    cycleLate: '생리 예정일은 {when}이었어요. 조금 늦어지고 있네요.',
    cycleUnknown: '아직 주기를 몰라요. “어제 생리 시작됐어”처럼 지난 생리 시작일을 알려 주면 계산해 줄게요.',
    rice: '밥',
    chicken: '닭고기',
    salad: '샐러드',
    guessed:
      '사진 속 내용은 볼 수 없어서 우선 보통 식사로 기록했어요: {foods}, 약 {kcal} kcal. “달걀 두 개, 토스트”나 “300 kcal”처럼 알려 주면 고칠게요.',
    meal: '기록했어요: {foods}, 약 {kcal} kcal.',
    mealGone: '네, 이 식사는 지웠어요.',
    mealUnclear:
      '잘 이해하지 못했어요. 먹은 것(“달걀 두 개, 토스트”), 양(“밥은 반만 먹었어”), 칼로리(“300 kcal”) 중 하나로 알려 주세요.',
    askAll:
      '사진의 글자는 읽을 수 없고, 약은 짐작하고 싶지 않아요. 이름과 양, 시간을 알려 주세요. 예: “비타민 D, 1정, 8시”.',
    askName: '약 이름이 뭐예요?',
    askDosage: '{name}, 한 번에 얼마나 먹어요? 예: “1정”, “500 mg”. “몰라요”도 괜찮아요.',
    askTimes: '{name}, 언제 먹어요? 예: “8시, 20시”.',
    askDays: '{name}, 무슨 요일에 먹어요? 예: “월요일, 목요일”.',
    added:
      '복약 계획에 추가했어요: {plan}. 포장과 한 번 비교해 주세요. 바꾸려면 “하루 두 번으로 바꿔 줘”처럼 말하면 돼요.',
    changed: '바꿨어요: {plan}.',
    planGone: '네, 이 계획은 지웠어요.',
    planUnclear: '무엇을 바꿀지 잘 모르겠어요. “하루 두 번”, “8시, 21시”, “2정”처럼 말해 주세요.',
    askDose: '몇 시 약을 말하는 거예요? “20:00”처럼 시간만 알려 주세요.',
    planHolds:
      '아무것도 바꾸지 않았어요. 계획에는 이름, 한 가지 양, 시간, 요일만 적을 수 있어요. “1정, 8시와 20시”처럼 말해 주세요.',
    planOther:
      '아무것도 바꾸지 않았어요. 이 계획은 {name}만을 위한 것이고, 약마다 따로 적어요. 다른 약은 건강의 ‘약 추가’에서 추가해 주세요. {name}의 계획을 바꾸려면 “{name} 20:00”처럼 이름도 함께 말해 주세요.',
  },
  fr: {
    sleepNote:
      'Le sommeil, je ne peux pas le noter moi-même : il vient des données de santé de ton téléphone. Une fois connectées, tes nuits s’affichent dans Santé, sous « {name} ».',
    cycleNext: 'Tes prochaines règles devraient arriver : {when}.',
    cycleLate: 'Tes règles étaient attendues : {when}. Elles ont donc un peu de retard.',
    cycleUnknown:
      'Je ne connais pas encore ton cycle. Dis-moi quand tes dernières règles ont commencé, par exemple « j’ai mes règles depuis hier », et je pourrai le calculer.',
    rice: 'riz',
    chicken: 'poulet',
    salad: 'salade',
    guessed:
      'Je ne vois pas ce qu’il y a sur les photos, alors j’ai noté un repas habituel pour l’instant : {foods}, environ {kcal} kcal. Dis-moi ce que c’était, par exemple « deux œufs et du pain » ou « 300 kcal », et je corrige.',
    meal: 'C’est noté : {foods}, environ {kcal} kcal.',
    mealGone: 'D’accord, j’ai retiré ce repas.',
    mealUnclear:
      'Je ne suis pas sûr d’avoir compris. Dis-moi ce que c’était (« deux œufs et du pain »), la quantité (« la moitié du riz ») ou les calories (« 300 kcal »).',
    askAll:
      'Je ne peux pas lire les photos, et je ne veux rien deviner avec un médicament. Comment s’appelle-t-il, combien en prends-tu et quand ? Par exemple : « Vitamine D, 1 comprimé à 8:00 ».',
    askName: 'Comment s’appelle-t-il ?',
    askDosage:
      'Combien de {name} prends-tu à chaque fois ? Par exemple « 1 comprimé » ou « 500 mg ». « Je ne sais pas » convient aussi.',
    askTimes: 'Quand prends-tu {name} ? Par exemple « à 8:00 et 20:00 ».',
    askDays: 'Quels jours prends-tu {name} ? Par exemple « le lundi et le jeudi ».',
    added:
      'C’est dans ton plan : {plan}. Vérifie avec la boîte, s’il te plaît. Pour changer quelque chose, dis-le simplement, par exemple « deux fois par jour ».',
    changed: 'C’est changé : {plan}.',
    planGone: 'D’accord, ce plan est supprimé.',
    planUnclear:
      'Je ne sais pas quoi changer. Dis par exemple « deux fois par jour », « à 8:00 et 21:00 » ou « 2 comprimés ».',
    askDose: 'De quelle prise parles-tu ? Dis-moi juste l’heure, par exemple « 20:00 ».',
    planHolds:
      'Je n’ai rien changé : un plan ne contient qu’un nom, une seule quantité, des heures et des jours de la semaine. Dis-le avec ça, par exemple « 1 comprimé à 8h et à 20h ».',
    planOther:
      'Je n’ai rien changé : ce plan est seulement pour {name}, et chaque médicament a le sien. Ajoute un autre médicament dans Santé, sous « Ajouter un médicament ». Pour changer {name}, dis aussi son nom, par exemple « {name} à 20:00 ».',
  },
  es: {
    sleepNote:
      'El sueño no puedo apuntarlo yo: viene de los datos de salud de tu móvil. Cuando estén conectados, verás tus noches en Salud, en «{name}».',
    cycleNext: 'Tu próxima regla llegará probablemente: {when}.',
    cycleLate: 'Tu regla ya tocaba: {when}. Va con un poco de retraso.',
    cycleUnknown:
      'Aún no conozco tu ciclo. Dime cuándo empezó tu última regla, por ejemplo «ayer me vino la regla», y podré calcularlo.',
    rice: 'arroz',
    chicken: 'pollo',
    salad: 'ensalada',
    guessed:
      'No puedo ver lo que hay en las fotos, así que he anotado una comida habitual por ahora: {foods}, unas {kcal} kcal. Dime qué era, por ejemplo «dos huevos y tostada» o «300 kcal», y lo corrijo.',
    meal: 'Anotado: {foods}, unas {kcal} kcal.',
    mealGone: 'De acuerdo, he quitado esta comida.',
    mealUnclear:
      'No sé si te he entendido. Dime qué era («dos huevos y tostada»), cuánto («solo la mitad del arroz») o las calorías («300 kcal»).',
    askAll:
      'No puedo leer las fotos, y con los medicamentos no quiero adivinar. ¿Cómo se llama, cuánto tomas y cuándo? Por ejemplo: «Vitamina D, 1 pastilla a las 8:00».',
    askName: '¿Cómo se llama?',
    askDosage: '¿Cuánto {name} tomas cada vez? Por ejemplo «1 pastilla» o «500 mg». «No lo sé» también vale.',
    askTimes: '¿Cuándo tomas {name}? Por ejemplo «a las 8:00 y 20:00».',
    askDays: '¿Qué días tomas {name}? Por ejemplo «los lunes y los jueves».',
    added:
      'Ya está en tu plan: {plan}. Compruébalo con el envase, por favor. Si quieres cambiar algo, dilo, por ejemplo «dos veces al día».',
    changed: 'Cambiado: {plan}.',
    planGone: 'De acuerdo, este plan se ha borrado.',
    planUnclear:
      'No sé bien qué cambiar. Prueba con «dos veces al día», «a las 8:00 y 21:00» o «2 pastillas».',
    askDose: '¿A qué toma te refieres? Dime solo la hora, por ejemplo «20:00».',
    planHolds:
      'No he cambiado nada: un plan solo guarda un nombre, una sola cantidad, horas y días de la semana. Dímelo con eso, por ejemplo «1 pastilla a las 8:00 y a las 20:00».',
    planOther:
      'No he cambiado nada: este plan es solo para {name}, y cada medicamento tiene el suyo. Añade otro en Salud, en «Agregar medicamento». Para cambiar {name}, di también su nombre, por ejemplo «{name} a las 20:00».',
  },
  it: {
    sleepNote:
      'Il sonno non posso segnarlo io: arriva dai dati sulla salute del tuo telefono. Una volta collegati, trovi le tue notti in Salute, in «{name}».',
    cycleNext: 'Il prossimo ciclo dovrebbe arrivare: {when}.',
    cycleLate: 'Il ciclo era previsto: {when}. È un po’ in ritardo.',
    cycleUnknown:
      'Non conosco ancora il tuo ciclo. Dimmi quando è iniziato l’ultimo, per esempio «ieri mi è arrivato il ciclo», e potrò calcolarlo.',
    rice: 'riso',
    chicken: 'pollo',
    salad: 'insalata',
    guessed:
      'Non vedo cosa c’è nelle foto, quindi per ora ho segnato un pasto comune: {foods}, circa {kcal} kcal. Dimmi cos’era, per esempio «due uova e pane» o «300 kcal», e lo correggo.',
    meal: 'Segnato: {foods}, circa {kcal} kcal.',
    mealGone: 'Va bene, ho tolto questo pasto.',
    mealUnclear:
      'Non sono sicuro di aver capito. Dimmi cos’era («due uova e pane»), quanto («solo metà del riso») o le calorie («300 kcal»).',
    askAll:
      'Non riesco a leggere le foto, e con i farmaci non voglio tirare a indovinare. Come si chiama, quanto ne prendi e quando? Per esempio: «Vitamina D, 1 compressa alle 8:00».',
    askName: 'Come si chiama?',
    askDosage:
      'Quanto {name} prendi ogni volta? Per esempio «1 compressa» o «500 mg». Va bene anche «non lo so».',
    askTimes: 'Quando prendi {name}? Per esempio «alle 8:00 e alle 20:00».',
    askDays: 'In quali giorni prendi {name}? Per esempio «il lunedì e il giovedì».',
    added:
      'È nel tuo piano: {plan}. Controlla con la confezione, per favore. Per cambiare qualcosa dillo e basta, per esempio «due volte al giorno».',
    changed: 'Cambiato: {plan}.',
    planGone: 'Va bene, questo piano è stato eliminato.',
    planUnclear:
      'Non so bene cosa cambiare. Prova con «due volte al giorno», «alle 8:00 e alle 21:00» o «2 compresse».',
    askDose: 'Quale dose intendi? Dimmi solo l’ora, per esempio «20:00».',
    planHolds:
      'Non ho cambiato niente: un piano contiene solo un nome, una sola quantità, orari e giorni della settimana. Dimmelo così, per esempio «1 compressa alle 8:00 e alle 20:00».',
    planOther:
      'Non ho cambiato niente: questo piano è solo per {name}, e ogni medicina ha il suo. Aggiungine un’altra in Salute, in «Aggiungi farmaco». Per cambiare {name}, di’ anche il nome, per esempio «{name} alle 20:00».',
  },
  vi: {
    sleepNote:
      'Giấc ngủ thì mình không tự ghi được, nó lấy từ dữ liệu sức khỏe trên điện thoại. Kết nối xong, bạn sẽ thấy từng đêm trong Sức khỏe, mục “{name}” nhé.',
    cycleNext: 'Kỳ kinh tới của bạn, dự kiến: {when}.',
    cycleLate: 'Kỳ kinh của bạn dự kiến từ: {when}. Lần này hơi trễ một chút.',
    cycleUnknown:
      'Mình chưa biết chu kỳ của bạn. Cho mình biết kỳ kinh gần nhất bắt đầu hôm nào, ví dụ “hôm qua mình tới tháng”, rồi mình tính cho nhé.',
    rice: 'cơm',
    chicken: 'gà',
    salad: 'salad',
    guessed:
      'Mình không nhìn được món ăn trong ảnh nên tạm ghi một bữa thông thường: {foods}, khoảng {kcal} kcal. Bạn cho mình biết đã ăn gì nhé, ví dụ “hai trứng và bánh mì” hoặc “300 kcal”, mình sẽ sửa lại.',
    meal: 'Mình ghi lại rồi: {foods}, khoảng {kcal} kcal.',
    mealGone: 'Được rồi, mình đã xóa bữa này.',
    mealUnclear:
      'Mình chưa hiểu rõ. Bạn nói món đã ăn (“hai trứng và bánh mì”), lượng (“chỉ ăn nửa phần cơm”) hoặc số calo (“300 kcal”) nhé.',
    askAll:
      'Mình không đọc được chữ trong ảnh, và chuyện thuốc thì mình không muốn đoán. Thuốc tên gì, mỗi lần uống bao nhiêu, lúc nào? Ví dụ: “Vitamin D, 1 viên lúc 8:00”.',
    askName: 'Thuốc này tên gì vậy?',
    askDosage: 'Mỗi lần bạn uống bao nhiêu {name}? Ví dụ “1 viên” hoặc “500 mg”. Nói “không biết” cũng được.',
    askTimes: 'Bạn uống {name} lúc nào? Ví dụ “lúc 8:00 và 20:00”.',
    askDays: 'Bạn uống {name} vào những ngày nào? Ví dụ “thứ hai và thứ năm”.',
    added:
      'Đã thêm vào kế hoạch: {plan}. Bạn so lại với vỏ hộp giúp mình nhé. Muốn đổi thì cứ nói, ví dụ “uống hai lần mỗi ngày”.',
    changed: 'Đã đổi: {plan}.',
    planGone: 'Được rồi, mình đã xóa kế hoạch này.',
    planUnclear:
      'Mình chưa rõ cần đổi gì. Bạn thử nói “hai lần mỗi ngày”, “lúc 8:00 và 21:00” hoặc “2 viên” nhé.',
    askDose: 'Bạn muốn nói liều nào? Chỉ cần cho mình biết giờ, ví dụ “20:00”.',
    planHolds:
      'Mình chưa đổi gì cả: kế hoạch chỉ ghi được tên, một liều lượng, giờ và các ngày trong tuần. Bạn nói theo cách đó nhé, ví dụ “1 viên lúc 8:00 và 20:00”.',
    planOther:
      'Mình chưa đổi gì cả: kế hoạch này chỉ dành cho {name}, mỗi loại thuốc có kế hoạch riêng. Bạn thêm thuốc khác trong Sức khỏe, mục “Thêm thuốc” nhé. Muốn đổi {name} thì bạn nói cả tên, ví dụ “{name} lúc 20:00”.',
  },
};
