export default {
  errors: {
    export_data_message: 'La funzione di esportazione dati è in sviluppo...',
    load_failed: 'Caricamento Fallito',
    permission_title: 'Permesso Microfono',
    not_found_title: 'Ops!',
    not_found_message: 'Questa pagina non esiste',
    go_home: 'Torna alla home',
    screen_failed: 'Questa pagina si è inceppata',
    screen_failed_desc: 'Tutto il resto funziona. Riprova o torna alla home.',
    operation_failed: 'Operazione fallita',
    calendar_permission_message:
      'Corvanta ha bisogno di accedere al tuo calendario per sincronizzare le attività, così puoi vederle e gestirle nel calendario di sistema.',
    network_request_failed: 'Richiesta di rete non riuscita',
    sync_failed: 'Sincronizzazione non riuscita',
    calendar_auth_cancelled: 'Autorizzazione a Google Calendar annullata',
    api: {
      fetch_failed: 'Impossibile caricare. Riprova.',
      create_failed: 'Impossibile creare. Riprova.',
      update_failed: 'Impossibile aggiornare. Riprova.',
      delete_failed: 'Impossibile eliminare. Riprova.',
      save_failed: 'Impossibile salvare. Riprova.',
      request_failed: 'Richiesta non riuscita. Riprova.',
      unknown: 'Errore sconosciuto',
    },
    auth: {
      apple_ios_only: "L'accesso con Apple è disponibile solo su iOS",
      apple_unavailable: "L'accesso con Apple non è disponibile su questo dispositivo",
    },
  },
};
