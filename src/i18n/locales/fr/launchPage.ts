/**
 * Words the French settings for the start page and for the shake gesture that opens the minimalist
 * mode. The sensitivity levels describe the gesture inversely: high reacts to a light shake, low
 * needs a firm one. The `_short` variants repeat the four levels in compact form, so the two sets
 * should change together. The label for high also says it is the default, which is plain text here
 * and must follow the default the app really applies.
 */
export default {
  launchPage: {
    title: 'Page de démarrage',
    description:
      "Choisissez la page qui s'ouvre au lancement de l'application. Les modifications prennent effet au prochain lancement et sont synchronisées sur tous vos appareils.",
    home: 'Mode minimaliste',
    chat: 'Chat',
    tasks: 'Tâches',
    focus: 'Focus',
    save_success: 'Page de démarrage mise à jour',
    save_success_desc: "Effective au prochain lancement de l'application.",
    shake_sensitivity_title: 'Secouer pour le mode minimaliste',
    shake_sensitivity_description:
      "Secouez votre téléphone n'importe où dans l'app pour ouvrir le mode minimaliste. Choisissez la sensibilité ou désactivez le geste.",
    shake_sensitivity_off: 'Désactivé',
    shake_sensitivity_high: 'Élevée (par défaut, secousse légère)',
    shake_sensitivity_medium: 'Moyenne',
    shake_sensitivity_low: 'Faible (secousse ferme)',
    shake_sensitivity_off_short: 'Désact.',
    shake_sensitivity_low_short: 'Faible',
    shake_sensitivity_medium_short: 'Moyen',
    shake_sensitivity_high_short: 'Élevée',
  },
};
