/**
 * Describes the German voice input settings and the choice between live and after-recording
 * transcription. The text for the streaming mode names a much smaller set of languages than the 99
 * in the introduction, so a change in language support has to be checked against both. The two
 * enable_ switches concern punctuation and filler words.
 */
export default {
  voice_settings: {
    title: 'Spracheingabe',
    intro_title: 'Spracherkennung auf Spitzenniveau',
    intro_line_languages: 'Unterstützt 99 Sprachen',
    intro_line_auto_detect: 'Erkennt deine Sprache von selbst und wechselt beim Sprechen mit',
    intro_line_dialects: 'Auch für traditionelles Chinesisch und viele chinesische Dialekte',
    mode_streaming: 'Am schnellsten',
    mode_streaming_desc:
      'Echtzeit-Transkription beim Sprechen · Nur Chinesisch, Englisch und traditionelles Chinesisch',
    mode_batch: 'Am genauesten',
    mode_batch_desc: 'Der Text kommt nach Ende der Aufnahme',
    section_advanced: 'Erweitert',
    enable_punc: 'Satzzeichen',
    enable_punc_desc: 'Satzzeichen automatisch einfügen',
    enable_ddc: 'Füllwörter glätten',
    enable_ddc_desc: 'Entfernt „äh“, „ähm“ und Wiederholungen für sauberen Text',
  },
};
