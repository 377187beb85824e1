export default {
  cabinet: {
    total_items: '{{count}} articoli',
    alerts_critical: '{{count}} articoli richiedono attenzione',
    alerts_warning: '{{count}} articoli in esaurimento',
    daysRemaining: '{{days}} giorni rimanenti',
    units: {
      piece: 'pz',
      item: 'articolo',
      box: 'scatola',
      bottle: 'bottiglia',
      bag: 'borsa',
      pack: 'confezione',
      tube: 'tubo',
      roll: 'rotolo',
      set: 'set',
    },
    consumption_options: {
      '1_week': '1 settimana',
      '2_weeks': '2 settimane',
      '1_month': '1 mese',
      '2_months': '2 mesi',
      '3_months': '3 mesi',
      '6_months': '6 mesi',
      '1_year': '1 anno',
    },
    item: {
      one_day_left: '1 giorno rimasto',
      days_left: '{{days}} giorni rimasti',
      depletes_in_days: 'Finisce tra {{days}} giorni',
      expires_in_days: 'Scade tra {{days}} giorni',
    },
    form: {
      add_title: 'Aggiungi elemento',
    },
    category_form: {
      edit_title: 'Modifica categoria',
    },
  },
};
