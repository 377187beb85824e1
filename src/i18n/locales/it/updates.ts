/**
 * Holds the Italian text for two kinds of update: one already downloaded that needs a restart, and
 * a newer app version to fetch, with a separate button label for each phone system. Manual checks
 * have found, latest and failed outcomes. The latest text adds its own "v", so version 2.1.0 with
 * build 45 reads "v2.1.0 (45)".
 */
export default {
  updates: {
    new_version_title: 'Nuova Versione Disponibile',
    new_version_message:
      "È stata scaricata una nuova versione. Riavvia l'app per goderti le ultime funzionalità e miglioramenti.",
    update_now: 'Aggiorna Ora',
    update_later: 'Aggiorna Dopo',
    reopen_message: "L'aggiornamento si applicherà al prossimo avvio",
    got_it: 'Ho capito',
    news_seen: 'Ho capito',
    view_more: 'Mostra altro',
    app_update_title: 'Nuova Versione {{version}}',
    app_update_message: 'Consigliamo di aggiornare per la migliore esperienza',
    app_update_button_ios: "Vai all'App Store",
    app_update_button_android: 'Aggiorna Ora',
    remind_later: 'Ricorda Dopo',
    check_update_found: 'Nuova Versione Trovata',
    check_update_found_desc: 'La versione {{version}} è ora disponibile',
    check_update_latest: 'Aggiornato',
    check_update_latest_desc: 'Versione attuale v{{version}} ({{buildNumber}})',
    check_update_failed: 'Verifica Aggiornamento Fallita',
    check_update_failed_desc: 'Controlla la connessione di rete e riprova',
  },
};
