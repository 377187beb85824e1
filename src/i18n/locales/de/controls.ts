/**
 * German labels for small controls, many of them in pairs such as showing and hiding the password.
 * `no_password_hint` quotes the login page's "Passwort vergessen?" link, so the two wordings have
 * to stay equal.
 */
export default {
  controls: {
    add: 'Hinzufügen',
    edit: 'Bearbeiten',
    more: 'Mehr',
    show_list: 'Als Liste zeigen',
    show_calendar: 'Als Kalender zeigen',
    previous_month: 'Voriger Monat',
    next_month: 'Nächster Monat',
    hour: 'Stunde',
    minute: 'Minute',
    tips: 'Tipps',
    show_password: 'Passwort anzeigen',
    hide_password: 'Passwort verbergen',
    no_password: 'Dieses Konto hat noch kein Passwort',
    no_password_hint: 'Du kannst es über „Passwort vergessen?“ auf der Anmeldeseite festlegen',
  },
};
