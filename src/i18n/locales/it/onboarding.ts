/**
 * Holds the Italian onboarding text, grouped by step, with sample tasks, fridge items,
 * subscriptions and habits written as finished display strings. Quantities and prices in the
 * samples are plain text, not computed values. Two strings take values by name: with current 2 and
 * total 5, progress.step reads "Passo 2 di 5", and step3_result.success_message needs count. Their
 * token names must survive any rewording.
 */
export default {
  onboarding: {
    step2: {
      pain_lifeos: "Evitare la 'tassa ADHD'",
    },
    step3: {
      hint: 'Prova a dirmi un\'attività che vuoi completare, come "riunione alle 15 domani"',
      example_room: '🏠 La mia stanza è un disastro',
      example_email: "📧 L'email che ignoro da 3 giorni",
      example_trash: '🗑️ Portare giù la spazzatura',
      example_report: '📄 Scrivere il report settimanale',
      example_trip: '✈️ Pianificare un viaggio in Giappone',
      example_project: '🚀 Avviare un progetto secondario',
    },
    step3_result: {
      success_message: 'Suddiviso in {{count}} passi concreti',
    },
    step4: {
      fridge_item1: '🥛 Latte - 3 giorni rimasti',
      fridge_item2: '🥚 Uova - 5 giorni rimasti',
      fridge_item3: '🍎 Mela - 7 giorni rimasti',
      subscription_item1: 'Netflix - €15/mese',
      subscription_item2: 'Spotify - €10/mese',
      subscription_item3: 'ChatGPT - €20/mese',
      habit_item1: '🏃 Corri 3km',
      habit_item2: '📚 Leggi 20min',
      habit_item3: '🧘 Medita',
    },
    step5: {
      cta_button: 'Entra in Modalità Rudo',
    },
    progress: {
      step: 'Passo {{current}} di {{total}}',
    },
  },
};
