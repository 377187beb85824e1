/**
 * Holds the Italian text for managing reminder devices, with status labels, permission help for
 * each phone system, tips and platform names. Three states are told apart: enabled, disabled, and
 * not registered, which is worded as reminders not yet activated. The permission hints spell out
 * system settings paths, so they depend on the menu names of the phone. In in_chat_desc the
 * {{settings}} and {{devices}} tokens receive menu labels, which keeps the path in step with
 * whatever those menus are called. The description and the footnote both promise delivery to every
 * active device, so change them together.
 */
export default {
  smart_reminders: {
    title: 'Dispositivi',
    description:
      'Qui vedi tutti i tuoi dispositivi registrati. Ogni promemoria arriva su tutti quelli attivi, così non perdi niente di importante.',
    add_device_hint:
      'Per aggiungere un nuovo dispositivo, accedi a Corvanta su quel dispositivo e attiva i promemoria.',
    android_permission_hint:
      "Se toccando Attiva non succede nulla, vai su Impostazioni telefono → App → Corvanta e attiva manualmente l'autorizzazione alle notifiche.",
    footnote:
      'I promemoria arrivano su tutti i dispositivi attivi. Per aggiungerne uno, accedi a Corvanta su quel dispositivo e attiva i promemoria.',
    ios_permission_hint:
      "Se l'attivazione non riesce o i promemoria non arrivano, apri Impostazioni iPhone → Corvanta → Notifiche e attiva Consenti notifiche.",
    this_device: 'Questo Dispositivo',
    no_devices: 'Nessun dispositivo registrato ancora',
    status_enabled: 'Promemoria attivati',
    status_disabled: 'Promemoria disattivati',
    status_not_registered: 'Promemoria non attivati',
    in_chat: 'I promemoria arrivano in chat',
    in_chat_desc: 'Per far suonare anche un telefono, attivali lì: {{settings}} → {{devices}}.',
    enable: 'Attiva',
    toggle_success: 'Stato promemoria dispositivo aggiornato',
    toggle_failed: 'Aggiornamento stato dispositivo fallito',
    tips_title: 'Suggerimenti',
    tip_1:
      'Quando i promemoria sono attivati, il coach IA ti ricorderà proattivamente prima delle scadenze delle attività',
    tip_2: 'Puoi rimuovere i promemoria di un dispositivo senza influire sugli altri',
    tip_3: 'Rimuovendo un dispositivo non riceverà più promemoria; puoi aggiungerlo di nuovo',
    current_device: 'Dispositivo Attuale',
    current: 'Attuale',
    all_devices: 'Tutti i Dispositivi',
    platforms: {
      ios: 'iPhone',
      android: 'Android',
      web: 'Browser Web',
    },
  },
};
