/**
 * Words the choice between two speech recognition modes and a few cleanup options. Streaming shows
 * text while the user speaks but covers only the languages its description lists, fewer than the
 * 99 in the introduction. Batch waits for the recording to end in return for accuracy. The
 * advanced options act on the result: one adds punctuation, the other drops filler words.
 */
export default {
  voice_settings: {
    title: 'Voice Settings',
    intro_title: 'World-class speech-to-text accuracy',
    intro_line_languages: 'Supports 99 languages',
    intro_line_auto_detect: 'Auto-detects and switches language while you speak',
    intro_line_dialects: 'Includes Traditional Chinese and many Chinese dialects',
    mode_streaming: 'Fastest',
    mode_streaming_desc:
      'Real-time transcription while speaking · Chinese, English and Traditional Chinese only',
    mode_batch: 'Most Accurate',
    mode_batch_desc: 'Transcribes after you finish recording',
    section_advanced: 'Advanced',
    enable_punc: 'Punctuation',
    enable_punc_desc: 'Automatically add punctuation to the result',
    enable_ddc: 'Smooth filler words',
    enable_ddc_desc: "Remove 'um', 'ah' and repeated words for cleaner text",
  },
};
