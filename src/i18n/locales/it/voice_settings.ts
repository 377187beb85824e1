/**
 * Provides Italian text for voice transcription settings, contrasting a faster streaming mode with
 * a more accurate mode that runs once recording ends. The language count and the streaming
 * language list are fixed text, so they must be edited when support changes. Two advanced options
 * cover punctuation and removal of filler words.
 */
export default {
  voice_settings: {
    title: 'Impostazioni vocali',
    intro_title: 'Precisione di trascrizione vocale di classe mondiale',
    intro_line_languages: 'Supporta 99 lingue',
    intro_line_auto_detect: 'Rileva e cambia lingua automaticamente mentre parli',
    intro_line_dialects: 'Include il cinese tradizionale e molti dialetti cinesi',
    mode_streaming: 'Più veloce',
    mode_streaming_desc:
      'Trascrizione in tempo reale mentre parli · Solo cinese, inglese e cinese tradizionale',
    mode_batch: 'Più accurato',
    mode_batch_desc: 'Trascrive al termine della registrazione',
    section_advanced: 'Avanzate',
    enable_punc: 'Punteggiatura',
    enable_punc_desc: 'Aggiunge automaticamente la punteggiatura al risultato',
    enable_ddc: 'Rimuovi esitazioni',
    enable_ddc_desc: 'Rimuove ‘ehm’, ‘uhm’ e ripetizioni per un testo più pulito',
  },
};
