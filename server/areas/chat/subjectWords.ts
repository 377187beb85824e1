/** The subjects by which the history can be looked through; a message belongs to the first that it touches. */
export const SUBJECTS: [string, RegExp][] = [
  [
    'finance',
    /\b(money|budget|bill|bills|rent|tax|taxes|invoice|pay|bank|price)\b|geld|rechnung|miete|steuer|budget|预算|账单|房租|賬單|預算|钱|錢|家賃|請求|お金/i,
  ],
  [
    'learning',
    /\b(learn|study|course|exam|homework|read|book|class|lesson)\b|lernen|prüfung|hausaufgabe|buch|学习|学習|學習|考试|考試|勉強|試験|课|課|宿題/i,
  ],
  [
    'work',
    /\b(work|meeting|boss|project|report|client|deadline|office|colleague|slides|presentation)\b|arbeit|besprechung|chef|projekt|kunde|büro|工作|会议|會議|仕事|会議|項目|项目|客户|上司/i,
  ],
  [
    'wellness',
    /\b(sleep|tired|gym|run|walk|doctor|headache|medicine|stress|stressed|anxious|meditate|yoga|health)\b|schlaf|müde|arzt|sport|gesund|睡|累|医生|醫生|健康|病院|疲れ|運動|运动|药|藥/i,
  ],
  [
    'social',
    /\b(friend|friends|mom|mum|dad|party|birthday|call|family|wedding|gift)\b|freund|mama|papa|geburtstag|familie|朋友|妈妈|媽媽|生日|家人|友達|誕生日|家族/i,
  ],
  ['idea', /\b(idea|ideas|imagine|what if|brainstorm)\b|idee|einfall|想法|点子|點子|灵感|アイデア|思いつ/i],
  [
    'life',
    /\b(buy|milk|shopping|groceries|clean|laundry|cook|dinner|lunch|trash|home|kitchen)\b|kaufen|einkauf|putzen|wäsche|kochen|买|買|牛奶|牛乳|打扫|洗濯|掃除|料理|做饭/i,
  ],
];
