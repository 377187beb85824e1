/**
 * Provides the German texts for tracking subscriptions: form, reminders, price display, history,
 * cancelling and spending statistics. The keys monthly, yearly and once appear in both
 * billing_cycles and per, the first as a name and the second as a price suffix, so a new cycle
 * needs both. History lines are built from smaller labels: field "Zyklus", from "Monatlich" and to
 * "Jährlich" give "Zyklus von Monatlich auf Jährlich geändert". The ai_tip prompt ends in a colon
 * and a space so that the user's own words can follow directly. Asterisks in the form labels are
 * part of the strings.
 */
export default {
  subscription: {
    title: 'Abo-Tracker',
    form: {
      edit_title: 'Abo-Eintrag bearbeiten',
      add_title: 'Abo erfassen',
      loading: 'Abonnementinformationen werden geladen...',
      name_label: 'Abonnementname *',
      price_label: 'Preis *',
      start_date_label: 'Startdatum *',
      purchase_date_label: 'Kaufdatum *',
      notes_placeholder: 'Notizen hinzufügen...',
      saving: 'Speichern...',
    },
    reminder: {
      lead_label: 'Tage vor Verlängerung',
      summary: 'Wir erinnern dich {{days}} Tag(e) vorher um {{time}}',
    },
    billing_cycles: {
      monthly: 'Monatlich',
      yearly: 'Jährlich',
      once: 'Einmalig',
    },
    currency_names: {
      usd: 'US-Dollar',
      cny: 'Chinesischer Yuan',
      eur: 'Euro',
      jpy: 'Japanischer Yen',
      gbp: 'Britisches Pfund',
      krw: 'Südkoreanischer Won',
      hkd: 'Hongkong-Dollar',
    },
    per: {
      monthly: '/Mon.',
      yearly: '/Jahr',
      once: 'einmalig',
    },
    countdown: {
      today: 'Heute',
      tomorrow: 'Morgen',
      days: '{{days}} T.',
    },
    ai_tip: {
      description:
        'Sag Corvanta einfach, was du abonniert hast und wann es sich verlängert. Corvanta erinnert dich und hilft dir zu sparen.',
      prompt: 'Füge ein Abo hinzu: ',
    },
    detail: {
      reminder_value: '{{days}} Tage vorher · {{time}}',
      saved: 'Mit Corvanta gespart',
      charges: '{{count}} Abbuchungen',
      change: '{{field}} von {{from}} auf {{to}} geändert',
      notes_changed: 'Notizen bearbeitet',
      ends_ahead: 'Endet am {{date}}',
      event: {
        started: '{{name}} abonniert',
        purchased: '{{name}} gekauft',
        created: 'Eintrag hinzugefügt',
        paused: '{{name}} gekündigt',
        resumed: '{{name}} erneut abonniert',
        ended: '{{name}}-Abo beendet',
      },
      fields: {
        billingCycle: 'Zyklus',
      },
      cancel_sheet: {
        title: '{{name}} kündigen',
        hint: 'Zahlungen vor dem {{date}} zählen als Ausgaben, spätere Verlängerungen als gespart.',
      },
    },
    stats: {
      title: 'Ausgaben',
      window: 'Letzte {{count}} Monate',
      uncategorized: 'Ohne Kategorie',
    },
    categories: {
      entertainment: 'Unterhaltung',
      productivity: 'Produktivität',
      education: 'Bildung',
      ai: 'KI',
      cloud: 'Cloud',
      health: 'Gesundheit',
      shopping: 'Shopping',
      other: 'Sonstiges',
    },
  },
};
