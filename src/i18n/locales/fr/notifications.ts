/**
 * Gives French text for the ways push registration can stop: a missing project ID, a refused
 * permission, a token that can't be fetched, a device that can't be saved, or a timeout. Titles
 * and bodies are separate keys, mostly paired by a shared prefix such as `token_error_title` and
 * `token_error_message`, so rewording one half calls for reading the other. The configuration pair
 * breaks that pattern: `config_error` is the short heading and `missing_project_id` the
 * explanation.
 */
export default {
  notifications: {
    config_error: 'Erreur de configuration',
    missing_project_id:
      "L'ID du projet est manquant dans la configuration, veuillez contacter le développeur.",
    dev_mode_title: 'Mode développement',
    dev_mode_message:
      "Utilisation d'un jeton push en mode développement, une reconfiguration peut être nécessaire en production.",
    token_error_title: "Échec de l'obtention du jeton push",
    token_error_message: "Impossible d'obtenir le jeton push. Veuillez réessayer plus tard.",
    permission_title: 'Autorisation requise',
    permission_message:
      'Vous devez autoriser Corvanta à envoyer des notifications pour recevoir les rappels intelligents du coach IA.',
    save_failed: "Échec de l'enregistrement",
    save_failed_message: "Impossible d'enregistrer cet appareil. Veuillez réessayer plus tard.",
    register_failed: "Échec de l'inscription",
    register_failed_message: "Impossible d'activer les notifications. Veuillez réessayer plus tard.",
    operation_failed: 'Opération échouée',
    disable_failed_message: 'Impossible de désactiver les notifications. Veuillez réessayer plus tard.',
    timeout_message: 'Délai de requête réseau dépassé, veuillez vérifier votre connexion et réessayer',
  },
};
