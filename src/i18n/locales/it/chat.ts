export default {
  chat: {
    title: 'Corvanta IA',
    input_placeholder: '@attività',
    initial_message: 'Ciao! Sono il tuo assistente IA. Cosa devi fare oggi?',
    network_error: 'Errore di Rete',
    focus_completion_prompt:
      'Fantastico! Hai appena completato una sessione di concentrazione per "{{taskTitle}}". Raccontami in una frase cosa hai realizzato.',
    mic_permission_desc:
      "Corvanta ha bisogno di accedere al microfono per l'input vocale. Attiva il permesso nelle impostazioni di sistema.",
    go_settings: 'Vai alle Impostazioni',
    transcribing: 'Trascrizione...',
    voice_conv_title: 'Chat vocale',
    voice_picker_title: 'Scegli una voce',
    voice_picker_sample:
      'Eccoti! Sono {{name}}. Come sta andando la giornata? Che tu voglia chiacchierare o sbrigare qualcosa, io ci sono.',
    voice_session_call_duration: 'Durata chiamata {{duration}}',
    hold_to_speak: 'Tieni Premuto per Parlare',
    image_permission_message:
      "Corvanta ha bisogno di accedere alle tue foto per inviare immagini. Abilita l'autorizzazione nelle impostazioni di sistema.",
    camera_permission_message:
      'Corvanta ha bisogno di accedere alla fotocamera per scattare foto. Abilita il permesso nelle impostazioni di sistema.',
    attach_files: 'File',
    action_plan: 'Pianificare',
    action_brainstorm: 'Brainstorming',
    web_search: 'Ricerca web',
    plan_prompt: 'Aiutami a fare un piano',
    brainstorm_prompt: 'Facciamo un brainstorming',
    quote_you: 'Tu',
    quote_ai: 'IA',
    quote_image: '[Immagine]',
    feedback: 'Segnala',
    feedback_feature_ai_chat: 'Chat IA',
    feedback_feature_focus: 'Modalità focus',
    feedback_feature_quillbeam: 'Lavoro',
    feedback_cat_bug: 'Segnalazione bug',
    feedback_success: 'Feedback inviato, grazie!',
    focus_default_praise:
      'Ho appena finito una sessione di concentrazione. Puoi riassumere cosa ho fatto e darmi un po’ di carica?',
    preview: {
      focusTarget: {
        customTimer: 'Avvia timer',
      },
      task: {
        days_later: 'Tra {{days}} giorni',
      },
      recurring: {
        timezone: 'Fuso orario: {{timezone}}',
      },
      decomposition: {
        subtasks_created: '{{count}} sotto-attività create',
        and_more: 'e altre {{count}}...',
      },
      subscription: {
        starts_in_days: 'Inizia tra {{days}} giorni',
        renews_in_days: 'Si rinnova tra {{days}} giorni',
        renews_on_date: 'Si rinnova il {{date}}',
      },
      fridge: {
        expires_soon: 'In Scadenza',
      },
    },
    privacy: {
      title: 'Chat privata',
    },
    new_chat_greeting: {
      late_night: 'Nottata lunga, {{name}}?',
      late_night_plain: 'Nottata lunga?',
      morning: 'Buongiorno, {{name}}',
      morning_plain: 'Buongiorno',
      noon: 'Ciao, {{name}}',
      noon_plain: 'Ciao',
      afternoon: 'Buon pomeriggio, {{name}}',
      afternoon_plain: 'Buon pomeriggio',
      evening: 'Buonasera, {{name}}',
      evening_plain: 'Buonasera',
    },
    model_desc: {
      gemini_3: 'Migliore in generale',
      gemini_3_thinking: 'Pensiero',
      gpt_5_6_terra: 'Pensiero',
      gpt_6_sol: 'Più recente',
    },
    conversation: {
      main_chat: 'Chat Principale',
      new_conversation: 'Nuova conversazione',
      search_match_count: '{{count}} risultati',
    },
    quillbeam_tags: {
      tool_read: 'Leggi file',
      used_tools: '{{count}} strumenti utilizzati',
      tool_generic: 'Strumento: {{name}}',
      more_count: '{{count}} in più',
    },
    streaming_status: {
      thinking: 'Sto comprendendo la tua richiesta...',
      thinking_read: 'Certo, lasciami verificare...',
      tool_start: 'Avvio di {{tool}}...',
      tool_done: '{{tool}} completato',
      tool_retry: 'Nuovo tentativo per {{tool}}...',
      tool_chain: 'Continuo con {{tool}}...',
    },
    streaming_tool: {
      run_tool: 'Esegui strumento',
      query_fridge: 'Consulta frigorifero',
      add_cabinet_item: 'Aggiungi elemento all’armadietto',
      update_cabinet_item: 'Aggiorna elemento dell’armadietto',
      delete_cabinet_item: 'Elimina elemento dell’armadietto',
      send_sticker: 'Invia sticker',
      control_focus: 'Regola il timer',
    },
    weather: {
      title: 'Meteo',
      rain_chance: 'Pioggia {{value}}%',
      feels_like: 'Percepita {{value}}',
    },
    ux: {
      reconnecting: 'Riconnessione…',
      thinking: 'Sto pensando',
      waiting_1: 'Ci sto ancora pensando',
      waiting_2: "C'è parecchio, lo sto organizzando",
      waiting_3: "Quasi pronto, grazie dell'attesa",
      code: 'codice',
      image_uploading_hint: 'Caricamento immagini…',
      a11y_voice_input: 'Input vocale',
      suggestions: {
        plan_today_label: 'Mettere in ordine la giornata',
        stuck_task_label: 'Sbloccare un compito',
        small_goal_label: 'Fissare un obiettivo per la settimana',
        check_in_label: 'Parlare di come sto',
      },
    },
    process: {
      worked_for: 'Elaborato in {{duration}}',
      seconds: '{{count}} s',
      minutes: '{{count}} min',
      minutes_seconds: '{{minutes}} min {{seconds}} s',
      separator: ', ',
      tool: {
        startFocusSession: 'Avvio focus',
        sendSticker: 'Scelgo uno sticker',
        updateCheckinSchedule: 'Regolo i check-in',
      },
    },
    rating: {
      title: "Com'era questa risposta?",
      menu: 'Valuta',
    },
    reaction: {
      a11y: "L'IA ha reagito con {{emoji}}",
    },
    rewrite: {
      regenerate: 'Rigenera',
      edit: 'Modifica',
    },
  },
};
