export default {
  voice_settings: {
    title: '语音设置',
    intro_title: '世界最高准确率的语音转文字',
    intro_line_languages: '支持 99 种语言',
    intro_line_auto_detect: '说话时自动识别语种并切换',
    intro_line_dialects: '含繁体中文、大量中国方言',
    mode_streaming: '极速',
    mode_streaming_desc: '边说边实时出字 · 仅支持中文、英文、繁体中文',
    mode_batch: '最准',
    mode_batch_desc: '完整录完再转写',
    section_advanced: '高级设置',
    enable_punc: '启用标点',
    enable_punc_desc: '识别结果自动添加标点',
    enable_ddc: '启用语义顺滑',
    enable_ddc_desc: '去除嗯、啊等停顿词，让文本更流畅',
  },
};
