export default {
  voice_settings: {
    title: 'Spracheinstellungen',
    intro_line_languages: 'Unterstützt 99 Sprachen',
    mode_streaming_desc:
      'Echtzeit-Transkription beim Sprechen · Nur Chinesisch, Englisch und traditionelles Chinesisch',
    enable_ddc_desc: 'Entfernt „äh“, „ähm“ und Wiederholungen für sauberen Text',
  },
};
