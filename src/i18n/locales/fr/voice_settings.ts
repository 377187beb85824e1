/**
 * Supplies French text for voice input: an introduction, two transcription modes and two cleanup
 * options. The modes trade speed for accuracy: streaming writes during speech and its description
 * limits it to three languages, while batch waits for the recording to end. Those limits are plain
 * text, so they must follow what the modes really support.
 */
export default {
  voice_settings: {
    title: 'Paramètres vocaux',
    intro_title: 'Transcription vocale de précision mondiale',
    intro_line_languages: 'Prend en charge 99 langues',
    intro_line_auto_detect: 'Détecte et change la langue automatiquement pendant que vous parlez',
    intro_line_dialects: 'Inclut le chinois traditionnel et de nombreux dialectes chinois',
    mode_streaming: 'Le plus rapide',
    mode_streaming_desc:
      'Transcription en temps réel pendant la parole · Chinois, anglais et chinois traditionnel uniquement',
    mode_batch: 'Le plus précis',
    mode_batch_desc: "Transcrit une fois l'enregistrement terminé",
    section_advanced: 'Avancé',
    enable_punc: 'Ponctuation',
    enable_punc_desc: 'Ajoute automatiquement la ponctuation au résultat',
    enable_ddc: 'Lisser les hésitations',
    enable_ddc_desc: 'Supprime les « euh », « hum » et répétitions pour un texte propre',
  },
};
