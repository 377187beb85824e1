const YES =
  /^(?:yes|yeah|yep|yup|sure|ok|okay|please|do it|go ahead|ja|klar|gern|gerne|jo|はい|うん|ええ|お願い|いいよ|好|好的|是|是的|要|对|對|可以|行|嗯|oui|d'accord|sí|si|claro|vale|sì|certo|네|응|좋아|ừ|có|được|vâng)(?![\p{L}])/iu;
const NO =
  /^(?:no|nope|nah|not now|never mind|nein|nö|lieber nicht|いいえ|いや|ううん|大丈夫|不|不用|不要|没有|沒有|算了|non|no gracias|아니|không|thôi)(?![\p{Script=Latin}])/iu;

/** How somebody answers a question; null when it was something else. */
export function yesOrNo(text: string): boolean | null {
  const plain = text.trim().replaceAll('’', "'");
  if (NO.test(plain)) return false;
  return YES.test(plain) ? true : null;
}
