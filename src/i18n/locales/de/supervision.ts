/**
 * Gives the German wording for task supervision, its three intensities and the due dates in the
 * task picker. Each intensity has a full label and a short _tick form that must state the same
 * interval. Today has its own text, while other days use the placeholder n, so 2 days late reads
 * "2 Tag(e) überfällig".
 */
export default {
  supervision: {
    title: 'Aufgabenüberwachung',
    description_2: 'Es wird immer nur eine Aufgabe gleichzeitig überwacht, damit du nicht überfordert wirst.',
    intensity_low: 'Einmal täglich',
    intensity_medium: 'Alle 3 Stunden',
    intensity_high: 'Stündlich',
    intensity_low_tick: '1×/Tag',
    intensity_medium_tick: '3 Std.',
    intensity_high_tick: '1 Std.',
    intensity_hint: 'Schlafzeiten werden automatisch übersprungen.',
    picker_no_due: 'Kein Fälligkeitsdatum',
    picker_due_today: 'Heute fällig',
    picker_due_in: 'Fällig in {{n}} Tag(en)',
    picker_overdue: '{{n}} Tag(e) überfällig',
  },
};
