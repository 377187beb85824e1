/**
 * German text for customising the companion's look, personality, stickers and profile. The sticker
 * intro promises a set of 12, which matches the twelve entries under `emotions`, so adding or
 * removing an emotion means changing that sentence too. Progress uses tokens instead: 5 of 12
 * reads "Sticker werden erstellt… 5/12". The waiting time of 2 to 5 minutes is repeated in the
 * look and sticker texts, and the 5MB photo limit is a literal, so neither follows a changed
 * setting by itself.
 */
export default {
  companion: {
    title: 'Begleiter-Look',
    generating_desc:
      'Das dauert in der Regel 2 bis 5 Minuten. Du kannst die Seite verlassen, wir benachrichtigen dich, sobald es fertig ist.',
    remaining: 'Noch {{count}} Generierungen diesen Monat',
    error_title: 'Hoppla',
    error_quota:
      'Du hast alle Generierungen für diesen Monat verbraucht. Das Kontingent wird nächsten Monat zurückgesetzt.',
    error_too_large: 'Das Foto ist zu groß (max. 5MB). Bitte wähle ein kleineres.',
    error_generic: 'Etwas ist schiefgegangen. Bitte versuche es erneut.',
    personality: {
      title: 'Persönlichkeit',
      default: 'Standard',
    },
    stickers: {
      title: 'Eigene Sticker',
      intro:
        'Aus deinem aktuellen Avatar entsteht ein Set aus 12 persönlichen Stickern. Sobald es fertig ist, nutzt dein Begleiter sie im Chat.',
      generating: 'Sticker werden erstellt… {{done}}/{{total}}',
      generating_hint: 'Dauert meist 2 bis 5 Minuten. Wir benachrichtigen dich, sobald es fertig ist.',
      emotions: {
        celebrate: 'Feiern',
        cheer: 'Anfeuern',
        tired: 'Müde',
        focused: 'Fokussiert',
        sleeping: 'Schlafen',
        hug: 'Umarmung',
        thumbsup: 'Daumen hoch',
        surprised: 'Überrascht',
        aggrieved: 'Schmollen',
        angry: 'Wütend',
        eating: 'Essen',
        exercising: 'Sport',
      },
    },
    ai_profile: {
      title: 'Profildetails',
      name_label: 'Name',
      name_placeholder: 'Corvanta AI',
    },
    setup: {
      uploading_title: 'Foto wird hochgeladen ...',
    },
  },
};
