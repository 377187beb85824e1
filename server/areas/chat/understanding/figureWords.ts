// What belongs to a question for a number. Whoever writes mixes languages, so each text is tried on all of them.

/** "How many", "how often" */
export const COUNT =
  /how (?:much|many|often)|wie ?(?:viele?|oft)|combien|cu[aá]nt[oa]|quant[oaie](?!\p{L})|bao nhiêu|(?<!\p{L})mấy|いくつ|いくら|ど(?:れ|の)(?:くらい|ぐらい|だけ)|何(?:個|件|回|日|円|つ)|몇|얼마|며칠|多少|[几幾]/iu;

/** "How long is", "what's", 「は?」 */
export const ASKED = new RegExp(
  `${COUNT.source}|how (?:long|far|high)|what(?:['’]?s| is| was| percent)|wie (?:lang|hoch|weit|ist|steht)|was ist|quel(?:le)? (?:est|pourcentage)|où en|cu[aá]l es|qu[eé] porcentaje|qual ?['’]?[eè](?!\\p{L})|che percentuale|a che punto|là gì|bao lâu|[はの][?？]?$|[은는이가][?？]?$|多[久长長高]|百分`,
  'iu',
);

/** "How many times", and "how many days" for what is done once a day. */
export const HOW_OFTEN =
  /how often|how many (?:times|sessions|pomodoros)|wie oft|wie ?viele (?:male?|sessions?|sitzungen|pomodoros)|combien de (?:fois|sessions|séances)|cu[aá]ntas (?:veces|sesiones)|quante (?:volte|sessioni)|(?:bao nhiêu|mấy) (?:lần|phiên)|何(?:回|セッション)|몇 ?(?:번|회|세션)|(?:多少|[几幾])次/iu;
export const HOW_MANY_DAYS =
  /how many days|wie ?vielen? tagen?|combien de jours|cu[aá]ntos d[ií]as|quanti giorni|(?:bao nhiêu|mấy) ngày|何日|며칠|몇 ?일|(?:多少|[几幾])天/iu;

export const TASKS =
  /(?<!\p{L})(?:tasks?|to-?dos?|things|aufgaben?|sachen|tâches?|choses|tareas?|cosas|compiti|attività|cose)(?!\p{L})|việc|nhiệm vụ|タスク|用事|やること|할 ?일|작업|태스크|任[务務]|事情?|待[办辦]/iu;

export const HABITS =
  /(?<!\p{L})(?:habits?|gewohnheit(?:en)?|habitudes?|h[aá]bitos?|abitudini)(?!\p{L})|thói quen|習慣|习惯|습관/iu;

export const DONE =
  /(?<!\p{L})(?:finish|complet|done|did i|have i (?:kept|ticked)|tick|check|achiev|reach|kept|erledigt|geschafft|fertig|abgehakt|gemacht|abgeschlossen|beendet|erreicht|termin|fini|accompli|fait|coché|atteint|hecho|hice|acab|cumpl|finit|fatt|svolt|raggiunt)|xong|hoàn thành|làm được|đã làm|đạt|終わ|終え|完了|済|こなし|片付|やった|やりました|達成|끝냈|끝낸|완료|했|마쳤|마친|달성|完成|做[了完]|搞定|[达達]成/iu;

