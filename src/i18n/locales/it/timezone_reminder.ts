/**
 * Gives the Italian text for the prompt shown when device and saved time zones differ, with
 * outcomes for updating. The success detail inserts the new zone through {{timezone}}.
 */
export default {
  timezone_reminder: {
    title: '⏰ Rilevata Discrepanza Fuso Orario',
    device_timezone: 'Fuso Orario Dispositivo',
    current_setting: 'Impostazione Attuale',
    update_timezone: 'Aggiorna Fuso Orario',
    dismiss: 'Forse Dopo',
    update_success: 'Fuso Orario Aggiornato',
    timezone_updated: 'Il tuo fuso orario è stato aggiornato a {{timezone}}',
    update_failed: 'Aggiornamento Fallito',
    update_failed_desc: 'Aggiornamento impostazione fuso orario fallito, riprova',
  },
};
