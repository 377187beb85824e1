export default {
  voice_settings: {
    title: '음성 설정',
    intro_title: '세계 최고 수준의 음성 인식 정확도',
    intro_line_languages: '99개 언어 지원',
    intro_line_auto_detect: '말하는 동안 언어를 자동 인식·전환',
    intro_line_dialects: '번체 중국어 및 다수의 중국어 방언 포함',
    mode_streaming: '가장 빠름',
    mode_streaming_desc: '말하면서 실시간 전사 · 중국어, 영어, 번체 중국어만 지원',
    mode_batch: '가장 정확',
    mode_batch_desc: '녹음 완료 후 전사',
    section_advanced: '고급 설정',
    enable_punc: '구두점 사용',
    enable_punc_desc: '인식 결과에 구두점 자동 추가',
    enable_ddc: '말 더듬 제거',
    enable_ddc_desc: '‘음’, ‘아’ 등의 간투사를 제거하여 문장을 매끄럽게',
  },
};
