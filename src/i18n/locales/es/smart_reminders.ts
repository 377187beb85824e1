/**
 * Spanish texts for the list of registered devices and their reminder switches. A device has three
 * states, because one never registered differs from one registered and then turned off. Permission
 * hints are split by platform since the path through system settings differs; the Android one
 * quotes the "Activar" button, so it must follow that label if it changes. The chat hint builds
 * its path from two inserted labels: "Configuración" and "Dispositivos" give "Configuración →
 * Dispositivos", which lets it match the menu wording without repeating it here. Removing a device
 * is described as reversible.
 */
export default {
  smart_reminders: {
    title: 'Dispositivos',
    description:
      'Aquí ves todos tus dispositivos registrados. Cada recordatorio llega a todos los que tengas activados, para que no se te escape nada importante.',
    add_device_hint:
      'Para añadir un nuevo dispositivo, inicia sesión en Corvanta en ese dispositivo y activa los recordatorios.',
    android_permission_hint:
      'Si al pulsar Activar no ocurre nada, ve a Ajustes del teléfono → Aplicaciones → Corvanta y activa manualmente el permiso de notificaciones.',
    footnote:
      'Los recordatorios llegan a todos los dispositivos activados. Para añadir uno, inicia sesión en Corvanta en ese dispositivo y activa los recordatorios.',
    ios_permission_hint:
      'Si no se puede activar o no llegan recordatorios, abre Ajustes del iPhone → Corvanta → Notificaciones y activa Permitir notificaciones.',
    this_device: 'Este Dispositivo',
    no_devices: 'Aún no hay dispositivos registrados',
    status_enabled: 'Recordatorios activados',
    status_disabled: 'Recordatorios desactivados',
    status_not_registered: 'Recordatorios no activados',
    in_chat: 'Los recordatorios llegan al chat',
    in_chat_desc: 'Para que también suene un móvil, actívalos en él: {{settings}} → {{devices}}.',
    enable: 'Activar',
    toggle_success: 'Estado de recordatorio del dispositivo actualizado',
    toggle_failed: 'Error al actualizar el estado del dispositivo',
    tips_title: 'Consejos',
    tip_1:
      'Cuando los recordatorios están activados, el coach de IA te recordará proactivamente antes de los vencimientos de tareas',
    tip_2: 'Puedes eliminar los recordatorios de un dispositivo sin afectar a los demás',
    tip_3: 'Al eliminar un dispositivo dejará de recibir recordatorios; puedes volver a añadirlo',
    current_device: 'Dispositivo Actual',
    current: 'Actual',
    all_devices: 'Todos los Dispositivos',
    platforms: {
      ios: 'iPhone',
      android: 'Android',
      web: 'Navegador Web',
    },
  },
};
