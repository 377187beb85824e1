import type { ChatLanguage } from './languageOf';

export const AND_THEN =
  'and(?: then| also)?|then|plus|und(?: dann| auch)?|außerdem|dann|et(?: puis| aussi)?|puis|y(?: luego| también)?|luego|e(?: poi| anche)?|poi|và|rồi|sau đó';

/** "… and I'm nervous about it" */
export const OF_ONESELF =
  /^(?:(?:but|aber|mais|pero|ma|nhưng) )?(?:i'm|i’m|i am|i feel|ich bin|ich hab|ich fühl|mir |je suis|j'ai peur|j’ai peur|je me sens|estoy|me siento|sono |mi sento|mình (?:thấy|đang)|tôi (?:thấy|đang))/i;

/** "… to my list" closes all that was named before it. */
export const TO_LIST =
  /(?:list|tasks?|to-?dos?|calendar|liste|aufgaben|kalender|tâches|lista|tareas|attività|danh sách|リストに|清单里?|清單裡?|목록에)$/i;

/** How a thing to do ends where its verb comes last. */
export const VERBS_LAST: Partial<Record<ChatLanguage, RegExp>> = {
  de: /\p{Ll}{2,}(?:en|ern|eln)$/u,
  ja: /(?:[うくぐすつぬぶむる]|て|で)$/,
  ko: /(?:기|고)$/,
};
