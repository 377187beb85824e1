/**
 * Words the voice settings for Hong Kong, pairing each mode with a trade-off: streaming shows text
 * while speaking, batch transcribes after recording ends.
 */
export default {
  voice_settings: {
    title: '語音設定',
    intro_title: '世界最高準確率的語音轉文字',
    intro_line_languages: '支援 99 種語言',
    intro_line_auto_detect: '說話時自動辨識語種並切換',
    intro_line_dialects: '含繁體中文、大量中國方言',
    mode_streaming: '極速',
    mode_streaming_desc: '邊說邊即時出字 · 僅支援中文、英文、繁體中文',
    mode_batch: '最準',
    mode_batch_desc: '完整錄完再轉寫',
    section_advanced: '進階設定',
    enable_punc: '啟用標點',
    enable_punc_desc: '辨識結果自動加上標點',
    enable_ddc: '啟用語意順滑',
    enable_ddc_desc: '去除嗯、啊等停頓詞，讓文字更流暢',
  },
};
