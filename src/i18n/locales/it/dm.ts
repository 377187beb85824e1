export default {
  dm: {
    entry_title: 'Messaggi diretti',
    entry_desc: 'Chatta con altri utenti Corvanta',
    list_title: 'Messaggi diretti',
    list_empty_title: 'Nessuna conversazione',
    list_empty_subtitle: 'Cerca utenti per iniziare una conversazione.',
    list_load_failed_title: 'Impossibile caricare i messaggi',
    list_load_failed_desc: 'Riprova più tardi.',
    unknown_user: 'Utente sconosciuto',
    no_messages: 'Nessun messaggio',
    search_placeholder: 'Cerca per nome o email',
    search_no_results: 'Nessun utente trovato',
    create_failed_title: 'Impossibile avviare la conversazione',
    create_failed_desc: 'Riprova più tardi.',
    feedback_bug: 'Segnala bug',
    feedback_feature: 'Suggerimento',
    feedback_other: 'Altro',
    auto_reply_bug:
      'Grazie per il tuo feedback! Descrivi il problema in dettaglio:\n\n1. Qual è il problema?\n2. Come si può riprodurre?\n3. Qual è il comportamento previsto?\n\nGli screenshot sono benvenuti!',
    auto_reply_feature:
      'Grazie per il tuo suggerimento! Descrivi la funzionalità desiderata:\n\n1. Cosa vorresti ottenere?\n2. Quale problema risolverebbe questa funzionalità?\n\nLe tue idee sono importanti per noi!',
    auto_reply_other: 'Ciao! Come posso aiutarti? Sentiti libero di condividere domande o idee.',
    select_feedback_type: 'Seleziona il tipo di feedback',
  },
};
