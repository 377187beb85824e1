/**
 * Holds the Italian content of a sample weekly report: greeting, projects, daily notes, insights,
 * top tasks and a plan for the following week. The sentences are complete and contain no tokens,
 * so nothing from a real user is inserted. Numbered keys such as day_1 to day_3 stand in place of
 * arrays, which means adding an entry here also needs code that reads the new key. The texts tell
 * one story, with the proposal drafted among the top tasks and sent in the next week's plan, so
 * keep them consistent when rewording one.
 */
export default {
  weekly_report_example: {
    days: {
      mon: 'Lunedì',
      tue: 'Martedì',
      wed: 'Mercoledì',
      weekend: 'Fine settimana',
    },
    summary: {
      greeting: 'Il riepilogo della settimana è pronto',
      what_happened:
        "Il tuo report settimanale è in preparazione. Generane uno nuovo per vedere l'analisi completa.",
      data_insight: 'Gli approfondimenti compariranno quando il report sarà pronto.',
      highlight_1: 'Il tempo di focus ha toccato il massimo della settimana',
      highlight_2: 'Una routine costante, giorno dopo giorno',
    },
    projects: {
      main: 'Progetto principale',
      learning: 'Piano di studio',
    },
    daily: {
      day_1: 'Partenza decisa: due attività finite prima che la settimana si riempisse.',
      day_2: 'Una giornata di focus profondo, con la sessione più lunga della settimana.',
      day_3: "L'energia era più bassa, eppure le cose importanti sono andate avanti.",
    },
    insights: {
      pattern_title: 'Le mattine ti fanno bene',
      pattern_content: 'Hai fatto gran parte del lavoro concentrato prima di mezzogiorno.',
      strength_title: 'Sai ripartire',
      strength_content: 'Dopo una giornata lenta hai ripreso già la mattina seguente.',
    },
    data_insights: {
      top_task_1: 'Scrivere la bozza della proposta',
      top_task_2: 'Rivedere il design',
      top_task_3: 'Finire la terza lezione',
    },
    next_week: {
      summary:
        "La prossima settimana ha due priorità e spazio intorno. Lasciati un po' di respiro tra un blocco e l'altro.",
      task_1: 'Inviare la proposta',
      task_2: 'Preparare la demo',
      task_3: 'Fare una lunga passeggiata',
      suggestion_1: "Metti l'attività più difficile nella prima ora del mattino.",
      suggestion_2: 'Tieni libero un pomeriggio per gli imprevisti.',
      reminder: 'Un passo alla volta. Stai andando bene.',
    },
  },
};
