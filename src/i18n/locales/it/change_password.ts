export default {
  change_password: {
    description_title: 'Sicurezza Password',
    description:
      'Per proteggere il tuo account, ti consigliamo di cambiare regolarmente la password. La nuova password deve contenere almeno 8 caratteri.',
    current_password_placeholder: 'Inserisci la password attuale',
    new_password_placeholder: 'Inserisci nuova password (min. 8 caratteri)',
    confirm_password: 'Conferma Nuova Password',
    confirm_password_placeholder: 'Inserisci nuovamente la nuova password',
    requirements_title: 'Requisiti Password',
    requirement_length: 'Almeno 8 caratteri',
    requirement_longest: 'Al massimo 128 caratteri',
    requirement_match: 'Le password coincidono',
    success: 'Password modificata con successo',
    current_password: 'Password Attuale',
    new_password: 'Nuova Password',
    error: {
      mismatch: 'Le password non coincidono',
      too_short: 'La password deve contenere almeno 8 caratteri',
      wrong_current: 'La password attuale non è corretta',
      failed: 'Modifica password fallita. Riprova.',
    },
    strength: {
      weak: 'Debole',
      medium: 'Media',
      strong: 'Forte',
    },
  },
};
