import type { ChatLanguage } from './languageOf';

const AND_THEN =
  'and(?: then| also)?|then|plus|und(?: dann| auch)?|außerdem|dann|et(?: puis| aussi)?|puis|y(?: luego| también)?|luego|e(?: poi| anche)?|poi|và|rồi|sau đó';

/** "… and I'm nervous about it" */
export const OF_ONESELF =
  /^(?:(?:but|aber|mais|pero|ma|nhưng) )?(?:i'm|i’m|i am|i feel|ich bin|ich hab|ich fühl|mir |je suis|j'ai peur|j’ai peur|je me sens|estoy|me siento|sono |mi sento|mình (?:thấy|đang)|tôi (?:thấy|đang)|i (?:don't|don’t) (?:even )?know|no idea|(?:ich )?(?:weiß|hab) (?:nicht|keine ahnung|kein plan)|keine ahnung|je (?:ne )?sais (?:pas|même)|no (?:sé|tengo ni idea)|ni idea|non (?:so|ho idea)|(?:chẳng|không) biết)/i;

/** "… to my list" closes all that was named before it. */
export const TO_LIST =
  /(?:list|tasks?|to-?dos?|calendar|liste|aufgaben|kalender|tâches|lista|tareas|attività|danh sách|リストに|清单里?|清單裡?|목록에)$/i;

/** How a thing to do ends where its verb comes last. */
export const VERBS_LAST: Partial<Record<ChatLanguage, RegExp>> = {
  de: /\p{Ll}{2,}(?:en|ern|eln)$/u,
  ja: /(?:[うくぐすつぬぶむる]|て|で)$/,
  ko: /(?:기|고)$/,
};

/** Where somebody may go on to something else: after a sentence, or within one if another wish follows. */
export const PAUSES = new RegExp(
  [
    String.raw`(?<end>(?<=[!?]|(?<!\d|\b(?:Dr|Mr|Mrs|Ms|St|Prof|Nr|B|g|ca|bzw))\.)\s+|(?<=[。！？])|\n+)`,
    String.raw`\s*[,;，、]\s*(?:(?:${AND_THEN})\s+|それから|あと|そして|然后|然後|还有|還有|그리고\s+)*`,
    // “Il y a” has no “and”.
    String.raw`(?<!\bil)\s+(?:${AND_THEN}|그리고)\s+`,
    String.raw`(?<=\p{Script=Hangul}{2}고)\s+`,
    '(?:然后|然後|还有|還有|それから|そして)',
  ].join('|'),
  'giu',
);
