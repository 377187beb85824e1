/**
 * German text for choosing the hour at which the user's day begins. With a start of 3:00,
 * something done at 2:00 still counts towards the previous day, and the use cases spell this out
 * for tasks, reports and habits. `preview_text` uses `{{startTime}}` twice because the day ends at
 * the same clock time on the next date, so one value fills both places.
 */
export default {
  day_start: {
    title: 'Tagesstart-Zeit',
    what_is_this: 'Was ist das?',
    description:
      'Leg fest, wann dein "Tag" beginnt. Nachteulen können zum Beispiel 3 Uhr morgens wählen: Alles von heute 3 Uhr bis morgen 3 Uhr zählt dann in Aufgabenliste und Tagesbericht zum selben Tag.',
    select_time: 'Wähle, wann dein neuer Tag beginnt',
    current_setting: 'Aktuelle Einstellung',
    preview_text: 'Ein neuer Tag beginnt um {{startTime}} und endet um {{startTime}} am nächsten Tag',
    use_cases_title: 'Wofür das gut ist',
    use_case_1: 'Aufgaben: "Heute" richtet sich nach deiner Tagesstart-Zeit',
    use_case_2: 'Tagesberichte: Gezählt wird alles ab deiner Tagesstart-Zeit',
    use_case_3: 'Gewohnheiten: Auch für sie beginnt der neue Tag zu dieser Zeit',
    save_success: 'Einstellungen aktualisiert',
    save_success_desc: 'Tagesstart-Zeit wurde auf {{time}} aktualisiert',
    save_failed: 'Aktualisierung fehlgeschlagen',
    save_failed_desc: 'Tagesstart-Zeit konnte nicht gespeichert werden. Bitte versuche es später erneut',
  },
};
