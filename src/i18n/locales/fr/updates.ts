/**
 * Provides French text for two kinds of update. The `new_version_` strings speak of an update
 * already downloaded that needs a restart, while the `app_update_` strings recommend a new
 * release, with one button text per mobile system. Manual checks have their own found, latest and
 * failed messages. `check_update_latest_desc` already contains the "v", so version 1.4.0 and build
 * number 52 give "Version actuelle v1.4.0 (52)"; a value with its own "v" would double it.
 */
export default {
  updates: {
    new_version_title: 'Nouvelle version disponible',
    new_version_message:
      "Une nouvelle version a été téléchargée. Redémarrez l'application pour profiter des dernières fonctionnalités et améliorations.",
    update_now: 'Mettre à jour maintenant',
    update_later: 'Plus tard',
    reopen_message: "La mise à jour s'appliquera au prochain lancement",
    got_it: 'Compris',
    news_seen: 'Compris',
    view_more: 'Voir plus',
    app_update_title: 'Nouvelle version {{version}}',
    app_update_message: 'Nous recommandons la mise à jour pour une meilleure expérience',
    app_update_button_ios: "Aller sur l'App Store",
    app_update_button_android: 'Mettre à jour maintenant',
    remind_later: 'Rappeler plus tard',
    check_update_found: 'Nouvelle version trouvée',
    check_update_found_desc: 'La version {{version}} est maintenant disponible',
    check_update_latest: 'À jour',
    check_update_latest_desc: 'Version actuelle v{{version}} ({{buildNumber}})',
    check_update_failed: 'Échec de la vérification',
    check_update_failed_desc: 'Veuillez vérifier votre connexion et réessayer',
  },
};
