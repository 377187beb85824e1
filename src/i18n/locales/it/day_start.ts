export default {
  day_start: {
    title: 'Inizio Giornata',
    what_is_this: "Cos'è questo?",
    description:
      'Personalizza quando inizia il tuo "giorno". Per i nottambuli, puoi impostare le 3 del mattino come inizio di un nuovo giorno, così dalle 3 di oggi alle 3 di domani conta come lo stesso giorno per il filtro attività e i rapporti giornalieri.',
    select_time: 'Seleziona quando inizia il tuo nuovo giorno',
    current_setting: 'Impostazione Attuale',
    preview_text:
      'Un nuovo giorno inizierà alle {{startTime}} e terminerà alle {{startTime}} del giorno successivo',
    use_cases_title: "Casi d'Uso",
    use_case_1:
      'Filtro attività: Quando visualizzi "Attività di Oggi", sarà basato sulla tua ora di inizio impostata',
    use_case_2:
      'Rapporti giornalieri: I riepiloghi giornalieri conteranno tutte le attività dalla tua ora di inizio',
    use_case_3:
      'Tracciamento abitudini: Anche il ciclo "giornaliero" delle abitudini seguirà questa impostazione dell\'ora di inizio',
    save_success: 'Impostazioni Aggiornate',
    save_success_desc: "L'ora di inizio giornata è stata aggiornata a {{time}}",
    save_failed: 'Aggiornamento Fallito',
    save_failed_desc: "Impossibile salvare le impostazioni dell'ora di inizio giornata. Riprova più tardi",
  },
};
