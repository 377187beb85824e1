/**
 * German text for the household supplies area: overview figures, item types, units, forms and list
 * sections. The keys under `consumption_options` are quoted because they start with a digit, which
 * a bare identifier may not do. Running out today has its own sentence, so a remainder of zero
 * need not read as "0 Tage", while 5 gives "Reicht noch 5 Tage". The keys of `types` and `units`
 * are the lookup names, so only their values are there to be translated.
 */
export default {
  cabinet: {
    all_items: 'Alle',
    daysRemaining: 'Noch {{days}} Tage',
    uncategorized: 'Nicht kategorisiert',
    overview: {
      total: 'Vorrätig',
      running_low: 'Fast leer',
      needs_attention: 'Handlungsbedarf',
    },
    types: {
      daily_necessities: 'Täglicher Bedarf',
      cosmetics: 'Kosmetik',
      medicine: 'Medikamente',
      cleaning: 'Reinigung',
      personal_care: 'Körperpflege',
      office: 'Büro',
      other: 'Sonstiges',
    },
    units: {
      piece: 'Stk',
      item: 'Artikel',
      box: 'Karton',
      bottle: 'Flasche',
      bag: 'Beutel',
      pack: 'Packung',
      tube: 'Tube',
      roll: 'Rolle',
      set: 'Set',
    },
    consumption_options: {
      '1_week': '1 Woche',
      '2_weeks': '2 Wochen',
      '1_month': '1 Monat',
      '2_months': '2 Monate',
      '3_months': '3 Monate',
      '6_months': '6 Monate',
      '1_year': '1 Jahr',
    },
    item: {
      depletes_in_days: 'Reicht noch {{days}} Tage',
      depletes_today: 'Heute aufgebraucht',
    },
    form: {
      add_title: 'Artikel hinzufügen',
      start_date_hint: 'Wann haben Sie diesen Artikel angefangen zu benutzen?',
    },
    category_form: {
      edit_title: 'Kategorie bearbeiten',
    },
    section: {
      needs_attention: 'Beachten',
      well_stocked: 'Gut bestückt',
    },
  },
};
