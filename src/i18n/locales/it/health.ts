export default {
  health: {
    body_energy: 'Batteria corporea',
    battery: {
      charge_sub: '{{duration}} · addormentato alle {{bed}}',
      charge_sub_no_detail: '{{duration}} di sonno',
      time_sub: 'Sveglio da {{hours}} h',
      activity_sub: '{{steps}} passi · {{min}} min di esercizio',
      focus_sub: '{{min}} min di concentrazione',
      recharge_label: 'Ricarica mindfulness',
      recharge_sub: '{{min}} min',
    },
    duration: {
      minutes: '{{min}} min',
      hours: '{{h}} h',
      hours_minutes: '{{h}} h {{m}} min',
    },
    weekdays: {
      mon: 'Lun',
      tue: 'Mar',
      wed: 'Mer',
      thu: 'Gio',
      fri: 'Ven',
      sat: 'Sab',
      sun: 'Dom',
    },
    weekdays_min: {
      mon: 'Lu',
      tue: 'Ma',
      wed: 'Me',
      thu: 'Gi',
      fri: 'Ve',
      sat: 'Sa',
      sun: 'Do',
    },
    menu: {
      more: 'Altre opzioni',
      customize: 'Personalizza schede',
      connect: 'Collega Apple Salute',
    },
    titles: {
      cycle: 'Ciclo mestruale',
      body_battery: 'Batteria corporea',
      cards: 'Personalizza schede',
      medications: 'Farmaci',
      activity: 'Attività',
      steps_history: 'Cronologia passi',
      medication_add: 'Aggiungi farmaco',
    },
    calories: {
      remaining: 'Rimaste: {{kcal}} kcal',
      log_subtitle: 'Oggi {{total}} / {{target}} kcal · {{remaining}} rimaste',
      photo_coming_message:
        "Il riconoscimento delle calorie da foto arriva presto. Per ora usa l'inserimento manuale~",
      photo_coming_ok: 'OK',
      chooser_footnote: '{{count}} registrati oggi · tocca Inserisci a mano per continuare',
      list_title: 'Pasti di oggi · {{count}}',
      meal_food_count: '{{count}} alimenti',
      meal_macros: 'Proteine {{protein}}g · Grassi {{fat}}g · Carboidrati {{carbs}}g',
    },
    foods: {
      banana: 'Banana',
      latte: 'Caffè latte',
      noodles: 'Ciotola di noodles',
      toast: 'Toast',
    },
    water: {
      log_subtitle: "Oggi {{intake}} / {{target}} L · {{pct}}% dell'obiettivo",
      log_subtitle_reached: 'Oggi {{intake}} / {{target}} L · Obiettivo raggiunto 🎉',
      today_logs: 'Oggi · {{count}} bicchieri',
    },
    pillbox: {
      title: 'Portapillole settimanale',
      today_progress: 'Oggi {{done}}/{{required}}',
      today_count: 'Oggi {{count}}x',
    },
    med_log: {
      progress_hint: 'Oggi {{done}}/{{required}} · tocca il pulsante quando ne prendi una',
      next_dose: 'Prossima: {{med}}',
    },
    mood: {
      today_logs: 'Oggi · {{count}} voci',
      assoc: {
        fitness: 'Fitness',
        partner: 'Partner',
      },
    },
    medications_page: {
      photo_add: "Scatta una foto per aggiungere farmaci, l'AI compila per te",
      cutout_generating: '✨ Ritaglio della pillola in corso…',
      freq_weekly_days: 'Ogni settimana {{days}}',
      freq_monthly_days: 'Ogni mese il {{days}}',
    },
    med_form: {
      delete_message: 'Eliminare "{{name}}"? Le registrazioni passate verranno conservate.',
      name_placeholder: 'Nome del farmaco / integratore, es. Vitamina D',
      dosage_placeholder: 'es. 1 compressa / 500mg',
      auto: 'Auto',
      cutout_pending: '✨ Ritaglio in corso…',
      photos_hint: 'Foto della confezione, del foglietto, ecc. Massimo 6',
    },
    capture: {
      step3_hint:
        "Metti una pillola su uno sfondo chiaro. L'AI ne rileverà forma e colore per creare la piccola icona del portapillole",
      permission_hint: "Fotografa confezione e pillola: l'AI riconoscerà e registrerà tutto in automatico",
      step_progress: 'Foto {{current}}/{{total}} · {{title}}',
    },
    med_chat: {
      title: 'Farmaci da foto',
      subtitle:
        'L\'AI sta leggendo le tue foto. Se qualcosa non torna, dillo e basta, es. "due volte al giorno"',
      first_message:
        'Aiutami ad aggiungere questo farmaco al mio piano: le foto mostrano la confezione e la pillola',
    },
    meal_chat: {
      title: 'Fotografa il pasto',
      subtitle:
        'L\'IA sta leggendo la foto e registra le stime. Se una porzione non torna, dillo pure, es. "ho mangiato solo metà del riso"',
      first_message: 'Registra le calorie di questo pasto. Le foto mostrano ciò che ho mangiato',
    },
    cards: {
      mood_empty: "Compare dopo aver registrato l'umore nell'app Apple Salute o sull'orologio",
      activity_subtitle: 'Obiettivo {{target}} passi · {{kcal}} kcal',
      sleep_target: 'Obiettivo 8h',
      hrv_delta: '{{delta}} ms rispetto a ieri',
      cycle_predict: 'Ciclo previsto tra {{days}} giorni',
      sections: {
        hrv: 'HRV',
      },
      descs: {
        mood: "Registrazioni dell'umore da Apple Salute (iOS 17+)",
      },
    },
    cards_page: {
      add_card: 'Aggiungi {{title}}',
    },
    metrics: {
      hrv: 'HRV',
      vo2max: 'VO₂Max',
      avg_heart_rate: 'FC media',
      walking_heart_rate: 'FC in camminata',
      heart_rate_recovery: 'Recupero FC',
      afib_burden: 'Carico FA',
      high_heart_rate: 'Avvisi FC alta',
      low_heart_rate: 'Avvisi FC bassa',
      bmi: 'IMC',
      mindful: 'Mindfulness',
      six_min_walk: 'Camminata 6 min',
      fvc: 'FVC',
      fev1: 'FEV1',
      uv_index: 'Indice UV',
    },
    units: {
      steps: 'passi',
      times: 'volte',
      per_min: '/min',
      floors: 'piani',
      drinks: 'bicchieri',
    },
    cycle: {
      note_placeholder: 'Aggiungi una nota per questo giorno…',
      day_label: 'Giorno {{day}} del ciclo',
      period_day: 'Giorno {{day}} delle mestruazioni',
      setup_body:
        'Registra la data di inizio delle ultime mestruazioni e Corvanta stimerà la fase attuale e le prossime mestruazioni. I dati restano solo su questo dispositivo.',
      days_value: '{{n}} giorni',
      phase_range: 'Giorni {{start}}-{{end}}',
      symptoms: {
        acne: 'Acne',
        nausea: 'Nausea',
      },
    },
    workouts: {
      high_intensity_interval_training: 'HIIT',
      yoga: 'Yoga',
      pilates: 'Pilates',
      badminton: 'Badminton',
      tennis: 'Tennis',
      basketball: 'Basket',
      golf: 'Golf',
      snowboarding: 'Snowboard',
      stretching: 'Stretching',
    },
    activity_page: {
      store_apple: 'Apple Salute',
      store_generic: "l'archivio salute di sistema",
      checking: 'Verifica di {{store}}…',
      coming_soon:
        "La sincronizzazione dei dati dell'orologio arriva presto su questo dispositivo. Per ora puoi usarla su iPhone",
      update_required: "Aggiorna Health Connect per sincronizzare i dati dell'orologio",
      unavailable_ios: 'Apple Salute non è supportato su questo dispositivo',
      unavailable_android:
        "Health Connect non è supportato su questo dispositivo (richiede Android 14+ o l'app Health Connect)",
      connect_hint:
        'Collega {{store}} e passi, sonno e allenamenti da Garmin e altri orologi si sincronizzeranno qui in automatico',
      connect_button: 'Collega {{store}}',
      connected: 'Connesso a {{store}}',
      last_sync: 'ultima sincronizzazione {{time}}',
      minutes_ago: '{{min}} min fa',
      auth_failed_ios:
        "Consenti a Corvanta di leggere i dati nell'app Salute, in Accesso ai dati e dispositivi, per sincronizzare i dati dell'orologio.",
      auth_failed_android:
        "Consenti a Corvanta di leggere i dati attività nell'archivio salute di sistema per sincronizzare i dati dell'orologio.",
      open_health_ios: 'Apri Salute',
      steps_target: '/ {{target}} passi',
      resting_heart_rate: 'FC a riposo',
      recent_workouts_count: 'Allenamenti recenti · {{count}}',
      footnote:
        "I dati provengono dall'archivio salute di sistema. Orologi Garmin: attiva la condivisione con Health Connect nell'app Garmin Connect in Impostazioni → App connesse; per gli altri marchi, attivala nella loro app ufficiale.",
    },
    history: {
      target_steps: '8.000 passi',
      target_sleep: '8h',
      steps_value: '{{value}} passi',
      best_steps: 'Record',
      target_hint: "La linea tratteggiata è l'obiettivo giornaliero di {{target}}",
      year_note: ' · nella vista annuale ogni barra è la media giornaliera di una settimana',
      reached_days: '{{reached}}/{{total}} giorni',
      best_footnote: '{{best}} il {{date}} · {{days}} giorni con dati nel periodo',
      sleep_footnote:
        'A letto in media alle {{bed}} · sveglia in media alle {{wake}} · {{nights}} notti con dati sulle fasi',
      night_title: 'Timeline della notte',
      timeline_asleep: '{{time}} addormentato',
      timeline_wake: '{{time}} sveglio',
      stages: {
        rem: 'REM',
      },
    },
  },
};
