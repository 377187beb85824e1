export default {
  voice_settings: {
    title: '音声設定',
    intro_line_languages: '99 言語に対応',
    mode_streaming: '最速',
    mode_streaming_desc: '話しながらリアルタイム文字起こし · 中国語、英語、繁体字中国語のみ対応',
    mode_batch: '最高精度',
    enable_ddc_desc: '「えー」「あー」などの間投詞を削除して文を滑らかに',
  },
};
