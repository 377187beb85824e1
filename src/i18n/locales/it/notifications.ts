/**
 * Gives the Italian titles and messages for setting up push notifications, covering missing
 * configuration, token retrieval, permission, saving the device, registration and switching off.
 * Most failures have a title and a message that read as a pair, so edit them together. The timeout
 * and disable failures have a message but no title named after them, while operation_failed is a
 * heading general enough to fit several cases.
 */
export default {
  notifications: {
    config_error: 'Errore di Configurazione',
    missing_project_id: "L'ID del progetto manca nella configurazione dell'app, contatta lo sviluppatore.",
    dev_mode_title: 'Modalità Sviluppo',
    dev_mode_message:
      'Attualmente usando token push modalità sviluppo, potrebbe necessitare riconfigurazione in ambiente di produzione.',
    token_error_title: "Errore nell'Ottenere Token Push",
    token_error_message: 'Impossibile ottenere il token push. Riprova più tardi.',
    permission_title: 'Permesso Richiesto',
    permission_message:
      'Devi permettere a Corvanta di inviare notifiche per ricevere promemoria intelligenti dal coach IA.',
    save_failed: 'Salvataggio Fallito',
    save_failed_message: 'Impossibile salvare questo dispositivo. Riprova più tardi.',
    register_failed: 'Registrazione Fallita',
    register_failed_message: 'Impossibile attivare le notifiche. Riprova più tardi.',
    operation_failed: 'Operazione Fallita',
    disable_failed_message: 'Impossibile disattivare le notifiche. Riprova più tardi.',
    timeout_message: 'Timeout richiesta di rete, controlla la connessione di rete e riprova',
  },
};
