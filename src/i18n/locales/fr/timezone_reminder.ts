/**
 * Words the French prompt shown when the device's time zone differs from the saved setting. The
 * two zones have their own labels, so they can be compared before updating or dismissing; success
 * inserts the new zone through {{timezone}}.
 */
export default {
  timezone_reminder: {
    title: '⏰ Décalage de fuseau horaire détecté',
    device_timezone: "Fuseau horaire de l'appareil",
    current_setting: 'Paramètre actuel',
    update_timezone: 'Mettre à jour le fuseau horaire',
    dismiss: 'Plus tard',
    update_success: 'Fuseau horaire mis à jour',
    timezone_updated: 'Votre fuseau horaire a été mis à jour vers {{timezone}}',
    update_failed: 'Échec de la mise à jour',
    update_failed_desc: 'Impossible de mettre à jour le fuseau horaire, veuillez réessayer',
  },
};
