/** What somebody says won't happen or needn't be done, without an order: "the meeting is cancelled", "no gym today". */
export function calledOff(plain: string): string | null {
  for (const phrase of PHRASES) {
    const { what = '' } = phrase.exec(plain)?.groups ?? {};
    if (what) return what.trim();
  }
  return null;
}

const PHRASES = [
  /^(?:my |the |our )?(?<what>.+?) (?:is|was|got|has been|is being)(?: now)? (?:cancell?ed|called off)(?!\p{L})/iu,
  /^(?:stop reminding me|don't remind me|no need to remind me)(?: of| about| to)? (?<what>.+?)(?: any ?more)?$/i,
  /^(?:(?:i'm |i am )?not going to|i won't (?:go to|make)|i (?:don't|do not) (?:have|need) to(?: go to)?)(?: the| my)? (?<what>.+)$/i,
  /^no (?<what>\p{L}+(?: \p{L}+)? (?:today|tonight|tomorrow|this week|on \p{L}+day))$/iu,
  /^(?:der |die |das |mein[e]? )?(?<what>.+?) (?:fällt|fallen) (?:.+ )?(?:aus|flach)$/i,
  /^(?:der |die |das |mein[e]? )?(?<what>.+?) (?:ist|wurde|habe? ich) (?:abgesagt|gestrichen)$/i,
  /^erinnere? mich (?:bitte )?nicht (?:mehr )?(?:an |daran,? )?(?:den |die |das )?(?<what>.+)$/i,
  /^ich (?:muss|gehe?) (?<what>.*(?<!\p{L})(?:nicht|nichts|keine?n?)(?!\p{L}).*)$/iu,
  /^(?:le |la |l'|mon |ma )?(?<what>.+?) (?:est|a été) annulée?$/i,
  /^ne me rappelle (?:plus|pas)(?: de| d')? ?(?<what>.+)$/i,
  /^je (?:ne )?(?:dois|vais) (?:pas|plus) (?<what>.+)$/i,
  /^(?:el |la |mi )?(?<what>.+?) (?:se (?:ha cancelado|canceló)|está cancelad[oa])$/i,
  /^(?:no me recuerdes(?: más)?|(?:hoy |mañana )?no tengo que(?: ir al?)?) (?<what>.+)$/i,
  /^(?:pas de|keine?n?|niente) (?<what>.+? (?:aujourd'hui|demain|ce soir|heute|morgen|oggi|domani|stasera))$/i,
  /^(?:ya no hace falta|non serve più|plus besoin (?:de|d')) ?(?<what>.+)$/i,
  /^(?:il |la |l'|lo )?(?<what>.+?) è (?:stat[oa] )?(?:annullat|cancellat)[oa]$/i,
  /^(?:non ricordarmi(?: più)?(?: di)?|(?:oggi |domani )?non devo(?: andare in)?) (?<what>.+)$/i,
  /^(?<what>.+?) (?:bị|đã) (?:hủy|huỷ)$/i,
  /^(?:đừng|không cần) nhắc (?:mình|tôi) (?<what>.+?)(?: nữa)?$/i,
  /^(?<what>.+?)(?:は|が)?(?:(?:キャンセル|中止|なし)に(?:なった|なりました)|なくなった)/,
  /^(?<what>.+?)(?:を|は|の)?(?:リマインド(?:しないで|はいらない)|もう(?:教え|知らせ)なくていい)/,
  /^(?<what>.+?)(?:이|가|은|는)?\s*취소(?:됐|되었)/,
  /^(?<what>.+?)(?:은|는|을|를)?\s*(?:알려 ?주지 마|안 알려 ?줘도 돼)/,
  /^(?<what>.+?)(?:不用|不要|不必)(?:[买買做去交]了?|了)$/,
  /(?:不用|不要|别|別|不必)再?提醒我(?<what>.+)$/,
];
