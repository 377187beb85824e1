/**
 * Holds the Italian text for choosing the start page and the shake gesture that opens minimal
 * mode. Each sensitivity level has a longer label and a _short one, so a new or renamed level
 * needs both. The long label for high also says it is the default, which ties that wording to the
 * default setting used by the app.
 */
export default {
  launchPage: {
    title: 'Pagina di avvio',
    description:
      "Scegli quale pagina si apre all'avvio dell'app. Le modifiche avranno effetto al prossimo avvio e vengono sincronizzate su tutti i tuoi dispositivi.",
    home: 'Modalità minimale',
    chat: 'Chat',
    tasks: 'Attività',
    focus: 'Focus',
    save_success: 'Pagina di avvio aggiornata',
    save_success_desc: "Sarà attiva al prossimo avvio dell'app.",
    shake_sensitivity_title: 'Scuoti per la Modalità minimale',
    shake_sensitivity_description:
      "Scuoti il telefono ovunque nell'app per aprire la Modalità minimale. Scegli la sensibilità o disattiva il gesto.",
    shake_sensitivity_off: 'Disattivato',
    shake_sensitivity_high: 'Alta (predefinita, scrollata leggera)',
    shake_sensitivity_medium: 'Media',
    shake_sensitivity_low: 'Bassa (scrollata decisa)',
    shake_sensitivity_off_short: 'Off',
    shake_sensitivity_low_short: 'Bassa',
    shake_sensitivity_medium_short: 'Media',
    shake_sensitivity_high_short: 'Alta',
  },
};