/** It asks for what is still ahead, or wasn't done. */
export const STILL =
  /n['’]t(?!\p{L})|(?<!\p{L})(?:not|left|still|open|remain(?:s|ing)?|have to|need to|should|must|can|will|to (?:do|finish|complete|get)|until|noch|nicht|muss|müssen|offene?n?|übrig|soll(?:te)?|bis(?! (?:jetzt|heute))|rester?(?:nt)?|encore|pas|dois|faut|quedan?|faltan?|pendientes?|todavía|debo|tengo que|hay que|ancora|restano|mancano?|devo|non|còn|chưa|phải|cần|nên)(?!\p{L})|残|まだ|ない|べき|まで|남|아직|안 |못 |해야|까지|[还還]|[没沒]|未|剩|[应應][该該]/iu;

export const FOCUS =
  /focus|fokus|konzentr|concentr|enfo[cq]|tập trung|集中|フォーカス|집중|포커스|[专專]注/iu;

export const STREAK =
  /(?<!\p{L})(?:streaks?|(?:days|tage) in (?:a row|folge)|am stück|hintereinander|serie|série|jours de suite|d['’]affilée|jours consécutifs|racha|días (?:seguidos|consecutivos)|giorni (?:di fila|consecutivi))(?!\p{L})|chuỗi|liên tiếp|連続|ストリーク|연속|스트릭|[连連][续續]/iu;

export const BILLS =
  /(?<!\p{L})(?:subscriptions?|bills?|memberships?|abos?|abonnements?|rechnungen|factures?|suscripci(?:ón|ones)|facturas?|abbonament[oi]|bollette)(?!\p{L})|đăng ký|thuê bao|hóa đơn|サブスク|定期|구독|[订訂][阅閱]|[账帳][单單]|[会會][员員]/iu;

export const SPENT =
  /(?<!\p{L})(?:spent|paid|(?:did|have) .*(?:spend|pay|cost)|ausgegeben|bezahlt|gezahlt|gekostet|dépensé|payé|coûté|gast(?:é|ado)|pagu?(?:é|ado)|costado|speso|pagato|costat[oi])(?!\p{L})|đã (?:chi|tiêu|trả|tốn)|tiêu hết|使った|使いました|払った|払いました|かかった|かかりました|썼|쓴|지출|냈|들었|花了|花[费費]|付了|支出/iu;

export const SAVED =
  /(?<!\p{L})(?:saved?|gespart|erspart|économisé|ahorr(?:é|ado)|risparmiato)(?!\p{L})|tiết kiệm|節約|절약|아꼈|아낀|省了|省下|[节節]省/iu;

/** Beside what was saved: "by cancelling". */
export const CANCELLED =
  /cancel|kündig|résili|disd(?:ett|ic|ir)|annull|annul|hủy|huỷ|解約|キャンセル|해지|취소|取消|退[订訂]/iu;

/** How far something has come. */
export const PERCENT =
  /percent|per ?cent|(?:how|wie) (?:far|weit)|progress|prozent|fortschritt|pour ?cent|avancement|où en|porcentaje|por ciento|progreso|avance|per ?cento|a che punto|phần trăm|tiến độ|[%％]|パーセント|進捗|どこまで|퍼센트|진행|얼마나 (?:했|왔)|百分|[进進]度/iu;

export const GOALS =
  /(?<!\p{L})(?:goals?|ziele?|objectifs?|objetivos?|metas?|obiettiv[oi])(?!\p{L})|mục tiêu|目[标標]|목표/iu;

export const BODY_BATTERY =
  /body ?-?battery|my battery|körper-?batterie|batterie corporelle|bater[ií]a (?:corporal|del cuerpo)|batteria (?:corporea|del corpo)|pin cơ thể|(?:ボディ|体の|身体の|体力)バッテリー|(?:바디|신체|몸) ?배터리|身[体體][电電]量/iu;

/** "How many projects", and nothing between them: "how much is the project?" asks for something else. */
export const HOW_MANY_PROJECTS = howMany(
  'projects?|projekte?|projets?|proyectos?|progetti|dự án',
  'プロジェクト|프로젝트|[项項]目|[专專]案',
);
export const HOW_MANY_GOALS = howMany(
  'goals|ziele|objectifs|objetivos|metas|obiettivi|mục tiêu',
  '目[标標]|목표',
);

function howMany(latin: string, east: string): RegExp {
  const before = 'how many|wie ?viele|combien de|cu[aá]nt[oa]s|quanti|bao nhiêu|mấy';
  const number = 'いくつ|何個|何件|몇 ?개|多少[个個]?|[几幾][个個]';
  return new RegExp(
    `(?<!\\p{L})(?:${before}) (?:\\p{L}+ )?(?:${latin})(?!\\p{L})|(?:${east})\\P{L}?.{0,6}(?:${number})|(?:${number})の?(?:${east})`,
    'iu',
  );
}
