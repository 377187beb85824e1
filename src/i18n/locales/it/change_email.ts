export default {
  change_email: {
    description_title: 'Cambia Indirizzo Email',
    description:
      "Dopo la richiesta di modifica, invieremo un'email di conferma al tuo indirizzo attuale, poi un'email di verifica al nuovo indirizzo.",
    description_unverified: 'La tua email attuale non è verificata. Puoi cambiarla direttamente.',
    new_email: 'Nuovo Indirizzo Email',
    security_notice_title: 'Avviso di Sicurezza',
    security_notice:
      "Per sicurezza, la modifica dell'email richiede una doppia verifica: prima conferma tramite la tua email attuale, poi verifica la nuova email. Assicurati di avere accesso a entrambe.",
    security_notice_unverified: "Dopo la modifica, invieremo un'email di verifica al tuo nuovo indirizzo.",
    success_title: 'Richiesta Inviata',
    success_title_unverified: 'Email aggiornata',
    success_message:
      "Controlla la tua email attuale per un link di conferma. Dopo la conferma, verrà inviata un'email di verifica al tuo nuovo indirizzo.",
    success_message_unverified:
      'La tua email è stata aggiornata. Controlla la nuova casella per il link di verifica.',
    current_email: 'Email Attuale',
    error: {
      invalid_email: 'Inserisci un indirizzo email valido',
      same_email: 'La nuova email non può essere uguale a quella attuale',
      email_exists: 'Questa email è già utilizzata da un altro account',
      failed: 'Modifica email fallita. Riprova.',
    },
  },
};
