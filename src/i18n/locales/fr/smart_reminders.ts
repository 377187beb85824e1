/**
 * Supplies French text for the device list that controls where reminders are delivered. Three
 * states are kept apart: enabled, disabled, and not registered, the last worded "non activés"
 * because nothing was switched off. The permission hints name the menu path of each mobile system,
 * so they must match what Android and iOS display. `in_chat_desc` instead receives its two menu
 * names through {{settings}} and {{devices}}, which lets them follow the translated screen titles.
 * Some single-quoted strings use the typographic apostrophe; a straight one there would end the
 * string unless escaped.
 */
export default {
  smart_reminders: {
    title: 'Appareils',
    description:
      "Ici, vous pouvez voir tous vos appareils enregistrés. Lorsqu'un rappel est envoyé, il sera livré à tous les appareils activés, vous assurant de ne jamais manquer un rappel important.",
    add_device_hint:
      'Pour ajouter un nouvel appareil, connectez-vous à Corvanta sur cet appareil et activez les rappels.',
    android_permission_hint:
      "Si appuyer sur Activer ne fait rien, allez dans Paramètres du téléphone → Applications → Corvanta et activez l'autorisation de notification manuellement.",
    footnote:
      'Les rappels sont envoyés à tous les appareils activés. Pour ajouter un appareil, connectez-vous à Corvanta dessus et activez les rappels.',
    ios_permission_hint:
      "Si l'activation échoue ou si aucun rappel n'arrive, ouvrez Réglages de l'iPhone → Corvanta → Notifications et activez Autoriser les notifications.",
    this_device: 'Cet appareil',
    no_devices: 'Aucun appareil enregistré',
    status_enabled: 'Rappels activés',
    status_disabled: 'Rappels désactivés',
    status_not_registered: 'Rappels non activés',
    in_chat: 'Les rappels arrivent dans le chat',
    in_chat_desc: 'Pour qu’un téléphone sonne aussi, activez-les dessus : {{settings}} → {{devices}}.',
    enable: 'Activer',
    toggle_success: "Statut des rappels de l'appareil mis à jour",
    toggle_failed: "Échec de la mise à jour du statut de l'appareil",
    tips_title: 'Conseils',
    tip_1: 'Lorsque les rappels sont activés, le coach IA vous rappellera proactivement avant les échéances',
    tip_2: 'Vous pouvez supprimer les rappels d’un appareil sans affecter les autres',
    tip_3: 'Supprimer un appareil arrête les rappels ; vous pouvez le réajouter plus tard',
    current_device: 'Appareil actuel',
    current: 'Actuel',
    all_devices: 'Tous les appareils',
    platforms: {
      ios: 'iPhone',
      android: 'Android',
      web: 'Navigateur web',
    },
  },
};
