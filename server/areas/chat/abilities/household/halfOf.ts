/** "Half the eggs": the words for what is halved; null where nothing is. */
export const halfOf = (words: string): string | null =>
  HALF.test(words) ? words.replace(HALF, '').trim() : null;

const HALF =
  /^half\s+(?:of\s+)?(?:(?:the|my|our)\s+)?|^(?:die )?hälfte (?:der|des|vom|von(?: den| der)?)\s+|^(?:la )?moitié (?:des |du |de la |de l'|de |d')|^(?:la )?mitad (?:del |de (?:los |las |la )?)|^(?:la )?metà (?:delle |dei |degli |del |della |dell'|di )|^(?:một )?nửa (?:số )?|^一半的?|の?半分$|\s*(?:절반|반)$|(?:的)?一半$/iu;
