/**
 * German text for calendar syncing, covering the choice between system and Google calendar, the
 * access request and the count of entries that did not sync.
 */
export default {
  calendar_sync: {
    title: 'Kalendersynchronisierung',
    provider_system: 'Systemkalender',
    provider_google: 'Google Kalender',
    permission_required: 'Kalenderzugriff erforderlich',
    recommended: 'Empfohlen',
    create_dedicated: 'Corvanta-Kalender erstellen',
    sync_failed_items: 'Nicht synchronisierte Einträge: {{count}}',
  },
};
