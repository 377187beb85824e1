/**
 * Describes voice input settings and the trade-off between two modes. Streaming transcribes during
 * speech but lists only Chinese, English and Traditional Chinese; batch waits for the recording to
 * end and is labelled most accurate. enable_ddc covers removal of filler words.
 */
export default {
  voice_settings: {
    title: '音声設定',
    intro_title: '世界トップクラスの文字起こし精度',
    intro_line_languages: '99 言語に対応',
    intro_line_auto_detect: '話している言語を自動で判別して切り替え',
    intro_line_dialects: '繁体字中国語と多くの中国語方言にも対応',
    mode_streaming: '最速',
    mode_streaming_desc: '話しながらリアルタイム文字起こし · 中国語、英語、繁体字中国語のみ対応',
    mode_batch: '最高精度',
    mode_batch_desc: '録音が終わってからまとめて文字起こし',
    section_advanced: '詳細設定',
    enable_punc: '句読点',
    enable_punc_desc: '結果に句読点を自動で追加',
    enable_ddc: '言いよどみを整える',
    enable_ddc_desc: '「えー」「あー」などの間投詞を削除して文を滑らかに',
  },
};
