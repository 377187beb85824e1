/**
 * Spanish texts for choosing how speech becomes text. The choice is a trade-off: the faster mode
 * transcribes while the user speaks but names only a few languages, and the more accurate one
 * waits until recording ends. Punctuation and filler removal are described as separate options.
 */
export default {
  voice_settings: {
    title: 'Ajustes de voz',
    intro_title: 'Precisión de voz a texto de clase mundial',
    intro_line_languages: 'Compatible con 99 idiomas',
    intro_line_auto_detect: 'Detecta y cambia el idioma automáticamente mientras hablas',
    intro_line_dialects: 'Incluye chino tradicional y muchos dialectos chinos',
    mode_streaming: 'Más rápido',
    mode_streaming_desc: 'Transcripción en tiempo real al hablar · Solo chino, inglés y chino tradicional',
    mode_batch: 'Más preciso',
    mode_batch_desc: 'Transcribe al terminar la grabación',
    section_advanced: 'Avanzado',
    enable_punc: 'Puntuación',
    enable_punc_desc: 'Añade automáticamente puntuación al resultado',
    enable_ddc: 'Suavizar muletillas',
    enable_ddc_desc: 'Elimina ‘eh’, ‘um’ y repeticiones para un texto más limpio',
  },
};
