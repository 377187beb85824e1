export default {
  calendar_sync: {
    title: 'Sincronizzazione calendario',
    provider_apple: 'Calendario Apple',
    provider_google: 'Google Calendar',
    connect_google: 'Collega Google Calendar',
    google_connected: 'Google Calendar collegato',
    google_connect_failed: 'Impossibile collegare Google Calendar',
    hero_desc:
      'Per impostazione predefinita, le attività pianificate di Corvanta vengono sincronizzate in un calendario dedicato. Se ti serve più controllo, ci sono i filtri avanzati.',
    permission_desc:
      'Consenti a Corvanta di accedere al calendario per sincronizzare le attività come eventi. Le tue attività compariranno nel calendario di sistema.',
    destination_desc:
      'Consigliamo un calendario Corvanta dedicato per tenere le attività sincronizzate separate dagli eventi personali.',
    direction_to_calendar: 'Corvanta → Calendario (unidirezionale)',
    time_range_week: '7 giorni',
    time_range_month: '30 giorni',
    priority_high_urgent: 'Alta + Urgente',
    create_dedicated: 'Crea calendario Corvanta',
    create_dedicated_desc: 'Crea un calendario dedicato alle attività di Corvanta',
    calendar_created: 'Calendario Corvanta creato',
    dedicated_calendar_auto_created: 'Calendario Corvanta creato e selezionato',
    sync_success_detail:
      'Importati {{imported}}, esportati {{exported}}, aggiornati {{updated}}, eliminati {{deleted}}, saltati {{skipped}}',
    sync_failed_items: 'Elementi non sincronizzati: {{count}}',
    clear_data_desc:
      'Rimuove dal calendario selezionato tutti gli eventi sincronizzati da Corvanta e reimposta lo stato di sincronizzazione.',
    clear_data_confirm_message:
      'Verranno rimossi tutti gli eventi creati da Corvanta e lo stato di sincronizzazione sarà reimpostato.',
  },
};
